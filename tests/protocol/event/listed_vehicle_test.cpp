#include "protocol/event/traffic.h"

#include <devcodec/event/listed_vehicle.h>

using namespace devcodec::test;

namespace {

using Strange = DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO;
using Trusted = DEV_EVENT_TRAFFIC_TRUST_CAR_INFO;
using Suspicious = DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO;
using Unlisted = DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO;

TEST(ListedVehicles, TakeEveryMemberOfTheirStructure) {
    expectTraffic<Strange>("TrafficStrangeCar", 0x47a, Car::apart);
    expectTraffic<Trusted>("TrafficTrustCar", 0x499, Car::apart);
    expectTraffic<Suspicious>("TrafficSuspiciousCar", 0x49a, Car::apart);
    expectTraffic<Unlisted>("TrafficNotInAllowList", 0x4c0, Car::apart);

    const auto unknown = [](const auto& e) {
        EXPECT_EQ(numbers(e.nTriggerType, e.nSequence, e.nLane), numbers(-1, -1, 0));
    };
    expectEvent<Strange>("TrafficStrangeCar", 0x47a, R"({"TriggerType": null})", unknown);
    expectEvent<Unlisted>("TrafficNotInAllowList", 0x4c0, "{}", unknown);
}

TEST(ListedVehicles, BringTheirEntryOfTheList) {
    const std::string members = R"({"CarInfo": {"PlateNumber": "K 12345", "ControlledType": "Stolen",
        "AuthorityList": [{"OpenGate": true}]}})";
    expectEvent<Trusted>("TrafficTrustCar", 0x499, members, [](const Trusted& e) {
        const TrafficListRecord& entry = e.stuCarInfo;
        EXPECT_STREQ(entry.szPlateNumber, "K 12345");
        EXPECT_EQ(numbers(entry.dwSize, entry.nAuthorityNum, entry.stuAuthorityList[0].bEnable,
                          entry.emControlledType),
                  numbers(804, 1, 1, 0));
    });
    expectEvent<Suspicious>("TrafficSuspiciousCar", 0x49a, members, [](const Suspicious& e) {
        const TrafficListRecord& entry = e.stuCarInfo;
        EXPECT_EQ(numbers(entry.dwSize, entry.nAuthorityNum, entry.emControlledType), numbers(804, 0, 13));
    });
    expectEvent<Trusted>("TrafficTrustCar", 0x499, "{}",
                         [](const Trusted& e) { EXPECT_EQ(e.stuCarInfo.dwSize, 0U); });
}

TEST(ListedVehicles, AreMissedByTheirPlate) {
    using Event = DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO;
    expectEvent<Event>("TrafficNotAllowlistCar", 0x4ed, R"({"PlateNumber": "K 1"})",
                       [](const Event& e) { EXPECT_STREQ(e.szPlateNumber, "K 1"); });
}

} // namespace
