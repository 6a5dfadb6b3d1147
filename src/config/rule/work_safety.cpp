// Rules about places of work: what people wear, whether enough of them are there, and conveyor belts.

#include "config/rule/members.h"
#include "protocol/convert/ranges.h"
#include "protocol/convert/rule_words.h"

#include <devcodec/rule/work_safety.h>

namespace devcodec::config {

namespace {

constexpr std::string_view colorNames[] = {"",       "White", "Orange", "Pink",  "Black",  "Red",
                                           "Yellow", "Gray",  "Blue",   "Green", "Purple", "Brown"};

constexpr auto helmet = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("DectRegionNumber", r.nDectRegionNumber);
};

constexpr auto safetyBeltCondition = [](auto& io, auto& r) {
    io.flag("Exist", r.bExist);
    io.inside("Description", [&](auto& belt) { belt.word("WearType", r.emWearType, BeltWearTypeNames); });
};

constexpr auto safetyBelt = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    sizeFilter(io, r);
    io.list("DetectCond", r.stuDetectCond, r.nDetectCondNum, safetyBeltCondition);
};

constexpr auto kitchenClothes = [](auto& io, auto& r) {
    regionRule(io, r);
    sizeFilter(io, r);
    io.flag("MaskEnable", r.bMaskEnable);
    io.flag("ChefHatEnable", r.bChefHatEnable);
    io.flag("ChefClothesEnable", r.bChefClothesEnable);
    io.words("ChefClothesColors", r.emChefClothesColors, r.nChefClothesColorsNum, ChefColorNames);
};

constexpr auto garment = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.flag("Weared", r.bWeared);
    io.flag("DetectColor", r.bDetectColor);
    io.word("Color", r.emColor, colorNames);
};

constexpr auto noHat = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.as({"TypeLegal", r.nTypeLegal}, r.nTypeLegal, plusOne);
    if (Io::reading || r.szType[0]) io.text("Type", r.szType);
    usualNumbers(io, r);
    io.as({"AlarmType", r.nAlarmType}, r.nAlarmType, plusOne);
    io.num("AlarmOrder", r.nAlarmOrder);
    io.as({"AlarmOriented", r.nAlarmOriented}, r.nAlarmOriented, plusOne);
};

constexpr auto clothes = []<class Io>(Io& io, auto& r) {
    // emClothesType is the one garment that is described, or 0 for all of them.
    int garments = 0;
    const auto part = [&](std::string_view name, auto& record, std::int32_t type) {
        if constexpr (Io::reading) {
            if (!io.json[name].present()) return;
            r.emClothesType = ++garments == 1 ? type : 0;
        } else if (r.emClothesType != 0 && r.emClothesType != type) {
            return;
        }
        io.object(name, record, garment);
    };
    part("Helmet", r.stuHelmet, 1);
    part("WorkClothes", r.stuWorkClothes, 2);
    part("WorkVest", r.stuWorkVest, 3);
    part("WorkPants", r.stuWorkPants, 4);
    io.num("AlarmTime", r.nAlarmTime);
    io.num("AlarmRepeatTime", r.nAlarmRepeatTime);
    io.num("Sensitivity", r.nSensitivity);
    if (Io::reading || r.bNoHat == 1) io.object({"NoHat", r.bNoHat}, r.stuNoHat, noHat);
};

constexpr auto workClothes = [](auto& io, auto& r) {
    regionRule(io, r);
    io.list("WorkClothesDescription", r.stuWorkClothesDescription, r.nWorkClothesDescriptionNum, clothes);
};

constexpr auto workState = []<class Io>(Io& io, auto& r) {
    io.object("WorkClothesDescription", r.stuWorkClothesDescription, clothes);
    io.num("TriggerNum", r.nTriggerNum);
    if constexpr (Io::reading)
        r.nConditionExpr = GetJsonIntInRange(io.json["ConditionExpr"], 1, 3, 0);
    else
        io.num("ConditionExpr", r.nConditionExpr, Absent{0});
    io.num("StatInterval", r.nStatInterval);
    io.num("AlarmTime", r.nAlarmTime);
    io.num("AlarmRepeatTime", r.nAlarmRepeatTime);
    io.num("Sensitivity", r.nSensitivity);
};

constexpr auto staffing = [](auto& io, auto& r) {
    regionRule(io, r);
    io.num("DectRegionNumber", r.nDectRegionNumber);
    io.words("RuleType", r.emRuleType, r.nRuleTypeNum, StaffRuleNames);
    io.list("WorkStatDescription", r.stuWorkStatDescription, r.nWorkStatDescriptionNum, workState);
};

constexpr auto coalRatio = []<class Io>(Io& io, auto& r) {
    io.num("CoalLevelMin", r.fCoalLevelMin);
    io.num("CoalLevelMax", r.fCoalLevelMax);
    if constexpr (Io::reading)
        r.nAlarmOutMode = GetJsonIntInRange(io.json["AlarmOutMode"], 0, 2, -1);
    else
        io.num("AlarmOutMode", r.nAlarmOutMode);
};

constexpr auto beltAlarm = [](auto& io, auto& r) {
    io.num("MinThreshold", r.nMinThreshold);
    io.num("MaxThreshold", r.nMaxThreshold);
    io.num("MinCmpType", r.nMinCmpType);
    io.num("MaxCmpType", r.nMaxCmpType);
    io.num("AlarmLevel", r.nAlarmLevel);
    io.word("AlarmRuleType", r.emAlarmRuleType, ConveyorAlarmTypeNames);
};

constexpr auto conveyorBelt = [](auto& io, auto& r) {
    regionRule(io, r, Empty::left);
    io.word("RuleType", r.emRuleType, ConveyorRuleTypeNames);
    io.list("ComparetLine", r.stuComparetLine, intArray2); // both keep their places
    io.num("SizeFilterThreshold", r.nSizeFilterThreshold);
    io.num("WarningThreshold", r.nWarningThreshold);
    io.num("DowntimeThreshold", r.nDowntimeThreshold);
    io.list("CoalRatioLevel", r.stuCoalRatioLevel, r.nCoalRatioLevelNum, coalRatio);
    io.num("ClogThreshold", r.nClogThreshold);
    io.num("IsMoveAlarm", r.nIsMoveAlarm);
    io.num("RunOffFlag", r.nRunOffFlag);
    io.word("ArticleType", r.emArticleType, ConveyorArticleNames);
    io.num("ConveyorBeltWidth", r.nConveyorBeltWidth);
    io.list("AlarmLevelThreshold", r.stuAlarmLevelThreshold, r.nAlarmLevelThresholdNum, beltAlarm);
    io.num("LoadingRateReportInterval", r.nLoadingRateReportInterval);
    io.num("LoadingThreshold", r.nLoadingThreshold);
};

const RuleType rows[] = {
    {"HelmetDetection", body<HelmetDetectionRuleInfo>(helmet)},
    {"WorkClothesDetection", body<WorkClothesDetectionRuleInfo>(workClothes)},
    {"WorkStatDetection", body<WorkStatDetectionRuleInfo>(staffing)},
    {"ElectricBeltDetection", body<ElectricBeltDetectionRuleInfo>(safetyBelt)},
    {"SmartKitchenClothesDetection", body<SmartKitchenClothesDetectionRuleInfo>(kitchenClothes)},
    {"ConveyerBeltDetection", body<ConveyerBeltDetectionRuleInfo>(conveyorBelt)},
};

} // namespace

extern const RuleFamily workSafetyRules = {rows};

} // namespace devcodec::config
