// The items that event structures share.

#include "protocol/convert/time.h"
#include "protocol/event/event.h"

#include <algorithm>
#include <cmath>

namespace devcodec {

void ParseEventHead(json::Value data, EventCommonHeader& header) noexcept {
    if (const json::Value name = data["Name"]; name.present()) name.text(header.szName);
    if (const json::Value pts = data["PTS"]; pts.present()) header.dbPTS = pts;
    if (const json::Value id = data["EventID"]; id.present()) header.eventID = id;
    ParseUtcSeconds(data["UTC"], header.stuUTC);
    if (const json::Value ms = data["UTCMS"]; ms.present()) header.stuUTC.millisecond = ms;
}

void readUTC(json::Value data, DateTimeUtc64& time) noexcept {
    ParseUtcSeconds(data["UTC"], time);
    time.millisecond = data["UTCMS"];
}

void readRealUTC(json::Value data, DateTimeUtc& time) noexcept {
    if (ParseUtcSeconds(data["RealUTC"], time)) time.millisecond = data["UTCMS"];
}

void readRealUTC(json::Value data, DateTimeUtc64& time) noexcept {
    if (ParseUtcSeconds(data["RealUTC"], time)) time.millisecond = data["UTCMS"];
}

std::uint32_t countOf(json::Value data) noexcept {
    const json::Value count = data["Count"];
    return count.isInteger() || count.isBool() ? count.u32() : 0;
}

std::int32_t sourceIndexOf(json::Value data) noexcept {
    const json::Value index = data["SourceIndex"];
    return index.present() ? index.i32() : -1;
}

std::uint32_t wholePTS(double pts) noexcept {
    constexpr double past = 9223372036854775808.0;
    return std::fabs(pts) < past ? static_cast<std::uint32_t>(static_cast<std::int64_t>(pts)) : 0;
}

std::uint32_t copyImages(const PictureInfoBlock& pictures, EventImageItem (&images)[32]) noexcept {
    const int count = std::clamp(pictures.nImageCount, 0, 32);
    std::copy_n(pictures.stuImages, count, images);
    return static_cast<std::uint32_t>(count);
}

EventImageItem* copyImages(const PictureInfoBlock& pictures, Heap& heap, std::uint32_t& count) noexcept {
    count = static_cast<std::uint32_t>(std::clamp(pictures.nImageCount, 0, 32));
    auto* images = heap.make<EventImageItem>(count);
    if (!images) return count = 0, nullptr;
    std::copy_n(pictures.stuImages, count, images);
    return images;
}

NET_IMAGE_INFO_EX3* BuildImageInfoEx3Array(const PictureInfoBlock& pictures, Heap& heap,
                                           std::uint32_t& count) noexcept {
    count = static_cast<std::uint32_t>(std::clamp(pictures.nImageCount, 0, 32));
    auto* images = heap.make<NET_IMAGE_INFO_EX3>(count);
    if (!images) return count = 0, nullptr;
    for (std::uint32_t i = 0; i < count; ++i) {
        const EventImageItem& item = pictures.stuImages[i];
        const PictureImageEncrypt& encrypt = pictures.stuImageEncrypt[i];
        NET_IMAGE_INFO_EX3& image = images[i];
        image.nTypeIndex = item.nTypeIndex;
        image.nOffset = item.nOffset;
        image.nLength = item.nLength;
        image.nEncryptFlag = encrypt.nEncryptFlag;
        image.nWidth = encrypt.nWidth;
        image.nHeight = encrypt.nHeight;
        text::copy(text::field(item.szPath), image.szPath);
        text::copy(text::field(encrypt.szEncryptKey), image.szEncryptKey);
        text::copy(text::field(encrypt.szEncryptLKey), image.szEncryptLKey);
        text::copy(text::field(encrypt.szUploadFilePath), image.szUploadFilePath);
    }
    return images;
}

std::uint32_t copyRelatingVideos(const PictureInfoBlock& pictures,
                                 EventRelatingVideo (&videos)[16]) noexcept {
    const int count = std::clamp(pictures.nRelatingVideoCount, 0, 16);
    for (int i = 0; i < count; ++i)
        text::copy(text::field(pictures.stuRelatingVideos[i].szVideoPath), videos[i].szVideoPath);
    return static_cast<std::uint32_t>(count);
}

} // namespace devcodec
