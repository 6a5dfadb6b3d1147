// Lights, fans, and the door stations that an indoor monitor knows.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/lights.h>

namespace devcodec::config {

namespace {

constexpr std::string_view modeNames[] = {"", "Close", "Open", "Linkage"};
constexpr auto mode = [](auto& io, auto& r) { io.word("Mode", r.emMode, modeNames, {.empty = Empty::left}); };

constexpr auto lights = [](auto& io, auto& r) {
    io.list(self, r.bLightEnable, r.nLightNum, [](auto& light, auto& on) { light.flag("Enable", on); });
};

// Names and passwords have two fields; devices may have longer ones than the first.
constexpr auto station = []<class Io>(Io& io, auto& r) {
    io.as("Enable", r.bEnable, numberedFlag);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.text("MiddleNumber", r.szMiddleNumber);
    io.text("MachineAddress", r.szMachineAddress);
    io.word("Type", r.emType, VtoInfoTypeNames);
    io.text("RingFile", r.szRingFile);
    io.num("RingVolume", r.nRingVolume);
    io.num("LockNumber", r.nLockNumber);
    if constexpr (Io::reading) r.bCredentialsEx = 1;
    if (Io::reading || !r.bCredentialsEx) {
        io.text("Username", r.szUserName);
        io.text("Password", r.szPassword);
    }
    if (r.bCredentialsEx) {
        io.text("Username", r.szUserNameEx);
        io.text("Password", r.szPasswordEx);
    }
};
constexpr auto stations = [](auto& io, auto& r) {
    io.named(self, r.stuVTO, r.nVTONum, &CFG_VTO_INFO_ENTRY::szName, station);
};

constexpr Reading over{.clear = Clear::members, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"Floodlight", codec<CFG_FLOODLIGHT_INFO>(mode), over, rootOf(Root::one)},
    {"AirFan", codec<CFG_AIR_FAN_INFO>(mode), over, rootOf(Root::one)},
    {"LightGlobal", codec<CFG_LIGHT_GLOBAL_INFO>(lights), {.clear = Clear::members}, rootOf(Root::one)},
    {"VTOInfo",
     codec<CFG_VTO_INFO>(stations),
     {.clear = Clear::first, .noTable = NoTable::emptyRecord},
     rootOf(Root::one)},
};

} // namespace

extern const Family lightsTables = {rows};

} // namespace devcodec::config
