// Settings as short texts (protocol/text/fields.h). The records are in <devcodec/request/text_record.h>.
//
// Reading gives false for a text that is empty or malformed; what stands before the fault is in the record.
// Writing gives nothing when a text of the record has a separator in it.
#pragma once

#include "utils/versions.h"

#include <devcodec/request/text_record.h>

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace devcodec {

// "1::5::b::3::4::e::f::::::g". The last field of a text that breaks off isn't read.
bool ParseColonRecord(std::string_view text, ColonRecord& record);
std::optional<std::string> PacketColonRecord(const ColonRecord& record);

// "1::Fluency-First". An unknown word leaves the priority as it was.
bool ParseStreamPriorityText(std::string_view text, StreamPriorityRecord& record);
std::string PacketStreamPriorityText(const StreamPriorityRecord& record);

// "1"
bool ParseEnableText(std::string_view text, EnableRecord& record);
std::string PacketEnableText(const EnableRecord& record);

// Which of an entry's last fields the device knows. Each comes with those before it.
enum TextEntryFields : std::uint32_t {
    TEXT_ENTRY_NUMBER9 = 8,
    TEXT_ENTRY_TEXT10 = 16,
    TEXT_ENTRY_TEXT12 = 32, // and bDefault
};

// "1&&1&&a&&b&&..::2&&...": up to ten entries. Reading adds to `known` the last fields that came, writing
// sends those that are in it.
bool ParseTextEntryList(std::string_view text, TextEntryList& list, std::uint32_t& known);
std::optional<std::string> PacketTextEntryList(const TextEntryList& list, std::uint32_t known);

// One of them alone.
bool ParseTextEntry(std::string_view text, TextEntry& entry, std::uint32_t& known);
std::optional<std::string> PacketTextEntry(const TextEntry& entry, std::uint32_t known);

namespace versions {

inline constexpr Field textEntries[] = {u32, 10 * array(sizeof(TextEntry) / 4, u32)};
template <>
inline constexpr Layout layoutOf<TextEntryList> = textEntries;

} // namespace versions

} // namespace devcodec
