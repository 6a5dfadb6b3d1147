// All events that the library delivers, as families: each is a file that ends with its rows.

#include "protocol/event/variants.h"
#include "protocol/event/walk.h"

#include <atomic>
#include <iterator>

namespace devcodec {

// Two runs of codes, each a plain array: the index is the code.
struct EventIndex {
    static constexpr std::uint32_t ends = eventCodesEnd, secondStarts = ownEventCodes,
                                   secondSize = ownEventCodeCount;

    const EventRow* rows[ends + secondSize] = {};

    const EventRow** at(std::uint32_t code) noexcept {
        if (code < ends) return &rows[code];
        if (code - secondStarts < secondSize) return &rows[ends + code - secondStarts];
        return nullptr;
    }

    void add(const EventFamily& family) noexcept {
        for (const EventRow& row : family.rows) *at(row.code) = &row;
    }

#define ADD(family)                                                                                          \
    extern const EventFamily family;                                                                         \
    add(family)

    // A new family has its line here.
    EventIndex() noexcept {
        ADD(accessControl);
        ADD(airport);
        ADD(alarm);
        ADD(animal);
        ADD(behaviour);
        ADD(bus);
        ADD(city);
        ADD(conduct);
        ADD(conveyor);
        ADD(counting);
        ADD(crossing);
        ADD(crowd);
        ADD(custody);
        ADD(custom);
        ADD(deviceState);
        ADD(driver);
        ADD(driverViolation);
        ADD(driving);
        ADD(duty);
        ADD(electricFault);
        ADD(electricSafety);
        ADD(elevator);
        ADD(face);
        ADD(faceBody);
        ADD(finance);
        ADD(fireControl);
        ADD(gesture);
        ADD(granary);
        ADD(hospital);
        ADD(identity);
        ADD(inspection);
        ADD(intercom);
        ADD(junction);
        ADD(junctionViolation);
        ADD(land);
        ADD(lane);
        ADD(laneChange);
        ADD(leftObject);
        ADD(listedVehicle);
        ADD(localAlarm);
        ADD(nonMotor);
        ADD(objects);
        ADD(objectState);
        ADD(openAlgorithm);
        ADD(package);
        ADD(parking);
        ADD(parkingLot);
        ADD(parkingSpace);
        ADD(pedestrian);
        ADD(person);
        ADD(plant);
        ADD(pointOfSale);
        ADD(radar);
        ADD(roadCondition);
        ADD(roadIncident);
        ADD(sceneState);
        ADD(securityGate);
        ADD(securityInspector);
        ADD(sensor);
        ADD(shelf);
        ADD(signalLight);
        ADD(silent);
        ADD(site);
        ADD(smartMotion);
        ADD(snapshot);
        ADD(speed);
        ADD(station);
        ADD(steelworks);
        ADD(suspiciousVehicle);
        ADD(temperature);
        ADD(trafficDetection);
        ADD(trafficFlow);
        ADD(trafficQueue);
        ADD(trafficRestriction);
        ADD(trafficSnapshot);
        ADD(turning);
        ADD(turnLane);
        ADD(vehicleLight);
        ADD(vehicleRecognition);
        ADD(vehicleTerminal);
        ADD(visionModel);
        ADD(waste);
        ADD(water);
        ADD(workSafety);
        ADD(xray);
        ADD(zebraCrossing);
    }
#undef ADD
};

namespace {
constinit std::atomic<std::uint32_t> variants[EventIndex::ends] = {};
}

void SetEventStructVariant(const EventStructVariant& choice) noexcept {
    if (choice.code < std::size(variants)) variants[choice.code] = choice.variant;
}
std::uint32_t GetEventStructVariant(std::uint32_t code) noexcept {
    return code < std::size(variants) ? variants[code].load() : 0;
}

const EventRow* eventRow(std::uint32_t code) noexcept {
    extern const EventFamily olderFaceRecognition;
    constexpr EventCode faceRecognition = "FaceRecognition";
    if (code == faceRecognition)
        if (const std::uint32_t older = GetEventStructVariant(code) - 1;
            older < olderFaceRecognition.rows.size())
            return &olderFaceRecognition.rows[older];

    static EventIndex index;
    const EventRow* const* row = index.at(code);
    return row ? *row : nullptr;
}

const EventRow* taskEventRow(std::uint32_t code) noexcept {
    extern const EventFamily cityTasks, conductTasks, electricSafetyTasks, faceBodyTasks, roadIncidentTasks,
        waterTasks, workSafetyTasks;
    for (const EventFamily* family : {&cityTasks, &conductTasks, &electricSafetyTasks, &faceBodyTasks,
                                      &roadIncidentTasks, &waterTasks, &workSafetyTasks})
        for (const EventRow& row : family->rows)
            if (row.code == code) return &row;
    return eventRow(code);
}

namespace {

// Devices send these, and there is nothing to hand on.
bool passOver(EventContext&, void*) { return false; }
const EventRow rows[] = {{EventCode("CameraCoverdDetection"), 1, passOver},
                         {EventCode("CameraMovedDetection"), 1, passOver},
                         {EventCode("VideoBadDetection"), 1, passOver}};

} // namespace

extern const EventFamily silent = {rows};

} // namespace devcodec
