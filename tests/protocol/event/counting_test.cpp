#include "protocol/event/events.h"

#include <devcodec/event/counting.h>

using namespace devcodec::test;

namespace {

TEST(CountingEvents, CompareNumbersWithTheirLimit) {
    using Flow = DEV_EVENT_FLOWSTAT_INFO;
    expectEvent<Flow>("FlowStat", 0xf, R"({"Left": 1, "Right": 2, "UpperLimit": 3})", [](const Flow& e) {
        EXPECT_EQ(numbers(e.nLeft, e.nRight, e.nUpperLimit), numbers(1, 2, 3));
    });
    using Number = DEV_EVENT_NUMBERSTAT_INFO;
    const std::string members = R"({"Number": 1, "UpperLimit": 2, "EnteredNumber": 3, "ExitedNumber": 4,
        "PassedNumber": 5, "AreaID": 6, "IsCompliant": true, "Type": "InsideOver", "Class": "NumberStat"})";
    expectEvent<Number>("NumberStat", 0x10, members, [](const Number& e) {
        EXPECT_EQ(numbers(e.nNumber, e.nUpperLimit, e.nEnteredNumber, e.nExitedNumber, e.nPassedNumber),
                  numbers(1, 2, 3, 4, 5));
        EXPECT_EQ(numbers(e.nAreaID, e.bIsCompliant, e.emType, e.emClass), numbers(6, 1, 3, 13));
    });
}

TEST(CountingEvents, CountPeopleInAnArea) {
    const std::string members = R"({
        "Class": "NumberStat", "AreaID": 1, "PrevNumber": 2, "CurrentNumber": 3, "SourceID": "0a1b",
        "RuleName": "Hall", "DetectType": 8, "AlertNum": 4, "AlarmType": -5, "DetectRegion": [[1, 2], [3], [4, 5]],
        "ManList": [{"BoundingBox": [1, 2, 3, 4], "BoudingBox": [9, 9, 9, 9]}, {"BoudingBox": [5, 6, 7, 8], "Stature": 170}],
        "SceneImage": {"Offset": 6}, "RelatedChannels": [7, 8], "Threshold": 9,
        "ZUPK": {"EventType": 10, "Counts": {"PersonNum": 11}, "ExtraInfo": "extra"}})";
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.emClass, e.nAreaID, e.nManNum), numbers(13, 1, 2));
        EXPECT_EQ(
            numbers(e.stuManList[0].stuBoundingBox, e.stuManList[1].stuBoundingBox, e.stuManList[1].nStature),
            numbers(1, 2, 3, 4, 5, 6, 7, 8, 170));
    };
    using Event = DEV_EVENT_MANNUM_DETECTION_INFO;
    expectEvent<Event>("ManNumDetection", 0x20e, members, [&](const Event& e) {
        look(e);
        EXPECT_EQ(numbers(e.nPrevNumber, e.nCurrentNumber, e.emDetectType, e.nAlertNum, e.nAlarmType),
                  numbers(2, 3, 8, 4, -5));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 4, 5));
        EXPECT_EQ(e.stuSceneImage.nOffset, 6U);
        EXPECT_STREQ(e.szSourceID, "0a1b");
        EXPECT_STREQ(e.szRuleName, "Hall");
        const NET_EVENT_MANNUM_DETECTION_INFO_EX& more = *e.pstuInfoEx;
        EXPECT_EQ(numbers(more.nRelatedChannelNum, more.nRelatedChannels[1], more.nThreshold, more.nEventType,
                          more.nPersonNum),
                  numbers(2, 8, 9, 10, 11));
        EXPECT_STREQ(more.szExtraInfo, "extra");
    });
    expectEvent<DEV_EVENT_QUEUE_NUM_DETECTION_INFO>("QueueNumDetection", 0x263, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(e.pstuSceneImage->nOffset, 6U);
    });
}

TEST(CountingEvents, FindWhoStaysInAQueue) {
    using Event = DEV_EVENT_QUEUE_STAY_DETECTION_INFO;
    const std::string members = R"({
        "Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}, {"ObjectID": 3}], "DetectRegion": [[70000, -1], 5, [6]],
        "AreaID": 4, "Class": "Normal", "PresetID": 5, "SceneImage": {"IndexInData": 6}, "StayTime": 7})";
    expectEvent<Event>("QueueStayDetection", 0x262, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.nObjectNum, e.stuObjects[1].nObjectID), numbers(1, 2, 3));
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[2]),
                  numbers(3, 4464, 0, 6, 0));
        EXPECT_EQ(numbers(e.nAreaID, e.emClass, e.nPresetID, e.nSceneImageIndexInData, e.nStayTime),
                  numbers(4, 7, 5, 6, 7));
    });
    using Graph = DEV_EVENT_GENERATE_GRAPH_DETECTION_INFO;
    expectEvent<Graph>("GenerateGraphDetection", 0x264, members,
                       [](const Graph& e) { EXPECT_EQ(e.emClass, 7U); });
}

