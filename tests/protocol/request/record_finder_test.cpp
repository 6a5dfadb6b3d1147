#include "protocol/request/record_finder_access.h"
#include "protocol/request/record_finder_intercom.h"
#include "protocol/request/record_finder_medical.h"
#include "protocol/request/record_finder_other.h"
#include "protocol/request/record_finder_traffic.h"
#include "requests.h"

#include <memory>

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// The condition is sent as this JSON.
template <class Condition>
void expectCondition(const Condition& condition, const std::string& json, bool time64 = false) {
    CReqFindDBRecord<Condition> find;
    find.condition = condition;
    find.time64 = time64;
    expectParams(find, R"({"condition": )" + json + "}");
}

// The only record of a device's answer.
template <class Record>
Record found(const std::string& json) {
    CReqFindNextDBRecord<Record> next;
    next.count = 1;
    answer(next, R"({"found": 1, "records": [)" + json + "]}");
    if (next.records.size() != 1) return ADD_FAILURE() << json, Record{};
    EXPECT_EQ(next.records[0].dwSize, sizeof(Record));
    return next.records[0];
}

void expectTime(const auto& time, const std::string& text) {
    json::Document written;
    PacketTimeText(written.build(),
                   DateTime{time.year, time.month, time.day, time.hour, time.minute, time.second});
    EXPECT_EQ(written.root().str(), text);
}

TEST(RecordFinder, OneSearchIsAConversation) {
    CReqFindDBRecord find;
    find.object = 5;
    expectSent(find, R"({"id": 0, "method": "RecordFinder.startFind", "object": 5,
                         "params": {"condition": null}, "session": 0})");
    EXPECT_NE(find.Deserialize(R"({"result": 0})"), 0u);
    EXPECT_NE(find.Deserialize(R"({"result": false})"), 0u);
    EXPECT_EQ(find.Deserialize(R"({"result": 777})"), 0u);
    EXPECT_EQ(find.object, 777u);

    CReqFindDBRecordCounts counts;
    answer(counts, R"({"count": 40})");
    EXPECT_EQ(counts.count, 40);
    answer(counts, "null");
    EXPECT_EQ(counts.count, 0);

    CReqFindSeekNextDBRecord<UserAccountRecord> seek;
    seek.count = 20;
    seek.offset = 40;
    expectParams(seek, "RecordFinder.doSeekFind", R"({"count": 20, "offset": 40})");
    CReqFindNextDBRecord<UserAccountRecord> next;
    next.count = 20;
    expectSent(next, R"({"id": 0, "method": "RecordFinder.doFind", "params": {"count": 20}, "session": 0})");
}

TEST(RecordFinder, PagesHoldWhatTheDeviceSent) {
    CReqFindNextDBRecord<UserAccountRecord> next;
    next.count = 3;
    const auto numbers = [&] {
        std::vector<int> all;
        for (const UserAccountRecord& record : next.records) all.push_back(record.nRecNo);
        return all;
    };
    answer(next, R"({"found": 25, "records": [{"RecNo": 1}, null, 7, {"RecNo": 2}]})");
    EXPECT_THAT(numbers(), ElementsAre(1, 2));
    answer(next, R"({"records": [{"RecNo": 1}, {"RecNo": 2}, {"RecNo": 3}, {"RecNo": 4}]})");
    EXPECT_THAT(numbers(), ElementsAre(1, 2, 3)); // no more than were wanted
    answer(next, R"({"found": 1, "records": [{"RecNo": 8}, {"RecNo": 9}]})");
    EXPECT_THAT(numbers(), ElementsAre(8));

    EXPECT_NE(next.Deserialize(R"({"result": true, "params": {"found": 2}})"), 0u);
    EXPECT_THAT(numbers(), ElementsAre(8));
    answer(next, R"({"found": 0})"); // the last page isn't the one before it
    EXPECT_THAT(numbers(), IsEmpty());
    answer(next, R"({"found": -1, "records": [{}]})");
    EXPECT_THAT(numbers(), IsEmpty());
}

