// What a device itself raises an alarm for: motion, a contact at its input, a covered camera, its alarm
// button.

#include "protocol/event/blocks.h"
#include "protocol/names/device_words.h"

#include <devcodec/event/local_alarm.h>

namespace devcodec {

namespace {

// Motion and alarm inputs.
void fillAlarm(EventContext& ctx, json::Value data, DEV_EVENT_ALARM_INFO& e) {
    readTrafficUnshared(ctx, data, e);
    readUnsent<ParseGpsStatus>(data["GPS"], ctx.heap, e.stuGPS);
    // Without SenseMethod the field keeps its earlier value. Calling the converter anyway would
    // store its answer for an empty text.
    if (const json::Value method = data["SenseMethod"]; method.present())
        e.emSenseMethod = SensorTypeFromText(method.str());
    e.emDefenceAreaType = TextToEnum(data["DefenceAreaType"], DefenceAreaTypeNames);
    data["UserID"].text(e.szUserID);
    e.bExAlarmIn = data["ExAlarmIn"].flag();
    data["AlarmType"].text(e.szAlarmType);
}

// Keeps both ways to find the picture, its index and its offset with length. A type other than 0
// or 1 is stored as -1.
void readBlindImage(json::Value image, BlindImageInfo& r) noexcept {
    r.nIndexInData = indexInData(image);
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.emType = GetJsonIntInRange(image["Type"], 0, 1, -1);
}

// This one may come without "Data".
void fillVideoBlind(EventContext& ctx, json::Value data, DEV_EVENT_VIDEO_BLIND_INFO& e) {
    // The time comes from the notification's file information, not from the event's data, so it is
    // there even when the data is missing. No shared reader runs here, so this line is what sets
    // it.
    e.stuFileTime = ctx.source.stuFileInfo.stuFileTime;
    data["DriverID"].text(e.szDriverID);
    ParseGpsStatus(data["GPS"], e.stuGPS);
    e.nBlindImageNum = readList<readBlindImage>(data["ImageInfo"], ctx.heap, e.stuBlindImages);
}

void readAlarmImage(json::Value image, ManualAlarmImage& r) noexcept {
    r.nOffset = image["Offset"];
    r.nLength = image["Length"];
    r.nWidth = image["Width"];
    r.nHeight = image["Height"];
}

// Sets dwSize to the size of the struct, the usual way for a receiver to tell which layout it was
// given. When the record could not be made, null is passed on untouched.
KZ_MSG_OBJECT_EX2* makeObject(json::Value object, Heap& heap) noexcept {
    auto* record = makeAlways<ParseMsgObjectEx2>(object, heap);
    if (record) record->dwSize = sizeof *record;
    return record;
}

// What its pointers lead to is there for every event.
void fillManualAlarm(EventContext& ctx, json::Value data, DEV_EVENT_MANUAL_ALARM_INFO& e) {
    readUsual(ctx, data, e);
    readUnsent<ParseGpsStatus>(data["GPS"], ctx.heap, e.stuGPS);
    e.nACK = data["ACK"];
    // The list's length goes into nAlarmImageNum as readList returns it, so the count matches the
    // records that were filled.
    e.nAlarmImageNum = readList<readAlarmImage>(data["Image"], ctx.heap, e.stuAlarmImages);
    // The vehicle and the object go through makeObject because their struct carries dwSize; the
    // two records after them are made directly.
    e.pstuVehicle = makeObject(data["Vehicle"], ctx.heap);
    e.pstuObject = makeObject(data["Object"], ctx.heap);
    e.pstuTrafficCar = makeAlways<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
    e.pstuCommInfo = makeAlways<ParseTrafficCommInfo>(data["CommInfo"], ctx.heap);
}

// Motion and alarm inputs share one struct and one function, so a change to fillAlarm affects both
// names.
const EventRow rows[] = {
    event<fillAlarm>("VideoMotion"),
    event<fillAlarm>("AlarmLocal"),
    event<fillVideoBlind>("VideoBlind"),
    event<fillManualAlarm>("ManualAlarm"),
    event<readUsual<DEV_EVENT_BLIND_ALARM_INFO>>("BlindAlarm"),
};

} // namespace

extern const EventFamily localAlarm = {rows};

} // namespace devcodec
