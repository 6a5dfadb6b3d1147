#include "protocol/request/parking.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

static_assert(versions::isDescribed<ParkingOrderState>());
static_assert(versions::isDescribed<ParkInfo>());

TEST(Parking, WhatDevicesAreTold) {
    CReqSetOrderState order;
    expectSent(order, R"({"id": 0, "method": "trafficParking.setOrderState", "object": 0, "session": 0})");
    order.states = {{0, 1, 2}, {0, 4, 3}};
    expectParams(order, "trafficParking.setOrderState",
                 R"({"state": [{"Lane": 1, "State": "Ordered"}, {"Lane": 4, "State": ""}]})");

    CReqRemoveParkingCarInfo remove;
    EXPECT_EQ(remove.Serialize(), "") << "no vehicle is not every vehicle";
    remove.parkingNo = "B12";
    expectParams(remove, "trafficParking.removeParkingCarInfo", R"({"ParkingNo": "B12"})");
    remove.plateNumbers = {"A1", "A2"};
    expectParams(remove, R"({"ParkingNo": "B12", "PlateNumber": ["A1", "A2"]})");
}

TEST(Parking, VehiclesHaveARecord) {
    CReqSetParkInfo request;
    ParkInfo& info = request.info;
    std::strcpy(info.szPlateNumber, "A1");
    std::strcpy(info.szResource, "Web");
    info.stuInTime = {2026, 5, 6, 7, 8, 9};
    info.emStatus = 2;
    info.dwChannel = 3;
    expectParams(request, "trafficParking.setParkInfo",
                 R"({"PlateNumber": "A1", "ParkTime": 0, "MasterofCar": "", "UserType": "", "RemainDay": 0,
        "ParkCharge": "", "RemainSpace": 0, "PassEnable": 0, "InTime": "2026-05-06 07:08:09",
        "OutTime": "0000-00-00 00:00:00", "Status": "Normal", "Custom": "", "SubUserType": "", "Remarks": "",
        "Resource": "Web", "ParkTimeout": 0, "Channel": 3})");
}

TEST(Parking, LightPlans) {
    const auto sent = [](const ParkingLightPlan& plan) {
        json::Document params;
        const bool fits = PacketParkingLightPlan(params.build(), plan);
        return fits ? json::write(params.root()) : "";
    };
    EXPECT_EQ(sent({256, "", {}, 0}), "");
    EXPECT_EQ(sent({7, "P1", {{1, 0, 10, 4}, {2, 7, 10, 0}, {3, 4, 20, 0}}, 2}),
              normal(R"({"PhysicalLane": 7, "CustomParkNo": "P1", "Channel": 2, "LightPlan": [
                  {"Color": "Red", "State": 0, "KeepTime": 10, "ColorEx": "Blue"},
                  {"Color": "Green", "State": 4, "KeepTime": 20, "ColorEx": ""}]})"));
}

} // namespace
