/*
 * Checks how traffic events, road objects and flow counts from a device are read into their
 * records. The suite names are aliases of one fixture, Records, whose read() runs a parser on a
 * JSON value and returns the filled record. Larger parts of an event hang on pointers, so tests
 * check a count or pointer before they follow it. Several tests then read a nearly empty object to
 * show the defaults.
 */
#include "protocol/convert/records.h"
#include "protocol/convert/traffic.h"
#include "protocol/convert/traffic_comm.h"

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using TrafficCommInfo = Records;
using Road = Records;
using TrafficFlow = Records;

// The input is in traffic_comm_info.json, so the numbers here have to change together with that
// file.
TEST_F(TrafficCommInfo, TakesEveryKindOfMember) {
    const EVENT_COMM_INFO info = read(ParseTrafficCommInfo, deviceText("traffic_comm_info.json"));
    EXPECT_EQ(info.emSnapCategory, 1U);
    EXPECT_EQ(info.emVehicleTypeByFunc, 5U);
    EXPECT_EQ(info.emStandardVehicleType, 26U);
    EXPECT_EQ(info.emVehicleTypeInTollStation, 2U);
    EXPECT_EQ(info.emOverseaVehicleCategory, 5U);
    EXPECT_STREQ(info.szSEMotorVehicleType_i, "small");
    EXPECT_EQ(info.fHC, 1.5F);
    EXPECT_EQ(info.fCO2, 2.5F);
    EXPECT_EQ(info.fTemperature, -2.5F);
    EXPECT_EQ(info.nHumidity, 60U);
    EXPECT_EQ(info.nWindDirection, 90U);
    EXPECT_EQ(info.fSpeedFloat, 80.5F);
    // EXPECT_EQ takes its arguments by reference; the braces hand it a copy of the value instead
    // of the member itself.
    EXPECT_EQ(double{info.dbHeadingAngle}, 45.5);

    EXPECT_STREQ(info.szCountry, "China");
    EXPECT_STREQ(info.szProvince, "Beijing");
    // Plate numbers and whole plates are separate lists, each with its own count, here 3 and 2.
    EXPECT_EQ(info.nExtraPlateNumberNum, 3U);
    EXPECT_STREQ(info.szExtraPlateNumber[2], "A3");
    EXPECT_EQ(info.nExtraPlatesNum, 2U);
    EXPECT_EQ(info.stuExtraPlates[0].nImageLength, 22U);
    EXPECT_STREQ(info.stuExtraPlates[0].szText, "B1");
    EXPECT_EQ(info.stuExtraPlates[0].emCategory, 32U);
    EXPECT_EQ(info.stuExtraPlates[0].emColor, 1U);
    EXPECT_THAT(info.stuExtraPlates[0].nArea, ElementsAre(1, 2, 3, 4));
    EXPECT_THAT(info.stuExtraPlates[1].nArea, ElementsAre(0, 0, 0, 0));

    EXPECT_EQ(info.nDriverNum, 1U);
    // Stops the test when the count is wrong, because the next lines follow the pointer to two
    // drivers. nDriverNum is a different field, with its own value.
    ASSERT_EQ(info.nDriversNum, 2);
    EXPECT_STREQ(info.pstDriversInfo[0].stPicInfo.pszFilePath, "/mnt/driver.jpg");
    EXPECT_EQ(info.pstDriversInfo[1].nObjectID, 32);
    const CommSeatInfo& seat = info.stuSeat[0];
    EXPECT_EQ(seat.bEnable, 1);
    EXPECT_EQ(seat.emType, 1U);
    EXPECT_EQ(seat.byStatus[0], 1);
    EXPECT_EQ(seat.byStatus[1], 2);
    EXPECT_EQ(seat.emSafeBelt, 1U);
    EXPECT_EQ(seat.emSunShade, 2U);
    EXPECT_EQ(seat.emCallingType, 2U);
    EXPECT_EQ(seat.nSmokeConf, 43U);
    EXPECT_EQ(seat.emGender, 2U);
    // bEnable tells a filled seat from an unused one: the second seat is in use although its belt
    // is 0, the third isn't.
    EXPECT_EQ(info.stuSeat[1].bEnable, 1);
    EXPECT_EQ(info.stuSeat[1].emSafeBelt, 0U);
    EXPECT_EQ(info.stuSeat[2].bEnable, 0);
    EXPECT_EQ(info.nAttachmentNum, 1U);
    EXPECT_EQ(info.stuAttachment[0].emType, 2U);
    EXPECT_THAT(sides(info.stuAttachment[0].stuRect), ElementsAre(1, 2, 3, 4));
    EXPECT_EQ(info.stuAttachment[0].nConf, 51U);
    EXPECT_EQ(info.nAnnualInspectionNum, 2U);
    // An area of zeros still counts and keeps its place, so the second area stays at index 1.
    EXPECT_THAT(info.nAnnualInspection[0], ElementsAre(0, 0, 0, 0));
    EXPECT_THAT(info.nAnnualInspection[1], ElementsAre(1, 2, 3, 4));

    EXPECT_EQ(info.nOriginalPicturesNum, 2);
    EXPECT_EQ(info.stuOriginalPictures[0].nLength, 62U);
    // An index of -1 means that none was given; 0 would be a valid index.
    EXPECT_EQ(info.stuOriginalPictures[0].nIndexInData, -1);
    EXPECT_EQ(info.stuOriginalPictures[1].nIndexInData, 2);
    EXPECT_EQ(info.stuBinarizedPlate.nIndexInData, -1);
    EXPECT_EQ(info.stuVehicleBody.nOffset, 63U);
    EXPECT_EQ(info.nPlateRecogniseConf, 71U);
    EXPECT_EQ(info.nQeScore, 72U);

    EXPECT_EQ(info.fCoordinateX, 1.5F);
    EXPECT_EQ(info.fAccelerationY, -1.5F);
    EXPECT_EQ(double{info.dbLongitude}, 120.5);
    EXPECT_EQ(info.nRegionCode, -81);
    EXPECT_EQ(info.emRegionType, 1U);
    EXPECT_EQ(info.emRegionDirection, 2U);
    // Guards the access to the third lane below, as with the drivers.
    ASSERT_EQ(info.nLaneInfosNum, 3);
    EXPECT_STREQ(info.pstuLaneInfos[0].szLaneDirection, "Straight");
    EXPECT_EQ(info.pstuLaneInfos[2].nIndex, 3U);

    EXPECT_EQ(info.emNTPCheckTime, 2U);
    ASSERT_TRUE(info.pstuSivNorkInfo != nullptr);
    EXPECT_EQ(info.pstuSivNorkInfo->nPlateStatus, -1);
    EXPECT_EQ(info.pstuSivNorkInfo->nDirectionType, 91);
    EXPECT_STREQ(info.pstuSivNorkInfo->szVehicleSubText, "siv");
    ASSERT_TRUE(info.pstuCommInfo != nullptr);
    // The extension has as text what the main record has as a number: "Taxi" beside the 5 in
    // emVehicleTypeByFunc, "SUV" beside the 26 in emStandardVehicleType.
    EXPECT_STREQ(info.pstuCommInfo->szVehicleTypeByFunc, "Taxi");
    EXPECT_STREQ(info.pstuCommInfo->szStandardVehicleType, "SUV");
    EXPECT_STREQ(info.pstuCommInfo->szRegionName, "region");
    EXPECT_EQ(info.pstuCommInfo->nRegionIndex, 82);
    EXPECT_STREQ(info.pstuCommInfo->szStationNumber, "station");

    const RfidEleTagInfo& tag = info.stuRFIDEleTagInfo;
    EXPECT_STREQ(tag.szCardID, "card");
    EXPECT_EQ(tag.nCardType, -1);
    EXPECT_STREQ(tag.szInspectionValidity, "2030-01-01");
    EXPECT_EQ(tag.nApprovedTotalQuality, 12);
    EXPECT_EQ(tag.stuThroughTime.year, 2026U);
    EXPECT_EQ(tag.stuThroughTime.second, 9U);
    EXPECT_EQ(tag.nUseProperty, 13U);
    EXPECT_STREQ(tag.szTID, "tag");
}

