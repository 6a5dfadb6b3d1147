// The ground and what covers it: bare land, green belts, crops, and maps of all that lies there.

#include "protocol/event/blocks.h"

#include <devcodec/event/land.h>

#include <algorithm>

namespace devcodec {

namespace {

// clang-format off
constexpr std::string_view cropNames[] = {
    "Unknown", "Rice", "Wheat", "Corn", "Rape", "Potato", "Soybean", "Peanut", "Sesame", "Sugarcane", "Beet",
    "Cotton", "Vegetable", "Radish", "Pea", "Lettuce", "Weed", "Wasteland", "Other"};
// The place of a word is the value stored: Unknown is 0, Growing 1 and YellowRipening 21. The
// assertion below catches a word added or dropped in either table, but not two that are swapped,
// so keep the order.
constexpr std::string_view growthNames[] = {
    "Unknown", "Growing", "Maturity", "Seeding", "Emergence", "GrainFilling", "Podding", "Flowering",
    "PhysiologicalMaturity", "Silking", "Milk", "Filling", "Jointing", "Trumpet", "Dough", "Tasseling",
    "Booting", "Heading", "Tillering", "Regreening", "FullHeading", "YellowRipening"};
// clang-format on
static_assert(std::size(cropNames) == 19 && std::size(growthNames) == 22);

// The scene image is stored as a bare offset and length, while the original image has a record of
// its own that ParseImageInfo fills.
void fillBareLand(EventContext& ctx, json::Value data, DEV_EVENT_BARELAND_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.nUTC = data["UTC"];
    e.nRatio = data["Ratio"];
    e.nSceneImageOffset = data["SceneImage"]["Offset"];
    e.nSceneImageLength = data["SceneImage"]["Length"];
    ParseImageInfo(data["OriginalImage"], e.stuOriginalImage);
}

void fillGreenBelt(EventContext& ctx, json::Value data, DEV_EVENT_GREEN_BELT_INFO& e) {
    readUsual(ctx, data, e);
    e.nRatio = data["Ratio"];
}

// Both words go through the tables above and are stored as numbers, so a CropType of Wheat becomes
// 2.
void fillCrop(EventContext& ctx, json::Value data, DEV_EVENT_CROP_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emCropType = TextToEnum(data["CropType"], cropNames);
    e.emCropGrowthAttitude = TextToEnum(data["CropGrowthAttitude"], growthNames);
}

// Reads one element; readList takes the function as a template argument and applies it along the
// list. Offset and length sit one level deeper than the rest, under Data.
void readMask(json::Value mask, GroundMask& r) noexcept {
    r.nWidth = mask["Width"];
    r.nHeight = mask["Height"];
    r.nDepth = mask["Depth"];
    r.nStride = mask["Stride"];
    r.nDataOffset = mask["Data"]["Offset"];
    r.nDataLength = mask["Data"]["Length"];
    r.nRegionID = mask["RegionID"];
}

void readMapping(json::Value mapping, GroundMapping& r) noexcept {
    r.nPixelValue = mapping["PixelValue"];
    r.nCoarseType = mapping["CoarseType"];
    r.nSubType = mapping["SubType"];
}

// The lists and their counts are read separately. readList fills the arrays and its return value
// is not used; the counts are the ones the device states.
void fillGround(EventContext& ctx, json::Value data, DEV_EVENT_GROUND_THING_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    readList<readMask>(data["MaskInfo"], ctx.heap, e.stuMasks);
    readList<readMapping>(data["MapInfo"], ctx.heap, e.stuMappings);
    // Clamped to the array, so a loop up to nMaskNum stays inside stuMasks: a MaskNum of -1
    // becomes 0, and one above the capacity becomes the capacity. The same holds for the mappings
    // below.
    e.nMaskNum = std::clamp<std::int32_t>(data["MaskNum"], 0, std::size(e.stuMasks));
    e.nMappingNum = std::clamp<std::int32_t>(data["MapInfoNum"], 0, std::size(e.stuMappings));
}

const EventRow rows[] = {
    event<fillBareLand>("BarelandDetection"),
    event<fillGreenBelt>("GreenBelt"),
    event<fillCrop>("CropDetection"),
    event<fillGround>("GroundThingDetection"),
};

} // namespace

// The rows stay private to this file; the family is the one name that it offers to others.
extern const EventFamily land = {rows};

} // namespace devcodec
