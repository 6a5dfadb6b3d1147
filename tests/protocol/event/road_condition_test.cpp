/*
 * Tests that the device's JSON text for road surface, road damage and weather events arrives in
 * the right C structures. Each case hands an event name, its numeric code and a members text to
 * expectEvent, whose callback then looks at the decoded structure. Five related structures share
 * one text through expectRoad, which checks the fields that a structure really has and then calls
 * a lambda for the rest. The damage, surface and weather tests bring their own texts, since their
 * layouts differ more.
 */
#include "protocol/event/events.h"

#include <devcodec/event/road_condition.h>

using namespace devcodec::test;

namespace {

// Whatever the structure has of one device text.
template <class Event>
void expectRoad(const std::string& name, std::uint32_t code, const std::function<void(const Event&)>& more) {
    // One text carries the members of five structures, so each of them also has to pass over
    // members it has no field for. PresetID and PresetId differ only in the case of one letter and
    // have different values, 1 and 2, so that a mix-up shows.
    const std::string members = R"({
        "Class": "Highway", "PresetID": 1, "PresetId": 2, "PresetName": "Bridge", "SourceID": "0a1b", "RuleID": 3,
        "Sequence": 4, "PictureType": 5, "ObjectType": "Mud", "AlarmLevel": -6, "AlarmRatio": 7,
        "Objects": [{"ObjectID": 8}, {"ObjectID": 9, "BoundingBox": [1, 2, 3, 65535]}],
        "DetectRegion": [[1, 2], [3], [-5, 65535]], "DisasterRegion": [[6, 7], 8],
        "SceneImage": {"IndexInData": 10}, "ObjectImage": {"IndexInData": 11}})";
    expectEvent<Event>(name, code, members, [&](const Event& e) {
        EXPECT_STREQ(e.szClass, "Highway");
        // The text above has no group members. These three values come with the event that
        // expectEvent builds around it, as in the other tests that expect 7, 3 and 2.
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        // Event is a template parameter, so a field that the structure lacks makes the requires
        // expression false instead of stopping the build. A field renamed in a structure must be
        // renamed here too, or its check is left out silently.
        if constexpr (requires { e.stuObjects; }) {
            EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[0].nObjectID, e.stuObjects[1].nObjectID),
                      numbers(2, 8, 9));
        }
        if constexpr (requires { e.stuDetectRegion; }) {
            // A point that is no pair keeps its place as 0, 0, so all three entries count. In the
            // last point -5 is raised to 0, while 65535 comes back as -1 from the signed 16-bit
            // coordinate. Each point adds two numbers to the list, x and then y.
            EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1], e.stuDetectRegion[2]),
                      numbers(3, 0, 0, 0, -1));
        }
        if constexpr (requires { e.nPresetID; }) {
            EXPECT_EQ(e.nPresetID, 1);
        }
        if constexpr (requires { e.szPresetName; }) {
            EXPECT_STREQ(e.szPresetName, "Bridge");
        }
        if constexpr (requires { e.nRuleID; }) {
            EXPECT_EQ(e.nRuleID, 3U);
        }
        if constexpr (requires { e.nSceneImageIndexInData; }) {
            EXPECT_EQ(e.nSceneImageIndexInData, 10);
        }
        more(e);
    });
}

TEST(RoadConditionEvents, TakeEveryMemberOfTheirStructure) {
    // The negative alarm level has to keep its sign.
    expectRoad<DEV_EVENT_WATERLOGGED_DETECTION_INFO>("WaterloggedDetection", 0x46a, [](const auto& e) {
        EXPECT_EQ(numbers(e.nAlarmLevel, e.nAlarmRatio), numbers(-6, 7));
    });
    expectRoad<DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO>(
        "TrafficFacilitiesAbnormal", 0x4c8, [](const auto& e) {
            // This structure holds the picture type one higher than the text, 5 becoming 6,
            // whereas the collapse and manhole events below keep the 5. The box edge stays 65535,
            // unlike the region coordinate of the same value.
            EXPECT_EQ(numbers(e.nPictureType, e.stuObjects[1].stuBoundingBox.bottom), numbers(6, 65535));
        });
    expectRoad<DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO>("RoadSurfaceCollapse", 0x4ca, [](const auto& e) {
        EXPECT_EQ(numbers(e.nPictureType, e.stuObjects[1].stuBoundingBox.bottom), numbers(5, 65535));
    });
    expectRoad<DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO>(
        "HighwayDisasterDetection", 0x4cc, [](const auto& e) {
            // Here the field is filled from PresetId, which is 2, and not from PresetID, which is
            // 1.
            EXPECT_EQ(numbers(e.nPresetId, e.nSequence), numbers(2, 4));
            // The second entry of DisasterRegion is the bare number 8, yet it is counted.
            EXPECT_EQ(numbers(e.nDisasterRegionNum, e.stuDisasterRegion[0]), numbers(2, 6, 7));
            EXPECT_STREQ(e.szObjectType, "Mud");
        });
    expectRoad<DEV_EVENT_MANHOLE_INFO>("Manhole", 0x4ec, [](const auto& e) {
        EXPECT_EQ(numbers(e.nPictureType, e.nObjectImageIndexInData), numbers(5, 11));
        EXPECT_STREQ(e.szSourceID, "0a1b");
    });
}

