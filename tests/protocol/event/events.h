// What tests of events share: an event's text goes in, and its structure is looked at while it lives.
#pragma once

#include "protocol/convert/records.h"

#include <devcodec/event/common.h>

#include <functional>

namespace devcodec::test {

struct Delivery {
    std::uint32_t code;
    std::uint32_t size;
    const void* structure;
};

// The result of a call and the codes that it delivered.
struct Delivered {
    std::int32_t result = 0;
    std::vector<std::uint32_t> codes = {};
};

// Hands everything that a function finds in a text to look.
inline Delivered receive(decltype(CLIENT_ParseAnalyzerEventData)& function, const std::string& text,
                         const std::function<void(const Delivery&)>& look) {
    struct Listener {
        const std::function<void(const Delivery&)>& look;
        Delivered delivered;
    } listener{look, {}};
    const auto callback = [](std::uint32_t code, void* structure, std::uint32_t size, std::uint32_t reserved1,
                             std::uint32_t reserved2, std::uintptr_t user) -> std::int32_t {
        auto& self = *reinterpret_cast<Listener*>(user);
        EXPECT_EQ(reserved1 + reserved2, 0U);
        self.delivered.codes.push_back(code);
        if (self.look) self.look({code, size, structure});
        return 0;
    };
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

inline std::string event(const std::string& code, const std::string& data, const std::string& rest = "") {
    return R"({"Code": ")" + code + R"(", "Data": )" + data + rest + "}";
}
inline std::string events(const std::string& list) { return R"({"Event": [)" + list + "]}"; }

// What every event can carry besides its own members, and where it arrives.
inline constexpr std::string_view sharedItems =
    R"("Name": "Rule 1", "PTS": 42949485818.5, "EventID": 10016, "UTC": 1700000000, "UTCMS": 250,
       "RealUTC": 1700000001, "GroupID": 7, "CountInGroup": 3, "IndexInGroup": 2, "Count": 4, "SourceIndex": 5,
       "SourceDevice": "cam-1", "IsExistAlarmRecord": true, "AlarmRecordSize": 8, "AlarmRecordPath": "/a.dav",)";

template <class Event>
void expectSharedItems(const Event& e) {
    EXPECT_EQ(e.nChannelID, -1);
    EXPECT_STREQ(e.szName, "Rule 1");
    EXPECT_EQ(double{e.dbPTS}, 42949485818.5);
    EXPECT_EQ(e.stuUTC.utc, 1700000000U);
    EXPECT_EQ(e.stuUTC.millisecond, 250U);
    EXPECT_EQ(e.nEventID, 10016);
    if constexpr (requires { e.nAction; }) {
        EXPECT_EQ(e.nAction, 1);
    }
    if constexpr (requires { e.byEventAction; }) {
        EXPECT_EQ(e.byEventAction, 1);
    }
    if constexpr (requires { e.nCount; }) {
        EXPECT_EQ(e.nCount, 4U);
    }
    if constexpr (requires { e.nSourceIndex; }) {
        EXPECT_EQ(e.nSourceIndex, 5);
    }
    if constexpr (requires { e.szSourceDevice; }) {
        EXPECT_STREQ(e.szSourceDevice, "cam-1");
    }
    if constexpr (requires { e.bRealUTC; }) {
        EXPECT_EQ(e.bRealUTC, 1);
        EXPECT_EQ(e.stuRealUTC.second, 21U);
        EXPECT_EQ(e.stuRealUTC.millisecond, 250U);
    }
    if constexpr (requires { e.bIsExistAlarmRecord; }) {
        EXPECT_EQ(e.bIsExistAlarmRecord, 1);
        EXPECT_EQ(e.nAlarmRecordSize, 8U);
        EXPECT_STREQ(e.szAlarmRecordPath, "/a.dav");
    }
    if constexpr (requires { e.stuFileInfo; }) {
        EXPECT_EQ(e.stuFileInfo.nGroupID, 7U);
        EXPECT_EQ(e.stuFileInfo.byCountInGroup, 3);
        EXPECT_EQ(e.stuFileInfo.byIndexInGroup, 2);
    }
    if constexpr (requires { e.nTransferMode; }) {
        EXPECT_EQ(e.nTransferMode, -1);
    }
}

// One event with the shared items and members of its own, as its structure.
template <class Event>
void expectEvent(const std::string& name, std::uint32_t code, const std::string& members,
                 const std::function<void(const Event&)>& look) {
    SCOPED_TRACE(name);
    const std::string data = "{" + std::string(sharedItems) + members.substr(members.find('{') + 1);
    const auto codes = deliver(events(event(name, data, R"(, "Action": "Start")")), [&](const Delivery& got) {
        ASSERT_EQ(got.size, sizeof(Event));
        const Event& e = *static_cast<const Event*>(got.structure);
        expectSharedItems(e);
        look(e);
    });
    EXPECT_THAT(codes, testing::ElementsAre(code));
}

} // namespace devcodec::test
