/*
 * Tests how the abilities of a device's video and audio analysis are read; nothing is packed here.
 * One device file is parsed into a full record and into a shorter one, and a shared template
 * checks what both must hold. Small helpers find a scene by its name and a rule by its type. The
 * remaining tests deal with refused replies, with names that have no number, and with what a
 * failed call leaves in the record.
 */
#include "support.h"

#include <devcodec/config/analyse_caps.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Parses into the caller's record as it stands, without clearing it, so pointers set before and
// values left from an earlier call take part. The returned size must be the whole record on
// success and 0 on failure.
template <class Record>
std::int32_t read(const char* name, const std::string& text, Record& caps) {
    std::uint32_t returned = 0;
    const std::int32_t result = CLIENT_ParseData(name, text.c_str(), &caps, sizeof caps, &returned);
    EXPECT_EQ(returned, result ? sizeof caps : 0) << name;
    return result;
}

// Finds a scene by its text; the string_view makes this a comparison of characters, not of
// addresses. The search runs over the whole array and not just the used scenes, and a const record
// gives a const scene.
template <class Scenes>
auto& sceneOf(Scenes& caps, std::string_view name) {
    const auto found = std::ranges::find_if(caps.stuScenes, [&](auto& s) { return s.szSceneName == name; });
    EXPECT_NE(found, std::end(caps.stuScenes)) << name;
    return *found;
}
// Finds the first rule of a type, also over the whole array. Type 0 is of no use here, as a rule
// with an unknown name has it too; such a rule is reached by its index.
template <class Scene>
auto& ruleOf(Scene& scene, std::uint32_t type) {
    const auto found = std::ranges::find_if(scene.stuRules, [&](auto& r) { return r.dwRuleType == type; });
    EXPECT_NE(found, std::end(scene.stuRules)) << type;
    return *found;
}

