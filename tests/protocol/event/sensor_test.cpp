#include "protocol/event/events.h"

#include <devcodec/event/sensor.h>

using namespace devcodec::test;

namespace {

TEST(SensorEvents, TakeEveryMemberOfTheirStructure) {
    using Temperature = NET_DEV_EVENT_TEMPERATURE_ALARM_INFO;
    using Humidity = NET_DEV_EVENT_HUMIDITY_ALARM_INFO;
    const std::string climate =
        R"({"Current": 1.5, "CurrentValue": 2.5, "LimitValue": 3.5, "Range": [-4, 5, 6],
        "GPS": {"Mileage": 7}})";
    expectEvent<Temperature>("TemperatureAlarm", 0x42a, climate, [](const Temperature& e) {
        EXPECT_EQ(numbers(e.fCurrent, e.nRange, e.stuGPS.nMileage), numbers(1.5, -4, 5, 7));
    });
    expectEvent<Humidity>("HumidityAlarm", 0x42b, climate, [](const Humidity& e) {
        EXPECT_EQ(numbers(e.fCurrentValue, e.fLimitValue, e.nRange, e.stuGPS.nMileage),
                  numbers(2.5, 3.5, -4, 5, 7));
    });
    expectEvent<Humidity>("HumidityAlarm", 0x42b, "{}", [](const Humidity& e) {
        EXPECT_EQ(numbers(e.stuGPS.emAntennasStatus, e.stuGPS.emPositioningResult), numbers(2, 2)); // unknown
    });

    using Methane = NET_DEV_EVENT_METHANE_ALARM_INFO;
    expectEvent<Methane>("MethaneAlarm", 0x431, R"({"Concentration": 1, "ConcentrationThreshold": 2,
        "ReportType": "Alarm", "PresetID": 3, "PresetName": "Kitchen", "ConcentrationLEL": 4.5})",
                         [](const Methane& e) {
                             EXPECT_EQ(numbers(e.nConcentration, e.nConcentrationThreshold, e.emReportType,
                                               e.nPresetID, double{e.dbConcentrationLEL}),
                                       numbers(1, 2, 2, 3, 4.5));
                             EXPECT_STREQ(e.szPresetName, "Kitchen");
                         });
    using CarbonMonoxide = NET_DEV_EVENT_CO_LOW_ALARM_INFO;
    const auto concentration = [](const CarbonMonoxide& e) { EXPECT_EQ(e.nCOConcentration, -1); };
    expectEvent<CarbonMonoxide>("CoLowAlarm", 0x44d, R"({"COConcentration": -1})", concentration);
    expectEvent<CarbonMonoxide>("CoHighAlarm", 0x44e, R"({"COConcentration": -1})", concentration);

    using Audio = DEV_EVENT_AUDIO_ANALYSIS_INFO;
    expectEvent<Audio>("AudioAnalysis", 0x4b8,
                       R"({"Class": "Normal", "TargetType": "Scream", "SceneImage": {"IndexInData": 1}})",
                       [](const Audio& e) {
                           EXPECT_EQ(numbers(e.nGroupID, e.nCountInGroup, e.nIndexInGroup), numbers(7, 3, 2));
                           EXPECT_EQ(e.nSceneImageIndexInData, 1);
                           EXPECT_STREQ(e.szClass, "Normal");
                           EXPECT_STREQ(e.szTargetType, "Scream");
                       });
    using Sonar = DEV_EVENT_SONAR_ALARM_INFO;
    expectEvent<Sonar>("SonarAlarm", 0x4cd,
                       R"({"AlarmType": -1, "DeviceCode": "d1", "DeviceName": "Pier", "AlarmDate": "today"})",
                       [](const Sonar& e) {
                           EXPECT_EQ(e.nAlarmType, -1);
                           EXPECT_STREQ(e.szDeviceCode, "d1");
                           EXPECT_STREQ(e.szDeviceName, "Pier");
                           EXPECT_STREQ(e.szAlarmDate, "today");
                       });
}

TEST(SensorEvents, FollowAQuantity) {
    using Mutation = DEV_EVENT_QUANTIFY_MUTATION_INFO;
    expectEvent<Mutation>("QuantifyMutation", 0x4d1,
                          R"({"Type": "Smoke", "Direction": "Up", "AverageValue": 1.5, "AlarmValue": 2.5})",
                          [](const Mutation& e) {
                              EXPECT_EQ(numbers(e.fAverageValue, e.fAlarmValue), numbers(1.5, 2.5));
                              EXPECT_STREQ(e.szType, "Smoke");
                              EXPECT_STREQ(e.szDirection, "Up");
                          });
    using Trend = DEV_EVENT_QUANTIFY_TREND_INFO;
    const auto expectTrend = [](const std::string& values, const Numbers& expected) {
        const std::string members = R"({"Type": "Smoke", "SlopeAlarm": {"SlopeValue": 1.5, "AlarmValue": 2.5},
            "VolatilityAlarm": {"AverageValue": 3.5, "AlarmValueSize": 4, "AlarmValue": )" +
                                    values + "}}";
        expectEvent<Trend>("QuantifyTrend", 0x4d2, members, [&](const Trend& e) {
            const stVolatilityAlarm& alarm = e.stuVolatilityAlarm;
            EXPECT_EQ(numbers(e.fSlopeValue, e.fSlopeAlarmValue, alarm.fAverageValue, alarm.nAlarmValueSize),
                      numbers(1.5, 2.5, 3.5, 4));
            EXPECT_STREQ(e.szType, "Smoke");
            EXPECT_EQ(Numbers(alarm.pfAlarmValue, alarm.pfAlarmValue + alarm.nAlarmValueNum), expected);
        });
    };
    expectTrend(R"([1.5, 2, "x"])", {1.5, 2, 0});
    expectTrend("[]", {});
    expectTrend(R"({"a": 1})", {});
}

