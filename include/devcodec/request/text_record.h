/* Settings that devices exchange as short texts instead of JSON. A member with a number in its name is that
 * field of the text, counted from 0; its meaning is the device's own. */
#ifndef DEVCODEC_REQUEST_TEXT_RECORD_H
#define DEVCODEC_REQUEST_TEXT_RECORD_H

#include <devcodec/layout.h>

typedef struct ColonRecord {
    uint32_t nReserved;
    uint32_t bEnable;
    uint32_t nNumber1;
    char szText2[16];
    uint16_t nNumber3;
    uint8_t byReserved[2];
    uint32_t nNumber4;
    char szText5[128];
    char szText6[128];
    char szText9[48];
} ColonRecord;
DEVCODEC_LAYOUT(ColonRecord, 340, szText9, 292);

/* What a stream keeps when the network is slow. */
enum StreamPriority { STREAM_PRIORITY_QUALITY = 0, STREAM_PRIORITY_FLUENCY = 1, STREAM_PRIORITY_AUTO = 2 };

typedef struct StreamPriorityRecord {
    uint32_t nReserved;
    uint32_t bEnable;
    uint32_t emPriority; /* StreamPriority */
} StreamPriorityRecord;
DEVCODEC_LAYOUT(StreamPriorityRecord, 12, emPriority, 8);

typedef struct EnableRecord {
    uint32_t nReserved;
    uint32_t bEnable;
} EnableRecord;
DEVCODEC_LAYOUT(EnableRecord, 8, bEnable, 4);

typedef struct TextEntry {
    uint32_t nID;
    uint32_t bEnable;
    char szText2[32];
    char szText3[256];
    uint32_t nNumber4;
    char szText5[256];
    char szText6[64];
    char szText7[32];
    char szText8[32];
    uint32_t nNumber9;
    uint8_t bDefault; /* "Default", else "Manual" */
    char szText12[60];
    uint8_t byReserved1[3];
    char szText10[64];
    uint8_t byReserved2[128];
} TextEntry;
DEVCODEC_LAYOUT(TextEntry, 944, szText10, 752);

typedef struct TextEntryList {
    uint32_t dwSize;
    uint32_t nCount;
    TextEntry stuEntries[10];
} TextEntryList;
DEVCODEC_LAYOUT(TextEntryList, 9448, stuEntries, 8);

#endif
