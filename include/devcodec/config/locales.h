/* The time and the language of a device.
 *
 *   "Locales"   CFG_LOCALES_INFO
 *   "Language"  CFG_LANGUAGE_INFO
 *   "NTP"       CFG_NTP_INFO
 *
 * Where there is a dwSize, set it to the size of the structure. What a device doesn't tell about "NTP" leaves
 * your record as it is. */
#ifndef DEVCODEC_CONFIG_LOCALES_H
#define DEVCODEC_CONFIG_LOCALES_H

#include <devcodec/common.h>

/* When daylight saving begins or ends. */
typedef struct CFG_DST_TIME_INFO {
    uint32_t dwSize;
    int32_t nYear;
    int32_t nMonth;
    int32_t nWeek;
    int32_t nDay;
    int32_t nHour;
    int32_t nMinute;
} CFG_DST_TIME_INFO;
DEVCODEC_LAYOUT(CFG_DST_TIME_INFO, 28, nMinute, 24);

typedef struct CFG_LOCALES_INFO {
    uint32_t dwSize;
    char szTimeFormat[32];
    int32_t bDSTEnable;
    CFG_DST_TIME_INFO stuDSTStart;
    CFG_DST_TIME_INFO stuDSTEnd;
    int32_t bWeekEnable;
    uint8_t byWorkDay;
    uint8_t byGap1[3];
} CFG_LOCALES_INFO;
DEVCODEC_LAYOUT(CFG_LOCALES_INFO, 104, byWorkDay, 100);

typedef struct CFG_LANGUAGE_INFO {
    uint32_t dwSize;
    int32_t emLanguage; /* 0 English, 1 SimpChinese, 2 TradChinese, 3 Italian, 4 Spanish, 5 Japanese, 6
                           Russian, 7 French, 8 German, 9 Portugal, 10 Turkey, 11 Poland, 12 Romanian, 13
                           Hungarian, 14 Finnish, 15 Estonian, 16 Korean, 17 Farsi, 18 Dansk, 19 Czechish, 20
                           Bulgaria, 21 Slovakian, 22 Slovenia, 23 Croatian, 24 Dutch, 25 Greek, 26 Ukrainian,
                           27 Swedish, 28 Serbian, 29 Vietnamese, 30 Lithuanian, 31 Filipino, 32 Arabic, 33
                           Catalan, 34 Latvian, 35 Thai, 36 Hebrew, 37 Bosnian, 38 Portuguese, 39 Polish, 40
                           Czech, 41 SpanishEU, 42 Norwegian, 43 Indonesian, 44 PortugalBR, 45 BritishEnglish,
                           46 TradChinese2, 47 Kazakh, 48 Bengali, 49 Gujarati, 50 Hindi, 51 Tamil,
                           52 Malayalam, 53 Telugu, 54 Kannada, 55 Marathi, 56 Malay */
} CFG_LANGUAGE_INFO;
DEVCODEC_LAYOUT(CFG_LANGUAGE_INFO, 8, emLanguage, 4);

typedef struct CFG_NTP_SERVER {
    int32_t bEnable;
    char szAddress[256];
    int32_t nPort;
} CFG_NTP_SERVER;
DEVCODEC_LAYOUT(CFG_NTP_SERVER, 264, nPort, 260);

typedef struct CFG_NTP_INFO {
    int32_t bEnable;
    char szAddress[256];
    int32_t nPort;
    int32_t nUpdatePeriod;
    uint32_t nTimeZone; /* the device's own number for a zone: take it from a device that is set to it */
    char szTimeZoneDesc[128];
    int32_t nServerNum;
    CFG_NTP_SERVER stuServerList[4]; /* besides the one above */
    int32_t nTolerance;
} CFG_NTP_INFO;
DEVCODEC_LAYOUT(CFG_NTP_INFO, 1464, nTolerance, 1460);

#endif
