/*
 * Decodes junction events and compares the structure handed to the callback with the expected
 * numbers and texts. Five of the tests read the same device file, each looking at another part of
 * the result, while one sends almost nothing to pin down the defaults. The last two do without
 * expectEvent: one finds the junction structure inside a weighing event, the other calls
 * walkEvents itself so that it can pass in a source with pictures. Some records hang off the main
 * structure by pointer, and the checks also settle which of them may be null.
 */
#include "protocol/event/events.h"
#include "protocol/event/walk.h"

#include <devcodec/event/junction.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

using Event = DEV_EVENT_TRAFFIC_JUNCTION_INFO;
using Weighing = DEV_EVENT_MLV_TRAFFIC_CAR_WEIGHT_INFO;

TEST(JunctionEvent, TakesVehicleAndPlate) {
    expectEvent<Event>("TrafficJunction", 0x17, deviceFile("junction_event.json"), [](const Event& e) {
        EXPECT_EQ(numbers(e.nLane, e.nSpeed, e.nSequence), numbers(1, 62, 2));
        EXPECT_EQ(e.stuObject.nObjectID, 11);
        EXPECT_STREQ(e.stuObject.szText, "K 12345");
        EXPECT_EQ(e.stuVehicle.nObjectID, 12);
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0xFFFFFF00U);
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 12345");
        EXPECT_STREQ(e.pstuObjectEx2->szSerialUUID, "0a1b");
        EXPECT_STREQ(e.pstuVehicleEx2->szSerialUUID, "2c3d");
        // The same index in both arrays means the same object: for the last of the two, pstObjects
        // has the number and pstuObjectsEx2 the UUID.
        EXPECT_EQ(e.nObjectNum, 2);
        EXPECT_EQ(e.pstObjects[1].nObjectID, 20);
        EXPECT_STREQ(e.pstuObjectsEx2[1].szSerialUUID, "4e5f");
        EXPECT_EQ(e.nMuckHide, 13);
        EXPECT_EQ(e.nCarryType, 0); // not sent as an integer
        EXPECT_EQ(e.nHumanNum, 14U);
        EXPECT_EQ(e.nVehicleHeading, 15U);
        EXPECT_EQ(numbers(e.byMainSeat, e.bySlaveSeat, e.byVehicleDirection, e.byOpenStrobeState),
                  numbers(1, 2, 2, 3));
        EXPECT_EQ(numbers(e.emVehiclePosture, e.nVehicleSignConfidence, e.nCategoryConfidence,
                          e.emCarDrivingDirection, e.emVehicleAction),
                  numbers(3, 52, 53, 2, 2));
        EXPECT_STREQ(e.szFrontPlateNumber, "F1");
        EXPECT_EQ(e.emFrontPlateColor, 2U);
        EXPECT_STREQ(e.szBackPlateNumber, "F2");
        EXPECT_EQ(e.emBackPlateColor, 0U);
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_EQ(e.bNonMotor, 1);
        EXPECT_EQ(e.stuNonMotor.nObjectID, 17U);
    });
}

TEST(JunctionEvent, TakesWhatHappened) {
    expectEvent<Event>("TrafficJunction", 0x17, deviceFile("junction_event.json"), [](const Event& e) {
        EXPECT_EQ(e.dwBreakingRule, 0x41U);
        EXPECT_EQ(e.stuRedLightUTC.second, 22U);
        EXPECT_EQ(e.stuRedLightUTC.millisecond, 21U);
        EXPECT_EQ(e.byLightState, 4);
        EXPECT_EQ(e.byJunctionDirection, 2);
        EXPECT_EQ(e.emClass, 6U); // traffic, also when the device's word is unknown
        EXPECT_EQ(e.byTextSource, 51);
        EXPECT_EQ(e.nTriggerType, 2);
        // Three cards are counted, so index 2 is the last one; checking it shows that the list was
        // read to its end.
        EXPECT_EQ(e.nCardNum, 3U);
        EXPECT_STREQ(e.stuCardInfo[2].szCardNumber, "B2");
        EXPECT_EQ(e.bSceneImage, 1);
        EXPECT_EQ(e.stuSceneImage.nOffset, 18U);
        EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
        EXPECT_STREQ(e.szSerialNo, "S 1");
        EXPECT_STREQ(e.szFeatureVersion, "1003");
        EXPECT_STREQ(e.szSourceID, "6a7b");
        EXPECT_STREQ(e.szEventLongID, "0a1b-2c3d");
        EXPECT_EQ(numbers(e.nPresetID, e.nAlarmCompliance, e.nDetectMode, e.nDirectionStatsResult),
                  numbers(3, 54, 55, 56));
        // The largest 64-bit value catches a detour through a double or a signed type, as neither
        // can hold it. The braces make a plain copy for the macro to bind to and refuse a
        // narrowing conversion.
        EXPECT_EQ(std::uint64_t{e.nEventUUID}, UINT64_MAX);
        // This decode leaves -1 here, whereas the notification test sets source.nTransferMode to 9
        // and finds 9 in this same field.
        EXPECT_EQ(e.nTransferModeEx, -1);
    });
}