// What both records have.
template <class Record>
void expectCaps(const Record& caps) {
    const VideoAnalyseLimits& limits = caps.stuLimits;
    EXPECT_EQ(limits.nSceneNum, 2U);
    EXPECT_STREQ(limits.szScenes[1], "Traffic");
    EXPECT_EQ(limits.nRuleTypeNum, 3U);
    // A rule name without a type isn't dropped: it takes its place in the list as 0 and is
    // counted, which makes three types here.
    EXPECT_THAT(std::vector(limits.dwRuleTypes, limits.dwRuleTypes + 3), ElementsAre(2, 0, 6));
    EXPECT_EQ(limits.nMaxInternalOptions, 6);
    EXPECT_EQ(limits.nMaxExcludeRegions, 0);
    EXPECT_EQ(limits.nFirstMaxExcludeRegions, 3);
    EXPECT_EQ(limits.nSecondMaxExcludeRegions, 5);
    EXPECT_EQ(limits.nSupportedTimeSectionNum, 6);
    EXPECT_EQ(limits.nSpecialDetectRegionPropertyNum, 1U);
    EXPECT_EQ(limits.emSpecialDetectRegionProperties[0], 2U);
    EXPECT_EQ(limits.dwVideoChannelTypes, 5U);
    EXPECT_EQ(limits.bSupportMultiSceneSwitch, 1);
    EXPECT_EQ(caps.nSceneNum, 7U);
    EXPECT_EQ(caps.nCompGroupNum, 4U);
    EXPECT_STREQ(caps.stuCompGroups[0].szNames[1], "FaceDetection");
    EXPECT_EQ(caps.nFilterMask, 3);
    EXPECT_EQ(caps.emDisplayCameraAngle, 2);
    EXPECT_EQ(caps.nDynamicSceneNum, 1U);
    EXPECT_EQ(caps.nDynamicSceneClasses[0], 2U);

    const auto& normal = sceneOf(caps, "Normal");
    EXPECT_EQ(normal.nRuleNum, 6U);
    EXPECT_EQ(normal.nObjectTypeNum, 2U);
    EXPECT_EQ(normal.stuModuleParams.bDisturbance, 1);
    EXPECT_EQ(normal.stuModuleParams.bContourAssistantTrack, 1);
    EXPECT_EQ(normal.bMetric, 1);
    EXPECT_EQ(normal.bDejitter, 1);
    EXPECT_EQ(normal.bSupportFightCalibrate, 1);
    EXPECT_EQ(normal.bSupportedSetModule, 1);
    EXPECT_EQ(normal.nMaxCelibateAreas, 4U);
    // The entries read next depend on this count. A failure leaves only this function, and the
    // calling test goes on.
    ASSERT_EQ(normal.nCalibrateAreaNum, 2U);
    EXPECT_EQ(normal.stuCalibrateAreas[0].emType, 1);
    EXPECT_EQ(normal.stuCalibrateAreas[0].nMaxHorizontalStaffs, 4);
    EXPECT_EQ(normal.stuCalibrateAreas[1].emType, 3);
    EXPECT_EQ(normal.stuCalibrateAreas[1].nMinVerticalStaffs, 1);

    const auto& line = ruleOf(normal, 2);
    EXPECT_EQ(line.nObjectTypeNum, 3U);
    EXPECT_EQ(line.bTriggerPosition, 1);
    EXPECT_EQ(line.bSupportPolygon, 1);
    EXPECT_EQ(line.nWearFeatureNum, 2U);
    EXPECT_EQ(line.emWearFeatures[0], 0);
    EXPECT_EQ(line.emWearFeatures[1], 2);
    EXPECT_EQ(line.emSupportedColorList[0], 3);
    EXPECT_EQ(line.nLinkClassTypeNum, 1U);
    EXPECT_EQ(line.stuLinkClassType[0].nClassIndex, 2);
    const auto& body = normal.stuRules[5]; // whose name is no type, but tells what it has
    EXPECT_EQ(body.dwRuleType, 0U);
    EXPECT_EQ(body.stuFaceBodyDetect.emFaceFeatureList[0], 6);
    EXPECT_EQ(body.stuFaceBodyDetect.emBodyFeatureList[0], 23);
    EXPECT_EQ(body.stuFaceBodyDetect.emBodyFeatureList[1], 0);
    EXPECT_EQ(body.stuFaceBodyDetect.emSnapPolicy[0], 9);
    EXPECT_STREQ(ruleOf(normal, 622).stuWorkClothesDetection.szSupportSensitivityList[1], "Low");

    const auto& crowd = sceneOf(caps, "CrowdDistriMap");
    EXPECT_STREQ(crowd.szClassAlias, "Crowd");
    EXPECT_EQ(crowd.nMaxRules, 8);
    EXPECT_EQ(crowd.nVerticalLines, 3U);
    EXPECT_EQ(crowd.nSceneSubTypeNum, 2U);
    EXPECT_STREQ(crowd.szSceneSubTypes[1], "Station");
    const auto& anatomy = sceneOf(caps, "AnatomyTempDetect").stuAnatomyTempDetect;
    EXPECT_EQ(anatomy.nFaceDetectTypeNum, 2U);
    EXPECT_EQ(anatomy.emFaceDetectTypes[0], 2);
    EXPECT_EQ(anatomy.bSupportFaceUp, 1);
    const auto& stereo = sceneOf(caps, "StereoBehavior").stuStereoBehavior;
    EXPECT_EQ(stereo.nOnlyFindLastEvtNum, 2U);
    EXPECT_EQ(stereo.dwOnlyFindLastEvtList[1], 2U);
}

