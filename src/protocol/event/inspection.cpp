// Rounds of inspection: panoramas, dials that were read, leaks and changes that were found, tasks that
// failed.

#include "protocol/event/blocks.h"

#include <devcodec/event/inspection.h>

namespace devcodec {

namespace {

constexpr std::string_view passagePictureNames[] = {"", "Pass", "Real"};
constexpr std::string_view triggerNames[] = {"", "PtzPreset", "FireWarning", "MoveAbsolutely"};
constexpr std::string_view dialNames[] = {"",           "State",        "StateMatch", "Meter",  "Char",
                                          "Oil",        "Swiiden",      "Light",      "Switch", "Appearance",
                                          "LevelGauge", "FloaterMeter", "Status"};

void fillPassage(EventContext& ctx, json::Value data, DEV_EVENT_PASS_CHANGE_INFO& e) {
    readUsual(ctx, data, e);
    e.emPictureType = TextToEnum(data["PictureType"], passagePictureNames);
}

void fillPanorama(EventContext&, json::Value data, DEV_EVENT_PANORAMA_SHOT_INFO& e) {
    data["StationID"].text(e.szStationID);
    data["PictureID"].text(e.szPictureID);
    ParseTimeTextMs(data["Time"], e.stuTime);
    e.nPitch = data["Pitch"];
    e.nHeading = data["Heading"];
    e.emTriggerSource = TextToEnum(data["TriggerSource"], triggerNames);
    e.nFSID = data["FSID"];
    ParseRect(data["BoundingBox"], e.stuBoundingBox);
}

void fillLeakage(EventContext& ctx, json::Value data, DEV_EVENT_LEAKAGE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    e.fRatio = data["Ratio"];
    e.nImageNum = readList<readImageItem>(data["Image"], ctx.heap, e.stuImage);
}

void readDialImage(json::Value image, DialImageInfo& r) noexcept {
    r.nPicType = image["PicType"];
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    image["FilePath"].text(r.szFilePath);
}

void readDialObject(json::Value object, DialObjectInfo& r) noexcept {
    object["ObjectType"].text(r.szObjectType);
    object["ObjectDialResult"].text(r.szObjectDialResult);
    ParseShortArray4(object["ObjectBoundingBox"], r.stuObjectBoundingBox);
    r.nObjectConfidence = object["ObjectConfidence"];
}

void fillDial(EventContext& ctx, json::Value data, DEV_EVENT_DIALRECOGNITION_INFO& e) {
    readUsual(ctx, data, e);
    e.nChannel = data["Channel"];
    data["TaskID"].text(e.szTaskID);
    data["PlanName"].text(e.szPlanName);
    e.nPlanID = data["PlanID"];
    e.nAlarmType = data["AlarmType"];

    e.emType = TextToEnum(data["Type"], dialNames);
    data["DialSubType"].text(e.szDialSubType);
    data["DialResult"].text(e.szDialResult);
    data["DialCustomResult"].text(e.szDialCustomResult);
    data["Unit"].text(e.szUnit);
    e.fUpperThreshold = data["UpperThreshold"];
    e.fLowerThreshold = data["LowerThreshold"];
    e.pstuDialObjects = makeList<readDialObject>(data["DialObjects"], ctx.heap, e.nDialObjectNum, 100);

    e.nImageInfoNum = readList<readDialImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
    e.nOriginalImageInfoOffset = data["OriginalImageInfo"]["Offset"];
    e.nOriginalImageInfoLength = data["OriginalImageInfo"]["Length"];
    e.nBoundingBoxNum = readList<ParseIntArray4>(data["BoundingBox"], ctx.heap, e.stuBoundingBoxes);
}

void fillPatrolFailure(EventContext& ctx, json::Value data, DEV_EVENT_PATROL_TASK_FAILURE_INFO& e) {
    readUsual(ctx, data, e);
    e.nPresetNo = data["PresetNo"];
    data["Error"].text(e.szError);
    data["TaskID"].text(e.szTaskID);
}

void readComparedImage(json::Value image, ComparedImageInfo& r) noexcept {
    r.nIndexInData = numberOr(image["IndexInData"], -1);
    r.nPicType = image["PicType"];
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    image["FilePath"].text(r.szFilePath);
    ParseIntArray4(image["BoundingBox"], r.stuBoundingBox);
    image["URL"].text(r.szURL);
}

void fillComparison(EventContext& ctx, json::Value data, DEV_EVENT_PIC_COMPARE_DETECTION_INFO& e) {
    readUsual(ctx, data, e);
    data["TaskID"].text(e.szTaskID);
    e.bIsAlarm = data["IsAlarm"].flag();
    e.nImageInfoNum = readList<readComparedImage>(data["ImageInfo"], ctx.heap, e.stuImageInfo);
}

const EventRow rows[] = {
    event<fillPassage>("PassChange"),
    event<fillPanorama>("PanoramaShot"),
    event<fillLeakage>("LeakageDetection"),
    event<fillDial>("DialRecognition"),
    event<fillComparison>("PicCompareDetection"),
    event<readPlaced<DEV_EVENT_GAS_CLOUD_DETECTION_INFO>>("GasCloudDetection"),
    event<fillPatrolFailure>("PatrolTaskFailure"),
};

} // namespace

extern const EventFamily inspection = {rows};

} // namespace devcodec
