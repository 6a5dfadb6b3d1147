// Who passes which doors when: routes, groups, schedules, and what a door shows.

#include "config/access.h"
#include "config/configuration.h"
#include "protocol/names/device_words.h"
#include "utils/log.h"

#include <devcodec/config/access.h>

namespace devcodec::config {

namespace {

constexpr auto numbersOfDay = [](auto& io, auto& numbers) { io.nums(self, numbers); };
constexpr auto doorStatus = [](auto& io, auto& r) { io.list("DoorStatus", r.DoorStatus, numbersOfDay); };

constexpr auto reader = [](auto& io, auto& id) { io.text("ReaderID", id); };
constexpr auto doorList = [](auto& io, auto& r) {
    io.list("Doors", r.ReaderID, r.DoorCount, reader);
    io.num("ResetTime", r.ResetTime);
};
constexpr auto route = []<class Io>(Io& io, auto& r) {
    io.list("DoorList", r.DoorList, r.DoorListCount, doorList);
    io.keeping().as("TimeSections", r.TimeSections, ownNumber);
    io.keeping().num("ResetTime", r.ResetTime);
    if (Io::reading || !r.OmitHolidayScheduleID) io.num("HolidayScheduleID", r.HolidayScheduleID);
};
std::int32_t packRoutes(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                        char* text, std::uint32_t size) {
    if (inputSize < sizeof(OpenDoorRouteConfigInfo) ||
        !static_cast<const OpenDoorRouteConfigInfo*>(input)->ClearFlag)
        return packRecords(configuration, input, inputSize, text, size);
    json::Document none;
    none.build().makeArray();
    return writeOut(none.root(), text, size);
}

constexpr auto user = [](auto& io, auto& r) {
    io.text("UserID", r.UserID);
    io.word("Method", r.Method, DoorOpenMethodNames);
    io.words("MethodEx", r.MethodEx, r.MethodExCount, DoorOpenMethodNames);
    io.as({"CombineMethod", r.CombineMethod}, r.CombineMethod, openingMethod);
};
constexpr auto group = [](auto& io, auto& r) {
    io.keeping().num("Count", r.Count);
    if (r.UseDetailBuffer == 1)
        io.list("Detail", callers(r.DetailBuffer, r.DetailBufferCapacity), r.DetailCount, user);
    else
        io.list("Detail", r.Detail, r.DetailCount, user);
};
constexpr auto groups = []<class Io>(Io& io, auto& r) {
    const auto all = callers(r.GroupList, r.GroupListCapacity);
    if constexpr (Io::reading)
        r.GroupListCount = 0;
    else if (all.empty() && r.GroupListCount > 0 && r.GroupCount == 0)
        return false; // groups without room: an empty list would delete the device's
    if (Io::reading || all.empty()) io.list("Group", r.Group, r.GroupCount, group, Empty::written);
    if (!all.empty()) io.list("Group", all, r.GroupListCount, group, Empty::written);
    return true;
};

constexpr std::size_t sectionsOfExtendedDay = 10;
constexpr std::size_t extendedDays = 8;

// The schedule once more with ten sections a day, in the caller's own array: section s of day d is its
// element 10 * d + s.
void readExtended(json::Value schedule, AccessTimeScheduleConfigInfo& r) {
    const auto sections = callers(r.ExtTimeSections, r.ExtTimeSectionCapacity);
    r.ExtTimeSectionCount = 0;
    for (std::size_t day = 0; day < extendedDays; ++day) {
        const json::Value sent = schedule[day];
        r.DaySectionCounts[day] = 0;
        for (std::size_t s = 0, at = day * sectionsOfExtendedDay;
             s < sectionsOfExtendedDay && at < sections.size(); ++s, ++at) {
            sections[at] = {}; // all ten may be written
            if (s >= static_cast<std::size_t>(sent.size())) continue;
            ParseTimeSectionText(sent[s], sections[at]);
            ++r.DaySectionCounts[day];
            ++r.ExtTimeSectionCount;
        }
    }
}
void writeExtended(json::Builder schedule, const AccessTimeScheduleConfigInfo& r) {
    const auto sections = callers(r.ExtTimeSections, r.ExtTimeSectionCapacity);
    const bool counted = r.DaySectionCountsEnable != 0;
    const std::size_t days = counted && r.DaySectionCounts[7] == 0 ? 7 : extendedDays;
    for (std::size_t day = 0; day < days && day * sectionsOfExtendedDay < sections.size(); ++day) {
        std::size_t count = counted ? r.DaySectionCounts[day] : sectionsOfExtendedDay;
        schedule[day].makeArray();
        if (count == 0 || count > sectionsOfExtendedDay) {
            log::warn()("Day %zu of a schedule has %zu sections: none is written", day, count);
            count = 0;
        }
        const auto ofDay = sections.subspan(day * sectionsOfExtendedDay);
        for (std::size_t s = 0; s < std::min(count, ofDay.size()); ++s)
            PacketTimeSection(schedule[day][s], ofDay[s]);
    }
}

// The record holds the device's schedule three times: with four sections a day, with six, and with ten in the
// caller's own array. Reading fills all three; the caller's flags choose the one that is written.
constexpr auto timeSchedule = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        io.keeping().as("TimeSchedule", r.TimeSchedule, timeSections);
        io.keeping().as("TimeSchedule", r.TimeScheduleEx, timeSections);
        if (r.ExtTimeSections) readExtended(io.json["TimeSchedule"], r);
        io.list("TimeScheduleConsumptionTimes", r.ConsumptionTimes, numbersOfDay);
        io.list("TimeScheduleConsumptionTimes", r.ConsumptionTimesEx, numbersOfDay);
    } else {
        if (r.TimeScheduleExEnable)
            io.as("TimeSchedule", r.TimeScheduleEx, timeSections);
        else if (r.ExtTimeSectionsEnable && r.ExtTimeSections)
            writeExtended(io.json["TimeSchedule"], r);
        else
            io.as("TimeSchedule", r.TimeSchedule, timeSections);
        if (r.ConsumptionTimesExEnable)
            io.list("TimeScheduleConsumptionTimes", r.ConsumptionTimesEx, numbersOfDay);
        else
            io.list("TimeScheduleConsumptionTimes", r.ConsumptionTimes, numbersOfDay);
    }
    io.keeping().flag("Enable", r.Enable);
    io.keeping().text("Name", r.Name);
    io.texts("ConsumptionStrategy", r.ConsumptionStrategy, r.ConsumptionStrategyNum);
};

