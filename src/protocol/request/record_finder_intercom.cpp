#include "protocol/request/record_finder_intercom.h"

#include "protocol/names/device_words.h"

namespace devcodec {

namespace {

constexpr std::string_view callTypeNames[] = {"", "Incoming", "Outgoing"};
constexpr std::string_view endStateNames[] = {"", "Missed", "Received"};
constexpr std::string_view peerTypeNames[] = {"", "VTO", "VTH", "VTS"};
constexpr std::string_view deviceTypeNames[] = {"", "DigitVTH", "AnalogVTH", "DigitVTO", "AnalogVTO"};
constexpr std::string_view stationTypes[] = {"", "VTH", "VTO", "VTS"};
constexpr std::string_view registerTypes[] = {"", "public", "local"};
constexpr Words callTypes{callTypeNames, {.anyCase = true}};
constexpr Words endStates{endStateNames, {.anyCase = true}};
constexpr Words peerTypes{peerTypeNames, {.anyCase = true}};
constexpr Words deviceTypes{deviceTypeNames, {.anyCase = true}};

constexpr Both isoTimeText{ParseIsoTimeText, PacketIsoTimeText};

constexpr struct {
    void parse(json::Value time, DateTime& field) const noexcept {
        time.isString() ? ParseTimeText(time, field) : ParseUtcSeconds(time, field);
    }
} textOrSeconds;

constexpr struct {
    void parse(json::Value word, std::int32_t& type) const noexcept {
        if (word.isString()) type = SensorTypeFromText(word.str());
    }
} sensorType;

// Flags count as numbers here.
std::int32_t upToOr(json::Value value, std::int32_t most, std::int32_t otherwise) noexcept {
    const std::int32_t number = value;
    return number >= 0 && number <= most ? number : otherwise;
}

std::int32_t readFlag(json::Value record) noexcept {
    const json::Value flag = record["ReadFlag"];
    return flag.present() ? upToOr(flag, 1, 2) : 2;
}

// Each word once. Numbers up to 3 are sent, also those without a word.
template <std::size_t N>
void writeWords(const ConditionWriter& io, std::string_view name, const std::int32_t (&codes)[N],
                std::int32_t count, Names names) {
    std::uint32_t sent = 0;
    for (std::size_t i = 0; i < itemsIn(count, N); ++i) {
        const std::int32_t code = codes[i];
        if (code < 0 || code > 3 || sent >> code & 1) continue;
        sent |= 1U << code;
        io.json[name].append() = EnumToText(code, names);
    }
}

} // namespace

// Conditions

void writeCondition(const ConditionWriter& io, const CallLogCondition& c) {
    if (c.bCreateTime == 1) io.range("CreateTime", SecondsOfUtc(c.stuStartTime), SecondsOfUtc(c.stuEndTime));
    if (c.bCallType == 1) writeWords(io, "CallType", c.emCallType, c.nCallTypeCount, callTypeNames);
    if (c.bEndState == 1) writeWords(io, "EndState", c.emEndState, c.nEndStateCount, endStateNames);
}

void writeCondition(const ConditionWriter& io, const UserStateCondition& c) {
    if (c.bUserID == 1) io.text("UserID", c.szUserID, Empty::left);
    if (c.bOnline == 1) io.num("Online", c.nOnline);
    if (c.bVideoTalkState == 1 && c.emVideoTalkState >= 0 && c.emVideoTalkState <= 7)
        io.as("VideoTalkState", c.emVideoTalkState, oneMore);
}

void writeCondition(const ConditionWriter& io, const TalkContactCondition& c) {
    if (c.bVTShortNumber == 1) io.text("VTShortNumber", c.szVTShortNumber);
    if (c.bVTLongNumber == 1) io.text("VTLongNumber", c.szVTLongNumber);
}

void writeCondition(const ConditionWriter& io, const VideoCallCondition& c) {
    if (c.bCallUTC64 == 1 && io.time64)
        io.num("CallUTC", c.nCallUTC64);
    else if (c.nCallUTC)
        io.num("CallUTC", c.nCallUTC);
    io.num("HandleMethod", c.emHandleMethod, Absent{});
    io.text("UUID", c.szUUID, Empty::left);
}

// Records

void readRecord(const Reader& io, CallLogRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.word("CallType", r.emCallType, callTypes);
    io.word("EndState", r.emEndState, endStates);
    io.text("PeerNumber", r.szPeerNumber);
    io.word("PeerType", r.emPeerType, peerTypes);
    io.text("LocalNumber", r.szLocalNumber);
    io.num("TalkTime", r.nTalkTime);
    io.num("MessageTime", r.nMessageTime);
    io.text("PicturePath", r.szPicturePath);
    r.emOfflineCall = io.isSent("OfflineCall") ? upToOr(io.json["OfflineCall"], 1, 255) : -1;
    io.as("CreateTimeRealUTC", r.stuCreateTimeRealUTC, utcTime);
    io.num("ReadFlag", r.nReadFlag);
    io.as({"CreateTimeRealUTC", r.bCreateTimeRealUTC64}, r.stuCreateTimeRealUTC64, utcTime);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

void readRecord(const Reader& io, UserStateRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("UserID", r.szUserID);
    io.num("Online", r.nOnline);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.as("VideoTalkState", r.emVideoTalkState, OneMoreUpTo{5});
    io.as("OnlineTime", r.stuOnlineTime, textOrSeconds);
    io.as("OfflineTime", r.stuOfflineTime, textOrSeconds);
    io.word("DevType", r.emDevType, deviceTypes);
    io.as("SupportLock", r.emSupportLock, yesOrNo);
    r.emMonitorState = GetJsonIntInRange(io.json["MonitorState"], 0, 2, 3);
}

void readRecord(const Reader& io, TalkContactRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("FirstName", r.szFirstName);
    io.text("FamilyName", r.szFamilyName);
    io.text("VTShortNumber", r.szVTShortNumber);
    io.text("VTMiddleNumber", r.szVTMiddleNumber);
    io.text("VTLongNumber", r.szVTLongNumber);
    io.text("VTNetAddress", r.szVTNetAddress);
    io.text("VTOPosition", r.szVTOPosition);
    io.as("VTSlaveBindMode", r.emVTSlaveBindMode, OneMoreUpTo{1});
    io.text("VTSlaveAddress", r.szVTSlaveAddress);
    io.text("Nickname", r.szNickname);
    io.text("NickName", r.szNickname);
    io.text("Notes", r.szNotes);
    io.word("Type", r.emType, stationTypes);
    io.word("RegisterType", r.emRegisterType, registerTypes);
    io.text("VTHPassword", r.szVTHPassword);
    io.text("VTOBuilding", r.szVTOBuilding);
    io.text("VTOUnit", r.szVTOUnit);
    io.text("GroupNumber", r.szGroupNumber);
    io.num("VTSlaveId", r.nVTSlaveId);
    io.num("VTSlavePort", r.nVTSlavePort);
    io.texts("MemberNames", r.szMemberNames, r.nMemberNameNum);
    io.text({"Nickname", r.bNicknameEx}, r.szNicknameEx);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

void readRecord(const Reader& io, VideoCallRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("VideoUrlSrc", r.szVideoUrlSrc);
    io.text("VideoUrlDst", r.szVideoUrlDst);
    io.text("ActiveCallName", r.szActiveCallName);
    io.text("PassiveCallName", r.szPassiveCallName);
    io.num("CallUTC", r.nCallUTC);
    io.num("HandleUTC", r.nHandleUTC);
    io.num("HandleMethod", r.nHandleMethod);
    io.num("DuringCallTime", r.nDuringCallTime);
    io.text("UUID", r.szUUID);
}

void readRecord(const Reader& io, SipAccountRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("IP_SIP", r.szSipServer);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.text("URL", r.szURL);
    io.text("AuthType", r.szAuthType);
}

void readRecord(const Reader& io, DeviceListRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("DeviceNumber", r.szDeviceNumber);
    io.text("DeviceName", r.szDeviceName);
    io.text("URL", r.szURL);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.num("Display", r.nDisplay);
    io.num("UTC", r.nUTC);
    io.num({"UTC", r.bUTC64}, r.nUTC64);
}

void readRecord(const Reader& io, RingGroupRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("TimeRinging", r.nTimeRinging);
    io.num("Prefix", r.nPrefix);
    io.num("Account1", r.nAccount1);
    io.num("Account2", r.nAccount2);
    io.text("Replace", r.szReplace);
    io.text("Replace2", r.szReplace2);
    io.num("GroupTime", r.nGroupTime);
}

void readRecord(const Reader& io, AnnouncementRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.as("IssueTime", r.stuIssueTime, timeText);
    io.text("Title", r.szTitle);
    io.text("Content", r.szContent);
    io.text("User", r.szUser);
    io.as("ExpirTime", r.stuExpirTime, timeText);
    r.emState = io.isSent("State") ? upToOr(io.json["State"], 2, 3) : 3;
    r.emReadFlag = readFlag(io.json);
    io.num("BackgroundPicture", r.nBackgroundPicture);
    r.bTextsEx = 1;
    io.text("Title", r.szTitleEx);
    io.text("Content", r.szContentEx);
    io.as("CreateTimeRealUTC", r.stuCreateTimeRealUTC, utcTime);
    io.as("IssueTimeRealUTC", r.stuIssueTimeRealUTC, isoTimeText);
    io.as("ExpirTimeRealUTC", r.stuExpirTimeRealUTC, isoTimeText);
    io.text("Type", r.szType);
}

void readRecord(const Reader& io, AlarmLogRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.num("Channel", r.nChannel);
    io.as("SenseMethod", r.emSenseMethod, sensorType);
    io.text("RoomNumber", r.szRoomNumber);
    r.emReadFlag = readFlag(io.json);
    io.text("Notes", r.szNotes);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

} // namespace devcodec
