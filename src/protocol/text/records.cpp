#include "protocol/text/records.h"

#include "protocol/text/fields.h"

namespace devcodec {

namespace {

constexpr std::size_t cut = SIZE_MAX; // a text that is too long for its field is no fault

constexpr auto colonRecord = [](auto& io, auto& r) {
    io.flag(r.bEnable);
    io.number(r.nNumber1);
    io.bytes(r.szText2);
    io.number(r.nNumber3);
    io.number(r.nNumber4);
    io.bytes(r.szText5);
    io.bytes(r.szText6);
    io.skip();
    io.skip();
    io.bytes(r.szText9, cut);
};

constexpr std::string_view priorities[] = {"ImgQlty-First", "Fluency-First", "Auto"};

constexpr std::string_view defaultWords[] = {"Manual", "Default"};

constexpr auto textEntry = [](auto& io, auto& e, auto known) {
    io.number(e.nID);
    io.flag(e.bEnable);
    io.bytes(e.szText2);
    io.bytes(e.szText3);
    io.number(e.nNumber4);
    io.text(e.szText5);
    io.text(e.szText6);
    io.bytes(e.szText7);
    io.bytes(e.szText8, cut);
    if (known(TEXT_ENTRY_NUMBER9)) io.number(e.nNumber9);
    if (known(TEXT_ENTRY_TEXT10)) io.bytes(e.szText10, cut);
    if (known(TEXT_ENTRY_TEXT12)) {
        io.word(e.bDefault, defaultWords);
        io.bytes(e.szText12, cut);
    }
};

} // namespace

bool ParseColonRecord(std::string_view text, ColonRecord& record) {
    constexpr std::size_t complete = 10;
    FieldReader fields(text, "::");
    if (fields.size() == 0 || fields.size() > complete) return false;
    if (fields.size() < complete) fields.dropLast();
    colonRecord(fields, record);
    return fields.valid();
}

std::optional<std::string> PacketColonRecord(const ColonRecord& record) {
    FieldWriter fields("::");
    colonRecord(fields, record);
    return std::move(fields).finish();
}

bool ParseStreamPriorityText(std::string_view text, StreamPriorityRecord& record) {
    FieldReader fields(text, "::");
    if (fields.size() > 1) {
        fields.flag(record.bEnable);
        fields.word(record.emPriority, priorities);
    }
    return fields.size() != 0;
}

std::string PacketStreamPriorityText(const StreamPriorityRecord& record) {
    FieldWriter fields("::");
    fields.flag(record.bEnable);
    fields.word(record.emPriority, priorities);
    return *std::move(fields).finish();
}

bool ParseEnableText(std::string_view text, EnableRecord& record) {
    FieldReader fields(text, "::");
    fields.flag(record.bEnable);
    return fields.size() != 0;
}

std::string PacketEnableText(const EnableRecord& record) { return record.bEnable ? "1" : "0"; }

bool ParseTextEntry(std::string_view text, TextEntry& entry, std::uint32_t& known) {
    FieldReader fields(text, "&&");
    const std::size_t sent = fields.size();
    if (sent == 0) return false;
    if (sent < 9 || sent == 12) fields.dropLast(); // the entry breaks off within it, or within its pair
    entry = {};
    textEntry(fields, entry, [&](TextEntryFields field) {
        if (fields.left() != 0) known |= field;
        return fields.left() != 0;
    });
    return fields.valid();
}

std::optional<std::string> PacketTextEntry(const TextEntry& entry, std::uint32_t known) {
    FieldWriter fields("&&");
    const std::uint32_t last = known & (TEXT_ENTRY_NUMBER9 | TEXT_ENTRY_TEXT10 | TEXT_ENTRY_TEXT12);
    textEntry(fields, entry, [last](TextEntryFields field) { return field <= last; });
    return std::move(fields).finish();
}

bool ParseTextEntryList(std::string_view text, TextEntryList& list, std::uint32_t& known) {
    versions::clear(list);
    const Tokens entries(text, "::", Blanks::keep);
    for (std::size_t i = 0; i < entries.size() && i < std::size(list.stuEntries); ++i) {
        if (!ParseTextEntry(entries[i], list.stuEntries[i], known)) return false;
        ++list.nCount;
    }
    return entries.size() != 0;
}

std::optional<std::string> PacketTextEntryList(const TextEntryList& list, std::uint32_t known) {
    constexpr std::size_t longest = 400; // of an entry
    FieldWriter entries("::");
    for (std::size_t i = 0; i < list.nCount && i < std::size(list.stuEntries); ++i) {
        const auto entry = PacketTextEntry(list.stuEntries[i], known);
        if (!entry || entry->size() > longest) return std::nullopt;
        entries.add(*entry);
    }
    return std::move(entries).finish();
}

} // namespace devcodec
