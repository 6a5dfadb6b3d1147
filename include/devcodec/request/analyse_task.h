/* Tasks that a device analyses for others: where their pictures come from, and what is looked for in them. */
#ifndef DEVCODEC_REQUEST_ANALYSE_TASK_H
#define DEVCODEC_REQUEST_ANALYSE_TASK_H

#include <devcodec/layout.h>

typedef struct RemoteStreamInfo {
    char szProtocol[32];
    char szPath[256];
    char szUserName[64];
    char szPassword[64];
    char szIP[64];
    uint32_t nPort;
    int32_t nChannel;
    uint32_t nSubtype;
    uint8_t byReserved[1020];
} RemoteStreamInfo;
DEVCODEC_LAYOUT(RemoteStreamInfo, 1512, nSubtype, 488);

typedef struct AnalyseTaskRule {
    char szClass[16];
    char szType[32];
    char szName[128];
    uint32_t nEventCode; /* of szType; 0 for a type that the library doesn't know */
    uint8_t byReserved[1020];
} AnalyseTaskRule;
DEVCODEC_LAYOUT(AnalyseTaskRule, 1200, nEventCode, 176);

#endif
