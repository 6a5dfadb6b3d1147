// Bicycles, motorcycles and tricycles with their riders, and the short form of a face's attributes.
//
// Every record must arrive zeroed, as the heap hands it out.
#pragma once

#include "utils/json/value.h"

#include <devcodec/non_motor.h>

#include <string_view>

namespace devcodec {

// The colours of vehicles and of what their riders wear. Those of other people are HumanColorNames.
inline constexpr std::string_view ObjectColorNames[] = {
    "",       "White",          "Orange",     "Pink",        "Black",       "Red",      "Yellow",
    "Gray",   "Blue",           "Green",      "Purple",      "Brown",       "Silver",   "Darkviolet",
    "Maroon", "Dimgray",        "Whitesmoke", "Darkorange",  "Mistyrose",   "Tomato",   "Olive",
    "Gold",   "Darkolivegreen", "Chartreuse", "Greenyellow", "Forestgreen", "Seagreen", "Deepskyblue",
    "Cyan",   "Other",          "",           "Fuchsia",     "Lime",        "Navy",     "Teal",
    "Aqua",   "Orangered"};
static_assert(std::size(ObjectColorNames) == 37);

// Persons in papers and databases, riders, and faces in the short form. Others have HumanSexNames and
// FaceFeatureNames.
inline constexpr std::string_view SexNames[] = {"", "Male", "Female"};
inline constexpr std::string_view EmotionNames[] = {"",        "Normal",   "Smile",    "Anger",   "Sadness",
                                                    "Disgust", "Fear",     "Surprise", "Neutral", "Laugh",
                                                    "Happy",   "Confused", "Scream",   "Calmness"};

void ParseNonMotorObject(json::Value object, NonMotorObject& record) noexcept;

// Leaves the record alone when there are no attributes.
void ParseFaceAttributesLite(json::Value attributes, FaceAttributesLite& record) noexcept;

// Where the features of a face, a body or a vehicle lie in the event's binary data.
void ParseFeatureVector(json::Value vector, FeatureVectorInfo& record) noexcept;

// The number of a version of the analysis, such as "1003001001001"; 0 for an unknown one.
std::uint32_t ParseFeatureVersion(json::Value version) noexcept;

} // namespace devcodec
