// Messages on the LED displays of cabins: "params" that the layer above the library sends.
#pragma once

#include "protocol/convert/members.h"

#include <devcodec/common.h>

#include <string>
#include <vector>

namespace devcodec {

struct LedContent {
    std::int32_t command = 0;
    std::int32_t messageID = 0;
    std::int32_t effect = 0;
    std::int32_t speed = 0;
    std::int32_t duration = 0;
    std::string text;
};
inline constexpr auto ledContent = [](auto& io, auto& r) {
    io.inside("content", [&](auto& content) {
        content.num("Cmd", r.command);
        content.num("MsgId", r.messageID);
        content.num("Effect", r.effect);
        content.num("Speed", r.speed);
        content.num("Duration", r.duration);
        content.text("Text", r.text);
    });
};

// When a message is shown. Sections that aren't enabled are not sent.
struct LedSchedule {
    std::int32_t index = 0;
    std::vector<TimeSection> sections;
};
void PacketLedSchedule(json::Builder params, const LedSchedule& schedule);
// False at a section that can't be read; those before it are there.
bool ParseLedSections(json::Value params, std::vector<TimeSection>& sections);

inline constexpr auto ledIndex = [](auto& io, auto& index) { io.num("index", index); };
inline constexpr auto ledMessageID = [](auto& io, auto& messageID) { io.num("msgId", messageID); };
inline constexpr auto ledEncoding = [](auto& io, auto& encoding) { io.num("CharacterEncoding", encoding); };

// Actions 1 to 8 are the device's 0 to 7, and 9 is its 255. Another one isn't written.
void PacketLedAction(json::Builder params, std::int32_t action);

} // namespace devcodec
