// What a device can encode and draw over its video.

#include "config/configuration.h"
#include "protocol/convert/members.h"

#include <devcodec/config/encode_caps.h>

#include <cstring>

namespace devcodec::config {

namespace {

constexpr std::string_view previewModeNames[] = {"", "SnapShot", "SplitEncode", "SplitSnap"};

constexpr auto encoder = [](auto& io, auto& r) {
    io.num("MaxCIFPFrameSize", r.nMaxCIFPFrameSize);
    io.num("MinCIFPFrameSize", r.nMinCIFPFrameSize);
    io.num("MaxEncodeAudios", r.nMaxEncodeAudios, Default{1});
    io.num("MaxExtraStream", r.nMaxExtraStream, Default{-1});
};
constexpr auto compression = [](auto& io, auto& r) { io.flags("Support", r.bSupport); };
constexpr auto encodeCaps = [](auto& io, auto& r) {
    io.list("VideoEncodeDevices", r.stuEncodeDevices, r.nEncodeDeviceNum, encoder);
    io.word("PreviewMode", r.emPreviewMode, previewModeNames, {.anyCase = true});
    io.nums("PreviewSplitNumList", r.nPreviewSplitNumList, r.nPreviewSplitNum);
    if (const json::Value splits = io.json["PreviewSplitNumList"]; splits.isNull() || !splits.isArray()) {
        r.nPreviewSplitNum = 1;
        r.nPreviewSplitNumList[0] = -1;
    }
    io.nums("AudioFrequence", r.nAudioFrequence, r.nAudioFrequenceNum);
    io.num("MaxExtraStream", r.nMaxExtraStream, Default{-1});
    io.list("SupportVideoCompress", r.stuVideoCompress, r.nVideoCompressNum, compression);
};

constexpr auto smoothing = [](auto& io, auto& r) {
    r.nMainIPSmooth = io.json["MainIPSmooth"][0];
    const json::Value adapt = io.json["ExtraAdapt"];
    for (int i = 0; i < adapt.size(std::size(r.stuExtra)); ++i) {
        r.stuExtra[i].nExtraAdapt = adapt[i];
        r.stuExtra[i].nExtraIPSmooth = io.json["ExtraIPSmooth"][i];
    }
};

constexpr auto cropping = [](auto& io, auto& r) {
    io.inside("Extra1", [&](auto& stream) { stream.num("Support", r.nExtra1Support); });
    io.inside("Extra2", [&](auto& stream) { stream.num("Support", r.nExtra2Support); });
};

constexpr auto overlays = [](auto& io, auto& r) {
    io.inside("OSDLineSpacing", [&](auto& spacing) { spacing.flag("Support", r.bLineSpacing); });
    io.inside("OSDSysAbnormal", [&](auto& abnormal) {
        abnormal.flag("Support", r.bSysAbnormal);
        abnormal.flag("NetAbort", r.bNetAbort);
        abnormal.flag("IPConflict", r.bIPConflict);
        abnormal.flag("VoltageStatus", r.bVoltageStatus);
        abnormal.flag("SDHotPlug", r.bSDHotPlug);
        abnormal.flag("SDLowSpace", r.bSDLowSpace);
        abnormal.flag("SDFailure", r.bSDFailure);
        abnormal.flag("Destroy", r.bDestroy);
        abnormal.inside("OutputPowerStatus", [&](auto& power) { power.flag("Overcurrent", r.bOvercurrent); });
    });
    io.inside("OSDPtzTaskName", [&](auto& task) { task.flag("Support", r.bPtzTaskName); });
    io.inside("OSDPicture", [&](auto& picture) {
        picture.num("MaxSize", r.nPictureMaxSize);
        picture.num("MaxWidth", r.nPictureMaxWidth);
        picture.num("MaxHeight", r.nPictureMaxHeight);
    });
};

constexpr auto customOverlays = [](auto& io, auto& r) {
    io.inside("Geography", [&](auto& geography) {
        geography.flag({"Support", r.bGeographySupportValid}, r.bGeographySupport);
        geography.num({"TitleLine", r.bGeographyTitleLineValid}, r.nGeographyTitleLine);
    });
    io.inside("CustomOSDTitle", [&](auto& title) {
        title.flag("Support", r.bCustomTitle);
        title.num("TitleLine", r.nCustomTitleLine);
        title.num("WebExtensionTitleLine", r.nWebExtensionTitleLine);
        title.num("MaxCharacterSizeTitleLine", r.nMaxCharacterSizeTitleLine);
        title.flag("CustomTitleAlignmentOsd", r.bCustomTitleAlignment);
    });
    io.inside("FontAttributeOsd", [&](auto& font) {
        font.inside("FontColour", [&](auto& colour) { colour.flag("Support", r.bFontColour); });
    });
};

// The sizes of pictures, and beside each those that an extra stream can have with it. 255 ends a list.
// Devices that send no lists tell the same by bits: size n is bit n.
constexpr std::uint8_t endOfSizes = 255;

void sizesFromBits(CFG_DSP_ENCODE_CAP& r) {
    constexpr auto fill = [](std::uint32_t bits, std::uint8_t* sizes) {
        for (std::uint8_t size = 0; size < 32; ++size)
            if (bits >> size & 1) *sizes++ = size;
    };
    fill(r.dwImageSizeMask, r.byImageSize);
    for (int i = 0; r.byImageSize[i] != endOfSizes; ++i)
        fill(r.dwImageSizeMask_Assi[r.byImageSize[i]], r.byImageSize_Assi[i]);
}

constexpr auto imageSizes = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading) {
        std::memset(r.byImageSize, endOfSizes, sizeof r.byImageSize);
        std::memset(r.byImageSize_Assi, endOfSizes, sizeof r.byImageSize_Assi);
        if (io.json["ImageSize"].isNull()) return sizesFromBits(r);
        const auto read = [](json::Value list, std::uint8_t(&sizes)[256]) {
            for (int i = 0; i < list.size(std::size(sizes)); ++i) sizes[i] = list[i];
        };
        read(io.json["ImageSize"], r.byImageSize);
        const json::Value extra = io.json["ImageSize_Assi"];
        for (int i = 0; i < extra.size(std::size(r.byImageSize_Assi)); ++i)
            read(extra[i], r.byImageSize_Assi[i]);
    } else {
        for (int i = 0; i < 256 && r.byImageSize[i] != endOfSizes; ++i) {
            io.json["ImageSize"][i] = std::int32_t{r.byImageSize[i]};
            for (int j = 0; j < 256 && r.byImageSize_Assi[i][j] != endOfSizes; ++j)
                io.json["ImageSize_Assi"][i][j] = std::int32_t{r.byImageSize_Assi[i][j]};
        }
    }
};

