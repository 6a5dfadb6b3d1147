/*
 * Checks the requests that arrange a split screen: which screen they name, what parameters they
 * send and what they keep of a reply. Modes are numbers in the requests' fields and names such as
 * "Split9" or "PIP2" in the JSON, converted in both directions. Several tests answer the same
 * request twice, because a successful reply must replace the earlier values and not mix with them.
 * The order of those answers therefore matters.
 */
#include "protocol/request/split_layout.h"
#include "requests.h"

using namespace devcodec;
using namespace devcodec::test;
using namespace testing;

namespace {

TEST(SplitLayout, RequestsNameTheirScreen) {
    CReqSplitGetCaps caps;
    // The three ways to name a screen outrank each other: compositeID replaces the channel, and an
    // object replaces both, so that params end up null.
    caps.channel = 0xFFFFFFFF;
    expectParams(caps, "split.getCaps", R"({"channel": 4294967295})");
    caps.compositeID = "Wall";
    expectParams(caps, R"({"compositeID": "Wall"})");
    caps.object = 5;
    expectSent(caps, R"({"id": 0, "method": "split.getCaps", "object": 5, "params": null, "session": 0})");

    CReqSplitSetTopWindow top; // the older methods have signed channels
    top.channel = -1;
    expectParams(top, "split.setTopWindow", R"({"channel": -1, "window": 0})");

    CReqSplitInstance instance;
    instance.channel = 3;
    answer(instance, "null");
    // The answer's result is true, which counts as object 1. The number is kept for the caller,
    // and the request still names its channel and writes no object.
    EXPECT_EQ(instance.object, 1u);
    expectSent(instance,
               R"({"id": 0, "method": "split.factory.instance", "params": {"channel": 3}, "session": 0})");
    CReqSplitInstanceByCompositeID composite;
    composite.compositeID = "Wall";
    expectParams(composite, "split.factory.instanceByCompositeID", R"({"compositeID": "Wall"})");
    expectSent(CReqSplitDestroy(),
               R"({"id": 0, "method": "split.destroy", "object": 0, "params": null, "session": 0})");
}

TEST(SplitLayout, RequestsSendTheirParameters) {
    const Rect rect = {1, 2, 3, -4};

    CReqSplitSetMode mode;
    mode.mode = 9;
    mode.group = 2;
    expectParams(mode, "split.setMode", R"({"channel": 0, "mode": "Split9", "group": 2})");
    // Picture-in-picture modes lie above 1000: 1002 is "PIP2", while 9 was "Split9". The display
    // type is written only once it is set, as its absence from the text above shows.
    mode.mode = 1002;
    mode.displayType = SPLIT_DISPLAY_PIP;
    expectParams(mode, R"({"channel": 0, "mode": "PIP2", "group": 2, "displayType": "PIP"})");

    CReqSplitGroupCount groups;
    groups.mode = 4;
    expectParams(groups, "split.getGroupCount", R"({"channel": 0, "mode": "Split4"})");

    // The window is unsigned and starts at the highest 32-bit number, so a caller who wants a
    // certain window has to set it.
    expectParams(CReqSplitGetRect(), "split.getRect", R"({"channel": 0, "window": 4294967295})");

    CReqSplitSetRect move;
    move.window = 2;
    move.rect = rect;
    move.directable = true;
    expectParams(move, "split.setRect",
                 R"({"channel": 0, "window": 2, "rect": [1, 2, 3, -4], "directable": true})");

    CReqSplitOpenWindow open;
    open.rect = rect;
    expectParams(open, "split.openWindow", R"({"channel": 0, "rect": [1, 2, 3, -4], "directable": false})");

    CReqSplitOpenWindows several;
    EXPECT_EQ(several.Serialize(), "");
    // The list must hold at least one rectangle before the request can be sent. An all-zero
    // rectangle counts as one and is written in full.
    several.rects = {rect, Rect{}};
    expectParams(several, "split.openWindows",
                 R"({"channel": 0, "rects": [[1, 2, 3, -4], [0, 0, 0, 0]], "directable": false})");

    CReqSplitCloseWindow close;
    EXPECT_EQ(close.Serialize(), "") << "no window is not every window";
    // Zero is a valid window, so it cannot double as the mark for one that was not set.
    close.window = 0;
    expectParams(close, "split.closeWindow", R"({"channel": 0, "window": 0})");

    CReqSplitDockControl dock;
    dock.window = 3;
    dock.dock = true;
    expectParams(dock, "split.dockControl", R"({"channel": 0, "window": 3, "dock": true})");

    CReqSplitConfig config;
    config.workMode = 2;
    expectParams(config, "split.config", R"({"channel": 0, "config": {"WorkMode": "Replay"}})");
    config.workMode = 3;
    expectParams(config, R"({"channel": 0, "config": {"WorkMode": ""}})");
}

TEST(SplitLayout, CapsAreRead) {
    CReqSplitGetCaps request;
    answer(request, R"({"caps": {
        "Modes": ["Split4", null, "PIP1"], "PIPModes": ["PIP1", "PIP2"], "BootModes": ["Split9"],
        "DisplaySources": 16, "FreeWindowCount": 8, "SupportedMonitorCollection": 1,
        "DisplayTypes": ["PIP", "General", "PIP", "Custom"], "InputChannels": [4, -1, 7]}})");
    // A reference, not a copy: the checks after each further reply see what the request holds by
    // then.
    const SplitCaps& caps = request.caps;
    EXPECT_EQ(caps.dwSize, sizeof caps);
    // Entries keep their places, so the null counts and becomes 0. So does "PIP1", which is no
    // mode in this list although PIPModes reads the same name as 1001.
    EXPECT_EQ(caps.nModeNum, 3);
    EXPECT_THAT(std::span(caps.nModes).first(3), ElementsAre(4, 0, 0));
    EXPECT_EQ(caps.nPIPModeNum, 2);
    EXPECT_THAT(std::span(caps.nPIPModes).first(3), ElementsAre(1001, 1002, 0));
    EXPECT_EQ(caps.nBootModeNum, 1);
    EXPECT_EQ(caps.nBootModes[0], 9);
    EXPECT_EQ(caps.nDisplaySources, 16);
    EXPECT_EQ(caps.nFreeWindowCount, 8);
    EXPECT_EQ(caps.nSupportedMonitorCollection, 1);
    // The four names fold into one number instead of a counted array.
    EXPECT_EQ(caps.dwDisplayTypes, 3u);
    EXPECT_EQ(caps.nInputChannelNum, 3);
    EXPECT_THAT(std::span(caps.nInputChannels).first(4), ElementsAre(4, -1, 7, 0));

    // An application that knows no modes beyond the first list gets what it has room for.
    SplitCaps older = {};
    // dwSize tells where the caller's structure ends, here just before nDisplaySources. That field
    // stays 0 although the span covers the whole structure and caps holds 16.
    older.dwSize = offsetof(SplitCaps, nDisplaySources);
    EXPECT_TRUE(versions::toCaller(caps, std::as_writable_bytes(std::span(&older, 1))));
    EXPECT_EQ(older.nModes[0], 4);
    EXPECT_EQ(older.nDisplaySources, 0);

    // The empty caps of a refused reply must not wipe out the three modes read before.
    EXPECT_NE(request.Deserialize(R"({"result": false, "params": {"caps": {}}})"), 0u);
    EXPECT_EQ(caps.nModeNum, 3);

    std::string modes = R"("Split1")";
    // Starts at 1 because the first name is already there, which makes 300 entries, more than
    // either array takes.
    for (int i = 1; i < 300; ++i) modes += R"(, "Split1")";
    answer(request, R"({"caps": {"Modes": [)" + modes + R"(], "InputChannels": [)" + modes + "]}}");
    // Surplus entries are dropped and the counts stop at 64 and 256, so a loop up to the count
    // stays inside the array. The PIP modes of the first reply are gone.
    EXPECT_EQ(caps.nModeNum, 64);
    EXPECT_EQ(caps.nInputChannelNum, 256);
    EXPECT_EQ(caps.nPIPModeNum, 0);
}