TEST(SensorEvents, WatchAPowerSwitch) {
    using Event = NET_DEV_EVENT_POWER_SWITCHER_ALARM_INFO;
    const auto expectSwitch = [](const std::string& members, const std::function<void(const Event&)>& look) {
        expectEvent("PowerSwitcherAlarm", 0x42c, members, sizeof(Event),
                    [&](const void* structure) { look(*static_cast<const Event*>(structure)); });
    };
    expectSwitch(R"({"PowerVoltage": 1, "PowerCurrent": 2, "PowerValue": 3, "SwitchOn": 0, "PowerState": 4,
        "InterfaceType": "C", "CurrentCT": 5, "VoltagePT": 6,
        "AlarmType": ["HighPower", "Fire", "LowVoltage", "", "", "", "", "LowCurrent", "LowCurrent"]})",
                 [](const Event& e) {
                     EXPECT_STREQ(e.szName, "Rule 1");
                     EXPECT_EQ(numbers(e.nAction, e.stuUTC.second, e.stuUTC.millisecond), numbers(1, 20, 0));
                     EXPECT_EQ(numbers(e.nPowerVoltage, e.nPowerCurrent, e.nPowerValue, e.nSwitchOn),
                               numbers(1, 2, 3, 1));
                     EXPECT_EQ(numbers(e.nPowerState, e.emInterfaceType, e.nCurrentCT, e.nVoltagePT),
                               numbers(4, 3, 5, 6));
                     EXPECT_EQ(numbers(e.nAlarmTypeNum, e.emAlarmTypes), numbers(8, 6, 0, 3, 0, 0, 0, 0, 1));
                 });
    expectSwitch(R"({"InterfaceType": "c"})",
                 [](const Event& e) { EXPECT_EQ(numbers(e.nSwitchOn, e.emInterfaceType), numbers(0, 0)); });
}

TEST(SensorEvents, TellSoundsAndAnalogValues) {
    using Audio = DEV_EVENT_AUDIO_ABNORMAL_DETECTION_INFO;
    expectEvent<Audio>("AudioAbnormalDetection", 0x126, R"({"Decibel": -1, "Frequency": 2, "AlarmType": 3})",
                       [](const Audio& e) {
                           EXPECT_EQ(numbers(e.nDecibel, e.nFrequency, e.nAlarmType), numbers(-1, 2, 3));
                       });
    using Analog = DEV_EVENT_ANALOG_ALARM_INFO;
    const std::string data = R"({"Index": 1, "SenseMethod": "nothing", "status": "Upper3", "value": 1.5,
        "time": 1700000000, "unit": "Fahrenheit"})";
    int delivered = 0;
    deliver(events(event("AnalogAlarm", data, R"(, "Index": 2)") + "," + event("AnalogAlarm", "{}")),
            [&](const Delivery& got) {
                const auto& e = *static_cast<const Analog*>(got.structure);
                EXPECT_EQ(
                    numbers(e.nIndex, e.emSenseMethod, e.emStatus, e.fValue, e.stuTime.second, e.emUnit),
                    delivered++ ? numbers(0, 0, -1, 0, 0, 0) : numbers(2, -1, 4, 1.5, 20, 2));
            });
    EXPECT_EQ(delivered, 2);
}

TEST(SensorEvents, HearAndSeeByRadar) {
    using Audio = DEV_EVENT_AUDIO_INTENSITY_INFO;
    expectEvent<Audio>("AudioIntensity", 0x296,
                       R"({"TolvennAudioIntensity": {"Type": "Loud", "Msg": "90 dB"}})", [](const Audio& e) {
                           EXPECT_STREQ(e.szType, "Loud");
                           EXPECT_STREQ(e.szMsg, "90 dB");
                       });
    using Radar = DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO;
    const std::string members = R"({
        "LocaleTime": "2024-05-06 07:08:09", "RadarStartTime": "2024-05-06", "Objects": [{}, {"ObjectID": 1}],
        "LinkInfo": {"LinkObjectID": 2, "LinkEventID": 3, "SpeedValue": 4, "AlarmType": 5, "Longitude": 6,
                     "Latitude": 7, "Distance": 8, "ObjectType": "Human", "LinkRealUTC": 1700000000,
                     "LinkTargetUUID": "0a1b", "LinkDayNightState": 9, "RadarLinkState": "Linked"}})";
    expectEvent<Radar>("RadarAnalyseDetection", 0x4a7, members, [](const Radar& e) {
        EXPECT_EQ(numbers(e.stuLocaleTime.second, e.stuRadarStartTime.day, e.stuRadarStartTime.hour),
                  numbers(9, 6, 0));
        EXPECT_EQ(numbers(e.nObjectNum, e.stuObjects[1].nObjectID), numbers(2, 1));
        const RadarLinkInfo& link = e.stuLinkInfo;
        EXPECT_EQ(numbers(link.nLinkObjectID, link.nLinkEventID, link.nSpeedValue, link.nAlarmType,
                          link.nLongitude, link.nLatitude, link.nDistance, link.stuLinkRealUTC.second,
                          link.nLinkDayNightState),
                  numbers(2, 3, 4, 5, 6, 7, 8, 20, 9));
        EXPECT_STREQ(link.szObjectType, "Human");
        EXPECT_STREQ(link.szLinkTargetUUID, "0a1b");
        EXPECT_STREQ(link.szRadarLinkState, "Linked");
    });
}

} // namespace
