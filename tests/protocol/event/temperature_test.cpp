/*
 * Checks events of thermal cameras: differences between rules, measured regions, hot and cold
 * spots, and body temperature. expectMeasurement builds one device text for the three measuring
 * events and compares the fields they have in common, and the caller supplies the coordinates and
 * a further check on them. The other tests write out their own text. Many expectations concern the
 * border between valid and unfit input, such as lists of the wrong length or unit names in the
 * wrong case, which leave zeros.
 */
#include "protocol/event/events.h"

#include <devcodec/event/temperature.h>

using namespace devcodec::test;

namespace {

// Puts two points into one flat list, so that four coordinates are compared at once and a swap of
// hot and cold shows.
Numbers numbersOf(const IntPoint& hot, const IntPoint& cold) {
    return numbers(hot.nx, hot.ny, cold.nx, cold.ny);
}

// Whatever the structure has of one device text.
template <class Event>
void expectMeasurement(const std::string& name, std::uint32_t code, const std::string& coordinate,
                       const std::function<void(const Event&)>& more) {
    // The coordinate argument is pasted in as raw JSON, so it must be a complete value; it may be
    // a flat list or a list of points.
    const std::string members = R"({
        "Channel": 1, "PresetID": 2, "PresetName": "Boiler", "AlarmId": -3, "Result": "Aver", "Value": 4.5,
        "AlarmCondition": "Above", "TemperatureUnit": "Fahrenheit", "Threshold": 5.5, "SlopePeriod": 6,
        "SlopeMutation": 7.5, "SequenceNum": 8, "MaxValue": 9.5, "MinValue": -10.5, "HotPoint": [11, 12],
        "ColdPoint": [13, 14], "LocaleTime": "2024-05-06 07:08:09", "Coordinate": )" +
                                coordinate + "}";
    expectEvent<Event>(name, code, members, [&](const Event& e) {
        // "Aver" is expected as 4, and the negative alarm ID must keep its sign.
        EXPECT_EQ(numbers(e.nChannel, e.nPresetID, e.nAlarmId, e.emResult, e.fValue),
                  numbers(1, 2, -3, 4, 4.5));
        // "Above" maps to 3 and "Fahrenheit" to 2.
        EXPECT_EQ(numbers(e.emAlarmCondition, e.emTemperatureUnit), numbers(3, 2));
        // A structure without this field skips the check at compile time, which lets one function
        // serve structures of different shape.
        if constexpr (requires { e.szPresetName; }) {
            EXPECT_STREQ(e.szPresetName, "Boiler");
        }
        // One field stands for the whole group: a structure that has fThreshold must have the
        // others below too, or the test does not compile.
        if constexpr (requires { e.fThreshold; }) {
            EXPECT_EQ(numbers(e.fThreshold, e.nSlopePeriod, e.fSlopeMutation, e.nSequenceNum),
                      numbers(5.5, 6, 7.5, 8));
            EXPECT_EQ(numbers(e.fMaxValue, e.fMinValue, e.stuLocaleTime.second), numbers(9.5, -10.5, 9));
            EXPECT_EQ(numbersOf(e.stuHotPoint, e.stuColdPoint), numbers(11, 12, 13, 14));
        }
        // Runs after the common checks and sees the same structure.
        more(e);
    });
}

TEST(TemperatureEvents, CompareTwoRules) {
    using Event = DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO;
    const std::string data =
        R"({"Index": 1, "Channel": 2, "AlarmCondition": "Above", "TemperatureUnit": "Centigrade",
        "RuleId1": 3, "RuleId2": 4, "DiffValue": 5.5, "PresetID": 6, "PresetName": "Boiler"})";
    // The third argument adds text beside the event's code, outside its data. Index is sent in
    // both places, 1 inside and 7 outside, and the outer one is expected to win.
    deliver(events(event("BetweenRulesTemperDiffAlarm", data, R"(, "Index": 7)")), [](const Delivery& got) {
        // The structure arrives as an untyped pointer, so its size is compared before the cast.
        ASSERT_EQ(got.size, sizeof(Event));
        const Event& e = *static_cast<const Event*>(got.structure);
        EXPECT_EQ(numbers(e.nIndex, e.nChannel, e.emAlarmCondition, e.nRuleId1, e.nRuleId2, e.fDiffValue,
                          e.nPresetID),
                  numbers(7, 2, 3, 3, 4, 5.5, 6));
        // This structure keeps the unit as text, where the measuring events turn it into a number.
        EXPECT_STREQ(e.szTemperatureUnit, "Centigrade");
        EXPECT_STREQ(e.szPresetName, "Boiler");
    });
}

