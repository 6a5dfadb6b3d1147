/*
 * Checks how replies about the device and its users become fixed records: kind of device, product
 * definition, hardware status and active users. Most records are filled with a recognisable value
 * before the call, so that a member the parser forgets to write stands out. The tests also pin
 * down what unknown names, empty entries, surplus entries and refusals leave behind. For active
 * users, the caller's first dwSize decides where each following user is written.
 */
#include "support.h"

#include <devcodec/config/device_info.h>

using namespace devcodec::test;
using testing::Each;
using testing::ElementsAre;

namespace {

TEST(DeviceInfo, TellsTheKindOfDevice) {
    struct Case {
        const char* text;
        std::int32_t result;
        std::int32_t deviceClass;
    };
    // Type names match by exact case, so "ipc" is a success of class 0, and so is a missing type.
    // Missing params or a refusal fail instead.
    const Case cases[] = {
        {R"({"result": true, "params": {"type": "IPC"}})", 1, 8},
        {R"({"result": true, "params": {"type": "Sensor"}})", 1, 59},
        {R"({"result": true, "params": {"type": "ipc"}})", 1, 0},
        {R"({"result": true, "params": {}})", 1, 0},
        {R"({"result": true})", 0, 0},
        {R"({"result": false, "params": {"type": "IPC"}})", 0, 0},
    };
    for (const Case& c : cases) {
        // No case expects 7, so a class of 0 shows that the call wrote the member, even where it
        // returned 0.
        NET_DEVICE_CLASS_INFO info = {7, 7};
        EXPECT_EQ(CLIENT_ParseData("magicBox.getDeviceClass", c.text, &info, sizeof info, nullptr), c.result)
            << c.text;
        EXPECT_EQ(info.emDeviceClass, c.deviceClass) << c.text;
    }
}

TEST(DeviceInfo, DefinesAlarmsOrResolutions) {
    const auto product = record<NET_PRODUCT_DEFINITION_INFO>();
    const auto read = [&](const std::string& definition) {
        const std::string text = R"({"result": true, "params": {"definition": )" + definition + "}}";
        return CLIENT_ParseData("magicBox.getProductDefinition", text.c_str(), product.get(), sizeof *product,
                                nullptr);
    };
    // With both members present the alarms win and the resolution limits are left uncounted. The
    // unknown "Foo" is counted too and keeps its place with the value 0.
    ASSERT_EQ(read(R"({"CoaxialAlarm": ["MotionAlarm", "Foo"], "EncodingResolutionLimit": [["1080P"]]})"), 1);
    EXPECT_EQ(product->nCoaxialAlarmNum, 2);
    EXPECT_EQ(product->emCoaxialAlarm[0], 2);
    EXPECT_EQ(product->emCoaxialAlarm[1], 0);
    EXPECT_EQ(product->nResolutionLimitNum, 0);
    EXPECT_THAT(product->stuResolutionLimit[0].emResolution, Each(-1));

    // Unknown and unused differ here: "Bogus" becomes 255, while places without an entry hold -1.
    // The empty second list still counts as a limit, hence 2.
    ASSERT_EQ(read(R"({"EncodingResolutionLimit": [["1080p", "Bogus"], []]})"), 1);
    EXPECT_EQ(product->nResolutionLimitNum, 2);
    EXPECT_EQ(product->stuResolutionLimit[0].nResolutionNum, 2);
    EXPECT_THAT(product->stuResolutionLimit[0].emResolution,
                ElementsAre(28, 255, -1, -1, -1, -1, -1, -1, -1, -1));
    EXPECT_THAT(product->stuResolutionLimit[1].emResolution, Each(-1));
    EXPECT_THAT(product->stuResolutionLimit[9].emResolution, Each(-1));
    EXPECT_EQ(read("{}"), 0);
}

TEST(DeviceInfo, KeepsThePlacesOfParts) {
    NET_DEVICE_STATUS_INFO status[2];
    std::memset(status, 1, sizeof status);
    std::uint32_t returned = 0;
    const auto read = [&](const char* text) {
        return CLIENT_ParseData("DeviceStatus", text, status, sizeof status, &returned);
    };
    // Counts cover entries that carry a value, while values stay at their index: three power
    // entries give a count of 2 and the bytes 1, 0, 255, as -1 in a byte is 255. The ninth fan
    // isn't counted.
    ASSERT_EQ(
        read(R"({"DeviceStatus": {"Power": [{"Status": 1}, {}, {"Status": -1}], "CPU": [{"Temperature": -5}],
        "FAN": [{}, {"RotatoSpeed": 1200}, {}, {}, {}, {}, {}, {}, {"RotatoSpeed": 9}]}})"),
        1);
    // There was room for two records, but only one is reported as filled.
    EXPECT_EQ(returned, sizeof status[0]);
    EXPECT_EQ(status[0].nPowerNum, 2);
    EXPECT_THAT(status[0].byPowerStatus, ElementsAre(1, 0, 255, 0, 0, 0, 0, 0));
    EXPECT_EQ(status[0].nCPUNum, 1);
    EXPECT_EQ(status[0].nCPUTemperature[0], -5);
    EXPECT_EQ(status[0].nFanNum, 1);
    EXPECT_EQ(status[0].nFanSpeed[1], 1200);
    // The reply above had no "result" and was accepted; an explicit false refuses the same kind of
    // table.
    EXPECT_EQ(read(R"({"result": false, "DeviceStatus": {"Power": [{"Status": 1}]}})"), 0);
    EXPECT_EQ(read("{"), 0);
}

