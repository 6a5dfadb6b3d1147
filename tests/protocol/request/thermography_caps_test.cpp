/*
 * Checks that thermal imaging and radiometry capabilities, and preset images, come out of JSON
 * text in the right fields. The capability test parses a literal into a struct and compares the
 * fields, with different numbers for different limits, so a value that lands in the wrong field
 * shows up. Preset images go through a Reader instead, and two more descriptions are handed to
 * expectKept with the text they must keep.
 */
#include "protocol/request/thermography_caps.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(ThermographyCaps, AreRead) {
    ThermographyCaps thermography;
    // The temporary document lives until the end of this full expression, so its root stays valid
    // during the parse, and the struct is looked at afterwards.
    ParseThermographyCaps(json::Document::read(R"({"caps": {
        "PresetModes": ["Indoor", "Cinema"], "PresetColorization": ["White Hot", "Alarm"], "PresetROIModes": ["Sky"],
        "Brightness": {"Max": 1, "Min": -1, "Step": 0.5}, "Sharpness": {"Max": 2}, "EZoom": {"Max": 3},
        "ThermographyGamma": {"Max": 4}, "SmartOptimizer": {"Max": 5, "Default": 4},
        "FFCPeriod": {"MaxN": 6, "MaxP": 7, "Min": 8, "Step": 9}}})")
                              .root(),
                          thermography);
    EXPECT_EQ(thermography.presetModes, 0b101u);
    // A list of names becomes a mask with one bit for each name. The two colorizations set bits 1
    // and 19, so the mask needs more than 16 bits.
    EXPECT_EQ(thermography.colorizations, 1U << 1 | 1U << 19);
    EXPECT_EQ(thermography.presetROIModes, 1U << 2);
    EXPECT_EQ(thermography.brightness.fStep, 0.5f);
    EXPECT_THAT(
        (std::vector{thermography.brightness.fMax, thermography.sharpness.fMax, thermography.eZoom.fMax,
                     thermography.gamma.fMax, thermography.smartOptimizer.fMax}),
        ElementsAre(1, 2, 3, 4, 5));
    EXPECT_EQ(thermography.ffcPeriod.nStep, 9);

    RadiometryCaps radiometry;
    ParseRadiometryCaps(json::Document::read(R"({
        "TotalNum": {"MaxNum": 1, "Spots": 2, "Lines": 3, "MaxAreas": 4}, "TemperPresets": {"MaxPresets": 5},
        "MeterInfo": {"Type": ["Spot", "Area"], "ObjectEmissivity": {"Max": 6}, "ObjectDistanceMeter": {"Max": 7},
            "ReflectedTemperature": {"Max": 8}, "RelativeHumidity": {"Max": 9}, "AtmosphericTemperature": {"Max": 10}},
        "Statistics": {"MinPeriod": 11}, "Isotherm": {"MaxTemp": 12, "MinTemp": 13}, "caps": {"Type": ["Line"]}})")
                            .root(),
                        radiometry);
    // Spot and Area give 0b1010, Line gives 0b100. Both lists have the key Type, one under
    // MeterInfo and one under caps, so the different names show that neither is read from the
    // other's place.
    EXPECT_THAT((std::vector{radiometry.maxNum, radiometry.spots, radiometry.lines, radiometry.maxAreas,
                             radiometry.maxPresets, radiometry.meterTypes, radiometry.types}),
                ElementsAre(1, 2, 3, 4, 5, 0b1010, 0b100));
    EXPECT_THAT((std::vector{radiometry.objectEmissivity.fMax, radiometry.objectDistanceMeter.fMax,
                             radiometry.reflectedTemperature.fMax, radiometry.relativeHumidity.fMax,
                             radiometry.atmosphericTemperature.fMax, radiometry.isothermMaxTemp,
                             radiometry.isothermMinTemp}),
                ElementsAre(6, 7, 8, 9, 10, 12, 13));
    EXPECT_EQ(radiometry.minPeriod, 11);
}

TEST(ThermographyCaps, PresetImagesAreRead) {
    const json::Document text =
        json::Document::read(R"({"presetInfo": {"Brightness": 1, "Sharpness": 2, "EZoom": 3,
        "Colorization": "Ironbow2", "OptimizedRegion": {"Type": "Sky", "Regions": [[1, 2, 3, 4]]}, "Agc": 4}})");
    PresetImage image;
    Reader io(text.root());
    presetImage(io, image);
    EXPECT_EQ(image.brightness, 1);
    EXPECT_EQ(image.sharpness, 2);
    EXPECT_EQ(image.options.EZoom, 3);
    EXPECT_EQ(image.options.Colorization, 3);
    // Sky is 2 here and bit 2 in the presetROIModes mask above: the value of a single type is also
    // its bit position.
    EXPECT_EQ(image.options.OptimizedRegion.Type, 2);
    EXPECT_EQ(image.options.OptimizedRegion.Regions[0][3], 4);
    EXPECT_EQ(image.options.Agc, 4);
    expectKept<std::uint32_t>(presetMode, R"({"mode": "Indoor"})");
    expectKept<OptimizedRegion>(
        optimizedRegionOfImage,
        R"({"optimizedRegion": {"Enable": true, "Type": "Custom", "Regions": [[1, 2, 3, 4]]}})");
}

} // namespace