// The widest record that there is: 500 of them have 93 MB.
TEST(RecordFinder, LargePagesAreRead) {
    const std::string card =
        R"({"RecNo": 1, "CreateTime": 1700000000, "CardNo": "1A2B3C4D", "CardName": "A. Name",
        "UserID": "1001", "CardStatus": 0, "CardType": 0, "Doors": [0, 1], "TimeSections": [255, 255],
        "ValidDateStart": "2026-01-01 00:00:00", "ValidDateEnd": "2036-12-31 23:59:59", "IsValid": true})";
    const auto read = [](std::uint32_t count, const std::string& record, int sent) {
        std::string list = record;
        for (int i = 1; i < sent; ++i) list += "," + record;
        CReqFindNextDBRecord<AccessCardRecord> next;
        next.count = count;
        answer(next, R"({"found": 500, "records": [)" + list + "]}");
        return next.records.size();
    };
    EXPECT_EQ(read(500, "{}", 500), 500U); // what an application asks for, it has room for
    EXPECT_EQ(read(0, card, 500), 500U);
    EXPECT_EQ(read(0, "{}", 1), 1U); // wider than a thousand times its text
}

// An application that names a generous number means all that there are. These are bounded, too.
TEST(RecordFinder, GenerousNumbersAreBounded) {
    const auto fit = [](std::size_t text, std::size_t cards) {
        const Quota quota(text);
        EXPECT_EQ(Quota::wanted<AccessCardRecord>(100'000), 100'000U);
        return Quota::take(cards * sizeof(AccessCardRecord));
    };
    EXPECT_TRUE(fit(3'000'000, 10'000));
    EXPECT_FALSE(fit(1'000'000, 100'000));
}

TEST(RecordFinder, ApplicationsOfAnyVersionGetRecords) {
    CReqFindNextDBRecord<UserAccountRecord> next;
    next.count = 3;
    answer(next, R"({"records": [{"RecNo": 1, "UserName": "a"}, {"RecNo": 2, "UserName": "b"}, {}]})");

    struct Older {
        std::uint32_t dwSize = sizeof(Older);
        std::int32_t nRecNo = 0;
        char szUserName[128] = "";
    } older[2];
    RecordFinderOutput output = {sizeof output, {}, older, 0, 7};
    next.GetRecords(output);
    EXPECT_EQ(output.nRetRecordNum, 0);
    EXPECT_EQ(next.records.size(), 3u);

    output.nMaxRecordNum = 2;
    next.GetRecords(output);
    EXPECT_EQ(output.nRetRecordNum, 2);
    EXPECT_EQ(older[1].nRecNo, 2);
    EXPECT_STREQ(older[1].szUserName, "b");
    EXPECT_TRUE(next.records.empty());

    answer(next, R"({"records": [{"RecNo": 3}]})");
    older[0].dwSize = 3;
    next.GetRecords(output);
    EXPECT_EQ(output.nRetRecordNum, 0);
    EXPECT_EQ(older[0].nRecNo, 1);
    EXPECT_EQ(next.records.size(), 1u);
}

TEST(RecordFinder, FloorsAreNeverCutToOthers) {
    CReqFindNextDBRecord<AccessCardRecord> next;
    next.count = 1;
    answer(next, R"({"records": [{"Floors": ["1", "333", "4444"]}]})");
    ASSERT_EQ(next.records.size(), 1u);
    EXPECT_EQ(next.records[0].nFloorNum, 3);
    EXPECT_STREQ(next.records[0].szFloors[1], "333");
    EXPECT_STREQ(next.records[0].szFloors[2], "");
    EXPECT_EQ(next.records[0].nFloorNumEx, 3);
    EXPECT_STREQ(next.records[0].szWholeFloors[2], "4444");

    ExtendedFloorList floors = {};
    const auto caller = std::make_unique<AccessCardRecord>();
    caller->dwSize = offsetof(AccessCardRecord, nWholeFloorNum);
    caller->pstuFloorsEx2 = &floors;
    RecordFinderOutput output = {sizeof output, {}, caller.get(), 1, 0};
    next.GetRecords(output);
    EXPECT_EQ(output.nRetRecordNum, 1);
    EXPECT_EQ(caller->pstuFloorsEx2, &floors);
    EXPECT_EQ(caller->bFloorsEx2, 1);
    EXPECT_EQ(floors.nFloorNum, 3);
    EXPECT_STREQ(floors.szFloors[2], "4444");

    answer(next, R"({"records": [{}]})"); // says nothing of floors
    next.GetRecords(output);
    EXPECT_EQ(caller->bFloorsEx2, 0);
    EXPECT_EQ(floors.nFloorNum, 0);
}

TEST(RecordFinder, ConditionsAtDoors) {
    AccessCardCondition card = {sizeof card, "0815", "7", 1, 2, 1, 1};
    expectCondition(card, R"({"UserID": "7", "IsValid": true})");
    card = {};
    expectCondition(card, "null");
    expectCondition(AccessPasswordCondition{}, R"({"UserID": ""})");
    expectCondition(AccessHolidayCondition{}, "null");
    expectCondition(ResidentCardCondition{0, "ic"}, R"({"IC": "ic"})");
    expectCondition(VtoCommonPasswordCondition{0, "1", "2"}, R"({"VTONumber": "1", "UserID": "2"})");

    AccessEventCondition event = {};
    event.bRealUTC64 = event.bTime64 = event.bCreateTime = 1;
    event.nStartRealUTC64 = 5'000'000'000;
    event.stuStartTime = {2040, 1, 1, 0, 0, 0};
    event.stuEndTime = {2040, 1, 1, 0, 0, 1};
    event.nOrderNum = 9;
    event.stuOrders[0] = {2, 1, {}};
    const std::string orders = R"("Orders": [{"Field": "CreateTime", "Type": "Ascent"},)"
                               R"({"Field": "", "Type": ""}, {"Field": "", "Type": ""},)"
                               R"({"Field": "", "Type": ""}, {"Field": "", "Type": ""},)"
                               R"({"Field": "", "Type": ""}]})";
    expectCondition(event, R"({"CreateTimeRealUTC": [5000000000, 0], )" + orders, true);
    expectCondition(event, R"({"CreateTime": [)" + std::to_string(DateTimeToSeconds64(event.stuStartTime)) +
                               ", " + std::to_string(DateTimeToSeconds64(event.stuEndTime)) + "], " + orders);

    AccessAlarmCondition alarm = {};
    expectCondition(alarm, R"({"StartTime": "0000-00-00 00:00:00", "EndTime": "0000-00-00 00:00:00"})");
    alarm.bRealUTC = 1;
    alarm.nEndRealUTC = 4'000'000'000;
    expectCondition(alarm, R"({"CreateTimeRealUTC": [0, 4000000000]})");

    DoorStatusLogCondition door = {};
    door.emStatus = 4;
    door.stuStartTime = {2040, 1, 1, 0, 0, 0};
    expectCondition(door, R"({"Status": "OpenAlways"})"); // a period has two ends

    ConsumptionCondition consumption = {};
    consumption.bCreateTime = consumption.bCreateTime64 = consumption.bCardNo = 1;
    consumption.nEndTime = 3;
    consumption.nEndTime64 = 4;
    expectCondition(consumption, R"({"CardNo": "", "CreateTime": [0, 3]})");
    expectCondition(consumption, R"({"CardNo": "", "CreateTime": [0, 4]})", true);
}

TEST(RecordFinder, ConditionsOnTheRoad) {
    TrafficListCondition plates = {};
    expectCondition(plates, R"({"PlateType": "Unknown", "QueryResultBegin": 0, "RapidQuery": false})");
    plates.emPlateType = 43;
    plates.bRapidQuery = 1;
    expectCondition(plates, R"({"PlateType": "Limousine", "QueryResultBegin": 0, "RapidQuery": true})");

    TrafficFlowCondition flow = {};
    flow.bStartTime = flow.bEndTime = flow.bLane = 1;
    flow.stuStartTime = {2040, 1, 1, 0, 0, 0};
    flow.stuEndTime = {2040, 1, 1, 0, 0, 1};
    expectCondition(flow, R"({"Lane": 0, "StartTime": "2040-01-01 00:00:00",
                              "EndTime": "2040-01-01 00:00:01"})");
    flow.bStatisticsTime = 1;
    expectCondition(flow, R"({"Lane": 0, "StatisticsTime": ["<>", 2208988800, 2208988801]})");

    VehicleTagCondition tag = {};
    tag.bMatch = 1;
    tag.bMatchValue = 5;
    expectCondition(tag, R"({"ThroughTime": ["<>", 0, 0], "Match": 1})");

    VehiclePassCondition pass = {};
    expectCondition(pass, R"({"Event": ["==", 0]})");
    pass.bRecNo = pass.bTime = 1;
    pass.nRecNoEnd = 9;
    expectCondition(pass, R"({"RecNo": ["<>", 0, 9], "Time": ["<>", 0, 0], "Event": ["==", 0]})");
}

TEST(RecordFinder, OtherConditions) {
    CallLogCondition call = {};
    call.bCallType = call.bEndState = 1;
    call.nCallTypeCount = 4;
    call.emCallType[0] = call.emCallType[2] = 2;
    call.emCallType[1] = 1;
    call.emCallType[3] = 7;
    expectCondition(call, R"({"CallType": ["Outgoing", "Incoming"]})");
    call.nEndStateCount = 1;
    expectCondition(call, R"({"CallType": ["Outgoing", "Incoming"], "EndState": [""]})");

    UserStateCondition user = {};
    user.bUserID = user.bVideoTalkState = 1;
    expectCondition(user, R"({"VideoTalkState": -1})");
    user.emVideoTalkState = 8;
    expectCondition(user, "null");
    expectCondition(TalkContactCondition{0, 1, "7", 0, ""}, R"({"VTShortNumber": "7"})");
    VideoCallCondition video = {0, 5, 2, "id", 1, 6};
    expectCondition(video, R"({"CallUTC": 5, "HandleMethod": 2, "UUID": "id"})");
    expectCondition(video, R"({"CallUTC": 6, "HandleMethod": 2, "UUID": "id"})", true);

    expectCondition(InpatientCondition{0, "", 3, "bed", 0, 1},
                    R"({"ID": "", "Type": 3, "DeviceCode": "bed"})");
    expectCondition(NursingTaskCondition{}, "null");
    expectCondition(ClinicNoticeCondition{0, 1, "9"}, R"({"ID": "9"})");
    expectCondition(WardDeviceCondition{}, R"({"DeviceCode": ""})");

    PowerLogCondition power = {};
    power.stuEndTime = {1970, 1, 2, 0, 0, 0};
    power.nID = UINT32_MAX;
    power.bID = power.bStatus = power.bStartTime64 = 1;
    expectCondition(power, R"({"time": ["<>", 0, 86400], "Status": ["==", 0]})");
    AppEventCondition event = {0, 1, 2, 1, 3, 4, 3, 1, 5, 6};
    expectCondition(event, R"({"Channel": 2, "CreateTime": ["<>", 3, 4], "Code": ["!=", 319356928]})");
    event.emCodeMatch = 1;
    expectCondition(event, R"({"Channel": 2, "CreateTime": ["<>", 5, 6]})", true);
    expectCondition(PoliceCardCondition{0, 1, 2, 1, 3, 4}, R"({"CreateTime": [1, 2]})");
    expectCondition(PoliceCardExCondition{0, 1, 2, 1, 3, 4}, R"({"CreateTime": [3, 4]})", true);
    expectCondition(BurnCaseCondition{0, {2026, 1, 2, 3, 4, 5}, {}},
                    R"({"StartTime": "2026-01-02 03:04:05", "EndTime": "0000-00-00 00:00:00"})");
    expectCondition(SaleNoticeCondition{}, "null");
    expectCondition(UserAccountCondition{0, "root"}, R"({"UserName": "root"})");
}

TEST(RecordFinder, Cards) {
    CReqFindNextDBRecord<AccessCardRecord> next;
    next.count = 1;
    std::string doors = "0";
    for (int i = 1; i < 40; ++i) doors += ", " + std::to_string(i);
    answer(next, R"({"records": [{
        "CardNo": "0815", "Doors": [)" +
                     doors + R"(], "TimeSections": 3, "Sex": "Female", "RentState": 5,
        "GreenCNHealthStatus": 4, "AllowPermitFlag": 3, "Birthday": "2001-02-03", "CreateTime": 4294967297,
        "FingerprintPacket": {"Length": 810, "Count": 2, "DuressIndex": 1},
        "ConsumptionTimeSections": ["08:00:00-09:00:00"],
        "MultiTimeSections": [{"Door": 2, "TimeSections": [1, 5]}]}]})");
    const AccessCardRecord& card = next.records.at(0);
    EXPECT_STREQ(card.szCardNo, "0815");
    EXPECT_EQ(card.nDoorNum, 32);
    EXPECT_EQ(card.nDoorNumEx, 40);
    EXPECT_EQ(card.nDoorsEx[39], 39);
    EXPECT_EQ(card.nTimeSectionNum, 0);
    EXPECT_EQ(card.emSex, 2);
    EXPECT_EQ(card.emRentState, 6);
    EXPECT_EQ(card.emGreenCNHealthStatus, 0);
    EXPECT_EQ(card.emAllowPermitFlag, 3);
    EXPECT_EQ(card.stuBirthday.day, 3u);
    EXPECT_EQ(card.stuCreateTime64.utc, 4294967297);
    EXPECT_EQ(card.bCreateTime64, 1);
    EXPECT_EQ(card.bFingerprintPacket, 1);
    EXPECT_EQ(card.nFingerprintPacketLength, 810);
    EXPECT_EQ(card.nFingerprintPacketCount, 2);
    EXPECT_EQ(card.nFingerprintDuressIndex, 1);
    EXPECT_EQ(card.nConsumptionTimeSectionNum, 1);
    EXPECT_STREQ(card.stuConsumptionTimeSections[0].szTime, "08:00:00-09:00:00");
    EXPECT_EQ(card.nMultiTimeSectionNum, 1);
    EXPECT_EQ(card.stuMultiTimeSections[0].nDoor, 2);
    EXPECT_EQ(card.stuMultiTimeSections[0].nTimeSectionNum, 2);
    EXPECT_EQ(card.stuMultiTimeSections[0].nTimeSections[1], 5u);
}

TEST(RecordFinder, Passages) {
    const auto passage = found<AccessEventRecord>(R"({
        "DateTime": 1700000000, "Method": 8, "Type": "Exit", "CitizenIDSex": 9, "CitizenIDMinzu": 4,
        "CitizenIDStart": "2020-01-02", "CitizenIDEnd": "Endless", "HatColor": "Transparent", "Mask": 1,
        "ObjectProperties": {"RedScarfResult": 0}, "CompanionNames": ["a", "b"], "CompanionCards": ["1", "2", "3"],
        "TemperatureUnit": 3, "CardName": "Ann", "QRCodeState": "Not Cleared", "TravelCodeColor": "Green",
        "CustomerPWDType": 0, "CreateTimeRealUTC": 1700000001, "UserID": "1234567890123456789012345678901234"})");
    expectTime(passage.stuCreateTime, "2023-11-14 22:13:20");
    EXPECT_EQ(passage.stuCreateTime64.utc, 1700000000);
    EXPECT_EQ(passage.bCreateTime64, 1);
    EXPECT_EQ(passage.emMethod, 10);
    EXPECT_EQ(passage.emDirection, 2);
    EXPECT_EQ(passage.emCitizenIDSex, 3);
    EXPECT_EQ(passage.nCitizenIDEthnicity, 4);
    EXPECT_EQ(passage.stuCitizenIDStart.year, 2020u);
    EXPECT_EQ(passage.stuCitizenIDEnd.year, 0u);
    EXPECT_EQ(passage.bCitizenIDEndless, 1);
    EXPECT_EQ(passage.emHatColor, -1);
    EXPECT_EQ(passage.emMask, 2);
    EXPECT_EQ(passage.byRedScarfResult, 1);
    EXPECT_EQ(passage.nCompanionNum, 3);
    EXPECT_STREQ(passage.stuCompanions[1].szName, "b");
    EXPECT_STREQ(passage.stuCompanions[2].szCardNo, "3");
    EXPECT_EQ(passage.emTemperatureUnit, -1);
    EXPECT_EQ(passage.bCardNameEx, 1);
    EXPECT_STREQ(passage.szCardNameEx, "Ann");
    EXPECT_EQ(passage.emQRCodeState, 2);
    EXPECT_EQ(passage.emTravelCodeColor, 2);
    EXPECT_EQ(passage.emCustomerPWDType, 1);
    EXPECT_EQ(passage.nCreateTimeRealUTC64, 1700000001);
    EXPECT_EQ(passage.bCreateTimeRealUTC64, 1);
    EXPECT_EQ(std::strlen(passage.szUserID), 31u);
    EXPECT_EQ(std::strlen(passage.szUserIDEx), 34u);

    const auto empty = found<AccessEventRecord>("{}");
    EXPECT_EQ(empty.bCreateTime64, 0);
    EXPECT_EQ(empty.nCardType, -1);
    EXPECT_EQ(empty.nHSJCResult, -1);
    EXPECT_EQ(empty.nAntigenStatus, -1);
    EXPECT_EQ(empty.nOperationMode, -1);
    EXPECT_EQ(empty.emCustomerPWDType, 0);
}

