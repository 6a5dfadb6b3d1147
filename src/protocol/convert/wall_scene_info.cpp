#include "protocol/convert/wall_scene_info.h"

#include "protocol/convert/plain_array.h"

namespace devcodec {

namespace {

constexpr std::string_view typeNames[] = {"", "Video", "Additional"};
constexpr std::int32_t placed = 2; // the coordinates in which outputs have places

constexpr auto output = [](const auto& copy, auto& info, auto& record) {
    copy(info.szDevice, record.szDevice);
    copy(info.nChannel, record.nChannel);
    copy(info.szName, record.szName);
    copy(info.bVirtual, record.bVirtual);
    copy(info.szAddress, record.szAddress);
    copy(info.nWidth, record.stuMode.nWidth);
    copy(info.nHeight, record.stuMode.nHeight);
    copy(info.nPosX, record.nPosX);
    copy(info.nPosY, record.nPosY);
};

constexpr auto block = [](const auto& copy, auto& info, auto& record) {
    copy(info.szName, record.szName);
    copy(info.szCompositeID, record.szCompositeID);
    copy(info.szControlID, record.szControlID);
    copy(info.szBlockType, record.szBlockType);
    copy(info.nLine, record.nLine);
    copy(info.nColumn, record.nColumn);
    copy(info.stuRect, record.stuRect);
    copy(info.nDelay, record.nDelay);
};

constexpr auto wall = [](const auto& copy, auto& info, auto& record) {
    copy(info.szName, record.szName);
    copy(info.szDesc, record.szDesc);
    copy(info.nGridLine, record.nGridLine);
    copy(info.nGridColumn, record.nGridColumn);
};

void outputToOld(const WallOutputRecord& record, BlockVideoOutputInfo& info) {
    output(toPlain, info, record);
}
WallOutputRecord outputFromOld(const BlockVideoOutputInfo& info) {
    WallOutputRecord record;
    output(fromPlain, info, record);
    return record;
}

void blockToOld(const WallBlockRecord& record, MonitorWallBlockInfo& info) {
    block(toPlain, info, record);
    info.bPowerSchedule = record.stuPowerSchedule.has_value();
    if (record.stuPowerSchedule)
        std::memcpy(info.stuPowerSchedule, record.stuPowerSchedule->stuSchedule,
                    sizeof info.stuPowerSchedule);
    info.nRetOutputs = toArray(record.outputs, info.pstuOutputs, info.nMaxOutputs, outputToOld);
}
WallBlockRecord blockFromOld(const MonitorWallBlockInfo& info) {
    WallBlockRecord record;
    block(fromPlain, info, record);
    if (info.bPowerSchedule) {
        PowerSchedule& schedule = record.stuPowerSchedule.emplace();
        schedule.dwSize = sizeof schedule;
        std::memcpy(schedule.stuSchedule, info.stuPowerSchedule, sizeof schedule.stuSchedule);
    }
    fromArray(info.pstuOutputs, info.nRetOutputs, record.outputs, outputFromOld);
    return record;
}

void screenToOld(const WallScreenRecord& record, CompositeSceneInfo& info) {
    const ScreenBackground background = record.background.value_or(ScreenBackground{});
    ConvertWindowSceneToOld(record.scene, info.stuScene);
    toPlain(info.stuScene.szName, record.name);
    toPlain(info.bBackground, background.bEnable);
    toPlain(info.szBackground, background.szName);
    info.nRetTitles = toArray(record.titles, info.pstuTitles, info.nMaxTitles, ConvertWindowTitleToOld);
}
WallScreenRecord screenFromOld(const CompositeSceneInfo& info) {
    WallScreenRecord record;
    record.scene = ConvertWindowSceneFromOld(info.stuScene);
    fromPlain(info.stuScene.szName, record.name);
    if (info.bBackground || info.szBackground[0]) {
        ScreenBackground& background = record.background.emplace();
        fromPlain(info.bBackground, background.bEnable);
        fromPlain(info.szBackground, background.szName);
    }
    fromArray(info.pstuTitles, info.nRetTitles, record.titles, ConvertWindowTitleFromOld);
    return record;
}

} // namespace

void ConvertWallToOld(const WallRecord& record, MonitorWallInfo& info) {
    wall(toPlain, info, record);
    info.bDisable = !record.bEnable.value_or(true);
    info.emCoordinateType =
        static_cast<std::int32_t>(static_cast<std::uint32_t>(record.nCoordinateType.value_or(-1)) + 1);
    info.nRetBlocks = toArray(record.blocks, info.pstuBlocks, info.nMaxBlocks, blockToOld);
}

WallRecord ConvertWallFromOld(const MonitorWallInfo& info) {
    WallRecord record;
    wall(fromPlain, info, record);
    record.bEnable = info.bDisable == 0;
    if (info.emCoordinateType != 0)
        record.nCoordinateType =
            static_cast<std::int32_t>(static_cast<std::uint32_t>(info.emCoordinateType) - 1);
    fromArray(info.pstuBlocks, info.nRetBlocks, record.blocks, blockFromOld);
    if (info.emCoordinateType != placed)
        for (WallBlockRecord& block : record.blocks)
            for (WallOutputRecord& output : block.outputs) output.nPosX = output.nPosY = std::nullopt;
    return record;
}

void ConvertWallSceneToOld(const WallScene& record, MonitorWallScene& info) {
    info.bWall = record.wall.has_value();
    ConvertWallToOld(record.wall.value_or(WallRecord{}), info.stuWall);
    toPlain.word(info.emType, record.szType, typeNames);
    info.nRetScreens = toArray(record.screens, info.pstuScreens, info.nMaxScreens, screenToOld);
}

WallScene ConvertWallSceneFromOld(const MonitorWallScene& info) {
    WallScene record;
    if (info.bWall) record.wall = ConvertWallFromOld(info.stuWall);
    if (info.emType != 0) fromPlain.word(info.emType, record.szType, typeNames);
    fromArray(info.pstuScreens, info.nRetScreens, record.screens, screenFromOld);
    return record;
}

} // namespace devcodec
