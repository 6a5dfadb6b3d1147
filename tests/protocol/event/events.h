// What tests of events share: an event's text goes in, and its structure is looked at while it lives.
#pragma once

#include "protocol/convert/records.h"

#include <devcodec/event/common.h>

#include <functional>

namespace devcodec::test {

// One call of the callback. The structure pointer is borrowed from the parser, so a look function
// should read it at once and not keep it.
struct Delivery {
    std::uint32_t code;
    std::uint32_t size;
    const void* structure;
};

// The result of a call and the codes that it delivered.
struct Delivered {
    // Starts at 0, which differs from the 1 that deliver expects of a successful call.
    std::int32_t result = 0;
    std::vector<std::uint32_t> codes = {};
};

// Hands everything that a function finds in a text to look.
inline Delivered receive(decltype(CLIENT_ParseAnalyzerEventData)& function, const std::string& text,
                         const std::function<void(const Delivery&)>& look) {
    // Carries the state of one call through the callback's integer argument. It holds look by
    // reference, which is enough because it lives no longer than receive itself.
    struct Listener {
        const std::function<void(const Delivery&)>& look;
        Delivered delivered;
    } listener{look, {}};
    // The lambda captures nothing, as it must to convert to a plain function pointer; its state
    // comes in through user.
    const auto callback = [](std::uint32_t code, void* structure, std::uint32_t size, std::uint32_t reserved1,
                             std::uint32_t reserved2, std::uintptr_t user) -> std::int32_t {
        auto& self = *reinterpret_cast<Listener*>(user);
        EXPECT_EQ(reserved1 + reserved2, 0U);
        // The code is recorded before look runs, so a failed check inside look does not hide that
        // the event arrived.
        self.delivered.codes.push_back(code);
        // deliver passes an empty function by default, and calling an empty std::function would
        // throw.
        if (self.look) self.look({code, size, structure});
        return 0;
    };
    // The listener is on the stack and is read right after this call, so the callbacks must have
    // run before function returns.
    listener.delivered.result = function(text.c_str(), static_cast<std::uint32_t>(text.size()), callback,
                                         reinterpret_cast<std::uintptr_t>(&listener));
    return listener.delivered;
}

// The same for the events of a text; gives their codes.
inline std::vector<std::uint32_t> deliver(const std::string& text,
                                          const std::function<void(const Delivery&)>& look = {}) {
    const Delivered delivered = receive(CLIENT_ParseAnalyzerEventData, text, look);
    EXPECT_EQ(delivered.result, 1);
    return delivered.codes;
}

// Both data and rest go in as raw JSON. Because rest lands beside Data and not inside it, it must
// begin with its own comma, as in the Action that expectEvent adds.
inline std::string event(const std::string& code, const std::string& data, const std::string& rest = "") {
    return R"({"Code": ")" + code + R"(", "Data": )" + data + rest + "}";
}
inline std::string events(const std::string& list) { return R"({"Event": [)" + list + "]}"; }

// What every event can carry besides its own members, and where it arrives.
inline constexpr std::string_view sharedItems =
    R"("Name": "Rule 1", "PTS": 42949485818.5, "EventID": 10016, "UTC": 1700000000, "UTCMS": 250,
       "RealUTC": 1700000001, "GroupID": 7, "CountInGroup": 3, "IndexInGroup": 2, "Count": 4, "SourceIndex": 5,
       "SourceDevice": "cam-1", "IsExistAlarmRecord": true, "AlarmRecordSize": 8, "AlarmRecordPath": "/a.dav",)";

// Compiled once for all events.
inline void expectItem(const char* name, double got, double expected) { EXPECT_EQ(got, expected) << name; }
// Compares the characters. A char array member decays to a pointer and picks this overload, not
// the one for numbers.
inline void expectItem(const char* name, const char* got, const char* expected) {
    EXPECT_STREQ(got, expected) << name;
}
template <class Time>
void expectTime(const char* name, const Time& got, std::uint32_t second) {
    // UTC 1700000000 is 1699999980 + 20, and 1699999980 is a whole minute, so second must be 20;
    // RealUTC gives 21. Both times are expected to take their 250 milliseconds from UTCMS.
    expectItem(name, got.second, second);
    expectItem(name, got.millisecond, 250);
    expectItem(name, static_cast<double>(got.utc), 1699999980 + second);
}