TEST(RecordFinder, OtherRecordsOfDoors) {
    expectTime(found<AccessPasswordRecord>(R"({"ValidDateStart": "20240102 030405"})").stuValidDateStart,
               "2024-01-02 03:04:05");
    expectTime(found<AccessHolidayRecord>(R"({"DateStart": "2024-01-02 03:04:05"})").stuDateStart,
               "2024-01-02 03:04:05");
    const auto alarm = found<AccessAlarmRecord>(R"({"EventCode": "Duress", "Method": "Card"})");
    EXPECT_EQ(alarm.emEventCode, 4);
    EXPECT_EQ(alarm.emMethod, 3);
    const auto door = found<DoorStatusLogRecord>(R"({"Status": "OpenAlways"})");
    EXPECT_EQ(door.emStatus, 4);
    expectTime(door.stuCreateTime, "1970-01-01 00:00:00");
    const auto paid = found<ConsumptionRecord>(R"({"CardType": 20, "Method": 48, "Status": true})");
    EXPECT_EQ(paid.emCardType, -1);
    EXPECT_EQ(paid.emMethod, 48);
    EXPECT_EQ(paid.nStatus, -1);
    EXPECT_EQ(paid.emRecordType, 0);
}

TEST(RecordFinder, RecordsOfTheRoad) {
    const std::string plate = R"({"PlateNumber": "A 1", "AuthorityList": [{"OpenGate": true}],
                                  "ControlledType": "Stolen"})";
    const auto allowed = found<AllowedVehicle>(plate);
    EXPECT_STREQ(allowed.szPlateNumber, "A 1");
    EXPECT_EQ(allowed.nAuthorityNum, 1);
    EXPECT_EQ(allowed.emControlledType, 0);
    EXPECT_EQ(found<WantedVehicle>(plate).emControlledType, 13);

    const auto tag = found<VehicleTagRecord>(R"({"Match": 2, "ThroughTime": 0})");
    EXPECT_EQ(tag.bMatch, 0);
    expectTime(tag.stuThroughTime64, "1970-01-01 00:00:00");
    EXPECT_EQ(tag.bThroughTime64, 1);

    const auto pass = found<VehiclePassRecord>(R"({"SnapSource": "Coil", "JunctionDirection": 7, "Helmet": 3,
        "RedAttribute": 1, "BlackAttribute": 2, "Category": "Escort", "PlateColor": "Orangered"})");
    EXPECT_EQ(pass.emSnapSource, 1);
    EXPECT_EQ(pass.emJunctionDirection, 2);
    EXPECT_EQ(pass.emHelmet, 0);
    EXPECT_EQ(pass.nRedAttribute, 1);
    EXPECT_EQ(pass.nBlackAttribute, -1);
    EXPECT_EQ(pass.emCategory, 57);
    EXPECT_EQ(pass.emPlateColor, 36);
    EXPECT_EQ(found<VehiclePassRecord>(R"({"SnapSource": ""})").emSnapSource, -1);
    EXPECT_EQ(found<VehiclePassRecord>("{}").emSnapSource, 0);
}

