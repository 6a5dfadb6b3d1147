// People with their clothes, bodies and faces. Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/heap.h"
#include "utils/json/value.h"

#include <devcodec/human.h>

#include <string_view>

namespace devcodec {

// Their words, which are taken as they are written. The first is what a device didn't say.
inline constexpr std::string_view HumanSexNames[] = {"", "Man", "Woman"};
inline constexpr std::string_view FaceFeatureNames[] = {
    "",        "WearGlasses", "Smile",     "Anger", "Sadness",  "Disgust", "Fear",       "Surprise",
    "Neutral", "Laugh",       "NoGlasses", "Happy", "Confused", "Scream",  "SunGlasses", "Calmness"};
inline constexpr std::string_view HumanColorNames[] = {
    "",           "White",       "Orange",      "Pink",       "Black",       "Red",
    "Yellow",     "Gray",        "Blue",        "Green",      "Purple",      "Brown",
    "Darkorange", "Other",       "Silver",      "Darkviolet", "Maroon",      "Dimgray",
    "Whitesmoke", "Mistyrose",   "Tomato",      "Olive",      "Gold",        "Darkolivegreen",
    "Chartreuse", "Greenyellow", "Forestgreen", "Seagreen",   "Deepskyblue", "Cyan",
    "Lightgreen", "Fuchsia",     "Lime",        "Navy",       "Teal",        "Aqua",
    "Orangered"};
static_assert(std::size(HumanColorNames) == 37);
// clang-format off
inline constexpr std::string_view AttitudeNames[] = {
    "", "OneHand", "Akimbo", "HandSonHead", "HandSonChest", "HitWall", "Bend", "Sitting", "Standing", "SitDown",
    "StandUp", "OnTable", "LookBack", "Delivery", "GazeAround", "HandDownPeep", "PickUp", "HandUp", "Write",
    "WaveHand", "HandPoseOk", "Victory", "Good", "Help", "TouchCulturalRelic", "GeneralAction", "InspectArms"};
// clang-format on
static_assert(std::size(AttitudeNames) == 27);

// Leaves the record alone when there are no attributes. Some records hold ParseFaceAttributesLite's short
// form.
void ParseFaceAttributes(json::Value attributes, FaceAttributesInfo& record) noexcept;

// The face of an event that recognised it. The second record, in the heap, is there for every face.
void ParseFaceDataEx(json::Value face, Heap& heap, FaceDataInfo& record) noexcept;

// The two records of one "HumanAttributes".
void ParseHumanAttributes(json::Value attributes, HumanAttributesInfo& record) noexcept;
void ParseHumanAttributesEx(json::Value attributes, HumanAttributesInfoEx& record) noexcept;

// An item of "Humans", whose attributes are in the heap. Leaves the record alone when there is no item.
void ParseHumanWithAttributes(json::Value item, Heap& heap, HumanWithAttributes& record) noexcept;

// The attributes of events that find a face together with its body. They leave the record alone when there
// are none.
void ParseFaceBodyFaceAttributes(json::Value attributes, FaceBodyFaceAttributes& record) noexcept;
void ParseFaceBodyHumanAttributes(json::Value attributes, FaceBodyHumanAttributes& record) noexcept;

} // namespace devcodec
