// The road of live events, whatever the events are: which of a text are delivered, and what passes from one
// to the next.

#include "protocol/event/events.h"
#include "protocol/event/walk.h"
#include "protocol/names/event_names.h"
#include "protocol/names/event_table.h"

#include <devcodec/event/city.h>
#include <devcodec/event/left_object.h>
#include <devcodec/event/road_incident.h>
#include <devcodec/event/turn_lane.h>
#include <devcodec/event/waste.h>

#include <array>
#include <set>

using namespace devcodec;
using namespace devcodec::test;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

constexpr std::uint32_t wasteDumped = 0x247, materialsStay = 0x253;

// members go inside the braces of the data, while rest is pasted beside the data within the event.
// It therefore has to begin with its own comma, as in the Action texts further down.
std::string waste(const std::string& members = "", const std::string& rest = "") {
    return event("WasteDumped", "{" + members + "}", rest);
}
// The cast is unchecked, so this may be used only on a delivery whose code is wasteDumped.
const DEV_EVENT_WASTE_DUMPED_INFO& asWaste(const Delivery& got) {
    return *static_cast<const DEV_EVENT_WASTE_DUMPED_INFO*>(got.structure);
}

TEST(EventWalk, DeliversInOrderFromEitherList) {
    const std::string one = waste(), two = one + "," + event("MaterialsStay", "{}");
    const std::string first = "[" + two + "]", second = "[" + one + "]";
    EXPECT_THAT(deliver(R"({"Event": )" + first + "}"), ElementsAre(wasteDumped, materialsStay));
    EXPECT_THAT(deliver(R"({"EventList": )" + first + "}"), ElementsAre(wasteDumped, materialsStay));
    // With both lists present "Event" wins, although it stands second in the text: just its single
    // event arrives, and the two lists are not joined.
    EXPECT_THAT(deliver(R"({"EventList": )" + first + R"(, "Event": )" + second + "}"),
                ElementsAre(wasteDumped));
    // A null "Event" does not count as a list, so the walk falls back to "EventList".
    EXPECT_THAT(deliver(R"({"EventList": )" + first + R"(, "Event": null})"),
                ElementsAre(wasteDumped, materialsStay));
}

TEST(EventWalk, StopsAfter128Events) {
    // This local hides the helper event() for the rest of the test.
    const std::string event = waste();
    std::string list = event;
    // Starting from 1 gives 130 events with the one already in the list, two more than are
    // delivered.
    for (int i = 1; i < 130; ++i) list += ", " + event;
    EXPECT_EQ(deliver(events(list)).size(), 128U);
}

TEST(EventWalk, PassesOverWhatIsNoEvent) {
    // Broken text, roots that are no object, an "Event" that is no list and a wrong key "Events"
    // must all end quietly with no delivery.
    for (const char* text : {"", "{", "[]", "null", "7", R"({"Event": {"A": 1, "B": 2}})",
                             R"({"Event": "x"})", R"({"Events": [{"Code": "WasteDumped", "Data": {}}]})"})
        EXPECT_THAT(deliver(text), IsEmpty()) << text;

    // Twelve items that deliver nothing, followed by a good one to show that the walk passes over
    // them instead of stopping. 583 is 0x247, the right code for WasteDumped, but a code must be
    // sent by name, and in the right case. Missing or null data also bars an event.
    const std::string strange = R"(1, "x", null, [], {}, {"Code": "WasteDumped"}, {"Data": {}},
        {"Code": 583, "Data": {}}, {"Code": "wastedumped", "Data": {}}, {"Code": "WasteDumped", "Data": null},
        {"Code": "All", "Data": {}}, {"Code": "CameraCoverdDetection", "Data": {}})";
    EXPECT_THAT(deliver(events(strange + "," + waste())), ElementsAre(wasteDumped));
    EXPECT_THAT(deliver(events(event("WasteDumped", "[1, 2]"))),
                ElementsAre(wasteDumped)); // as good as empty
}

