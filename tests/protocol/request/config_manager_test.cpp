#include "protocol/names/error_codes.h"
#include "protocol/request/config_manager.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(ConfigManager, DeletesAConfiguration) {
    CReqConfigDelete request;
    request.name = "Encode";
    expectSent(request, R"({"id": 0, "method": "configManager.deleteConfig", "object": 0,
                            "params": {"name": "Encode"}, "session": 0})");
    answer(request, R"({"options": ["needrestart", "Later", "ValidateFailed"]})");
    EXPECT_EQ(request.options, needRestart | validateFailed);
    EXPECT_EQ(request.Deserialize(R"({"result": false, "params": {"options": ["WriteFileError"]}})"),
              error::badReply);
    EXPECT_EQ(request.options, writeFileError);
}

TEST(ConfigManager, ListsMemberNames) {
    CReqConfigGetMemberNames request;
    request.name = "RemoteDevice";
    expectSent(request, R"({"id": 0, "method": "configManager.getMemberNames", "object": 0,
                            "params": {"name": "RemoteDevice"}, "session": 0})");
    const std::string longName(2000, 'x');
    answer(request, R"({"names": ["A", 7, ")" + longName + R"("]})");
    EXPECT_THAT(request.names, ElementsAre("A", "", longName));
    answer(request, "{}");
    EXPECT_THAT(request.names, IsEmpty());
}

} // namespace
