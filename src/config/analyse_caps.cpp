// What a device's analysis can do: which scenes it knows, the rules of each, and its limits.
//
// The records hold addresses of the caller's. So they are never cleared, and most fields stay as they are
// when the device doesn't send them; the others are read by a Reader that settles them.

#include "config/analyse_module.h"
#include "config/calibration.h"
#include "config/configuration.h"
#include "protocol/convert/members.h"
#include "protocol/convert/rule_words.h"
#include "protocol/names/event_names.h"
#include "utils/log.h"

#include <devcodec/config/analyse_caps.h>

namespace devcodec::config {

namespace {

Reader settling(const Reader& io) noexcept { return Reader(io.json, Missing::cleared); }

constexpr auto eventCode = [](auto& io, auto& code) { code = GetEventCodeByName(io.json.str()); };
constexpr auto knownEvent = [](auto& io, auto& code) {
    eventCode(io, code);
    return code != 0;
};

// An object whose members each fill a record, as far as there is room.
template <class Record, std::size_t size, class Read>
void eachMember(json::Value object, Record (&records)[size], std::uint32_t& count, const Read& read) {
    if (object.isNull()) return;
    count = 0;
    object.members([&](std::string_view name, json::Value member) {
        if (count < size) read(name, Reader(member), records[count++]);
    });
}

// ---- what single rules can do ----

// clang-format off
constexpr std::string_view faceFeatureNames[] = {"", "Sex", "Age", "Glasses", "Beard", "Mask", "Emotion"};
constexpr std::string_view bodyFeatureNames[] = {
    "", "Sex", "AgeGroup", "CoatType", "TrousersType", "Angle", "UpperPattern", "TrousersColor", "Umbrella",
    "UmbrellaColor", "Hold", "TrousersPattern", "HatType", "HatColor", "UpperType", "CoatColor", "HairStyle",
    "HairColor", "ShoesType", "ShoesColor", "Bag", "BagColor", "Mask", "MaskColor"};
constexpr std::string_view snapPolicyNames[] = {
    "", "Realtime", "Optimal", "Quality", "Recognition", "Quick", "FullTrack", "Interval", "Single",
    "Precision"};
constexpr std::string_view portraitPolicyNames[] = {"", "Realtime", "Optimal", "Quality", "TripLine"};
constexpr std::string_view objectTypeNames[] = {
    "", "Unknown", "Human", "Vehicle", "Fire", "Smoke", "Plate", "HumanFace", "Container", "Animal",
    "TrafficLight", "PastePaper", "HumanHead", "Entity"};
constexpr std::string_view actionNames[] = {"", "Appear", "Disappear", "Inside", "Cross"};
constexpr std::string_view detectTypeNames[] = {
    "", "Loss", "Cover", "Frozen", "Light", "Dark", "SceneChange", "Striation", "Noise", "Unbalance", "Blur",
    "Contrast", "Motion", "Filckering", "Color", "UnFocus", "OverExposure"};
constexpr std::string_view closeUpNames[] = {"", "TrackMode", "FixedMode", "DesignedRegionMode"};
constexpr std::string_view wearNames[] = {"", "HasMask", "HasChefHat", "HasChefClothes", "ChefClothesColor"};
constexpr std::string_view colorNames[] = {"", "Black", "White", "Red"};
// clang-format on

constexpr auto faceBody = [](auto& io, auto& r) {
    io.words("FaceFeatureList", r.emFaceFeatureList, r.nFaceFeatureNum, faceFeatureNames);
    io.words("BodyFeatureList", r.emBodyFeatureList, r.nBodyFeatureNum, bodyFeatureNames);
    io.words("SnapPolicy", r.emSnapPolicy, r.nSnapPolicyNum, snapPolicyNames);
};

constexpr auto portrait = [](auto& io, auto& r) {
    io.words("SnapPolicy", r.emSnapPolicy, r.nSnapPolicyNum, portraitPolicyNames);
    io.flag("CompliantDetectSupport", r.bCompliantDetectSupport);
};

constexpr auto workClothes = [](auto& io, auto& r) {
    io.texts("ShoesMultiColorSupportList", r.szShoesMultiColorSupportList, r.nShoesMultiColorSupportNum);
    io.texts("ShoesMultTypeSupportList", r.szShoesMultTypeSupportList, r.nShoesMultTypeSupportNum);
    io.texts("GlassesMultTypeSupportList", r.szGlassesMultTypeSupportList, r.nGlassesMultTypeSupportNum);
    io.texts("SupportSensitivityList", r.szSupportSensitivityList, r.nSupportSensitivityNum);
};

constexpr auto activity = [](auto& io, auto& r) {
    io.flag("SupportLocalDataStore", r.bSupportLocalDataStore);
    io.num("MaxRules", r.nMaxRules);
};

constexpr auto beautification = [](auto& io, auto& r) {
    io.texts("ModelType", r.szModelType, r.nModelTypeNum);
    io.texts("SadeispTypes", r.szSadeispTypes, r.nSadeispTypeNum);
    io.texts("ImageParam", r.szImageParam, r.nImageParamNum);
};
void readFaces(const Reader& io, FaceBeautificationCapsInfo* callers) {
    if (!callers) return;
    settling(io).flag("FaceBeautificationSupport", callers->bFaceBeautificationSupport);
    io.object("FaceBeautificationCaps", *callers, beautification);
}

constexpr auto linkClass = [](auto& io, auto& r) {
    io.num("Channel", r.nChannel);
    io.word("Type", r.nClassIndex, AnalyseClassNames);
    io.flag("SupportAllTimeWork", r.bSupportAllTimeWork);
};

// What most rules have: as texts in one record, and as numbers in the other.
void readUsual(std::string_view name, const Reader& io, VideoAnalyseRuleCaps& r) {
    const auto is = [name](std::string_view type) { return text::equalNoCase(name, type); };
    if (is("ActivityAnalyse")) return settling(io).object(self, r.stuActivityAnalyse, activity);
    if (is("PortraitDetection")) return settling(io).object(self, r.stuPortraitDetection, portrait);
    if (is("FaceDetection")) return readFaces(io, r.pstuFaceDetection);
    if (is("FaceAnalysis")) return readFaces(io, r.pstuFaceAnalysis);

    io.texts("SupportedObjectTypes", r.szObjectTypes, r.nObjectTypeNum);
    io.texts("SupportedActions", r.szActions, r.nActionNum);
    io.texts("SupportedDetectTypes", r.szDetectTypes, r.nDetectTypeNum);
    io.texts("SupportedHumanFaceTypes", r.szHumanFaceTypes, r.nHumanFaceTypeNum);
    io.words("FeatureList", r.emFaceFeatures, r.nFaceFeatureNum, RuleFaceFeatureNames);
    io.num("MaxRules", r.nMaxRules);
    io.num("FeatureSupport", r.nFeatureSupport);
    if (io.isSent("FeatureSupport")) r.bFeatureSupport = r.nFeatureSupport == 1;
}
void readUsual(std::string_view, const Reader& io, VideoAnalyseRuleCapsEx& r) {
    io.words("SupportedObjectTypes", r.emObjectTypes, r.nObjectTypeNum, objectTypeNames);
    io.words("SupportedActions", r.emActions, r.nActionNum, actionNames);
    io.words("SupportedDetectTypes", r.emDetectTypes, r.nDetectTypeNum, detectTypeNames);
    io.words("SupportedHumanFaceTypes", r.emHumanFaceTypes, r.nHumanFaceTypeNum, RuleFaceTypeNames);
}

constexpr auto readRule = [](std::string_view name, const Reader& io, auto& r) {
    const Reader settled = settling(io);
    r.dwRuleType = GetEventCodeByName(name);
    if (text::equalNoCase(name, "FaceBodyDetect"))
        settled.object(self, r.stuFaceBodyDetect, faceBody);
    else if (text::equalNoCase(name, "FaceBodyAnalyse"))
        io.object(self, r.stuFaceBodyAnalyse, faceBody);
    else if (text::equalNoCase(name, "WorkClothesDetection"))
        io.object(self, r.stuWorkClothesDetection, workClothes);
    else
        readUsual(name, io, r);

    io.flag("TriggerPosition", r.bTriggerPosition);
    io.flag("TriggerTrack", r.bTriggerTrack);
    io.flag("SupportPolygon", r.bSupportPolygon);
    io.list("LinkClassType", r.stuLinkClassType, r.nLinkClassTypeNum, linkClass);
    settled.words("FeatureList", r.emWearFeatures, r.nWearFeatureNum, wearNames);
    settled.words("SupportedColorList", r.emSupportedColorList, r.nSupportedColorNum, colorNames);
    if constexpr (requires { r.nSupportCloseUp; }) {
        io.flag("SupportMinRegion", r.bSupportMinRegion, Absent{1});
        io.num("SupportCloseUp", r.nSupportCloseUp);
        io.words("SupportCloseUpType", r.emSupportCloseUpType, r.nSupportCloseUpTypeNum, closeUpNames);
    }
};

// ---- what single scenes can do ----

constexpr std::string_view faceDetectNames[] = {"", "Visual", "Thermal", "SwitchByTime"};
constexpr std::string_view splitNames[] = {"", "Func", "Standard"};
constexpr std::string_view privacyNames[] = {"", "HumanFace", "Human"};

constexpr auto calibration = [](auto& io, auto& r) {
    io.num("HorizontalLines", r.nHorizontalLines);
    io.num("VerticalLines", r.nVerticalLines);
};

constexpr auto anatomyTemp = [](auto& io, auto& r) {
    io.inside("SupportedFaceDetectParams", [&](auto& params) {
        settling(params).words("FaceDetectTypes", r.emFaceDetectTypes, r.nFaceDetectTypeNum, faceDetectNames);
        if (!params.isSent("Visual")) return;
        const Reader visual(params.json["Visual"], Missing::cleared);
        visual.flag("SupportFaceRight", r.bSupportFaceRight);
        visual.flag("SupportFaceUp", r.bSupportFaceUp);
        visual.flag("SupportFaceRoll", r.bSupportFaceRoll);
    });
};

constexpr auto attitude = [](auto& io, auto& r) {
    io.num("MaxRules", r.nMaxRules);
    io.text("ShowType", r.szShowType);
};

constexpr auto crowdDistriMap = [](auto& io, auto& r) {
    io.num("MaxRules", r.nMaxRules);
    io.object("Calibration", r, calibration);
    io.inside("SupportedRules", [&](auto& rules) {
        rules.inside("CrowdDistriMap", [&](auto& map) {
            map.flag("SupportPolygon", r.bSupportPolygon);
            map.flag("SupportLocalDataStore", r.bSupportLocalDataStore);
            map.texts("FeatureList", r.szFeatureList, r.nFeatureNum);
        });
        rules.inside("CrowdPostureDetection", [&](auto& posture) {
            posture.flag("SupportSensitivity", r.bPostureSupportSensitivity);
            posture.flag("SupportLocalDataStore", r.bPostureSupportLocalDataStore);
            ParseUIntArray2(posture.json["MiniNumLimit"], r.nMiniNumLimit);
            posture.texts("FeatureList", r.szPostureFeatureList, r.nPostureFeatureNum);
            posture.texts("SupportDetectTypeList", r.szPostureDetectTypeList, r.nPostureDetectTypeNum);
        });
    });
    io.inside("LLM", [&](auto& model) {
        ParseUIntArray2(model.json["LargeNumLimit"], r.nLargeNumLimit);
        model.flag("SupportUmbrella", r.bSupportUmbrella);
        model.flag("SupportGlobalSensitivity", r.bSupportGlobalSensitivity);
        model.flag("SupportAiView", r.bSupportAiView);
        model.flag("Support", r.bSupport);
        model.flag("SupportOSDDisplay", r.bSupportOSDDisplay);
        model.num("EnableCtrl", r.nEnableCtrl);
        model.texts("ModelList", r.szModelList, r.nModelNum);
    });
};

constexpr auto vehiclesDistri = [](auto& io, auto& r) {
    io.num("MaxRules", r.nMaxRules);
    io.object("Calibration", r, calibration);
    io.inside("SupportedRules", [&](auto& rules) {
        rules.inside("CongestionDetection", [&](auto& congestion) {
            congestion.flag("SupportLocalDataStore", r.bCongestionSupportLocalDataStore);
        });
        rules.inside("VehicleLimitDetection", [&](auto& limit) {
            limit.flag("SupportLocalDataStore", r.bVehicleLimitSupportLocalDataStore);
        });
        rules.inside("VehiclePostureDetection", [&](auto& posture) {
            posture.flag("SupportSensitivity", r.bPostureSupportSensitivity);
            posture.flag("SupportLocalDataStore", r.bPostureSupportLocalDataStore);
            posture.texts("SupportDetectTypeList", r.szPostureDetectTypeList, r.nPostureDetectTypeNum);
        });
    });
};

constexpr auto moduleParams = [](auto& io, auto& r) {
    io.flag("Disturbance", r.bDisturbance);
    io.flag("AntiDisturbance", r.bAntiDisturbance);
    io.flag("Backlight", r.bBacklight);
    io.flag("Shadow", r.bShadow);
    io.flag("Accuracy", r.bAccuracy);
    io.flag("MovingStep", r.bMovingStep);
    io.flag("ScalingFactor", r.bScalingFactor);
    io.flag("ThresholdY", r.bThresholdY);
    io.flag("ThresholdUV", r.bThresholdUV);
    io.flag("ThresholdEdge", r.bThresholdEdge);
    io.flag("DetectBalance", r.bDetectBalance);
    io.flag("AlgorithmIndex", r.bAlgorithmIndex);
    io.flag("Highlight", r.bHighlight);
    io.flag("Snapshot", r.bSnapshot);
    io.flag("DetectRegion", r.bDetectRegion);
    io.flag("ExcludeRegion", r.bExcludeRegion);
    io.flag("ContourAssistantTrack", r.bContourAssistantTrack);
};

constexpr auto staffs = [](json::Value range, std::uint8_t& least, std::uint8_t& most) {
    if (range.size() < 2) return;
    least = range[0];
    most = range[1];
};
template <class Scene>
void readAreas(json::Value params, Scene& r) {
    r.nCalibrateAreaNum = 0;
    for (std::int32_t type = 1; type < std::ssize(areaTypeNames); ++type) {
        const json::Value area = params[areaTypeNames[type]];
        if (area.isNull()) continue;
        CalibrateAreaCaps& caps = r.stuCalibrateAreas[r.nCalibrateAreaNum++] = {};
        caps.emType = type;
        staffs(area["HorizontalStaffs"], caps.nMinHorizontalStaffs, caps.nMaxHorizontalStaffs);
        staffs(area["VerticalStaffs"], caps.nMinVerticalStaffs, caps.nMaxVerticalStaffs);
    }
}

// What only the longer record has.
void readMore(const Reader& io, VideoAnalyseSceneCaps& r) {
    const Reader settled = settling(io);
    settled.words("VehicleTypeSplit", r.emVehicleTypeSplit, r.nVehicleTypeSplitNum, splitNames);
    settled.inside("SupportedSceneParams", [&](auto& params) {
        params.flag("PrivacyMaskSupport", r.bPrivacyMaskSupport);
        params.words("PrivacyMaskTypes", r.emPrivacyMaskTypes, r.nPrivacyMaskTypeNum, privacyNames);
        params.flag("FaceBeautificationSupport", r.bFaceBeautificationSupport);
        if (!params.isSent("FaceBeautificationCaps")) return;
        if (r.pstuFaceBeautificationCaps)
            params.keeping().object("FaceBeautificationCaps", *r.pstuFaceBeautificationCaps, beautification);
        else
            log::info()("The caller has no record for the face beautification that the device offers");
    });
    if (std::string_view(r.szSceneName) == "GenealAttitude")
        eachMember(io.json["SupportedRules"], r.stuGenealAttitude, r.nGenealAttitudeNum,
                   [](std::string_view, const Reader& rule, auto& caps) {
                       settling(rule).object(self, caps, attitude);
                   });
}
void readMore(const Reader&, VideoAnalyseSceneCapsEx&) {}

template <class Scene>
void readScene(std::string_view name, const Reader& io, json::Value subTypes, Scene& r) {
    const Reader settled = settling(io);
    text::copy(name, r.szSceneName);
    settled.text("ClassAlias", r.szClassAlias);
    settled.flag("SupportedSetModule", r.bSupportedSetModule);
    io.num("MaxRules", r.nMaxRules);
    io.texts("SupportedObjectTypes", r.szObjectTypes, r.nObjectTypeNum);
    eachMember(io.json["SupportedRules"], r.stuRules, r.nRuleNum, readRule);
    if (subTypes.present())
        Reader(subTypes, Missing::cleared).texts(name, r.szSceneSubTypes, r.nSceneSubTypeNum);

    io.object("Calibration", r, calibration);
    readAreas(io.json["SupportedCalibrateParams"], r);
    io.inside("SupportedCalibrateParams",
              [&](auto& params) { params.num("MaxCelibateAreas", r.nMaxCelibateAreas); });
    io.inside("SupportedSceneParams", [&](auto& params) {
        params.flag("CameraAspect", r.bCameraAspect);
        params.flag("Jitter", r.bJitter);
        params.flag("Dejitter", r.bDejitter);
        params.flag("SupportFightCalibrate", r.bSupportFightCalibrate);
    });
    io.object("SupportedModuleParams", r.stuModuleParams, moduleParams);
    io.inside("SupportedModuleParams", [&](auto& params) {
        const Reader modes(params.json["SizeFilter"]["MeasureMode"]);
        modes.flag("Pixel", r.bPixel);
        modes.flag("Metric", r.bMetric);
        modes.flag("CalibratedPixel", r.bCalibratedPixel);
    });
    readMore(io, r);

    if (name == "AnatomyTempDetect")
        io.object(self, r.stuAnatomyTempDetect, anatomyTemp);
    else if (name == "StereoBehavior")
        settled.list("OnlyFindLastEvtList", r.stuStereoBehavior.dwOnlyFindLastEvtList,
                     r.stuStereoBehavior.nOnlyFindLastEvtNum, knownEvent);
    else if (name == "CrowdDistriMap" && r.pstuCrowdDistriMap)
        io.object(self, *r.pstuCrowdDistriMap, crowdDistriMap);
    else if (name == "VehiclesDistri" && r.pstuVehiclesDistri)
        io.object(self, *r.pstuVehiclesDistri, vehiclesDistri);
}

// ---- what the device can do ----

constexpr CodedName channelTypeNames[] = {{1, "Digital"}, {2, "Anolog"}, {4, "Both"}}; // sic
constexpr Words channelTypes{channelTypeNames, {.anyCase = true}};
constexpr std::string_view angleNames[] = {"", "Num", "Mode"};
constexpr std::string_view countingNames[] = {"", "NumberStat", "FaceRecognition", "NumberStatCluster"};
constexpr std::string_view directionNames[] = {"", "Enter", "Exit"};
constexpr std::string_view analyseModeNames[] = {"RealStream", "RecordFileStream", "PicFileStream"};

constexpr auto limits = [](auto& io, auto& r) {
    io.texts("SupportedScene", r.szScenes, r.nSceneNum);
    io.texts("SupportedObjectType", r.szObjectTypes, r.nObjectTypeNum);
    io.list("SupportedRules", r.dwRuleTypes, r.nRuleTypeNum, eventCode);
    io.num("MaxModules", r.nMaxModules);
    io.num("MaxRules", r.nMaxRules);
    io.num("MaxStaffs", r.nMaxStaffs);
    io.num("MaxPointOfLine", r.nMaxPointOfLine);
    io.num("MaxPointOfRegion", r.nMaxPointOfRegion);
    io.num("MaxInternalOptions", r.nMaxInternalOptions);
    io.flag("ComplexSizeFilter", r.bComplexSizeFilter);
    io.flag("SpecifiedObjectFilter", r.bSpecifiedObjectFilter);
    io.num("MaxExcludeRegions", r.nMaxExcludeRegions);
    if (const json::Value pair = io.json["MaxExcludeRegions"]; pair.size() >= 2) {
        r.nFirstMaxExcludeRegions = pair[0];
        r.nSecondMaxExcludeRegions = pair[1];
    }
    io.num("MaxSpecialDetectRegions", r.nMaxSpecialDetectRegions);
    io.num("SupportedTimeSectionNum", r.nSupportedTimeSectionNum, Default{6});
    io.words("SupportedSpecialDetectRegionProperty", r.emSpecialDetectRegionProperties,
             r.nSpecialDetectRegionPropertyNum, {specialRegionNames, {.anyCase = true}});
    if (io.isSent("SupportedVideoChannelType")) r.dwVideoChannelTypes = 0;
    for (const json::Value type : io.json["SupportedVideoChannelType"])
        r.dwVideoChannelTypes |= static_cast<std::uint32_t>(channelTypes.code(type));
    io.flag("SupportMultiSceneSwitch", r.bSupportMultiSceneSwitch);
};

constexpr auto compGroup = [](auto& io, auto& r) { io.texts(self, r.szNames, r.nNameNum); };

constexpr auto numberStat = [](auto& io, auto& r) {
    io.num("CameraType", r.nCameraType);
    io.inside("SupportScheduleReport", [&](auto& schedule) {
        schedule.flag("Enable", r.bScheduleReport);
        settling(schedule).nums("SupportPeriod", r.nSupportPeriod, r.nSupportPeriodNum);
    });
    io.inside("AccurateNumberStat", [&](auto& accurate) {
        accurate.flag("Support", r.bAccurateNumberStat);
        accurate.flag("SupportLocalDataStore", r.bSupportLocalDataStore);
        accurate.word("RuleType", r.emRuleType, countingNames);
        accurate.nums("Channels", r.nChannels, r.nChannelNum);
        accurate.num("AreaNum", r.nAreaNum);
        accurate.flag("SupportTimeCfg", r.bSupportTimeCfg);
        accurate.words("Direction", r.emDirection, r.nDirectionNum, directionNames);
        accurate.texts("Granularity", r.szGranularity, r.nGranularityNum);
    });
};

constexpr auto numberStatRule = [](auto& io, auto& r) {
    r.nMaxNumberStat = io.json["NumberStat"]["MaxRules"];
    r.nMaxQueueDetection = io.json["QueueDetection"]["MaxRules"];
    r.nMaxManNumDetection = io.json["ManNumDetection"]["MaxRules"];
};
constexpr auto numberStatMult = [](auto& io, auto& r) {
    io.num("MaxRules", r.nMaxRules);
    io.flag("HiddenDetail", r.bHiddenDetail);
    io.num("CameraType", r.nCameraType);
    io.list("SupportedRules", r.stuRules, r.nRuleNum, numberStatRule);
};

void readMore(const Reader& io, VideoAnalyseCapsInfo& r) {
    io.list("SupportedComp", r.stuAllCompGroups, r.nAllCompGroupNum, compGroup);
    io.texts("SupportedObjectTypes", r.szObjectTypes, r.nObjectTypeNum);
    io.inside("SupportedScenes",
              [&](auto& scenes) { scenes.object("NumberStat", r.stuNumberStat, numberStat); });
    settling(io).list("NumberStatMult", r.stuNumberStatMult, r.nNumberStatMultNum, numberStatMult);
    io.num("SupportGlobalDeviceParam", r.nSupportGlobalDeviceParam);
    Reader(io.origin.reply["params"]["full"])
        .texts("SupportedScene", r.stuFull.szScenes, r.stuFull.nSceneNum);
}
void readMore(const Reader&, VideoAnalyseCapsInfoEx&) {}

constexpr auto videoCaps = [](auto& io, auto& r) {
    const json::Value reply = io.origin.reply;
    if (!text::equalNoCase(reply["result"].str(), "true")) return false; // 1 doesn't do here

    limits(io, r.stuLimits);
    eachMember(io.json["SupportedScenes"], r.stuScenes, r.nSceneNum,
               [&](std::string_view name, const Reader& scene, auto& caps) {
                   readScene(name, scene, io.json["SupportedSceneSubType"], caps);
               });
    io.list("SupportedComp", r.stuCompGroups, r.nCompGroupNum, compGroup);
    io.num("FilterMask", r.nFilterMask);
    io.word("DisplayCameraAngle", r.emDisplayCameraAngle, angleNames);
    if (io.isSent("DisplayCameraAngle") && r.emDisplayCameraAngle == 0)
        log::info()("The device shows camera angles in an unknown way");
    if (const json::Value dynamic = reply["params"]["dynamicCaps"]; dynamic.present())
        Reader(dynamic, Missing::cleared)
            .words("SupportedScene", r.nDynamicSceneClasses, r.nDynamicSceneNum, AnalyseClassNames);
    readMore(io, r);
    return true;
};

constexpr auto audioCaps = [](auto& io, auto& r) {
    eachMember(io.json["SupportedRules"], r.dwRuleTypes, r.nRuleTypeNum,
               [](std::string_view name, const Reader&, auto& code) { code = GetEventCodeByName(name); });
};

constexpr auto analyseMode = [](auto& io, auto& r) {
    io.word("AnalyseMode", r.emAnalyseMode, {analyseModeNames, {.anyCase = true}});
};

constexpr Reading videoReading{.clear = Clear::nothing, .source = "caps", .noTable = NoTable::emptyRecord};
constexpr Configuration rows[] = {
    {"devVideoAnalyse.getCaps", readOnly<VideoAnalyseCapsInfo>(videoCaps), videoReading},
    {"devRemoteVideoAnalyse.getCaps", readOnly<VideoAnalyseCapsInfo>(videoCaps), videoReading},
    {"devVideoAnalyse.getCapsEx", readOnly<VideoAnalyseCapsInfoEx>(videoCaps), videoReading},
    {"devAudioAnalyse.getCaps",
     readOnly<AudioAnalyseCapsInfo>(audioCaps),
     {.result = Result::notFalse, .source = "caps"}},
    {"intelli.getCaps.AnalyseMode",
     readOnly<AnalyseModeCaps>(analyseMode),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family analyseCapsTables = {rows};

} // namespace devcodec::config
