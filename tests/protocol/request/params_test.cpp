#include "protocol/request/params.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

TEST(Params, GoBothWays) {
    expectKept<IntPoint>(coordinateParam, R"({"coordinate": [-1, 2]})");
    const auto region =
        expectKept<RegionMode>(regionMode, R"({"mode": "OutROIRegion", "rect": [1, 2, 3, 4]})");
    EXPECT_EQ(region.mode, 3u);
    expectKept<DeviceSysInfo>(deviceSysInfo, R"({"sysInfo": {"SerialNumber": "1", "SoftwareVersion": "2",
                                                             "FirmwareVersion": "3", "LibVersion": "4"}})");
    expectKept<LinkVideoSpeed>(linkVideoSpeed, R"({"linkVideoChannel": [1, 2], "speed": 1.5})");
    expectKept<PolygonOfChannel>(polygonOfChannel, R"({"Channel": 1, "Polygon": [[-5, 7], [8, 9]]})");
    expectKept<PolygonsOfChannel>(
        polygonsOfChannel,
        R"({"Channel": 1, "MultiPolygon": [{"Polygon": [[65535, 7]]}, {"Polygon": [[8, 9]]}]})");
    const auto lanes = expectKept<LaneLocks>(
        laneLocks,
        R"({"StateList": [{"Lane": 1, "State": "LockDown"}, {"Lane": 2, "State": ""}], "ControlType": "Manual"})");
    EXPECT_EQ(lanes.locks.at(0).state, 2u);
}

} // namespace
