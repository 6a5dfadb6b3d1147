#include "protocol/request/wall_collection.h"

namespace devcodec {

namespace {

constexpr auto collectionSchedule = []<class Io>(Io& io, auto& r) {
    powerSchedule(io, "schedule", r.schedule);
    return Io::reading || r.schedule.has_value();
};

} // namespace

void CReqMonitorWallCollectionGetSchedule::write(json::Builder params) const {
    if (object != 0) params["object"] = object;
    if (names.empty())
        params["name"][0] = "All";
    else
        Writer(params).texts("name", names);
}
void CReqMonitorWallCollectionGetSchedule::read(json::Value params) {
    schedules.clear();
    Reader(params).named("info", schedules, &CollectionSchedule::name, collectionSchedule);
}

bool CReqMonitorWallCollectionSetSchedule::sendable() const {
    return std::ranges::any_of(schedules, [](const auto& item) { return item.schedule.has_value(); });
}
void CReqMonitorWallCollectionSetSchedule::write(json::Builder params) const {
    if (object != 0) params["object"] = object;
    Writer(params).named("info", schedules, &CollectionSchedule::name, collectionSchedule);
}

void CReqMonitorWallGetCollectionNames::read(json::Value params) {
    names.clear();
    const json::Value ids = params["controlIDs"];
    for (const json::Value name : params["names"])
        names.push_back({name.text(), ids[static_cast<int>(names.size())].text()});
}

} // namespace devcodec