TEST(TemperatureEvents, MeasureRegions) {
    using Report = DEV_EVENT_HEAT_IMAGING_TEMPER_REPORT_INFO;
    using Before = DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO;
    using Alarm = DEV_EVENT_HEAT_IMAGING_TEMPER_INFO;
    // A flat list is read in pairs: five numbers make two points, the unpaired 50 is dropped, and
    // the third point stays zero.
    expectMeasurement<Report>("HeatImagingTemperInfo", 0x4a0, "[10, -20, 30, 40, 50]", [](const Report& e) {
        EXPECT_EQ(numbers(e.nCoordinateNum, e.stuCoordinates[0], e.stuCoordinates[1], e.stuCoordinates[2]),
                  numbers(2, 10, -20, 30, 40, 0, 0));
    });
    // In a list of points, an entry that is no point keeps its place. The 3 in the middle becomes
    // 0, 0 and the count is 3.
    expectMeasurement<Before>("PreHeatImagingTemper", 0x4af, "[[1, 2], 3, [4, 5]]", [](const Before& e) {
        EXPECT_EQ(numbers(e.nCoordinateNum, e.stuCoordinates[1], e.stuCoordinates[2]),
                  numbers(3, 0, 0, 4, 5));
    });
    const auto look = [](const Alarm& e) {
        // The rule's name is not among the members above; it comes from the text that the helper
        // puts around them.
        EXPECT_STREQ(e.szShortName, "Rule 1");
        EXPECT_EQ(e.nNameNum, 1U);
        // Two numbers make exactly one point, which is expected both in the array and in the
        // separate stuCoordinate.
        EXPECT_EQ(numbers(e.nCoordinateNum, e.stuCoordinates[0], e.stuCoordinate),
                  numbers(1, 10, 20, 10, 20));
    };
    expectMeasurement<Alarm>("HeatImagingTemper", 0x35c, "[10, 20]", look);

    // Builds the list from 0 to 49, which is 25 points and more than the structure takes.
    std::string many = "[0";
    for (int i = 1; i < 50; ++i) many += ", " + std::to_string(i);
    expectMeasurement<Alarm>("HeatImagingTemper", 0x35c, many + "]", [](const Alarm& e) {
        // Twenty points are kept, the last of them made of numbers 38 and 39. The separate point
        // stays zero, as the list holds more than a single point.
        EXPECT_EQ(numbers(e.nCoordinateNum, e.stuCoordinates[19], e.stuCoordinate),
                  numbers(20, 38, 39, 0, 0));
    });
    // The index stands beside the code.
    deliver(events(event("HeatImagingTemper", R"({"Index": 1})", R"(, "Index": 5)")),
            [](const Delivery& got) { EXPECT_EQ(static_cast<const Alarm*>(got.structure)->nIndex, 5); });
}

TEST(TemperatureEvents, WarnOfSpots) {
    using Hot = DEV_EVENT_HOT_SPOT_WARNING_INFO;
    using Cold = NET_DEV_EVENT_COLD_SPOT_WARNING_INFO;
    expectEvent<Hot>("HotSpotWarning", 0x268, R"({"Point": [-3, 4], "HotSpotValue": 80.5, "Threshold": 60.5,
        "TemperatureUnit": "Centigrade"})",
                     [](const Hot& e) {
                         // A negative coordinate is kept here, and "Centigrade" maps to 1.
                         EXPECT_EQ(numbers(e.stuPoint, e.fHotSpotValue, e.fThreshold, e.emTemperatureUnit),
                                   numbers(-3, 4, 80.5, 60.5, 1));
                     });
    // Neither value fits: a point needs exactly two numbers, and the unit's name is compared with
    // its case, so both stay 0.
    expectEvent<Hot>(
        "HotSpotWarning", 0x268, R"({"Point": [3, 4, 5], "TemperatureUnit": "centigrade"})",
        [](const Hot& e) { EXPECT_EQ(numbers(e.stuPoint, e.emTemperatureUnit), numbers(0, 0, 0)); });
    expectEvent<Cold>("ColdSpotWarning", 0x455, R"({"Point": [70000, 5], "ColdSpotValue": -20.5,
        "Threshold": -10.5, "TemperatureUnit": "Fahrenheit"})",
                      [](const Cold& e) {
                          // The coordinates have 16 bits and wrap around: 70000 - 65536 = 4464.
                          EXPECT_EQ(numbers(e.stuPoint, e.fColdSpotValue, e.fThreshold, e.emTemperatureUnit),
                                    numbers(4464, 5, -20.5, -10.5, 2));
                      });
}

