// The field lists of the configuration records that exist in several versions (see utils/versions.h).
#pragma once

#include "utils/versions.h"

namespace devcodec::versions {

// A list that only others embed stands before them.
// clang-format off

inline constexpr Field intArray2Sized[] = {2 * u32};   // a point or a size
inline constexpr Field intArray4Sized[] = {4 * u32};   // a colour or a rectangle
inline constexpr Field timeSectionEx[] = {7 * u32};

// Alarm linkage, and the alarms that carry it

inline constexpr Field eventHandlerPtzLink[] = {5 * u32};
inline constexpr Field eventHandlerTitle[] = {
    text(64), 2 * record(intArray2Sized), 2 * record(intArray4Sized),
};
inline constexpr Field eventHandlerMonitorTour[] = {2 * u32, array(1024, u32), u32};
inline constexpr Field eventHandler[] = {
    array(42, record(timeSectionEx)),
    u32, array(1024, u32),       // recording
    3 * u32, array(1024, u32),   // alarm outputs
    3 * u32, array(1024, u32),   // extension alarm outputs
    2 * u32, array(1024, record(eventHandlerPtzLink)),
    u32, array(1024, u32),       // snapshots
    6 * u32, array(32, record(eventHandlerTitle)),
    12 * u32, array(32, record(eventHandlerTitle)),
    2 * u32, array(128, record(eventHandlerMonitorTour)),
    u32, array(64, text(32)), u32, array(1024, u8),
};
inline constexpr Field fanSpeedAlarm[] = {u32, text(128), 2 * u32, record(eventHandler)};
inline constexpr Field temperatureAlarm[] = {u32, text(128), 2 * u32, record(eventHandler), u32};
inline constexpr Field remoteEvent[] = {u32, 2 * text(64), 3 * u32, record(eventHandler)};

// Devices

inline constexpr Field remoteChannel[] = {u32, text(64), u32};
inline constexpr Field dstTime[] = {6 * u32};
inline constexpr Field locales[] = {text(32), u32, 2 * record(dstTime), u32, u8};
inline constexpr Field language[] = {u32};
inline constexpr Field accessFilter[] = {
    3 * u32, array(1024, text(96)), u32, array(1024, text(96)), 2 * array(1024, u32),
};
inline constexpr Field autoMaintain[] = {11 * u32};
inline constexpr Field masterSlaveCollect[] = {u32};
inline constexpr Field masterSlaveTrackerGlobal[] = {14 * u32, 2 * array(2049, u32), 2 * u32};
inline constexpr Field masterSlaveTrackerCaps[] = {6 * u8, 2 * array(2049, u32)};

// Media

inline constexpr Field channelTitle[] = {u32, text(256)};
inline constexpr Field recordMode[] = {3 * u32};
inline constexpr Field recordSource[] = {u32, text(64), 4 * u32};
inline constexpr Field recordBackupRestore[] = {u32, own(u64), own(u32), u32};
inline constexpr Field videoOut[] = {15 * u32};
inline constexpr Field videoOutputComposite[] = {2 * text(64), u32, record(intArray4Sized)};
inline constexpr Field videoColorSection[] = {record(timeSectionEx), 7 * u32};
inline constexpr Field videoColor[] = {u32, array(24, record(videoColorSection))};

inline constexpr Field displaySourceWindow[] = {2 * u32, text(64), 5 * u32};
inline constexpr Field displaySource[] = {u32, array(128, record(displaySourceWindow))};
inline constexpr Field monitorCollection[] = {own(u64), own(u32), u32};
inline constexpr Field monitorCollectionItem[] = {
    u32, text(64), text(260), 2 * u32, array(64, record(displaySourceWindow)),
};
inline constexpr Field monitorTourMask[] = {2 * u32, array(64, u32)};
inline constexpr Field monitorTour[] = {
    3 * u32, array(32, record(monitorTourMask)), u32, array(64, text(64)),
};

inline constexpr Field monitorWallOutput[] = {
    text(64), u32, text(64), u32, text(40), array(66, u32), 2 * u32,
};
inline constexpr Field monitorWallBlock[] = {
    2 * u32, record(intArray4Sized), u32, array(128, record(monitorWallOutput)),
    array(7 * 6 * 7, u32),   // the power schedule
    2 * text(64), text(32), u32,
};
inline constexpr Field monitorWall[] = {
    text(64), 3 * u32, array(128, record(monitorWallBlock)), u32, text(256), u32,
};

inline constexpr Field widgetTitle[] = {5 * u32, 3 * record(intArray4Sized), u32};
inline constexpr Field widgetTimeTitle[] = {5 * u32, 3 * record(intArray4Sized), 2 * u32};
inline constexpr Field widgetCustomTitle[] = {
    5 * u32, 3 * record(intArray4Sized), text(1024), u32, text(32), 2 * u32,
};
inline constexpr Field widgetSensorText[] = {u32, 2 * text(32), text(256)};
inline constexpr Field widgetSensor[] = {
    2 * u32, record(intArray4Sized), u32, array(4, record(widgetSensorText)),
};
inline constexpr Field videoWidget[] = {
    record(widgetTitle), record(widgetTimeTitle),
    u32, array(16, record(widgetTitle)),
    u32, array(8, record(widgetCustomTitle)),
    u32, array(2, record(widgetSensor)),
    u64, 7 * u32, 2 * record(widgetTitle), text(256),
};

// Storage

inline constexpr Field raid[] = {text(64), 2 * u32, array(32, text(260))};
inline constexpr Field metaDataServer[] = {u32, text(256), u32, 2 * text(64), text(32)};
inline constexpr Field storageGroupChannel[] = {u32, text(32)};
inline constexpr Field storageGroup[] = {
    text(64), text(128), 2 * u32, 2 * text(260), array(1024, record(storageGroupChannel)),
    u32, text(64), array(16, text(64)), u32,
};

// Video analysis

inline constexpr Field trackSingleScene[] = {2 * u32};
inline constexpr Field trackTourPoint[] = {2 * u32};
inline constexpr Field trackMultiScene[] = {2 * u32, array(10, record(trackTourPoint)), u32};
inline constexpr Field trackFullScene[] = {3 * u32};
inline constexpr Field trackPositionLimit[] = {6 * u32};
inline constexpr Field trackSceneItem[] = {u32, text(128), u32, u64, record(trackPositionLimit), 2 * u32};
inline constexpr Field intelliTrackScene[] = {
    2 * u32, u64, text(128), record(trackSingleScene), record(trackMultiScene), record(trackFullScene),
    u32, array(10, record(trackSceneItem)),
    u64, 2 * u32,
};

// No configuration carries this one

inline constexpr Field threeArraysItem[] = {17 * u32};
inline constexpr Field threeArrays[] = {3 * array(3, record(threeArraysItem))};

// The sizes that applications were compiled with.
static_assert(sizeOf(intArray2Sized) == 12);
static_assert(sizeOf(intArray4Sized) == 20);
static_assert(sizeOf(timeSectionEx) == 32);
static_assert(sizeOf(eventHandlerPtzLink) == 24);
static_assert(sizeOf(eventHandlerTitle) == 132);
static_assert(sizeOf(eventHandlerMonitorTour) == 4112);
static_assert(sizeOf(eventHandler) == 580292);
static_assert(sizeOf(fanSpeedAlarm) == 580436);
static_assert(sizeOf(temperatureAlarm) == 580440);
static_assert(sizeOf(remoteEvent) == 580440);
static_assert(sizeOf(remoteChannel) == 76);
static_assert(sizeOf(dstTime) == 28);
static_assert(sizeOf(locales) == 104);
static_assert(sizeOf(language) == 8);
static_assert(sizeOf(accessFilter) == 204820);
static_assert(sizeOf(autoMaintain) == 48);
static_assert(sizeOf(masterSlaveCollect) == 8);
static_assert(sizeOf(masterSlaveTrackerGlobal) == 16460);
static_assert(sizeOf(masterSlaveTrackerCaps) == 16404);
static_assert(sizeOf(channelTitle) == 264);
static_assert(sizeOf(recordMode) == 16);
static_assert(sizeOf(recordSource) == 88);
static_assert(sizeOf(recordBackupRestore) == 24);
static_assert(sizeOf(videoOut) == 64);
static_assert(sizeOf(videoOutputComposite) == 156);
static_assert(sizeOf(videoColorSection) == 64);
static_assert(sizeOf(videoColor) == 1544);
static_assert(sizeOf(displaySourceWindow) == 96);
static_assert(sizeOf(displaySource) == 12296);
static_assert(sizeOf(monitorCollection) == 24);
static_assert(sizeOf(monitorCollectionItem) == 6484);
static_assert(sizeOf(monitorTourMask) == 268);
static_assert(sizeOf(monitorTour) == 12692);
static_assert(sizeOf(monitorWallOutput) == 452);
static_assert(sizeOf(monitorWallBlock) == 59232);
static_assert(sizeOf(monitorWall) == 7582040);
static_assert(sizeOf(widgetTitle) == 88);
static_assert(sizeOf(widgetTimeTitle) == 92);
static_assert(sizeOf(widgetCustomTitle) == 1152);
static_assert(sizeOf(widgetSensorText) == 328);
static_assert(sizeOf(widgetSensor) == 1348);
static_assert(sizeOf(videoWidget) == 13992);
static_assert(sizeOf(raid) == 8396);
static_assert(sizeOf(metaDataServer) == 428);
static_assert(sizeOf(storageGroupChannel) == 40);
static_assert(sizeOf(storageGroup) == 42780);
static_assert(sizeOf(trackSingleScene) == 12);
static_assert(sizeOf(trackTourPoint) == 12);
static_assert(sizeOf(trackMultiScene) == 136);
static_assert(sizeOf(trackFullScene) == 16);
static_assert(sizeOf(trackPositionLimit) == 28);
static_assert(sizeOf(trackSceneItem) == 192);
static_assert(sizeOf(intelliTrackScene) == 2256);
static_assert(sizeOf(threeArraysItem) == 72);
static_assert(sizeOf(threeArrays) == 652);

// clang-format on

} // namespace devcodec::versions
