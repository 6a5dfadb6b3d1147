/* What a device drives: serial ports, the filters of its CAN bus, and infrared boards.
 *
 *   "Comm"                   CFG_COMMGROUP_INFO
 *   "CANFilter"              CFG_CANFILTER_LIST
 *   "InfraredBoardTemplate"  CFG_INFRARED_BOARD_TEMPLATE_GROUP
 *   "InfraredBoard"          CFG_INFRARED_BOARD_GROUP */
#ifndef DEVCODEC_CONFIG_PERIPHERALS_H
#define DEVCODEC_CONFIG_PERIPHERALS_H

#include <devcodec/common.h>

typedef struct CFG_COMM_PROP {
    char szProtocolName[32];
    CommAttribute stuAttribute;
    int32_t nAddress;
} CFG_COMM_PROP;
DEVCODEC_LAYOUT(CFG_COMM_PROP, 40, nAddress, 36);

typedef struct CFG_COMMGROUP_INFO {
    uint32_t nCommNum;
    CFG_COMM_PROP stuComms[16];
} CFG_COMMGROUP_INFO;
DEVCODEC_LAYOUT(CFG_COMMGROUP_INFO, 644, stuComms, 4);

typedef struct CFG_CANFILTER_INFO {
    int32_t nResponseTimeout;
    int32_t nRequestTimeout;
    uint32_t nPIDNum;    /* what your array has room for; lower it to delete the last items */
    uint32_t nRetPIDNum; /* how many the device has; when you add some, set it to how many you have */
    int32_t* pnPID;      /* yours, and needed in every filter that is read or written */
    int32_t emPolicy;    /* 1 None, 2 White, 3 Black */
    uint8_t byGap1[4];
} CFG_CANFILTER_INFO;
DEVCODEC_LAYOUT(CFG_CANFILTER_INFO, 32, emPolicy, 24);

typedef struct CFG_CANFILTER_LIST {
    uint32_t nFilterNum;    /* how many of stuFilters may be used; lower it to delete the last ones */
    uint32_t nRetFilterNum; /* how many the device has */
    CFG_CANFILTER_INFO stuFilters[16];
} CFG_CANFILTER_LIST;
DEVCODEC_LAYOUT(CFG_CANFILTER_LIST, 520, stuFilters, 8);

typedef struct CFG_INFRARED_KEY {
    char szName[32];
    char szText[64];
} CFG_INFRARED_KEY;
DEVCODEC_LAYOUT(CFG_INFRARED_KEY, 96, szText, 32);

typedef struct CFG_INFRARED_BOARD_TEMPLATE {
    uint32_t nID;
    char szName[64];
    int32_t emCategory; /* 0 DVR, 1 TV */
    uint32_t nKeyNum;
    CFG_INFRARED_KEY stuKeys[128];
} CFG_INFRARED_BOARD_TEMPLATE;
DEVCODEC_LAYOUT(CFG_INFRARED_BOARD_TEMPLATE, 12364, stuKeys, 76);

typedef struct CFG_INFRARED_BOARD_TEMPLATE_GROUP {
    uint32_t nTemplateNum;
    CFG_INFRARED_BOARD_TEMPLATE stuTemplates[16];
} CFG_INFRARED_BOARD_TEMPLATE_GROUP;
DEVCODEC_LAYOUT(CFG_INFRARED_BOARD_TEMPLATE_GROUP, 197828, stuTemplates, 4);

typedef struct CFG_INFRARED_BOARD {
    uint32_t nID;
    char szName[64];
    int32_t emCategory; /* 0 DVR, 1 TV */
    int32_t nCommPort;
    uint32_t nTemplateID;
} CFG_INFRARED_BOARD;
DEVCODEC_LAYOUT(CFG_INFRARED_BOARD, 80, nTemplateID, 76);

typedef struct CFG_INFRARED_BOARD_GROUP {
    uint32_t nBoardNum;
    CFG_INFRARED_BOARD stuBoards[16];
} CFG_INFRARED_BOARD_GROUP;
DEVCODEC_LAYOUT(CFG_INFRARED_BOARD_GROUP, 1284, stuBoards, 4);

#endif
