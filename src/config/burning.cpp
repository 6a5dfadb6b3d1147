// Burning recordings to discs, and the case that they belong to.

#include "config/configuration.h"
#include "protocol/convert/members.h"

#include <devcodec/config/burning.h>

namespace devcodec::config {

namespace {

constexpr auto recordFormat = [](auto& io, auto& r) { io.as("RecordPack", r.RecordPack, ownText); };

constexpr auto burnerGroup = [](auto& io, auto& r) {
    io.as("Enable", r.Enable, ownFlag);
    io.as("DataCheck", r.DataCheck, ownFlag);
    io.as("DataCheckSpeed", r.DataCheckSpeed, ownText);
};

constexpr std::string_view packNames[] = {"UNKNOWN", "KZAV", "PS", "ASF", "MP4", "TS"};
constexpr std::string_view modeNames[] = {"Unknown", "Sync", "Turn", "Cycle"};
constexpr Wording elseUnknown{.anyCase = true, .bothWays = true};

constexpr auto plan = [](auto& io, auto& r) {
    io.num("SessionId", r.SessionId);
    io.nums("Devices", r.Devices, r.DeviceCount);
    io.nums("Channels", r.Channels, r.ChannelCount);
    io.word("Recordpack", r.Recordpack, packNames, elseUnknown);
    io.word("Mode", r.Mode, modeNames, elseUnknown);
    io.as("Starttime", r.Starttime, timeRecord);
};
constexpr auto plans = [](auto& io, auto& r) { io.list(self, r.Plans, r.PlanCount, plan); };

constexpr auto burnCaps = [](auto& io, auto& r) {
    io.as("SupportMultiBurn", r.SupportMultiBurn, ownFlag);
    io.num("MultiBurnGroups", r.MultiBurnGroups);
};

constexpr auto caseItem = [](auto& io, auto& r) {
    io.text("Text", r.Text);
    io.flag("OsdEnable", r.OsdEnable, Flag::one);
};
constexpr auto customItem = [](auto& io, auto& r) {
    io.text("Title", r.Title);
    io.text("Text", r.Text);
    io.flag("OsdEnable", r.OsdEnable, Flag::one);
};
constexpr auto judicature = []<class Io>(Io& io, auto& r) {
    io.text("DiskPassword", r.DiskPassword);
    io.text("Password", r.Password);
    io.num("PasswordLen", r.PasswordLen);
    const bool custom = r.CustomCasePresent != 0 && r.CustomCaseNum > 0;
    if (Io::reading || custom)
        io.list({"CustomCase", r.CustomCasePresent}, r.CustomCase, r.CustomCaseNum, customItem);
    if (Io::reading || !custom)
        io.inside("Case", [&](auto& about) {
            about.object("CaseNo", r.CaseNo, caseItem);
            about.object("Title", r.Title, caseItem);
            about.object("OfficialMan", r.OfficialMan, caseItem);
            about.object("Position", r.Position, caseItem);
            about.object("RelatedMan", r.RelatedMan, caseItem);
            about.object("DiskNo", r.DiskNo, caseItem);
        });
    io.inside("DataCheck", [&](auto& check) { check.flag("OsdEnable", r.DataCheckOsdEnable, Flag::one); });
    io.flag("AttachFileEn", r.AttachFileEn, Flag::one);
    io.as("StartTime", r.StartTime, timeRecord);
    io.num("Period", r.Period);
};

// The table is the main channel, and may hold all channels in a list besides.
std::int32_t parseCases(const Configuration& configuration, const char* text, void* output,
                        std::uint32_t size, std::uint32_t* returned) {
    const std::span records(static_cast<JudicatureConfigInfo*>(output), size / sizeof(JudicatureConfigInfo));
    if (records.empty()) return 0;
    std::memset(output, 0, size);
    const json::Document reply = readReply(text, Result::notFalse, anObject);
    const json::Value table = reply["params"]["table"], channels = table["ExChannels"];
    if (!reply.valid() || table.isNull()) return 0;
    const bool several = channels.isArray() && channels.size() > 0;
    const int count = several ? channels.size(records.size()) : 1;
    for (int i = 0; i < count; ++i) {
        JudicatureConfigInfo& record = records[static_cast<std::size_t>(i)];
        record.StartTime.dwSize = sizeof record.StartTime; // so that one can be set where none was sent
        if (!readRecord(configuration.record, several ? channels[i] : table, &record)) return 0;
    }
    if (returned) *returned = static_cast<std::uint32_t>(count * sizeof(JudicatureConfigInfo));
    return 1;
}
std::int32_t packCases(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                       char* text, std::uint32_t size) {
    const std::span records(static_cast<const JudicatureConfigInfo*>(input),
                            inputSize / sizeof(JudicatureConfigInfo));
    if (records.empty() || size == 0) return 0;
    json::Document document;
    const json::Builder root = document.build();
    configuration.record.write(&records[0], root);
    for (std::size_t i = 0; i < records.size(); ++i)
        configuration.record.write(&records[i], root["ExChannels"][i]);
    return writeOut(document.root(), text, size);
}

// Records that are told by their size: another size is an error.
std::int32_t parseExactly(const Configuration& configuration, const char* text, void* output,
                          std::uint32_t size, std::uint32_t* returned) {
    return size == configuration.record.size ? parseRecords(configuration, text, output, size, returned) : 0;
}

constexpr Reading table{.clear = Clear::members, .result = Result::notFalse, .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"BurnRecordFormat",
     codec<BurnRecordFormatConfigInfo>(recordFormat),
     merged(table),
     {.onlyOne = true},
     parseExactly},
    {"MultiBurn",
     codec<MultiBurnConfigInfo>(burnerGroup),
     {.clear = Clear::nothing,
      .result = Result::notFalse,
      .noTable = NoTable::noRecord,
      .records = Records::perItem,
      .types = anArray,
      .otherType = NoTable::noRecord},
     {.root = Root::array}},
    {"BurnPlan", codec<BurnPlanConfigInfo>(plans), table, {.onlyOne = true}, parseExactly},
    {"BurnManager.getCaps",
     readOnly<BurnManagerCaps>(burnCaps),
     {.clear = Clear::nothing, .result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord},
     {},
     parseExactly},
    {.name = "Judicature",
     .record = codec<JudicatureConfigInfo>(judicature),
     .parse = parseCases,
     .pack = packCases},
};

} // namespace

extern const Family burningTables = {rows};

} // namespace devcodec::config