TEST(AnalyseCaps, FillTheCallersRecords) {
    const std::string text = deviceFile("config/analyse_caps.json");
    // The full record has optional parts that lie with the caller. They are linked in by pointer
    // before the parse, which fills whatever the pointers lead to.
    const auto caps = record<VideoAnalyseCapsInfo>();
    CrowdDistriMapCaps crowd = {};
    VehiclesDistriCaps vehicles = {};
    FaceBeautificationCapsInfo scene = {}, rule = {};
    // The places have to be known beforehand, since the record has no names yet that sceneOf could
    // search for. AnatomyTempDetect sorts first, so CrowdDistriMap is at 1. A new scene in the
    // device file can shift these indexes.
    caps->stuScenes[1].pstuCrowdDistriMap = &crowd; // scenes and rules come in the order of their names
    caps->stuScenes[3].pstuFaceBeautificationCaps = &scene;
    caps->stuScenes[3].stuRules[2].pstuFaceDetection = &rule;
    caps->stuScenes[6].pstuVehiclesDistri = &vehicles;
    for (int i = 0; i < 2; ++i) { // lists don't grow when they are read again
        // The second round parses into the same record with the same pointers. A list that was
        // appended to would show at once, with 14 scenes instead of 7.
        ASSERT_EQ(read("devVideoAnalyse.getCaps", text, *caps), 1);
        expectCaps(*caps);
    }

    EXPECT_EQ(crowd.bSupportPolygon, 1);
    EXPECT_STREQ(crowd.szFeatureList[0], "Density");
    EXPECT_THAT(crowd.nMiniNumLimit, ElementsAre(1, 9));
    EXPECT_STREQ(crowd.szPostureDetectTypeList[1], "Run");
    EXPECT_THAT(crowd.nLargeNumLimit, ElementsAre(10, 20));
    EXPECT_STREQ(crowd.szModelList[0], "m1");
    EXPECT_EQ(vehicles.nMaxRules, 5U);
    EXPECT_EQ(vehicles.bVehicleLimitSupportLocalDataStore, 1);
    EXPECT_STREQ(vehicles.szPostureDetectTypeList[0], "Parking");
    EXPECT_STREQ(scene.szModelType[0], "Soft");
    EXPECT_EQ(rule.bFaceBeautificationSupport, 1);
    EXPECT_STREQ(rule.szImageParam[0], "Hue");

    EXPECT_EQ(caps->nAllCompGroupNum, 5U);
    EXPECT_STREQ(caps->szObjectTypes[1], "Vehicle");
    EXPECT_EQ(caps->nSupportGlobalDeviceParam, 1U);
    EXPECT_STREQ(caps->stuFull.szScenes[1], "City");
    EXPECT_EQ(caps->stuNumberStat.nSupportPeriod[1], 10);
    EXPECT_EQ(caps->stuNumberStat.emRuleType, 2);
    EXPECT_EQ(caps->stuNumberStat.nChannelNum, 3U);
    EXPECT_EQ(caps->stuNumberStat.emDirection[0], 2);
    EXPECT_STREQ(caps->stuNumberStat.szGranularity[0], "Hour");
    EXPECT_EQ(caps->stuNumberStatMult[0].stuRules[0].nMaxNumberStat, 5U);
    EXPECT_EQ(caps->stuNumberStatMult[0].stuRules[0].nMaxManNumDetection, 6U);

    const VideoAnalyseSceneCaps& normal = sceneOf(*caps, "Normal");
    EXPECT_EQ(normal.emVehicleTypeSplit[0], 2);
    EXPECT_EQ(normal.emPrivacyMaskTypes[0], 2U);
    EXPECT_EQ(normal.bFaceBeautificationSupport, 1);
    const VideoAnalyseRuleCaps& line = ruleOf(normal, 2);
    // This record keeps the names of objects as text, so one that the codec has no number for is
    // still there. The shorter record has a 0 in this place.
    EXPECT_STREQ(line.szObjectTypes[2], "Ghost");
    EXPECT_STREQ(line.szHumanFaceTypes[0], "HelmetFace");
    EXPECT_EQ(line.emFaceFeatures[0], 2);
    EXPECT_EQ(line.emFaceFeatures[1], 0);
    EXPECT_EQ(line.bFeatureSupport, 1);
    EXPECT_EQ(line.bSupportMinRegion, 1);
    EXPECT_EQ(line.emSupportCloseUpType[0], 2);
    EXPECT_EQ(ruleOf(normal, 772).stuActivityAnalyse.nMaxRules, 3U);
    // The activity rule has a part of its own in this record, and its general list of objects
    // stays empty. In the shorter record, which has no such part, the objects are in the general
    // list.
    EXPECT_EQ(ruleOf(normal, 772).nObjectTypeNum, 0U);
    EXPECT_EQ(ruleOf(normal, 818).stuPortraitDetection.emSnapPolicy[0], 4);
    const VideoAnalyseSceneCaps& attitude = sceneOf(*caps, "GenealAttitude");
    EXPECT_EQ(attitude.nGenealAttitudeNum, 1U);
    EXPECT_STREQ(attitude.stuGenealAttitude[0].szShowType, "Skeleton");
}

