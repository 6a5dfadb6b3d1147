/* What the device's manager of configurations tells about itself. */
#ifndef DEVCODEC_REQUEST_CONFIG_MANAGER_H
#define DEVCODEC_REQUEST_CONFIG_MANAGER_H

#include <devcodec/layout.h>

typedef struct MediaEncryptInfo {
    uint32_t dwSize;
    int32_t bKeyFrameEncrypt;
    uint32_t nVKUpdateTime; /* how long a key is used */
    int32_t bRTSPOverTls;
    int32_t emAlgorithm; /* 1 AES256-OFB, 2 SM4-OFB */
} MediaEncryptInfo;
DEVCODEC_LAYOUT(MediaEncryptInfo, 20, emAlgorithm, 16);

typedef struct ConfigManagerCaps {
    uint32_t dwSize;
    int32_t nImportAndExportType;
    int32_t bSupportPartExport;
    uint32_t nSupportPartImport;
} ConfigManagerCaps;
DEVCODEC_LAYOUT(ConfigManagerCaps, 16, nSupportPartImport, 12);

#endif
