/*
 * Decodes events about things pasted, left behind, taken away, dropped or moved. Four of the
 * structures are checked against one device file with a shared lambda, and three of them add what
 * is special to them. The other tests send short members to check how words become numbers, how an
 * empty entry counts in a list, and where two events with the same structure differ.
 */
#include "protocol/event/events.h"

#include <devcodec/event/left_object.h>

using namespace devcodec::test;

namespace {

TEST(LeftObjectEvents, TakeEveryMemberOfTheirStructure) {
    const std::string members = deviceFile("behaviour_event.json");
    const auto look = [](const auto& e) {
        EXPECT_EQ(numbers(e.stuObject.nObjectID, e.emClass), numbers(11, 7));
        // The point is spread into its two coordinates, so the list reads as the count 2 followed
        // by the second point, 5 and 6.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 5, 6));
        // The preset and the long ID are checked only for structures that have a long ID. The
        // condition is settled at compile time, which is what lets one lambda serve all four
        // types.
        if constexpr (requires { e.szEventLongID; }) {
            EXPECT_EQ(e.nPresetID, 3); // the low 16 bits
            EXPECT_STREQ(e.szPresetName, "Gate");
            EXPECT_STREQ(e.szEventLongID, "0a1b-2c3d");
        }
    };
    expectEvent<DEV_EVENT_PASTE_INFO>("PasteDetection", 0x4, members, look);
    expectEvent<DEV_EVENT_LEFT_DETECTION_INFO>("LeftDetection", 0x5, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.stuGPS.nLongitude, double{e.stuGPS.dbSpeed}), numbers(120500000, 1.5));
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.nRuleID), numbers(15, 14));
    });
    expectEvent<DEV_EVENT_PRESERVATION_INFO>("Preservation", 0x8, members, [&](const auto& e) {
        look(e);
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 13));
        // The same file gives the offset 15 in the two events around this one. Here the scene
        // stays zeroed, and even its index is 0 instead of the usual -1.
        EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(0, 0));
    });
    expectEvent<DEV_EVENT_TAKENAWAYDETECTION_INFO>("TakenAwayDetection", 0x115, members, [&](const auto& e) {
        look(e);
        // In this structure the scene is held by pointer, unlike in the two before.
        EXPECT_EQ(e.pstuSceneImage->nOffset, 15U);
    });
}

TEST(LeftObjectEvents, KnowHowAPastedRegionIsMarked) {
    // The last word is written in lower case and expected to give 0 instead of a mark's number.
    const std::pair<std::string, std::uint32_t> cases[] = {
        {"Highlight", 1}, {"IrregularBlink", 3}, {"regularblink", 0}};
    for (const auto& [mark, number] : cases)
        expectEvent<DEV_EVENT_PASTE_INFO>("PasteDetection", 0x4, R"({"SpecialRegion": ")" + mark + "\"}",
                                          [&](const auto& e) { EXPECT_EQ(e.emSpecialRegion, number); });
}

TEST(LeftObjectEvents, KnowWhatIsDropped) {
    using Event = DEV_EVENT_DROP_DETECTION_INFO;
    expectEvent<Event>(
        "DropDetection", 0x429, R"({"Objects": [{}, {"ObjectID": 1}], "SceneImage": {"IndexInData": 2}})",
        [](const Event& e) {
            // The empty first object still takes a place, so the count is 2 and the object with a
            // number sits at index 1.
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID, e.nSceneImageIndexInData),
                      numbers(2, 1, 2));
        });
}

TEST(LeftObjectEvents, TellWhatWasPickedUp) {
    using Event = DEV_EVENT_AI_PICK_DETECT_INFO;
    expectEvent<Event>("AIPickDetect", 0x378, R"({"Content": "A red cup"})",
                       [](const Event& e) { EXPECT_STREQ(e.szContent, "A red cup"); });
}

TEST(LeftObjectEvents, KnowWhatIsPutDownAndRemoved) {
    using Event = DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO;
    const std::string members =
        R"({"Class": "Traffic", "RuleID": 1, "PreRecord": 2, "Object": {"ObjectID": 3},
        "Objects": [{}, {"ObjectID": 4}], "SceneImage": {"Offset": 5, "IndexInData": 6}})";
    // The two number the scene differently.
    const std::tuple<const char*, std::uint32_t, std::uint32_t> cases[] = {
        {"ObjectPlacementDetection", 0x369, 6}, {"ObjectRemovalDetection", 0x36a, 2}};
    // The structure and the members are the same for both events; only the number for the class
    // Traffic differs, 6 for placement and 2 for removal. The capture copies the structured
    // binding into a variable of the lambda's own.
    for (const auto& [name, code, scene] : cases)
        expectEvent<Event>(name, code, members, [scene = scene](const Event& e) {
            EXPECT_EQ(numbers(e.emClass, e.nRuleID, e.nPreRecord, e.stuObject.nObjectID),
                      numbers(scene, 1, 2, 3));
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 4));
            // The members give the scene an offset of 5, yet 0 is expected: these events take only
            // the index from it.
            EXPECT_EQ(numbers(e.stuSceneImage.nOffset, e.stuSceneImage.nIndexInData), numbers(0, 6));
        });
}

} // namespace