template <class Event>
void expectSharedItems(const Event& e) {
    // Each check is compiled only if the structure has the member, so one function fits many
    // layouts. A misspelt name here would skip its check silently. The shared items give no
    // channel, hence -1.
    if constexpr (requires { e.nChannelID; }) expectItem("nChannelID", e.nChannelID, -1);
    if constexpr (requires { e.szName; }) expectItem("szName", e.szName, "Rule 1");
    if constexpr (requires { e.dbPTS; }) expectItem("dbPTS", e.dbPTS, 42949485818.5);
    // The 32-bit member keeps the low bits of the whole part: 42949485818 - 9 * 4294967296 =
    // 4294780154. The cast makes the comparison unsigned whatever the member's sign.
    if constexpr (requires { e.nPTS; }) expectItem("nPTS", static_cast<std::uint32_t>(e.nPTS), 4294780154);
    if constexpr (requires { e.stuUTC; }) expectTime("stuUTC", e.stuUTC, 20);
    if constexpr (requires { e.stuUTC64; }) expectTime("stuUTC64", e.stuUTC64, 20);
    if constexpr (requires { e.nUTCMS; }) expectItem("nUTCMS", e.nUTCMS, 250);
    if constexpr (requires { e.nEventID; }) expectItem("nEventID", e.nEventID, 10016);
    // The 1 comes from "Action": "Start", which expectEvent puts beside Data.
    if constexpr (requires { e.nAction; }) expectItem("nAction", e.nAction, 1);
    if constexpr (requires { e.byEventAction; }) expectItem("byEventAction", e.byEventAction, 1);
    if constexpr (requires { e.nCount; }) expectItem("nCount", e.nCount, 4);
    if constexpr (requires { e.nSourceIndex; }) expectItem("nSourceIndex", e.nSourceIndex, 5);
    if constexpr (requires { e.szSourceDevice; }) expectItem("szSourceDevice", e.szSourceDevice, "cam-1");
    if constexpr (requires { e.bRealUTC; }) expectItem("bRealUTC", e.bRealUTC, 1);
    if constexpr (requires { e.stuRealUTC; }) expectTime("stuRealUTC", e.stuRealUTC, 21);
    if constexpr (requires { e.stuRealUTC64; }) expectTime("stuRealUTC64", e.stuRealUTC64, 21);
    if constexpr (requires { e.stuExtension; }) {
        expectItem("stuExtension.bRealUTC", e.stuExtension.bRealUTC, 1);
        expectTime("stuExtension.stuRealUTC", e.stuExtension.stuRealUTC, 21);
    }
    // Only the flag is probed; a structure that has it must also have the size and path, or this
    // does not compile.
    if constexpr (requires { e.bIsExistAlarmRecord; }) {
        expectItem("bIsExistAlarmRecord", e.bIsExistAlarmRecord, 1);
        expectItem("nAlarmRecordSize", e.nAlarmRecordSize, 8);
        expectItem("szAlarmRecordPath", e.szAlarmRecordPath, "/a.dav");
    }
    if constexpr (requires { e.stuFileInfo; }) {
        expectItem("nGroupID", e.stuFileInfo.nGroupID, 7);
        expectItem("byCountInGroup", e.stuFileInfo.byCountInGroup, 3);
        expectItem("byIndexInGroup", e.stuFileInfo.byIndexInGroup, 2);
    }
    if constexpr (requires { e.nTransferMode; }) expectItem("nTransferMode", e.nTransferMode, -1);
    if constexpr (requires { e.pstuExtension; })
        expectItem("pstuExtension", e.pstuExtension->nTransferMode, -1);
}

// One event with the shared items and members of its own, as its structure.
inline void expectEvent(const std::string& name, std::uint32_t code, const std::string& members,
                        std::size_t size, const std::function<void(const void*)>& look) {
    SCOPED_TRACE(name);
    // Joins two objects into one by cutting members after its first brace; sharedItems ends in a
    // comma for this. With "{}" the result ends in ",}", so such tests need a parser that accepts
    // a trailing comma.
    const std::string data = "{" + std::string(sharedItems) + members.substr(members.find('{') + 1);
    const auto codes = deliver(events(event(name, data, R"(, "Action": "Start")")), [&](const Delivery& got) {
        // A wrong size leaves the lambda before look can read the memory as the wrong type.
        ASSERT_EQ(got.size, size);
        look(got.structure);
    });
    // Demands exactly one delivery. It also catches the case in which nothing arrives and look
    // therefore never runs.
    EXPECT_EQ(codes, std::vector{code});
}
template <class Event>
void expectEvent(const std::string& name, std::uint32_t code, const std::string& members,
                 const std::function<void(const Event&)>& look) {
    // Only this thin wrapper is instantiated per structure. It passes sizeof(Event) along, which
    // justifies the cast below once the size has matched.
    expectEvent(name, code, members, sizeof(Event), [&](const void* structure) {
        const Event& e = *static_cast<const Event*>(structure);
        expectSharedItems(e);
        look(e);
    });
}

} // namespace devcodec::test
