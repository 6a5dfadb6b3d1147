// The layout of a split screen and the streams that its windows show, for descriptions of members.
#pragma once

#include "protocol/convert/member.h"
#include "protocol/names/split_mode.h"
#include "protocol/names/split_words.h"
#include "utils/json/document.h"

namespace devcodec {

inline constexpr Both splitMode{[](json::Value word, auto& mode) {
                                    mode = static_cast<std::remove_reference_t<decltype(mode)>>(
                                        SplitModeFromText(word.str()));
                                },
                                [](json::Builder to, const auto& mode) {
                                    to = std::string_view(SplitModeToText(static_cast<std::int32_t>(mode)));
                                }};

// What isn't a text leaves the field as it is.
inline constexpr Both streamType{[](json::Value word, auto& stream) {
                                     if (word.isString()) stream = StreamTypeFromText(word.str());
                                 },
                                 [](json::Builder to, const auto& stream) { to = StreamTypeToText(stream); }};

} // namespace devcodec
