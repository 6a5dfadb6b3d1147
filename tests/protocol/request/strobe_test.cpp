#include "protocol/request/strobe.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;

namespace {

template <std::size_t N>
void set(char (&field)[N], const char* text) {
    text::toLocal(text, field);
}

TEST(Strobe, OpensForAVehicle) {
    CReqOpenStrobe open;
    open.info.emOpenType = 3;
    open.info.nLocation = -1;
    open.info.bTrustCar = 2;
    open.info.nEntryOrExitType = 1;
    expectSent(open, R"({"id": 0, "method": "trafficSnap.openStrobe", "session": 0, "params": {"info": {
        "plateNumber": "", "openType": "Manual", "location": -1, "customParkNo": "", "isAutoOpen": false,
        "isTrustCar": true, "entryOrExitType": 1}}})");
    set(open.info.szPlateNumber, "A12345");
    set(open.info.szCustomParkNo, "P7");
    set(open.info.szKey, "k");
    open.info.emOpenType = 4;
    expectParams(open, "trafficSnap.openStrobe",
                 R"({"info": {"plateNumber": "A12345", "openType": "", "location": -1,
        "customParkNo": "P7", "isAutoOpen": false, "isTrustCar": true, "entryOrExitType": 1, "key": "k"}})");

    EXPECT_EQ(open.Deserialize(R"({"result": true})"), 0U);
    EXPECT_NE(open.Deserialize(R"({"result": false})"), 0U);
    EXPECT_NE(open.Deserialize(R"({"id": 1})"), 0U);
}

TEST(Strobe, Closes) {
    CReqCloseStrobe close;
    close.info.nLocation = 2;
    expectSent(close, R"({"id": 0, "method": "trafficSnap.closeStrobe", "object": 0, "session": 0,
                          "params": {"info": {"location": 2}}})");
    set(close.info.szCustomParkNo, "P7");
    set(close.info.szKey, "k");
    expectParams(close, "trafficSnap.closeStrobe",
                 R"({"info": {"location": 2, "customParkNo": "P7", "key": "k"}})");
}

TEST(Strobe, TakesOrdersOfOlderApplications) {
    OpenStrobeParams order;
    versions::clear(order);
    order.bTrustCar = 1;
    order.nEntryOrExitType = 2;
    set(order.szKey, "k");
    CReqOpenStrobe open;
    const auto bytes = std::as_bytes(std::span(&order, 1));
    EXPECT_TRUE(versions::fromCaller(bytes, open.info));
    EXPECT_EQ(open.info.nEntryOrExitType, 2);
    EXPECT_STREQ(open.info.szKey, "k");

    order.dwSize = offsetof(OpenStrobeParams, nEntryOrExitType);
    EXPECT_TRUE(versions::fromCaller(bytes, open.info));
    EXPECT_EQ(open.info.bTrustCar, 1);
    EXPECT_EQ(open.info.nEntryOrExitType, 0);
    EXPECT_STREQ(open.info.szKey, "");

    static_assert(versions::isDescribed<CloseStrobeParams>());
    static_assert(versions::isDescribed<AlwaysOpenStrobeParams>());
    static_assert(versions::isDescribed<ForbidOpenStrobeParams>());
}

TEST(Strobe, StaysAsItsScheduleSays) {
    WeekSchedule mornings = {};
    mornings.sections[1][0] = {1, 8, 0, 0, 12, 0, 0};
    json::Document rows;
    PacketWeekSchedule(rows.build(), mornings);
    const std::string schedule = R"("TimeSchedule": )" + json::write(rows.root());

    CReqAlwaysOpenStrobe open;
    open.info.bEnable = 2;
    open.info.stuTimeSchedule = mornings;
    open.info.nChannel = 3;
    expectParams(open, "trafficSnap.alwaysOpenStrobe", R"({"Enable": true, "Channel": 3, )" + schedule + "}");
    CReqForbidOpenStrobe forbid;
    forbid.info.nTime = 60;
    forbid.info.bEnable = 1;
    forbid.info.stuTimeSchedule = mornings;
    expectParams(forbid, "trafficSnap.forbidOpenStrobe",
                 R"({"info": {"time": 60, "Enable": true, )" + schedule + "}}");
    forbid.info.bEnable = 2;
    expectParams(forbid, R"({"info": {"time": 60, "Enable": false, )" + schedule + "}}");
}

} // namespace
