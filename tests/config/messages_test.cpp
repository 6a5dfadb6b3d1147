#include "support.h"

#include <devcodec/config/messages.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Messages, ComeBackAsTheyWereSent) {
    const std::string email =
        R"("Enable": true, "SslEnable": false, "TlsEnable": true, "Address": "smtp.example",
        "Port": 465, "UserName": "J\u00f6rg", "Password": "p\u00e4/ss\\", "Anonymous": false,
        "SendAddress": "nvr@example", "Title": "T\u00fcr offen", "OnlyAttachment": true, "AttachEnable": false,
        "SendInterv": 7, "Authentication": true)";
    expectRoundTrips<CFG_EMAIL_INFO>("Email", {"{" + email + R"(, "Receivers": ["a@example", "b@example"],
        "HealthReport": {"Enable": true, "Interval": 60}})",
                                               "{" + email + "}"});
    expectRoundTrips<CFG_MOBILE_INFO>("Mobile", {R"({
        "EventMessageSending": {"Enable": true, "Type": "MMS", "Title": "Alarm", "Receivers": ["0171", "B\u00fcro"]},
        "DialInActivation": {"Enable": false, "ActivationMode": "AllTime", "Rule": "Once", "Callers": ["0181"]}})"});
    expectRoundTrip<CFG_MOBILE_INFO>("Mobile", R"({
        "EventMessageSending": {"Enable": false, "Type": null, "Title": "", "Receivers": []},
        "DialInActivation": {"Enable": true, "ActivationMode": null, "Rule": null, "Callers": []}})");
    expectRoundTrips<CFG_APP_EVENT_LANGUAGE_INFO>(
        "AppEventLanguage",
        {R"({"CurrLanguage": "Bosnian", "AllLanguages": ["English", "German", "Bosnian"]})"});
}

TEST(Messages, GoToAsManyAsTheRecordHolds) {
    std::string many = R"("r0")";
    for (int i = 1; i < 120; ++i) many += ", \"r" + std::to_string(i) + '"';
    const auto email = parse<CFG_EMAIL_INFO>("Email", R"({"Receivers": [)" + many + "]}");
    EXPECT_EQ(email->nReceiverNum, 100);
    EXPECT_STREQ(email->szReceivers[99], "r99");
    const auto mobile =
        parse<CFG_MOBILE_INFO>("Mobile", R"({"DialInActivation": {"Callers": [)" + many + "]}}");
    EXPECT_EQ(mobile->nCallerNum, 100U);
    mobile->nReceiverNum = 0xFFFFFFFF;
    EXPECT_EQ(json::Document::read(pack("Mobile", mobile.get()))["EventMessageSending"]["Receivers"].size(),
              100);
}

// A device without calls doesn't touch what the application has there.
TEST(Messages, MobileReadsOverWhatIsThere) {
    CFG_MOBILE_INFO mobile = {};
    mobile.bDialInEnable = 1;
    mobile.emSendType = 2;
    ASSERT_EQ(CLIENT_ParseData("Mobile", reply(R"({"EventMessageSending": {"Type": "sms"}})").c_str(),
                               &mobile, sizeof mobile, nullptr),
              1);
    EXPECT_EQ(mobile.bDialInEnable, 1);
    EXPECT_EQ(mobile.emSendType, 0);
    std::uint32_t returned = 0;
    EXPECT_EQ(CLIENT_ParseData("Mobile", reply("null").c_str(), &mobile, sizeof mobile, &returned), 1);
    EXPECT_EQ(returned, sizeof mobile);
    EXPECT_EQ(mobile.bDialInEnable, 1);
}

} // namespace
