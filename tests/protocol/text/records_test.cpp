/*
 * Parses and packs texts whose fields are joined by "::" or "&&". Packing refuses a text that
 * holds a separator, or would form one with what follows it, because parsing would then split it
 * elsewhere. Parsing accepts a text that stops early but does not take the field in which it
 * breaks off.
 */
#include "protocol/text/records.h"
#include "utils/text.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(TextRecords, ColonRecordsComeAndGo) {
    // Ten fields counted from 0: f is field 6, two empty ones follow, and g is field 9, the last.
    const std::string text = "1::5::b::3::4::e::f::::::g";
    ColonRecord record{};
    EXPECT_TRUE(ParseColonRecord(text, record));
    EXPECT_EQ(record.nNumber1, 5U);
    EXPECT_STREQ(record.szText6, "f");
    EXPECT_STREQ(record.szText9, "g");
    EXPECT_EQ(PacketColonRecord(record), text);

    EXPECT_FALSE(ParseColonRecord("", record));
    // An eleventh field is an error, and so are 16 characters for szText2.
    EXPECT_FALSE(ParseColonRecord(text + "::h", record));
    EXPECT_FALSE(ParseColonRecord("1::5::" + std::string(16, 'b') + "::3", record));
    // The text ends within field 2, so "brok" may be part of something longer and is not taken.
    // szText2 keeps the b from before, while the number in front of it is new.
    EXPECT_TRUE(ParseColonRecord("0::6::brok", record));
    EXPECT_EQ(record.nNumber1, 6U);
    EXPECT_STREQ(record.szText2, "b");
}

// Else a text would set the fields behind it.
TEST(TextRecords, RefuseSeparatorsInTexts) {
    ColonRecord record{};
    // A colon at the end would join the separator: "b:" would go out as "b:::", which splits right
    // after b. A colon in front does no harm, since the split comes at the first pair.
    const std::pair<const char*, bool> cases[] = {{"b", true},     {":b", true},  {"a:b", true},
                                                  {"a::b", false}, {"b:", false}, {"b::", false}};
    for (const auto& [text, sent] : cases) {
        text::copy(text, record.szText2);
        const auto written = PacketColonRecord(record);
        EXPECT_EQ(written.has_value(), sent) << text;
        ColonRecord read{};
        if (written && ParseColonRecord(*written, read)) {
            EXPECT_STREQ(read.szText2, text);
        }
    }

    TextEntryList list{sizeof list, 2, {}};
    // "&&" follows this field, so "a:" is harmless while "a&" would give "a&&&". "a::b" would end
    // the entry in the middle.
    for (const auto& [text, sent] :
         {std::pair("a:", true), {"a&b", true}, {"a&&b", false}, {"a&", false}, {"a::b", false}}) {
        text::copy(text, list.stuEntries[0].szText7);
        EXPECT_EQ(PacketTextEntryList(list, 0).has_value(), sent) << text;
    }
    text::copy("", list.stuEntries[0].szText7);
    text::copy("a:", list.stuEntries[0].szText8); // the end of the entry
    EXPECT_FALSE(PacketTextEntryList(list, 0));
    // With field 9 written, szText8 is followed by "&&" and no longer by "::".
    EXPECT_TRUE(PacketTextEntryList(list, TEXT_ENTRY_NUMBER9));
}

TEST(TextRecords, ShortSettings) {
    // Starts with another priority than the text has, so "auto" must really be read, although it
    // is in lower case.
    StreamPriorityRecord priority{0, 0, STREAM_PRIORITY_FLUENCY};
    EXPECT_TRUE(ParseStreamPriorityText("1::auto", priority));
    EXPECT_EQ(priority.bEnable, 1U);
    EXPECT_EQ(priority.emPriority, STREAM_PRIORITY_AUTO);
    EXPECT_TRUE(ParseStreamPriorityText("0::Best", priority));
    EXPECT_EQ(PacketStreamPriorityText(priority), "0::Auto");
    // A number outside the known priorities is still written, as this name.
    priority.emPriority = 7;
    EXPECT_EQ(PacketStreamPriorityText(priority), "0::ImgQlty-First");
    // The lone 1 breaks off in the first field and is not taken, so bEnable stays 0.
    EXPECT_TRUE(ParseStreamPriorityText("1", priority));
    EXPECT_EQ(priority.bEnable, 0U);

    EnableRecord enable{};
    EXPECT_TRUE(ParseEnableText("5::more", enable));
    EXPECT_EQ(PacketEnableText(enable), "1");
    EXPECT_FALSE(ParseEnableText("", enable));
}

TEST(TextRecords, EntriesHaveTheFieldsThatTheDeviceKnows) {
    const std::string nine = "1&&1&&b&&c&&4&&e&&f&&g&&h";
    const std::pair<std::string, std::uint32_t> cases[] = {
        {nine, 0},
        {nine + "&&9", TEXT_ENTRY_NUMBER9},
        {nine + "&&9&&j", TEXT_ENTRY_NUMBER9 | TEXT_ENTRY_TEXT10},
        {nine + "&&9&&j&&Default&&l", TEXT_ENTRY_NUMBER9 | TEXT_ENTRY_TEXT10 | TEXT_ENTRY_TEXT12},
    };
    for (const auto& [text, fields] : cases) {
        // known tells which optional fields the text had. Handed to the packer, it gives the same
        // fields back.
        TextEntryList list;
        std::uint32_t known = 0;
        ASSERT_TRUE(ParseTextEntryList(text + "::" + text, list, known)) << text;
        EXPECT_EQ(list.nCount, 2U);
        EXPECT_EQ(known, fields);
        EXPECT_EQ(PacketTextEntryList(list, known), text + "::" + text);
    }

    TextEntry entry{};
    std::uint32_t known = 0;
    // The text breaks off in field 11, so "Default" is not taken and bDefault stays 0.
    EXPECT_TRUE(ParseTextEntry(nine + "&&9&&j&&Default", entry, known));
    EXPECT_EQ(known, TEXT_ENTRY_NUMBER9 | TEXT_ENTRY_TEXT10);
    EXPECT_EQ(entry.bDefault, 0);
    // Asked for field 12 alone, the packer also writes 9 to 11 before it, with "Manual" for a
    // bDefault of 0.
    EXPECT_EQ(PacketTextEntry(entry, TEXT_ENTRY_TEXT12), nine + "&&9&&j&&Manual&&")
        << "each field has its place";
    EXPECT_TRUE(ParseTextEntry("1&&1&&brok", entry, known));
    // Unlike a ColonRecord, the entry keeps nothing of the text before, which had b here.
    EXPECT_STREQ(entry.szText2, "");
    EXPECT_FALSE(ParseTextEntry("1&&1&&" + std::string(32, 'b') + "&&c&&4", entry, known));
}

TEST(TextRecords, ListsHoldTenEntries) {
    std::string text = "0&&1&&b&&c&&4&&e&&f&&g&&h";
    for (char id = '1'; id <= '9'; ++id) text += std::string("::") + id + "&&0&&&&&&&&&&&&&&";
    TextEntryList list;
    std::uint32_t known = 0;
    // Entries beyond the tenth are left out without an error.
    EXPECT_TRUE(ParseTextEntryList(text + "::0::0", list, known));
    EXPECT_EQ(list.nCount, 10U);
    EXPECT_EQ(list.stuEntries[9].nID, 9U);
    EXPECT_FALSE(ParseTextEntryList("", list, known));
    // The failed parse has left no entries in the list.
    EXPECT_EQ(PacketTextEntryList(list, known), "");
}

} // namespace
