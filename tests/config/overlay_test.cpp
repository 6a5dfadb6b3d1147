#include "support.h"

#include <devcodec/config/overlay.h>

using namespace devcodec::test;
using testing::ElementsAre;

namespace {

TEST(Overlays, ComeBackAsTheyWereSent) {
    expectRoundTrips("VideoWidget2",
                     {R"([{"OSDLineSpacing": -3}, {"OSDLineSpacing": 4}])", R"({"OSDLineSpacing": 5})"},
                     usedRecords<VideoWidget2Config>(2));
    expectRoundTrips<VideoMosaicConfig>(
        "VideoMosaic", {R"({"Enable": true, "Mosaic": 24, "Regions": [[1, 2, 3, 4], [5, 6, 7, 8]]})",
                        R"({"Enable": true, "Mosaic": 8})"});
    expectRoundTrips<AtmosphereOSDConfig>("AtmosphereOSD", {R"({"EncodeBlend": 1, "Mask": 3000000000})"});

    for (const int align : {0, 1, 16, 17, 2, 32, 64, 128, 256})
        expectRoundTrips<VideoWidgetNumberStatConfig>(
            "VideoWidgetNumberStat",
            {R"({"EncodeBlend": true, "FrontColor": [1, 2, 3, 4], "BackColor": [5, 6, 7, 8],
                 "Rect": [9, 10, 8000, 8191], "ShowEnterNum": true, "ShowExitNum": false, "TextAlign": )" +
             std::to_string(align) + "}"});
    const auto stat = parse<VideoWidgetNumberStatConfig>(
        "VideoWidgetNumberStat", R"({"TextAlign": 17, "FrontColor": [1, 2, 3, 4], "Rect": [1]})");
    EXPECT_EQ(stat->TextAlign, 4);
    EXPECT_THAT(stat->FrontColor.values, ElementsAre(1, 2, 3, 4));
    EXPECT_EQ(stat->Rect.dwSize, 20U);
    stat->TextAlign = 10;
    EXPECT_EQ(pack("VideoWidgetNumberStat", stat.get()).find("TextAlign"), std::string::npos);
}

const std::string polygon = R"({"Enable": true, "Postion": [0.5, -0.25, 8.5], "ShapeType": "Polygon",
    "Rect": [1, 2, 3, 4], "Polygon": [[5, 6], [7, -8]], "Color": [11, 12, 13, 14], "Mosaic": 24})";
const std::string rectangle = R"({"Enable": false, "Postion": [1.5, 2.5, 3.5], "ShapeType": "Rect",
    "Rect": [21, 22, 23, 24], "Polygon": null, "Color": [25, 26, 27, 28], "Mosaic": 0})";

TEST(PrivacyMasks, ComeBackAsTheyWereSent) {
    const std::string both = "[" + polygon + ", " + rectangle + "]";
    expectRoundTrips("PrivacyMasking",
                     {both, "[" + both + ", [" + polygon + "]]", "[" + rectangle + "]", "[[], []]", "[]"},
                     usedRecords<PrivacyMaskingConfig>(2));
    const auto masks = parse<PrivacyMaskingConfig>("PrivacyMasking", both);
    EXPECT_EQ(masks->MaskNum, 2);
    const PrivacyMaskEntry& mask = masks->Masks[0];
    EXPECT_THAT((std::array{mask.Enable, mask.ShapeType, mask.PolygonNum, mask.Polygon[1].ny, mask.Mosaic}),
                ElementsAre(1, 2, 2, -8, 4));
    EXPECT_THAT(mask.Position, ElementsAre(0.5F, -0.25F, 8.5F));
    EXPECT_THAT(mask.Color.values, ElementsAre(11, 12, 13, 14));
}

// Without them, writing the masks back would show what is private.
TEST(PrivacyMasks, AreReadAsFarAsThereIsRoom) {
    std::string many = polygon;
    for (int i = 0; i < 64; ++i) many += ", " + rectangle;
    const auto masks = parse<PrivacyMaskingConfig>("PrivacyMasking", "[" + many + "]");
    EXPECT_EQ(masks->MaskNum, 64);
    EXPECT_EQ(masks->Masks[0].ShapeType, 2);
    EXPECT_EQ(masks->Masks[63].Rect[0], 21);
}

TEST(Overlays, ShowFaultsInTheColoursThatTheCallerHasRoomFor) {
    const auto table = [](const std::string& more) {
        return R"({"EncodeBlend": 1, "PreviewBlend": 0, "DisplayTime": 13, "NetAbort": 1, "IPConflict": 0,
                   "VoltageStatus": 1, "OutputCurrentStatus": 0, "SDHotPlug": 1, "SDLowSpace": 0, "SDFailure": 1,
                   "Destroy": 1, "FrontColor": [5, 6, 7, 8], "Rect": [9, 10, 11, 12])" +
               more + "}";
    };
    auto records = usedRecords<OSDSysAbnormalConfig>();
    OSDSysAbnormalConfig& r = records[0];
    r.FrontColor.dwSize = r.Rect.dwSize = 20;
    r.BackColor = {0, {7, 7, 7, 7}};
    std::uint32_t returned = 0;
    const auto read = [&](const std::string& text) {
        EXPECT_EQ(CLIENT_ParseData("OSDSysAbnormal", reply(text).c_str(), &r, sizeof r, &returned), 1);
        return normal(pack("OSDSysAbnormal", &r));
    };
    const std::string red = R"(, "BackColor": [1, 2, 3, 4])";
    EXPECT_EQ(read(table(red)), normal(table("")));
    EXPECT_THAT(r.BackColor.values, ElementsAre(7, 7, 7, 7));
    EXPECT_THAT(
        (std::array{r.EncodeBlend, r.PreviewBlend, r.DisplayTime, r.NetAbort, r.IPConflict, r.VoltageStatus,
                    r.OutputCurrentStatus, r.SDHotPlug, r.SDLowSpace, r.SDFailure, r.Destroy}),
        ElementsAre(1, 0, 13, 1, 0, 1, 0, 1, 0, 1, 1));
    r.BackColor.dwSize = 20;
    EXPECT_EQ(read(table(red)), normal(table(red)));
    EXPECT_EQ(read(table("")), normal(table(R"(, "BackColor": [0, 0, 0, 0])")))
        << "a colour of another device";
}

} // namespace
