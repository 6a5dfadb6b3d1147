/*
 * Checks how events about the behaviour of people, animals and boats arrive in their structures.
 * Many events are fed the same device file, behaviour_event.json; expectBehaviour compares the
 * fields a structure shares with the others and then calls a lambda for those particular to it.
 * The remaining tests send their own JSON through expectEvent, to pin defaults, limits and values
 * of the wrong type. A change to the device file therefore touches the expected numbers of many
 * events at once.
 */
#include "protocol/event/events.h"

#include <devcodec/event/behaviour.h>

using namespace devcodec::test;

namespace {

// What these events share, as far as the structure has it, and what is particular to one.
template <class Event>
void expectBehaviour(const std::string& name, std::uint32_t code,
                     const std::function<void(const Event&)>& more) {
    // Captures by reference, which relies on expectEvent running the check before it returns.
    expectEvent<Event>(name, code, deviceFile("behaviour_event.json"), [&](const Event& e) {
        EXPECT_EQ(e.emClass, 7U);
        // Decided at compile time for each structure: without such a field the block is left out.
        // A field that is renamed in its structure thus loses its check here without any failure,
        // so the condition must be renamed with it.
        if constexpr (requires { e.stuObject; }) {
            EXPECT_EQ(e.stuObject.nObjectID, 11);
        }
        if constexpr (requires { e.stuObjects; }) {
            EXPECT_EQ(e.nObjectNum, 2U);
            EXPECT_EQ(e.stuObjects[1].nObjectID, 13);
        }
        if constexpr (requires { e.stuDetectRegion; }) {
            EXPECT_EQ(e.nDetectRegionNum, 2U);
            EXPECT_EQ(numbers(e.stuDetectRegion[1]), numbers(5, 6));
        }
        // Asks for the name but also checks the number, since the structures with szPresetName
        // hold the preset in 16 bits.
        if constexpr (requires { e.szPresetName; }) {
            EXPECT_EQ(e.nPresetID, 3); // the low 16 bits
            EXPECT_STREQ(e.szPresetName, "Gate");
        }
        if constexpr (requires { e.szEventLongID; }) {
            EXPECT_STREQ(e.szEventLongID, "0a1b-2c3d");
        }
        if constexpr (requires { e.nRuleID; }) {
            EXPECT_EQ(e.nRuleID, 14U);
        }
        if constexpr (requires { e.bSceneImage; }) {
            EXPECT_EQ(e.bSceneImage, 1);
        }
        // Some structures point to their scene image, others hold it themselves as stuSceneImage;
        // both forms must give the same offset.
        if constexpr (requires { e.pstuSceneImage; }) {
            EXPECT_EQ(e.pstuSceneImage->nOffset, 15U);
        }
        if constexpr (requires { e.stuSceneImage; }) {
            EXPECT_EQ(e.stuSceneImage.nOffset, 15U);
        }
        // Runs last, after the shared checks.
        more(e);
    });
}

TEST(BehaviourEvents, TakeEveryMemberOfTheirStructure) {
    // The structure type is written out because it can't be deduced from a generic lambda that has
    // yet to become a std::function.
    expectBehaviour<DEV_EVENT_STAY_INFO>("StayDetection", 0x6, [](const auto& e) {
        EXPECT_EQ(numbers(e.nCurChannelHFOV, e.nCurChannelVFOV), numbers(16, 17));
    });
    expectBehaviour<DEV_EVENT_TAIL_INFO>("TailDetection", 0xa, [](const auto&) {});
    expectBehaviour<DEV_EVENT_WANDER_INFO>("WanderDetection", 0x7, [](const auto& e) {
        // Tracks are lists of points here, so there are two counts: the number of tracks, and the
        // number of points in each, 2 and 1.
        EXPECT_EQ(e.nTrackNum, 2U);
        EXPECT_EQ(e.stuTracks[0].nPointNum, 2U);
        EXPECT_EQ(e.stuTracks[1].nPointNum, 1U);
        EXPECT_EQ(numbers(e.stuTracks[1].stuPoints[0]), numbers(5, 6));
        EXPECT_EQ(numbers(e.nPostion), numbers(1, 2, 3));
        EXPECT_EQ(numbers(e.nCurChannelHFOV, e.nCurChannelVFOV), numbers(16, 17));
        EXPECT_EQ(e.nSequence, 18);
        EXPECT_EQ(e.nLane, 19);
        EXPECT_EQ(e.nFrameSequence, 20U);
        // These blocks are reached through pointers, which must be set before the lambda may
        // follow them.
        EXPECT_EQ(e.pstuObject->nObjectID, 11);
        EXPECT_EQ(e.pstuVehicle->nObjectID, 21);
        EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 1");
        EXPECT_EQ(e.pstuCommInfo->nDriverNum, 22U);
        EXPECT_STREQ(e.szDetectRegionName, "Yard");
        EXPECT_EQ(e.nViolationSnapSource, 23);
    });
    expectBehaviour<DEV_EVENT_MOVE_DETECTION_INFO>("MoveDetection", 0x9, [](const auto& e) {
        EXPECT_EQ(e.nTrackNum, 3U);
        // An unusable point keeps its slot as 0, 0, and the next one stays at index 2. The events
        // below that have stuTrack count two points instead, with 5, 6 at index 1.
        EXPECT_EQ(numbers(e.stuTrack[1]), numbers(0, 0));
        EXPECT_EQ(numbers(e.stuTrack[2]), numbers(5, 6));
        EXPECT_EQ(e.nObjectNum, 2U);
        EXPECT_EQ(e.pstuObjects[1].nObjectID, 13);
        EXPECT_EQ(e.nAnimalNum, 1U);
        EXPECT_EQ(e.pstuAnimals->nObjectID, 24U);
        EXPECT_EQ(e.pstuAnimals->emCategory, 7U);
        // No index was told for the animal's image, hence -1 and not 0.
        EXPECT_EQ(e.pstuAnimals->stuImageData.nIndexInData, -1);
    });
    expectBehaviour<DEV_EVENT_RIOTER_DETECTION_INFO>(
        "RioterDetection", 0xb, [](const auto& e) { EXPECT_STREQ(e.szSourceID, "4e5f"); });
    expectBehaviour<DEV_EVENT_RUNDETECTION_INFO>("RunDetection", 0x112, [](const auto& e) {
        EXPECT_EQ(double{e.dbSpeed}, 6.5);
        EXPECT_EQ(double{e.dbTriggerSpeed}, 4.25);
        EXPECT_EQ(e.emType, 1);
        EXPECT_EQ(e.nTrackNum, 2U);
        EXPECT_EQ(numbers(e.stuTrack[1]), numbers(5, 6));
    });
    expectBehaviour<DEV_EVENT_RETROGRADEDETECTION_INFO>("RetrogradeDetection", 0x113, [](const auto& e) {
        EXPECT_EQ(numbers(e.nTrackNum, e.stuTrack[1]), numbers(2, 5, 6));
        EXPECT_EQ(numbers(e.nDirectionNum, e.stuDirection[1]), numbers(2, 27, 28));
    });
    expectBehaviour<DEV_EVENT_DISTANCE_DETECTION_INFO>("DistanceDetection", 0x24a, [](const auto& e) {
        // The whole number, 65539 = 65536 + 3, where structures with a preset name keep just the
        // 3.
        EXPECT_EQ(e.nPresetID, 65539);
        EXPECT_STREQ(e.szSourceID, "4e5f");
    });
    expectBehaviour<DEV_EVENT_IVS_CLIMB_INFO>("ClimbDetection", 0x128, [](const auto& e) {
        EXPECT_EQ(e.nDetectLineNum, 2U);
        EXPECT_EQ(numbers(e.stuDetectLine[1]), numbers(9, 10));
    });
}

TEST(BehaviourEvents, KnowWhoComesTooOften) {
    using Event = DEV_EVENT_SCALPER_ALARM_INFO;
    const std::string members =
        R"({"Class": "FaceRecognition", "IsGlobalScene": true, "Sequence": 1, "RuleID": 2,
        "ImageInfo": {"Offset": 3, "FilePath": "/4.jpg"}, "Object": {"ObjectID": 5}, "Person": {"Name": "N. N."},
        "Similarity": 6, "Face": {"Age": 7, "NoseCoverConf": 8}, "AppearTimes": 9, "UID": "0815",
        "FeatureVersion": "1.0"})";
    expectEvent<Event>("ScalperAlarm", 0x35d, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.bIsGlobalScene, e.nSequence, e.nRuleID, e.stuImageInfo.nOffset),
                  numbers(12, 1, 1, 2, 3));
        EXPECT_STREQ(e.stuImageInfo.szFilePath, "/4.jpg");
        EXPECT_STREQ(e.stuPerson.szPersonName, "N. N.");
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nSimilarity, e.stuFaceData.nAge, e.nAppearTimes),
                  numbers(5, 6, 7, 9));
        EXPECT_EQ(e.stuFaceData.pstuFaceDataEx->nNoseCoverConf, 8);
        EXPECT_STREQ(e.szUID, "0815");
        EXPECT_STREQ(e.szFeatureVersion, "1.0");
    });
    // The number 1 is not taken for true: a boolean is expected, and the field stays 0.
    expectEvent<Event>("ScalperAlarm", 0x35d, R"({"IsGlobalScene": 1})", [](const Event& e) {
        EXPECT_EQ(numbers(e.bIsGlobalScene, e.stuFaceData.nAge), numbers(0, 0));
        // Without a Face there is no extension, so code that uses the pointer must check it first.
        EXPECT_EQ(e.stuFaceData.pstuFaceDataEx, nullptr);
    });
}

