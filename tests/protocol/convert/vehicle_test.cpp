/*
 * Feeds JSON about vehicles, plates, axle weights and radar sightings to the parsers and checks
 * the structures they fill. The text goes through deviceJson or deviceText, read runs the given
 * parser on it, and the result is compared member by member. The three fixtures are aliases of one
 * class, Records, so their names only sort the tests into suites. Besides complete input, the
 * tests pin what comes out for missing members, unknown words, wrong JSON types and lists longer
 * than the record.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/vehicle.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using TrafficCar = Records;
using Plates = Records;
using MeasuredVehicle = Records;

// The expected values mirror traffic_car.json, so the file and this test have to change together.
// Runs of neighbouring numbers, such as 31 to 35 for the speed limits and margins, make a member
// read from the wrong key show up.
TEST_F(TrafficCar, TakesEveryMember) {
    const auto car = read(ParseTrafficCarInfo, deviceText("traffic_car.json"));
    EXPECT_STREQ(car.szPlateNumber, "京A12345");
    EXPECT_STREQ(car.szPlateType, "Normal");
    EXPECT_STREQ(car.szPlateColor, "Blue");
    EXPECT_EQ(car.emPlateAttribute, 2U);
    EXPECT_STREQ(car.szVehicleColor, "White");
    // ElementsAre also checks the length, so this fails if the array ever has other than four
    // elements.
    EXPECT_THAT(car.nVehicleColorRGB, ElementsAre(1, 2, 3, 4));
    EXPECT_STREQ(car.szVehicleSign, "Sign");
    EXPECT_STREQ(car.szVehicleBrandYearText, "2020");
    EXPECT_STREQ(car.szCategory, "SaloonCar");
    EXPECT_EQ(car.nVehicleSize, 4);
    // Comparing floats with EXPECT_EQ works here because 4.5 has an exact binary form. A new value
    // such as 4.6 would need the F suffix on the expected side as well.
    EXPECT_EQ(car.fVehicleLength, 4.5F);
    EXPECT_EQ(car.nWeight, 1500);
    EXPECT_EQ(car.wSubBrand, 11);
    EXPECT_EQ(car.wBrandYear, 12);
    EXPECT_EQ(car.emCarType, 3U);
    EXPECT_EQ(car.emSpecialCar, 5U);
    EXPECT_EQ(car.emTollsVehicleType, 26);
    EXPECT_EQ(car.nAxleType, 13U);
    EXPECT_EQ(car.nAxleCount, 14U);
    EXPECT_EQ(car.nWheelNum, 15U);
    // sides turns the rectangle into a list, so one line compares all four of its numbers.
    EXPECT_THAT(sides(car.stuCarWindow), ElementsAre(21, 22, 23, 24));

    EXPECT_EQ(car.nSpeed, 80);
    EXPECT_EQ(car.nLowerSpeedLimit, 31);
    EXPECT_EQ(car.nUpperSpeedLimit, 32);
    EXPECT_EQ(car.nOverSpeedMargin, 33);
    EXPECT_EQ(car.nUnderSpeedMargin, 34);
    EXPECT_EQ(car.nOverShoot, 35U);
    EXPECT_STREQ(car.szEvent, "TrafficJunction");
    EXPECT_STREQ(car.szViolationCode, "1625");
    EXPECT_STREQ(car.szViolationDesc, "red light");
    EXPECT_STREQ(car.szViolationName, "Red light");
    EXPECT_STREQ(car.szDefendCode, "defend");

    EXPECT_EQ(car.nLane, 2);
    EXPECT_EQ(car.byPhysicalLane, 3);
    EXPECT_EQ(car.emLaneType, 4U);
    EXPECT_EQ(car.emTrafficLightType, 2U);
    EXPECT_EQ(car.emFlowDirection, 3);
    EXPECT_EQ(car.emMovingDirection, 4U);
    EXPECT_EQ(car.byDirection, 5);
    EXPECT_STREQ(car.szDrivingDirection[0], "Approach");
    EXPECT_STREQ(car.szDrivingDirection[2], "There");
    EXPECT_STREQ(car.szRoadwayNo, "7");
    EXPECT_STREQ(car.szCustomRoadwayDirection, "North");

    EXPECT_STREQ(car.szChannelName, "Channel");
    EXPECT_STREQ(car.szMachineName, "Machine");
    EXPECT_STREQ(car.szMachineGroup, "Group");
    EXPECT_STREQ(car.pszDeviceAddress, "1 First Road");
    EXPECT_STREQ(car.pszMachineAddress, "2 Second Road");
    EXPECT_STREQ(car.pszDetailedAddress, "3 Third Road");

    EXPECT_EQ(car.nSnapshotMode, 41);
    EXPECT_EQ(car.fActualShutter, 0.5F);
    EXPECT_EQ(car.byActualGain, 42);
    EXPECT_THAT(car.byRedundance, ElementsAre(1, 2, 3, 4, 5, 6, 7, 8));
    EXPECT_EQ(car.nOriginalVehicleOffset, 43U);
    EXPECT_EQ(car.nOriginalVehicleLength, 44U);
    EXPECT_EQ(car.nOriginalVehicleIndexInData, 45);
    EXPECT_EQ(car.stuUTC.second, 1U);
    EXPECT_EQ(car.stuEleTagInfoUTC.year, 1970U);
    EXPECT_EQ(car.nRecNo, 46);
    EXPECT_EQ(car.nTrafficBlackListID, 47);

    EXPECT_EQ(car.bTrustCar, 1);
    // The four limits of the two lists get the years 2026 to 2029, so a mix-up of begin and
    // cancel, or of white list and black list, cannot pass.
    EXPECT_EQ(car.stuWhiteListBeginTime.year, 2026U);
    EXPECT_EQ(car.stuWhiteListCancelTime.year, 2027U);
    EXPECT_EQ(car.bOpenGate, 1);
    EXPECT_EQ(car.bBlackListEnable, 1);
    EXPECT_EQ(car.bIsBlackCar, 1);
    EXPECT_EQ(car.stuBlackListBeginTime.year, 2028U);
    EXPECT_EQ(car.stuBlackListCancelTime.year, 2029U);
    EXPECT_STREQ(car.szCarNoGroupType, "group");
    EXPECT_EQ(car.emControlledType, 13U);
    EXPECT_EQ(car.nControlledRouteID, 51U);

    EXPECT_STREQ(car.szCustomParkNo, "P-1");
    EXPECT_EQ(car.nDeckNo, 61);
    EXPECT_EQ(car.nFreeDeckCount, 62);
    EXPECT_EQ(car.nFullDeckCount, 63);
    EXPECT_EQ(car.nTotalDeckCount, 64);

    // ASSERT_TRUE ends the test on a null pointer, where EXPECT_TRUE would go on to the
    // dereference in the next line.
    ASSERT_TRUE(car.pstuTrafficCarInfoExtern != nullptr);
    const NET_TRAFFICCAR_INFO_EXTERN& more = *car.pstuTrafficCarInfoExtern;
    EXPECT_EQ(more.nContainerNumber, 71U);
    EXPECT_EQ(more.nContainerTextNum, 8);
    // Index 7 is the last of the eight texts counted above, so the whole list must have been
    // copied.
    EXPECT_STREQ(more.szContainerText[7], "h");
    EXPECT_EQ(more.emContainerType, 72U);
    EXPECT_EQ(more.bAverageSpeed, 1);
    // The braces make a copy of the member, so EXPECT_EQ binds its reference to that copy and not
    // to the member inside the structure.
    EXPECT_EQ(double{more.dbAverageSpeed}, 73.5);
    EXPECT_EQ(more.bSpaceOcpRatio, 1);
    EXPECT_STREQ(more.szProvince, "Beijing");
    EXPECT_STREQ(more.szPlateCode, "CN");
    EXPECT_STREQ(more.szCountry, "China");
}

// A member that is present but unusable must end up just like one that is absent, which is why
// both documents go through the same checks.
TEST_F(TrafficCar, HasDefaultsForWhatIsMissingOrMeansNothing) {
    // The second document holds unlisted words, a number given as text, the fraction 2.5 for a
    // whole number, three colour parts where the record has four, and a null address. None of them
    // may leave a trace, not even the three usable colour parts.
    for (const char* nothing :
         {"null", R"({"VehicleSize": "oversize", "FlowDirection": 4, "TollsVehicleType": "2", "Weight": 2.5,
                      "VehicleColorRGB": [1, 2, 3], "CarType": "normalcar", "UTC": "0",
                      "DeviceAddress": null})"}) {
        SCOPED_TRACE(nothing);
        auto car = read(ParseTrafficCarInfo, deviceJson(nothing));
        // These three are the plain members whose default is not zero: -1, 8 and -1.
        EXPECT_EQ(car.nVehicleSize, -1);
        EXPECT_EQ(car.byDirection, 8);
        EXPECT_EQ(car.nOriginalVehicleIndexInData, -1);
        // The extra record is there even when the document is null, so a reader of the structure
        // finds it with zeros in it.
        ASSERT_TRUE(car.pstuTrafficCarInfoExtern != nullptr);
        EXPECT_EQ(car.pstuTrafficCarInfoExtern->bAverageSpeed, 0);
        // Clears what was checked above, so that the rest can be compared with zeros in one go. A
        // further member with a default other than zero must be checked and cleared here too.
        car.nVehicleSize = car.byDirection = car.nOriginalVehicleIndexInData = 0;
        car.pstuTrafficCarInfoExtern = nullptr;
        const DEV_EVENT_TRAFFIC_TRAFFICCAR_INFO zero{};
        // Compares every byte, padding and pointers included, so members this test does not name
        // are covered as well.
        EXPECT_EQ(std::memcmp(&car, &zero, sizeof car), 0);
    }
}

// The buffer belongs to the caller and starts out filled: a document without Category leaves "Bus"
// standing, one with it writes "SUV" over it.
TEST_F(TrafficCar, KeepsACategoryThatAnotherVehicleDoesNotReplace) {
    char category[64] = "Bus";
    // The temporary document lives until the end of the full expression, so its root stays valid
    // during the call.
    ParseVehicleCategoryText(deviceJson("{}").root(), category);
    EXPECT_STREQ(category, "Bus");
    ParseVehicleCategoryText(deviceJson(R"({"Category": "SUV"})").root(), category);
    EXPECT_STREQ(category, "SUV");
}

TEST_F(Plates, HaveTypesAndColors) {
    const auto words =
        deviceJson(R"(["Taxi", "OverseasTAXI", "overseasTaxi", "Overseas", "Other", 5, "Dangerous"])");
    // Codes by position in words: "Taxi" and "OverseasTAXI" share 32, while "overseasTaxi" gives
    // 0, so the spelling must match in case. The number 5 gives 0 like an unlisted word.
    const std::uint32_t types[] = {32, 32, 0, 0, 0, 0, 46};
    for (int i = 0; i < 7; ++i) EXPECT_EQ(ParsePlateType(words.root()[i]), types[i]) << i;
    const auto colors = deviceJson(R"(["Other", "Blue", "blue", "", "Orange"])");
    // Unknown text and "Other" differ here: "Other" is 0, while "blue" and the empty text both
    // give 10.
    const std::uint32_t codes[] = {0, 1, 10, 10, 13};
    for (int i = 0; i < 5; ++i) EXPECT_EQ(ParsePlateColorEx(colors.root()[i]), codes[i]) << i;

    const auto plate = read(ParsePlateText, deviceJson(R"({"ObjectID": 5, "Text": "A1"})"));
    EXPECT_EQ(plate.nObjectID, 5U);
    EXPECT_STREQ(plate.szText, "A1");
    // The unlisted back colour "x" becomes 0 in this record, not the 10 that ParsePlateColorEx
    // gives for unknown text.
    const auto pair =
        read(ParseFrontBackPlates, deviceJson(R"({"FrontPlateNumber": "A1", "FrontPlateColor": "Blue",
                                                          "BackPlateNumber": "A2", "BackPlateColor": "x"})"));
    EXPECT_STREQ(pair.szFrontPlateNumber, "A1");
    EXPECT_EQ(pair.emFrontPlateColor, 1U);
    EXPECT_STREQ(pair.szBackPlateNumber, "A2");
    EXPECT_EQ(pair.emBackPlateColor, 0U);
}

TEST_F(MeasuredVehicle, CutsAxlesAtTheRecord) {
    // Nine entries are one more than the weights the record can hold and two more than the
    // lengths.
    const std::string lists =
        R"("AxleWeightInfo": [1, 2, 3, 4, 5, 6, 7, 8, 9], "AxleLengthInfo": [1, 2, 3, 4, 5, 6, 7, 8, 9])";
    // Takes the axle count as JSON text and puts it before the lists. The inner parentheses
    // matter: they make a std::string first, as two character pointers cannot be added.
    const auto weight = [&](const char* axles) {
        return read(ParseCarWeightInfo,
                    deviceJson("{\"WeightTime\": 5, \"AxleNum\": " + (axles + (", " + lists)) + "}"));
    };
    // Three axles have two distances between them, so three weights but only two lengths are kept
    // from the nine.
    EXPECT_THAT(weight("3").nAxleWeightInfo, ElementsAre(1, 2, 3, 0, 0, 0, 0, 0));
    EXPECT_THAT(weight("3").nAxleLengthInfo, ElementsAre(1, 2, 0, 0, 0, 0, 0));
    // With no axles the number of lengths must stay at 0 and not become one less, which would wrap
    // round in an unsigned count.
    EXPECT_THAT(weight("0").nAxleWeightInfo, ElementsAre(0, 0, 0, 0, 0, 0, 0, 0));
    EXPECT_THAT(weight("0").nAxleLengthInfo, ElementsAre(0, 0, 0, 0, 0, 0, 0));
    // A count of 20 is cut to the 8 weights of the record, which leaves 7 lengths.
    EXPECT_EQ(weight("20").nAxleNum, 8U);
    EXPECT_THAT(weight("20").nAxleLengthInfo, ElementsAre(1, 2, 3, 4, 5, 6, 7));
    EXPECT_EQ(weight("20").nOverWeight, 0U);
    EXPECT_EQ(weight("20").nWeightTime, 5U);

    // Seven axis weights are cut to six and the count follows the cut. WorkMode 0 is stored as 1,
    // so the stored value is not the number in the JSON.
    const auto state = read(ParseWeightState, deviceJson(R"({"Lane": 1, "DrivingDirection": 2, "Weight": -3,
        "WorkMode": 0, "AxisWeights": [1, 2, 3, 4, 5, 6, 7], "AxisGroupWeights": [-1]})"));
    EXPECT_EQ(state.nLane, 1U);
    EXPECT_EQ(state.nDrivingDirection, 2U);
    EXPECT_EQ(state.nWeight, -3);
    EXPECT_EQ(state.emWorkMode, 1U);
    EXPECT_EQ(state.nAxisWeightsNum, 6U);
    EXPECT_THAT(state.nAxisWeights, ElementsAre(1, 2, 3, 4, 5, 6));
    EXPECT_EQ(state.nAxisGroupWeightsNum, 1U);
    // A negative weight is kept as it is, and the unused second place stays 0.
    EXPECT_THAT(state.nAxisGroupWeights, ElementsAre(-1, 0));
}

TEST_F(MeasuredVehicle, IsSeenByRadarOrResemblesAnother) {
    const auto radar =
        read(ParseRadarVehicleInfo, deviceJson(R"({"VehId": 1, "Lane": 2, "Dir": -1, "Time": "now",
        "RailingHigh": 3, "VehType": 9, "AxisType": 4})"));
    EXPECT_EQ(radar.nVehId, 1U);
    EXPECT_EQ(radar.nLane, 2U);
    // Dir -1 is a valid input and maps to 2.
    EXPECT_EQ(radar.emDir, 2);
    EXPECT_STREQ(radar.szTime, "now");
    EXPECT_EQ(radar.nRailingHigh, 3U);
    EXPECT_EQ(radar.emVehType, 9U);
    EXPECT_EQ(radar.nAxisType, 4U);
    // 3.0 is not taken as a whole number, although its value is one, so the type falls back to 0.
    // The plain 9 above is taken.
    EXPECT_EQ(read(ParseRadarVehicleInfo, deviceJson(R"({"Dir": 5, "VehType": 3.0})")).emVehType, 0U);

    const auto bike = read(ParseCandidateNonMotor, deviceJson(R"({"UID": "u", "BoundingBox": [1, 2, 3, 4],
        "Helmet": 1, "CapColor": "Red", "Category": "Bicycle", "Color": "Blue", "NumOfCycling": 2,
        "Image": {"Length": 5, "FilePath": "/a.jpg"}})"));
    EXPECT_STREQ(bike.szUID, "u");
    EXPECT_THAT(sides(bike.stuBoundingBox), ElementsAre(1, 2, 3, 4));
    EXPECT_EQ(bike.nHelmet, 1U);
    EXPECT_STREQ(bike.szCapColor, "Red");
    EXPECT_STREQ(bike.szCategory, "Bicycle");
    EXPECT_STREQ(bike.szColor, "Blue");
    EXPECT_EQ(bike.nNumOfCycling, 2U);
    EXPECT_STREQ(bike.stuImage.szFilePath, "/a.jpg");
}

} // namespace
