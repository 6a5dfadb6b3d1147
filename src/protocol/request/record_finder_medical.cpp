#include "protocol/request/record_finder_medical.h"

namespace devcodec {

namespace {

constexpr std::string_view offices[] = {"", "Digest", "Stomatology"};

} // namespace

// Conditions

void writeCondition(const ConditionWriter& io, const ClinicNoticeCondition& c) {
    if (c.bID == 1) io.text("ID", c.szID);
}

void writeCondition(const ConditionWriter& io, const InpatientCondition& c) {
    if (!c.bIgnoreID) io.text("ID", c.szID);
    io.num("Type", c.emType, Absent{});
    if (c.bDeviceCode) io.text("DeviceCode", c.szDeviceCode);
}

void writeCondition(const ConditionWriter& io, const WardDeviceCondition& c) {
    io.text("DeviceCode", c.szDeviceCode);
}

void writeCondition(const ConditionWriter& io, const NursingTaskCondition& c) {
    io.text("ID", c.szID, Empty::left);
}

// Records

void readRecord(const Reader& io, ClinicNoticeRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.as("StartTime", r.stuStartTime, timeText);
    io.as("EndTime", r.stuEndTime, timeText);
    io.text("Hospital", r.szHospital);
    io.word("Office", r.emOffice, offices);
    io.text("OfficeNumber", r.szOfficeNumber);
    io.text("DoctorName", r.szDoctorName);
    io.text("ID", r.szID);
}

void readRecord(const Reader& io, InpatientRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("ID", r.szID);
    io.texts("DoctorID", r.szDoctorID, r.nDoctorIDNum);
    io.text("CitizenID", r.szCitizenID);
    io.text("Name", r.szName);
    io.num("Sex", r.nSex);
    io.num("Age", r.nAge);
    io.num("Type", r.nType);
    io.text("RoomNumber", r.szRoomNumber);
    io.text("BedNumber", r.szBedNumber);
    io.num("Level", r.nLevel);
    io.as("InUTC", r.stuInUTC, utcTime);
    io.as("OutUTC", r.stuOutUTC, utcTime);
    io.text("AdviceInfo", r.szAdviceInfo);
    io.text("ExpenseInfo", r.szExpenseInfo);
    io.text("SurgeryInfo", r.szSurgeryInfo);
    io.text("DeviceCode", r.szDeviceCode);
    io.text("Intro", r.szIntro);
    io.texts("CareLabels", r.szCareLabels, r.nCareLabelNum);
    io.text("RoomNumber", r.szRoomNumberEx);
    io.texts("DietLabels", r.szDietLabels, r.nDietLabelNum);
    io.text("DiagnosisInfo", r.szDiagnosisInfo);
    io.text("AllergyInfo", r.szAllergyInfo);
    io.text("UserLabelColor", r.szUserLabelColor);
    io.text("UserTypeName", r.szUserTypeName);
    io.text("AgeStr", r.szAgeStr);
    io.text("BedNumber", r.szBedNumberEx);
    io.text("UserOrder", r.szUserOrder);
    io.text("UserQrcode", r.szUserQrcode);
    io.texts("UserCards", r.szUserCards, r.nUserCardNum);
    io.text("DepartmentName", r.szDepartmentName);
    io.text("LevelName", r.szLevelName);
    io.text("LevelBgColor", r.szLevelBgColor);
    io.text("LevelFontColor", r.szLevelFontColor);
    io.text("LevelLightColor", r.szLevelLightColor);
    io.text("AbilityLevel", r.szAbilityLevel);
    io.text("DietType", r.szDietType);
    io.as({"InUTC", r.bInUTC64}, r.stuInUTC64, utcTime);
    io.as({"OutUTC", r.bOutUTC64}, r.stuOutUTC64, utcTime);
}

void readRecord(const Reader& io, WardDeviceRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("DeviceCode", r.szDeviceCode);
    io.text("DeviceName", r.szDeviceName);
    io.text("CallNumber", r.szCallNumber);
    io.text("RoomNumber", r.szRoomNumber);
    io.text("BedNumber", r.szBedNumber);
    io.num("DeviceType", r.nDeviceType);
    io.text("Address", r.szAddress);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.texts("HostCode", r.szHostCode, r.nHostCodeNum);
    io.num("OnlineStatus", r.nOnlineStatus);
    io.text("RoomNumber", r.szRoomNumberEx);
    io.text("DeviceOrder", r.szDeviceOrder);
    io.text("DeviceColorLabel", r.szDeviceColorLabel);
    io.text("BedNumber", r.szBedNumberEx);
    io.as("DeviceLevel", r.emDeviceLevel, oneMore);
}

void readRecord(const Reader& io, NursingTaskRecord& r) {
    io.num("RecNo", r.nRecNo);
    io.text("ID", r.szID);
    io.text("PatientID", r.szPatientID);
    io.text("StaffID", r.szStaffID);
    io.text("ProjectID", r.szProjectID);
    io.text("ProjectName", r.szProjectName);
    io.text("TaskStandard", r.szTaskStandard);
    io.text("FrequencyUnit", r.szFrequencyUnit);
    io.text("MeasurementUnit", r.szMeasurementUnit);
    io.num("TaskStatus", r.nTaskStatus, Default{-1});
    io.num("DeadlineUTC", r.nDeadlineUTC);
    io.num("TaskType", r.nTaskType, Default{-1});
    io.num({"DeadlineUTC", r.bDeadlineUTC64}, r.nDeadlineUTC64);
}

} // namespace devcodec
