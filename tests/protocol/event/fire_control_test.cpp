#include "protocol/event/events.h"

#include <devcodec/event/fire_control.h>

using namespace devcodec::test;

namespace {

// What these events share, as far as the structure has it, and what is particular to one.
template <class Event>
void expectFireControl(const std::string& name, std::uint32_t code,
                       const std::function<void(const Event&)>& more) {
    expectEvent<Event>(name, code, deviceFile("fire_control_event.json"), [&](const Event& e) {
        EXPECT_EQ(e.nPresetID, 1U);
        EXPECT_EQ(e.emClass, 7U);
        if constexpr (requires { e.nGroupID; }) {
            EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        }
        if constexpr (requires { e.szPresetName; }) {
            EXPECT_STREQ(e.szPresetName, "Yard");
            EXPECT_EQ(e.nObjectNum, 2U);
            EXPECT_EQ(e.stuObjects[1].nObjectID, 16);
        }
        if constexpr (requires { e.nRuleID; }) {
            EXPECT_EQ(e.nRuleID, 2);
        }
        if constexpr (requires { e.szSourceID; }) {
            EXPECT_STREQ(e.szSourceID, "0a1b");
        }
        if constexpr (requires { e.stuDetectRegion; }) {
            EXPECT_EQ(e.nDetectRegionNum, 3);
            EXPECT_EQ(numbers(e.stuDetectRegion[1]), numbers(0, 0));
            EXPECT_EQ(numbers(e.stuDetectRegion[2]), numbers(5, 6));
        }
        if constexpr (requires { e.stuSceneImage; }) {
            EXPECT_EQ(e.stuSceneImage.nOffset, 14U);
            EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
        }
        if constexpr (requires { e.stuTrafficCar; }) {
            EXPECT_EQ(e.emTriggerType, 2);
            EXPECT_EQ(e.stuVehicle.nObjectID, 3);
            EXPECT_EQ(e.stuObject.nObjectID, 4);
            EXPECT_STREQ(e.stuObject.szText, ""); // the traffic car keeps its plate to itself
            EXPECT_EQ(numbers(e.nMark, e.nSource, e.nFrameSequence, e.nSequence), numbers(5, 6, 7, 8));
            EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
            EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        }
        more(e);
    });
}

TEST(FireControlEvents, TakeEveryMemberOfTheirStructure) {
    expectFireControl<DEV_EVENT_HYFIRE_DETECTION_INFO>("HYFireDetection", 0x1000001, [](const auto& e) {
        EXPECT_EQ(numbers(e.nPtzPosition), numbers(11, 12, 13));
        EXPECT_EQ(numbers(e.fDistance), numbers(1.5F, 2.5F));
    });
    expectFireControl<DEV_EVENT_HYSMOG_DETECTION_INFO>("HYSmogDetection", 0x1000002, [](const auto&) {});
    expectFireControl<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>("InFirePassageDetection", 0x1000003,
                                                                [](const auto& e) {
                                                                    EXPECT_EQ(e.emLevel, 2);
                                                                    EXPECT_EQ(e.stuGPS.nMileage, 17);
                                                                    EXPECT_EQ(e.stuGPS.emAntennasStatus, 2);
                                                                });
    expectFireControl<DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO>(
        "OutFirePassageDetection", 0x1000004, [](const auto& e) {
            EXPECT_EQ(e.nAlarmNum, 18);
            EXPECT_EQ(e.emPreAlarm, 1);
            EXPECT_EQ(e.nParkingDuration, 19U);
            EXPECT_EQ(numbers(e.nPosition), numbers(21, 22, 23));
        });
    expectFireControl<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>(
        "ManLeavingDetection", 0x1000005, [](const auto& e) {
            EXPECT_EQ(numbers(e.nAreaID, e.nPrevNumber, e.nCurrentNumber), numbers(24, 26, 27));
            EXPECT_EQ(e.nDetectType, 25);
            EXPECT_EQ(e.nManNum, 2);
            EXPECT_EQ(e.stuManList[0].nStature, 28);
            EXPECT_EQ(numbers(e.stuManList[1].stuBoundingBox), numbers(1, 2, 3, 4));
        });
}

TEST(FireControlEvents, HaveDefaultsForWhatTheyDoNotKnow) {
    const std::string members =
        R"({"TriggerType": "1", "Level": 3, "PresetName": "Yard", "Distance": [1, 2, 3]})";
    expectEvent<DEV_EVENT_HYFIRE_DETECTION_INFO>("HYFireDetection", 0x1000001, members, [](const auto& e) {
        EXPECT_EQ(e.emTriggerType, -1);
        EXPECT_EQ(e.stuVehicle.rgbaMainColor, 0U); // no vehicle, no defaults
        EXPECT_EQ(numbers(e.fDistance), numbers(0, 0));
    });
    expectEvent<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>(
        "InFirePassageDetection", 0x1000003, members, [](const auto& e) {
            EXPECT_EQ(e.emLevel, -1);
            EXPECT_STREQ(e.szPresetName, ""); // no preset, no name
            EXPECT_EQ(e.stuGPS.emAntennasStatus, 0);
        });
}

TEST(FireControlEvents, SeeFireAndSmoke) {
    const std::string members = R"({
        "Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}, {"ObjectID": 3}], "Vehicle": {"ObjectID": 4},
        "Class": "SmokeFire", "DetectRegion": [[1, 2], [3], [4, 5]], "SceneImage": {"Offset": 5}, "TriggerType": 2,
        "Sequence": 1, "Mark": 6, "Source": 7, "FrameSequence": 8, "TrafficCar": {"PlateNumber": "K 1"},
        "CommInfo": {"Country": "XX"}, "PresetID": 9, "PresetName": "Yard", "Position": [10, 11, 12],
        "MisReport": true, "SecondEvaluation": 13, "Custom": {"GPS": {"Longitude": [120, 30, 0]}}, "RuleID": 14,
        "GPS": {"Longitude": -15, "Latitude": 16, "Altitude": 17.5}, "CurChannelHFOV": 18, "CurChannelVFOV": 19,
        "SmokeColor": ["Black", "Blue"]})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.stuVehicle.nObjectID, e.emClass, e.stuSceneImage.nOffset),
                  numbers(1, 4, 75, 5));
        EXPECT_EQ(numbers(e.emTriggerType, e.nSequence, e.nMark, e.nSource, e.nFrameSequence),
                  numbers(2, 1, 6, 7, 8));
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_STREQ(e.szPresetName, "Yard");
        EXPECT_EQ(numbers(e.nPresetID, e.nPosition, e.bMisReport, e.nSecondEvaluation),
                  numbers(9, 10, 11, 12, 1, 13));
    };
    expectEvent<DEV_EVENT_FIRE_INFO>("FireDetection", 0xc, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        EXPECT_EQ(numbers(e.bSceneImage, e.bPosition, e.pstuObjectEx2->nObjectID, e.stuGPS.nLongitude),
                  numbers(1, 1, 1, 120500000));
    });
    expectEvent<DEV_EVENT_SMOKE_INFO>("SmokeDetection", 0xd, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.nRuleID, e.nGroupID, e.nCurChannelHFOV, e.nCurChannelVFOV),
                  numbers(14, 7, 18, 19));
        EXPECT_EQ(numbers(e.stuGPS.nLongitude, e.stuGPS.nLatitude, double{e.stuGPS.dbAltitude},
                          e.stuCustomGPS.nLongitude),
                  numbers(4294967281, 16, 17.5, 120500000));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 3));
        EXPECT_EQ(numbers(e.nSmokeColorNum, e.emSmokeColors[0], e.emSmokeColors[1]), numbers(2, 2, 0));
    });

    const std::string misspelt = R"({"Postion": [1, 2, 3], "TriggerType": 3, "Sequence": 2})";
    expectEvent<DEV_EVENT_SMOKE_INFO>("SmokeDetection", 0xd, misspelt, [](const auto& e) {
        EXPECT_EQ(numbers(e.nPosition, e.emTriggerType, e.nSequence), numbers(1, 2, 3, -1, -1));
    });
    expectEvent<DEV_EVENT_ELECTROSPARK_INFO>("ElectroSparkDetection", 0x110, members,
                                             [](const auto& e) { EXPECT_EQ(e.stuObject.nObjectID, 1); });
}

