// A search in the records that a device keeps: cards, events at doors, calls, plates ...
//
//     CReqFindDBRecord<AccessCardCondition> find;
//     find.object = finder; // which table is searched
//     find.condition = condition;
//     ...
//     CReqFindNextDBRecord<AccessCardRecord> next;
//     next.object = find.object; // the search
//     next.count = 20;
//     ...
//     show(next.records);
//
// The device isn't told what is looked for: the types choose it. Each kind of records is a structure that
// applications know, the list of its fields and a function that reads it; each condition is the same with a
// function that writes it. They stand in record_finder_access.h, _intercom.h, _medical.h, _traffic.h and
// _other.h.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/request.h"
#include "utils/versions.h"

#include <devcodec/request/record_finder.h>

#include <algorithm>
#include <cstring>
#include <optional>
#include <span>
#include <vector>

namespace devcodec {

// What the functions of conditions write with: a Writer, and the forms in which devices take limits.
struct ConditionWriter : Writer {
    ConditionWriter(json::Builder condition, bool with64) noexcept : Writer(condition), time64(with64) {}

    const bool time64; // the 64-bit times of a condition count, where it has any

    void between(std::string_view name, std::int64_t from, std::int64_t to) const;  // [from, to]
    void range(std::string_view name, std::int64_t from, std::int64_t to) const;    // ["<>", from, to]
    void compare(std::string_view name, json::Word how, std::int64_t number) const; // ["==", number]
    void period(const DateTime& from, const DateTime& to) const; // "StartTime" and "EndTime" as texts
};

// For any year, unlike DateTimeToUtcSeconds.
std::int64_t SecondsOfUtc(const DateTime& utc) noexcept;

// What readers of records need besides members.h. They only read, as records aren't sent back.
struct UtcTime {
    void parse(json::Value seconds, auto& time) const noexcept { ParseUtcSeconds(seconds, time); }
};
inline constexpr UtcTime utcTime;

// A whole number from 0 to most; any other reads as `otherwise`.
struct NumberUpTo {
    std::int32_t most;
    std::int32_t otherwise = -1;

    void parse(json::Value value, std::int32_t& number) const noexcept {
        number = GetJsonIntInRange(value, 0, most, otherwise);
    }
};

// The same as an enum that begins with "unknown".
struct OneMoreUpTo {
    std::int32_t most;

    void parse(json::Value value, std::int32_t& number) const noexcept {
        number = GetJsonIntInRange(value, 0, most, -1) + 1;
    }
};

// 1 yes and 2 no, for a device's 1 and 0; 0 for anything else.
struct YesOrNo {
    void parse(json::Value value, std::int32_t& answer) const noexcept {
        answer = 2 - GetJsonIntInRange(value, 0, 1, 2);
    }
};
inline constexpr YesOrNo yesOrNo;

// For the records that are searched without a condition.
struct AnyRecord {};
inline void writeCondition(const ConditionWriter&, AnyRecord) {}

template <class Condition = AnyRecord>
struct CReqFindDBRecord : Request<"RecordFinder.startFind", resultRequired> {
    std::optional<Condition> condition; // none: all records
    bool time64 = false;                // the device takes 64-bit times

    void write(json::Builder params) const override {
        const ConditionWriter to(params["condition"], time64);
        if (condition) writeCondition(to, *condition);
    }
    // The reply names the search, whose object is called from now on.
    bool OnDeserialize(json::Value reply) override {
        if (reply["result"].isInteger()) object = reply["result"];
        return IREQ::OnDeserialize(reply);
    }
};

struct CReqFindDBRecordCounts : Request<"RecordFinder.getQuerySize", resultRequired> {
    std::int32_t count = 0; // the reply

    void read(json::Value params) override { count = params["count"]; }
};

struct CReqFindRecordStop : Request<"RecordFinder.stopFind", resultRequired> {};

// Fills the lists of an application's own that are attached to its record.
template <class Record>
void fillCallers(Record&) {}

template <class Record>
bool handOver(Record& record, std::span<std::byte> caller) {
    versions::copyOwn(caller, std::as_writable_bytes(std::span(&record, 1)), versions::layoutOf<Record>);
    fillCallers(record);
    return versions::toCaller(record, caller);
}

template <class Record, Method method>
struct FetchRecords : Request<method, resultRequired> {
    std::uint32_t count = 0;     // how many are wanted; 0: as many as the device sends
    std::vector<Record> records; // the reply, never more than that

    void write(json::Builder params) const override { params["count"] = count; }
    bool complete(json::Value params) const override {
        return params["found"].i32() == 0 || params["records"].present();
    }
    void read(json::Value params) override {
        records.clear();
        const json::Value found = params["found"];
        const std::size_t wanted = Quota::wanted<Record>(count);
        const std::size_t most = found.present() ? itemsIn(found.i32(), wanted) : wanted;
        for (const json::Value item : params["records"]) {
            if (records.size() == most || !Quota::take(sizeof(Record))) break;
            if (!item.present() || !item.isObject()) continue;
            versions::clear(records.emplace_back());
            readRecord(Reader(item), records.back());
        }
    }

    // Hands the records over to an application, as many as it has room for, and lets go of them all.
    void GetRecords(RecordFinderOutput& output) {
        output.nRetRecordNum = 0;
        if (!output.pRecordList || output.nMaxRecordNum < 1) return;
        auto* place = static_cast<std::byte*>(output.pRecordList);
        std::uint32_t size = 0; // of each, as the first one tells
        std::memcpy(&size, place, sizeof size);
        if (size < sizeof size) return;
        for (Record& record : records) {
            if (output.nRetRecordNum == output.nMaxRecordNum || !handOver(record, {place, size})) break;
            ++output.nRetRecordNum;
            place += size;
        }
        records.clear();
    }
};

// The next records of a search ...
template <class Record>
struct CReqFindNextDBRecord : FetchRecords<Record, "RecordFinder.doFind"> {};

// ... and those from a place in it on.
template <class Record>
struct CReqFindSeekNextDBRecord : FetchRecords<Record, "RecordFinder.doSeekFind"> {
    std::uint32_t offset = 0;

    void write(json::Builder params) const override {
        FetchRecords<Record, "RecordFinder.doSeekFind">::write(params);
        params["offset"] = offset;
    }
};

} // namespace devcodec

namespace devcodec::versions {

// What the lists of records and conditions are made of besides numbers and texts.
inline constexpr Field dateTime = array(6, u32);
inline constexpr Field dateTimeUtc = array(9, u32);
inline constexpr Field dateTimeUtc64 = array(5, u64);

} // namespace devcodec::versions