constexpr std::string_view workModeNames[] = {"", "Normal", "Clean", "Decoration", "Unused", "Outstanding"};
constexpr auto workMode = [](auto& io, auto& r) { io.word("Mode", r.Mode, workModeNames); };

constexpr auto textDisplay = [](auto& io, auto& r) {
    io.text("OpenSucceed", r.OpenSucceed);
    io.text("OpenFailed", r.OpenFailed);
    io.as({"OpenDoorTipType", r.OpenDoorTipType}, r.OpenDoorTipType, oneMore);
};

constexpr auto scene = [](auto& io, auto& r) {
    io.text("SceneID", r.SceneID);
    io.text("Name", r.Name);
};

constexpr std::string_view guardAreaNames[] = {"",  "1",  "2",  "3",  "4",  "5",  "6",  "7", "8",
                                               "9", "10", "11", "12", "13", "14", "15", "16"};
constexpr std::string_view guardTypeNames[] = {"", "1", "2"};
constexpr auto oemSettings = [](auto& io, auto& r) {
    io.text("Corporation", r.Corporation);
    io.num("SuiteNumber", r.SuiteNumber);
    io.inside("OEMData", [&](auto& data) {
        data.text("zoneno", r.zoneno);
        data.text("brno", r.brno);
        data.word("eGuardArea", r.eGuardArea, guardAreaNames);
        data.word("eGuardType", r.eGuardType, guardTypeNames);
        data.text("corpId", r.corpId);
        data.text("deviceType", r.deviceType);
        data.text("lstModTime", r.lstModTime);
        data.text("lstModUser", r.lstModUser);
        data.num("goldService", r.goldService, Absent{-1});
    });
};

constexpr auto finderCaps = []<class Io>(Io& io, auto& r) {
    if (io.json["MaxPageSize"].isNull()) return;
    io.num("MaxPageSize", r.MaxPageSize);
    r.SupportRealUTC = io.json["SupportRealUTC"].flag();
};

constexpr Reading over{
    .clear = Clear::members, .records = Records::perItem, .otherType = NoTable::passedOver};
constexpr Writing sized{.root = Root::perSize, .tooSmall = TooSmall::null};

constexpr Configuration rows[] = {
    {"AccessDoorStatus",
     codec<AccessDoorStatusConfigInfo>(doorStatus),
     {.clear = Clear::members,
      .noTable = NoTable::emptyRecord,
      .records = Records::perItem,
      .otherType = NoTable::passedOver},
     sized},
    {.name = "OpenDoorRoute",
     .record = codec<OpenDoorRouteConfigInfo>(route),
     .reading = over,
     .writing = sized,
     .pack = packRoutes},
    {"OpenDoorGroup", codec<OpenDoorGroupConfigInfo>(groups), over, sized},
    {"AccessTimeSchedule",
     codec<AccessTimeScheduleConfigInfo>(timeSchedule),
     {.clear = Clear::members,
      .result = Result::notFalse,
      .noTable = NoTable::emptyRecord,
      .records = Records::perItem,
      .otherType = NoTable::passedOver},
     sized},
    {"AccessWorkMode",
     codec<AccessWorkModeConfigInfo>(workMode),
     {.clear = Clear::members, .result = Result::notFalse, .records = Records::perItem},
     {.root = Root::perRecord}},
    {"AccessControlTextDisplay",
     codec<AccessControlTextDisplayConfigInfo>(textDisplay),
     {.clear = Clear::nothing, .result = Result::notFalse, .noTable = NoTable::emptyRecord}},
    {"SmartHomeSceneList",
     codec<SmartHomeSceneListConfigInfo>(scene),
     {.clear = Clear::nothing,
      .result = Result::notFalse,
      .noTable = NoTable::noRecord,
      .records = Records::perItem},
     rootOf(Root::array)},
    {"AccessOEMSettings",
     codec<AccessOEMSettingsConfigInfo>(oemSettings),
     {.clear = Clear::members, .result = Result::notFalse}},
    {"RecordFinder.getCaps",
     readOnly<RecordFinderCaps>(finderCaps),
     {.clear = Clear::members, .source = "caps", .noTable = NoTable::emptyRecord}},
};

} // namespace

extern const Family accessPassageTables = {rows};

} // namespace devcodec::config
