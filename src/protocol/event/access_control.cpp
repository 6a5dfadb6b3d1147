// Who passes a door or a gate, who is not let through or has to ask, and the users that the device lets pass.

#include "protocol/convert/access.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/access_control.h>

namespace devcodec {

namespace {

std::int32_t cardType(json::Value type) noexcept {
    const std::int32_t number = type;
    const bool known = type.present() && ((number >= 0 && number <= 8) || number == 19 || number == 255);
    return known ? number : -1;
}

void readImage(json::Value image, AccessControlImage& r) noexcept {
    r.nType = numberOr(image["Type"], -1);
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
    ParseIntArray4(image["BoundingBox"], r.stuBoundingBox);
}

void readWorker(json::Value worker, CustomWorkerInfo& r) noexcept {
    r.emSex = TextToEnum(worker["Sex"], SexNames);
    worker["Role"].text(r.szRole);
    worker["ProjNo"].text(r.szProjNo);
    worker["ProjName"].text(r.szProjName);
    worker["BuilderName"].text(r.szBuilderName);
    worker["BuilderID"].text(r.szBuilderID);
    worker["BuilderType"].text(r.szBuilderType);
    worker["BuilderTypeID"].text(r.szBuilderTypeID);
    worker["PictureID"].text(r.szPictureID);
    worker["ContractID"].text(r.szContractID);
    worker["WorkerTypeID"].text(r.szWorkerTypeID);
    worker["WorkerTypeName"].text(r.szWorkerTypeName);
    r.bPersonStatus = worker["PersonStatus"].flag();
}

// What a pass took: a test for static electricity, or papers on one's health and travels.
void readChecks(json::Value data, DEV_EVENT_ACCESS_CONTROL_INFO& e) noexcept {
    if (const json::Value items = data["TestItems"]; items.present())
        e.emTestItems = GetJsonIntInRange(items, 0, 4, -1);
    const json::Value test = data["TestResult"];
    e.stuTestResult.nHandValue = test["HandValue"];
    e.stuTestResult.nLeftFootValue = test["LeftFootValue"];
    e.stuTestResult.nRightFootValue = test["RightFootValue"];
    if (const json::Value result = test["ESDResult"]; result.present())
        e.stuTestResult.emESDResult = GetJsonIntInRange(result, 0, 6, -1);

    data["HealthGreenStatus"].text(e.szHealthGreenStatus);
    e.nHSJCResult = numberOr(data["HSJCResult"], -1);
    if (const json::Value report = data["HSJCInfo"]; report.present()) {
        report["HSJCReportDate"].text(e.stuHSJCInfo.szHSJCReportDate);
        e.stuHSJCInfo.nHSJCExpiresIn = report["HSJCExpiresIn"];
        e.stuHSJCInfo.nHSJCResult = numberOr(report["HSJCResult"], -1);
    }
    if (const json::Value report = data["AntigenInfo"]; report.present()) {
        report["AntigenReportDate"].text(e.stuAntigenInfo.szAntigenReportDate);
        e.stuAntigenInfo.nAntigenStatus = numberOr(report["AntigenStatus"], -1);
        e.stuAntigenInfo.nAntigenExpiresIn = report["AntigenExpiresIn"];
    }
    const json::Value vaccine = data["VaccineInfo"], travel = data["TravelInfo"];
    e.stuVaccineInfo.nVaccinateFlag = vaccine["VaccinateFlag"];
    vaccine["VaccineName"].text(e.stuVaccineInfo.szVaccineName);
    e.stuVaccineInfo.nVaccinateDateNum = readList(vaccine["VaccinateDate"], e.stuVaccineInfo.szVaccinateDate);
    e.stuTravelInfo.emTravelCodeColor = TextToEnum(travel["TravelCodeColor"], TravelCodeColorNames);
    e.stuTravelInfo.nPassingCityNum = readList(travel["PassingCity"], e.stuTravelInfo.szPassingCity);

    const json::Value temperature = data["ManTemperatureInfo"];
    e.bManTemperature = temperature.present();
    ParseManTemperature(temperature, e.stuManTemperature);
}

void readQRCode(json::Value data, DEV_EVENT_ACCESS_CONTROL_INFO& e) noexcept {
    data["QRCode"].text(e.szQRCode);
    data["QRCodeEx"].text(e.szQRCodeEx);
    e.emQRCodeIsExpired = GetJsonIntInRange(data["QRCodeIsExpired"], 1, 2, 0);
    e.emQRCodeState = TextToEnum(data["QRCodeState"], QRCodeStateNames);
    ParseTimeText(data["QRCodeValidTo"], e.stuQRCodeValidTo);
    e.nRemoteQRCodeType = numberOr(data["RemoteQRCodeType"], -1);
}

// The user, the card, and whoever comes along.
void readUser(json::Value data, DEV_EVENT_ACCESS_CONTROL_INFO& e) noexcept {
    data["UserID"].text(e.szUserID);
    data["SubUserID"].text(e.szSubUserID);
    data["UserUniqueID"].text(e.szUserUniqueID);
    const std::int32_t type = numberOr(data["UserType"], -1);
    e.emUserType = type >= 0 && type <= 5 ? type : -1;
    e.nAge = data["Age"];
    const json::Value classNumber = data["ClassNumber"], cardName = data["CardName"];
    classNumber.text(e.szClassNumber);
    classNumber.text(e.szClassNumberEx);
    e.bClassNumberEx = classNumber.isString();
    data["PhoneNumber"].text(e.szPhoneNumber);
    data["StudentNum"].text(e.szStudentNum);
    data["CompanyName"].text(e.szCompanyName);
    data["TrafficPlate"].text(e.szTrafficPlate);
    readWorker(data["CustomWorkerInfo"], e.stuCustomWorkerInfo);

    data["CardNo"].text(e.szCardNo);
    cardName.text(e.szCardName);
    cardName.text(e.szCardNameEx);
    e.bCardNameEx = cardName.isString();
    e.emCardType = cardType(data["CardType"]);
    e.emReadCardState = GetJsonIntInRange(data["ReadCardState"], 0, 1, -1);
    data["BTCardNo"].text(e.szBTCardNo);
    e.nAKID = data["AKID"];

    data["CitizenIDNo"].text(e.szCitizenIDNo);
    data["CitizenName"].text(e.szCitizenName);
    data["CitizenIDAddress"].text(e.szCitizenIDAddress);
    const json::Value ethnicity = data["CitizenIDEthnicity"];
    e.nCitizenIDEthnicity = ethnicity.present() ? ethnicity : data["CitizenIDMinzu"];
    ParseTimeText(data["CitizenIDBirth"], e.stuCitizenIDBirth);

    e.nCompanionCardNum = readList(data["CompanionCards"], e.szCompanionCards);
    e.nCompanionNum = ParseCompanions(data, e.stuCompanions);
}

void readInfoEx(json::Value data, NET_EVENT_ACCESS_CTL_INFO_EX& r) noexcept {
    data["AttendanceMode"].text(r.szAttendanceMode);
    data["GPSInfo"].text(r.szGPSInfo);
    data["UUID"].text(r.szUUID);
    r.nExternUserNum = readList(data["ExternUser"], r.szExternUser);
    r.nPwdType = data["PwdType"];
}

void fillAccessControl(EventContext& ctx, json::Value data, DEV_EVENT_ACCESS_CONTROL_INFO& e) {
    readUsual(ctx, data, e);
    e.nChannelID = numberOr(ctx.event["Index"], ctx.header.nChannelID);
    e.emDirection = TextToEnumNoCase(data["Type"], PassDirectionNames);
    e.bStatus = numberOr(data["Status"], 1) != 0;
    e.emOpenMethod = ParseOpenMethod(data["Method"]);
    data["Password"].text(e.szPassword);
    data["ReaderID"].text(e.szReaderID);
    e.nErrorCode = data["ErrorCode"];
    e.nPassResult = data["PassResult"];
    e.nRecNo = data["RecNo"];
    e.nAttendanceState = data["AttendanceState"];
    e.nEventGroupID = data["EventGroupID"];
    readUser(data, e);
    readQRCode(data, e);
    readChecks(data, e);

    data["SnapURL"].text(e.szSnapURL);
    data["RecordUrl"].text(e.szRecordUrl);
    e.nNumbers = numberOr<std::int32_t>(data["Numbers"], e.szSnapURL[0] != 0);
    e.nImageInfoNum = readList<readImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);

