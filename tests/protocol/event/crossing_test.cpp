#include "protocol/event/events.h"

#include <devcodec/event/crossing.h>

using namespace devcodec::test;
using testing::Each;
using testing::ElementsAre;

namespace {

using Line = DEV_EVENT_CROSSLINE_INFO;
using LineObjects = DEV_EVENT_CROSSLINE_INFO_EX;
using Region = DEV_EVENT_CROSSREGION_INFO;

// An event of the file, with further members before its own.
std::string crossing(const std::string& members = "") {
    std::string text = deviceFile("crossing_event.json");
    return text.insert(text.find('{') + 1, members);
}
const std::string objects = R"("Objects": [{"ObjectID": 4}, {"ObjectID": 5}],)";

void expectBoats(const BoatObjectInfo (&boats)[100]) {
    const BoatObjectInfo& b = boats[0];
    EXPECT_EQ(b.nObjectID, 21U);
    EXPECT_EQ(numbers(b.nDistance, b.emAction, b.emDirection, b.emBoatCargoType), numbers(23, 3, 2, 3));
    EXPECT_EQ(numbers(b.nHeight, b.nWidth, b.nSpeed, b.nBoatType), numbers(24, 25, 26, 22));
    EXPECT_EQ(numbers(b.stuBoundingBox), numbers(1, 2, 3, 4));
    EXPECT_EQ(numbers(b.stuOriginalBoundingBox), numbers(5, 6, 7, 8));
    EXPECT_STREQ(b.szBoatCode, "B 1");
    EXPECT_EQ(numbers(b.bBoatPlateFlag, b.nWarehouseClosed, b.nHangFlag, b.nCarryJacket),
              numbers(1, 27, 28, 29));
    EXPECT_EQ(boats[1].nBoatType, 44U);
}

// What the three events share.
template <class Event>
void expectCrossing(const Event& e) {
    EXPECT_EQ(e.nRuleID, 1U);
    EXPECT_EQ(e.nSignedPresetID, -2);
    EXPECT_EQ(e.nPresetID, 0U);
    EXPECT_STREQ(e.szPresetName, "Gate");
    EXPECT_EQ(e.emClass, 7U);
    EXPECT_EQ(e.stuObject.nObjectID, 3);
    EXPECT_EQ(e.nTrackNum, 2);
    EXPECT_EQ(numbers(e.stuTrack[1]), numbers(3, 4));
    EXPECT_EQ(e.stuSceneImage.nOffset, 15U);

    EXPECT_EQ(e.nHumanNum, 3U);
    EXPECT_EQ(e.stuHumans[0].pstuHumanAttributes->nAge, 17U);
    EXPECT_EQ(e.stuHumans[1].nObjectID, 0U); // there is none, but it has its place
    EXPECT_EQ(e.stuHumans[2].nObjectID, 18U);
    EXPECT_EQ(e.nBoatObjectNum, 2U);
    expectBoats(e.stuBoatObjects);

    EXPECT_EQ(numbers(e.nPosition), numbers(51, 52, 53));
    EXPECT_EQ(numbers(e.nVisibleHFOV, e.nVisibleVFOV, e.nCurChannelHFOV, e.nCurChannelVFOV),
              numbers(54, 55, 56, 57));
    EXPECT_EQ(numbers(e.nHumanImageIndexInData, e.nFaceImageIndexInData, e.nFaceSceneImageIndexInData),
              numbers(58, -1, -1));
    EXPECT_EQ(e.bMisReport, 1);
    EXPECT_EQ(numbers(e.nSecondEvaluation, e.nSceneType, e.nLoadingStatus, e.nLinkAlarmID),
              numbers(61, 62, 63, 64));
    EXPECT_EQ(e.nConfidence, 65U);
    EXPECT_STREQ(e.szLinkArea, "area");
    EXPECT_STREQ(e.szObjectUUID, "2c3d");
    EXPECT_STREQ(e.szMachineID, "machine");
    EXPECT_STREQ(e.szMachineName, "name");
}

template <class Event>
void expectCrossLine(const Event& e) {
    expectCrossing(e);
    EXPECT_EQ(e.nDetectLineNum, 2);
    EXPECT_EQ(numbers(e.stuDetectLine[0]), numbers(5, 6));
    EXPECT_EQ(numbers(e.stuDetectLine[1]), numbers(8, 9));
    EXPECT_EQ(e.byDirection, 1);
    EXPECT_EQ(e.emUpDownGoing, 3U);
    EXPECT_EQ(numbers(e.nLevel, e.nCarMirrorStatus, e.nCarLightStatus), numbers(12, 13, 14));
}

TEST(CrossLine, TakesEveryMember) {
    expectEvent<Line>("CrossLineDetection", 0x2, crossing(), [](const Line& e) {
        expectCrossLine(e);
        EXPECT_STREQ(e.szEventLongID, "0a1b");
    });
}

TEST(CrossLine, HasAFormForObjects) {
    const std::string text = events(event("CrossLineDetection", crossing(objects + R"("PTS": 1.5,)")));
    const auto codes = deliver(text, [](const Delivery& got) {
        ASSERT_EQ(got.size, sizeof(LineObjects));
        const LineObjects& e = *static_cast<const LineObjects*>(got.structure);
        EXPECT_EQ(e.dwSize, sizeof(LineObjects));
        EXPECT_EQ(e.fPTS, 1.5F);
        expectCrossLine(e);
        EXPECT_EQ(e.nObjectNum, 2U);
        EXPECT_EQ(e.pstuObjects[1].nObjectID, 5);
    });
    EXPECT_THAT(codes, ElementsAre(0x151));

    const auto codeOf = [](const std::string& data) {
        return deliver(events(event("CrossLineDetection", data)));
    };
    EXPECT_THAT(codeOf(R"({"Objects": []})"), ElementsAre(0x151));
    EXPECT_THAT(codeOf(R"({"Objects": {"a": 1}})"), ElementsAre(0x151));
    EXPECT_THAT(codeOf(R"({"Object": {"Person": {}}})"), ElementsAre(0x151));
    EXPECT_THAT(codeOf(R"({"Object": {"Person": null}, "Objects": null})"), ElementsAre(0x2));
}

TEST(CrossLine, HasDefaultsForWhatIsMissing) {
    expectEvent<Line>("CrossLineDetection", 0x2, "{}", [](const Line& e) {
        EXPECT_EQ(e.stuObject.rgbaMainColor, 0U); // no object, no defaults
        EXPECT_THAT((std::array{e.nLevel, e.nCarMirrorStatus, e.nCarLightStatus, e.nHumanImageIndexInData,
                                e.stuSceneImage.nIndexInData}),
                    Each(-1));
        EXPECT_EQ(e.emUpDownGoing, 0U);
    });
}

TEST(CrossRegion, TakesEveryMember) {
    expectEvent<Region>("CrossRegionDetection", 0x3, crossing(objects), [](const Region& e) {
        expectCrossing(e);
        EXPECT_STREQ(e.szEventLongID, "0a1b");
        EXPECT_EQ(e.nDetectRegionNum, 1U);
        EXPECT_EQ(numbers(e.stuDetectRegion[0]), numbers(10, 11));
        EXPECT_EQ(e.nTracksNum, 2U);
        EXPECT_EQ(e.stuTracks[1].nPointNum, 2U);
        EXPECT_EQ(numbers(e.stuTracks[1].stuPoints[1]), numbers(5, 6));
        EXPECT_EQ(e.byDirection, 0); // a word for lines
        EXPECT_EQ(e.byActionType, 2);
        EXPECT_EQ(e.emEventType, 3);
        EXPECT_STREQ(e.szRealEventType, "Real");
        EXPECT_EQ(e.emReviewMode, 2);
        EXPECT_STREQ(e.szLinkTargetUUID, "4e5f");

        EXPECT_EQ(e.nObjectNum, 2);
        EXPECT_EQ(e.stuObjects[1].nObjectID, 5);
        EXPECT_EQ(e.pstuObjectsEx2[1].nObjectID, 5);
        EXPECT_EQ(e.pstuObjectEx2->nObjectID, 3);
        EXPECT_EQ(e.stuVehicle.nObjectID, 71);
        EXPECT_EQ(e.pstuVehicleEx2->nObjectID, 71);
        EXPECT_STREQ(e.stuTrafficCar.szPlateNumber, "K 1");
        EXPECT_STREQ(e.stuCommInfo.szCountry, "XX");
        EXPECT_EQ(numbers(e.emTriggerType, e.nMark, e.nSource, e.nFrameSequence, e.nSequence),
                  numbers(2, 72, 73, 74, 1));
        EXPECT_EQ(e.nVehicleCount, 75);
        EXPECT_EQ(e.nCargoChannelNum, 8);
        EXPECT_EQ(e.fCargoChannelInfo[1], 1.5F);
        EXPECT_EQ(e.stuGPS.nLongitude, 120500000U);
        EXPECT_EQ(numbers(e.nAbsPosition), numbers(81, 82, 83));
        EXPECT_EQ(e.nHFovValue, 84);
        EXPECT_EQ(double{e.dbFocusPosition}, 5.5);
        EXPECT_EQ(e.pstuZUPK->nEventType, 120);
        EXPECT_EQ(e.pstuZUPK->nCount, 85);
        EXPECT_STREQ(e.pstuZUPK->szExtraInfo, "extra");
    });
}

TEST(CrossRegion, TellsWhatAisKnowsOfBoats) {
    expectEvent<Region>("CrossRegionDetection", 0x3, crossing(), [](const Region& e) {
        const AisFuseObjectInfo& a = e.pstuAisFuseObjects[0];
        EXPECT_EQ(a.nID, 31U);
        EXPECT_THAT((std::array{double{a.dbLongitude}, double{a.dbLatitude}, double{a.dbHeadingAngle},
                                double{a.dbCourseOverGround}}),
                    ElementsAre(1.5, 2.5, 3.5, 4.5));
        EXPECT_EQ(numbers(a.stuObjectPosition), numbers(33, 34));
        EXPECT_EQ(numbers(a.nConfidence, a.nShipType, a.nLength, a.nShipCargoType, a.nSpeed),
                  numbers(32, 35, 36, 37, 38));
        EXPECT_THAT(
            (std::array{a.nBreadth, a.nNavigationalStatus, a.nAisShipType, a.nStaticDraft, a.nStatus}),
            ElementsAre(39, 40, 35, 41, 42));
        EXPECT_STREQ(a.szBoatCodeEnglish, "code");
        EXPECT_STREQ(a.szDestination, "port");
        EXPECT_STREQ(a.szWail, "wail");
        EXPECT_STREQ(a.szEstimatedTimeArrival, "12-24 10:00");
        EXPECT_EQ(std::uint64_t{a.nIMONumber}, 9999999999U);
        EXPECT_EQ(a.nBoatImageNum, 2);
        EXPECT_EQ(numbers(a.nBoatImageIndexInData[0], a.nBoatImageIndexInData[1]), numbers(30, -1));
        EXPECT_EQ(e.pstuAisFuseObjects[1].nID, 0U);
    });
}

TEST(Crossing, KnowsFencesAndWhoIsInARegion) {
    const std::string members = R"({
        "Object": {"ObjectID": 1}, "Objects": [{"ObjectID": 2}, {"ObjectID": 3}], "Class": "Normal",
        "UpstairsLine": [[1, 2], [3, 4]], "DownstairsLine": [[5, 6]], "Track": [[7], [8, 9]],
        "Tracks": [null, [[10, 11]]], "DetectRegion": [[12, 13]], "Direction": "RIGHTTOLEFT", "PresetID": -14,
        "RuleID": 15})";
    using Fence = DEV_EVENT_CROSSFENCEDETECTION_INFO;
    expectEvent<Fence>("CrossFenceDetection", 0x11f, members, [](const Fence& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emClass, e.byDirection, e.nPresetID, e.nRuleID),
                  numbers(1, 7, 1, -14, 15));
        EXPECT_EQ(numbers(e.nUpstairsLineNum, e.stuUpstairsLine[1]), numbers(2, 3, 4));
        EXPECT_EQ(numbers(e.nDownstairsLineNum, e.stuDownstairsLine[0]), numbers(1, 5, 6));
        EXPECT_EQ(numbers(e.nTrackNum, e.stuTrack[0]), numbers(1, 8, 9));
    });
    using Inside = DEV_EVENT_INREGIONDETECTION_INFO;
    expectEvent<Inside>("InRegionDetection", 0x114, members, [](const Inside& e) {
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 3));
        EXPECT_EQ(numbers(e.nTrackNum, e.stuTracks[0].nPointNum, e.stuTracks[0].stuPoints[0]),
                  numbers(1, 1, 10, 11));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0]), numbers(1, 12, 13));
    });
}

