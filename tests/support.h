// What tests of configurations share: calling the library as an application does.
#pragma once

#include "utils/json/document.h"

#include <devcodec/devcodec.h>

#include <cstring>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <memory>
#include <string>
#include <vector>

namespace devcodec::test {

// A device's text in tests/data.
std::string deviceFile(const std::string& file);
inline json::Document deviceText(const std::string& file) {
    json::Document document = json::Document::read(deviceFile(file));
    EXPECT_TRUE(document.valid()) << file;
    return document;
}

// A device's reply around a table.
inline std::string reply(const std::string& table) {
    return R"({"result": true, "params": {"table": )" + table + "}}";
}

// A zeroed record on the heap; many are far too large for the stack.
template <class Record>
std::unique_ptr<Record> record() {
    return std::make_unique<Record>();
}

// Reads one record of a configuration and expects that it succeeds and tells its size. Before, the record may
// be filled with something else.
template <class Record>
std::unique_ptr<Record> parse(const char* name, const std::string& table, char before = '\0') {
    auto read = record<Record>();
    std::memset(read.get(), before, sizeof(Record));
    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData(name, reply(table).c_str(), read.get(), sizeof(Record), &returned), 1) << name;
    EXPECT_EQ(returned, sizeof(Record)) << name;
    return read;
}

// Reads what a device tells about itself, in another member than "table", and expects that a refusal isn't
// taken.
template <class Record>
Record told(const char* name, const char* member, const std::string& value) {
    Record record;
    std::memset(&record, 'x', sizeof record);
    const std::string text = R"({"result": true, "params": {")" + std::string(member) + "\": " + value + "}}";
    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData(name, text.c_str(), &record, sizeof record, &returned), 1) << name;
    EXPECT_EQ(returned, sizeof record);
    const std::string refused =
        R"({"result": false, "params": {")" + std::string(member) + "\": " + value + "}}";
    EXPECT_EQ(CLIENT_ParseData(name, refused.c_str(), &record, sizeof record, &returned), 0) << name;
    EXPECT_EQ(CLIENT_ParseData(name, text.c_str(), &record, sizeof record, &returned), 1) << name;
    return record;
}

// The text that a device receives for the records.
template <class Record>
std::string pack(const char* name, const Record* records, std::size_t count = 1) {
    std::vector<char> text(1 << 22, 'x');
    EXPECT_EQ(CLIENT_PacketData(name, records, static_cast<std::uint32_t>(count * sizeof(Record)),
                                text.data(), static_cast<std::uint32_t>(text.size())),
              1)
        << name;
    return text.data();
}

// JSON texts compare by content, whatever their spaces and their order of members.
inline std::string normal(const std::string& text) {
    const json::Document document = json::Document::read(text);
    EXPECT_TRUE(document.valid()) << text;
    return json::write(document.root());
}

// What was read and is written back is the device's own table: no setting is lost on the way.
template <class Record>
void expectRoundTrip(const char* name, const std::string& table, char before = '\0') {
    const auto read = parse<Record>(name, table, before);
    EXPECT_EQ(normal(pack(name, read.get())), normal(table)) << name;
}

// Records that hold what is left of another use.
template <class Record>
std::vector<Record> usedRecords(std::size_t count = 1) {
    std::vector<Record> records(count);
    std::memset(static_cast<void*>(records.data()), 'x', count * sizeof(Record));
    if constexpr (requires(Record r) { r.dwSize; })
        for (Record& r : records) r.dwSize = sizeof r;
    return records;
}

// The tables of several devices, read one after the other into the same records: each comes back as it was
// sent, and nothing of what the records held before.
template <class Record>
void expectRoundTrips(const char* name, const std::vector<std::string>& tables,
                      std::vector<Record> records = usedRecords<Record>()) {
    for (const std::string& table : tables) {
        std::uint32_t returned = 0;
        ASSERT_EQ(CLIENT_ParseData(name, reply(table).c_str(), records.data(),
                                   static_cast<std::uint32_t>(records.size() * sizeof(Record)), &returned),
                  1)
            << name << table;
        EXPECT_EQ(normal(pack(name, records.data(), returned / sizeof(Record))), normal(table)) << name;
    }
}

} // namespace devcodec::test