    e.nSimilarity = data["Similarity"];
    e.nScore = data["Score"];
    e.nFaceIndex = data["FaceIndex"];
    e.emFaceCheck = GetJsonIntInRange(data["FaceCheck"], 0, 2, -1);
    e.nAliveFlag = data["AliveFlag"];
    const std::uint32_t mask = data["Mask"];
    e.emMask = mask ? static_cast<std::int32_t>(mask + 1) : 0;
    const json::Value worn = data["ObjectProperties"];
    e.nHatType = worn["HatInfo"]["HatType"];
    e.emHatColor = ParseHatColor(worn["HatInfo"]["HatColor"]);
    e.nRedScarfResult = ParseRedScarfResult(worn["RedScarfResult"]);

    e.emLiftCaller = GetJsonIntInRange(data["LiftCaller"], 1, 3, 0);
    data["CallLiftFloor"].text(e.szCallLiftFloor);
    e.nBlockId = data["BlockId"];
    data["Section"].text(e.szSection);
    data["WorkClass"].text(e.szWorkClass);
    data["CheckOutType"].text(e.szCheckOutType);
    data["CheckOutCause"].text(e.szCheckOutCause);
    const json::Value place = data["PlaceInfo"], button = data["ButtonControlInfo"];
    place["LocationName"].text(e.stuPlaceInfo.szLocationName);
    place["LocationAddress"].text(e.stuPlaceInfo.szLocationAddress);
    place["LocationType"].text(e.stuPlaceInfo.szLocationType);
    e.stuButtonControlInfo.nOperate = button["Operate"];
    e.stuButtonControlInfo.nDoorIndex = button["DoorIndex"];
    e.nButtonCheck = data["ButtonCheck"];

