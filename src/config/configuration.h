// What a configuration is: a name, a record that converts both ways, and the habits of its device texts.
//
// A family of configurations is a file that ends with its rows:
//
//     const Configuration ntp[] = {
//         {"NTP", codec<CFG_NTP_INFO>(ntpMembers), {.noTable = NoTable::refused}, {.root = Root::one}},
//     };
//     const Family deviceTime = {ntp};
//
// and catalogue.cpp lists the families. Everything around a record (sizes, "result", the shape of "table",
// clearing, the returned size, how the text is copied out) is the two drivers' work over the row's choices.
#pragma once

#include "protocol/convert/members.h"
#include "utils/versions.h"

#include <cstdint>
#include <span>

namespace devcodec::config {

// One record of a configuration: its size and how it is read and written.
//
// Records that exist in several versions begin with dwSize and have a list of their fields
// (utils/versions.h); the drivers then convert a record of the library's version and move it to or from the
// caller's.
struct Codec {
    std::uint32_t size = 0;
    void (*read)(json::Value from, void* record, const Origin& origin) = nullptr;
    void (*write)(const void* record, json::Builder to) = nullptr; // null: the configuration is only read
    versions::Layout layout = {};                                  // empty: there is but one version
};

// From a description of members (see members.h).
template <class Record, Missing missing = Missing::kept, class Members>
constexpr Codec readOnly(Members) {
    return {.size = sizeof(Record),
            .read =
                [](json::Value from, void* record, const Origin& origin) {
                    Reader io(from, missing, origin);
                    Members{}(io, *static_cast<Record*>(record));
                },
            .layout = versions::layoutOf<Record>};
}
template <class Record, class Members>
constexpr Codec writeOnly(Members) {
    return {.size = sizeof(Record),
            .write =
                [](const void* record, json::Builder to) {
                    Writer io(to);
                    Members{}(io, *static_cast<const Record*>(record));
                },
            .layout = versions::layoutOf<Record>};
}
template <class Record, Missing missing = Missing::kept, class Members>
constexpr Codec codec(Members members) {
    Codec both = readOnly<Record, missing>(members);
    both.write = writeOnly<Record>(members).write;
    return both;
}

enum class Clear {
    all,   // the whole output
    first, // its first record
    nothing
};

enum class Result { // the reply's "result"
    required,       // must convert to true
    notFalse,       // may be missing, but not false
    ignored
};

enum class NoTable { // the table is missing or null
    refused,
    refusedAsEmpty, // the same, with a returned size of 0
    noRecord,       // a success without records
    emptyRecord     // read as a record without members
};

enum class Records {
    one,     // the table is one record, whatever its type
    perItem, // an array holds one record an item, anything else is one record
    objects, // like perItem, but only an object or an array of them is a table; other types are refused
    nested   // an array of records, told by how deep arrays are nested in it (see Reading::depth)
};

// The records stand at the root, in a member of the configuration's name.
inline constexpr const char* ownName = nullptr;

struct Reading {
    Clear clear = Clear::all;
    Result result = Result::required;
    const char* source = "table"; // the member of "params" that holds the records; see ownName
    NoTable noTable = NoTable::refused;
    Records records = Records::one;
    int depth = 0;               // Records::nested: levels of arrays in one record
    bool addsToReturned = false; // the returned size is added to what the caller has there
};

enum class Root {
    one,       // the first record is the text's root
    perRecord, // one record is the root, several are an array
    perSize,   // like perRecord, but one record in a larger input is an array too
    array      // always an array
};

enum class TooSmall { // the input is smaller than a record
    refused,
    null // "null" is written
};

struct Writing {
    Root root = Root::one;
    TooSmall tooSmall = TooSmall::refused;
    bool underOwnName = false; // the root is an object, and all this its member of the configuration's name
};

// The habits of many tables that are read over what the caller has there, ...
constexpr Reading tableOver(Records records) {
    return {.clear = Clear::nothing, .noTable = NoTable::noRecord, .records = records};
}
// ... and those that most of the newer configurations share.
constexpr Reading tableOf(Records records, int depth = 0) {
    return {.noTable = NoTable::noRecord, .records = records, .depth = depth, .addsToReturned = true};
}
constexpr Writing rootOf(Root root) { return {.root = root, .tooSmall = TooSmall::null}; }

struct Configuration;

// A configuration that fits no driver brings its own functions; they get the caller's arguments.
using ParseFunction = std::int32_t (*)(const Configuration&, const char* text, void* output,
                                       std::uint32_t size, std::uint32_t* returned);
using PackFunction = std::int32_t (*)(const Configuration&, const void* input, std::uint32_t inputSize,
                                      char* text, std::uint32_t size);

std::int32_t parseRecords(const Configuration&, const char* text, void* output, std::uint32_t size,
                          std::uint32_t* returned);
std::int32_t packRecords(const Configuration&, const void* input, std::uint32_t inputSize, char* text,
                         std::uint32_t size);

struct Configuration {
    std::string_view name;
    Codec record = {};
    Reading reading = {};
    Writing writing = {};
    ParseFunction parse = parseRecords;
    PackFunction pack = packRecords;
};

struct Family {
    std::span<const Configuration> configurations;
};

// Two steps of the drivers, for configurations that bring their own functions.

// Reads a reply and applies the rule for its "result"; not valid() when it is to be refused.
json::Document readReply(const char* text, Result result);

// Copies a value's compact text out and gives 1 when it fits, else 0 and an empty text. The text ends with a
// NUL; in a buffer that is just as long as the text, its line feed gives way to it.
std::int32_t writeOut(json::Value root, char* text, std::uint32_t size);

// The configuration of a name; ASCII letters match in either case. Null for an unknown name.
const Configuration* find(std::string_view name);

} // namespace devcodec::config
