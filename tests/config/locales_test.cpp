#include "support.h"

#include <devcodec/config/locales.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Locales, ComeBackAsTheyWereSent) {
    auto locales = usedRecords<CFG_LOCALES_INFO>();
    locales[0].stuDSTStart.dwSize = locales[0].stuDSTEnd.dwSize = sizeof(CFG_DST_TIME_INFO);
    expectRoundTrips<CFG_LOCALES_INFO>(
        "Locales",
        {R"({"TimeFormat": "yyyy-MM-dd", "DSTEnable": true, "WeekEnable": true, "WorkDay": 190,
             "DSTStart": {"Year": 2024, "Month": 3, "Week": -1, "Day": 5, "Hour": 2, "Minute": 1},
             "DSTEnd": {"Year": 2025, "Month": 10, "Week": 4, "Day": 6, "Hour": 3, "Minute": 59}})",
         R"({"TimeFormat": "", "DSTEnable": false, "WeekEnable": false, "WorkDay": 0,
             "DSTStart": {"Year": 0, "Month": 0, "Week": 0, "Day": 0, "Hour": 0, "Minute": 0},
             "DSTEnd": {"Year": 0, "Month": 0, "Week": 0, "Day": 0, "Hour": 0, "Minute": 1}})"},
        locales);
    expectRoundTrips<CFG_LANGUAGE_INFO>("Language", {R"("Malay")", R"("English")", R"("TradChinese2")"});
    expectRoundTrips<CFG_NTP_INFO>(
        "NTP", {R"({"Enable": true, "Address": "a.example", "Port": 123, "UpdatePeriod": 60, "TimeZone": 13,
                    "TimeZoneDesc": "Zürich", "Tolerance": 5,
                    "ServerList": [{"Enable": true, "Address": "b.example", "Port": 124},
                                   {"Enable": false, "Address": "c.example", "Port": 125}]})",
                R"({"Enable": false, "Address": "", "Port": 0, "UpdatePeriod": 0, "TimeZone": 4294967295,
                    "TimeZoneDesc": "", "Tolerance": -1,
                    "ServerList": [{"Enable": false, "Address": "", "Port": 0}]})"});
}

TEST(Locales, NumbersThatDoNotFitAreZero) {
    struct Case {
        const char* number;
        int workDay;
        int updatePeriod;
    };
    for (const Case& c : {Case{"255", 255, 255}, Case{"300", 0, 300}, Case{"3000000000", 0, 0},
                          Case{"4294967301", 0, 0}, Case{"-1", 0, 0}}) {
        auto locales = usedRecords<CFG_LOCALES_INFO>();
        const std::string workDay = reply(std::string(R"({"WorkDay": )") + c.number + "}");
        EXPECT_EQ(CLIENT_ParseData("Locales", workDay.c_str(), locales.data(), sizeof locales[0], nullptr),
                  1);
        EXPECT_EQ(locales[0].byWorkDay, c.workDay) << c.number;
        EXPECT_EQ(
            parse<CFG_NTP_INFO>("NTP", std::string(R"({"UpdatePeriod": )") + c.number + "}")->nUpdatePeriod,
            c.updatePeriod)
            << c.number;
    }
}

TEST(Locales, LanguagesComeInAnyCase) {
    struct Case {
        const char* table;
        std::int32_t result;
        std::int32_t language;
    };
    for (const Case& c : {Case{R"("HINDI")", 1, 50}, Case{R"("Klingon")", 1, 0}, Case{"null", 1, 7},
                          Case{R"({"Name": "Hindi"})", 0, 7}, Case{"50", 0, 7}}) {
        CFG_LANGUAGE_INFO language{sizeof language, 7};
        EXPECT_EQ(CLIENT_ParseData("Language", reply(c.table).c_str(), &language, sizeof language, nullptr),
                  c.result)
            << c.table;
        EXPECT_EQ(language.emLanguage, c.language) << c.table;
    }
    for (const std::int32_t unknown : {-1, 57}) {
        const CFG_LANGUAGE_INFO language{sizeof language, unknown};
        EXPECT_EQ(pack("Language", &language), "null\n");
    }
}

TEST(Ntp, KeepsWhatADeviceDoesNotTell) {
    CFG_NTP_INFO ntp[2] = {};
    ntp[0].nPort = 123;
    ntp[0].nServerNum = 1;
    ntp[0].nTolerance = 5;
    std::uint32_t returned = 0;
    const std::string address = reply(R"({"Address": "new.example"})");
    ASSERT_EQ(CLIENT_ParseData("NTP", address.c_str(), ntp, sizeof ntp, &returned), 1);
    EXPECT_EQ(returned, sizeof ntp[0]);
    EXPECT_STREQ(ntp[0].szAddress, "new.example");
    EXPECT_THAT((std::array{ntp[0].nPort, ntp[0].nServerNum, ntp[0].nTolerance}),
                testing::ElementsAre(123, 1, 5));
    EXPECT_EQ(parse<CFG_NTP_INFO>("NTP", R"({"ServerList": [{}, {}, {}, {}, {}, {}]})")->nServerNum, 4);

    char text[1024];
    EXPECT_EQ(CLIENT_PacketData("NTP", ntp, sizeof ntp, text, sizeof text), 0) << "there is only one";
}

} // namespace