TEST(EventWalk, AGroupOfPicturesStaysWhatTheNotificationSaid) {
    using Group = std::array<std::uint32_t, 3>; // its number, and count and index in it
    // Walks a list with a given group in the source and returns the group found in each delivered
    // structure, in order.
    const auto groups = [](const Group& notified, const std::string& list) {
        EventSource source;
        source.stuFileInfo.nGroupID = notified[0];
        source.stuFileInfo.byCountInGroup = static_cast<std::uint8_t>(notified[1]);
        source.stuFileInfo.byIndexInGroup = static_cast<std::uint8_t>(notified[2]);
        std::vector<Group> found;
        // The lambda captures nothing, because the walk takes a plain callback; the address of the
        // result vector travels through the user argument instead.
        const auto look = [](std::uint32_t code, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                             std::uintptr_t user) -> std::int32_t {
            // The code decides which structure the pointer is cast to. Whatever is neither of the
            // two codes is read as TrafficIdle, so a test that uses another kind of event needs a
            // branch of its own here.
            const EventFileInfo& group =
                code == 0x12e ? static_cast<const DEV_EVENT_TRAFFIC_THROW_INFO*>(structure)->stuFileInfo
                : code == 0x488
                    ? static_cast<const DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO*>(structure)->stuFileInfo
                    : static_cast<const DEV_EVENT_TRAFFIC_IDLE_INFO*>(structure)->stuFileInfo;
            reinterpret_cast<std::vector<Group>*>(user)->push_back(
                {group.nGroupID, group.byCountInGroup, group.byIndexInGroup});
            return 0;
        };
        const json::Document text = json::Document::read("[" + list + "]");
        walkEvents(text.root(), source, look, reinterpret_cast<std::uintptr_t>(&found));
        return found;
    };
    // An event of the first kind ends the group when it names none, one of the second goes on with it.
    const std::string thrown = event("TrafficThrow", "{}"), idle = event("TrafficIdle", "{}"),
                      named = event("TrafficIdle", R"({"GroupID": 5})");
    const Group notified = {9, 3, 2}, other = {5, 3, 2}, none = {};
    // Naming GroupID 5 changes the number and leaves count 3 and index 2, giving 5, 3, 2 for that
    // event and the idle one after it. The next TrafficThrow names nothing and so falls back to
    // the notified 9, 3, 2, which the last event then goes on with.
    EXPECT_THAT(groups(notified, thrown + "," + idle + "," + named + "," + idle + "," + thrown + "," + idle),
                ElementsAre(notified, notified, other, other, notified, notified));
    EXPECT_THAT(groups(none, named + "," + thrown + "," + idle), ElementsAre(Group{5, 0, 0}, none, none));
    // A single group key is enough to stop the fallback: the count is the 1 that was sent, and
    // number and index become 0 instead of 9 and 2.
    EXPECT_THAT(groups(notified, event("TrafficThrow", R"({"CountInGroup": 1})")),
                ElementsAre(Group{0, 1, 0}));
    // One of the third kind has only its own, and the group goes on after it.
    const std::string beside = event("TrafficLeftWrongRoute", R"({"IndexInGroup": 1})");
    // In its own structure the middle event shows 0 for the two keys it lacks. Its index 1 is
    // nevertheless carried on, while number 5 and count 3 survive from before, so the idle event
    // after it has 5, 3, 1.
    EXPECT_THAT(groups(notified, named + "," + beside + "," + idle),
                ElementsAre(other, Group{0, 0, 1}, Group{5, 3, 1}));
}

