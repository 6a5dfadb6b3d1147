/* What barriers are told. Each command begins with the channel of the barrier's camera, whose object is
 * called: it isn't sent itself. */
#ifndef DEVCODEC_REQUEST_STROBE_H
#define DEVCODEC_REQUEST_STROBE_H

#include <devcodec/common.h>

typedef struct OpenStrobeParams {
    uint32_t dwSize;
    int32_t nChannel;
    char szPlateNumber[64];
    int32_t emOpenType; /* 1 normal, 2 test, 3 manual */
    int32_t nLocation;
    char szCustomParkNo[32];
    int32_t bAutoOpen;
    int32_t bTrustCar;
    int32_t nEntryOrExitType;
    uint8_t byReserved[4];
    char szKey[32]; /* yours; not sent when empty */
} OpenStrobeParams;
DEVCODEC_LAYOUT(OpenStrobeParams, 160, szKey, 128);

typedef struct CloseStrobeParams {
    uint32_t dwSize;
    int32_t nChannel;
    int32_t nLocation;
    char szCustomParkNo[32]; /* not sent when empty */
    char szKey[32];          /* yours; not sent when empty */
} CloseStrobeParams;
DEVCODEC_LAYOUT(CloseStrobeParams, 76, szKey, 44);

typedef struct AlwaysOpenStrobeParams {
    uint32_t dwSize;
    int32_t bEnable;
    WeekSchedule stuTimeSchedule;
    int32_t nChannel; /* this one is sent */
} AlwaysOpenStrobeParams;
DEVCODEC_LAYOUT(AlwaysOpenStrobeParams, 1360, nChannel, 1356);

typedef struct ForbidOpenStrobeParams {
    uint32_t dwSize;
    int32_t nChannel;
    int32_t nTime;
    int32_t bEnable;
    WeekSchedule stuTimeSchedule;
} ForbidOpenStrobeParams;
DEVCODEC_LAYOUT(ForbidOpenStrobeParams, 1364, stuTimeSchedule, 16);

#endif
