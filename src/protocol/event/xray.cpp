// Packages under X-ray: what a scanner found in them, and what came out when they were opened.

#include "protocol/convert/xray.h"

#include "protocol/convert/non_motor.h"
#include "protocol/event/blocks.h"

#include <devcodec/event/xray.h>

namespace devcodec {

namespace {

std::int32_t gradeOr(json::Value grade, std::int32_t otherwise) noexcept {
    const std::uint32_t number = grade;
    return grade.present() && number <= 2 ? static_cast<std::int32_t>(number) : otherwise;
}

// Only the first list tells an item without a grade from a harmless one.
template <std::int32_t ungraded>
void readInside(json::Value item, XRayInsideObject& r) noexcept {
    ParseXRayInsideObject(item, r);
    r.emGrade = gradeOr(item["Grade"], ungraded);
}

// Where a picture lies in the attachment.
template <class Image>
void readPlace(json::Value image, Image& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
}

void readViewImage(json::Value image, XRayViewImage& r) noexcept {
    r.emViewType = GetJsonIntInRange(image["ViewType"], 0, 3, -1);
    r.emImageType = GetJsonIntInRange(image["ImageType"], 0, 2, -1);
    readPlace(image, r);
}

template <std::int32_t lastType>
void readRelatedImage(json::Value image, XRayRelatedImage& r) noexcept {
    r.emImageType = GetJsonIntInRange(image["ImageType"], 0, lastType, -1);
    readPlace(image, r);
}

void readCustomEntry(json::Value entry, XRayCustomEntry& r) noexcept {
    r.emViewType = GetJsonIntInRange(entry["ViewType"], 0, 1, -1);
    entry["SerialNumber"].text(r.szSerialNumber);
}

void readBarCodes(json::Value info, XRayBarCodeInfo& r) noexcept {
    r.nCodeNum = readList(info["Code"], r.szCodes);
    if (r.nCodeNum == 0) return;
    r.nImageOffset = info["Image"]["Offset"];
    r.nImageLength = info["Image"]["Length"];
}

constexpr ArrayReader<std::uint16_t, 4, Misfit::reads> readPosition;

void fillDetection(EventContext& ctx, json::Value data, DEV_EVENT_XRAY_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.emGrade = gradeOr(data["Packet"]["Grade"], -1);

    const json::Value inside = data["Inside"], slaveViewInside = data["SlaveViewInside"];
    for (XRayInsideObject& item : e.stuInside) item.emGrade = -1;
    e.nInsideNum = readList<readInside<-1>>(inside, ctx.heap, e.stuInside);
    e.nSlaveViewInsideNum = readList<readInside<0>>(slaveViewInside, ctx.heap, e.stuSlaveViewInside);
    e.pstuInside = makeList<readInside<0>>(inside, ctx.heap, e.nInsideExNum);
    e.pstuSlaveViewInside = makeList<readInside<0>>(slaveViewInside, ctx.heap, e.nSlaveViewInsideExNum);

    const json::Value images = data["ImageInfo"];
    e.nViewImageNum = readList<readViewImage>(images, ctx.heap, e.stuViewImages);
    if (images.isNull()) {
        e.nViewImageNum = 1;
        e.stuViewImages[0].emImageType = 1;
        e.stuViewImages[0].nLength = ctx.source.nAttachmentSize;
    }
    e.nRelatedImageNum =
        readList<readRelatedImage<2>>(data["RelatedImageInfo"], ctx.heap, e.stuRelatedImages);

    e.nCustomInfoNum = readList<readCustomEntry>(data["XRayCustomInfo"], ctx.heap, e.stuCustomInfo);
    data["PackageTag"].text(e.szPackageTag);
    e.emPackageModel = GetJsonIntInRange(data["PackageModel"], 0, 1, -1);
    e.nBarCodeInfoNum = readList<readBarCodes>(data["BarCodeInfo"], ctx.heap, e.stuBarCodeInfo);
    e.pstuWaybillInfo = makeList<ParseWaybillInfo>(data["WaybillInfo"], ctx.heap, e.nWaybillInfoNum);
    e.emJudgeRemotely = GetJsonIntInRange(data["JudgeRemotely"], 0, 1, -1);
    e.nCutTimeMS = data["CutInfo"]["TimeMS"];
    if (const json::Value channels = data["RelatedChannel"]; channels.present()) {
        e.nInChannel = numberOr(channels["InChannel"], -1);
        e.nOutChannel = numberOr(channels["OutChannel"], -1);
    }
    e.nPositionNum = readList<readPosition>(data["Position"], ctx.heap, e.stuPosition);
    e.nPackageID = data["PackageID"];
    data["UnpackingClientType"].text(e.szUnpackingClientType);
}

void readCheckImage(json::Value image, XRayCheckImage& r) noexcept {
    r.nImageType = image["ImageType"];
    readPlace(image, r);
}

void readResult(json::Value result, XRayUnpackingResult& r) noexcept {
    const json::Value type = result["ContrabandClass"];
    type.text(r.szContrabandClass);
    r.emContrabandClass = GetXRayItemType(type);
    r.nContrabandNumber = result["ContrabandNumber"];
    r.nProcessMode = numberOr(result["ProcessMode"], -1);
}

void readCheck(json::Value check, Heap& heap, XRayCheckInfo& r) noexcept {
    r.nUTC = check["UTC"];
    r.nUTCMS = check["UTCMS"];
    check["PackageTag"].text(r.szPackageTag);
    r.nRelatedImageNum = readList<readCheckImage>(check["RelatedImage"], heap, r.stuRelatedImages);
    r.nAlarmTime = check["AlarmTime"];
    const json::Value owner = check["IdentityInfo"];
    owner["CitizenName"].text(r.szCitizenName);
    r.emSex = TextToEnum(owner["Sex"], SexNames);
    owner["CitizenIDNo"].text(r.szCitizenIDNo);
    r.nAge = owner["Age"];

    const json::Value contraband = check["ContrabandClass"];
    r.nContrabandClassNum = readList(contraband, r.emContrabandClass, XRayItemNames);
    for (int i = 0; i < r.nContrabandClassNum; ++i)
        if (r.emContrabandClass[i] == 0) contraband[i].text(r.stuCustomContrabandClass[i].szName);

    r.emProcessMode = GetJsonIntInRange(check["ProcessMode"], 0, 5, -1);
    check["Checker"].text(r.szChecker);
    check["AlarmLocation"].text(r.szAlarmLocation);
    check["ClientType"].text(r.szClientType);
    r.nOfflineMark = numberOr(check["OfflineMark"], -1);
    r.pstuUnpackingResult = makeList<readResult>(check["UnpackingResult"], heap, r.nUnpackingResultNum);
}

void fillUnpacking(EventContext& ctx, json::Value data, DEV_EVENT_XRAY_UNPACKING_CHECK_INFO& e) {
    readUsual(ctx, data, e);
    readSent<readCheck>(data["CheckInfo"], ctx.heap, e.stuCheckInfo);
}

constexpr std::string_view pictureNames[] = {"", "Energy", "Color", "ColorOverLay", "VisibleLight"};

void readPackageImage(json::Value image, XRayPackageImage& r) noexcept {
    r.emType = TextToEnum(image["Type"], pictureNames);
    readPlace(image, r);
    r.nWorkDirID = image["WorkDirID"];
    image["Path"].text(r.szPath);
    r.nFileID = image["FileID"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
}

void readChannelImage(json::Value image, XRayPackageImage& r) noexcept {
    readPackageImage(image, r);
    r.nXOffset = image["XOffset"];
    r.nYOffset = image["YOffset"];
}

void readPackageObject(json::Value object, XRayPackageObject& r) noexcept {
    r.nID = object["ID"];
    ParseIntArray4(object["BoundingBox"], r.stuBoundingBox);
    r.emGrade = GetJsonIntInRange(object["Grade"], 0, 2, -1);
    r.nSimilarity = object["Similarity"];
    r.emType = GetXRayItemType(object["Type"]);
    r.emSubType = GetXRayItemType(object["SubType"]);
    r.emGroupType = GetXRayItemType(object["GroupType"]);
}

void readChannel(json::Value channel, Heap& heap, XRayChannelInfo& r) noexcept {
    r.nChannel = channel["Channel"];
    r.nImageNum = readList<readChannelImage>(channel["ImageList"], heap, r.stuImageList);
    const json::Value background = channel["Background"], appearance = channel["AppearInfo"];
    readPlace(background, r.stuBackground);
    r.stuBackground.nWidth = background["Width"];
    r.stuBackground.nHeight = background["Height"];
    r.nInsideNum = readList<readPackageObject>(channel["Inside"], heap, r.stuInside);
    ParseIntArray4(appearance["Rect"], r.stuAppearRect);
    r.nAppearTimeMS = appearance["TimeMS"];
    r.nAppearUTCTimeMS = appearance["UTCTimeMS"];
    r.byPartFlag = plusOne<std::uint8_t>(channel["PartFlag"]);
}

void fillPackage(EventContext& ctx, json::Value data, DEV_EVENT_XRAY_DETECT_PACKAGE_INFO& e) {
    readUsual(ctx, data, e);
    e.nPackageID = data["PackageID"];
    data["ModelName"].text(e.szModelName);
    e.nChannelInfoNum = readList<readChannel>(data["ChannelInfoList"], ctx.heap, e.stuChannelInfo);
    e.nRelatedImageNum =
        readList<readRelatedImage<1>>(data["RelatedImageInfo"], ctx.heap, e.stuRelatedImages);
    e.nAllChannelImageNum =
        readList<readPackageImage>(data["AllChannelInfoList"]["ImageList"], ctx.heap, e.stuAllChannelImages);
}

const EventRow rows[] = {
    event<fillDetection>("XRayDetection"),
    event<fillUnpacking>("XRayUnpackingCheck"),
    event<fillPackage>("XRayDetectPackage"),
};

} // namespace

extern const EventFamily xray = {rows};

} // namespace devcodec
