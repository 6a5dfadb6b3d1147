#include "protocol/request/wall_collection.h"

namespace devcodec {

namespace {

constexpr auto collectionSchedule = [](auto& io, auto& r) { io.as("schedule", r.schedule, powerSchedule); };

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
