#include "protocol/request/record_finder_access.h"

#include "protocol/convert/access.h"
#include "protocol/convert/non_motor.h"

namespace devcodec {

namespace {

constexpr Both dateText{ParseDateText, PacketDateText};
constexpr Both compactTimeText{ParseCompactTimeText, PacketCompactTimeText};

constexpr std::string_view orderFields[] = {"", "RecNo", "CreateTime"};
constexpr std::string_view orderTypes[] = {"", "Ascent", "Descent"};
constexpr std::string_view doorStatusNames[] = {"", "Open", "Close", "CloseAlways", "OpenAlways"};
constexpr std::string_view alarmMethods[] = {"", "PWD", "FingerPrint", "Card"};
// clang-format off
constexpr std::string_view accessAlarms[] = {
    "", "DoorNotClosed", "BreakIn", "RepeatEnter", "Duress", "AlarmLocal", "ChassisIntruded",
    "MaliciousAccessControl", "AccessControlBlacklist", "ModuleLost", "LostAdapter", "BatteryLowPower",
    "BatteryLostPower", "LostAdapterLostBattery"};
// clang-format on

constexpr auto order = [](auto& io, auto& r) {
    io.word("Field", r.emField, orderFields);
    io.word("Type", r.emOrderType, orderTypes);
};

constexpr auto fingerprints = [](auto& io, auto& r) {
    io.num("Length", r.nFingerprintPacketLength);
    io.num("Count", r.nFingerprintPacketCount);
    io.num("DuressIndex", r.nFingerprintDuressIndex);
};
// Who works for whom, on whose project.
constexpr auto worker = [](const Reader& io, auto& r) {
    io.word("Sex", r.emSex, SexNames);
    io.text("Role", r.szRole);
    io.text("ProjNo", r.szProjNo);
    io.text("ProjName", r.szProjName);
    io.text("BuilderName", r.szBuilderName);
    io.text("BuilderID", r.szBuilderID);
    io.text("BuilderType", r.szBuilderType);
    io.text("BuilderTypeID", r.szBuilderTypeID);
    io.text("PictureID", r.szPictureID);
    io.text("ContractID", r.szContractID);
    io.text("WorkerTypeID", r.szWorkerTypeID);
    io.text("WorkerTypeName", r.szWorkerTypeName);
    io.flag("PersonStatus", r.bPersonStatus);
};
constexpr auto consumptionTime = [](auto& io, auto& r) { io.text(self, r.szTime); };
constexpr auto doorTimes = [](auto& io, auto& r) {
    io.num("Door", r.nDoor);
    io.nums("TimeSections", r.nTimeSections, r.nTimeSectionNum);
};

// A floor that is too long for a list is left empty there: its first letters are another floor.
template <std::size_t N, std::size_t size>
void giveFloors(const AccessCardRecord& card, char (&floors)[N][size], std::int32_t& count) {
    count = std::min<std::int32_t>(card.nWholeFloorNum, N);
    for (std::int32_t i = 0; i < count; ++i) {
        const std::string_view floor = card.szWholeFloors[i];
        std::memset(floors[i], 0, size);
        if (floor.size() < size) floor.copy(floors[i], size);
    }
}

} // namespace

template <>
void fillCallers(AccessCardRecord& card) {
    card.bFloorsEx2 = card.bFloorsEx && card.pstuFloorsEx2;
    if (card.pstuFloorsEx2) giveFloors(card, card.pstuFloorsEx2->szFloors, card.pstuFloorsEx2->nFloorNum);
}

// Conditions

void writeCondition(const ConditionWriter& io, const AccessCardCondition& c) {
    if (c.bCardNoEnable == 1) io.text("CardNo", c.szCardNo);
    if (c.bUserIDEnable == 1) io.text("UserID", c.szUserID);
    if (c.bIsValidEnable == 1) io.flag("IsValid", c.bIsValid);
}

void writeCondition(const ConditionWriter& io, const AccessPasswordCondition& c) {
    io.text("UserID", c.szUserID);
}

void writeCondition(const ConditionWriter& io, const AccessHolidayCondition& c) {
    io.text("HolidayNo", c.szHolidayNo, Empty::left);
}

void writeCondition(const ConditionWriter& io, const AccessEventCondition& c) {
    if (c.bCardNo == 1) io.text("CardNo", c.szCardNo);
    if (c.bRealUTC64 == 1 && io.time64)
        io.between("CreateTimeRealUTC", c.nStartRealUTC64, c.nEndRealUTC64);
    else if (c.bRealUTC)
        io.between("CreateTimeRealUTC", c.nStartRealUTC, c.nEndRealUTC);
    else if (c.bTime64 == 1 && io.time64)
        io.between("CreateTime", DateTimeToSeconds64(c.stuStartTime64), DateTimeToSeconds64(c.stuEndTime64));
    else if (c.bCreateTime == 1)
        io.between("CreateTime", DateTimeToSeconds64(c.stuStartTime), DateTimeToSeconds64(c.stuEndTime));
    io.list("Orders", c.stuOrders, c.nOrderNum, order);
}

void writeCondition(const ConditionWriter& io, const ResidentCardCondition& c) { io.text("IC", c.szIC); }

void writeCondition(const ConditionWriter& io, const AccessAlarmCondition& c) {
    io.text("UserID", c.szUserID, Empty::left);
    if (c.bRealUTC64 && io.time64)
        io.between("CreateTimeRealUTC", c.nStartRealUTC64, c.nEndRealUTC64);
    else if (c.bRealUTC)
        io.between("CreateTimeRealUTC", c.nStartRealUTC, c.nEndRealUTC);
    else
        io.period(c.stuStartTime, c.stuEndTime);
}

void writeCondition(const ConditionWriter& io, const DoorStatusLogCondition& c) {
    const std::int64_t start = DateTimeToSeconds64(c.stuStartTime), end = DateTimeToSeconds64(c.stuEndTime);
    if (c.bTime64 && io.time64)
        io.between("CreateTime", DateTimeToSeconds64(c.stuStartTime64), DateTimeToSeconds64(c.stuEndTime64));
    else if (start && end)
        io.between("CreateTime", start, end);
    if (c.emStatus) io.word("Status", c.emStatus, doorStatusNames);
}

void writeCondition(const ConditionWriter& io, const VtoCommonPasswordCondition& c) {
    io.text("VTONumber", c.szVTONumber);
    io.text("UserID", c.szUserID);
}

void writeCondition(const ConditionWriter& io, const ConsumptionCondition& c) {
    if (c.bUserID == 1) io.text("UserID", c.szUserID);
    if (c.bCardNo == 1) io.text("CardNo", c.szCardNo);
    if (c.bTime == 1) io.period(c.stuStartTime, c.stuEndTime);
    io.text("TransactionSerialNumber", c.szTransactionSerialNumber, Empty::left);
    if (c.bCreateTime64 == 1 && io.time64)
        io.between("CreateTime", c.nStartTime64, c.nEndTime64);
    else if (c.bCreateTime == 1)
        io.between("CreateTime", c.nStartTime, c.nEndTime);
}

// Records

void readRecord(const Reader& io, AccessCardRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("CardNo", r.szCardNo);
    io.text("UserID", r.szUserID);
    io.num("CardStatus", r.nCardStatus);
    io.num("CardType", r.nCardType);
    io.text("Password", r.szPassword);
    io.nums("Doors", r.nDoors, r.nDoorNum);
    io.nums("TimeSections", r.nTimeSections, r.nTimeSectionNum);
    io.num("UseTime", r.nUseTime);
    io.as("ValidDateStart", r.stuValidDateStart, timeText);
    io.as("ValidDateEnd", r.stuValidDateEnd, timeText);
    io.flag("IsValid", r.bIsValid);
    io.flag("FirstEnter", r.bFirstEnter);
    io.text("CardName", r.szCardName);
    io.text("VTOPosition", r.szVTOPosition);
    io.flag("Handicap", r.bHandicap);
    io.object({"FingerprintPacket", r.bFingerprintPacket}, r, fingerprints);
    io.texts("FaceData", r.szFaceData, r.nFaceDataNum);
    io.text("DynamicCheckCode", r.szDynamicCheckCode);
    io.nums("RepeatEnterRoute", r.nRepeatEnterRoute, r.nRepeatEnterRouteNum);
    io.num("RepeatEnterRouteTimeout", r.nRepeatEnterRouteTimeout);
    io.nums("Doors", r.nDoorsEx, r.nDoorNumEx);
    io.nums("TimeSections", r.nTimeSectionsEx, r.nTimeSectionNumEx);
    io.text("CitizenIDNo", r.szCitizenIDNo);
    io.nums("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
    io.num("UserType", r.nUserType);
    io.text("Section", r.szSection);
    io.num("Score", r.nScore);
    io.text("CompanyName", r.szCompanyName);
    io.num("SectionID", r.nSectionID);
    worker(io, r);
    io.num("Authority", r.nAuthority);
    io.text("CompanionName", r.szCompanionName);
    io.text("CompanionCompany", r.szCompanionCompany);
    io.as("TempAuthDateStart", r.stuTempAuthDateStart, timeText);
    io.as("TempAuthDateStop", r.stuTempAuthDateStop, timeText);
    io.text("SubUserID", r.szSubUserID);
    io.text("PhoneNumber", r.szPhoneNumber);
    io.text("PhotoPath", r.szPhotoPath);
    io.text("Cause", r.szCause);
    io.text("CompanionCard", r.szCompanionCard);
    io.text("CitizenAddress", r.szCitizenAddress);
    io.as("Birthday", r.stuBirthday, dateText);
    io.text("DefaultFloor", r.szDefaultFloor);
    io.texts("UserTimeSections", r.szUserTimeSections, r.nUserTimeSectionNum);
    io.text("WorkClass", r.szWorkClass);
    io.as("StartTimeInPeriodOfValidity", r.stuStartTimeInPeriodOfValidity, timeText);
    io.num("TestItems", r.nTestItems);
    io.num("AuthOverdueTime", r.nAuthOverdueTime);
    io.as("GreenCNHealthStatus", r.emGreenCNHealthStatus, OneMoreUpTo{3});
    io.as("AllowPermitFlag", r.emAllowPermitFlag, upTo<3>);
    io.as("RentState", r.emRentState, OneMoreUpTo{5});
    io.list("ConsumptionTimeSections", r.stuConsumptionTimeSections, r.nConsumptionTimeSectionNum,
            consumptionTime);
    io.list("MultiTimeSections", r.stuMultiTimeSections, r.nMultiTimeSectionNum, doorTimes);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
    io.texts({"Floors", r.bFloorsEx}, r.szWholeFloors, r.nWholeFloorNum);
    giveFloors(r, r.szFloors, r.nFloorNum);
    giveFloors(r, r.szFloorsEx, r.nFloorNumEx);
}

void readRecord(const Reader& io, AccessEventRecord& r) {
    const json::Value data = io.json;
    const json::Value time = data[io.isSent("CreateTime") ? "CreateTime" : "DateTime"];
    ParseUtcSeconds(time, r.stuCreateTime);
    r.bCreateTime64 = ParseUtcSeconds(time, r.stuCreateTime64);
    io.num("RecNo", r.nRecNo);
    io.text("CardNo", r.szCardNo);
    io.text("Password", r.szPassword);
    io.num("Status", r.nStatus);
    r.emMethod = ParseOpenMethod(data["Method"]);
    io.num("Door", r.nDoor);
    io.text("UserID", r.szUserID);
    io.text("URL", r.szURL);
    io.text("ReaderID", r.szReaderID);
    io.num("CardType", r.nCardType, Default{-1});
    io.num("ErrorCode", r.nErrorCode);
    io.text("RecordURL", r.szRecordURL);
    io.num("Numbers", r.nNumbers);
    io.num("AttendanceState", r.nAttendanceState);
    io.word("Type", r.emDirection, PassDirectionNames);
    io.text("ClassNumber", r.szClassNumber);
    io.text("PhoneNumber", r.szPhoneNumber);
    io.text("CardName", r.szCardName);
    io.text("SN", r.szSN);
    io.flag("CitizenIDResult", r.bCitizenIDResult);
    io.text("CitizenIDName", r.szCitizenIDName);
    r.byRedScarfResult =
        static_cast<std::uint8_t>(ParseRedScarfResult(data["ObjectProperties"]["RedScarfResult"]));
    if (r.emCitizenIDSex = data["CitizenIDSex"]; r.emCitizenIDSex == 9) r.emCitizenIDSex = 3;
    io.num(io.isSent("CitizenIDEthnicity") ? "CitizenIDEthnicity" : "CitizenIDMinzu", r.nCitizenIDEthnicity);
    io.as("CitizenIDBirth", r.stuCitizenIDBirth, dateText);
    io.text("CitizenIDAddress", r.szCitizenIDAddress);
    io.text("CitizenIDAuthority", r.szCitizenIDAuthority);
    io.as("CitizenIDStart", r.stuCitizenIDStart, dateText);
    io.as("CitizenIDEnd", r.stuCitizenIDEnd, dateText);
    r.bCitizenIDEndless = data["CitizenIDEnd"].str() == "Endless";
    io.text("SnapFaceURL", r.szSnapFaceURL);
    io.text("CitizenPictureURL", r.szCitizenPictureURL);
    io.text("CitizenIDNo", r.szCitizenIDNo);
    worker(io, r);
    io.num("HatType", r.nHatType);
    r.emHatColor = ParseHatColor(data["HatColor"]);
    io.num("CurrentTemperature", r.fCurrentTemperature);
    io.as("TemperatureUnit", r.emTemperatureUnit, NumberUpTo{2});
    io.flag("IsOverTemperature", r.bIsOverTemperature);
    r.nCompanionNum = ParseCompanions(data, r.stuCompanions);
    if (const std::uint32_t mask = data["Mask"]; mask != 0) r.emMask = static_cast<std::int32_t>(mask + 1);
    io.num("FaceIndex", r.nFaceIndex);
    io.num("Score", r.nScore);
    io.num("LiftNo", r.nLiftNo);
    io.text("QRCode", r.szQRCode);
    io.num("FaceCheck", r.emFaceCheck);
    io.as("QRCodeIsExpired", r.emQRCodeIsExpired, upTo<2>);
    io.word("QRCodeState", r.emQRCodeState, QRCodeStateNames);
    io.as("QRCodeValidTo", r.stuQRCodeValidTo, timeText);
    io.as("LiftCaller", r.emLiftCaller, upTo<4>);
    io.num("BlockId", r.nBlockId);
    io.text("Section", r.szSection);
    io.text("WorkClass", r.szWorkClass);
    io.as("TestItems", r.emTestItems, NumberUpTo{4});
    io.num("HandValue", r.nHandValue);
    io.num("LeftFootValue", r.nLeftFootValue);
    io.num("RightFootValue", r.nRightFootValue);
    io.as("ESDResult", r.emESDResult, NumberUpTo{6});
    r.bCardNameEx = data["CardName"].isString();
    io.text("CardName", r.szCardNameEx);
    io.num("HSJCResult", r.nHSJCResult, Default{-1});
    io.num("VaccinateFlag", r.nVaccinateFlag);
    io.text("VaccineName", r.szVaccineName);
    io.texts("VaccinateDate", r.szVaccinateDate, r.nVaccinateDateNum);
    io.word("TravelCodeColor", r.emTravelCodeColor, TravelCodeColorNames);
    io.texts("PassingCity", r.szPassingCity, r.nPassingCityNum);
    io.text("TrafficPlate", r.szTrafficPlate);
    io.text("RecordLocalUrl", r.szRecordLocalUrl);
    io.text("HSJCReportDate", r.szHSJCReportDate);
    io.num("HSJCExpiresIn", r.nHSJCExpiresIn);
    io.text("AntigenReportDate", r.szAntigenReportDate);
    io.num("AntigenStatus", r.nAntigenStatus, Default{-1});
    io.num("AntigenExpiresIn", r.nAntigenExpiresIn);
    io.text("CheckOutType", r.szCheckOutType);
    io.text("CheckOutCause", r.szCheckOutCause);
    io.num("CreateTimeRealUTC", r.nCreateTimeRealUTC);
    io.text("LocationName", r.szLocationName);
    io.text("LocationAddress", r.szLocationAddress);
    io.text("LocationType", r.szLocationType);
    io.num("PassResult", r.nPassResult);
    io.as("CustomerPWDType", r.emCustomerPWDType, oneMore);
    io.text("UserID", r.szUserIDEx);
    io.text("RoomNumber", r.szRoomNumber);
    io.num("AKID", r.nAKID);
    io.text("BTCardNo", r.szBTCardNo);
    io.num("OperationMode", r.nOperationMode, Default{-1});
    io.num("AliveFlag", r.nAliveFlag);
    io.text("GPSInfo", r.szGPSInfo);
    io.text("OperatorID", r.szOperatorID);
    io.num({"CreateTimeRealUTC", r.bCreateTimeRealUTC64}, r.nCreateTimeRealUTC64);
}

void readRecord(const Reader& io, AccessPasswordRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("UserID", r.szUserID);
    io.text("OpenDoorPassword", r.szOpenDoorPassword);
    io.text("AlarmPassword", r.szAlarmPassword);
    io.nums("Doors", r.nDoors, r.nDoorNum);
    io.text("VTOPosition", r.szVTOPosition);
    io.nums("TimeSections", r.nTimeSections, r.nTimeSectionNum);
    io.nums("Doors", r.nDoorsEx, r.nDoorNumEx);
    io.nums("TimeSections", r.nTimeSectionsEx, r.nTimeSectionNumEx);
    io.as("ValidDateStart", r.stuValidDateStart, compactTimeText);
    io.as("ValidDateEnd", r.stuValidDateEnd, compactTimeText);
    io.num("ValidCounts", r.nValidCounts);
    io.text("CitizenIDNo", r.szCitizenIDNo);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

void readRecord(const Reader& io, VtoCommonPasswordRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("UserID", r.szUserID);
    io.text("CommonPassword", r.szCommonPassword);
    io.text("VTONumber", r.szVTONumber);
    io.nums("Doors", r.nDoors, r.nDoorNum);
    io.as("ValidFrom", r.stuValidFrom, timeText);
    io.as("ValidTo", r.stuValidTo, timeText);
    io.num("UseTimes", r.nUseTimes);
    io.num("LeftTimes", r.nLeftTimes);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

void readRecord(const Reader& io, AccessHolidayRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.nums("Doors", r.nDoors, r.nDoorNum);
    io.as("DateStart", r.stuDateStart, timeText);
    io.as("DateEnd", r.stuDateEnd, timeText);
    io.flag("Enable", r.bEnable);
    io.text("HolidayNo", r.szHolidayNo);
    io.text("Name", r.szName);
}

void readRecord(const Reader& io, ResidentCardRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("ResidentName", r.szResidentName);
    io.text("CardNo", r.szCardNo);
    io.as("ValidDateStart", r.stuValidDateStart, timeText);
    io.as("ValidDateEnd", r.stuValidDateEnd, timeText);
    io.text("IC", r.szIC);
}

void readRecord(const Reader& io, AccessQRCodeRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("QRCode", r.szQRCode);
    io.num("LeftTimes", r.nLeftTimes);
    io.as("ValidDateStart", r.stuValidDateStart, compactTimeText);
    io.as("ValidDateEnd", r.stuValidDateEnd, compactTimeText);
    io.text("RoomNumber", r.szRoomNumber);
    io.text("UserID", r.szUserID);
}

void readRecord(const Reader& io, AccessAlarmRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("UserID", r.szUserID);
    io.word("EventCode", r.emEventCode, accessAlarms);
    io.num("DevAddrs", r.nDevAddrs);
    io.num("IndexNum", r.nIndexNum);
    io.word("Method", r.emMethod, alarmMethods);
    io.as("Time", r.stuTime, timeText);
    io.text("ReaderID", r.szReaderID);
    io.as("CreateTimeRealUTC", r.stuCreateTimeRealUTC, utcTime);
    io.as("CreateTimeRealUTC", r.stuCreateTimeRealUTC64, utcTime);
}

void readRecord(const Reader& io, DoorStatusLogRecord& r) {
    io.num("RecNo", r.nRecNo);
    r.stuCreateTime = MakeDateTime(io.json["CreateTime"].u32());
    io.word("Status", r.emStatus, doorStatusNames);
    io.text("URL", r.szURL);
    io.num("DoorIndex", r.nDoorIndex);
    r.stuCreateTime64 = MakeDateTimeUtc64(io.json["CreateTime"].i64());
}

void readRecord(const Reader& io, ConsumptionRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.num("BlockId", r.nBlockId);
    io.as("CreateTime", r.stuCreateTime, utcTime);
    io.text("CardNo", r.szCardNo);
    io.text("CardName", r.szCardName);
    io.as("CardType", r.emCardType, NumberUpTo{19});
    io.text("UserID", r.szUserID);
    io.word("Type", r.emType, PassDirectionNames);
    io.as("Status", r.nStatus, NumberUpTo{1});
    io.as("Method", r.emMethod, upTo<48>);
    io.num("Door", r.nDoor);
    io.text("ReaderID", r.szReaderID);
    io.num("ErrorCode", r.nErrorCode);
    io.num("Similarity", r.nSimilarity);
    io.text("SnapFaceURL", r.szSnapFaceURL);
    io.as("RecordType", r.emRecordType, NumberUpTo{2});
    io.num("ConsumptionAmount", r.nConsumptionAmount);
    io.num("RechargeAmount", r.nRechargeAmount);
    io.text("TransactionSerialNumber", r.szTransactionSerialNumber);
    io.as({"CreateTime", r.bCreateTime64}, r.stuCreateTime64, utcTime);
}

} // namespace devcodec
