#include "protocol/names/error_codes.h"
#include "protocol/request/radiometry.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

// A reply and the data behind it, ended by one more byte.
std::string heatMapReply(int length, const std::string& data) {
    return R"({"result": true, "params": {"dataInfo": {"Length": )" + std::to_string(length) +
           R"(, "Height": 2, "Width": 3, "Channel": 4, "Time": "2026-05-06 07:08:09", "sensorType": "Thermal",
              "Unzip": {"ParamR": 5, "ParamB": 6, "ParamF": 7, "ParamO": -8}, "MilliSecond": 9, "RawId": 10,
              "ReportFireWarningTime": 1777000000000}}})" +
           '\0' + data + '\0';
}

TEST(Radiometry, HeatMapsFollowTheirText) {
    CReqGetHeatMapsDirectly request;
    request.channel = 4;
    expectParams(request, "RadiometryManager.getHeatMapsDirectly", R"({"channel": 4})");
    EXPECT_EQ(request.Deserialize(heatMapReply(3, "abc")), error::badReply);

    std::byte buffer[4] = {};
    request.buffer = buffer;
    EXPECT_EQ(request.Deserialize(heatMapReply(3, std::string("a\0c", 3))), 0u);
    EXPECT_THAT(buffer, ElementsAre(std::byte('a'), std::byte(0), std::byte('c'), std::byte(0)));
    const HeatMapDataInfo& info = request.info;
    EXPECT_THAT((std::vector{info.Height, info.Width, info.Channel, info.ParamR, info.ParamB, info.ParamF,
                             info.ParamO}),
                ElementsAre(2, 3, 4, 5, 6, 7, -8));
    EXPECT_EQ(info.Time.second, 9u);
    EXPECT_STREQ(info.SensorType, "Thermal");
    EXPECT_EQ(info.RawId, 10u);
    EXPECT_EQ(info.ReportFireWarningTime, 1777000000000u);

    EXPECT_EQ(request.Deserialize(heatMapReply(5, "abcde")), error::badParameter);
    EXPECT_EQ(request.Deserialize(heatMapReply(-1, "")), error::badReply);
    std::vector<std::byte> large(1 << 20); // the device tells of more than it sends
    request.buffer = large;
    for (const int length : {1 << 20, 100})
        EXPECT_EQ(request.Deserialize(heatMapReply(length, "abc")), error::badReply) << length;
    EXPECT_EQ(large[0], std::byte(0));

    // Where the data should be is the end of a text that would take too much memory when it is cut.
    EXPECT_EQ(request.Deserialize(R"({"result": true, "params": {"dataInfo": {"Length": 3}}, "x": ")" +
                                  std::string(9 << 20, ',') + "\"}"),
              error::outOfMemory);
}

TEST(Radiometry, ThermalImagesAreTold) {
    ReqGetRadiometryYImage request;
    request.channel = 1;
    expectParams(request, "RadiometryManager.getThermalYImage", R"({"info": {"Channel": 1}})");
    answer(request, R"({"metadata": {"Width": 640, "Height": 512, "Length": 327680, "PTS": 1.5}})");
    EXPECT_EQ(request.width, 640u);
    EXPECT_EQ(request.height, 512u);
    EXPECT_EQ(request.length, 327680u);
    EXPECT_EQ(request.pts, 1.5);
    EXPECT_NE(request.Deserialize(R"({"result": 1, "params": {"metadata": {"Width": 1}}})"), 0u);
    EXPECT_EQ(request.width, 640u);
}

