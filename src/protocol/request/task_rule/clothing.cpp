#include "protocol/request/task_rule/clothing.h"

#include "protocol/request/task_rule/members.h"

namespace devcodec::rules {

namespace {

template <const Names& colors>
constexpr auto garment = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.flag("Weared", r.weared);
    io.flag("DetectColor", r.detectColor);
    io.word("Color", r.color, colors);
};

constexpr auto helmet = [](auto& io, auto& r) {
    garment<ClothesColorNames>(io, r);
    if (!r.colors) return;
    io.flag("DetectMultiColor", r.colors->detectMultiColor);
    io.words("MultiColor", r.colors->multiColor, ClothesColorNames);
};

constexpr auto clothesDetail = [](auto& io, auto& r) {
    io.num("ColorLegal", r.colorLegal);
    io.flag("DetectMultiColor", r.detectMultiColor);
    io.words("MultiColor", r.multiColor, ClothesColorNames);
    io.num("TypeLegal", r.typeLegal);
    io.words("MultiType", r.multiType, SleeveNames);
    io.num("TextureLegal", r.textureLegal);
    io.words("Texture", r.texture, TextureNames);
};

constexpr auto workClothes = [](auto& io, auto& r) {
    garment<ClothesColorNames>(io, r);
    io.list("LinkGroup", r.linkGroup, knownFaces);
    io.object(self, r.detail, clothesDetail);
};

constexpr auto workPants = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.flag("Weared", r.weared);
    io.words("MultiType", r.multiType, PantsNames);
};

constexpr auto protectiveHelmet = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.flag("Weared", r.weared);
};

constexpr auto noHat = [](auto& io, auto& r) {
    io.flag("Enable", r.enable);
    io.num("TypeLegal", r.typeLegal);
    io.text("Type", r.type, Empty::left);
    io.num("MinDuration", r.minDuration);
    io.num("ReportInterval", r.reportInterval);
    io.num("Sensitivity", r.sensitivity);
    io.num("AlarmType", r.alarmType);
    io.num("AlarmOrder", r.alarmOrder);
    io.num("AlarmOriented", r.alarmOriented);
};

constexpr auto clothes = [](auto& io, auto& r) {
    io.object("Helmet", r.helmet, helmet);
    io.object("WorkClothes", r.workClothes, workClothes);
    io.object("WorkVest", r.workVest, garment<ClothesColorNames>);
    io.object("WorkPants", r.workPants, workPants);
    io.object("Prohelmet", r.prohelmet, protectiveHelmet);
    io.object("NoHat", r.noHat, noHat);
    io.num("Sensitivity", r.sensitivity);
    io.num("AlarmTime", r.alarmTime);
    io.num("AlarmRepeatTime", r.alarmRepeatTime);
};

constexpr auto staff = [](auto& io, auto& r) {
    io.inside("WorkClothesDescription", [&](auto& worn) {
        worn.object("Helmet", r.helmet, garment<StaffColorNames>);
        worn.object("WorkClothes", r.workClothes, garment<StaffColorNames>);
        worn.object("WorkVest", r.workVest, garment<StaffColorNames>);
    });
    io.num("TriggerNum", r.triggerNum);
    io.num("ConditionExpr", r.conditionExpr);
    io.num("StatInterval", r.statInterval);
    io.num("Sensitivity", r.sensitivity);
    io.num("AlarmTime", r.alarmTime);
    io.num("AlarmRepeatTime", r.alarmRepeatTime);
};

} // namespace

void WorkClothesDetection::write(const Writer& io) const {
    io.points("DetectRegion", detectRegion, Empty::left);
    io.list("WorkClothesDescription", workClothesDescription, clothes);
    io.words("RuleType", ruleType, ClothesRuleNames);
    io.word("TriggerMode", triggerMode, ClothesTriggerNames);
}

void WorkStatDetection::write(const Writer& io) const {
    io.list("WorkStatDescription", workStatDescription, staff);
    io.points("DetectRegion", detectRegion, Empty::left);
    io.words("RuleType", ruleType, StaffRuleNames);
}

void SmartKitchenClothesDetection::write(const Writer& io) const {
    io.num("MaskEnable", maskEnable);
    io.num("ChefHatEnable", chefHatEnable);
    io.num("ChefClothesEnable", chefClothesEnable);
    io.words("ChefClothesColors", chefClothesColors, ChefColorNames);
    io.num("ReportInterval", reportInterval);
}

} // namespace devcodec::rules