// These end the group of pictures when they name none. All others go on with it, or the pictures after them
// would lose theirs.
// clang-format off
constexpr const char* endingEvents[] = {
    "AirplaneDetect", "AnythingDetect", "BannerDetection", "CarDrivingIn", "CarDrivingInOut",
    "CarDrivingOut", "CityMotorParking", "CityNonMotorParking", "CongestionDetection", "DepositDetection",
    "DoorFrontDirty", "DustbinOverflow", "FireLaneDetection", "FloatingObjectDetection", "FlowBusiness",
    "FogDetection", "GarbageExposure", "GoodsDetection", "HelmetDetection", "HoldUmbrella",
    "HuddleMaterial", "MaterialsStay", "OutdoorAD", "ParkingSpaceStatus", "RadarLineDetection",
    "RadarRegionDetection", "ShipDetection", "ShopPresence", "ShopSignAbnormal", "ShopWindowPost",
    "SpilledMaterialDetection", "StreetSuncure", "TrafficBan", "TrafficBoardDetect",
    "TrafficCarDistanceShort", "TrafficCarMeasurement", "TrafficHeadLampOff", "TrafficHighBeam",
    "TrafficJamStopOnZebraCrossing", "TrafficMotorOverload", "TrafficNonMotorHoldUmbrella",
    "TrafficNonMotorOverStopLine", "TrafficNonMotorOverload", "TrafficNonMotorRetrograde",
    "TrafficNonMotorRunRedLight", "TrafficNonMotorWithoutSafehat", "TrafficNonmotorDetect",
    "TrafficOverGuideLine", "TrafficOverPassersbyLine", "TrafficParkingOnRightTurnRoute",
    "TrafficPassNotInOrder", "TrafficPedestrain", "TrafficPedestrianRunRedLight", "TrafficPlateOcclusion",
    "TrafficRearendAccident", "TrafficRoadAlert", "TrafficRoadBlock", "TrafficRoadConstruction",
    "TrafficSpecialVehicleDetect", "TrafficSpeedChangeDetection", "TrafficThrow",
    "TrafficTurnRightAfterPeople", "TrafficTurnRightAfterStraight", "TrafficVehicleCleanlinessDetect",
    "TrafficVehicleInEmergencyLane", "TrafficVehicleRacing", "TrafficVisibilityDetect",
    "TrafficWaitingArea", "TrafficWrongTurnLight", "VehicleLimitDetection", "VehicleSuspiciousCar",
    "ViolentThrowDetection", "WasteDumped", "WaterLevelDetection"};
// clang-format on

TEST(EventWalk, OnlyTheseEventsEndTheGroup) {
    std::set<std::uint32_t> ending; // by their codes, as an event may have several names
    // insert() reports false for a code that is already there, so two names in the list that share
    // a code fail here.
    for (const char* name : endingEvents) EXPECT_TRUE(ending.insert(GetEventCodeByName(name)).second) << name;
    const auto ignore = [](auto...) -> std::int32_t { return 0; };
    for (const auto& [code, name] : eventRows) {
        // The names include codes without a row for decoding; these have nothing to be tested.
        if (!eventRow(code)) continue;
        const json::Document text = json::Document::read("[" + event("TrafficIdle", R"({"GroupID": 5})") +
                                                         "," + event(std::string(name), "{}") + "]");
        // A fresh source for each row, since the walk writes the current group back into it and
        // the next row would otherwise start with the last one's.
        EventSource source;
        walkEvents(text.root(), source, ignore, 0);
        // The first event sets the group to 5 and the second, with empty data, either ends it or
        // not. The notification had no group, so an ending event falls back to 0. An event added
        // to the table must go on with the group, or be entered in endingEvents.
        EXPECT_EQ(source.stuFileInfo.nGroupID, ending.contains(code) ? 0U : 5U) << name;
    }
}

