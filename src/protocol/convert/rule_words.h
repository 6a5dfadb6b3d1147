// The words of video-analyse rules, which analyse settings and tasks know too.
#pragma once

#include "utils/json/document.h"
#include "utils/names.h"

#include <span>

namespace devcodec {

extern const Names AnalyseClassNames; // the scene that a rule belongs to
extern const Names RuleVehicleTypeNames;
extern const Names TriggerPositionNames; // which points of an object count

// A few words, held as one byte each. Reading takes them in any case, and passes over items that are null:
// these stand where writing met a byte without a word. It gives the number of bytes.
std::uint32_t ParseCodes(json::Value words, std::span<std::uint8_t> codes, Names names) noexcept;
void PacketCodes(json::Builder words, std::span<const std::uint8_t> codes, Names names);

} // namespace devcodec
