// The words of video-analyse rules, which analyse settings and tasks know too.
#pragma once

#include "utils/names.h"

namespace devcodec {

extern const Names AnalyseClassNames; // the scene that a rule belongs to
extern const Names RuleVehicleTypeNames;
extern const Names RuleFaceFeatureNames; // what is told of a face
extern const Names RuleFaceTypeNames;
extern const Names TriggerPositionNames; // which points of an object count

// What disturbs a picture.
inline constexpr std::string_view VideoAbnormalTypeNames[] = {
    "Loss",    "Cover",        "Frozen",         "Light",     "Dark",       "SceneChange", "Striation",
    "Noise",   "Unbalance",    "Blur",           "Contrast",  "Motion",     "Filckering",  "Color",
    "UnFocus", "OverExposure", "DramaticChange", "SnowNoise", "NoVideoData"};

// What is told of bicycles and motorcycles. Unlike most lists, this one begins with a word: 0 is a helmet.
// clang-format off
inline constexpr std::string_view NonMotorTraitNames[] = {
    "Helmet", "NumOfCycling", "NonMotorColor", "Sex", "Age", "Hat", "Bag", "CarrierBag", "Umbrella",
    "UpperBodyColor", "LowerBodyColor", "UpClothes", "DownClothes", "Category"};
// clang-format on

// Conveyor belts.
inline constexpr std::string_view ConveyorRuleTypeNames[] = {
    "", "FullLoad", "NonLoad", "RunOff", "Block", "Bulk", "CoalRatio", "Article", "SthToNth", "NthToSth"};
inline constexpr std::string_view ConveyorAlarmTypeNames[] = {"", "NonLoad", "RunOff", "Block", "Bulk"};
inline constexpr std::string_view ConveyorArticleNames[] = {"", "AnchorRod"};

// People at work.
inline constexpr std::string_view BeltWearTypeNames[] = {"", "Normal", "MissMain", "MissBackup",
                                                         "LowHanging"};
inline constexpr std::string_view StaffRuleNames[] = {"", "NoWorker", "SingleWorker", "NoWorkLeader"};
inline constexpr std::string_view ChefColorNames[] = {"", "Black", "White", "Red"};

// People and what they do.
inline constexpr std::string_view FightActionNames[] = {"", "DrasticMotion", "SingleFight", "MultiFight"};
inline constexpr std::string_view NumberStatTypeNames[] = {"Region", "Entrance"};
inline constexpr std::string_view ArticleActionNames[] = {"", "Left", "TakenAway"};
inline constexpr std::string_view FilterObjectNames[] = {"", "Human", "Vehicle", "NonMotor"};

// Crossing a line, the border of a region, or a fence.
inline constexpr std::string_view LineDirectionNames[] = {"LeftToRight", "RightToLeft", "Both"};
inline constexpr std::string_view BorderDirectionNames[] = {"Enter", "Leave", "Both"};
inline constexpr std::string_view BorderActionNames[] = {"Appear", "Disappear", "Inside", "Cross"};
inline constexpr std::string_view FenceDirectionNames[] = {"", "LeftToRight", "RightToLeft", "Both"};
inline constexpr std::string_view ObjectFilterNames[] = {"", "Human", "Vehicle"};

// The lines by which a scene is measured.
inline constexpr std::string_view CalibrateStaffTypeNames[] = {"", "Horizontal", "Vertical", "Any", "Cross"};

} // namespace devcodec
