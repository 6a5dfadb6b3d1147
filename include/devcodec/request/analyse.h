/* What a device tells of its video analysis. */
#ifndef DEVCODEC_REQUEST_ANALYSE_H
#define DEVCODEC_REQUEST_ANALYSE_H

#include <devcodec/layout.h>

/* Which algorithms match a device's processors. */
typedef struct AlgMatchInfo {
    uint32_t dwSize;
    uint32_t emMatchType; /* 1 AlgorithmShelf, 2 AlgorithmPartition */
    char szInfo[4096];
} AlgMatchInfo;
DEVCODEC_LAYOUT(AlgMatchInfo, 4104, szInfo, 8);

typedef struct AnalysePlatformInfo {
    uint32_t dwSize;
    char szPlatform[32];
    char szEngine[32];
    char szEngineVersion[32];
} AnalysePlatformInfo;
DEVCODEC_LAYOUT(AnalysePlatformInfo, 100, szEngineVersion, 68);

typedef struct AnalyseBuildInfo {
    uint32_t dwSize;
    char szSvnAddr[512];
    uint32_t nSvnRevision;
    uint8_t byReserved1[1020];
    char szPackName[128];
    uint8_t byReserved2[896];
} AnalyseBuildInfo;
DEVCODEC_LAYOUT(AnalyseBuildInfo, 2564, szPackName, 1540);

typedef struct IntelligentStaticCaps {
    uint32_t dwSize;
    int32_t bSupportMatchTwoFace;
    int32_t bSupportContentSearch;
    int32_t bSupportImageSearch;
    int32_t bSupportPartialRetrievalSearch;
    int32_t bSupportSearchEnhancement;
    int32_t bSupportQualityDetect;
    int32_t bSupportAnalyseTaskManager;
    int32_t bSupportSecondEvaluation;
    int32_t bSupportTextDefinedAlarms;
    int32_t bSupportMoreAccurate;
    int32_t bSupportRegisterFaceGroup;
    int32_t bSupportStrangerGroup;
    int32_t bSupportAccurateNumberStat;
    int32_t bSupportIntelliTaskFlow;
    uint32_t dwSearchObjectTypeMask;
    uint32_t dwSupportDetectObjectTypeMask;
    uint8_t byReserved[1024];
} IntelligentStaticCaps;
DEVCODEC_LAYOUT(IntelligentStaticCaps, 1092, dwSupportDetectObjectTypeMask, 64);

#endif