TEST_F(TrafficCommInfo, HasItsExtensionAndPathsWithoutMembers) {
    // LaneInfos is an object where a list belongs, and the pictures are an empty list.
    EVENT_COMM_INFO info =
        read(ParseTrafficCommInfo, deviceJson(R"({"LaneInfos": {}, "OriginalPictures": []})"));
    // The extension is there even when no member needs it, while the other pointers stay null.
    EXPECT_TRUE(info.pstuCommInfo != nullptr);
    EXPECT_TRUE(info.pstDriversInfo == nullptr && info.pstuLaneInfos == nullptr);
    EXPECT_TRUE(info.pstuSivNorkInfo == nullptr);
    EXPECT_EQ(info.stuVehicleBody.nIndexInData, -1);
    EXPECT_EQ(info.fHC, 0.0F);

    // The fixture's heap_ is passed along for the copies. An empty path gets no copy, so its
    // pointer is null and not an empty string.
    CopyPicturePaths("/a.jpg", "", "/b.dav", heap_, info);
    EXPECT_STREQ(info.szFilePath, "/a.jpg");
    EXPECT_TRUE(info.szFTPPath == nullptr);
    EXPECT_STREQ(info.szVideoPath, "/b.dav");
    // With their final zeros the two strings take 260 and 256 bytes. The first is compared after
    // the second has been written, so buffers that overlap would show.
    std::strcpy(info.szFilePath, std::string(259, 'p').c_str()); // there is room for other paths
    std::strcpy(info.szVideoPath, std::string(255, 'p').c_str());
    EXPECT_EQ(info.szFilePath, std::string(259, 'p'));
}

