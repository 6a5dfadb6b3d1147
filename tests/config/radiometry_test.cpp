/*
 * Checks how temperature measuring rules, their statistics and the imaging settings pass between
 * JSON and the C records. The first test sends tables there and back; the others look at single
 * fields, at the two sources of the reflected temperature and at the limits of the lists. The
 * first three share the rules text, whose first rule is filled and whose second is nearly empty.
 * What belongs to one rule is spread over two arrays of the config, Rules and Extras, under the
 * same index.
 */
#include "support.h"

#include <devcodec/config/radiometry.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

// Fractions such as 80.5, 1.25 and 0.125 are sums of powers of two, so a float holds them exactly
// and they can be compared without a tolerance. Alarm 10 has a PreThreshold and alarm 7 has none;
// a later test counts on that difference.
const std::string rules = R"([
    {"Enable": true, "PresetId": 1, "RuleId": 2, "Name": "Kühler", "Type": "Line", "AreaSubType": "Ellipse",
     "MeterRegion": {"Coordinates": [[10, 20], [30, 8191]]}, "T": -5, "BlackBodyTemp": 6,
     "AlarmSetting": [
         {"Id": 7, "Enable": true, "Result": "Slope", "AlarmCondition": "Above", "Threshold": 80.5,
          "Hysteresis": 1.25, "Duration": 8, "PreDuration": 9},
         {"Id": 10, "Enable": false, "Result": "Max", "AlarmCondition": "Below", "Threshold": -20.5,
          "Hysteresis": 0.5, "Duration": 11, "PreThreshold": 70.25, "PreDuration": 3000000000}],
     "LocalParameters": {"Enable": true, "ObjectEmissivity": 0.75, "ObjectDistance": 12, "ReflectedTemp": 23.5,
                         "DistanceDecimalPart": 0.125}},
    {"Enable": false, "PresetId": 0, "RuleId": 3, "Name": "", "Type": "Spot", "AreaSubType": "",
     "MeterRegion": {"Coordinates": null}, "T": 0, "BlackBodyTemp": 0, "AlarmSetting": [],
     "LocalParameters": {"Enable": false, "ObjectEmissivity": 0.5, "ObjectDistance": 0, "ReflectedTemp": -4,
                         "DistanceDecimalPart": 0.5}}])";

TEST(Radiometry, ComesBackAsItWasSent) {
    // A plain list of rules, a list of lists whose second entry is empty, and an empty list: with
    // two records, both entries of the nested form have a place.
    expectRoundTrips("ThermometryRule", {rules, "[" + rules + ", []]", "[]"},
                     usedRecords<ThermometryRuleConfig>(2));
    expectRoundTrips<TemperatureStatisticsConfig>(
        "TemperatureStatistics", {R"([{"Enable": true, "Name": "Süd", "Type": "Area", "Period": 30},
                                      {"Enable": false, "Name": "b", "Type": "Spot", "Period": -40}])",
                                  R"([{"Enable": true, "Name": "c", "Type": "", "Period": 1}])"});
    expectRoundTrips<HeatImagingThermometryConfig>(
        "HeatImagingThermometry",
        {R"({"RelativeHumidity": 55, "AtmosphericTemperature": 21.5, "ObjectEmissivity": 0.75,
             "ObjectDistance": 12, "ReflectedTemperature": -3.25, "TemperatureUnit": "Fahrenheit",
             "HotSpotFollow": true, "ColdSpotFollow": false, "TemperEnable": true, "DistanceDecimalPart": 0.5,
             "HighCTMakerColor": [255, 1, 2, 3], "LowCTMakerColor": [4, 5, 6, 7],
             "Isotherm": {"Enable": true, "MinLimitTemp": -20, "MediumTemp": 50, "MaxLimitTemp": 120,
                          "SaturationTemp": 130, "Rect": [8, 9, 8000, 8100], "ColorBarDisplay": true}})"});
}

TEST(Radiometry, TellsWhatARuleMeasures) {
    const auto config = parse<ThermometryRuleConfig>("ThermometryRule", rules);
    ASSERT_EQ(config->RuleCount, 2U);
    const ThermometryRuleInfo& rule = config->Rules[0];
    // std::array deduces one element type, so fields are grouped by type and the floats and the
    // unsigned PreDuration are compared apart. ReflectedTemp is a whole number here: 23.5 arrives
    // as 23.
    EXPECT_THAT((std::array{rule.Type, rule.AreaSubType, rule.CoordinateCount, rule.Coordinates[1].ny, rule.T,
                            rule.AlarmSettingCount, rule.ObjectDistance, rule.ReflectedTemp}),
                ElementsAre(2, 2, 2, 8191, -5, 2, 12, 23));
    const ThermometryAlarmSetting& alarm = rule.AlarmSettings[0];
    EXPECT_THAT((std::array{alarm.Id, alarm.Result, alarm.AlarmCondition, alarm.Duration}),
                ElementsAre(7, 9, 3, 8));
    EXPECT_THAT((std::array{alarm.Threshold, alarm.Hysteresis}), ElementsAre(80.5F, 1.25F));
    const ThermometryRuleExtra& extra = config->Extras[0];
    // PreThresholdPresent tells whether the key was in the text: 0 for alarm 7, 1 for alarm 10.
    EXPECT_THAT((std::array{extra.BlackBodyTemp, extra.AlarmSettings[0].PreThresholdPresent,
                            extra.AlarmSettings[1].PreThresholdPresent}),
                ElementsAre(6, 0, 1));
    EXPECT_EQ(extra.AlarmSettings[1].PreDuration, 3000000000U);
}

TEST(Radiometry, KeepsTheFractionOfATemperatureUntilItChanges) {
    struct Case {
        std::int32_t whole;
        std::int32_t precise;
        double written;
    };
    const auto config = parse<ThermometryRuleConfig>("ThermometryRule", rules);
    // The table sent 23.5. A whole part of 23 still agrees with it, so 23.5 is written; 24 differs
    // and replaces it; with ReflectedTempPrecise at 1, 23.5 is written although the whole part
    // says 24.
    for (const Case& c : {Case{23, 0, 23.5}, Case{24, 0, 24}, Case{24, 1, 23.5}}) {
        config->Rules[0].ReflectedTemp = c.whole;
        config->Extras[0].ReflectedTempPrecise = c.precise;
        const auto text = devcodec::json::Document::read(pack("ThermometryRule", config.get()));
        EXPECT_EQ(text.root()[0]["LocalParameters"]["ReflectedTemp"].real(), c.written) << c.whole;
    }
}

TEST(Radiometry, CutsItsLists) {
    const auto list = [](const std::string& item, int count) {
        // One item is there before the loop starts, so count must be at least 1; 0 would step to
        // -1 and go on.
        std::string items = item;
        while (--count) items += ", " + item;
        return "[" + items + "]";
    };
    const std::string settings = R"({"AlarmSetting": )" + list(R"({"Id": 1})", 70) + "}";
    // One rule and six settings more than the record takes: the surplus is dropped and the rest is
    // kept.
    const auto config = parse<ThermometryRuleConfig>("ThermometryRule", list(settings, 513));
    EXPECT_EQ(config->RuleCount, 512U);
    EXPECT_EQ(config->Rules[511].AlarmSettingCount, 64);
    EXPECT_EQ(config->Extras[0].BlackBodyTemp, 0);
    EXPECT_EQ(parse<TemperatureStatisticsConfig>("TemperatureStatistics", list("{}", 70))->Count, 64);
}

} // namespace
