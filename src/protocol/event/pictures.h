// What a notification tells about the pictures that it brings.
#pragma once

#include <devcodec/event/common.h>

#include <cstdint>

namespace devcodec {

struct PictureImageEncrypt {
    char szEncryptKey[128];
    char szEncryptLKey[256];
    std::int32_t nEncryptFlag;
    std::uint32_t nWidth;
    std::uint32_t nHeight;
    char szUploadFilePath[260];
};

struct RelatingVideo {
    char szVideoPath[256];
};

struct PictureInfoBlock {
    char szFilePath[260];
    std::int32_t nRepeat;
    char szRecordFile[128];
    char szFTPPath[256];
    char szVideoPath[256];
    char szCameraID[64];
    EventImageItem stuImages[32];
    std::int32_t nImageCount;
    std::int32_t nRelatingVideoCount;
    RelatingVideo stuRelatingVideos[16];
    std::int32_t nLength;
    PictureImageEncrypt stuImageEncrypt[32]; // the same pictures as stuImages
    char szChannelName[256];
    char szDeviceId[32];
    char szEnterpriseName[128];
    char szUnifiedCreditCode[32];
    char szEventUUID[40];
};

} // namespace devcodec
