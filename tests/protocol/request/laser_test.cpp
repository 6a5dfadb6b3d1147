#include "protocol/request/laser.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Laser, DistancesAreRead) {
    CReqGetDistanceRes distance;
    distance.channel = 2;
    expectParams(distance, "LaserDistMeasure.getDistanceRes", R"({"Channel": 2})");
    answer(distance, R"({"Distance": 120, "OverTimeStatus": 1, "Status": 7})");
    EXPECT_EQ(distance.distance.nDistance, 120u);
    EXPECT_EQ(distance.distance.nOverTimeStatus, 1);
    EXPECT_EQ(distance.distance.nStatus, 7);
    for (const char* status : {"8", "-1", R"("3")"}) {
        answer(distance, std::string(R"({"Status": )") + status + "}");
        EXPECT_EQ(distance.distance.nStatus, -1) << status;
    }
    expectRefused(distance, "{}"); // 0 metres would be a measurement

    CReqGetLaserDistMeasureCaps caps;
    caps.channel = 2;
    expectParams(caps, "LaserDistMeasure.getCaps", R"({"channel": 2})");
    answer(caps, R"({"caps": {"Support": true, "Type": "A type that is longer than its field is"}})");
    EXPECT_EQ(caps.caps.bSupport, 1);
    EXPECT_STREQ(caps.caps.szType, "A type that is longer than its ");
}

} // namespace
