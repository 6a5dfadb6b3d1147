#include "protocol/event/events.h"

#include <devcodec/event/airport.h>

using namespace devcodec::test;

namespace {

TEST(AirportEvents, TellWhatAnAirplaneDoes) {
    using Event = DEV_EVENT_AIRPLANE_DETECT_INFO;
    const std::string members = R"({
        "Class": "AirplaneDetect", "PresetID": 1, "AirPlaneID": 2, "AirPlaneState": "GuideIn", "Rect": [1, 2, 3, 4],
        "GuideLine": [[5, 6], [7, 8]], "AirPlaneStopLine": [[9, 10, 11], [12, 13]],
        "StopLine": [[], [[1, 2], [3, 4], [5, 6]], 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]})";
    expectEvent<Event>("AirplaneDetect", 0x259, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nAirPlaneID, e.emAirPlaneState, e.stuRect),
                  numbers(40, 1, 2, 17, 1, 2, 3, 4));
        EXPECT_EQ(numbers(e.stuGuideLine.stuPoints, e.stuAirPlaneStopLine.stuPoints),
                  numbers(5, 6, 7, 8, 0, 0, 12, 13));
        EXPECT_EQ(numbers(e.nStopLineNum, e.stuStopLines[0].stuPoints, e.stuStopLines[1].stuPoints),
                  numbers(10, 0, 0, 0, 0, 1, 2, 3, 4));
    });
}

} // namespace