TEST_F(Road, HasLightsAndConstructionSites) {
    const auto light = read(ParseSignalLightInfo, deviceJson(R"({"State": "on", "Direction": 1, "Color": 2,
        "LightID": -3, "LightDirection": 9})"));
    EXPECT_EQ(light.bState, 1);
    EXPECT_EQ(light.nDirection, 1U);
    EXPECT_EQ(light.nColor, 2U);
    EXPECT_EQ(light.nLightID, -3);
    EXPECT_EQ(light.emLightDirection, 9);
    // The directions end at 9; a number beyond them becomes -1, not the nearest valid one.
    EXPECT_EQ(read(ParseSignalLightInfo, deviceJson(R"({"LightDirection": 10})")).emLightDirection, -1);

    const auto skew =
        read(ParseSignalLightSkewObject, deviceJson(R"({"ObjectID": 1, "BoundingBox": [1, 2, 3, 4],
        "OriginalBoundingBox": [5, 6, 7, 8], "Action": "Appear"})"));
    EXPECT_EQ(skew.nObjectID, 1U);
    EXPECT_EQ(skew.stuBoundingBox.bottom, 4);
    EXPECT_EQ(skew.stuOriginalBoundingBox.bottom, 8);
    EXPECT_STREQ(skew.szAction, "Appear");

    const auto cone = read(ParseConstructionObject, deviceJson(R"({"Alarmtype": "alarm", "ObjectID": 1,
        "Center": [1, 2], "BoundingBox": [1, 2, 3, 4], "Action": "Appear", "ObjectType": "Cone",
        "Category": "Small"})"));
    EXPECT_STREQ(cone.szAlarmtype, "alarm");
    EXPECT_EQ(cone.nObjectID, 1U);
    EXPECT_THAT(xy(cone.stuCenter), ElementsAre(1, 2));
    EXPECT_EQ(cone.stuBoundingBox.bottom, 4);
    EXPECT_STREQ(cone.szObjectType, "Cone");
    EXPECT_STREQ(cone.szCategory, "Small");
}