TEST(RecordFinder, RecordsOfIntercoms) {
    const auto call =
        found<CallLogRecord>(R"({"CallType": "OUTGOING", "PeerType": "vts", "OfflineCall": 2})");
    EXPECT_EQ(call.emCallType, 2);
    EXPECT_EQ(call.emPeerType, 3);
    EXPECT_EQ(call.emOfflineCall, 255);
    EXPECT_EQ(found<CallLogRecord>("{}").emOfflineCall, -1);

    const auto user = found<UserStateRecord>(R"({"Online": true, "VideoTalkState": 5, "SupportLock": 0,
        "OnlineTime": "2024-01-02 03:04:05", "OfflineTime": 1700000000})");
    EXPECT_EQ(user.nOnline, 1);
    EXPECT_EQ(user.emVideoTalkState, 6);
    EXPECT_EQ(user.emSupportLock, 2);
    EXPECT_EQ(user.emMonitorState, 3);
    expectTime(user.stuOnlineTime, "2024-01-02 03:04:05");
    expectTime(user.stuOfflineTime, "2023-11-14 22:13:20");

    const auto contact = found<TalkContactRecord>(R"({"Nickname": "long", "NickName": "short",
        "VTSlaveBindMode": 0, "MemberNames": ["123456789012345"]})");
    EXPECT_STREQ(contact.szNickname, "short");
    EXPECT_STREQ(contact.szNicknameEx, "long");
    EXPECT_EQ(contact.bNicknameEx, 1);
    EXPECT_EQ(contact.emVTSlaveBindMode, 1);
    EXPECT_STREQ(contact.szMemberNames[0], "12345678901234");

    const auto note = found<AnnouncementRecord>(R"({"State": 5, "ReadFlag": true,
        "IssueTimeRealUTC": "2024-01-02T03:04:05Z"})");
    EXPECT_EQ(note.emState, 3);
    EXPECT_EQ(note.emReadFlag, 1);
    expectTime(note.stuIssueTimeRealUTC, "2024-01-02 03:04:05");
    EXPECT_EQ(found<AlarmLogRecord>(R"({"SenseMethod": "SmokingSensor"})").emSenseMethod, 3);
    EXPECT_EQ(found<AlarmLogRecord>(R"({"SenseMethod": "?"})").emSenseMethod, -1);
}

