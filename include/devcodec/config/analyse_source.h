/* What an analysing device takes its pictures from.
 *
 *   "VideoAnalyseSource"  VideoAnalyseSourceInfo
 *   "SnapSource"          SnapSourceInfo
 *   "VideoAnalyseWhole"   VideoAnalyseWholeInfo */
#ifndef DEVCODEC_CONFIG_ANALYSE_SOURCE_H
#define DEVCODEC_CONFIG_ANALYSE_SOURCE_H

#include <devcodec/remote_device.h>

typedef struct VideoAnalyseSourceInfo {
    uint8_t bEnable;
    uint8_t byGap1[3];
    int32_t nChannel;
    int32_t emStream; /* 0 Snapshot, 1 Main, 2 Extra1, 3 Extra2, 4 Extra3, 5 Object */
    char szDevice[128];
    uint32_t abDeviceInfo;
    RemoteDeviceConfigInfo stuDeviceInfo;
    int32_t emSourceType; /* 0 RealStream, 1 FileStream, which has what follows */
    char szFilePath[260];
    int32_t emFileStreamType; /* 1 Record, 2 Picture */
    uint8_t byGap2[4];
} VideoAnalyseSourceInfo;
DEVCODEC_LAYOUT(VideoAnalyseSourceInfo, 1488, emFileStreamType, 1480);

typedef struct SnapSourceItem {
    uint8_t bEnable;
    uint8_t byGap1[3];
    char szDevice[64]; /* UTF-8 */
    int32_t nChannel;
    int32_t nLinkVideoChannel;
    uint8_t byReserved[512];
} SnapSourceItem;
DEVCODEC_LAYOUT(SnapSourceItem, 588, nLinkVideoChannel, 72);

typedef struct SnapSourceInfo {
    uint32_t nItemNum;
    SnapSourceItem stuRecords[256];
} SnapSourceInfo;
DEVCODEC_LAYOUT(SnapSourceInfo, 150532, stuRecords, 4);

typedef struct VideoAnalyseWholeInfo {
    uint32_t emVideoChannelType; /* 0 Digital, 1 Anolog, 2 Both */
} VideoAnalyseWholeInfo;
DEVCODEC_LAYOUT(VideoAnalyseWholeInfo, 4, emVideoChannelType, 0);

#endif