TEST(AnalyseCaps, HaveAShorterRecord) {
    const auto caps = record<VideoAnalyseCapsInfoEx>();
    // This is the same file as for the full record, so whatever expectCaps finds in one has to be
    // in the other.
    ASSERT_EQ(read("devVideoAnalyse.getCapsEx", deviceFile("config/analyse_caps.json"), *caps), 1);
    expectCaps(*caps);
    const VideoAnalyseRuleCapsEx& line = ruleOf(sceneOf(*caps, "Normal"), 2);
    // The third object is the one called Ghost in the full record; here it has no number and
    // becomes 0.
    EXPECT_THAT(std::vector(line.emObjectTypes, line.emObjectTypes + 3), ElementsAre(2, 6, 0));
    EXPECT_EQ(line.emActions[0], 4);
    EXPECT_EQ(line.emDetectTypes[0], 16);
    EXPECT_EQ(line.emHumanFaceTypes[0], 7);
    EXPECT_EQ(ruleOf(sceneOf(*caps, "Normal"), 772).emObjectTypes[0], 2) << "this rule has no record here";

    // The 9 is a mark: the file gave 7 scenes, so a call that touches the count can't go unseen.
    caps->nSceneNum = 9;
    // This name insists on a result that is true. A reply without one is refused, and so are the
    // number 1 and a text that breaks off.
    for (const char* refused : {R"({"params": {"caps": {"SupportedScenes": {}}}})",
                                R"({"result": 1, "params": {"caps": {"SupportedScenes": {}}}})", "{"})
        EXPECT_EQ(read("devVideoAnalyse.getCapsEx", refused, *caps), 0) << refused;
    EXPECT_EQ(caps->nSceneNum, 9U);
    // A good result is enough even without params; the call succeeds and changes nothing.
    ASSERT_EQ(read("devVideoAnalyse.getCapsEx", R"({"result": true})", *caps), 1);
    EXPECT_EQ(caps->nSceneNum, 9U) << "what a device doesn't send stays";
}

TEST(AnalyseCaps, OfAudioAreTypesOfRules) {
    AudioAnalyseCapsInfo caps = {};
    // This name takes a reply without a result. The rules are the keys, in the order of their
    // names: A comes first and has no type, so 0, then CrossLineDetection with 2 and StayDetection
    // with 6. A rule counts even if its value is null.
    ASSERT_EQ(read("devAudioAnalyse.getCaps",
                   R"({"params": {"caps": {"SupportedRules": {"StayDetection": {}, "A": {},
                   "CrossLineDetection": null}}}})",
                   caps),
              1);
    EXPECT_EQ(caps.nRuleTypeNum, 3U);
    EXPECT_THAT(std::vector(caps.dwRuleTypes, caps.dwRuleTypes + 3), ElementsAre(0, 2, 6));
    EXPECT_EQ(read("devAudioAnalyse.getCaps", R"({"params": {}})", caps), 0);
    // Unlike the shorter video record above, this one is emptied by a call that fails.
    EXPECT_EQ(caps.nRuleTypeNum, 0U);
}

TEST(AnalyseCaps, TellWhatIsAnalysed) {
    // Upper and lower case don't matter in these names. An unknown mode and missing abilities both
    // give 0, which is also the number of RealStream, so the record can't tell them apart.
    const std::pair<const char*, std::int32_t> modes[] = {{R"({"AnalyseMode": "RealStream"})", 0},
                                                          {R"({"AnalyseMode": "recordfilestream"})", 1},
                                                          {R"({"AnalyseMode": "PicFileStream"})", 2},
                                                          {R"({"AnalyseMode": "Other"})", 0},
                                                          {"null", 0}};
    for (const auto& [sent, mode] : modes) {
        // The record starts with 9, so a 0 afterwards was written by the parse.
        AnalyseModeCaps caps = {9};
        EXPECT_EQ(
            read("intelli.getCaps.AnalyseMode", R"({"params": {"caps": )" + std::string(sent) + "}}", caps),
            1);
        EXPECT_EQ(caps.emAnalyseMode, mode) << sent;
    }
}

} // namespace
