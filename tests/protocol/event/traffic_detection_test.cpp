/*
 * Checks events in which road cameras report what they detect: special vehicles, riders,
 * visibility, dirt and changes of speed. What these events have in common is compared through
 * expectTraffic with its shared text. Members that belong to one event, or are malformed, are
 * written out here and go through expectEvent to a lambda. Names such as colours become numbers,
 * and a name that is not matched becomes 0.
 */
#include "protocol/event/traffic.h"

#include <devcodec/event/traffic_detection.h>

using namespace devcodec::test;

namespace {

TEST(TrafficDetection, TakesWhatTrafficEventsShare) {
    expectTraffic<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>("TrafficSpecialVehicleDetect", 0x333,
                                                                 Car::apart);
    // Vehicle and traffic car hang on pointers in this structure. expectTraffic looks for
    // stuVehicle and stuTrafficCar held by value, so they are compared here.
    expectTraffic<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>(
        "TrafficNonmotorDetect", 0x335, Car::apart, [](const auto& e) {
            EXPECT_EQ(e.pstuVehicle->nObjectID, 12);
            EXPECT_STREQ(e.pstuTrafficCar->szPlateNumber, "K 12345");
        });
    expectTraffic<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>("TrafficBoardDetect", 0x336, Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>("TrafficVehicleCleanlinessDetect", 0x338,
                                                                     Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>("TrafficSpeedChangeDetection", 0x34e,
                                                                 Car::apart);
    expectTraffic<DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO>("TrafficSmallDisplacement", 0x40c, Car::apart);
}

TEST(TrafficDetection, DescribesRiders) {
    using Event = DEV_EVENT_NON_MOTOR_DETECT_INFO;
    // The plain numbers run from 1 to 14 without repeating, so a value that lands in the wrong
    // field is noticed.
    const std::string members =
        R"({"Class": "Traffic", "Image": {"Offset": 1, "Length": 2}, "NumOfCycling": 3,
        "NonMotorColor": "Orangered", "Sex": "Female", "Age": 4, "Helmet": 5, "Call": 6, "Hat": 7, "Bag": 8,
        "CarrierBag": 9, "Umbrella": 10, "Glasses": 11, "Mask": "Wear", "Emotion": "Calmness", "UpClothes": 12,
        "DownClothes": 13, "UpperBodyColor": "White", "LowerBodyColor": "white", "Category": "Motorcycle",
        "DirectionStatsResult": 14})";
    expectEvent<Event>("NonMotorDetect", 0x23e, members, [](const Event& e) {
        // Offset and length of the image go into flat fields of the event, and "Orangered" maps to
        // 36.
        EXPECT_EQ(numbers(e.emClass, e.nImageOffset, e.nImageLength, e.nNumOfCycling, e.emNonMotorColor),
                  numbers(6, 1, 2, 3, 36));
        // The first 13 is the number for "Calmness"; the 12 and 13 at the end are the clothes.
        // "Female" and "Wear" both map to 2.
        EXPECT_EQ(numbers(e.emSex, e.nAge, e.nHelmet, e.nCall, e.nHat, e.nBag, e.nCarrierBag, e.nUmbrella,
                          e.nGlasses, e.emMask, e.emEmotion, e.nUpClothes, e.nDownClothes),
                  numbers(2, 4, 5, 6, 7, 8, 9, 10, 11, 2, 13, 12, 13));
        // "White" gives 1 but "white" gives 0, as names are matched with their case. "Motorcycle"
        // maps to 2.
        EXPECT_EQ(numbers(e.emUpperBodyColor, e.emLowerBodyColor, e.emCategory, e.nDirectionStatsResult),
                  numbers(1, 0, 2, 14));
    });
}

TEST(TrafficDetection, TellsWhatWasDetected) {
    // One text serves three events, and each check picks out the members that belong to its own
    // structure.
    const std::string members = R"({"TriggerType": 2, "Visibility": 300, "CleanValue": -4, "SpeedNew": 5,
        "SpeedOld": 6, "DetectRegion": [[1, 2], [3], [70000, -1]], "PresetID": 7})";
    expectEvent<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>(
        "TrafficVisibilityDetect", 0x337, members, [](const auto& e) {
            EXPECT_EQ(numbers(e.emTriggerType, e.nVisibility, e.nPresetID), numbers(2, 300, 7));
            EXPECT_EQ(e.nDetectRegionNum, 3); // the second is no point
            // The coordinates have 16 bits: 70000 wraps around to 70000 - 65536 = 4464, while -1
            // becomes 0 and does not wrap. The entry [3] keeps its place as 0, 0.
            EXPECT_EQ(numbers(e.stuDetectRegion[0], e.stuDetectRegion[1], e.stuDetectRegion[2]),
                      numbers(1, 2, 0, 0, 4464, 0));
            // No traffic car was sent, so the pointer stays null, and whoever reads this event has
            // to check it before use.
            EXPECT_EQ(e.pstuTrafficCar, nullptr);
        });
    expectEvent<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>(
        "TrafficVehicleCleanlinessDetect", 0x338, members,
        [](const auto& e) { EXPECT_EQ(e.nCleanValue, -4); });
    // The new speed comes first here as in the text, 5 before 6.
    expectEvent<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>(
        "TrafficSpeedChangeDetection", 0x34e, members,
        [](const auto& e) { EXPECT_EQ(numbers(e.nSpeedNew, e.nSpeedOld), numbers(5, 6)); });
}

TEST(TrafficDetection, KnowsMotorcyclists) {
    using Event = DEV_EVENT_RIDING_MOTOR_CYCLE_INFO;
    const std::string members =
        R"({"Class": "City", "Objects": [{"ObjectID": 1}, {"ObjectID": 2}], "SceneImage": {"Offset": 3, "IndexInData": 4}})";
    expectEvent<Event>("RidingMotorCycle", 0x401, members, [](const Event& e) {
        // The class is kept as text in this structure, where the event for riders turns it into a
        // number.
        EXPECT_STREQ(e.szClass, "City");
        // The group numbers come from the text around the members, not from the members above.
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        // The index of the scene image, 4, is expected in a field of the event itself. Two objects
        // are counted, and the second is looked at to show that the list is filled past its first
        // entry.
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.nSceneImageIndexInData),
                  numbers(2, 2, 4));
    });
}

} // namespace