TEST(CrossRegion, TakesWhatFits) {
    std::string many = "[null";
    for (int i = 1; i < 150; ++i) many += R"(, {"ObjectID": 1})";
    const std::string members = R"({"Humans": )" + many + R"(], "Objects": )" + many +
                                R"(], "BoatObjects": )" + many +
                                R"(], "TriggerType": 3, "Sequence": "1", "Direction": "LEAVE"})";
    expectEvent<Region>("CrossRegionDetection", 0x3, members, [](const Region& e) {
        EXPECT_EQ(e.nHumanNum, 100U);
        EXPECT_EQ(e.stuHumans[99].nObjectID, 1U);
        EXPECT_EQ(e.nObjectNum, 16);
        EXPECT_EQ(e.pstuObjectsEx2[15].nObjectID, 1);
        EXPECT_EQ(e.nBoatObjectNum, 100U);
        EXPECT_EQ(e.pstuAisFuseObjects[99].nBoatImageNum, 0);
        EXPECT_THAT((std::array{e.emTriggerType, e.nSequence}), Each(-1));
        EXPECT_EQ(e.byDirection, 1);
        EXPECT_EQ(e.pstuZUPK, nullptr);
    });
}

TEST(Crossing, KnowsWhoPassesARailing) {
    using Event = DEV_EVENT_RAILING_PASS_DETECTION_INFO;
    std::string passers = R"([{"ObjectType": "Human", "BoundingBox": [1, 2, 3, 4], "ObjectID": 5})";
    for (int i = 1; i < 120; ++i) passers += R"(, {"ObjectID": 6})";
    const std::string members = R"({"RuleID": 7, "DetectLine": [[1, 2], [3], [4, 5]],
        "DetectRegion": [[-1, 2], null, [5, 6, 7]], "Objects": )" +
                                passers + "]}";
    expectEvent<Event>("RailingPassDetection", 0x43e, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.stuDetectLine), numbers(7, 1, 2, 3, 0));
        EXPECT_EQ(
            numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1], e.stuDetectRegion[2]),
            numbers(3, 0, 2, 0, 0, 5, 6));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[0].stuBoundingBox.bottom,
                          e.stuObjects[99].nObjectID),
                  numbers(100, 5, 4, 6));
        EXPECT_STREQ(e.stuObjects[0].szObjectType, "Human");
    });
}

