#include "protocol/request/split_layout.h"

#include "protocol/convert/members.h"

namespace devcodec {

namespace {

constexpr std::string_view displayTypes[] = {"", "General", "PIP", "Custom"};

// The modes up to the first null.
template <std::size_t N>
void readModes(json::Value words, std::int32_t (&modes)[N], std::int32_t& count) {
    count = words.isArray() ? words.size(N) : 0;
    for (int i = 0; i < count && words[i].present(); ++i) modes[i] = SplitModeFromText(words[i].str());
}

} // namespace

void CReqSplitGetCaps::read(json::Value params) {
    versions::clear(caps);
    const json::Value from = params["caps"];
    const Reader io(from);
    io.num("DisplaySources", caps.nDisplaySources);
    io.num("FreeWindowCount", caps.nFreeWindowCount);
    io.num("SupportedMonitorCollection", caps.nSupportedMonitorCollection);
    io.nums("InputChannels", caps.nInputChannels, caps.nInputChannelNum);
    readModes(from["Modes"], caps.nModes, caps.nModeNum);
    readModes(from["PIPModes"], caps.nPIPModes, caps.nPIPModeNum);
    readModes(from["BootModes"], caps.nBootModes, caps.nBootModeNum);
    for (const json::Value type : from["DisplayTypes"]) {
        if (type.str() == "General") caps.dwDisplayTypes |= 1;
        if (type.str() == "PIP") caps.dwDisplayTypes |= 2;
    }
}

void CReqSplitGetMode::read(json::Value params) {
    mode = SplitModeFromText(params["mode"].str());
    group = params["group"];
    const std::uint32_t type = TextToEnum(params["displayType"], displayTypes);
    displayType = type ? static_cast<std::int32_t>(type) : SPLIT_DISPLAY_GENERAL;
}

void CReqSplitSetMode::write(json::Builder params) const {
    params["mode"].text(SplitModeToText(mode));
    params["group"] = group;
    if (displayType == SPLIT_DISPLAY_PIP || displayType == SPLIT_DISPLAY_CUSTOM)
        params["displayType"] = wordOf(displayType, displayTypes);
}

void CReqSplitOpenWindows::write(json::Builder params) const {
    params["directable"] = directable;
    for (std::size_t i = 0; i < rects.size(); ++i) PacketIntArray4(params["rects"][i], rects[i]);
}

void CReqSplitOpenWindows::read(json::Value params) {
    windows.clear();
    for (const json::Value from : params["windows"]) {
        SplitOpenedWindow& window = windows.emplace_back();
        versions::clear(window);
        window.nWindow = from["window"];
        window.nZorder = from["zorder"];
        from["ControlID"].text(window.szControlID);
    }
}

void CReqSplitSetTopWindow::read(json::Value params) {
    zorders.clear();
    for (const json::Value from : params["zorders"])
        zorders.push_back({sizeof(SplitWindowZorder), from["window"], from["zorder"]});
}

} // namespace devcodec
