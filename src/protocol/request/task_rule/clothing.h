// Rules about what people wear at work, and whether enough of them are there.
#pragma once

#include "protocol/convert/human.h"
#include "protocol/convert/rule_words.h"
#include "protocol/request/task_rule/linkage.h"
#include "protocol/request/task_rule/rule.h"

namespace devcodec::rules {

inline constexpr std::string_view ClothesRuleNames[] = {
    "", "Helmet", "WorkClothes", "WorkPants", "ProtectiveSuit", "Prohelmet", "FireProofClothes", "NoHat"};
inline constexpr std::string_view ClothesTriggerNames[] = {"", "TypeDetect", "CompareDetect"};
inline constexpr std::string_view SleeveNames[] = {"", "LongSleeve", "ShortSleeve"};
inline constexpr std::string_view PantsNames[] = {"", "LongPants", "ShortPants"};
inline constexpr std::string_view TextureNames[] = {"",       "Checked", "Floral", "Pure",
                                                    "Stripe", "Design",  "Joint"};

// The colours that clothes are told apart by are the first of HumanColorNames.
inline constexpr Names ClothesColorNames = Names(HumanColorNames).first(31);
inline constexpr Names StaffColorNames = Names(HumanColorNames).first(12);

struct Garment {
    bool enable = false;
    bool weared = false;
    bool detectColor = false;
    std::int32_t color = 0;
};

struct HelmetColors {
    bool detectMultiColor = false;
    std::vector<std::int32_t> multiColor; // of ClothesColorNames
};
struct Helmet : Garment {
    std::optional<HelmetColors> colors;
};

struct ClothesDetail {
    std::uint32_t colorLegal = 0;
    bool detectMultiColor = false;
    std::vector<std::int32_t> multiColor; // of ClothesColorNames
    std::uint32_t typeLegal = 0;
    std::vector<std::int32_t> multiType; // of SleeveNames
    std::uint32_t textureLegal = 0;
    std::vector<std::int32_t> texture; // of TextureNames
};
struct WorkClothes : Garment {
    std::vector<LinkGroup> linkGroup;
    std::optional<ClothesDetail> detail;
};

struct WorkPants {
    bool enable = false;
    bool weared = false;
    std::vector<std::int32_t> multiType; // of PantsNames
};

struct ProtectiveHelmet {
    bool enable = false;
    bool weared = false;
};

struct NoHat {
    bool enable = false;
    std::optional<std::uint32_t> typeLegal;
    std::string type;
    std::uint32_t minDuration = 0;
    std::uint32_t reportInterval = 0;
    std::uint32_t sensitivity = 0;
    std::optional<std::uint32_t> alarmType;
    std::uint32_t alarmOrder = 0;
    std::optional<std::uint32_t> alarmOriented;
};

// What people must wear; the device looks at the garments that are there.
struct ClothesDescription {
    std::optional<Helmet> helmet;
    std::optional<WorkClothes> workClothes;
    std::optional<Garment> workVest;
    std::optional<WorkPants> workPants;
    std::optional<ProtectiveHelmet> prohelmet;
    std::optional<NoHat> noHat;
    std::uint32_t sensitivity = 0;
    std::uint32_t alarmTime = 0;
    std::uint32_t alarmRepeatTime = 0;
};

struct WorkClothesDetection : RuleOf<"WorkClothesDetection"> {
    std::vector<IntPoint> detectRegion;
    std::vector<ClothesDescription> workClothesDescription;
    std::vector<std::int32_t> ruleType; // of ClothesRuleNames
    std::int32_t triggerMode = 0;       // of ClothesTriggerNames

    void write(const Writer& io) const override;
};

// Who counts as staff, by their clothes, and how many must be there. Colours are of StaffColorNames.
struct StaffDescription {
    Garment helmet;
    Garment workClothes;
    Garment workVest;
    std::uint32_t triggerNum = 0;
    std::int32_t conditionExpr = 0;
    std::uint32_t statInterval = 0;
    std::uint32_t sensitivity = 0;
    std::uint32_t alarmTime = 0;
    std::uint32_t alarmRepeatTime = 0;
};

struct WorkStatDetection : RuleOf<"WorkStatDetection"> {
    std::vector<StaffDescription> workStatDescription;
    std::vector<IntPoint> detectRegion;
    std::vector<std::int32_t> ruleType; // of StaffRuleNames

    void write(const Writer& io) const override;
};

struct SmartKitchenClothesDetection : RuleOf<"SmartKitchenClothesDetection"> {
    std::int32_t maskEnable = 0;
    std::int32_t chefHatEnable = 0;
    std::int32_t chefClothesEnable = 0;
    std::vector<std::int32_t> chefClothesColors; // of ChefColorNames
    std::int32_t reportInterval = 0;

    void write(const Writer& io) const override;
};

} // namespace devcodec::rules