TEST(FireControlEvents, WarnOfFiresFarAway) {
    using Event = DEV_EVENT_FIRE_WARNING_INFO;
    const std::string members = R"({"FSID": 1, "PicType": "Detail", "IsLeaveFireDetect": true, "Info": [{
        "PresetId": 2, "BoundingBox": [3, 4, 5, 6], "TemperatureUnit": "Fahrenheit", "Temperature": 7.5,
        "Distance": 8, "GPS": {"Longitude": 9, "Latitude": 10, "Altitude": 11.5}, "Postion": [12, 13, 14],
        "ThermoHFOV": 15, "ThermoVFOV": 16, "FSID": 17, "FireType": 2, "RawId": 18,
        "FiringGPS": {"Longitude": 19, "Latitude": 20, "Altitude": 21.5}}, {}]})";
    expectEvent<Event>("FireWarning", 0x245, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nFSID, e.emPicType, e.bIsLeaveFireDetect, e.nInfoNum), numbers(1, 3, 1, 2));
        const NET_FIREWARNING_INFO& fire = e.pstuInfo[0];
        EXPECT_EQ(numbers(fire.nPresetId, fire.stuBoundingBox, fire.emTemperatureUnit, fire.fTemperature),
                  numbers(2, 3, 4, 5, 6, 2, 7.5));
        EXPECT_EQ(numbers(fire.nDistance, fire.nLongitude, fire.nLatitude, fire.fAltitude,
                          double{fire.dbAltitude}, fire.nPosition),
                  numbers(8, 9, 10, 11.5, 11.5, 12, 13, 14));
        EXPECT_EQ(numbers(fire.nThermoHFOV, fire.nThermoVFOV, fire.nFSID, fire.emFireType, fire.nRawId),
                  numbers(15, 16, 17, 2, 18));
        EXPECT_EQ(numbers(fire.stuFiringGPS.nLongitude, fire.stuFiringGPS.nLatitude,
                          double{fire.stuFiringGPS.dbAltitude}),
                  numbers(19, 20, 21.5));
        EXPECT_EQ(e.pstuInfo[1].emFireType, -1);
    });
}

