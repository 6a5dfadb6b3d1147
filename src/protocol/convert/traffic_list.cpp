#include "protocol/convert/traffic_list.h"

#include "protocol/convert/members.h"
#include "protocol/convert/vehicle.h"
#include "protocol/convert/vehicle_words.h"

#include <iterator>

namespace devcodec {
namespace {

constexpr Both plateType{
    [](json::Value word, std::int32_t& type) { type = static_cast<std::int32_t>(ParsePlateType(word)); },
    [](json::Builder word, std::int32_t type) { word = EnumToText(type, PlateTypeNames, ZeroWord::own); }};
constexpr Words plateColors{PlateColorNames, {.anyCase = true}};
constexpr Words vehicleTypes{VehicleCategoryNames, {.anyCase = true}};
constexpr Words vehicleColors{VehicleColorNames, {.anyCase = true}};

// An item that says nothing keeps its place in the record, and isn't written.
constexpr auto authority = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) r.dwSize = sizeof r;
    io.flag({"OpenGate", r.emType}, r.bEnable);
    return Io::reading || r.emType != 0;
};

template <class Io, class Record>
void authorities(Io& io, Record& r) {
    std::size_t size = std::size(r.stuAuthorityList);
    io.list("AuthorityList", r.stuAuthorityList, size, authority);
    if constexpr (Io::reading) {
        const json::Value only = io.json["AuthorityList"]; // devices may send one without a list
        if (Reader item(only); only.present() && only.isObject()) authority(item, r.stuAuthorityList[0]);
        for (const TrafficListAuthority& item : r.stuAuthorityList)
            r.nAuthorityNum += static_cast<std::int32_t>(item.emType);
    }
}

template <class Io, class Record>
void members(Io& io, TrafficList list, Record& r) {
    if constexpr (Io::reading) r.dwSize = sizeof r;
    io.num("RecNo", r.nRecNo);
    io.text("MasterOfCar", r.szMasterOfCar);
    io.text("MasterOfCar", r.szMasterOfCarEx, Empty::left);
    io.text("PlateNumber", r.szPlateNumber);
    io.as("PlateType", r.emPlateType, plateType);
    io.word("PlateColor", r.emPlateColor, plateColors);
    io.word("VehicleType", r.emVehicleType, vehicleTypes);
    io.word("VehicleColor", r.emVehicleColor, vehicleColors);
    io.as("BeginTime", r.stuBeginTime, timeText);
    io.as("CancelTime", r.stuCancelTime, timeText);
    io.text("Province", r.szProvince);
    io.text("OwnerRemark", r.szOwnerRemark);
    if (list == TrafficList::allowed) {
        authorities(io, r);
        io.num({"Location", r.bLocation}, r.nLocation);
        io.text("CustomParkNo", r.szCustomParkNo);
        io.text("DepartMent", r.szDepartMent);
        io.text("CardID", r.szCardID);
        io.text("TelephoneNumber", r.szTelephoneNumber);
    } else {
        io.word("ControlledType", r.emControlledType, ControlledTypeNames);
        io.num("ControlledRouteID", r.nControlledRouteID);
    }
}

} // namespace

void ParseTrafficListRecord(json::Value entry, TrafficList list, TrafficListRecord& r) noexcept {
    Reader io(entry);
    if (entry.present()) members(io, list, r);
}

void PacketTrafficListRecord(json::Builder entry, TrafficList list, const TrafficListRecord& r) {
    Writer io(entry);
    members(io, list, r);
}

} // namespace devcodec
