#include "protocol/request/strobe.h"

#include "protocol/convert/members.h"

namespace devcodec {

namespace {

constexpr std::string_view openTypes[] = {"", "Normal", "Test", "Manual"};

constexpr auto openStrobe = [](const Writer& io, const OpenStrobeParams& r) {
    io.text("plateNumber", r.szPlateNumber);
    io.word("openType", r.emOpenType, openTypes);
    io.num("location", r.nLocation);
    io.text("customParkNo", r.szCustomParkNo);
    io.flag("isAutoOpen", r.bAutoOpen);
    io.flag("isTrustCar", r.bTrustCar);
    io.num("entryOrExitType", r.nEntryOrExitType);
    io.text("key", r.szKey, Empty::left);
};

constexpr auto closeStrobe = [](const Writer& io, const CloseStrobeParams& r) {
    io.num("location", r.nLocation);
    io.text("customParkNo", r.szCustomParkNo, Empty::left);
    io.text("key", r.szKey, Empty::left);
};

constexpr auto forbidOpenStrobe = [](const Writer& io, const ForbidOpenStrobeParams& r) {
    io.num("time", r.nTime);
    io.flag("Enable", r.bEnable, Flag::one);
    io.as("TimeSchedule", r.stuTimeSchedule, weekSchedule);
};

} // namespace

void CReqOpenStrobe::write(json::Builder params) const { Writer(params).object("info", info, openStrobe); }
void CReqCloseStrobe::write(json::Builder params) const { Writer(params).object("info", info, closeStrobe); }

void CReqAlwaysOpenStrobe::write(json::Builder params) const {
    const Writer io(params);
    io.flag("Enable", info.bEnable);
    io.num("Channel", info.nChannel);
    io.as("TimeSchedule", info.stuTimeSchedule, weekSchedule);
}

void CReqForbidOpenStrobe::write(json::Builder params) const {
    Writer(params).object("info", info, forbidOpenStrobe);
}

} // namespace devcodec