TEST(Radiometry, TemperaturesAreRead) {
    const std::string spot = R"({"Type": "Spot", "TemperatureUnit": "Centigrade", "Name": "Boiler",
        "TemperAver": 60.5, "TemperMax": 61, "TemperMin": 59, "PresetId": 1, "RuleId": 2, "BlackBodySize": 3,
        "TemperMaxPoint": [4000, 50000], "TemperMinPoint": [6, 7]})";

    CReqRadiometryGetCurTemperAll all;
    all.channel = 1;
    all.most = 2;
    expectParams(all, "RadiometryManager.getCurTemperAll", R"({"channel": 1})");
    answer(all, R"({"TempInfo": [)" + spot + ", {}, {}]}");
    ASSERT_EQ(all.infos.size(), 2u);
    EXPECT_STREQ(all.infos[0].Name, "Boiler");
    EXPECT_EQ(static_cast<std::uint16_t>(all.infos[0].TemperMaxPoint.ny), 50000);
    answer(all, "null");
    EXPECT_TRUE(all.infos.empty());

    CReqRadiometryGetTemper one;
    one.channel = 1;
    one.presetId = 2;
    one.ruleId = 3;
    one.type = 2;
    one.name = "Boiler";
    expectParams(
        one, "RadiometryManager.getTemper",
        R"({"condition": {"channel": 1, "PresetId": 2, "RuleId": 3, "Type": "Area", "Name": "Boiler"}})");
    answer(one, R"({"TempInfo": )" + spot + "}");
    EXPECT_EQ(one.temper.dwSize, sizeof one.temper);
    const RadiometryTemperInfo& info = one.temper.TempInfo;
    EXPECT_STREQ(info.Type, "Spot");
    EXPECT_STREQ(info.TemperatureUnit, "Centigrade");
    EXPECT_THAT((std::vector{info.TemperAver, info.TemperMax, info.TemperMin}), ElementsAre(60.5f, 61, 59));
    EXPECT_EQ(info.PresetId, 1);
    EXPECT_EQ(info.RuleId, 2);
    EXPECT_EQ(info.BlackBodySize, 3u);
    EXPECT_NE(one.Deserialize(R"({"result": true})"), 0u);
    EXPECT_NE(one.Deserialize(R"({"result": true, "params": {}})"), 0u); // not 0 degrees
}

TEST(Radiometry, RulesAreSent) {
    CReqSetRadiometryRule rule;
    rule.channel = 1;
    rule.presetId = 2;
    rule.ruleId = 3;
    rule.name = "Boiler";
    rule.type = "Area";
    rule.areaSubType = "Polygon";
    rule.enable = true;
    rule.t = 4;
    rule.coordinates = {{5, 6}, {7, 8}};
    rule.alarmSettings = {{9, true, "Max", "Above", 2, 60.5f, 0.5f, 10, 55, 11}};
    rule.localEnable = true;
    rule.objectEmissivity = 0.5f;
    rule.objectDistance = 12;
    rule.distanceDecimalPart = 0.25f;
    rule.reflectedTemp = 20;
    expectParams(rule, "RadiometryManager.setRule",
                 R"({"Channel": 1, "PresetId": 2, "RuleId": 3, "RuleInfo": {
        "Name": "Boiler", "Type": "Area", "AreaSubType": "Polygon", "Enable": true, "T": 4,
        "MeterRegion": {"Coordinates": [[5, 6], [7, 8]]},
        "AlarmSetting": [{"Id": 9, "Enable": true, "Result": "Max", "AlarmCondition": "Above", "SlopeResult": "Max",
            "Threshold": 60.5, "Hysteresis": 0.5, "Duration": 10, "PreThreshold": 55.0, "PreDuration": 11}],
        "LocalParameters": {"Enable": true, "ObjectEmissivity": 0.5, "ObjectDistance": 12,
            "DistanceDecimalPart": 0.25, "ReflectedTemp": 20.0}}})");
}

TEST(Radiometry, PhotonsAreCounted) {
    CSetUltravioletRuleParams rules;
    expectParams(rules, "RadiometryManager.setUltravioletRuleParams", "null");
    rules.rules = {{true, 1, {2, 3, 4, 5}}};
    expectParams(rules, R"({"RuleParam": [{"Enable": true, "RuleId": 1, "Rect": [2, 3, 4, 5]}]})");

    CGetUltravioletRulePhotonsNums photons;
    answer(photons, R"({"RuleInfo": [{"RuleId": 1, "PhotonsNums": 20}, {"RuleId": 2, "PhotonsNums": 30}]})");
    EXPECT_EQ(photons.photons.RuleCount, 2u);
    EXPECT_EQ(photons.photons.Rules[1].RuleId, 2u);
    EXPECT_EQ(photons.photons.Rules[1].PhotonsNums, 30u);
    answer(photons, "{}");
    EXPECT_EQ(photons.photons.RuleCount, 0u);
    EXPECT_EQ(photons.photons.Rules[1].PhotonsNums, 0u);
}

} // namespace
