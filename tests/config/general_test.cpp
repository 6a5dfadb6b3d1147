/*
 * Reads the general settings of a device and several replies to method calls into their records.
 * The settings are also written back, to show which member is left out on the way. The replies are
 * read into records full of stray bytes, so a field that reads 0 afterwards was really settled by
 * the reading.
 */
#include "support.h"

#include <devcodec/config/general.h>

using namespace devcodec::test;

namespace {

TEST(General, ComesBackWithoutTheMachinesID) {
    const std::string rest = R"("LocalNo": 1, "MachineName": "n", "MachineName1": "m", "MachineAddress": "a",
        "MachineGroup": "g", "LockLoginEnable": 1, "LockLoginTimes": 2, "LoginFailLockTime": 3,
        "ActivationTime": "2026-05-06 07:08:09", "CheckDuration": 4, "LocalPolicy": {"LockLoginEnable": true,
        "CheckDuration": 5, "LockLoginTimes": 6, "LoginFailLockTime": 7}})";
    // The text is joined from two halves: this one opens the object and holds the ID, and rest
    // closes it. The same rest then serves as the expected output, where the ID must be absent.
    const auto general = parse<GeneralConfigInfo>("General", R"({"MachineID": "i", )" + rest, 'x');
    EXPECT_STREQ(general->szMachineID, "i");
    EXPECT_EQ(normal(pack("General", general.get())), normal("{" + rest));
}

TEST(DeviceReplies, FillTheirRecords) {
    const auto ask = [](const char* name, const std::string& rest, auto& record) {
        // Overwrites the record before each reading, so nothing from an earlier reply can make a
        // check pass.
        std::memset(&record, 'x', sizeof record);
        const std::string text = "{" + rest + "}";
        return CLIENT_ParseData(name, text.c_str(), &record, sizeof record, nullptr);
    };
    RemoteDeviceStatusInfo states;
    const char* const status = "netApp.getRemoteDeviceStatus";
    ASSERT_EQ(
        ask(status,
            R"("params": {"status": [{"Device": "a", "Online": false}, {"Device": "b", "Online": true}]})",
            states),
        1)
        << "a reply without a result is one";
    EXPECT_EQ(states.nItemNum, 2U);
    EXPECT_EQ(states.stuRecords[1].bOnline, 1);
    // The one entry has no Online member, and that makes the whole reading fail although the
    // result is true.
    EXPECT_EQ(ask(status, R"("result": true, "params": {"status": [{"Device": "a"}]})", states), 0);

    ServiceListInfo services;
    ASSERT_EQ(ask("system.listService", R"("result": true, "params": {"service": ["a", "b"]})", services), 1);
    EXPECT_STREQ(services.szServices[1], "b");
    EventHandlerCapsInfo caps;
    ASSERT_EQ(ask("capsManager.get&EventManagerEventHandler",
                  R"("result": true, "params": {"caps": {"MailEnable": true}})", caps),
              1);
    EXPECT_EQ(caps.bMailEnable, 1U);
    // The reply doesn't name this capability, so it has to be cleared from the stray bytes to 0.
    EXPECT_EQ(caps.bBeepEnable, 0U);

    // The count may stand in the result itself or under params. Where both are given params wins,
    // so 8 and 2 give 2.
    const std::pair<const char*, int> counts[] = {{R"("result": 8)", 8},
                                                  {R"("result": true, "params": {"channels": 4})", 4},
                                                  {R"("result": 8, "params": {"channels": 2})", 2}};
    for (const char* name : {"intelli.getVideoAnalyseDeviceChannels", "devVideoAnalyse.factory.getCollect"})
        for (const auto& [text, count] : counts) {
            AnalyseChannelsInfo channels;
            ASSERT_EQ(ask(name, text, channels), 1);
            EXPECT_EQ(channels.nChannels, count) << text;
        }
}

} // namespace
