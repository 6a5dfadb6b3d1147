// Who somebody is: identity cards and tags that were read, and faces that were compared with the card's
// picture.

#include "protocol/convert/access.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/identity.h>

namespace devcodec {

namespace {

constexpr std::uint32_t sexNumbers[] = {0, 1, 2, 9};

constexpr auto oneMore = [](json::Value value, std::int32_t& number) noexcept {
    number = static_cast<std::int32_t>(value.i32() + std::int64_t{1});
};

template <class Event>
void readIdentityCard(json::Value data, Event& e) {
    const json::Value sex = data["Sex"], ethnicity = data["Ethnicity"], end = data["End"];
    data["Citizen"].text(e.szCitizen);
    e.emSex = sex.isInteger() ? IntToEnum(sex, sexNumbers) : 0;
    e.nEthnicity = ethnicity.present() ? ethnicity : data["Minzu"];
    ParseDateText(data["Birth"], e.stuBirth);
    data["Address"].text(e.szAddress);
    data["Number"].text(e.szNumber);
    data["Authority"].text(e.szAuthority);
    ParseDateText(data["Start"], e.stuStart);
    e.bEndless = end.str() == "Endless";
    if (!e.bEndless) ParseDateText(end, e.stuEnd);
}

void fillCard(EventContext&, json::Value data, DEV_EVENT_CITIZEN_ID_CARD_INFO& e) {
    readOwnGroup(data, e);
    readIdentityCard(data, e);
}

void fillNetPlay(EventContext& ctx, json::Value data, DEV_EVENT_NET_PLAY_CHECK_INFO& e) {
    e.stuFileTime = ctx.source.stuFileInfo.stuFileTime;
    data["IC"].text(e.szIC);
    data["NetBarName"].text(e.szNetBarName);
    data["NetBarID"].text(e.szNetBarID);
    data["Address"].text(e.szAddress);
}

void fillTags(EventContext& ctx, json::Value data, DEV_EVENT_RFID_INFO_INFO& e) {
    e.nState = ctx.action != start;
    e.nRFIDNum = readList(data["RFID"], e.szRFID);
}

// What both records of a picture have.
template <class Image>
void readPlace(json::Value image, Image& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
}

void readImage(json::Value image, CitizenImageInfo& r) noexcept { readPlace(image, r); }

void readImageEx(json::Value image, CitizenImageInfoEx& r) noexcept {
    const std::uint32_t type = image["Type"];
    r.nType = type <= 1 ? static_cast<std::int32_t>(type) : -1;
    readPlace(image, r);
}

void readCardNumbers(json::Value numbers, CitizenCardNumbers& r) noexcept {
    r.nCardNoNum = readList(numbers, r.szCardNo);
}

void readFingerprints(json::Value prints, CitizenFingerprints& r) noexcept {
    r.nFingerprintNum = readList(prints, r.szFingerprints);
}

bool fillCompare(EventContext& ctx, json::Value data, DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO& e) {
    // Applications rely on these two: without memory for them there is no event.
    e.pstuCardNumbers = makeAlways<readCardNumbers>(data["CardNoArray"], ctx.heap);
    e.pstuFingerprints = makeAlways<readFingerprints>(data["Fingerprint"], ctx.heap);
    if (!e.pstuCardNumbers || !e.pstuFingerprints) return false;

    readUsual(ctx, data, e);
    readIdentityCard(data, e);
    e.bCompareResult = data["CompareResult"].flag();
    e.bySimilarity = data["Similarity"];
    e.byThreshold = data["Threshold"];
    e.nScore = data["Score"];
    readList<readImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
    readList<readImageEx>(data["ImageInfoEx"], ctx.heap, e.stuImageInfoEx);
    e.nEventGroupID = data["EventGroupID"];

    data["CardNo"].text(e.szCardNo);
    data["IDPhysicalNumber"].text(e.szIDPhysicalNumber);
    e.emCardType = plusOne<std::int32_t>(data["CardType"]);
    e.nCardTypeNum = readList<oneMore>(data["CardTypeArray"], e.emCardTypes);
    oneMore(data["Method"], e.emMethod);

    data["UserID"].text(e.szUserID);
    data["CellPhone"].text(e.szCellPhone);
    data["CallNumber"].text(e.szCallNumber);
    data["BuildingNumber"].text(e.szBuildingNumber);
    data["BuildingUnitNumber"].text(e.szBuildingUnitNumber);
    data["BuildingRoomNumber"].text(e.szBuildingRoomNumber);
    data["RespondentsName"].text(e.szRespondentsName);
    e.nVisitorNumber = data["VisitorNumber"];
    data["StudentNum"].text(e.szStudentNum);
    data["TrafficPlate"].text(e.szTrafficPlate);
    e.dbOilMass = data["OilMass"];

    e.nFaceIndex = data["FaceIndex"];
    const std::uint32_t mask = data["Mask"];
    e.emMask = mask == 1 || mask == 2 ? static_cast<std::int32_t>(mask) + 1 : 0;
    const json::Value temperature = data["ManTemperatureInfo"];
    e.bManTemperature = temperature.present();
    ParseManTemperature(temperature, e.stuManTemperature);
    return true;
}

const EventRow rows[] = {
    event<fillCard>("CitizenIDCard"),
    event<fillNetPlay>("NetPlayCheck"),
    event<fillTags>("RFIDInfo"),
    event<fillCompare>("CitizenPictureCompare"),
};

} // namespace

extern const EventFamily identity = {rows};

} // namespace devcodec
