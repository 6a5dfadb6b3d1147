#include "protocol/event/events.h"

#include <devcodec/event/conveyor.h>

using namespace devcodec::test;

namespace {

const std::string members = R"({
    "Class": "ConveyerBelt", "RuleID": 1, "Sequence": 2, "SceneImage": {"Offset": 3},
    "DetectRegion": [[1, 65535], [1, 2, 3], [4, 5]], "DetectLine": [[6, 7], [8, 9]],
    "Objects": [{"ObjectID": 10}, {"ObjectID": 11}],
    "SizeFilterThreshold": 12, "ConveyorBeltWidth": 13, "BulkEventCount": 14,
    "AlarmLevel": -15, "EventDataType": "Alarm", "LoadingRate": 0.5,
    "WarningThreshold": 16, "DowntimeThreshold": 17, "AlarmType": 18, "RunOffEventCount": 19, "RunoffRate": 0.25,
    "RunoffDirection": -20, "RunOffFlag": 21, "RunoffFlag": 22,
    "CoalData": 0.75, "AlarmOutMode": 23, "ArticleType": "Steelbar", "ArticleEventCount": 24})";

// What the structure has of the members that these events share.
template <class Event>
void expectBelt(const std::string& name, std::uint32_t code, const std::function<void(const Event&)>& look) {
    expectEvent<Event>(name, code, members, [&](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.stuSceneImage.nOffset), numbers(1, 3));
        if constexpr (requires { e.emClass; }) {
            EXPECT_EQ(e.emClass, 73);
        }
        if constexpr (requires { e.stuDetectRegion; }) {
            const auto x = [&](int i) { return e.stuDetectRegion[i].nx; };
            EXPECT_EQ(numbers(e.nDetectRegionNum, x(0), x(1), x(2)), numbers(3, 1, 0, 4));
        }
        if constexpr (requires { e.nObjectNum; }) {
            EXPECT_EQ(e.nObjectNum, 2);
        }
        look(e);
    });
}

TEST(ConveyorEvents, TakeEveryMemberOfTheirStructure) {
    expectBelt<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>("ConveyorBlockDetection", 0x33e, [](const auto& e) {
        EXPECT_EQ(numbers(e.nSequence, e.bSceneImage), numbers(2, 1));
    });
    expectBelt<DEV_EVENT_CONVEYER_BELT_BULK_INFO>("ConveyorBeltBulk", 0x351, [](const auto& e) {
        EXPECT_EQ(numbers(e.nDetectLineNum, e.stuDetectLine[1]), numbers(2, 8, 9));
        EXPECT_EQ(numbers(e.stuObjects[1].nObjectID, e.nSizeFilterThreshold, e.nConveyorBeltWidth,
                          e.nBulkEventCount),
                  numbers(11, 12, 13, 14));
    });
    expectBelt<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>("ConveyorBeltNonLoad", 0x352, [](const auto& e) {
        EXPECT_EQ(numbers(e.nAlarmLevel, e.emEventDataType, e.fLoadingRate), numbers(-15, 2, 0.5));
    });
    expectBelt<DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO>("ConveyorBeltRunOff", 0x353, [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObjects[1].nObjectID, e.nWarningThreshold, e.nDowntimeThreshold, e.nAlarmType,
                          e.nAlarmLevel),
                  numbers(11, 16, 17, 18, -15));
        EXPECT_EQ(numbers(e.nRunOffEventCount, e.fRunoffRate, e.nRunoffDirection, e.nRunOffFlag),
                  numbers(19, 0.25, -20, 21));
    });
    expectBelt<DEV_EVENT_CONVEYER_BELT_COAL_RATIO_INFO>("ConveyorBeltCoalRatio", 0x354, [](const auto& e) {
        EXPECT_EQ(numbers(e.stuDetectRegion[0].ny, e.fCoalData, e.nAlarmOutMode), numbers(65535, 0.75, 23));
    });
    expectBelt<DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO>("ConveyorArticleType", 0x402, [](const auto& e) {
        EXPECT_EQ(numbers(e.pstuObjects[1].nObjectID, e.emArticleType, e.nArticleEventCount),
                  numbers(11, 5, 24));
        EXPECT_STREQ(e.szClass, "ConveyerBelt");
    });
}

TEST(ConveyorEvents, KnowWhichWayTheBeltRuns) {
    const std::string directions =
        R"({"DetectRegion": [[70000, 2], [3]], "SceneImage": {"FilePath": "/belt.jpg"},
        "CoalData": 4.5, "ObjectStatusType": 5, "StatusTypeObjRst": 6, "RuleType": ["NthToSth", "Up", "StopToMove"]})";
    const auto expectPicture = [](const auto& e) {
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 4464, 2, 3, 0));
        EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
        EXPECT_STREQ(e.stuSceneImage.szFilePath, "/belt.jpg");
    };
    expectEvent<NET_DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO>("ConveyorNthToSthDetection", 0x446,
                                                                  directions, expectPicture);
    expectEvent<NET_DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO>("ConveyorSthToNthDetection", 0x44c,
                                                                  directions, expectPicture);
    using Status = NET_DEV_EVENT_CONVEYOR_BELT_STATUS_INFO;
    expectEvent<Status>("ConveyorBeltStatus", 0x451, directions, [&](const Status& e) {
        expectPicture(e);
        EXPECT_EQ(numbers(e.fCoalData, e.nStatusType, e.nObjectStatusType, e.nStatusTypeObjRst),
                  numbers(4.5, 2, 5, 6));
        EXPECT_EQ(numbers(e.nRuleTypeNum, e.emRuleTypes[0], e.emRuleTypes[1], e.emRuleTypes[2]),
                  numbers(3, 2, 0, 4));
    });
    expectEvent<Status>("ConveyorBeltStatus", 0x451, R"({"StatusType": 0})",
                        [](const Status& e) { EXPECT_EQ(e.nStatusType, 0U); });
}

} // namespace
