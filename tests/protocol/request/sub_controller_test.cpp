#include "protocol/request/door_route.h"
#include "protocol/request/sub_controller.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(SubController, IsAddedAndRemoved) {
    ReqAccessCTLManagerAddDeivce add;
    add.devAddr = 5;
    add.name = "Gate";
    expectParams(add, "accessControlManager.addDevice", R"({"devAddrs": 5, "name": "Gate"})");
    EXPECT_NE(add.Deserialize(R"({"result": false, "params": {"FaiedCode": 3}})"), 0u);
    EXPECT_EQ(add.failCode, 3);
    EXPECT_NE(add.Deserialize(R"({"params": {"FaiedCode": 0}})"), 0u);

    ReqAccessCTLManagerRemoveDeivce remove;
    EXPECT_EQ(remove.Serialize(), "");
    remove.devAddrs = {5, 6};
    expectParams(remove, "accessControlManager.removeDevice", R"({"devAddrs": [5, 6]})");
    answer(remove, R"({"devInfo": [{"DevAddr": 5}, null, {"DevAddr": 6, "FaiedCode": 9}]})");
    ASSERT_EQ(remove.results.size(), 2u);
    EXPECT_EQ(remove.results[1].code, 9);
}

TEST(SubController, TellsOfItsDoors) {
    ReqAccessCTLManagerGetInfo info;
    answer(info,
           R"({"devInfo": [{"DevAddr": 5, "Name": "Gate", "AccessProperty": "unidirect", "DeviceType": "T",
        "VerSion": "1.2", "DoorToReadID": [{"Door": 1, "ReaderID": ["a", "b"]}, {"Door": 2}]}, {}]})");
    ASSERT_EQ(info.controllers.size(), 2u);
    const SubControllerInfo& gate = info.controllers[0];
    EXPECT_EQ(gate.accessProperty, 2u);
    EXPECT_EQ(gate.version, "1.2");
    ASSERT_EQ(gate.doors.size(), 2u);
    EXPECT_THAT(gate.doors[0].readerIDs, ElementsAre("a", "b"));
    EXPECT_NE(info.Deserialize(R"({"result": true})"), 0u);

    ReqAccessCTLManagerGetLogState log;
    answer(log, "null");
    EXPECT_TRUE(log.logState);
    EXPECT_NE(log.Deserialize("{}"), 0u);
    EXPECT_FALSE(log.logState);
}

TEST(DoorRoute, IsSetAsItWasRead) {
    std::string doors = "0";
    for (int door = 1; door < 128; ++door) doors += "," + std::to_string(door);
    const std::string interlock =
        R"({"TimeSections": 3, "Flag": 1, "Name": "Lock", "PointInfo": [{"Doors": [)" + doors +
        R"(]}, {"Doors": []}, {"Doors": [4]}]})";
    ReqAccessCTLManagerGetABLockRoute get;
    answer(get, R"({"routeInfo": )" + interlock + "}");
    ReqAccessCTLManagerSetABLockRoute set;
    set.index = 2;
    set.route = get.route;
    expectParams(set, "accessControlManager.setABLockRoute",
                 R"({"index": 2, "routeInfo": )" + interlock + "}");
    EXPECT_NE(get.Deserialize(R"({"result": true, "params": {}})"), 0u);
    answer(get, R"({"routeInfo": {"PointInfo": [null, {"Doors": [4]}]}})");
    EXPECT_THAT(get.route.points, ElementsAre(IsEmpty(), ElementsAre(4)));

    expectKept<RepeatEnterRoute>(repeatEnterRoute, R"({"TimeSections": 0, "Flag": 0, "Name": "",
        "PointInfo": [{"ReaderID": ["in", "out"]}, {"ReaderID": ["lift"]}]})");

    CReqClearRepeatEnter clear;
    EXPECT_EQ(clear.Serialize(), "");
    clear.cardNo = "7";
    expectParams(clear, "accessControlManager.clearRepeatEnter", R"({"CardNo": "7"})");
}

} // namespace