TEST(SplitLayout, RepliesAreRead) {
    CReqSplitGetMode mode;
    answer(mode, R"({"mode": "PIP2", "group": 3, "displayType": "PIP"})");
    EXPECT_EQ(mode.mode, 1002);
    EXPECT_EQ(mode.group, 3);
    EXPECT_EQ(mode.displayType, SPLIT_DISPLAY_PIP);
    // Neither 1002 nor PIP survives: a missing mode becomes 1, and an unknown display type becomes
    // the general one.
    answer(mode, R"({"displayType": "Cinema"})");
    EXPECT_EQ(mode.mode, 1);
    EXPECT_EQ(mode.displayType, SPLIT_DISPLAY_GENERAL);

    CReqSplitGroupCount groups;
    answer(groups, R"({"count": 4})");
    EXPECT_EQ(groups.count, 4);

    CReqSplitGetRect rect;
    answer(rect, R"({"rect": [1, 2, 3, 4]})");
    EXPECT_EQ(rect.rect.bottom, 4);
    // Three numbers make no rectangle. The reply still succeeds, but the rectangle is zeroed
    // instead of keeping the old left edge of 1.
    answer(rect, R"({"rect": [1, 2, 3]})");
    EXPECT_EQ(rect.rect.left, 0);

    CReqSplitOpenWindow open;
    answer(open, R"({"window": 5, "zorder": 6})");
    EXPECT_EQ(open.window, 5u);
    EXPECT_EQ(open.zorder, 6u);
    expectRefused(open, "{}"); // 0 is a window

    CReqSplitOpenWindows several;
    answer(several, R"({"windows": [{"window": 1, "zorder": 2, "ControlID": "left"}, {}]})");
    // The empty record is kept as well, so the results still match the requested rectangles by
    // position.
    ASSERT_EQ(several.windows.size(), 2u);
    EXPECT_EQ(several.windows[0].dwSize, sizeof(SplitOpenedWindow));
    EXPECT_EQ(several.windows[0].nWindow, 1);
    EXPECT_EQ(several.windows[0].nZorder, 2);
    EXPECT_STREQ(several.windows[0].szControlID, "left");

    CReqSplitSetTopWindow top;
    answer(top, R"({"zorders": [{"window": 1, "zorder": 2}]})");
    ASSERT_EQ(top.zorders.size(), 1u);
    EXPECT_EQ(top.zorders[0].dwWindow, 1u);
    EXPECT_EQ(top.zorders[0].dwZorder, 2u);
    // Here null params are a success without windows, unlike the reply to openWindow, which is
    // refused without its window.
    answer(top, "null");
    EXPECT_TRUE(top.zorders.empty());
}

} // namespace
