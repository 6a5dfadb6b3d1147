// Requests for data, and how their records are read.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/request.h"
#include "utils/quota.h"
#include "utils/versions.h"

#include <vector>

namespace devcodec {

// A reply without data is of no use. Where it may be that there is nothing to tell, a request is a Listing.
template <Method method, class Base = IREQ>
using Query = Request<method, resultRequired | paramsRequired, Base>;
template <Method method, class Base = IREQ>
using Listing = Request<method, resultRequired, Base>;

// A record for applications, of the library's version and with nothing of an earlier reply in it.
template <class Record, class Members>
void readRecord(json::Value from, Record& record, const Members& members) {
    if constexpr (requires { record.dwSize; })
        versions::clear(record);
    else
        record = {};
    Reader io(from);
    members(io, record);
}

// Large records only as many as were asked for, whatever the device sends.
template <class Record, class Members>
void readRecords(json::Value list, std::vector<Record>& records, const Members& members,
                 std::size_t most = SIZE_MAX) {
    records.clear();
    for (const json::Value item : list) {
        if (records.size() == most || !Quota::take(sizeof(Record))) break;
        readRecord(item, records.emplace_back(), members);
    }
}

// The same where only objects are records, and other items, such as null, stand for none.
template <class Record, class Members>
void readObjects(json::Value list, std::vector<Record>& records, const Members& members,
                 std::size_t most = SIZE_MAX) {
    records.clear();
    for (const json::Value item : list) {
        if (records.size() == most || !Quota::take(sizeof(Record))) break;
        if (item.present() && item.isObject()) readRecord(item, records.emplace_back(), members);
    }
}

} // namespace devcodec
