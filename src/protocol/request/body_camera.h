// Body cameras of the police, and the stations in whose slots they stand.
//
// All of these are descriptions of "params" (protocol/convert/members.h). The layer above the
// library sends and reads them.
#pragma once

#include "protocol/convert/members.h"
#include "protocol/request/params.h"

#include <devcodec/common.h>

#include <string>
#include <vector>

namespace devcodec {

// Who may take a camera out of a slot

struct StationSlot {
    std::int32_t slot = 0;
    std::vector<std::string> policeIDs;
};
inline constexpr auto stationSlot = [](auto& io, auto& r) {
    io.num("Slot", r.slot);
    io.texts("PoliceID", r.policeIDs);
};
inline constexpr auto stationSlots = [](auto& io, auto& slots) { io.list("list", slots, stationSlot); };

struct BodyCameraState {
    std::int32_t state = 0;
    std::string serialNumber;
};
struct BodyCameraStates {
    std::int32_t total = 0; // may be more than this part of the list has
    std::vector<BodyCameraState> cameras;
};
inline constexpr auto cameraStates = [](auto& io, auto& r) {
    io.num("total", r.total);
    io.list("list", r.cameras, [](auto& item, auto& camera) {
        item.num("State", camera.state);
        item.text("SN", camera.serialNumber);
    });
};

// Lists of texts, and of flags. Texts give false when there is no list.
inline bool ParseTextList(json::Value params, std::vector<std::string>& texts) {
    Reader(params).texts("list", texts);
    return params["list"].present() && params["list"].isArray();
}
inline void ParseFlagList(json::Value params, std::vector<bool>& flags) {
    flags.clear();
    for (const json::Value flag : params["list"]) flags.push_back(flag.flag());
}

struct EvidenceQuery {
    std::int32_t channel = 0;
    DateTime startTime = {};
    DateTime endTime = {};
    std::vector<std::uint32_t> types; // 1 jpg, 2 dav
    std::string comment;
    std::int32_t crimeType = 0;
    std::int32_t crimeTag = 0;
};
inline constexpr std::string_view EvidenceTypeNames[] = {"", "jpg", "dav"};
inline constexpr auto evidenceQuery = [](auto& io, auto& r) {
    io.num("Channel", r.channel);
    io.as("StartTime", r.startTime, timeText);
    io.as("EndTime", r.endTime, timeText);
    io.words("Types", r.types, Words(EvidenceTypeNames, {.onlyKnown = true}));
    io.text("Comment", r.comment);
    io.inside("Custom", [&](auto& custom) {
        custom.num("CrimeType", r.crimeType);
        custom.num("CrimeTag", r.crimeTag);
    });
};

} // namespace devcodec
