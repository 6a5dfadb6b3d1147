/*
 * Temperature searches, their results, live readings and alarms are checked against the JSON they
 * are exchanged in. Most structs go through expectKept, which also hands back the record read so
 * that its numbers can be examined. Alarms are read by ParseTemperatureAlarm and compared field by
 * field. The same word can stand for different numbers in different structs, so a value must not
 * be carried from one to another without conversion.
 */
#include "protocol/request/temperatures.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(Temperatures, AreSearchedFor) {
    const auto condition = expectKept<TemperCondition>(
        ofTemperCondition,
        R"({"condition": {"channel": 1, "PresetId": 2, "RuleId": 3, "Type": "Area", "Name": "Boiler"}})");
    EXPECT_EQ(condition.type, 3u);
    expectKept<TemperPeriod>(ofTemperPeriod, R"({"condition": {"StartTime": "2026-05-06 07:08:09",
        "EndTime": "2026-05-07 07:08:09", "channel": 1, "Type": "Spot", "Period": 5}})");
    expectKept<SearchFound>(searchFound, R"({"token": 1, "totalCount": 2})");
    expectKept<SearchPart>(searchPart, R"({"token": 1, "beginNumber": 2, "count": 3})");

    // Used for both stored and current readings, so that a difference between the two records
    // comes from their parsers and not from the text.
    const std::string items = R"("info": [{"Time": "2026-05-06 07:08:09", "channel": 1, "PresetId": 2,
        "RuleId": 3, "Name": "Boiler", "Type": "Area", "TemperatureUnit": "Fahrenheit",
        "QueryTemperInfo": {"TemperAve": 1.5, "TemperMax": 2.5, "TemperMin": 0.5}, "Coordinate": [[4, 5], [6, 7]]}])";
    const auto found = expectKept<FoundTempers>(foundTempers, R"({"found": 50, )" + items + "}");
    // The number found comes from the text and not from the list, which has one item here.
    EXPECT_EQ(found.found, 50);
    EXPECT_EQ(found.items.at(0).type, 3u);
    EXPECT_EQ(found.items[0].coordinates.at(1).ny, 7);
    const auto current = expectKept<std::vector<CurrentTemper>>(currentTempers, "{" + items + "}");
    // "Area" is 2 for a current reading but 3 for a stored one, as the two number their types
    // differently.
    EXPECT_EQ(current.at(0).type, 2u);
}

TEST(Temperatures, OfPlacesGoBothWays) {
    // The same block is read under two names, pointTempInfo for a point and TempInfo for a rule.
    const std::string info = R"({"Type": "Line", "TemperatureUnit": "Centigrade", "TemperAver": 1.5,
        "TemperMax": 2.5, "TemperMin": 0.5, "TemperMid": 1.25, "TemperStd": 0.25, "TemperMaxPoint": [1, 2],
        "TemperMinPoint": [3, 4]})";
    expectKept<TemperatureInfo>(temperatureOfPoint, R"({"pointTempInfo": )" + info + "}");
    expectKept<TemperatureInfo>(temperatureOfRule, R"({"TempInfo": )" + info + "}");

    const auto regions = expectKept<std::vector<RegionTemperature>>(
        regionTemperatures, R"({"RegionTempInfoArr": [{"RegionTempInfo": {"RuleName": "Boiler",
            "TemperatureUnit": "Centigrade", "TemperAver": 36.5, "TemperMax": 37.25, "TemperMin": 35.5,
            "TemperMaxPoint": [1, 2], "TemperMinPoint": [3, 4]}}]})");
    // In a region, Centigrade is 0, while in an alarm it is 1.
    EXPECT_EQ(regions.at(0).temperatureUnit, 0);
    // As 0 is a real unit here, a missing unit has to come out as -1.
    RegionTemperature unknown;
    const json::Document text = json::Document::read(R"({"RegionTempInfo": {"TemperAver": 2}})");
    Reader io(text.root());
    regionTemperature(io, unknown);
    EXPECT_EQ(unknown.temperatureUnit, -1);

    // Whole numbers stand next to fractions on purpose: distance and position are given without a
    // decimal point.
    expectKept<FireTarget>(fireTarget, R"({"PresetId": 1, "BoundingBox": [2, 3, 4, 5],
        "TemperatureUnit": "Centigrade", "Temperature": 300.5, "Distance": 6, "GPS": {"Longitude": 7, "Latitude": 8},
        "IsLeaveFireDetect": true})");
}

TEST(Temperatures, AlarmsAreRead) {
    // Coordinate is a flat list of five numbers. They are taken in pairs, (1, 2) and (3, 4), and
    // the 5 left over is dropped.
    const json::Document text = json::Document::read(R"({"Name": "Boiler", "AlarmId": 1, "Result": "Slope",
        "AlarmCondition": "Above", "TemperatureUnit": "Centigrade", "Value": 60.5, "Threshold": 55, "MaxValue": 61,
        "MinValue": 59, "Coordinate": [1, 2, 3, 4, 5], "HotPoint": [6, 7], "ColdPoint": [8, 9], "Channel": 10,
        "PresetID": 11, "PresetName": "Cellar", "SequenceNum": 12, "LocaleTime": "2026-05-06 07:08:09"})");
    TemperatureAlarm alarm;
    // Reading twice into the same alarm shows that lists are replaced. If they were appended to,
    // there would be four coordinates below instead of two.
    for (int i = 0; i < 2; ++i) ParseTemperatureAlarm(text.root(), alarm);
    EXPECT_EQ(alarm.name, "Boiler");
    // The words of an alarm are stored as numbers: "Slope" is 9 and "Above" is 3.
    EXPECT_EQ(alarm.result, 9u);
    EXPECT_EQ(alarm.alarmCondition, 3u);
    EXPECT_EQ(alarm.temperatureUnit, 1u);
    // The threshold is written as 55, without a fraction, and must still arrive as a
    // floating-point value.
    EXPECT_THAT((std::vector<double>{alarm.value, alarm.threshold, alarm.maxValue, alarm.minValue}),
                ElementsAre(60.5, 55, 61, 59));
    ASSERT_EQ(alarm.coordinates.size(), 2u);
    EXPECT_EQ(alarm.coordinates[1].ny, 4);
    EXPECT_EQ(alarm.hotPoint.ny, 7);
    EXPECT_EQ(alarm.coldPoint.nx, 8);
    EXPECT_THAT((std::vector{alarm.alarmId, alarm.channel, alarm.presetID, alarm.sequenceNum}),
                ElementsAre(1, 10, 11, 12));
    EXPECT_EQ(alarm.presetName, "Cellar");
    EXPECT_EQ(alarm.localeTime.day, 6u);
}

} // namespace
