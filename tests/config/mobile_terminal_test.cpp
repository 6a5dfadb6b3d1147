#include "support.h"

#include <devcodec/config/mobile_terminal.h>

using namespace devcodec::test;

namespace {

TEST(MobileTerminals, ComeBackAsTheyWereSent) {
    expectRoundTrips<VehicleConfig>("Vehicle", {R"({"PlateNumber": "KÖ-AB 12"})"});
    expectRoundTrips(
        "IdlingTime",
        {R"([{"IdlingTimeThreshold": 5, "SpeedThreshold": 6}, {"IdlingTimeThreshold": -7, "SpeedThreshold": 8}])"},
        usedRecords<IdlingTimeConfig>(2));
    expectRoundTrips<CarDiverStateConfig>("CarDiverState",
                                          {R"({"AccelerationThreshold": 7, "DecelerationThreshold": -8})"});
    expectRoundTrips<PoliceMapConfig>("PoliceMap", {R"(["eins", "", "drei ß"])", R"(["vier"])"});
}

TEST(MobileTerminals, SayWhoTheyAre) {
    const auto info = parse<DeviceInfoConfig>(
        "DeviceInfo", R"({"Serial": "S1", "Mode": "Größe", "Resolution": "1080P", "CameraID": "c4"})");
    EXPECT_STREQ(info->Serial, "S1");
    EXPECT_STREQ(info->Mode, "Größe");
    EXPECT_STREQ(info->Resolution, "1080P");
    EXPECT_STREQ(info->CameraID, "c4");
    char text[256];
    EXPECT_EQ(CLIENT_PacketData("DeviceInfo", info.get(), sizeof *info, text, sizeof text), 0);
}

} // namespace
