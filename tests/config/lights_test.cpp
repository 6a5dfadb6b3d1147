#include "support.h"

#include <devcodec/config/lights.h>

using namespace devcodec::test;

namespace {

TEST(Lights, ComeBackAsTheyWereSent) {
    expectRoundTrips<CFG_FLOODLIGHT_INFO>("Floodlight", {R"({"Mode": "Open"})", "null"});
    expectRoundTrips<CFG_AIR_FAN_INFO>("AirFan", {R"({"Mode": "Linkage"})"});
    expectRoundTrips<CFG_LIGHT_GLOBAL_INFO>("LightGlobal", {R"([{"Enable": true}, {"Enable": false}])"});
}

TEST(DoorStations, KeepLongPasswords) {
    const std::string password(100, 'p');
    const std::string table = R"({"a": {"Enable": true, "Address": "10.0.0.1", "Port": 1, "Type": "Vto",
        "MiddleNumber": "2", "MachineAddress": "m", "Username": "u", "Password": ")" +
                              password + R"(", "RingFile": "r", "RingVolume": 3, "LockNumber": 4}})";
    expectRoundTrips<CFG_VTO_INFO>("VTOInfo", {table});
    auto stations = parse<CFG_VTO_INFO>("VTOInfo", table);
    stations->stuVTO[0].bCredentialsEx = 0;
    std::strcpy(stations->stuVTO[0].szPassword, "short");
    EXPECT_THAT(pack("VTOInfo", stations.get()), testing::HasSubstr("\"short\""));
}

} // namespace