TEST(JunctionEvent, TakesSensorsAndRiders) {
    expectEvent<Event>("TrafficJunction", 0x17, deviceFile("junction_event.json"), [](const Event& e) {
        const JunctionCommExtra& s = e.stuCustom;
        // Neighbouring fields have different numbers, so a mix-up between two of them fails the
        // comparison.
        EXPECT_EQ(numbers(s.nRough, s.nTare, s.nNet, s.nAvailableSpaceNum, s.nRadarTriggerLineNo),
                  numbers(31, 32, 33, 34, 35));
        // The value needs more than 32 bits: cut down to those, it would be 5000000000 -
        // 4294967296 = 705032704.
        EXPECT_EQ(std::uint64_t{s.nABSTime}, 5000000000U);
        EXPECT_EQ(numbers(s.nVehicleID, s.nOBUMAC), numbers(36, 37));
        // 1.5 has an exact binary form, so the floats can be compared without a tolerance.
        EXPECT_EQ(s.fLeftTemperature, 1.5F);
        EXPECT_EQ(s.emTemperatureUnit, 1);
        EXPECT_EQ(numbers(s.nFeatureOffset, s.nFeatureLength, s.nVehicleHeadDirection), numbers(38, 39, 40));
        EXPECT_EQ(s.bFeatureEnc, 1);
        EXPECT_EQ(e.stuGPS.nLongitude, 120500000U);

        EXPECT_EQ(numbers(e.byNonMotorFeature, e.byBag, e.byUmbrella, e.byCarrierBag, e.byHat, e.byHelmet,
                          e.bySex, e.byAge, e.byUpClothes, e.byDownClothes),
                  numbers(1, 41, 42, 43, 44, 45, 2, 46, 47, 48));
        // An array passed to numbers is spread into its elements, so one comparison covers all
        // four entries.
        EXPECT_EQ(numbers(e.nUpperBodyColor), numbers(1, 2, 3, 4));
        EXPECT_EQ(numbers(e.nLowerBodyColor), numbers(0, 0, 0, 0));
    });
}

TEST(JunctionEvent, HasAnExtension) {
    expectEvent<Event>("TrafficJunction", 0x17, deviceFile("junction_event.json"), [](const Event& e) {
        const TrafficJunctionInfoEx& x = *e.pstuTrafficJunctionInfoEx;
        EXPECT_EQ(x.nRuleID, 61U);
        EXPECT_EQ(numbers(x.byDSTTune, x.byTimeZone, x.byConfidence), numbers(62, 63, 64));
        // The negative mark checks that the sign survives the decoding.
        EXPECT_EQ(numbers(x.nMark, x.nFrameSequence, x.nViolationSnapSource), numbers(-65, 66, 67));
        EXPECT_EQ(numbers(x.stuDirection[0]), numbers(1, 2));
        EXPECT_EQ(numbers(x.stuDirection[1]), numbers(3, 4));
        EXPECT_EQ(x.nExcludeRegionNum, 2);
        const TrackPoints& region = x.stuExcludeRegion[1];
        EXPECT_EQ(region.nPointNum, 20U);
        EXPECT_EQ(numbers(region.stuPoints[1]), numbers(3, 0));
        // Index 19 is the last of the region's 20 points, so the list is checked at its end as
        // well as near its start.
        EXPECT_EQ(numbers(region.stuPoints[19]), numbers(7, 8));
        EXPECT_EQ(x.nDetectRegionNum, 2);
        EXPECT_EQ(numbers(x.stuDetectRegion[1]), numbers(5, 6));
        EXPECT_STREQ(x.szEventUUIDStr, "8c9d");
        EXPECT_EQ(numbers(x.nEventType, x.nVehicleNum), numbers(68, 69));
        EXPECT_STREQ(x.szExtraInfo, "extra");
        EXPECT_STREQ(x.szCameraChannelId, "channel");
        EXPECT_STREQ(x.szCameraDeviceId, "device");
    });
}

TEST(JunctionEvent, LeavesOutWhatIsMissing) {
    // The posture 4 and the action 7 are expected to end as 0, while the device file gives 3 and 2
    // in the same fields: a number that doesn't fit is dropped, not copied through.
    expectEvent<Event>("TrafficJunction", 0x17, R"({"VehiclePosture": 4, "VehicleAction": 7, "Objects": []})",
                       [](const Event& e) {
                           EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0U);
                           // Without a vehicle in the event its extended record is null, so code
                           // that reads it must test the pointer first.
                           EXPECT_EQ(e.pstuVehicleEx2, nullptr);
                           EXPECT_EQ(e.nObjectNum, 0);
                           EXPECT_EQ(e.emVehiclePosture, 0U);
                           EXPECT_EQ(e.emVehicleAction, 0U);
                           // A class that is not sent gives 0, unlike one that is sent but
                           // unknown, which gives 6.
                           EXPECT_EQ(e.emClass, 0U);
                           EXPECT_EQ(e.byNonMotorFeature, 0);
                           // The extension record exists even though nothing was sent for it, so
                           // it can be dereferenced here, with its counts at 0.
                           EXPECT_EQ(e.pstuTrafficJunctionInfoEx->nExcludeRegionNum, 0);
                       });
}

