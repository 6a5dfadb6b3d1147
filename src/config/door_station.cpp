// Door stations and indoor stations: their numbers, whom they call, and the lifts that they send for.

#include "config/configuration.h"

#include <devcodec/config/door_station.h>

namespace devcodec::config {

namespace {

constexpr std::string_view stationTypeNames[] = {"", "Main", "Sub"};
constexpr std::string_view appTypeNames[] = {"", "Common", "Manager"};

constexpr auto numbers = [](auto& io, auto& r) {
    io.text("ShortNumber", r.ShortNumber);
    io.text("MiddleNumber", r.MiddleNumber);
    io.text("VirtualNumber", r.VirtualNumber);
    io.word("Type", r.Type, stationTypeNames);
    io.text("MainNumber", r.MainNumber);
    io.text("SubNumber", r.SubNumber);
    io.text("MainDeviceIP", r.MainDeviceIP);
    io.word("AppType", r.AppType, appTypeNames);
    io.num("LockState", r.LockState);
    io.text("Username", r.Username);
    io.text("Password", r.Password);
};

constexpr std::string_view roomRuleNames[] = {"", "Serial", "Noserial"};

constexpr auto calls = [](auto& io, auto& r) {
    io.text("MainVtoIP", r.MainVtoIP);
    io.flag("GroupCallEnable", r.GroupCallEnable);
    io.text("ManagerNumber", r.ManagerNumber);
    io.text("UrgentNumber", r.UrgentNumber);
    io.inside("CallVTSEnable", [&](auto& times) { times.as("TimeSection", r.CallVTSTime, timeSection); });
    io.num("MaxExtensionIndex", r.MaxExtensionIndex);
    io.word("RoomRule", r.RoomRule, roomRuleNames);
    io.flag("MulticastEnable", r.MulticastEnable);
};

constexpr auto liftMethod = [](auto& io, auto& r) {
    io.text("CallLiftProtocol", r.CallLiftProtocol);
    io.as({"CallliftCmd", r.CallliftCmd}, r.CallliftCmd, oneMore);
};
constexpr auto networkLift = [](auto& io, auto& r) {
    io.text("IP", r.IP);
    io.num("Port", r.Port);
    io.text("Name", r.Name);
};
constexpr auto lifts = [](auto& io, auto& r) {
    io.flag("IsCallLiftbyMainVTO", r.bIsCallLiftbyMainVTO);
    io.text("MainVTOUsername", r.szMainVTOUsername);
    io.text("MainVTOPassword", r.szMainVTOPassword);
    io.text("MainVTOIP", r.szMainVTOIP);
    io.list("CallLiftMethod", r.stuCallLiftMethod, r.nMethodNum, liftMethod, Empty::written);
    io.num("CustomCallliftCmd", r.nCustomCallliftCmd);
    io.num("Scene", r.nScene);
    io.num("CallLiftPattern", r.nCallLiftPattern);
    io.list("NetworkLiftInfo", r.stuNetworkLiftInfo, r.nNetworkLiftNum, networkLift, Empty::written);
    io.as({"CombinationMode", r.nCombinationMode}, r.nCombinationMode, oneMore);
    io.flag("IsOpenDoorDelayCallLift", r.bIsOpenDoorDelayCallLift);
    io.num("DelayTime", r.nDelayTime);
    io.texts("PublicFloors", r.szPublicFloors, r.nPublicFloorNum, Empty::written);
};

constexpr auto forwarding = [](auto& io, auto& r) {
    io.flag("AlwaysForwardEnable", r.AlwaysForwardEnable);
    io.text("AlwaysForwardNumber", r.AlwaysForwardNumber);
    io.flag("BusyForwardEnable", r.BusyForwardEnable);
    io.text("BusyForwardNumber", r.BusyForwardNumber);
    io.flag("NoAnswerForwardEnable", r.NoAnswerForwardEnable);
    io.text("NoAnswerForwardNumber", r.NoAnswerForwardNumber);
};

constexpr Configuration rows[] = {
    {"VTHNumberInfo", codec<VTHNumberInfoConfig>(numbers), tableOf(anObject), rootOf(Root::one)},
    {"VTOCallInfo", codec<VTOCallInfoConfig>(calls), tableOf(anObject), rootOf(Root::one)},
    {"VTOCallLiftInfo", codec<VTOCallLiftInfoConfig>(lifts), tableOf(Records::nested),
     rootOf(Root::perRecord)},
    {"CallForward", codec<CallForwardConfig>(forwarding), tableOf(Records::nested), rootOf(Root::perRecord)},
};

} // namespace

extern const Family doorStationTables = {rows};

} // namespace devcodec::config