TEST(RecordFinder, OtherRecords) {
    const auto burnt = found<BurnCaseRecord>(R"({"Channel": 2, "StartTime": "2024-01-02 03:04:05",
        "TitleInfo": {"no": 7, "name": "case", "police": ["p"], "suspect": ["a", "b"], "ArgXYF": ["x"]}})");
    EXPECT_EQ(burnt.nChannel, 2);
    expectTime(burnt.stuStartTime, "2024-01-02 03:04:05");
    EXPECT_EQ(burnt.nNo, 7);
    EXPECT_STREQ(burnt.szName, "case");
    EXPECT_STREQ(burnt.szPolice[0], "p");
    EXPECT_STREQ(burnt.szSuspect[0], "x");
    EXPECT_STREQ(burnt.szSuspect[1], "b");

    const auto sale = found<SaleNoticeRecord>(R"({"Price": 12, "Bargain": 0, "Source": "Restaurant"})");
    EXPECT_EQ(sale.fPrice, 12);
    EXPECT_EQ(sale.emBargain, 2);
    EXPECT_EQ(sale.emSource, 2);

    const std::string measured = R"("SenseMethod": "DoorMagnetism", "Unit": "percent", "ActualValue": 1.5})";
    const auto sensor = found<PowerLogRecord>(R"({"ID": 16777217, )" + measured);
    EXPECT_EQ(sensor.emSenseMethod, 0);
    EXPECT_EQ(sensor.emUnit, 3);
    EXPECT_EQ(sensor.dbActualValue, 1.5);
    EXPECT_EQ(found<PowerLogRecord>(R"({"ID": 1, )" + measured).emSenseMethod, -1);
    EXPECT_EQ(found<PowerLogRecord>(R"({"Status": -1})").byStatus, 255);

    EXPECT_EQ(found<AppEventRecord>(R"({"Code": 319356963})").emCode, 11); // 0x13090023
    EXPECT_EQ(found<AppEventRecord>(R"({"Code": 319356964})").emCode, 0);
    EXPECT_EQ(found<VersionChangeRecord>(R"({"StartTime": 5000000000})").nStartTime, 5000000000u);

    const auto patient = found<InpatientRecord>(R"({"BedNumber": "1234567890", "InUTC": 1700000000,
        "DoctorID": ["1", "2", "3", "4", "5", "6"]})");
    EXPECT_STREQ(patient.szBedNumber, "1234567");
    EXPECT_STREQ(patient.szBedNumberEx, "1234567890");
    EXPECT_EQ(patient.nDoctorIDNum, 5);
    EXPECT_EQ(patient.stuInUTC.utc, 1700000000u);
    EXPECT_EQ(patient.bOutUTC64, 0);
    EXPECT_EQ(found<WardDeviceRecord>(R"({"DeviceLevel": 0})").emDeviceLevel, 1);
    EXPECT_EQ(found<NursingTaskRecord>("{}").nTaskStatus, -1);
    EXPECT_EQ(found<ClinicNoticeRecord>(R"({"Office": "Stomatology"})").emOffice, 2);
}

} // namespace