TEST(EventWalk, AnIdHasItsBitsHoweverItIsWritten) {
    // 3000000000 does not fit a signed 32-bit integer; less 4294967296 it is -1294967296, the same
    // bits. Both spellings, also with a decimal point, must give the same id instead of being
    // clamped or dropped.
    for (const std::string id : {"3000000000", "-1294967296", "3000000000.0", "-1294967296.0"})
        deliver(events(event("TrafficThrow", R"({"EventID": )" + id + R"(, "GroupID": )" + id + "}")),
                [&](const Delivery& got) {
                    const auto& e = *static_cast<const DEV_EVENT_TRAFFIC_THROW_INFO*>(got.structure);
                    EXPECT_EQ(static_cast<std::uint32_t>(e.nEventID), 3000000000U) << id;
                    EXPECT_EQ(e.stuFileInfo.nGroupID, 3000000000U) << id;
                });
}

TEST(EventWalk, CarriesActionsAndGroupsOn) {
    // "Snap" gives 0, "START" 1 and "stop" 2, so case does not matter for actions. The third event
    // has no action and takes over the 1 of the second.
    const std::string text =
        events(waste("", R"(, "Action": "Snap")") + "," +
               waste(R"("GroupID": 7, "CountInGroup": 3)", R"(, "Action": "START")") + "," +
               waste(R"("IndexInGroup": 259)") + "," + waste("", R"(, "Action": "stop")"));
    std::vector<int> actions, indexes;
    deliver(text, [&](const Delivery& got) {
        actions.push_back(asWaste(got).byEventAction);
        indexes.push_back(asWaste(got).stuFileInfo.byIndexInGroup);
    });
    EXPECT_THAT(actions, ElementsAre(0, 1, 1, 2));
    // The index is a single byte, so 259 is stored as 259 - 256 = 3.
    EXPECT_THAT(indexes, ElementsAre(0, 0, 3, 0)); // this event takes a missing key for 0

    // An event with an unknown name still leaves its action and group to the next one.
    // LeftDetection has to follow it here, as it goes on with a group; WasteDumped would end it
    // and show 0.
    const std::string unknown = event("Unheard-of", R"({"GroupID": 8})", R"(, "Action": "Stop")");
    deliver(events(unknown + ", " + event("LeftDetection", "{}")), [](const Delivery& got) {
        const auto& e = *static_cast<const DEV_EVENT_LEFT_DETECTION_INFO*>(got.structure);
        EXPECT_EQ(e.byEventAction, 2);
        EXPECT_EQ(e.stuFileInfo.nGroupID, 8U);
    });
}

TEST(EventWalk, SharesItemsWithTheirDefaults) {
    deliver(events(waste()), [](const Delivery& got) {
        // Channel and source index default to -1, because 0 can be a real value for an index.
        EXPECT_EQ(asWaste(got).nChannelID, -1);
        EXPECT_EQ(asWaste(got).nSourceIndex, -1);
        EXPECT_EQ(asWaste(got).stuUTC.year, 0U);
        EXPECT_EQ(asWaste(got).pstuImageInfo, nullptr);
    });
    // Three oddities at once: a number sent as a string counts as 0, UTCMS fills the milliseconds
    // even without a UTC, and a name of 200 characters is cut to 127 plus the terminator.
    const std::string odd = R"("Count": "3", "UTCMS": 250, "Name": ")" + std::string(200, 'n') + '"';
    deliver(events(waste(odd)), [](const Delivery& got) {
        EXPECT_EQ(asWaste(got).nCount, 0U);
        EXPECT_EQ(asWaste(got).stuUTC.utc, 0U);
        EXPECT_EQ(asWaste(got).stuUTC.millisecond, 250U);
        EXPECT_EQ(asWaste(got).szName, std::string(127, 'n'));
    });
    // Unlike the string "3", a boolean does convert: true counts as 1.
    deliver(events(waste(R"("Count": true)")),
            [](const Delivery& got) { EXPECT_EQ(asWaste(got).nCount, 1U); });
}