TEST(TemperatureEvents, TakeAPersonsTemperature) {
    using Event = DEV_EVENT_ANATOMY_TEMP_DETECT_INFO;
    const std::string members = R"({
        "Class": "AnatomyTempDetect", "PresetID": -1, "Sequence": 2, "EventRelevanceID": 3, "IsFaceRecognition": true,
        "ManTempInfo": {"ObjectID": 4, "BoundingBox": [1, 2, 3, 4], "HighTemp": 37.25, "TempUnit": 5,
            "IsOverTemp": true, "IsUnderTemp": 1, "Offset": 6, "Length": 7, "IsMask": 2,
            "TherBoundingBox": [5, 6, 7, 8], "Age": 8, "Sex": "Woman", "IndexInData": 9},
        "VisSceneImage": {"Offset": 10, "Length": 11, "Width": 12, "Height": 13},
        "ThermalSceneImage": {"Offset": 14, "IndexInData": 15}})";
    expectEvent<Event>("AnatomyTempDetect", 0x303, members, [](const Event& e) {
        // The class name maps to 63, and the preset may be negative.
        EXPECT_EQ(numbers(e.emClass, e.nPresetID, e.nSequence, e.nEventRelevanceID, e.bIsFaceRecognition),
                  numbers(63, -1, 2, 3, 1));
        const ManTempInfo& man = e.stuManTempInfo;
        // The braces pass a copy of the temperature and not the field itself.
        EXPECT_EQ(numbers(man.nObjectID, man.stuBoundingBox, double{man.dbHighTemp}, man.nTempUnit),
                  numbers(4, 1, 2, 3, 4, 37.25, 5));
        // IsUnderTemp is sent as the number 1 and still counts as true, unlike IsOverTemp in
        // TorpedoDetect, which takes no number.
        EXPECT_EQ(numbers(man.bIsOverTemp, man.bIsUnderTemp, man.nOffset, man.nLength, man.emIsMask),
                  numbers(1, 1, 6, 7, 2));
        EXPECT_EQ(numbers(man.stuTherBoundingBox, man.nAge, man.emSex, man.nIndexInData),
                  numbers(5, 6, 7, 8, 8, 2, 9));
        const ImageInfo &visible = e.stuVisSceneImage, &thermal = e.stuThermalSceneImage;
        // The visible image is sent without an index and gets -1, while the thermal image below
        // has its 15.
        EXPECT_EQ(
            numbers(visible.nOffset, visible.nLength, visible.nWidth, visible.nHeight, visible.nIndexInData),
            numbers(10, 11, 12, 13, -1));
        EXPECT_EQ(numbers(thermal.nOffset, thermal.nIndexInData), numbers(14, 15));
    });
    expectEvent<Event>("AnatomyTempDetect", 0x303, R"({"ManTempInfo": {"IsMask": 3, "Sex": "woman"}})",
                       [](const Event& e) {
                           const ManTempInfo& man = e.stuManTempInfo;
                           // The mask state 3 is out of range and "woman" has the wrong case, so
                           // both fall back to 0. The index is -1 because the person was sent
                           // without one.
                           EXPECT_EQ(numbers(man.emIsMask, man.emSex, man.nIndexInData), numbers(0, 0, -1));
                       });

    using Infrared = DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO;
    expectEvent<Infrared>(
        "InfraredTemperatureDetection", 0x4cb, R"({"Class": "Normal"})", [](const Infrared& e) {
            EXPECT_STREQ(e.szClass, "Normal");
            // Even with nothing but a class in the members, the group numbers arrive from the
            // surrounding text.
            EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
        });
}

} // namespace
