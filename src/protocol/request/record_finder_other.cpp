#include "protocol/request/record_finder_other.h"

#include "protocol/names/device_words.h"

namespace devcodec {

namespace {

constexpr std::string_view shops[] = {"", "Supermarket", "Restaurant", "Fruitstore"};
constexpr std::string_view pushServers[] = {"", "Apple", "Android", "VIREO_CLOUD"};

constexpr std::uint32_t firstAppEvent = 0x13090000;
constexpr std::uint32_t appEventCodes[] = {
    0,          firstAppEvent, 0x13090001, 0x13090002, 0x13090003, 0x13090004, 0x13090005,
    0x13090006, 0x13090007,    0x13090021, 0x13090022, 0x13090023, 0x13090041, 0x13090042,
    0x13090043, 0x13090044,    0x13090045, 0x13090046, 0x1309005f, 0x13090061, 0x13090062,
    0x13090063, 0x13090064,    0x13090081, 0x13090082, 0x130900ff};

// Police cards with and without 64-bit times are searched alike.
void writeCreateTime(const ConditionWriter& io, const auto& c) {
    if (c.bTime64 == 1 && io.time64)
        io.between("CreateTime", c.nStartTime64, c.nEndTime64);
    else
        io.between("CreateTime", c.nStartTime, c.nEndTime);
}

} // namespace

// Conditions

void writeCondition(const ConditionWriter& io, const BurnCaseCondition& c) {
    io.period(c.stuStartTime, c.stuEndTime);
}

void writeCondition(const ConditionWriter& io, const SaleNoticeCondition& c) {
    if (c.bID == 1) io.text("ID", c.szID);
}

void writeCondition(const ConditionWriter& io, const PowerLogCondition& c) {
    io.range("time",
             c.bStartTime64 && io.time64 ? DateTimeToSeconds64(c.stuStartTime64)
                                         : SecondsOfUtc(c.stuStartTime),
             c.bEndTime64 && io.time64 ? DateTimeToSeconds64(c.stuEndTime64) : SecondsOfUtc(c.stuEndTime));
    if (c.bID && c.nID != UINT32_MAX) io.compare("ID", "==", c.nID);
    if (c.bStatus && c.byStatus != UINT8_MAX) io.compare("Status", "==", c.byStatus);
}

void writeCondition(const ConditionWriter& io, const AppEventCondition& c) {
    if (c.bChannel) io.num("Channel", c.nChannel);
    if (c.bCreateTime64 && io.time64)
        io.range("CreateTime", c.nStartTime64, c.nEndTime64);
    else if (c.bCreateTime)
        io.range("CreateTime", c.nStartTime, c.nEndTime);
    if (c.emCodeMatch == 2) io.compare("Code", "==", firstAppEvent);
    if (c.emCodeMatch == 3) io.compare("Code", "!=", firstAppEvent);
}

void writeCondition(const ConditionWriter& io, const UserAccountCondition& c) {
    io.text("UserName", c.szUserName);
}

void writeCondition(const ConditionWriter& io, const PoliceCardCondition& c) { writeCreateTime(io, c); }
void writeCondition(const ConditionWriter& io, const PoliceCardExCondition& c) { writeCreateTime(io, c); }

// Records

void readRecord(const Reader& io, BurnCaseRecord& r) {
    io.num("Channel", r.nChannel);
    io.as("StartTime", r.stuStartTime, timeText);
    io.as("EndTime", r.stuEndTime, timeText);
    io.inside("TitleInfo", [&](const Reader& title) {
        std::size_t rows = 0;
        title.num("no", r.nNo);
        title.num("num", r.nNum);
        title.num("discNum", r.nDiscNum);
        title.text("name", r.szName);
        title.text("place", r.szPlace);
        title.texts("police", r.szPolice, rows);
        title.texts("suspect", r.szSuspect, rows);
        title.texts("ArgXYF", r.szSuspect, rows); // takes the place of the first suspects
        title.text("memo", r.szMemo);
        title.text("videoName", r.szVideoName);
        title.text("clonePerson", r.szClonePerson);
    });
}

void readRecord(const Reader& io, SaleNoticeRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("SaleTime", r.stuSaleTime, timeText);
    io.text("Name", r.szName);
    io.word("Source", r.emSource, shops);
    io.text("URL", r.szURL);
    io.num("Price", r.fPrice);
    io.text("ID", r.szID);
    io.as("Bargain", r.emBargain, yesOrNo);
}

void readRecord(const Reader& io, PowerLogRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("time", r.stuTime, utcTime);
    io.num("ID", r.nID);
    io.num<std::int32_t>("Status", r.byStatus);
    io.num<std::int32_t>("ExceptionCode", r.byExceptionCode);
    io.num<std::int32_t>("SwitchOn", r.bySwitchOn);
    io.num("PowerVoltage", r.nPowerVoltage);
    io.num("PowerCurrent", r.nPowerCurrent);
    io.num("PowerValue", r.nPowerValue);
    io.num("ActualValue", r.dbActualValue);
    io.text("Name", r.szName);
    const bool sensor = r.nID >> 24 == 1;
    r.emSenseMethod = sensor ? SensorTypeFromText(io.json["SenseMethod"].str()) : -1;
    r.emUnit = sensor ? SensorUnitFromText(io.json["Unit"].str()) : -1;
    io.as({"time", r.bTime64}, r.stuTime64, utcTime);
}

void readRecord(const Reader& io, AppEventRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("CreateTime", r.nCreateTime);
    io.word("ServerType", r.emServerType, pushServers);
    io.text("EventName", r.szEventName);
    r.emCode = IntToEnum(io.json["Code"], appEventCodes);
    io.num("Channel", r.nChannel);
    io.text("AppRegisterID", r.szAppRegisterID);
    io.text("AppID", r.szAppID);
    io.text("DevName", r.szDevName);
    io.num({"CreateTime", r.bCreateTime64}, r.nCreateTime64);
}

void readRecord(const Reader& io, PoliceCardRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("CreateTime", r.nCreateTime);
    io.text("Serial", r.szSerial);
    io.text("PoliceID", r.szPoliceID);
    io.text("CardID", r.szCardID);
}

void readRecord(const Reader& io, PoliceCardExRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("CreateTime", r.nCreateTime);
    io.text("Serial", r.szSerial);
    io.text("PoliceID", r.szPoliceID);
    io.text("CardID", r.szCardID);
    io.num("CreateTime", r.nCreateTime64);
}

void readRecord(const Reader& io, VersionChangeRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("State", r.szState);
    io.text("Serial", r.szSerial);
    io.text("PreviousVersion", r.szPreviousVersion);
    io.text("CurrentVersion", r.szCurrentVersion);
    io.text("PoliceID", r.szPoliceID);
    io.num("StartTime", r.nStartTime);
    io.num("StartTime", r.nStartTimeSigned);
}

void readRecord(const Reader& io, UserAccountRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("UserName", r.szUserName);
    io.text("UserPassword", r.szUserPassword);
    io.text("Mac", r.szMac);
    io.text("Note", r.szNote);
}

} // namespace devcodec