constexpr auto processor = [](auto& io, auto& r) {
    io.num("ChannelMaxSetSync", r.wChannelMaxSetSync);
    io.num("MaxSupportChannel", r.wMaxSupportChannel);
    io.flag("EncodeCap", r.bEncodeCap, Flag::number);
    io.num("EncodeModeMask", r.dwEncodeModeMask);
    io.num("ImageSizeMask", r.dwImageSizeMask);
    io.num("MaxEncodePower", r.dwMaxEncodePower);
    io.num("VideoStandardMask", r.dwVideoStandardMask);
    io.num("StreamCap", r.dwStreamCap);
    io.nums("ImageSizeMask_Assi", r.dwImageSizeMask_Assi);
    io.nums("MaxFrameOfImageSize", r.byMaxFrameOfImageSize);
    io.template nums<std::int32_t>("Resolution", r.byResolution); // a negative code keeps its low bits
    io.template nums<std::int32_t>("Resolution_1", r.byResolution_1);
    io.num("ResolutionNum", r.byResolutionNum);
    io.num("ResolutionNum_1", r.byResolutionNum_1);
    imageSizes(io, r);
};

constexpr Reading caps{.clear = Clear::first, .source = "caps", .noTable = NoTable::emptyRecord};

constexpr Configuration rows[] = {
    {"encode.getCaps",
     readOnly<CFG_ENCODE_CAPS>(encodeCaps),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord}},
    {"encode.getNAACaps", readOnly<CFG_ENCODE_NAA_CAPS>(smoothing), byMember(caps)},
    {"encode.getCropCaps", readOnly<CFG_ENCODE_CROP_CAPS>(cropping), caps},
    {"OSDManager.getCaps", readOnly<CFG_OSD_CAPS>(overlays), caps},
    {"OSDManager.getCustomCaps", readOnly<CFG_OSD_CUSTOM_CAPS>(customOverlays), caps},
    {"DspEncodeCap",
     codec<CFG_DSP_ENCODE_CAP>(processor),
     {.result = Result::notFalse, .source = ownName, .noTable = NoTable::emptyRecord},
     {.underOwnName = true}},
};

} // namespace

extern const Family encodeCapsTables = {rows};

} // namespace devcodec::config