// A missing picture type reads as -1. The facilities event adds one to it as to any other value
// and so shows 0, while the collapse event shows the -1 itself.
TEST(RoadConditionEvents, KnowAMissingPicture) {
    using Facilities = DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO;
    using Collapse = DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO;
    expectEvent<Facilities>("TrafficFacilitiesAbnormal", 0x4c8, "{}", [](const Facilities& e) {
        EXPECT_EQ(numbers(e.nPictureType, e.nSceneImageIndexInData), numbers(0, -1));
    });
    // Objects is a single object here and not a list, so it gives no entries.
    expectEvent<Collapse>(
        "RoadSurfaceCollapse", 0x4ca, R"({"Objects": {"ObjectID": 1}})",
        [](const Collapse& e) { EXPECT_EQ(numbers(e.nPictureType, e.nObjectNum), numbers(-1, 0)); });
}

TEST(RoadConditionEvents, KnowTheSurface) {
    using Surface = DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO;
    const std::string surface = R"({
        "Class": "Highway", "RoadLevel": 6, "DamageArea": 1.5, "DamageLength": 2.5, "PileID": -3, "PileDistance": 4,
        "PileName": "p1", "LineName": "l1", "RoadAttribute": "a1", "GPS": {"Mileage": 5}})";
    expectEvent<Surface>("RoadConditionsDetection", 0x39a, surface, [](const Surface& e) {
        // The list mixes whole numbers and fractions, and the mileage comes from the nested GPS
        // object.
        EXPECT_EQ(numbers(e.emRoadLevel, e.fDamageArea, e.fDamageLength, e.nPileID, e.nPileDistance,
                          e.stuGPS.nMileage),
                  numbers(6, 1.5, 2.5, -3, 4, 5));
        EXPECT_STREQ(e.szClass, "Highway");
        EXPECT_STREQ(e.szPileName, "p1");
        EXPECT_STREQ(e.szLineName, "l1");
        EXPECT_STREQ(e.szRoadAttribute, "a1");
    });
    // Level 6 was taken as it is above, but 7 is out of range and becomes -1. With no GPS in the
    // text the antenna status is 2, so a default other than zero has to be set even when the whole
    // object is missing.
    expectEvent<Surface>("RoadConditionsDetection", 0x39a, R"({"RoadLevel": 7})", [](const Surface& e) {
        EXPECT_EQ(numbers(e.emRoadLevel, e.stuGPS.emAntennasStatus), numbers(-1, 2));
    });

    using Damage = DEV_EVENT_ROAD_DAMAGE_INFO;
    const std::string damage = R"({
        "Class": "Highway", "DetectRegion": [[1, 2], [3], [4, 5]], "Objects": [{"ObjectID": 6}, {"ObjectID": 7}],
        "CalibrateObjects": [{}, {"ObjectID": 8, "CalibrateResult": {"Area": 9.5, "Height": 10.5, "Width": 11.5}}]})";
    expectEvent<Damage>("RoadDamage", 0x40e, damage, [](const Damage& e) {
        EXPECT_STREQ(e.szClass, "Highway");
        EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        // Unlike the regions in expectRoad, this one drops the point [3] and closes the gap: two
        // points remain, and 4, 5 moves up to index 1.
        EXPECT_EQ(numbers(e.nDetectRegionNum, e.stuDetectRegion[1]), numbers(2, 4, 5));
        EXPECT_EQ(numbers(e.nObjectNum, e.pstuObjects[1].nObjectID), numbers(2, 7));
        // The empty first entry keeps its place, so the filled one is at index 1. Its sizes stand
        // in a nested CalibrateResult in the text but lie directly in the record.
        const RoadDamageSize& r = e.pstuCalibrateObjects[1];
        EXPECT_EQ(numbers(e.nCalibrateObjectNum, r.nObjectID, r.fArea, r.fHeight, r.fWidth),
                  numbers(2, 8, 9.5, 10.5, 11.5));
    });
}

TEST(RoadConditionEvents, KnowTheWeather) {
    using Event = DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO;
    // Three events share one structure and differ only in name and code, so the same checks run
    // for each.
    const std::pair<const char*, std::uint32_t> events[] = {
        {"TrafficRainDetection", 0x49b}, {"TrafficSnowDetection", 0x49c}, {"TrafficFogDetection", 0x49d}};
    for (const auto& [name, code] : events) {
        expectEvent<Event>(name, code, R"({"RuleID": 1, "Class": "Highway", "Object": {"ObjectID": 2},
                                           "SceneImage": {"Offset": 3, "IndexInData": 4}})",
                           [](const Event& e) {
                               EXPECT_EQ(numbers(e.nRuleID, e.stuObject.nObjectID, e.stuSceneImage.nOffset,
                                                 e.stuSceneImage.nIndexInData),
                                         numbers(1, 2, 3, 4));
                               EXPECT_STREQ(e.szClass, "Highway");
                           });
        expectEvent<Event>(name, code, "{}", [](const Event& e) {
            EXPECT_NE(e.stuObject.rgbaMainColor, 0U); // unknown, which is no colour
            // A picture that was not sent has index -1, which keeps it apart from a picture at
            // index 0.
            EXPECT_EQ(e.stuSceneImage.nIndexInData, -1);
        });
    }
}

} // namespace