TEST(Crossing, GuardLinesAndRegions) {
    using FireLine = DEV_EVENT_FIRE_LINE_DETECTION_INFO;
    expectEvent<FireLine>("FireLineDetection", 0x34a, R"({"Class": "Normal", "Objects": [{"ObjectID": 4}]})",
                          [](const FireLine& e) {
                              EXPECT_EQ(numbers(e.emClass, e.nObjectNum, e.stuObjects[0].nObjectID),
                                        numbers(7, 1, 4));
                              EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
                          });
    using Defense = DEV_EVENT_REGION_DEFENSE_DETECTION_INFO;
    expectEvent<Defense>("RegionDefenseDetection", 0x396, R"({"Class": "Normal"})",
                         [](const Defense& e) { EXPECT_STREQ(e.szClass, "Normal"); });
}

TEST(Crossing, KnowsCarts) {
    using Event = DEV_EVENT_CROSS_REGION_SCART_INFO;
    for (const auto& [name, code] : {std::pair{"CrossRegionSCart", 0x4d6U}, {"CrossLineSCart", 0x4d7U}})
        expectEvent<Event>(name, code, R"({"Class": "Normal"})", [](const Event& e) {
            EXPECT_STREQ(e.szEventName, "Rule 1");
            EXPECT_STREQ(e.szClass, "Normal");
        });
}

TEST(CrossingEvents, KnowBicyclesThatEnter) {
    using Event = DEV_EVENT_NON_MOTOR_ENTRYING_INFO;
    const std::string members =
        R"({"RuleID": -1, "Sequence": -2, "Class": "Normal", "SceneImage": {"Offset": 3},
        "Objects": [{"ObjectID": 4}, {"ObjectID": 5}], "Object": {"ObjectID": 6}})";
    expectEvent<Event>("NonMotorEntrying", 0x30c, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nSequence, e.emClass, e.stuSceneImage.nOffset), numbers(-1, -2, 7, 3));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.pstuObject->nObjectID),
                  numbers(2, 5, 6));
    });
    expectEvent<Event>("NonMotorEntrying", 0x30c, "{}",
                       [](const Event& e) { EXPECT_EQ(e.pstuObject, nullptr); });
}

} // namespace
