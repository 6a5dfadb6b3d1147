#include "protocol/event/events.h"

#include <devcodec/event/smart_motion.h>

using namespace devcodec::test;

namespace {

TEST(SmartMotionEvents, TellWhatMovesWhere) {
    using Event = DEV_EVENT_SMART_MOTION_HUMAN_INFO;
    const std::string members = R"({"WindowId": [4, 5, 6], "RegionName": ["Gate", "Yard"],
        "object": [{"HumanID": 7, "VehicleID": 8, "Rect": [1, 2, 3, 4]}, {"Rect": [5]}]})";
    for (const auto& [name, code, id] :
         {std::tuple{"SmartMotionHuman", 0x279, 7}, {"SmartMotionVehicle", 0x27a, 8}})
        expectEvent<Event>(name, code, members, [id = id](const Event& e) {
            EXPECT_EQ(numbers(e.nRegionNum, e.stuRegions[1].nWindowId, e.stuRegions[2].nWindowId),
                      numbers(2, 5, 0));
            EXPECT_STREQ(e.stuRegions[1].szRegionName, "Yard");
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[0].stuRect),
                      numbers(2, id, 1, 2, 3, 4));
            EXPECT_EQ(numbers(e.stuObjects[1].stuRect), numbers(0, 0, 0, 0));
        });
}

TEST(SmartMotionEvents, HaveRoomForManyRegions) {
    using Event = DEV_EVENT_SMART_MOTION_HUMAN_INFO;
    std::string windows = "1", names = R"("Gate")";
    for (int i = 1; i < 40; ++i) windows += ", 1", names += R"(, "Gate")";
    expectEvent<Event>("SmartMotionHuman", 0x279,
                       "{\"WindowId\": [" + windows + "], \"RegionName\": [" + names + "]}",
                       [](const Event& e) { EXPECT_EQ(e.nRegionNum, 32); });
}

} // namespace
