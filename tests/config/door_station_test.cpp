#include "support.h"

#include <devcodec/config/door_station.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

const std::string lifts = R"({"IsCallLiftbyMainVTO": true, "MainVTOUsername": "Änne", "MainVTOPassword": "pw",
    "MainVTOIP": "10.1.1.1", "CustomCallliftCmd": 1, "Scene": -2, "CallLiftPattern": 3,
    "CallLiftMethod": [{"CallLiftProtocol": "p1", "CallliftCmd": 0}, {"CallLiftProtocol": "p2"},
                       {"CallLiftProtocol": "p3", "CallliftCmd": 8}],
    "NetworkLiftInfo": [{"IP": "10.1.1.2", "Port": 4000000000, "Name": "Süd"}], "CombinationMode": 0,
    "IsOpenDoorDelayCallLift": true, "DelayTime": 15, "PublicFloors": ["1", "-2", "EG"]})";

TEST(DoorStations, ComeBackAsTheyWereSent) {
    expectRoundTrips<VTHNumberInfoConfig>(
        "VTHNumberInfo",
        {R"({"ShortNumber": "101", "MiddleNumber": "1-101", "VirtualNumber": "v101", "Type": "Sub",
                              "MainNumber": "9901", "SubNumber": "7", "MainDeviceIP": "10.0.0.9",
                              "AppType": "Common", "LockState": -2, "Username": "Jörg", "Password": "geheim"})"});
    expectRoundTrips<VTOCallInfoConfig>(
        "VTOCallInfo", {R"({"MainVtoIP": "größe", "GroupCallEnable": true, "ManagerNumber": "888",
                            "UrgentNumber": "999", "CallVTSEnable": {"TimeSection": "1 08:30:05-17:45:59"},
                            "MaxExtensionIndex": 4000000000, "RoomRule": "Noserial", "MulticastEnable": false})"});
    expectRoundTrips<CallForwardConfig>(
        "CallForward",
        {R"({"AlwaysForwardEnable": true, "AlwaysForwardNumber": "1", "BusyForwardEnable": false,
                            "BusyForwardNumber": "2", "NoAnswerForwardEnable": true, "NoAnswerForwardNumber": "3"})"});
    const std::string none = R"({"IsCallLiftbyMainVTO": false, "MainVTOUsername": "", "MainVTOPassword": "",
        "MainVTOIP": "", "CustomCallliftCmd": 0, "Scene": 0, "CallLiftPattern": 0, "CallLiftMethod": [],
        "NetworkLiftInfo": [], "IsOpenDoorDelayCallLift": false, "DelayTime": 0, "PublicFloors": []})";
    expectRoundTrips("VTOCallLiftInfo", {lifts, "[" + lifts + ", " + none + "]", none},
                     usedRecords<VTOCallLiftInfoConfig>(2));
}

TEST(DoorStations, TellCommandsFromNone) {
    const auto read = parse<VTOCallLiftInfoConfig>("VTOCallLiftInfo", lifts);
    const CallLiftMethodEntry* methods = read->stuCallLiftMethod;
    EXPECT_THAT((std::array{methods[0].CallliftCmd, methods[1].CallliftCmd, methods[2].CallliftCmd,
                            read->nCombinationMode}),
                ElementsAre(1, 0, 9, 1));
    EXPECT_THAT((std::array{read->nMethodNum, read->nNetworkLiftNum, read->nPublicFloorNum}),
                ElementsAre(3, 1, 3));
    EXPECT_STREQ(read->szPublicFloors[2], "EG");
}

} // namespace
