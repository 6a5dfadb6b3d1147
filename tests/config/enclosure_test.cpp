#include "support.h"

#include <devcodec/config/enclosure.h>

using namespace devcodec::test;

namespace {

std::string week(const char* section) {
    std::string days;
    for (int day = 0; day < 8; ++day) {
        days += day ? ", [" : "[[";
        for (int i = 0; i < 6; ++i)
            days += std::string(i ? ", \"" : "\"") + (day == 7 && i == 5 ? section : "0 00:00:00-00:00:00") +
                    "\"";
        days += "]";
    }
    return days + "]";
}

TEST(Enclosures, ComeBackAsTheyWereSent) {
    for (const char before : {'\0', 'x'}) {
        expectRoundTrip<CFG_STANDING_TIME_INFO>(
            "StandingTime", R"({"Enable": true, "Upperlimit": 100, "Interval": -5})", before);
        expectRoundTrip<CFG_ENCLOSURE_TIME_SCHEDULE_INFO>(
            "EnclosureTimeSchedule",
            R"({"Enclosure": [{"EnclosureID": 5, "TimeSchedule": )" + week("1 08:00:00-17:30:59") +
                R"(}, {"EnclosureID": 6, "TimeSchedule": )" + week("0 25:00:00-26:00:00") +
                R"(}], "Version": "v1.\u00fc"})",
            before);
    }
}

TEST(Enclosures, AreOneOrMany) {
    const auto r = record<CFG_ENCLOSURE_TIME_SCHEDULE_INFO>();
    const auto read = [&](const std::string& table) {
        std::memset(r->stuEnclosures, 'x', sizeof r->stuEnclosures);
        return CLIENT_ParseData("EnclosureTimeSchedule", reply(table).c_str(), r.get(), sizeof *r, nullptr);
    };
    ASSERT_EQ(read(R"({"Enclosure": {"EnclosureID": 9, "TimeSchedule": [["1 01:00:00-02:00:00"]]}})"), 1);
    EXPECT_EQ(r->nEnclosureNum, 1U);
    EXPECT_EQ(r->stuEnclosures[0].nEnclosureID, 9);
    EXPECT_EQ(r->stuEnclosures[0].stuTimeSchedule[0][0].endHour, 2);
    EXPECT_EQ(r->stuEnclosures[0].stuTimeSchedule[7][5].endHour, 0) << "left by an earlier reading";

    std::string many = "[{}";
    for (int i = 1; i < 200; ++i) many += ", {}";
    ASSERT_EQ(read(R"({"Enclosure": )" + many + "]}"), 1);
    EXPECT_EQ(r->nEnclosureNum, 128U);
    ASSERT_EQ(read(R"({"Version": "2"})"), 1);
    EXPECT_EQ(r->nEnclosureNum, 0U);
    EXPECT_EQ(pack("EnclosureTimeSchedule", r.get()), "null\n");
}

TEST(Enclosures, StandingTimesHaveOneRecordAChannel) {
    CFG_STANDING_TIME_INFO times[3] = {{0, 7, 8}, {}, {}};
    std::uint32_t returned = 0;
    const auto read = [&](const char* table, std::size_t size) {
        return CLIENT_ParseData("StandingTime", reply(table).c_str(), times, static_cast<std::uint32_t>(size),
                                &returned);
    };
    EXPECT_EQ(read(R"({"Enable": true})", sizeof times), 1);
    EXPECT_EQ(returned, sizeof times[0]);
    EXPECT_EQ(times[0].nInterval, 8) << "kept where the device says nothing";
    EXPECT_EQ(read(R"([{"Interval": 1}, {"Interval": 2}, {"Interval": 3}])", 2 * sizeof times[0] + 4), 1);
    EXPECT_EQ(returned, 2 * sizeof times[0]);
    EXPECT_EQ(
        normal(pack("StandingTime", times, 2)),
        normal(
            R"([{"Enable": true, "Upperlimit": 7, "Interval": 1}, {"Enable": false, "Upperlimit": 0, "Interval": 2}])"));
    for (const char* refused : {"null", "5"}) EXPECT_EQ(read(refused, sizeof times), 0) << refused;
}

} // namespace
