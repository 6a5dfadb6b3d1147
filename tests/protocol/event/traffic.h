// What tests of road cameras' events share: one device text for all of them, and what each takes of it.
#pragma once

#include "protocol/event/events.h"

#include <devcodec/object.h>

namespace devcodec::test {

// Whether an event's object and vehicle take the plate and the colours of its traffic car.
enum class Car { shared, apart };

// The object's ID is the same in both cases. What differs is the text: the plate "K 12345" and
// type "Normal" if shared, or the "unread" and "Unknown" of the object itself.
inline void expectObjects(Car car, const KZ_MSG_OBJECT& object) {
    const bool shared = car == Car::shared;
    EXPECT_EQ(object.nObjectID, 11);
    EXPECT_STREQ(object.szText, shared ? "K 12345" : "unread");
    EXPECT_STREQ(object.szObjectSubType, shared ? "Normal" : "Unknown");
    // The colour is checked in the shared case alone; for the other one nothing is asserted about
    // it.
    if (shared) {
        EXPECT_EQ(object.rgbaMainColor, 0x0000FF00U);
    }
}
// The subtype does not depend on the car, so just the colour is tied to the shared case.
inline void expectVehicle(Car car, const KZ_MSG_OBJECT& vehicle) {
    EXPECT_EQ(vehicle.nObjectID, 12);
    EXPECT_STREQ(vehicle.szObjectSubType, "SaloonCar");
    if (car == Car::shared) {
        EXPECT_EQ(vehicle.rgbaMainColor, 0xFFFFFF00U);
    }
}

// The newest events have longer records of both, and leave them apart.
inline void expectObjects(Car, const KZ_MSG_OBJECT_EX2& object) {
    // The car argument is ignored and exists so that expectTraffic can make the same call for
    // either record; the type of the field picks the overload.
    EXPECT_EQ(object.nObjectID, 11);
    EXPECT_STREQ(object.szText, "unread");
}
inline void expectVehicle(Car, const KZ_MSG_OBJECT_EX2& vehicle) {
    EXPECT_EQ(vehicle.nObjectID, 12);
    // The serial is a field to look at here because the longer record has it.
    EXPECT_STREQ(vehicle.szSerialUUID, "0a1b");
}

// The members of traffic_event.json that the structure has a field for, and what the test looks at besides.
template <class Event>
void expectTraffic(
    const std::string& name, std::uint32_t code, Car car,
    const std::function<void(const Event&)>& more = [](const Event&) {}) {
    // Every structure gets the same file, so a value such as lane 1 or speed 62 is expected
    // wherever the field exists. Changing the file affects all tests that come through here.
    expectEvent<Event>(name, code, deviceFile("traffic_event.json"), [&](const Event& e) {
        // Each check is compiled only if the structure has the field. A field that is renamed or
        // removed therefore drops its check silently instead of failing.
        if constexpr (requires { e.nLane; }) expectItem("nLane", e.nLane, 1);
        if constexpr (requires { e.nSpeed; }) expectItem("nSpeed", e.nSpeed, 62);
        if constexpr (requires { e.nSequence; }) expectItem("nSequence", e.nSequence, 2);
        if constexpr (requires { e.nPresetID; }) expectItem("nPresetID", e.nPresetID, 3);
        if constexpr (requires { e.emClass; }) expectItem("emClass", e.emClass, 6);
        if constexpr (requires { e.nMark; }) expectItem("nMark", e.nMark, 4);
        if constexpr (requires { e.nSource; }) expectItem("nSource", e.nSource, 5);
        if constexpr (requires { e.nFrameSequence; }) expectItem("nFrameSequence", e.nFrameSequence, 6);
        if constexpr (requires { e.nTriggerType; }) expectItem("nTriggerType", e.nTriggerType, 7);
        if constexpr (requires { e.dbInitialUTC; }) expectItem("dbInitialUTC", e.dbInitialUTC, 8.5);
        if constexpr (requires { e.nRuleID; }) expectItem("nRuleID", e.nRuleID, 15);
        if constexpr (requires { e.szClass; }) expectItem("szClass", e.szClass, "Traffic");
        // A structure with nGroupID must also have the two fields beside it, or this does not
        // compile.
        if constexpr (requires { e.nGroupID; }) {
            expectItem("nGroupID", e.nGroupID, 7);
            expectItem("nCountInGroup", e.nCountInGroup, 3);
            expectItem("nIndexInGroup", e.nIndexInGroup, 2);
        }

        if constexpr (requires { e.stuObject; }) expectObjects(car, e.stuObject);
        if constexpr (requires { e.stuVehicle; }) expectVehicle(car, e.stuVehicle);
        // The condition asks whether the field exists, not whether the pointer is set. The event
        // has to fill it, as it is followed without a check.
        if constexpr (requires { e.pstuVehicleEx2; })
            expectItem("pstuVehicleEx2", e.pstuVehicleEx2->szSerialUUID, "0a1b");
        if constexpr (requires { e.stuTrafficCar; })
            expectItem("stuTrafficCar", e.stuTrafficCar.szPlateNumber, "K 12345");
        if constexpr (requires { e.stuCommInfo; }) expectItem("stuCommInfo", e.stuCommInfo.szCountry, "XX");
        // Asks for the inner field, so a stuGPS of another shape is passed over and does not break
        // the build.
        if constexpr (requires { e.stuGPS.nLongitude; }) {
            expectItem("stuGPS", e.stuGPS.nLongitude, 120500000);
            expectItem("stuGPS", e.stuGPS.dbSpeed, 60.5);
        }
        if constexpr (requires { e.bNonMotor; }) expectItem("bNonMotor", e.bNonMotor, 1);
        if constexpr (requires { e.stuNonMotor; }) expectItem("stuNonMotor", e.stuNonMotor.nObjectID, 13);
        if constexpr (requires { e.bSceneImage; }) expectItem("bSceneImage", e.bSceneImage, 1);
        if constexpr (requires { e.pstuSceneImage; }) {
            expectItem("pstuSceneImage", e.pstuSceneImage->nOffset, 14);
            // The index is expected to be -1, not 0, although the image itself is there.
            expectItem("pstuSceneImage", e.pstuSceneImage->nIndexInData, -1);
        }
        if constexpr (requires { e.stuDetectRegion; }) { // no point stands behind the count
            EXPECT_EQ(e.nDetectRegionNum, 2);
            // Two points are spread into four numbers, x before y.
            EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[1]), numbers(3, 4, 5, 6));
        }
        // Comes last, so a test's own checks add to the shared ones and do not replace them.
        more(e);
    });
}

} // namespace devcodec::test
