// Vehicles that are on one of the device's lists, or should be.

#include "protocol/convert/traffic_list.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/listed_vehicle.h>

namespace devcodec {

namespace {

// Serves both events about vehicles that are missing from a list.
template <class Event>
void fillUnlisted(EventContext& ctx, json::Value data, Event& e) {
    readTriggered(ctx, data, e);
    // A missing number becomes -1, which keeps it apart from a sequence that really is 0.
    e.nSequence = numberOr(data["Sequence"], -1);
}

// The list is a template argument, fixed by the row: the trusted car's row passes allowed and the
// suspicious car's passes wanted. The record is parsed the same way apart from that.
template <TrafficList list, class Event>
void fillListed(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    ParseTrafficListRecord(data["CarInfo"], list, e.stuCarInfo);
}

void fillPlate(EventContext&, json::Value data, DEV_EVENT_TRAFFIC_NOT_ALLOWLIST_CAR_INFO& e) {
    data["PlateNumber"].text(e.szPlateNumber);
}

const EventRow rows[] = {
    event<fillUnlisted<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>>("TrafficStrangeCar"),
    event<fillListed<TrafficList::allowed, DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>>("TrafficTrustCar"),
    event<fillListed<TrafficList::wanted, DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>>("TrafficSuspiciousCar"),
    event<fillUnlisted<DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO>>("TrafficNotInAllowList"),
    event<fillPlate>("TrafficNotAllowlistCar"),
};

} // namespace

extern const EventFamily listedVehicle = {rows};

} // namespace devcodec
