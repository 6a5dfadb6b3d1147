/* Small records that configurations, events, rules and replies share.
 *
 * Flags are 32-bit numbers, 0 or 1. Texts end with a NUL and are in the local code page.
 *
 * Points and boxes in a picture usually run from 0 to 8191 in both directions, from its upper left corner,
 * whatever its size in pixels. The days of a schedule stand in the device's order. */
#ifndef DEVCODEC_COMMON_H
#define DEVCODEC_COMMON_H

#include <devcodec/layout.h>

#pragma pack(push, 4)

typedef struct Point {
    int16_t nx;
    int16_t ny;
} Point;
DEVCODEC_LAYOUT(Point, 4, ny, 2);

/* A point in configurations and rules. */
typedef struct IntPoint {
    int32_t nx;
    int32_t ny;
} IntPoint;
DEVCODEC_LAYOUT(IntPoint, 8, ny, 4);

typedef struct Rect {
    int32_t left;
    int32_t top;
    int32_t right;
    int32_t bottom;
} Rect;
DEVCODEC_LAYOUT(Rect, 16, bottom, 12);

typedef struct ShortRect {
    uint16_t left;
    uint16_t top;
    uint16_t right;
    uint16_t bottom;
} ShortRect;
DEVCODEC_LAYOUT(ShortRect, 8, bottom, 6);

/* Two numbers, such as a point or a size, behind their own size, which you set before reading. */
typedef struct IntArray2Sized {
    uint32_t dwSize;
    int32_t values[2];
} IntArray2Sized;
DEVCODEC_LAYOUT(IntArray2Sized, 12, values, 4);

/* Four numbers, such as a rectangle or a colour, behind their own size, which you set before reading. */
typedef struct IntArray4Sized {
    uint32_t dwSize;
    int32_t values[4];
} IntArray4Sized;
DEVCODEC_LAYOUT(IntArray4Sized, 20, values, 4);

typedef struct DateTime {
    uint32_t year; /* the whole year, such as 2026 */
    uint32_t month;
    uint32_t day;
    uint32_t hour;
    uint32_t minute;
    uint32_t second;
} DateTime;
DEVCODEC_LAYOUT(DateTime, 24, second, 20);

typedef struct DateTimeUtc {
    uint32_t year;
    uint32_t month;
    uint32_t day;
    uint32_t hour;
    uint32_t minute;
    uint32_t second;
    uint32_t millisecond;
    uint32_t utc; /* seconds since 1970 */
    uint32_t reserved;
} DateTimeUtc;
DEVCODEC_LAYOUT(DateTimeUtc, 36, reserved, 32);

typedef struct DateTimeUtc64 {
    uint32_t year;
    uint32_t month;
    uint32_t day;
    uint32_t hour;
    uint32_t minute;
    uint32_t second;
    uint32_t millisecond;
    uint32_t reserved;
    int64_t utc; /* seconds since 1970 */
} DateTimeUtc64;
DEVCODEC_LAYOUT(DateTimeUtc64, 40, utc, 32);

/* A time behind its own size. Set dwSize where you set a time: without it none is written. */
typedef struct TimeRecord {
    uint32_t dwSize;
    int32_t nYear;
    int32_t nMonth;
    int32_t nDay;
    int32_t nHour;
    int32_t nMinute;
    int32_t nSecond;
} TimeRecord;
DEVCODEC_LAYOUT(TimeRecord, 28, nSecond, 24);

/* A span of time that a rule is limited to. */
typedef struct AbsoluteTime {
    DateTime stuStartTime;
    DateTime stuStopTime;
    int32_t bEnable;
    uint8_t byReserved[28];
} AbsoluteTime;
DEVCODEC_LAYOUT(AbsoluteTime, 80, bEnable, 48);

/* One span of a day. enable is a flag, or a mask of record or alarm kinds where a configuration says so. */
typedef struct TimeSection {
    int32_t enable;
    int32_t beginHour;
    int32_t beginMinute;
    int32_t beginSecond;
    int32_t endHour;
    int32_t endMinute;
    int32_t endSecond;
} TimeSection;
DEVCODEC_LAYOUT(TimeSection, 28, endSecond, 24);

typedef struct TimeSectionEx {
    uint32_t dwSize;
    TimeSection stuSection;
} TimeSectionEx;
DEVCODEC_LAYOUT(TimeSectionEx, 32, stuSection, 4);

typedef struct WeekSchedule {
    int32_t bEightRows;         /* the eighth row is in use as well */
    TimeSection sections[8][6]; /* a row for each day */
} WeekSchedule;
DEVCODEC_LAYOUT(WeekSchedule, 1348, sections, 4);

/* What a device can set a value to. */
typedef struct FloatRange {
    float fMax;
    float fMin;
    int32_t abStep; /* fStep was given */
    float fStep;
    int32_t abDefault; /* fDefault was given */
    float fDefault;
    uint8_t byReserved[16];
} FloatRange;
DEVCODEC_LAYOUT(FloatRange, 40, fDefault, 20);

/* The periods between two flat-field corrections that a thermal camera takes. */
typedef struct FFCPeriodCaps {
    int32_t nMaxN;
    int32_t nMaxP;
    int32_t nMin;
    int32_t nStep;
    uint8_t byReserved[16];
} FFCPeriodCaps;
DEVCODEC_LAYOUT(FFCPeriodCaps, 32, nStep, 12);

/* A serial line, as positions in lists. */
typedef struct CommAttribute {
    uint8_t byDataBit;  /* 5, 6, 7, 8 */
    uint8_t byStopBit;  /* "1", "1.5", "2" */
    uint8_t byParity;   /* "None", "Odd", "Even", "Mark", "Space" */
    uint8_t byBaudRate; /* 300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200 */
} CommAttribute;
DEVCODEC_LAYOUT(CommAttribute, 4, byBaudRate, 3);

#pragma pack(pop)

#endif