TEST(FireControlEvents, KeepFireLanesFree) {
    using Event = DEV_EVENT_FIRE_LANE_DETECTION_INFO;
    const std::string members = R"({
        "Sequence": 1, "RuleID": 2, "Objects": [{"ObjectID": 3}], "SceneImage": {"Offset": 4}, "MoveState": "Leave",
        "OilCapState": "Open", "Vehicle": {"ObjectID": 5}, "NonMotor": {"ObjectID": 6}, "MisReport": true})";
    expectEvent<Event>("FireLaneDetection", 0x324, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nSequence, e.nRuleID, e.nObjectNum, e.stuObjects[0].nObjectID),
                  numbers(1, 2, 1, 3));
        EXPECT_EQ(numbers(e.bSceneImage, e.stuSceneImage.nOffset, e.emMoveState, e.emOilCapState),
                  numbers(1, 4, 2, 1));
        EXPECT_EQ(numbers(e.stuVehicle.nObjectID, e.bNonMotor, e.stuNonMotor.nObjectID, e.bMisReport),
                  numbers(5, 1, 6, 1));
    });
    const std::string negative = R"({"GroupID": -3, "CountInGroup": -1})";
    deliver(events(event("FireLaneDetection", negative)), [](const Delivery& got) {
        const EventFileInfo& group = static_cast<const Event*>(got.structure)->stuFileInfo;
        EXPECT_EQ(numbers(group.nGroupID, group.byCountInGroup), numbers(4294967293, 255));
    });
}