    data["DeviceID"].text(e.szDeviceID);
    data["OperatorID"].text(e.szOperatorID);
    e.nOperationMode = numberOr(data["OperationMode"], -1);
    e.emCustomerPWDType = plusOne<std::int32_t>(data["CustomerPWDType"]);
    data["TransmissionUuid"].text(e.szTransmissionUuid);
    e.pstuInfoEx = makeAlways<readInfoEx>(data, ctx.heap);
}

// What the other events share; the structure tells which of it an event has.
template <class Event>
void fillPass(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nImageInfoNum = readList<ParseAccessPassImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
    data["UserID"].text(e.szUserID);
    if constexpr (requires { e.szCardNo; }) data["CardNo"].text(e.szCardNo);
    if constexpr (requires { e.szCitizenIDNo; }) data["CitizenIDNo"].text(e.szCitizenIDNo);
    if constexpr (requires { e.szReaderID; }) data["ReaderID"].text(e.szReaderID);
    if constexpr (requires { e.szMethod; }) data["Method"].text(e.szMethod);
    if constexpr (requires { e.szDirection; }) data["Direction"].text(e.szDirection);
    if constexpr (requires { e.szType; }) data["Type"].text(e.szType);
}

void fillUserManager(EventContext& ctx, json::Value data, DEV_EVENT_USER_MANAGER_FOR_QMSDK_INFO& e) {
    fillPass(ctx, data, e);
    data["UserID"].text(e.szUserIDEx);
    e.nUserType = numberOr(data["UserType"], -1);
    e.nType = data["Type"];
    e.bDelAllUser = data["DelAllUser"].flag();
    e.nUseTime = data["UseTime"];
    e.nAuthority = data["Authority"];
    e.nTimeSectionNum = readList(data["TimeSections"], e.nTimeSections);
    e.nSpecialDaysScheduleNum = readList(data["SpecialDaysSchedule"], e.nSpecialDaysSchedule);
    ParseTimeText(data["ValidFrom"], e.stuValidFrom);
    ParseTimeText(data["ValidTo"], e.stuValidTo);
    data["Password"].text(e.szPassword);
    e.nFaceNum = readList(data["FaceList"], e.szFaceList);
    e.nCardNum = readList(data["CardList"], e.szCardList);
    e.nFingerNum = readList(data["FingerList"], e.szFingerList);
    e.nUserCount = data["UserCount"];
    e.nFaceCount = data["FaceCount"];
    e.nCardCount = data["CardCount"];
    e.nFingerCount = data["FingerCount"];
}

void fillApproval(EventContext&, json::Value data, NET_DEV_EVENT_REMOTE_APPROVAL_INFO& e) {
    e.nApprovalNo = data["ApprovalNo"];
    e.nType = numberOr(data["Type"], -1);
    e.nTimeout = data["Timeout"];
    e.nCabinNum = readList(data["CabinList"], e.nCabinList);
    data["AccessorID"].text(e.szAccessorID);
    data["AccessorName"].text(e.szAccessorName);
    data["ReviewerID"].text(e.szReviewerID);
    data["ReviewerName"].text(e.szReviewerName);
}

void readBoxDoor(json::Value door, BoxDoorStatus& r) noexcept {
    r.nNumber = door["Number"];
    r.nStatus = door["Status"];
}

void fillBox(EventContext& ctx, json::Value data, NET_DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO& e) {
    e.nDoorStatusNum = readList<readBoxDoor>(data["DoorStatus"], ctx.heap, e.stuDoorStatus);
}

const EventRow rows[] = {
    event<fillAccessControl>("AccessControl"),
    event<fillApproval>("RemoteApproval"),
    event<fillUserManager>("UserManagerForQmSDK"),
    event<fillBox>("DoorStatusForBox"),
    event<fillPass<DEV_EVENT_DURESS_INFO>>("Duress"),
    event<fillPass<DEV_EVENT_MALICIOUS_ACCESS_CONTROL_INFO>>("MaliciousAccessControl"),
    event<fillPass<DEV_EVENT_ACCESS_CONTROL_BLACKLIST_INFO>>("AccessControlBlacklist"),
    event<fillPass<DEV_EVENT_REPEAT_ENTER_INFO>>("RepeatEnter"),
};

} // namespace

extern const EventFamily accessControl = {rows};

} // namespace devcodec
