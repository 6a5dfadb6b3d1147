#include "protocol/request/burner.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Burner, TellsOfItsSessions) {
    CReqBurnSessionManagerInstance instance;
    EXPECT_EQ(instance.Deserialize(R"({"result": 3})"), 0U);
    EXPECT_EQ(instance.object, 3U);
    CReqBurnSessionManagerDestroy destroy;
    destroy.session = 5;
    destroy.id = 9;
    expectSent(destroy,
               R"({"id": 9, "method": "BurnerSessionManager.destroy", "params": null, "session": 5})");

    CReqBurnSessionManagerGetSessionNum sessions;
    answer(sessions, R"({"num": 4})");
    EXPECT_EQ(sessions.num, 4);
}

TEST(Burner, NotifiesOfCases) {
    CReqBurnSessionManagerAttachCase attach;
    expectParams(attach, "BurnerSessionManager.attachCase", "null");
    EXPECT_EQ(attach.Deserialize(R"({"result": true})"), 0U);
    const std::string cases = R"({"recordList": [
        {"Channel": 2, "TitleInfo": {"name": "Case", "suspect": ["a", "b"], "ArgXYF": ["x"]}}, null, {}]})";
    EXPECT_NE(attach.Deserialize(R"({"method": "CLIENT.NOTIFYBURNSESSIONCASE", "params": )" + cases + "}"),
              0U);
    EXPECT_EQ(attach.Deserialize(R"({"method": "client.notifyBurnSessionCase", "params": )" + cases + "}"),
              0U);
    ASSERT_EQ(attach.records.size(), 2U);
    EXPECT_EQ(attach.records[0].nChannel, 2);
    EXPECT_STREQ(attach.records[0].szName, "Case");
    EXPECT_STREQ(attach.records[0].szSuspect[0], "x");
    EXPECT_STREQ(attach.records[0].szSuspect[1], "b");
    expectParams(CReqBurnSessionManagerDetachCase(attach), "BurnerSessionManager.detachCase", "null");
}

} // namespace
