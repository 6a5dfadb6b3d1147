/* Where a device stores recordings in the network.
 *
 *   "NAS"  NASConfigInfo */
#ifndef DEVCODEC_CONFIG_NAS_H
#define DEVCODEC_CONFIG_NAS_H

#include <devcodec/common.h>

/* The one server of older devices. */
typedef struct CFG_NAS_ROOT_INFO {
    int32_t nEnable;
    int32_t nVersion;
    int32_t nProtocol;
    char szAddress[256];
    int32_t nPort;
    char szUserName[64];
    char szPassword[64];
    char szDirectory[256];
    int32_t nFileLen;
    int32_t nInterval;
    TimeSection stuChnTime[256][7][2]; /* when each channel is recorded, by days */
    int32_t nChannelCount; /* to write; with 0, all up to the last one that has a time. Reading leaves it 0 */
} CFG_NAS_ROOT_INFO;
DEVCODEC_LAYOUT(CFG_NAS_ROOT_INFO, 101020, nChannelCount, 101016);

typedef struct NASServerInfo {
    int32_t Enable;
    char Name[128];
    uint32_t Protocol; /* 0 FTP, 1 SMB, 2 ISCSI, 3 NFS */
    char Address[256];
    int32_t Port;
    char UserName[64];
    char Password[64];
    char Directory[128];
    uint32_t CharacterEncoding; /* of file names: 0 UTF-8, 1 GB2312 */
    uint32_t TimeOut;
    uint32_t StreamID;
    DateTimeUtc UpdateTime;
    uint32_t CloudProtocol; /* 1 BaiduCloud, 2 GoogleDrive, 3 Dropbox, 0 none */
    char SubDirectory[256];
} NASServerInfo;
DEVCODEC_LAYOUT(NASServerInfo, 960, SubDirectory, 704);

typedef struct NASConfigInfo {
    uint32_t Format;           /* what the device sent: 0 NasRoot, 1 Servers */
    CFG_NAS_ROOT_INFO NasRoot; /* written when Format is 0 and there are no servers */
    uint32_t ServerCount;
    NASServerInfo Servers[16];
} NASConfigInfo;
DEVCODEC_LAYOUT(NASConfigInfo, 116388, Servers, 101028);

#endif
