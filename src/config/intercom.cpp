// Intercoms: buildings and their numbers, who is called how, and what indoor stations do.

#include "config/configuration.h"
#include "config/fields.h"
#include "utils/scan.h"

#include <devcodec/config/intercom.h>

#include <algorithm>
#include <string>
#include <string_view>
#include <utility>

namespace devcodec::config {

namespace {

constexpr auto building = []<class Io>(Io& io, auto& r) {
    const auto kept = io.keeping();
    kept.text("IssueNumber", r.szIssueNumber);
    kept.text("SectionNumber", r.szSectionNumber);
    kept.text("BuildingNumber", r.szBuildingNumber);
    kept.text("BuildingUnitNumber", r.szBuildingUnitNumber);
    kept.text("SectionUnitNumber", r.szSectionUnitNumber);
    kept.num("UnitFloorNumber", r.nUnitFloorNumber);
    kept.num("FloorPerRoomNumber", r.nFloorPerRoomNumber);
    kept.flag("CreateRoom", r.bCreateRoom);
    if (Io::reading || r.emSystemType == 1 || r.emSystemType == 2)
        kept.as("SystemType", r.emSystemType, upTo<2>);
    io.flag("EnableSection", r.bEnableSection);
    io.num("BuildingNumBit", r.nBuildingNumBit);
    io.num("TotalRoomNumber", r.nTotalRoomNumber);
    io.text("BuildingName", r.szBuildingName);
};

// A number that devices hold as a text; some send it as a number.
constexpr Both digits{
    [](json::Value text, std::int32_t& number) {
        number = text.i32();
        scan(text.str(), "%d", number);
    },
    [](json::Builder text, std::int32_t number) { text = std::string_view(std::to_string(number)); }};

constexpr auto buildingOutside = [](auto& io, auto& r) {
    io.as("FloorCount", r.nFloorCount, digits);
    io.as("RoomCount", r.nRoomCount, digits);
    io.texts("BeginNumber", r.szBeginNumbers, r.nBeginNumberCount);
    io.as("TotalBuildingNumber", r.nTotalBuildingNumber, digits);
    io.as("BuildingPerUintNumber", r.nBuildingPerUnitNumber, digits);
};

constexpr auto station = [](auto& io, auto& r) {
    io.text("DevType", r.szDevType);
    io.text("DevName", r.szDevName);
    io.text("IP", r.szIP);
    io.num("Port", r.nPort);
    io.text("UserName", r.szUserName);
    io.text("PassWord", r.szPassWord);
    io.text("DevID", r.szDevID);
    io.text("ParentID", r.szParentID);
};

// One station may stand there without a list around it.
constexpr auto stations = []<class Io>(Io& io, auto& r) {
    const auto list = callers(r.pstuDevList, r.nMaxCount);
    if (list.empty()) return false;
    if constexpr (Io::reading) {
        if (!io.json.isArray()) {
            std::ranges::fill(list, CFG_DEV_LIST_ITEM{}); // nothing is left of another device
            station(io, list.front());
            r.nRetCount = 1;
            return true;
        }
    }
    listInRoom(io, self, list, r.nRetCount, station);
    if constexpr (Io::reading) r.nRetCount = static_cast<std::uint32_t>(io.json.size());
    return true;
};

constexpr auto callNumbers = [](auto& io, auto& r) {
    io.flag("AreaEnable", r.bAreaEnable);
    io.text("AreaNumber", r.szAreaNumber);
    io.flag("MiddleNumberCallEnable", r.bMiddleNumberCallEnable);
    io.text("VTHMiddleNumberPrefix", r.szVTHMiddleNumberPrefix);
    io.text("VTHLongNumberPrefix", r.szVTHLongNumberPrefix);
    io.text("VTOShortNumber", r.szVTOShortNumber);
    io.text("VTOMiddleNumberPrefix", r.szVTOMiddleNumberPrefix);
    io.text("VTOLongNumbrPrefix", r.szVTOLongNumberPrefix);
    io.text("VTSLongNumber", r.szVTSLongNumber);
    io.text("VillaCallVTHNum", r.szVillaCallVTHNum);
};

constexpr auto dialRule = []<class Io>(Io& io, auto& r) {
    io.flag("BuildingModeEnable", r.bBuildingModeEnable);
    io.flag("UnitModeEnable", r.bUnitModeEnable);
    io.flag("ExtentionModeEnable", r.bExtentionModeEnable);
    char separator[] = {r.chSeperator, '\0'};
    io.text("Seperator", separator);
    if constexpr (Io::reading) r.chSeperator = separator[0];
};

constexpr auto forwardedRoom = [](auto& io, auto& r) {
    io.text("RoomNumber", r.szRoomNumber);
    io.texts("ForwardNumbers", r.szForwardNumbers, r.nForwardNumberNum);
};

// Without rooms there is no list: those of an earlier reading don't stay.
constexpr auto forwarding = []<class Io>(Io& io, auto& r) {
    io.flag("Enable", r.bEnable);
    if constexpr (Io::reading) r.nGroupNum = 0;
    io.list("Groups", r.stuGroups, r.nGroupNum, forwardedRoom);
    if constexpr (Io::reading)
        if (const json::Value groups = io.json["Groups"]; groups.isArray()) r.nGroupNum = groups.size();
};

constexpr auto calledTime = [](auto& io, auto& r) { io.as("CalledEnable", r, timeSection); };

constexpr std::string_view placeNames[] = {"",        "Supermarket", "Restaurant", "Hospital",
                                           "Manager", "Custom",      "Fruitstore"};

constexpr auto shortcut = [](auto& io, auto& r) {
    io.text("CallNumber", r.szCallNumber);
    io.word("PositionType", r.emPositionType, placeNames);
};

constexpr auto shortcuts = []<class Io>(Io& io, auto& r) {
    const auto calls = callers(r.pstuShortcutCall, r.nMaxCount);
    if (!Io::reading && std::cmp_greater(r.nRetCount, calls.size())) return false;
    io.list(self, calls, r.nRetCount, shortcut);
    return true;
};

constexpr auto timeLimit = [](auto& io, auto& r) {
    io.num("MaxRingingTime", r.nMaxRingingTime);
    io.num("MaxConnectingTime", r.nMaxConnectingTime);
    io.num("MaxLeaveWordTime", r.nMaxLeaveWordTime);
};

constexpr auto phone = [](auto& io, auto& r) {
    io.text("RingFile", r.szRingFile);
    io.num("RingVolume", r.nRingVolume);
    io.num("TalkVolume", r.nTalkVolume);
    io.as("DisableRingStartTime", r.stuDisableRingStartTime, timeRecord);
    io.as("DisableRingEndTime", r.stuDisableRingEndTime, timeRecord);
    std::size_t limits = std::size(r.stuTimeLimit); // all are written
    io.list("TimeLimit", r.stuTimeLimit, limits, timeLimit);
    io.num("MaxMonitorTime", r.nMaxMonitorTime);
    io.num("MaxRecordTime", r.nMaxRecordTime);
    io.flag("SnapEnable", r.bSnapEnable);
    io.flag("RingSoundEnable", r.bRingSoundEnable);
    io.text("VthRingFile", r.szVthRingFile);
    io.num("VthRingVolume", r.nVthRingVolume);
    io.flag("LeaveMsgSoundEnable", r.bLeaveMsgSoundEnable);
    io.flag("SilenceEnable", r.bSilenceEnable);
    io.num("MaxMonitorIPCTime", r.nMaxMonitorIPCTime);
    io.num("ReviseTime", r.nReviseTime);
    io.flag("TalkRecordUpload", r.bTalkRecordUpload);
    io.num("SnapShotCount", r.nSnapShotCount);
    io.flag("RemoteControl", r.bRemoteControl);
    io.flag("LeaveMessageEnable", r.bLeaveMessageEnable);
    io.flag("LeaveMessageUpload", r.bLeaveMessageUpload);
    io.flag("LocalVideoEnable", r.bLocalVideoEnable);
    io.flag("PublishInfoOverlayingEnable", r.bPublishInfoOverlayingEnable);
};

// Some devices end these names with a blank; that member counts before the one without.
template <class Io, class Field>
void spacedFlag(Io& io, std::string_view spaced, Field& field) {
    std::string_view name = spaced.substr(0, spaced.size() - 1);
    if constexpr (Io::reading)
        if (io.json[spaced].present()) name = spaced;
    io.flag(name, field);
}

constexpr auto phoneCalls = [](auto& io, auto& r) {
    io.flag("AlarmOutputEnable ", r.bAlarmOutputEnable); // all devices end this one with a blank
    spacedFlag(io, "NoAnswerTransferPlatformEnable ", r.bNoAnswerTransferPlatformEnable);
    spacedFlag(io, "EachCallEnable ", r.bEachCallEnable);
    io.inside("AutoAnswer", [&](auto& answer) {
        spacedFlag(answer, "Enable ", r.bAutoAnswerEnable);
        answer.texts("InviteNumberList", r.szInviteNumbers, r.nInviteNumberCount);
    });
    io.flag("VTOCallSoundEnable", r.bVTOCallSoundEnable);
    io.text("VTOCallSound", r.szVTOCallSound);
    io.flag("EnableCall", r.bEnableCall);
};

// Members that are missing leave the caller's fields as they are, but a table has to be there.
constexpr Reading tableOverCallers{.clear = Clear::nothing};
constexpr Reading phoneTable{.clear = Clear::members, .noTable = NoTable::passedOver};

constexpr Configuration rows[] = {
    {"Building", codec<CFG_BUILDING_INFO>(building), {.clear = Clear::members}},
    {"BuildingExternal", codec<CFG_BUILDING_EXTERNAL_INFO>(buildingOutside), tableOverCallers},
    {"DevList", codec<CFG_DEV_LIST>(stations), tableOver(Records::one, anObject | anArray)},
    {"VTOCall", codec<CFG_VTO_CALL_INFO>(callNumbers), tableOverCallers},
    {"DialRule", codec<CFG_DIAL_RULE_INFO>(dialRule), tableOverCallers},
    {"VTNoAnswerForward", codec<CFG_VT_NOANSWER_FORWARD_INFO>(forwarding), tableOverCallers},
    {"VTSCallInfo", codec<TimeSection>(calledTime), merged(tableOver(Records::one))},
    {"ShortcutCall",
     codec<CFG_SHORTCUT_CALL_LIST>(shortcuts),
     {.clear = Clear::members, .noTable = NoTable::noRecord, .addsToReturned = true}},
    {"VideoTalkPhoneGeneral", codec<CFG_VT_PHONE_GENERAL_INFO>(phone), phoneTable, rootOf(Root::one)},
    {"VideoTalkPhoneBasic", codec<CFG_VT_PHONE_BASIC_INFO>(phoneCalls), phoneTable, rootOf(Root::one)},
};

} // namespace

extern const Family intercomTables = {rows};

} // namespace devcodec::config
