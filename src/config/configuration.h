// What a configuration is: a name, a record that converts both ways, and the habits of its device texts.
//
// A family of configurations is a file that is called like its header and ends with its rows:
//
//     constexpr Configuration rows[] = {
//         {"NTP", codec<CFG_NTP_INFO>(ntp), {.noTable = NoTable::refused}, {.root = Root::one}},
//     };
//     extern const Family localesTables = {rows};
//
// and catalogue.cpp lists them. Everything around a record (sizes, "result", the shape of "table",
// clearing, the returned size, how the text is copied out) is the two drivers' work over the row's choices.
#pragma once

#include "protocol/convert/members.h"
#include "utils/versions.h"

#include <cstdint>
#include <span>
#include <string>

namespace devcodec::config {

// One record of a configuration: its size and how it is read and written. A description can refuse: the call
// then fails.
//
// Records that exist in several versions begin with dwSize and have a list of their fields
// (utils/versions.h); the drivers then convert a record of the library's version and move it to or from the
// caller's.
struct Codec {
    std::uint32_t size = 0;
    bool (*read)(Reader& from, void* record) = nullptr;
    bool (*write)(const void* record, json::Builder to) = nullptr; // null: the configuration is only read
    versions::Layout layout = {};                                  // empty: there is but one version

    // Where records stand under their names: see keyedBy.
    void (*setName)(std::string_view name, void* record) = nullptr;
    std::string (*name)(const void* record) = nullptr;
};

// From a description of members (see members.h).
template <class Record, class Members>
constexpr Codec readOnly(Members) {
    static_assert(versions::isDescribed<Record>(), "a record with dwSize needs the list of its fields");
    return {.size = sizeof(Record),
            .read = [](Reader& from,
                       void* record) { return accepts(Members{}, from, *static_cast<Record*>(record)); },
            .layout = versions::layoutOf<Record>};
}
template <class Record, class Members>
constexpr Codec writeOnly(Members) {
    return {.size = sizeof(Record),
            .write =
                [](const void* record, json::Builder to) {
                    Writer io(to);
                    return accepts(Members{}, io, *static_cast<const Record*>(record));
                },
            .layout = versions::layoutOf<Record>};
}
template <class Record, class Members>
constexpr Codec codec(Members members) {
    Codec both = readOnly<Record>(members);
    both.write = writeOnly<Record>(members).write;
    return both;
}

// The same for tables that hold their records under names, which a text field of the record keeps:
// keyedBy<&RemoteDeviceConfigInfo::szID>(codec<RemoteDeviceConfigInfo>(remoteDevice))
template <auto field>
struct NameField;
template <class Record, std::size_t size, char (Record::*field)[size]>
struct NameField<field> {
    static void set(std::string_view name, void* record) {
        text::toLocal(name, static_cast<Record*>(record)->*field);
    }
    static std::string get(const void* record) {
        return text::toUtf8(text::field(static_cast<const Record*>(record)->*field));
    }
};
template <auto field>
constexpr Codec keyedBy(Codec codec) {
    codec.setName = &NameField<field>::set;
    codec.name = &NameField<field>::get;
    return codec;
}

// What stands in the caller's records when they are read. Those with a dwSize are always blank.
enum class Clear {
    all,     // zeros, in the whole output
    first,   // the same in its first record
    members, // what the caller has, but every member is set: arrays of the caller's own stay
    nothing  // the same, and what the device doesn't send stays as well
};

enum class Result { // the reply's "result"
    required,       // must convert to true
    notFalse,       // may be missing, but not false
    number,         // the same, and any number is an answer
    ignored
};

enum class NoTable { // the table is missing or null, or of a type that it may not have
    refused,
    refusedAsEmpty, // the same, with a returned size of 0
    noRecord,       // a success without records
    emptyRecord,    // read as a record without members
    keptRecord,     // a success that tells the record's size and leaves it as it was
    passedOver,     // a success that leaves the returned size alone
};

enum Types : unsigned { // of a table; joined by |
    anything = 0,
    anObject = 1,
    anArray = 2,
    aText = 4,
};

// What the records of a table are:
//
//     one      the table itself
//     perItem  the items of a list; any other table is one record
//     perSent  the same, but null items are nothing, and [] is a table of another type
//     nested   the same, told by how deep lists lie (Reading::depth); a null item keeps its record's place
//     lists    the same, where a record is a list itself; [] is a table of another type
//     named    the members of an object, in byte-wise order (see keyedBy); null ones are nothing
enum class Records { one, perItem, perSent, nested, lists, named };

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
    bool allOrNone = false;      // more records than there is room for are refused
    // A table that holds something in a form that its description doesn't know is refused in any case. These
    // are for what holds nothing, such as [] or "", and for what isn't a failure:
    unsigned types = anything;            // that the table may have ...
    NoTable otherType = NoTable::refused; // ... and what becomes of one that has another
};

enum class Root {
    one,       // the first record is the text's root
    perRecord, // one record is the root, several are an array
    perFilled, // like perRecord, without blank records at the end: callers may hand in a whole buffer
    perSize,   // like perRecord, but one record in a larger input is an array too
    array,     // always an array
    named,     // an object that holds them under their names; records without one are left out
};

enum class TooSmall { // the input is smaller than a record
    refused,
    null // "null" is written
};

struct Writing {
    Root root = Root::one;
    TooSmall tooSmall = TooSmall::refused;
    bool onlyOne = false;      // an input of any other size than one record's is refused
    bool underOwnName = false; // the root is an object, and all this its member of the configuration's name
};

// Any reply that has a table is taken, whatever its "result" says: so with many alarms.
inline constexpr Reading anyReply{.result = Result::ignored};

// The habits of many tables that are read over what the caller has there, ...
constexpr Reading tableOver(Records records, unsigned types = anything) {
    return {.clear = Clear::members, .noTable = NoTable::noRecord, .records = records, .types = types};
}
// ... and those that most of the newer configurations share.
constexpr Reading tableOf(Records records, int depth = 0) {
    return {.noTable = NoTable::noRecord, .records = records, .depth = depth, .addsToReturned = true};
}
// The same for tables that are one record as a whole: one of another type would read as a blank record.
constexpr Reading tableOf(Types type) {
    Reading reading = tableOf(Records::one);
    reading.types = type;
    return reading;
}
// ... and for records that hold arrays of the caller's own, or keep what the device doesn't send.
constexpr Reading byMember(Reading reading) {
    reading.clear = Clear::members;
    return reading;
}
constexpr Reading merged(Reading reading) {
    reading.clear = Clear::nothing;
    return reading;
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

// The steps of the drivers, for configurations that bring their own functions.

// Reads a reply and applies the rule for its "result"; not valid() when it is to be refused. So is a table of
// another type than these, unless it holds nothing.
json::Document readReply(const char* text, Result result, unsigned types);

// Reads one record. False when the description refuses it, or when it has a form that the configuration can't
// have: a list, a text or a number that holds something where members are asked for by name, and the like.
bool readRecord(const Codec& codec, json::Value from, void* record, const Origin& origin = {},
                Missing missing = Missing::kept);

// Copies a value's compact text out and gives 1 when it fits, else 0 and an empty text. The text ends with a
// NUL; in a buffer that is just as long as the text, its line feed gives way to it.
std::int32_t writeOut(json::Value root, char* text, std::uint32_t size);

// The configuration of a name; ASCII letters match in either case. Null for an unknown name.
const Configuration* find(std::string_view name);

} // namespace devcodec::config
