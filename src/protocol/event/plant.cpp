// Plants: valves, discharge ports, tanks, sprays, material that flows or not, and loads that hang from
// cranes.

#include "protocol/event/blocks.h"

#include <devcodec/event/plant.h>

namespace devcodec {

namespace {

constexpr std::string_view hangingNames[] = {"", "HangingPackage"};
constexpr std::string_view tankStatusNames[] = {"", "Discharging", "Charging", "Idle"};

void fillSpray(EventContext& ctx, json::Value data, DEV_EVENT_SPRAY_DETECT_INFO& e) {
    readUsual(ctx, data, e);
    e.nFluidType = data["FluidType"];
}

void fillCraneLoad(EventContext& ctx, json::Value data, DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO& e) {
    readPlaced<ExactPoint>(ctx, data, e);
    e.emDetectObject = TextToEnum(data["DetectObject"], hangingNames);
    data["Type"].text(e.szType);
    const json::Value scene = data["SceneImage"];
    e.stuSceneImage = {0, scene["Length"], 0, 0, indexInData(scene)};
}

template <class Event>
void fillTank(EventContext& ctx, json::Value data, Event& e) {
    readUsual(ctx, data, e);
    e.nObjectID = data["ObjectID"];
    e.nCurrentRatio = data["CurrentRatio"];
    if constexpr (requires { e.emTankStatus; })
        e.emTankStatus = TextToEnum(data["TankStatus"], tankStatusNames);
}

void fillFlow(EventContext& ctx, json::Value data, DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO& e) {
    readPlaced(ctx, data, e);
    readUnsent<ParseMsgObject>(data["Object"], ctx.heap, e.stuObject);
    e.nState = data["State"];
}

const EventRow rows[] = {
    event<readUsual<DEV_EVENT_VALVE_ABNORMAL_INFO>>("ValveAbnormal"),
    event<readUsual<DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO>>("DischargePortAbnormal"),
    event<fillSpray>("SprayDetect"),
    event<fillCraneLoad>("CraneLoadStayDetection"),
    event<fillTank<DEV_EVENT_TANK_CAPACITY_DETECTION_INFO>>("TankCapacityDetection"),
    event<fillTank<DEV_EVENT_TANK_DUMPING_DETECTION_INFO>>("TankDumpingDetection"),
    event<fillTank<DEV_EVENT_TANK_OVERFLOW_DETECTION_INFO>>("TankOverflowDetection"),
    event<fillFlow>("MaterialFlowStatusDetection"),
};

} // namespace

extern const EventFamily plant = {rows};

} // namespace devcodec
