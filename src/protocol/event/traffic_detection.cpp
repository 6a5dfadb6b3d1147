// What road cameras notice while nobody breaks a rule: special and dirty vehicles, boards, riders, changes of
// speed, poor visibility.

#include "protocol/event/blocks.h"

#include <devcodec/event/traffic_detection.h>

namespace devcodec {

namespace {

// What these events share; the structure tells which of it an event has.
template <class Event>
void readDetection(EventContext& ctx, json::Value data, Event& e) {
    readGrouped(ctx, data, e);
    if constexpr (requires { e.pstuTrafficCar; })
        e.pstuTrafficCar = makeSent<ParseTrafficCarInfo>(data["TrafficCar"], ctx.heap);
}

void fillNonMotor(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.pstuVehicle = makeSent<ParseMsgObject>(data["Vehicle"], ctx.heap);
}

void fillVisibility(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.nVisibility = data["Visibility"];
    e.nDetectRegionNum = readList<ExactPointUnsigned>(data["DetectRegion"], ctx.heap, e.stuDetectRegion);
}

void fillCleanliness(EventContext& ctx, json::Value data,
                     DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO& e) {
    readDetection(ctx, data, e);
    e.nCleanValue = data["CleanValue"];
}

void fillSpeedChange(EventContext& ctx, json::Value data, DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO& e) {
    readDetection(ctx, data, e);
    e.nSpeedNew = data["SpeedNew"];
    e.nSpeedOld = data["SpeedOld"];
}

constexpr std::string_view maskNames[] = {"", "Unwear", "Wear"};
constexpr std::string_view cycleNames[] = {"", "Tricycle", "Motorcycle"};

void fillRider(EventContext& ctx, json::Value data, DEV_EVENT_NON_MOTOR_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nImageOffset = data["Image"]["Offset"];
    e.nImageLength = data["Image"]["Length"];
    e.emCategory = TextToEnum(data["Category"], cycleNames);
    e.emNonMotorColor = TextToEnum(data["NonMotorColor"], ObjectColorNames);
    e.nNumOfCycling = data["NumOfCycling"];
    e.emSex = TextToEnum(data["Sex"], SexNames);
    e.nAge = data["Age"];
    e.emEmotion = TextToEnum(data["Emotion"], EmotionNames);
    e.emMask = TextToEnum(data["Mask"], maskNames);
    e.nHelmet = data["Helmet"];
    e.nCall = data["Call"];
    e.nHat = data["Hat"];
    e.nBag = data["Bag"];
    e.nCarrierBag = data["CarrierBag"];
    e.nUmbrella = data["Umbrella"];
    e.nGlasses = data["Glasses"];
    e.nUpClothes = data["UpClothes"];
    e.nDownClothes = data["DownClothes"];
    e.emUpperBodyColor = TextToEnum(data["UpperBodyColor"], ObjectColorNames);
    e.emLowerBodyColor = TextToEnum(data["LowerBodyColor"], ObjectColorNames);
    e.nDirectionStatsResult = data["DirectionStatsResult"];
}

const EventRow rows[] = {
    event<fillRider>("NonMotorDetect"),
    event<readDetection<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>>("TrafficSpecialVehicleDetect"),
    event<fillNonMotor>("TrafficNonmotorDetect"),
    event<readDetection<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>>("TrafficBoardDetect"),
    event<fillVisibility>("TrafficVisibilityDetect"),
    event<fillCleanliness>("TrafficVehicleCleanlinessDetect"),
    event<fillSpeedChange>("TrafficSpeedChangeDetection"),
    event<readUsual<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>>("RidingMotorCycle"),
    event<readUsual<DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO>>("TrafficSmallDisplacement"),
};

} // namespace

extern const EventFamily trafficDetection = {rows};

} // namespace devcodec