TEST(BehaviourEvents, TellWhoStaysAndWithWhatItIsLinked) {
    const std::string members = R"({"AreaID": 1, "IsCompliant": true, "Position": [2, 3], "LinkInfo": {
        "LinkObjectID": 4, "LinkEventID": 5, "SpeedValue": 6, "AlarmType": 7, "Longitude": 8, "Latitude": 9,
        "Distance": 10, "ObjectType": "Boat", "LinkRealUTC": 1700000005, "LinkTargetUUID": "0a1b"},
        "BoatObjects": [null, {"ObjectID": 11, "Action": "Merge", "Boat": {"Direction": 5, "BoatCode": "B 12"}}]})";
    expectEvent<DEV_EVENT_STAY_INFO>("StayDetection", 0x6, members, [](const auto& e) {
        // Two numbers are enough for nPosition, whose third stays 0. The -1 shows that the index
        // of a scene image is set even when no image is sent.
        EXPECT_EQ(numbers(e.nAreaID, e.bIsCompliant, e.nPosition, e.stuSceneImage.nIndexInData),
                  numbers(1, 1, 2, 3, 0, -1));
        const StayLinkInfo& link = e.stuLinkInfo;
        // The link time is checked by its seconds: 1700000005 is 28333333 minutes and 25 seconds.
        EXPECT_EQ(numbers(link.nLinkObjectID, link.nLinkEventID, link.nSpeedValue, link.nAlarmType,
                          link.nLongitude, link.nLatitude, link.nDistance, link.stuLinkRealUTC.second),
                  numbers(4, 5, 6, 7, 8, 9, 10, 25));
        EXPECT_STREQ(link.szObjectType, "Boat");
        EXPECT_STREQ(link.szLinkTargetUUID, "0a1b");
        EXPECT_EQ(e.nBoatObjectNum, 2U);
        // The null before the boat is counted and keeps index 0.
        const BoatObjectInfo& boat = e.pstuBoatObjects[1];
        // Direction is sent as the number 5 where a word is expected, so it gives 0; Merge is a
        // known word and gives 7.
        EXPECT_EQ(numbers(boat.nObjectID, boat.emAction, boat.emDirection), numbers(11, 7, 0));
        EXPECT_STREQ(boat.szBoatCode, "B 12");
    });
}

