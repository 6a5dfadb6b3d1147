#include "support.h"

#include <devcodec/config/video_widget.h>

using namespace devcodec::test;

namespace {

TEST(VideoWidget, ComesBackAsItWasSent) {
    const std::string widget = R"("EncodeBlend": true, "EncodeBlendExtra1": false, "EncodeBlendExtra2": true,
        "EncodeBlendExtra3": false, "EncodeBlendSnapshot": true, "PreviewBlend": true,
        "FrontColor": [1, 2, 3, 4], "BackColor": [5, 6, 7, 8], "Rect": [9, 10, 11, 12])";
    const std::string table =
        "{\"GPSTitle\": {" + widget + "}, \"CarNoTitle\": {" + widget +
        "}, \"ChannelTitle\": {\"ChannelName\": \"c\", " + widget +
        "}, \"TimeTitle\": {\"ShowWeek\": true, " + widget + "}, \"Covers\": [{" + widget +
        "}], \"CustomTitle\": [{\"Text\": \"t\", \"TitleType\": \"y\", \"TextAlign\": 16, "
        "\"Update\": true, " +
        widget + R"(}], "SensorInfo": [{"PreviewBlend": true, "EncodeBlend": true,
        "Rect": [1, 2, 3, 4], "Description": [{"ID": 1, "DevID": "d", "PointID": "p", "Text": "x"}]}],
        "FontSizeScale": 1.5, "FontSize": 1, "FontSizeExtra1": 2, "FontSizeExtra2": 3, "FontSizeExtra3": 4,
        "FontSizeSnapshot": 5, "FontSizeMergeSnapshot": 6, "FontSolutionSnapshot": "simkai"})";
    auto widgets = record<CFG_VIDEO_WIDGET_INFO>();
    widgets->dwSize = sizeof *widgets; // sizes inside that the application forgets cost no setting
    ASSERT_EQ(CLIENT_ParseData("VideoWidget", reply(table).c_str(), widgets.get(), sizeof *widgets, nullptr),
              1);
    EXPECT_EQ(widgets->stuCustomTitles[0].emTextAlign, 3);
    EXPECT_EQ(normal(pack("VideoWidget", widgets.get())), normal(table));

    widgets->dwSize = 0;
    char text[16];
    EXPECT_EQ(CLIENT_PacketData("VideoWidget", widgets.get(), sizeof *widgets, text, sizeof text), 0);
}

} // namespace
