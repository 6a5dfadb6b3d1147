#include "protocol/event/events.h"
#include "protocol/event/walk.h"

#include <devcodec/event/package.h>

using namespace devcodec;
using namespace devcodec::test;

namespace {

using Event = DEV_EVENT_PACK_DETECTION_INFO;

TEST(PackageEvents, TellOfPackages) {
    const std::string members = R"({
        "Class": "IntelliLogistics", "PresetID": -1, "DetectRegion": [[1, 2], 5, [3, 4]],
        "Objects": [{"ObjectID": 5, "ObjectType": "Package", "BoundingBox": [1, 2, 3, 4], "Center": [6, 7]}, {}]})";
    const auto look = [](const Event& e) {
        EXPECT_EQ(numbers(e.emClass, e.nPresetID), numbers(74, -1));
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[0], e.stuDetectRegion[1]),
                  numbers(2, 1, 2, 3, 4));
        const PackObject& object = e.stuObjects[0];
        EXPECT_EQ(numbers(e.nObjectNum, object.nObjectID, object.emObjectType, object.stuBoundingBox,
                          object.stuCenter),
                  numbers(2, 5, 13, 1, 2, 3, 4, 6, 7));
    };
    expectEvent<Event>("PackBrokenDetection", 0x355, members, look);
    expectEvent<Event>("PackLandDetection", 0x356, members, look);
    expectEvent<Event>("PackOpenDetection", 0x357, members, look);
}

TEST(PackageEvents, HaveTheGroupOfTheEventBeforeWithoutItsNumbers) {
    const std::string first =
        event("PackOpenDetection", R"({"GroupID": -1, "CountInGroup": 3, "IndexInGroup": 2})");
    std::vector<EventFileInfo> groups;
    deliver(events(first + "," + event("PackOpenDetection", "{}")), [&](const Delivery& got) {
        groups.push_back(static_cast<const Event*>(got.structure)->stuFileInfo);
    });
    ASSERT_EQ(groups.size(), 2U);
    EXPECT_EQ(numbers(groups[0].nGroupID, groups[0].byCountInGroup, groups[0].byIndexInGroup),
              numbers(4294967295, 3, 2));
    EXPECT_EQ(numbers(groups[1].nGroupID, groups[1].byCountInGroup, groups[1].byIndexInGroup),
              numbers(4294967295, 0, 0));
}

TEST(PackageEvents, HaveTheNumbersOfTheNotification) {
    EventSource source;
    source.stuFileInfo.nGroupID = 9;
    source.stuFileInfo.byCountInGroup = 3;
    source.stuFileInfo.byIndexInGroup = 2;
    const json::Document text = json::Document::read("[" + event("PackOpenDetection", "{}") + "]");
    const auto look = [](std::uint32_t, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t user) -> std::int32_t {
        *reinterpret_cast<EventFileInfo*>(user) = static_cast<const Event*>(structure)->stuFileInfo;
        return 0;
    };
    EventFileInfo group = {};
    walkEvents(text.root(), source, look, reinterpret_cast<std::uintptr_t>(&group));
    EXPECT_EQ(numbers(group.nGroupID, group.byCountInGroup, group.byIndexInGroup), numbers(9, 3, 2));
}

} // namespace