TEST_F(Road, HasJunctionsWithSensors) {
    // The groups of the JSON are flattened: WeighInfo and RadarFreeStream have no records of their
    // own, and their members go straight into the junction.
    const auto junction = read(ParseJunctionCommInfo, deviceJson(R"({
        "WeighInfo": {"Rough": 1, "Tare": 2, "Net": 3}, "AvailableSpaceNum": 4, "RadarTriggerLineNo": 5,
        "RadarFreeStream": {"ABSTime": 1e12, "VehicleID": 6, "OBUMAC": 7},
        "MeasureTemper": {"HeadTemperature": 36.5, "TemperatureUnit": "Fahrenheit"}})"));
    EXPECT_EQ(junction.nRough, 1U);
    EXPECT_EQ(junction.nNet, 3U);
    EXPECT_EQ(junction.nAvailableSpaceNum, 4U);
    EXPECT_EQ(junction.nRadarTriggerLineNo, 5U);
    // 1e12 needs more than 32 bits, and a number written with an exponent must still arrive as a
    // whole one.
    EXPECT_EQ(std::uint64_t{junction.nABSTime}, 1000000000000U);
    EXPECT_EQ(junction.nOBUMAC, 7U);
    EXPECT_EQ(junction.fHeadTemperature, 36.5F);
    EXPECT_EQ(junction.emTemperatureUnit, 1);
    // Without a unit the result is -1, because 0 and up are for units that were named.
    EXPECT_EQ(read(ParseJunctionCommInfo, deviceJson(R"({"MeasureTemper": {}})")).emTemperatureUnit, -1);
    // -1e30 fits no 64-bit integer. The parse must get through it, and the vehicle number beside
    // it, which isn't given, stays 0.
    EXPECT_EQ(
        read(ParseJunctionCommInfo, deviceJson(R"({"RadarFreeStream": {"ABSTime": -1e30}})")).nVehicleID, 0U);
}

TEST_F(TrafficFlow, IsCounted) {
    // UTC has whole seconds and UTCMS the milliseconds; both end up in one time, 250 milliseconds
    // into 1970.
    const auto flow = read(ParseTrafficFlowStatInfo, deviceJson(R"({
        "MachineAddress": "address", "MachineName": "name", "DrivingDirection": ["Approach", "A", "B"],
        "Lane": 1, "UTC": 0, "UTCMS": 250, "Period": 2, "Vehicles": 3, "AverageSpeed": 4.5, "Density": 5.5,
        "OverSpeedVehicles": 6, "LongVehicles": 7, "Channel": "channel",
        "VehicleTypeFlow": {"PassengerCarVehicles": 8, "LargeTruckVehicles": 9}, "State": 10,
        "BackOfQueue": 11.5, "Rank": "Branch"})"));
    const TrafficFlowRecord& record = flow.stuFlowRecord;
    EXPECT_STREQ(record.szMachineAddress, "address");
    EXPECT_STREQ(record.szMachineName, "name");
    EXPECT_STREQ(record.szDrivingDirection[0], "Approach");
    EXPECT_STREQ(record.szDrivingDirection[2], "B");
    EXPECT_EQ(record.nLane, 1);
    EXPECT_EQ(record.stuUTC.year, 1970U);
    EXPECT_EQ(record.stuUTC.millisecond, 250U);
    EXPECT_EQ(record.nPeriod, 2);
    EXPECT_EQ(record.nVehicles, 3);
    EXPECT_EQ(record.fAverageSpeed, 4.5F);
    EXPECT_EQ(record.fDensity, 5.5F);
    EXPECT_EQ(record.nOverSpeedVehicles, 6);
    EXPECT_EQ(record.nLongVehicles, 7);
    EXPECT_STREQ(record.szChannel, "channel");
    // The counts by vehicle type come from the nested VehicleTypeFlow but are stored in the record
    // itself.
    EXPECT_EQ(record.nPassengerCarVehicles, 8);
    EXPECT_EQ(record.nLargeTruckVehicles, 9);
    EXPECT_EQ(record.nState, 10);
    EXPECT_EQ(double{flow.dBackOfQueue}, 11.5);
    EXPECT_EQ(flow.emRank, 4);
    // State is stored twice, in the inner record and in the outer one, and both must agree.
    EXPECT_EQ(flow.nState, 10);
    // A missing state is -1, so that it can't be taken for a state of 0.
    EXPECT_EQ(read(ParseTrafficFlowRecord, deviceJson("{}")).nState, -1);

    const auto types =
        read(ParseVehicleTypeFlow, deviceJson(R"({"ShovelLoaderVehicles": 1, "SuvMpvVehicles": 2,
        "PowerLotVehicleVehicles": 3, "UnknownVehicles": 4})"));
    EXPECT_EQ(types.nShovelLoader, 1);
    EXPECT_EQ(types.nSuvMpv, 2);
    // The field names drop the last "Vehicles" of the member names and no more, hence
    // PowerLotVehicleVehicles for nPowerLotVehicle.
    EXPECT_EQ(types.nPowerLotVehicle, 3);
    EXPECT_EQ(types.nUnknown, 4);
}

} // namespace
