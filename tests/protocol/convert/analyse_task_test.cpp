#include "protocol/convert/analyse_task.h"
#include "protocol/convert/records.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

using AnalyseTask = Records;

TEST_F(AnalyseTask, HasAStreamAndRules) {
    const auto stream = read(
        ParseRemoteStream, deviceJson(R"({"Protocol": "RTSP", "Path": "/1", "UserName": "u", "Password": "p",
                                      "IP": "10.0.0.2", "Port": 554, "Channel": -1, "Subtype": 1})"));
    EXPECT_EQ(numbers(stream.nPort, stream.nChannel, stream.nSubtype), numbers(554, -1, 1));
    EXPECT_STREQ(stream.szProtocol, "RTSP");
    EXPECT_STREQ(stream.szPath, "/1");
    EXPECT_STREQ(stream.szUserName, "u");
    EXPECT_STREQ(stream.szPassword, "p");
    EXPECT_STREQ(stream.szIP, "10.0.0.2");

    const auto rule =
        read(ParseAnalyseTaskRule,
             deviceJson(R"({"Class": "Normal", "Type": "CrossLineDetection", "Name": "gate"})"));
    EXPECT_EQ(rule.nEventCode, 2U);
    EXPECT_STREQ(rule.szClass, "Normal");
    EXPECT_STREQ(rule.szType, "CrossLineDetection");
    EXPECT_STREQ(rule.szName, "gate");
    EXPECT_EQ(read(ParseAnalyseTaskRule, deviceJson("{}")).nEventCode, 0U);
}

} // namespace
