/* The screen of a device itself.
 *
 *   "TSPoint"          TSPointConfig
 *   "FreeCombination"  FreeCombinationConfig, one a channel */
#ifndef DEVCODEC_CONFIG_LOCAL_DISPLAY_H
#define DEVCODEC_CONFIG_LOCAL_DISPLAY_H

#include <devcodec/common.h>

/* Three points of a touch screen, {x, y}, as they are shown and as they are touched. */
typedef struct TSPointConfig {
    uint32_t Display[3][2];
    uint32_t Screen[3][2];
} TSPointConfig;
DEVCODEC_LAYOUT(TSPointConfig, 48, Screen, 24);

/* The windows that may be shown together in each mode of a split screen. All arrays are yours, and so are
 * their capacities: reading fills as much as they hold. */
typedef struct FreeCombinationItem {
    int32_t WindowCapacity;
    int32_t WindowNum;
    int32_t* Windows;
} FreeCombinationItem;
DEVCODEC_LAYOUT(FreeCombinationItem, 16, Windows, 8);

typedef struct FreeCombinationMode {
    uint32_t SplitMode; /* as in request/split.h: 9 for nine windows */
    int32_t CombinationCapacity;
    int32_t CombinationNum;
    uint8_t byGap1[4];
    FreeCombinationItem* Combinations;
} FreeCombinationMode;
DEVCODEC_LAYOUT(FreeCombinationMode, 24, Combinations, 16);

typedef struct FreeCombinationConfig {
    uint32_t ModeCapacity;
    int32_t ModeNum;
    FreeCombinationMode* Modes;
} FreeCombinationConfig;
DEVCODEC_LAYOUT(FreeCombinationConfig, 16, Modes, 8);

#endif