TEST(CountingEvents, TellHowFullARoomIs) {
    const std::string members =
        R"({"Class": "ClassroomAnalyse", "PresetID": 1, "TotalCount": 2, "SeatCount": 3,
        "HumanCount": 4, "RuleID": 5, "SceneImage": {"IndexInData": 6, "Offset": 7, "Length": 8},
        "PersonInfo": [{}, {"Type": -9, "TotalNum": 10}]})";
    expectEvent<DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO>(
        "AttendanceRateDetection", 0x4b6, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.nPresetID, e.nTotalCount, e.nHumanCount), numbers(1, 2, 4));
            EXPECT_STREQ(e.szClass, "ClassroomAnalys"); // what fits
        });
    expectEvent<DEV_EVENT_SEATING_RATE_DETECTION_INFO>(
        "SeatingRateDetection", 0x4b7, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.nPresetID, e.nSeatCount, e.nHumanCount), numbers(1, 3, 4));
        });
    expectEvent<DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO>(
        "PersonnelCategoryCount", 0x4be, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.nRuleID, e.nSceneImageIndexInData, e.nSceneImageOffset, e.nSceneImageLength),
                      numbers(5, 6, 7, 8));
            EXPECT_EQ(numbers(e.nPersonNum, e.stuPersonInfo[1].nType, e.stuPersonInfo[1].nTotalNum),
                      numbers(2, -9, 10));
            EXPECT_STREQ(e.szClass, "ClassroomAnalyse");
        });
}

TEST(CountingEvents, KnowWhoStandsInAQueue) {
    using Event = DEV_EVENT_QUEUE_DETECTION_INFO;
    const std::string members = R"({
        "DetectLine": [[1, -2], [3, 4]], "DetectRegion": [[1, 2], null, [3, 4]], "QueueDuration": 4294967296,
        "QueueNumber": 5,
        "Objects": [{}, {"ObjectID": 6, "BoundingBox": [1, 2, 3, 4], "OriginalBoundingBox": [5, 6, 7, 8], "QueueDuration": 7}]})";
    expectEvent<Event>("QueueDetection", 0x123, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.stuDetectLine), numbers(1, -2, 3, 4));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                  numbers(3, 0, 0, 3, 4));
        EXPECT_EQ(numbers(e.nQueueDuration, e.nQueueNumber, e.nObjectNum), numbers(4294967296, 5, 2));
        const HumanWithAttributes& human = e.pstuObjects[1];
        EXPECT_EQ(numbers(human.nObjectID, human.stuBoundingBox, human.stuOriginalBoundingBox,
                          human.nQueueDuration),
                  numbers(6, 1, 2, 3, 4, 5, 6, 7, 8, 7));
    });
    expectEvent<Event>("QueueDetection", 0x123, R"({"DetectLine": [[1, 2], [3, 4], [5, 6]]})",
                       [](const Event& e) {
                           EXPECT_EQ(numbers(e.stuDetectLine), numbers(0, 0, 0, 0)); // a line has two ends
                       });
}

TEST(CountingEvents, CountInRegions) {
    using People = DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO;
    expectEvent<People>("MultiManNumDetection", 0x43f,
                        R"({"Info": [{}, {"DetectRegion": [[1, 2], 0, [3, 4]]}]})", [](const People& e) {
                            ASSERT_EQ(e.nInfoNum, 2);
                            const ManNumRegion& region = e.pstuInfo[1];
                            EXPECT_EQ(numbers(region.nDetectRegionNum, region.stuDetectRegion[2]),
                                      numbers(3, 3, 4));
                        });
    using Objects = DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO;
    expectEvent<Objects>("ObjectQuantityDetection", 0x440, R"({"DetectRegion": [[-1, 2], [70000, 4, 5]]})",
                         [](const Objects& e) {
                             const IntPoint* region = e.stuDetectRegion;
                             EXPECT_EQ(numbers(e.nDetectRegionNum, region[0].nx, region[0].ny, region[1].nx),
                                       numbers(2, 0, 2, 70000));
                         });

    // A list that begins with null is empty.
    expectEvent<People>("MultiManNumDetection", 0x43f,
                        R"({"Objects": [null, {"ObjectID": 3}], "Info": [null]})", [](const People& e) {
                            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.nInfoNum),
                                      numbers(0, 0, 0));
                            EXPECT_EQ(e.pstuInfo, nullptr);
                        });
    expectEvent<Objects>(
        "ObjectQuantityDetection", 0x440, R"({"Objects": [null], "DetectRegion": [null]})",
        [](const Objects& e) { EXPECT_EQ(numbers(e.nObjectNum, e.nDetectRegionNum), numbers(0, 0)); });
}

TEST(CountingEvents, CountActions) {
    using Event = DEV_EVENT_ACTION_COUNT_INFO;
    const std::string members =
        R"({"AlgorithmName": "Steps", "AlarmID": "a1", "ActionName": "Lift", "ActionCount": 4})";
    expectEvent<Event>("ActionCount", 0x46e, members, [](const Event& e) {
        EXPECT_STREQ(e.szAlgorithmName, "Steps");
        EXPECT_STREQ(e.szAlarmID, "a1");
        EXPECT_STREQ(e.szActionName, "Lift");
        EXPECT_EQ(e.nActionCount, 4U);
    });
}

} // namespace
