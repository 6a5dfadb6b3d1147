// What the records of a face share, read into the fields of their usual names. Every record must arrive
// zeroed.
#pragma once

#include "protocol/convert/human.h"
#include "protocol/convert/ranges.h"
#include "utils/json/value.h"
#include "utils/names.h"

#include <cstdint>
#include <iterator>

namespace devcodec {

// The state of an eye, a mouth, a mask or a beard: 0 to 2 become 1 to 3, and everything else 0.
inline std::uint32_t ParseFaceState(json::Value value) noexcept {
    const std::int32_t state = value;
    return value.present() && state >= 0 && state <= 2 ? static_cast<std::uint32_t>(state) + 1 : 0;
}

// Keeps what the face doesn't tell.
template <class Face>
void readFaceStates(json::Value face, Face& r) noexcept {
    const auto replace = [face](std::string_view name, std::uint32_t& state) {
        if (const json::Value value = face[name]; value.present()) state = ParseFaceState(value);
    };
    replace("Eye", r.emEye);
    replace("Mouth", r.emMouth);
    replace("Mask", r.emMask);
    replace("Beard", r.emBeard);
    if (const json::Value attractive = face["Attractive"]; attractive.present()) {
        const std::int32_t score = attractive;
        r.nAttractive = score >= 0 && score <= 100 ? score : -1;
    }
    if (const json::Value glass = face["Glass"]; glass.present())
        r.emGlass = GetJsonIntInRange(glass, 1, 4, 0);
}

template <class Face>
void readFace(json::Value face, Face& r) noexcept {
    const auto orUnknown = [](json::Value value) { return value.present() ? value.i32() : -1; };
    r.emSex = TextToEnum(face["Sex"], HumanSexNames);
    const json::Value age = face["Age"];
    r.nAge = age.isInteger() ? age.i32() : -1;
    const json::Value features = face["Feature"];
    r.nFeatureNum = features.isArray() ? features.size(std::size(r.emFeatures)) : 0;
    for (std::uint32_t i = 0; i < r.nFeatureNum; ++i)
        r.emFeatures[i] = TextToEnum(features[i], FaceFeatureNames);
    r.nAttractive = -1;
    readFaceStates(face, r);
    r.nFaceQuality = face["FaceQuality"];
    r.nFaceAlignScore = orUnknown(face["FaceAlignScore"]);
    r.nFaceClarity = orUnknown(face["FaceClarity"]);
}

// The face's temperature, which some cameras measure.
template <class Face>
void readFaceTemperature(json::Value face, Face& r) noexcept {
    r.bTemp = face["Temp"].present();
    r.dbTemp = face["Temp"];
    if (const json::Value unit = face["TempUnit"]; unit.present())
        r.emTempUnit = GetJsonIntInRange(unit, 0, 2, -1);
    r.bIsOverTemp = face["IsOverTemp"].flag();
    r.bIsUnderTemp = face["IsUnderTemp"].flag();
}

} // namespace devcodec
