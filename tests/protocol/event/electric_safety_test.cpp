/*
 * Checks that six event names arrive under the right code with their objects read correctly. One
 * text builder and one templated checker serve three structure types. The test pairs a category
 * word with the number it must become, and the expect helpers parse the text and run the checker
 * on the delivered structure.
 */
#include "protocol/event/tasks.h"

#include <devcodec/event/electric_safety.h>

using namespace devcodec::test;

namespace {

// The same text for all of these events; the category is one that the event knows.
std::string objects(const std::string& category) {
    // The first object has both ImageData and BeltImage, the second only BeltImage and a
    // lower-case category, and the third is empty, so fallbacks and defaults are seen beside full
    // input.
    return R"({"Class": "ElectricDetect", "RuleID": 1, "Sequence": 2, "SceneImage": {"Offset": 3}, "Objects": [
        {"ObjectID": 4, "Category": ")" +
           category + R"(", "BoundingBox": [1, 2, 3, 4], "Color": "Other", "WearType": "LowHanging",
         "ImageData": {"Offset": 5}, "BeltImage": {"Offset": 6}},
        {"Category": "general", "BeltImage": {"Offset": 7}}, {}]})";
}

template <class Event>
std::function<void(const Event&)> look(std::uint32_t category) {
    return [=](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nSequence, e.stuSceneImage.nOffset), numbers(58, 1, 2, 3));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[0].emCategory,
                          e.stuObjects[0].stuBoundingBox, e.stuObjects[0].stuImageData.nOffset),
                  numbers(3, 4, category, 1, 2, 3, 4, 5));
        // Category words are case-sensitive: "general" gives 0, though "General" gives 1 below. An
        // object without an image gets index -1.
        EXPECT_EQ(numbers(e.stuObjects[1].emCategory, e.stuObjects[2].stuImageData.nIndexInData),
                  numbers(0, -1));
        if constexpr (requires { e.stuObjects[0].emColor; }) {
            EXPECT_EQ(e.stuObjects[0].emColor, 12U);
        }
        // BeltImage has no member of its own. It fills stuImageData only when ImageData is absent:
        // offset 7 for the second object, while the first keeps 5 rather than 6.
        if constexpr (requires { e.stuObjects[0].emWearType; }) {
            EXPECT_EQ(numbers(e.stuObjects[0].emWearType, e.stuObjects[1].stuImageData.nOffset),
                      numbers(4, 7));
        }
    };
}

TEST(ElectricSafetyEvents, TakeEveryMemberOfTheirStructure) {
    using Object = DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO;
    using Belt = DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO;
    using Curtain = DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO;
    expectEvent<Object>("ElectricFenceDetection", 0x291, objects("Grid"), look<Object>(3));
    // Category numbers depend on the event: 2 is "Warning" here but "Insulated" for gloves and
    // ladders, in the same structure.
    expectEvent<Object>("ElectricSignboardDetection", 0x292, objects("Warning"), look<Object>(2));
    expectEvent<Belt>("ElectricBeltDetection", 0x293, objects("General"), look<Belt>(1));
    expectTaskEvent<Object>("ElectricGloveDetection", 0x28e, objects("Insulated"), look<Object>(2));
    expectTaskEvent<Object>("ElectricLadderDetection", 0x28f, objects("Insulated"), look<Object>(2));
    expectTaskEvent<Curtain>("ElectricCurtainDetection", 0x290, objects("General"), look<Curtain>(1));
}

} // namespace
