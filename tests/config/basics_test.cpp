/*
 * Checks small basic settings: door station, work time, Wi-Fi search and GPS. Known values go
 * through a round trip, unknown kinds are read as 0, and counts too large for their arrays are cut
 * both when reading and when writing.
 */
#include "support.h"

#include <devcodec/config/basics.h>

using namespace devcodec::test;

namespace {

TEST(Basics, ComeBackAsTheyWereSent) {
    expectRoundTrip<CFG_VTO_BASIC_INFO>("VTOBasicInfo", R"({"Number": "8001", "DeviceType": 7, "Type": 2,
        "AnalogVersion": "V\u00e4", "FaceDetect": true, "Position": -3})");
    // 4000000000 is more than a signed 32-bit number can hold, so OutTimeEnd must be handled as
    // unsigned all the way.
    expectRoundTrip<CFG_WORK_TIME_INFO>("WorkTime", R"({"Enable": true, "WorkTimeStart": "08:30:00",
        "WorkTimeEnd": "17:05:59", "OutTimeStart": 10, "OutTimeEnd": 4000000000})");
    expectRoundTrip<CFG_GPS_LOCATION_VERSION_INFO>("GPSLocationVersion", R"({"Version": 3})");
    expectRoundTrip<CFG_AROUND_WIFI_SEARCH_INFO>(
        "AroudWifiSearch", R"({"Enable": true, "Period": -1, "OptimizNotification": false})");
    // The second module has neither SupportModes nor TransferPlatform, which covers lists with a
    // count of 0.
    expectRoundTrip<CFG_GPS_INFO>("GPS", R"([{"Enable": true, "SampleInterval": 1, "NotifyInterval": 2,
        "SyncTime": false, "CurMode": "MIX", "SupportModes": ["GPS", "BEIDOU"], "CurModule": "a", "ShowLocation": true,
        "SaveDays": 7, "TransferPlatform": ["JTBB", "JVQ"]}, {"Enable": false, "SampleInterval": 0,
        "NotifyInterval": 0, "SyncTime": true, "CurMode": "GPS", "CurModule": "", "ShowLocation": false,
        "SaveDays": 0}])");
}

TEST(Basics, ReadUnknownKindsAsZero) {
    // Both are one above the 7 and 2 that the round trip uses.
    const auto door = parse<CFG_VTO_BASIC_INFO>("VTOBasicInfo", R"({"DeviceType": 8, "Type": 3})");
    EXPECT_EQ(door->nDeviceType, 0);
    EXPECT_EQ(door->nType, 0);
    // Case matters here: "GPS" is known, "gps" is not.
    EXPECT_EQ(parse<CFG_GPS_INFO>("GPS", R"([{"CurMode": "gps"}])")->stuModules[0].emCurMode, 0U);
}

TEST(Basics, CountsAreCutAtTheirArrays) {
    std::string many = "[{}";
    for (int i = 0; i < 19; ++i) many += ", {}";
    const auto gps = parse<CFG_GPS_INFO>("GPS", many + "]");
    EXPECT_EQ(gps->nModuleNum, 16U);

    gps->nModuleNum = 1;
    gps->stuModules[0].nSupportModesNum = 7;
    // As an unsigned number this is 4294967295, which is cut to 3 just as the 7 above is cut to 5;
    // packing goes on instead of failing.
    gps->stuModules[0].nTransferPlatformNum = static_cast<std::uint32_t>(-1);
    const auto text = devcodec::json::Document::read(pack("GPS", gps.get()));
    EXPECT_EQ(text.root()[0]["SupportModes"].size(), 5);
    EXPECT_EQ(text.root()[0]["TransferPlatform"].size(), 3);
}

} // namespace
