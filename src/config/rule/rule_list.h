// Lists of video-analyse rules: a device's JSON on one side, a RuleListBuffer of the caller on the other.
#pragma once

#include "config/rule/type.h"
#include "utils/json/document.h"

#include <devcodec/rule/list.h>

namespace devcodec::config {

inline constexpr std::size_t mostRules = 32; // that a list is read with

// The bytes that a buffer needs for a list; 0 when there are no rules.
std::uint32_t GetRuleBufferSize(json::Value list) noexcept;

// Reads a list into the buffer that the caller has set in it. Rules of types that the library doesn't know
// are left out. False, with the buffer as it was, when it is too small, or when this is no list of rules but
// the lists of several channels, one rule or a text.
//
// Rules of an event are read into fresh memory, which is all zero. Clearing it again would touch hundreds of
// megabytes for a text of one kilobyte.
bool PraseRuleInfo(json::Value list, RuleListBuffer& buffer, From from = From::configuration);

// Writes the rules of a buffer into an array. False when a record doesn't lie in the buffer, or when its type
// can't be written.
bool PacketRuleInfo(const RuleListBuffer& buffer, json::Builder list);

} // namespace devcodec::config
