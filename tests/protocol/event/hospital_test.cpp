#include "protocol/event/events.h"

#include <devcodec/event/hospital.h>

using namespace devcodec::test;

namespace {

TEST(HospitalEvents, WatchInfusions) {
    using Event = DEV_EVENT_INFUSION_DETECTION_INFO;
    const std::string members = R"({"Class": "Ward", "RuleID": -1, "Objects": [{"BoundingBox": [1, 2, 3]},
        {"ObjectID": 2, "RelativeID": 3, "ObjectType": "Infusion", "Category": "Bag", "CategoryType": -4,
         "RemainPercent": 5, "BoundingBox": [6, 7, 8, 9], "Image": {"IndexInData": 10}}]})";
    expectEvent<Event>("InfusionDetection", 0x4bd, members, [](const Event& e) {
        EXPECT_EQ(numbers(e.nRuleID, e.nObjectNum), numbers(-1, 2));
        EXPECT_EQ(numbers(e.stuObjects[0].stuBoundingBox.left, e.stuObjects[0].nImageIndexInData),
                  numbers(0, -1));
        const InfusionObject& object = e.stuObjects[1];
        EXPECT_EQ(numbers(object.nObjectID, object.nRelativeID, object.nCategoryType, object.nRemainPercent,
                          object.stuBoundingBox.bottom, object.nImageIndexInData),
                  numbers(2, 3, -4, 5, 9, 10));
        EXPECT_STREQ(object.szObjectType, "Infusion");
        EXPECT_STREQ(object.szCategory, "Bag");
    });
}

} // namespace