// A notification brings pictures, which structures hold in three forms.
TEST(EventWalk, HandsOnTheNotificationsPictures) {
    // Pictures and their encryption data lie in two arrays that belong together by index, so entry
    // 1 is filled in both. Values differ between the entries to show up any mixing of the two.
    auto pictures = record<PictureInfoBlock>();
    pictures->nImageCount = 2;
    pictures->nRepeat = 259;
    pictures->stuImages[1] = {5, 100, 200, 0, "/face.jpg"};
    pictures->stuImageEncrypt[0].nWidth = 1920;
    pictures->stuImageEncrypt[0].nHeight = 1080;
    pictures->stuImageEncrypt[1].nHeight = 80;
    text::copy("key", pictures->stuImageEncrypt[1].szEncryptKey);
    text::copy("/video.dav", pictures->szVideoPath);
    EventSource source;
    source.nChannelID = 3;
    source.dwSnapFlags = 4;
    // The source holds just a plain pointer; pictures must stay alive until the walk is over.
    source.pictures = pictures.get();

    const json::Document document = json::Document::read(
        events(waste() + ", " + event("LeftDetection", "{}") + ", " + event("FlowBusiness", "{}")));
    int delivered = 0;
    const auto look = [](std::uint32_t code, void* structure, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t user) -> std::int32_t {
        ++*reinterpret_cast<int*>(user);
        // Each branch looks at one form: a pointer to entries that join both arrays, a fixed array
        // inside the structure, and a pointer to entries checked by their type index.
        if (code == wasteDumped) {
            const auto& e = *static_cast<DEV_EVENT_WASTE_DUMPED_INFO*>(structure);
            EXPECT_EQ(e.nChannelID, 3);
            EXPECT_EQ(e.dwSnapFlags, 4U);
            EXPECT_EQ(e.byRepeat, 3); // the low byte
            EXPECT_EQ(e.nImageInfoNum, 2U);
            EXPECT_EQ(e.pstuImageInfo[1].nLength, 200U);
            // Length 200 comes from stuImages[1] but height 80 and the key from
            // stuImageEncrypt[1], so one entry is put together from both arrays.
            EXPECT_EQ(e.pstuImageInfo[1].nHeight, 80U);
            EXPECT_STREQ(e.pstuImageInfo[1].szPath, "/face.jpg");
            EXPECT_STREQ(e.pstuImageInfo[1].szEncryptKey, "key");
        } else if (code == 0x5) {
            const auto& e = *static_cast<DEV_EVENT_LEFT_DETECTION_INFO*>(structure);
            EXPECT_EQ(e.nImageNum, 2U);
            EXPECT_STREQ(e.stuImages[1].szPath, "/face.jpg");
            // In this form the size stands beside the pictures and is that of entry 0, 1920 by
            // 1080, not of the entry checked above.
            EXPECT_EQ(e.nFirstImageWidth, 1920U);
            EXPECT_EQ(e.nFirstImageHeight, 1080U);
            EXPECT_STREQ(e.szVideoPath, "/video.dav");
        } else {
            const auto& e = *static_cast<DEV_EVENT_FLOW_BUSINESS_INFO*>(structure);
            EXPECT_EQ(e.nImageNum, 2U);
            EXPECT_EQ(e.pstuImages[1].nTypeIndex, 5U);
        }
        return 0;
    };
    // The walk is given the list itself, not the object around it.
    walkEvents(document["Event"], source, look, reinterpret_cast<std::uintptr_t>(&delivered));
    // The checks above run only inside the callback, so without this count the test would pass
    // even if nothing were delivered.
    EXPECT_EQ(delivered, 3);
}

TEST(EventWalk, KeepsWhatACallbackThrows) {
    const std::string text = R"({"Event": [)" + waste() + "]}";
    // Throws an int, which a handler for std::exception alone would let through. The exception
    // must not leave the exported function, which reports the failure by returning 0.
    const auto fail = [](std::uint32_t, void*, std::uint32_t, std::uint32_t, std::uint32_t,
                         std::uintptr_t) -> std::int32_t { throw 1; };
    EXPECT_EQ(CLIENT_ParseAnalyzerEventData(text.c_str(), 0, fail, 0), 0);
}

} // namespace