TEST(JunctionEvent, IsPartOfAWeighing) {
    // The same device file goes out under another event name, which makes the junction data a
    // member of the weighing structure.
    const std::string text = events(event("MLVTrafficCarWeight", deviceFile("junction_event.json")));
    const auto codes = deliver(text, [](const Delivery& got) {
        // A wrong size ends the callback before the cast, so a structure of another type is not
        // read as a Weighing. ASSERT_EQ can be used because the lambda returns nothing.
        ASSERT_EQ(got.size, sizeof(Weighing));
        const Weighing& e = *static_cast<const Weighing*>(got.structure);
        EXPECT_EQ(e.stuCarWeightInfo.nTotalWeight, 71U);
        // The nested structure is not filled like an event of its own: the channel is -1 and the
        // long ID is empty, although the same file gives 0a1b-2c3d when it is sent as
        // TrafficJunction.
        EXPECT_EQ(e.stuJunctionInfo.nChannelID, -1);
        EXPECT_EQ(e.stuJunctionInfo.nLane, 1);
        EXPECT_EQ(e.stuJunctionInfo.nTransferMode, 0);
        EXPECT_STREQ(e.stuJunctionInfo.szEventLongID, "");
    });
    // Exactly one code arrives, so the nested junction structure is not delivered a second time as
    // a separate event.
    EXPECT_THAT(codes, ElementsAre(0x168));
}

// Only a notification brings pictures and says where they come from.
TEST(JunctionEvent, TakesWhatTheNotificationSays) {
    devcodec::PictureInfoBlock pictures = {};
    // Two images are counted but only index 1 is filled; index 0 keeps the zeros of the
    // initializer. A decoder that stops after the first image or mixes up the indexes fails the
    // checks below.
    pictures.nImageCount = 2;
    pictures.stuImages[1] = {5, 6, 7, 0, "/1.jpg"};
    pictures.stuImageEncrypt[1].nWidth = 8;
    // Taking the field by reference keeps its array type; by value it would decay to a pointer and
    // lose its size.
    const auto put = [](const char* text, auto& field) { devcodec::text::copy(text, field); };
    put("/record", pictures.szRecordFile);
    put("event", pictures.szEventUUID);
    put("channel", pictures.szChannelName);
    put("device", pictures.szDeviceId);
    put("enterprise", pictures.szEnterpriseName);
    put("credit", pictures.szUnifiedCreditCode);
    put("camera", pictures.szCameraID);
    devcodec::EventSource source;
    // The source holds just the address, so pictures has to stay alive until walkEvents has
    // returned.
    source.pictures = &pictures;
    source.nTransferMode = 9;
    // The callback captures nothing. It reports back through its last argument, which carries the
    // address of the counter as an integer.
    const auto look = [](std::uint32_t, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t seen) -> std::int32_t {
        const Event& e = *static_cast<const Event*>(structure);
        EXPECT_EQ(e.nImageNum, 2);
        EXPECT_STREQ(e.stuImages[1].szPath, "/1.jpg");
        EXPECT_EQ(e.nImageInfoNum, 2);
        // One record is merged from two arrays at the same index: the length 7 is the third value
        // of stuImages[1], and the width 8 comes from stuImageEncrypt[1].
        EXPECT_EQ(e.pstuImageInfo[1].nLength, 7U);
        EXPECT_EQ(e.pstuImageInfo[1].nWidth, 8U);
        // The source's single transfer mode ends up in both fields.
        EXPECT_EQ(numbers(e.nTransferMode, e.nTransferModeEx), numbers(9, 9));
        EXPECT_STREQ(e.szRecordFile, "/record");
        EXPECT_STREQ(e.szEventUUID, "event");
        const TrafficJunctionInfoEx& x = *e.pstuTrafficJunctionInfoEx;
        EXPECT_STREQ(x.szChannelName, "channel");
        EXPECT_STREQ(x.szDeviceId, "device");
        EXPECT_STREQ(x.szEnterpriseName, "enterprise");
        EXPECT_STREQ(x.szUnifiedCreditCode, "credit");
        EXPECT_STREQ(x.szCameraID, "camera");
        ++*reinterpret_cast<int*>(seen);
        return 0;
    };
    int seen = 0;
    const auto text = devcodec::json::Document::read(events(event("TrafficJunction", "{}")));
    devcodec::walkEvents(text["Event"], source, look, reinterpret_cast<std::uintptr_t>(&seen));
    // The checks sit inside the callback, so without this count the test would also pass if no
    // event were delivered at all.
    EXPECT_EQ(seen, 1);
}

} // namespace
