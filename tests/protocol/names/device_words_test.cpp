#include "protocol/names/device_words.h"

#include <gtest/gtest.h>

using namespace devcodec;

namespace {

TEST(Words, ListsKeepTheirPlaces) {
    EXPECT_EQ(EnumToText(8, VideoSignalTypeNames), "NORVA");
    EXPECT_EQ(EnumToText(13, VideoSignalTypeNames), "");
    EXPECT_EQ(EnumToText(0, DoorStateNames), "");
    EXPECT_EQ(EnumToText(0, DoorStateNames, ZeroWord::own), "Normal");
    EXPECT_EQ(TextToEnum("Mark", AlarmParityNames, UnknownWord::pastEnd), 3u);
}

template <auto lookup>
std::int64_t of(std::string_view word) {
    return lookup(word);
}

TEST(Words, ToCodesInAnyCase) {
    struct Case {
        std::int64_t (*lookup)(std::string_view);
        std::string_view word;
        std::int64_t code;
    };
    const Case cases[] = {
        {of<ResolutionFromText>, "vga", 5},
        {of<ResolutionFromText>, "640X480", 5},
        {of<ResolutionFromText>, "720p", 17},
        {of<ResolutionFromText>, "Original", 255},
        {of<ResolutionFromText>, "", 255},
        {of<VideoStreamFromText>, "extra2", 3},
        {of<VideoStreamFromText>, "Extra", 0},
        {of<VideoStreamFromText>, "", 0},
        {of<DeviceVendorFromText>, "ONVIF", 22},
        {of<DeviceVendorFromText>, "Vireo-Reg", 100},
        {of<DeviceVendorFromText>, "nobody", 0},
        {of<ChannelStateFromText>, "offline", 16},
        {of<ChannelStateFromText>, "ChannelNotAdd", 1001},
        {of<ChannelStateFromText>, "Online", -1},
        {of<SensorTypeFromText>, "DoorMagnetism", 0},
        {of<SensorTypeFromText>, "DURESS", 65},
        {of<SensorTypeFromText>, "", -1},
        {of<SensorUnitFromText>, "M/S", 2},
        {of<SensorUnitFromText>, "Kelvin", -1},
        {of<DiskTypeFromText>, "ReadWriteMany", 0x1001},
        {of<DiskTypeFromText>, "ReadOnly", 0x1002},
        {of<DiskTypeFromText>, "ReadOnlyToo", 0},
        {of<DiskTypeFromText>, "nasftp-1", 0x1006},
        {of<DiskTypeFromText>, "NASFTP", 0},
        {of<DiskTypeFromText>, "NASCloud-x", 0x100A},
        {of<DiagnosisResultTypeFromText>, "tour", 0},
        {of<DiagnosisResultTypeFromText>, "Real", 1},
        {of<DiagnosisResultTypeFromText>, "", 2},
        {of<DiagnosisFailedCauseFromText>, "OffLine", 11},
        {of<DiagnosisFailedCauseFromText>, "NotSD", 13},
        {of<DiagnosisFailedCauseFromText>, "Rain", 12},
        {of<IsSuccessedText>, "SUCCESSED", true},
        {of<IsSuccessedText>, "Success", false},
    };
    for (const Case& c : cases) EXPECT_EQ(c.lookup(c.word), c.code) << c.word;
}

TEST(Words, OfCodes) {
    const std::pair<std::uint32_t, std::string_view> resolutions[] = {
        {2, "BCIF"},  {5, "640x480"},   {14, "1600x1200"}, {17, "720"},      {19, "1280x960"},
        {27, "5_1M"}, {38, "Original"}, {50, "160x120"},   {255, "Original"}};
    for (const auto& [code, name] : resolutions) EXPECT_EQ(ResolutionToText(code), name) << code;
    EXPECT_EQ(DeviceVendorToText(0), "Private");
    EXPECT_EQ(DeviceVendorToText(55), "");
    EXPECT_EQ(DeviceVendorToText(100), "Vireo-Reg");
    EXPECT_EQ(VideoStreamToText(9), "None");
    EXPECT_EQ(VideoStreamToText(10), "");
}

} // namespace