TEST(BehaviourEvents, TakeWhatFits) {
    // The outer bracket stays open, so that the loop can append 299 more entries; whoever uses the
    // text closes it.
    std::string many = "[[[1, 2], [3, 4]]";
    for (int i = 1; i < 300; ++i) many += ", [[5, 6], [7, 8]]";
    // The same 300 entries serve as tracks and as objects. As objects they are mere arrays, yet
    // they are counted.
    const std::string members =
        R"({"Tracks": )" + many + R"(], "Track": [[1, 2]], "Postion": [1, 2], "Objects": )" + many + "]}";
    expectEvent<DEV_EVENT_WANDER_INFO>("WanderDetection", 0x7, members, [](const auto& e) {
        // This structure takes 16 tracks and 16 objects, and the other 284 of each are dropped.
        EXPECT_EQ(e.nTrackNum, 16U);
        EXPECT_EQ(e.nObjectNum, 16U);
        // Postion needs all three numbers here: with two, none is taken.
        EXPECT_EQ(numbers(e.nPostion), numbers(0, 0, 0));
        EXPECT_EQ(e.pstuVehicle->dwSize, 0U); // there for every event, and empty without a vehicle
    });
    expectEvent<DEV_EVENT_MOVE_DETECTION_INFO>("MoveDetection", 0x9, members, [](const auto& e) {
        EXPECT_EQ(e.nTrackNum, 0U);
        // The objects lie behind a pointer in this structure, so all 300 are kept.
        EXPECT_EQ(e.nObjectNum, 300U);
        // Even the last entry, made from something that is no object, has its size set.
        EXPECT_EQ(e.pstuObjects[299].dwSize, sizeof(MsgObjectEx));
    });
}

TEST(BehaviourEvents, KnowWhoWalksAndWhoTurnsAway) {
    // One generic check serves both structures. The preset must stay signed to come out as -1.
    const auto look = [](const auto& e) { EXPECT_EQ(numbers(e.emClass, e.nPresetID), numbers(7, -1)); };
    const std::string members = R"({"Class": "Normal", "PresetID": -1})";
    expectEvent<DEV_EVENT_WALK_DETECTION_INFO>("WalkDetection", 0x29a, members, look);
    expectEvent<DEV_EVENT_BACK_TO_DETECTION_INFO>("BackToDetection", 0x29b, members, look);
}

TEST(BehaviourEvents, KnowWhoIsNearWhom) {
    using Near = DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO;
    expectEvent<Near>("NearDistanceDetection", 0x174, R"({"Class": "Normal"})",
                      [](const Near& e) { EXPECT_EQ(e.emClass, 7U); });
    using Pair = DEV_EVENT_PEDESTRIAN_PAIR_DETECTION_INFO;
    expectEvent<Pair>("PedestrianPairDetection", 0x4eb,
                      R"({"DetectRegion": [0, [1, 2]], "Objects": {"ObjectID": 4}})", [](const Pair& e) {
                          // The 0 in DetectRegion is no point but keeps its slot, so [1, 2] is at
                          // index 1 and the count is 2. Objects is a single object instead of an
                          // array, and gives none.
                          EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.nObjectNum),
                                    numbers(2, 1, 2, 0));
                      });
}

} // namespace
