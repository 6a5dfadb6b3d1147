#include "support.h"

#include <devcodec/config/location.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

const std::string mast =
    R"({"ID": 7, "Name": "Mast ä", "Enable": true, "Longitude": 3000000000, "Latitude": 8,
    "Altitude": 9.1, "CalibrateInfo": [
        [{"Height": 1, "Width": 2, "Position": [0.5, -1.5, 2.5], "Location": [4000000000, 5], "HFOV": 6, "VFOV": 7},
         {"Height": 8, "Width": 9, "Position": [0.25, 0.0, 1.0], "Location": [10, 11], "HFOV": 12, "VFOV": 13}]]})";

TEST(Locations, ComeBackAsTheyWereSent) {
    expectRoundTrips("DevLocation",
                     {R"([{"Enable": true, "Longitude": 3000000000, "Latitude": 130000000, "Altitude": -12.3,
                           "SurfaceHeight": 1.5},
                          {"Enable": false, "Longitude": 1, "Latitude": 2, "Altitude": 3.5, "SurfaceHeight": 4.5}])"},
                     usedRecords<DevLocationConfig>(2));
    const std::string lenses =
        R"({"VisualMaxHFOV": 60, "VisualMaxVFOV": 34, "ThermoMaxHFOV": 3000000000, "ThermoMaxVFOV": 18)";
    const std::string table = lenses + R"(, "Info": [)" + mast + ", " + mast + "]}";
    expectRoundTrips<LocationCalibrateConfig>("LocationCalibrate", {table, lenses + "}"});

    const auto config = parse<LocationCalibrateConfig>("LocationCalibrate", table);
    EXPECT_THAT((std::array{config->VisualMaxHFOV, config->VisualMaxVFOV, config->ThermoMaxVFOV}),
                ElementsAre(60, 34, 18));
    ASSERT_EQ(config->InfoNum, 2);
    const LocationCalibrateInfo& place = config->Info[1];
    EXPECT_EQ(place.Altitude, 9.1);
    ASSERT_EQ(place.CalibrateInfoNum, 1);
    const CalibratePoint& point = place.CalibrateInfo[0][1];
    EXPECT_THAT((std::array{point.Height, point.Width, point.Location[1], point.HFOV, point.VFOV}),
                ElementsAre(8, 9, 11, 12, 13));
    EXPECT_THAT(point.Position, ElementsAre(0.25F, 0.0F, 1.0F));
}

} // namespace
