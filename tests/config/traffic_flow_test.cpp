#include "support.h"

#include <devcodec/config/traffic_flow.h>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// A week of ten sections a day.
std::string schedule() {
    std::string week;
    for (int day = 0; day < 7; ++day) {
        std::string sections;
        for (int i = 0; i < 10; ++i)
            sections += std::string(i ? ", " : "") + "\"1 0" + std::to_string(day) + ":0" +
                        std::to_string(i) + ":00-23:59:59\"";
        week += std::string(day ? ", [" : "[") + sections + "]";
    }
    return "[" + week + "]";
}

std::string alarm(int limit) {
    return R"({"Enable": true, "Period": 60, "Limit": )" + std::to_string(limit) +
           R"(, "Restore": 5, "Delay": 6, "Interval": 7, "ReportTimes": 8, "EventHandler": {"RecordEnable": true,
               "RecordChannels": [3], "AlarmOutEnable": false, "TimeSection": )" +
           schedule() + "}}";
}

std::string item(const std::string& name) {
    return R"({"Enable": true, "PresetID": 4, "StatName": ")" + name +
           R"(", "DetectRegion": [[1, 2], [3, 4], [5, 6]], "DetectLine": [[7, 8], [9, 10]], "FlowUpperAlarm": )" +
           alarm(90) + R"(, "FlowLowerAlarm": )" + alarm(10) + "}";
}

std::string table(int items) {
    std::string list;
    for (int i = 0; i < items; ++i) list += (i ? ", " : "") + item("Lane " + std::to_string(i));
    return R"({"Period": 5, "PeriodByMili": 300000, "Config": [)" + list + "]}";
}

TEST(TrafficFlowStat, ComesBackAsItWasSent) {
    expectRoundTrip<TrafficFlowStatConfig>("TrafficFlowStat", table(2));
    expectRoundTrip<TrafficFlowStatConfig>("TrafficFlowStat", "{}");

    const auto config = parse<TrafficFlowStatConfig>("TrafficFlowStat", table(2));
    EXPECT_EQ(config->nPeriod, 5);
    EXPECT_EQ(config->nPeriodByMili, 300000);
    ASSERT_EQ(config->nConfigNum, 2);
    const TrafficFlowStatItem& lane = config->stuConfig[1];
    EXPECT_STREQ(lane.szStatName, "Lane 1");
    EXPECT_EQ(lane.nPresetID, 4);
    EXPECT_EQ(lane.nDetectRegionNum, 3U);
    EXPECT_EQ(lane.stuDetectRegion[2].ny, 6);
    EXPECT_EQ(lane.stuDetectLine[1].nx, 9);
    EXPECT_EQ(lane.stuFlowUpperAlarm.nLimit, 90);
    const TrafficFlowAlarm& lower = lane.stuFlowLowerAlarm;
    EXPECT_THAT((std::array{lower.nPeriod, lower.nLimit, lower.nRestore, lower.nDelay, lower.nInterval,
                            lower.nReportTimes}),
                ElementsAre(60, 10, 5, 6, 7, 8));
    EXPECT_EQ(lower.stuTimeSection[6][9].beginMinute, 9);
    EXPECT_EQ(lower.stuEventHandler.dwRecordChannels[0], 1U << 3);
}

TEST(TrafficFlowStat, KeepsFurtherItemsInTheCallersArray) {
    std::vector<TrafficFlowStatItem> room(2);
    const auto config = record<TrafficFlowStatConfig>();
    config->nMaxExConfigNum = 2;
    config->pstuExConfig = room.data();
    const auto read = [&](int items) {
        return CLIENT_ParseData("TrafficFlowStat", reply(table(items)).c_str(), config.get(), sizeof *config,
                                nullptr);
    };
    ASSERT_EQ(read(11), 1);
    EXPECT_EQ(config->nConfigNum, 8);
    EXPECT_EQ(config->nExConfigNum, 2U);
    EXPECT_STREQ(room[1].szStatName, "Lane 9");
    EXPECT_EQ(normal(pack("TrafficFlowStat", config.get())), normal(table(10)));

    config->nExConfigNum = 3; // more than the array holds
    EXPECT_EQ(json::Document::read(pack("TrafficFlowStat", config.get()))["Config"].size(), 10);

    ASSERT_EQ(read(8), 1);
    EXPECT_EQ(normal(pack("TrafficFlowStat", config.get())), normal(table(8)))
        << "nothing of the first device";
    ASSERT_EQ(CLIENT_ParseData("TrafficFlowStat", reply("{}").c_str(), config.get(), sizeof *config, nullptr),
              1);
    EXPECT_EQ(normal(pack("TrafficFlowStat", config.get())), "{  }\n") << "not even its period";
    ASSERT_EQ(read(8), 1);

    config->pstuExConfig = nullptr;
    EXPECT_EQ(read(9), 1);
    EXPECT_EQ(json::Document::read(pack("TrafficFlowStat", config.get()))["Config"].size(), 8);
}

// What a record that was never cleared says of an array is not looked at before an item goes there.
TEST(TrafficFlowStat, TakesARecordThatIsNotCleared) {
    const auto config = record<TrafficFlowStatConfig>();
    std::memset(config.get(), 0x55, sizeof *config);
    ASSERT_EQ(
        CLIENT_ParseData("TrafficFlowStat", reply(table(8)).c_str(), config.get(), sizeof *config, nullptr),
        1);
    EXPECT_EQ(config->nExConfigNum, 0U);
    EXPECT_EQ(normal(pack("TrafficFlowStat", config.get())), normal(table(8)));
}

TEST(TrafficFlowStat, WritesItemsThatTheDeviceSwitches) {
    const auto config = parse<TrafficFlowStatConfig>(
        "TrafficFlowStat", R"({"Config": [{"PresetID": 1}, {"Enable": false, "DetectLine": []}, {}]})");
    EXPECT_EQ(config->nConfigNum, 3);
    const auto text = json::Document::read(pack("TrafficFlowStat", config.get()));
    EXPECT_TRUE(text["Period"].isNull());
    ASSERT_EQ(text["Config"].size(), 2);
    EXPECT_TRUE(text["Config"][0].isNull());
    EXPECT_EQ(json::write(text["Config"][1]["DetectLine"]), "[ [ 0, 0 ], [ 0, 0 ] ]\n");
}

TEST(TrafficFlowStat, LeavesTheRecordAloneWithoutATable) {
    const auto config = record<TrafficFlowStatConfig>();
    config->nPeriod = 7;
    EXPECT_EQ(CLIENT_ParseData("TrafficFlowStat", "{}", config.get(), sizeof *config, nullptr), 1);
    EXPECT_EQ(config->nPeriod, 7);
    EXPECT_EQ(CLIENT_ParseData("TrafficFlowStat", "{", config.get(), sizeof *config, nullptr), 0);
    EXPECT_EQ(CLIENT_ParseData("TrafficFlowStat", "{}", config.get(), sizeof *config - 1, nullptr), 0);
}

} // namespace
