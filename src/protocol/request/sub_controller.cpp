#include "protocol/request/sub_controller.h"

namespace devcodec {

namespace {

constexpr std::string_view accessPropertyNames[] = {"", "bidirect", "unidirect"};

constexpr auto door = [](const Reader& io, SubControllerDoor& r) {
    io.num("Door", r.door);
    io.texts("ReaderID", r.readerIDs);
};
constexpr auto controller = [](const Reader& io, SubControllerInfo& r) {
    io.num("DevAddr", r.devAddr);
    io.text("Name", r.name);
    io.word("AccessProperty", r.accessProperty, accessPropertyNames);
    io.text("DeviceType", r.deviceType);
    io.text("VerSion", r.version); // as devices write it
    io.list("DoorToReadID", r.doors, door);
};

} // namespace

void ReqAccessCTLManagerRemoveDeivce::read(json::Value params) {
    results.clear();
    Reader(params).list("devInfo", results, [](const Reader& io, SubControllerResult& r) {
        io.num("DevAddr", r.devAddr);
        io.num("FaiedCode", r.code); // as devices write it
    });
}

void ReqAccessCTLManagerSyncTime::read(json::Value params) {
    errorDevAddrs.clear();
    Reader(params).nums("errorDevAddrs", errorDevAddrs);
}

void ReqAccessCTLManagerGetInfo::read(json::Value params) {
    controllers.clear();
    Reader(params).list("devInfo", controllers, controller);
}

void ReqAccessCTLManagerGetState::read(json::Value params) {
    states.clear();
    Reader(params).list("devStates", states, [](const Reader& io, SubControllerResult& r) {
        io.num("DevAddr", r.devAddr);
        io.num("State", r.code);
    });
}

} // namespace devcodec
