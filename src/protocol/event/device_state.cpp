// What a device tells of itself: that it turned to day or night, that it was shaken, that its clock was set.

#include "protocol/event/blocks.h"

#include <devcodec/event/device_state.h>

namespace devcodec {

namespace {

constexpr std::string_view filterModeNames[] = {"", "Auto", "Day", "Night"};
constexpr std::string_view filterStateNames[] = {"", "Day", "Night"};

void fillFilter(EventContext&, json::Value data, NET_DEV_EVENT_IRCUT_MODE_SWITCH_INFO& e) {
    e.emMode = TextToEnum(data["Mode"], filterModeNames);
    e.emState = TextToEnum(data["State"], filterStateNames);
}

void fillClock(EventContext& ctx, json::Value data, NET_DEV_EVENT_TIME_CHANGE_INFO& e) {
    readUsual(ctx, data, e);
    e.stuUTC = MakeDateTimeUtc(data["UTC"].u32()); // to the second, as the two times are
    ParseTimeText(data["BeforeModifyTime"], e.stuBeforeModifyTime);
    ParseTimeText(data["ModifiedTime"], e.stuModifiedTime);
}

const EventRow rows[] = {
    event<fillFilter>("IRCUTModeSwitch"),
    event<fillClock>("TimeChangeForQmSDK"),
    event<readUsual<DEV_EVENT_SHAKE_DETECTION_INFO>>("ShakeDetection"),
};

} // namespace

extern const EventFamily deviceState = {rows};

} // namespace devcodec