TEST(FireControlEvents, WatchFlames) {
    const std::string members = R"({
        "PresetId": 1, "ObjectId": 2, "GPS": {"Longitude": 3, "Latitude": 4, "Altitude": 5.5},
        "Position": [6, -7], "ThermoHFOV": 8, "ThermoVFOV": 9, "LocaleTime": "2024-05-06 07:08:09",
        "BoundingBox": [1, 2, 3, 4], "Temperature": 10.5})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.nPresetId, e.nObjectId, e.nThermoHFOV, e.nThermoVFOV), numbers(1, 2, 8, 9));
        EXPECT_EQ(numbers(e.stuGPS.nLongitude, e.stuGPS.nLatitude, double{e.stuGPS.dbAltitude}),
                  numbers(3, 4, 5.5));
        EXPECT_EQ(numbers(e.nPosition), numbers(6, -7, 0));
        EXPECT_STREQ(e.szLocaleTime, "2024-05-06 07:08:09");
        EXPECT_STREQ(e.szEventName, "Rule 1");
        if constexpr (requires { e.stuBoundingBox; }) {
            EXPECT_EQ(numbers(e.stuBoundingBox.bottom, e.fTemperature), numbers(4, 10.5));
        }
    };
    expectEvent<DEV_EVENT_FLAME_EXTINGUISH_INFO>("FlameExtinguish", 0x4b3, members, look);
    expectEvent<DEV_EVENT_FLAME_OVER_SIZE_INFO>("FlameOverSize", 0x4b4, members, look);
    expectEvent<DEV_EVENT_FLAME_UNDER_SIZE_INFO>("FlameUnderSize", 0x4b5, members, look);

    using Burning = DEV_EVENT_BURNING_WARNING_INFO;
    expectEvent<Burning>("BurningWarning", 0x4df, R"({"Position": [5, 6, 7, 8]})", [](const Burning& e) {
        EXPECT_EQ(numbers(e.nPositionNum, e.nPosition), numbers(3, 5, 6, 7));
    });
    using Alone = DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO;
    expectEvent<Alone>("FireAwayFromManDetection", 0x491,
                       R"({"Class": "SmokeFire", "RuleID": 1, "Object": {"ObjectID": 2}})",
                       [](const Alone& e) {
                           EXPECT_STREQ(e.szClass, "SmokeFire");
                           EXPECT_EQ(numbers(e.nRuleID, e.stuObject.nObjectID, e.stuSceneImage.nIndexInData),
                                     numbers(1, 2, -1));
                       });
}

TEST(FireControlEvents, LookAfterDoorsAndExtinguishers) {
    using Door = DEV_EVENT_FIRE_DOOR_DETECTION_INFO;
    const std::string members =
        R"({"Class": "Traffic", "Object": {"ObjectID": 1}, "SceneImage": {"Offset": 2},
        "FireDoorStatus": 2, "ObjectInfo": {"AlertNum": 3, "CategoryInfo": [{}, {"Category": "Motor", "Num": 4}]}})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.stuObject.nObjectID, e.stuSceneImage.nOffset), numbers(2, 1, 2));
    };
    expectEvent<Door>("FireDoorDetection", 0x36b, members, [&](const Door& e) {
        look(e);
        EXPECT_EQ(e.emFireDoorStatus, 2);
    });
    for (const char* status : {"0", "3", "\"1\""})
        expectEvent<Door>("FireDoorDetection", 0x36b, std::string(R"({"FireDoorStatus": )") + status + "}",
                          [](const Door& e) { EXPECT_EQ(e.emFireDoorStatus, 0); });

    using Extinguisher = DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO;
    expectEvent<Extinguisher>("FireExtinguisherDetection", 0x36c, members, [&](const Extinguisher& e) {
        look(e);
        EXPECT_EQ(
            numbers(e.nAlertNum, e.nCategoryNum, e.stuCategories[1].emCategory, e.stuCategories[1].nNum),
            numbers(3, 2, 10, 4));
    });
}

} // namespace