std::string users(int count) {
    std::string list;
    // Ids equal the index, so a test can tell which user landed where. The raw string leaves the
    // escape in the name for the JSON parser to decode.
    for (int i = 0; i < count; ++i)
        list += (i ? ", " : "") + std::string(R"({"Id": )") + std::to_string(i) + R"(, "Name": "J\u00f6rg",
            "Group": "admin", "GroupLevel": 2, "ClientType": "Web", "ClientAddress": "10.0.0.7",
            "LoginTime": "2024-01-02 03:04:05"})";
    return list;
}

std::int32_t readUsers(void* output, std::size_t size, const std::string& list, const char* result = "true") {
    const std::string text =
        std::string(R"({"result": )") + result + R"(, "params": {"users": [)" + list + "]}}";
    return CLIENT_ParseData("userManager.getActiveUserInfoAll", text.c_str(), output,
                            static_cast<std::uint32_t>(size), nullptr);
}

TEST(ActiveUsers, FillARecordThatWasUsedBefore) {
    auto all = record<NET_ACTIVE_USER_INFO_ALL>();
    std::memset(all.get(), 1, sizeof *all);
    // The first user's dwSize is the distance between users, and 0 stands for the size the library
    // knows. Left at 0x01010101, it would ask for steps of some 16 million bytes, and no user
    // would fit.
    all->stuUsers[0].dwSize = 0; // the library's
    // Of 70 users the 64 that fit are kept, and the call still succeeds. The last one kept has id
    // 63.
    ASSERT_EQ(readUsers(all.get(), sizeof *all, users(70)), 1);
    EXPECT_EQ(all->nUserNum, 64);
    const NET_ACTIVE_USER_INFO& last = all->stuUsers[63];
    EXPECT_THAT((std::array{last.nId, last.nGroupLevel, last.stuLoginTime.nYear, last.stuLoginTime.nSecond}),
                ElementsAre(63, 2, 2024, 5));
    EXPECT_THAT(
        (std::array<std::string, 4>{last.szName, last.szGroup, last.szClientType, last.szClientAddress}),
        ElementsAre("J\u00f6rg", "admin", "Web", "10.0.0.7"));
    EXPECT_EQ(last.dwSize, 0x01010101U) << "the caller's";

    // An empty object counts as a user, and its name must not be the one read before.
    ASSERT_EQ(readUsers(all.get(), sizeof *all, "{}"), 1);
    EXPECT_EQ(all->nUserNum, 1);
    EXPECT_STREQ(all->stuUsers[0].szName, "");
    // A refusal still sets the count, from 1 back to 0, so no old users seem to be active.
    EXPECT_EQ(readUsers(all.get(), sizeof *all, users(1), "false"), 0);
    EXPECT_EQ(all->nUserNum, 0);
    EXPECT_EQ(readUsers(all.get(), sizeof *all, "{"), 0);
}

// Users of another version lie as far apart as the first one says.
TEST(ActiveUsers, KeepTheCallersDistance) {
    struct Case {
        std::uint32_t distance;
        std::int32_t count;
        std::string client; // of the second user: whole or not at all
    };
    constexpr std::size_t head = offsetof(NET_ACTIVE_USER_INFO_ALL, stuUsers);
    // With 12 bytes more per user, 64 would need 768 bytes beyond the array, so 62 fit. A distance
    // that ends right before szClientAddress still holds the whole client type; one byte less and
    // that member is left untouched. The last distance would wrap around in 32-bit sums.
    const Case cases[] = {
        {sizeof(NET_ACTIVE_USER_INFO) + 12, 62, "Web"},
        {offsetof(NET_ACTIVE_USER_INFO, szClientAddress), 64, "Web"},
        {offsetof(NET_ACTIVE_USER_INFO, szClientAddress) - 1, 64, "xxx"},
        {sizeof(NET_ACTIVE_USER_INFO_ALL), 0, "xxx"},
        {0xFFFFFFFF, 0, "xxx"},
    };
    for (const Case& c : cases) {
        // Plain bytes stand in for the record because the users don't lie at the library's
        // distance. Every byte starts as 'x', which is how an unwritten member shows.
        std::vector<char> all(sizeof(NET_ACTIVE_USER_INFO_ALL), 'x');
        std::memcpy(&all[head], &c.distance, sizeof c.distance);
        ASSERT_EQ(readUsers(all.data(), all.size(), users(64)), 1) << c.distance;
        std::int32_t count;
        std::memcpy(&count, &all[offsetof(NET_ACTIVE_USER_INFO_ALL, nUserNum)], sizeof count);
        EXPECT_EQ(count, c.count) << c.distance;
        // For the two largest distances the second user would begin outside the buffer, so only
        // the count is checked.
        if (c.distance > all.size() / 2) continue;
        const char* second = &all[head + c.distance];
        EXPECT_EQ(std::string(second + offsetof(NET_ACTIVE_USER_INFO, szClientType), 3), c.client)
            << c.distance;
    }
}

} // namespace
