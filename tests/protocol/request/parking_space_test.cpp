#include "protocol/request/parking_space.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(ParkingSpace, TellsWhatStandsOnIt) {
    CGetParkingSpaceStatus status;
    expectSent(status, R"({"id": 0, "method": "trafficSnap.getParkingSpaceStatus", "object": 0,
                           "params": {"condition": null}, "session": 0})");
    status.lanes = {3, 4};
    expectParams(status, "trafficSnap.getParkingSpaceStatus", R"({"condition": {"Lane": [3, 4]}})");

    status.most = 2;
    answer(status, R"({"status": [{"Lane": 3, "PictureId": 4000000000, "TrafficCar": {
        "PlateNumber": "A12345", "DeviceAddress": "Gate"}}, null, {"Lane": 4}, {"Lane": 5}]})");
    ASSERT_EQ(status.spaces.size(), 2U);
    const ParkingSpaceStatusInfo& taken = status.spaces[0];
    EXPECT_EQ(taken.dwSize, sizeof taken);
    EXPECT_EQ(taken.nLane, 3);
    EXPECT_EQ(taken.nPictureId, 4000000000U);
    EXPECT_STREQ(taken.stuTrafficCar.szPlateNumber, "A12345");
    EXPECT_STREQ(taken.stuTrafficCar.pszDeviceAddress, "Gate");
    EXPECT_EQ(status.spaces[1].nLane, 4);
    EXPECT_EQ(status.spaces[1].stuTrafficCar.pszDeviceAddress, nullptr);

    answer(status, "null");
    EXPECT_THAT(status.spaces, IsEmpty());
}

TEST(ParkingSpace, PicturesFollowTheNotification) {
    CAttachParkingSpaceData attach;
    attach.object = 5;
    attach.pictureId = 7;
    expectSent(attach, R"({"id": 0, "method": "trafficSnap.attachParkingSpaceData", "object": 5,
                           "params": {"pictureId": 7, "proc": null}, "session": 0})");
    EXPECT_EQ(attach.Deserialize(R"({"result": true})"), 0U);
    EXPECT_FALSE(attach.notified);

    const auto receive = [&](const std::string& text, const std::string& data) {
        attach.dataOffset = static_cast<std::uint32_t>(text.size() + 1);
        const std::string received = text + '\0' + data;
        const std::uint32_t error = attach.Deserialize(received);
        return error ? "refused" : std::string(attach.data);
    };
    const auto notification = [](const char* method, const char* length) {
        return std::string(R"({"method": ")") + method + R"(", "params": {"length": )" + length + "}}";
    };
    EXPECT_EQ(receive(notification("client.notifySnapData", "4"), "JPEG and more"), "JPEG");
    EXPECT_TRUE(attach.notified);
    EXPECT_EQ(receive(notification("client.notifySnapData", "4294967295"), "JPEG"), "JPEG"); // only what came
    EXPECT_EQ(receive(notification("client.notifySnapData", "4"), ""), "");
    EXPECT_EQ(receive(notification("client.notifysnapdata", "4"), "JPEG"), "refused");
    EXPECT_THAT(attach.data, IsEmpty());

    CDetachParkingSpaceData detach(attach);
    expectSent(detach, R"({"id": 0, "method": "trafficSnap.detachParkingSpaceData", "object": 5,
                           "params": {"pictureId": 7, "proc": null}, "session": 0})");
    EXPECT_NE(detach.Deserialize(R"({"id": 1})"), 0U); // not confirmed
    EXPECT_EQ(detach.Deserialize(R"({"result": true})"), 0U);
}

TEST(ParkingSpace, LightsAreSetAsTheyWere) {
    CReqGetCarPortLightStatus get;
    expectParams(get, "trafficSnap.getParkingSpaceLightStatus", "null");
    CReqSetCarPortLightStatus set;
    const auto sentBack = [&](const std::string& status) {
        answer(get, R"({"status": )" + status + "}");
        set.status = get.status;
        const json::Document sent = json::Document::read(set.Serialize());
        return json::write(sent["params"]["status"]);
    };
    EXPECT_EQ(sentBack(R"({"delayTime": 0, "keepTime": 30, "lights": [{"color": "GREEN", "state": 2},
                           {"color": "yellow", "state": 1}, {"color": "red", "state": 3}, {}, {}]})"),
              normal(R"({"delayTime": 0, "keepTime": 30, "lights": [{"color": "green", "state": 2},
                           {"state": 1}, {"color": "red"}, null]})"));
    EXPECT_EQ(get.status.stuLights[1].emColor, -1);
    EXPECT_EQ(get.status.stuLights[1].dwSize, sizeof(CarPortLightInfo));
    EXPECT_EQ(sentBack(R"({"keepTime": 0, "lights": [{"state": 0}]})"),
              normal(R"({"keepTime": 0, "lights": [{"state": 0}]})"));
    EXPECT_NE(get.Deserialize(R"({"result": true})"), 0U) << "tells nothing that could be set";
}

} // namespace
