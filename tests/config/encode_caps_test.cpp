#include "support.h"

#include <devcodec/config/encode_caps.h>

using namespace devcodec::test;

namespace {

TEST(EncodeCaps, NumbersThatADeviceDoesNotTellHaveTheirOwnDefaults) {
    const auto caps = std::make_unique<CFG_ENCODE_CAPS>(told<CFG_ENCODE_CAPS>("encode.getCaps", "caps", R"({
        "VideoEncodeDevices": [{"MaxCIFPFrameSize": 40, "MinCIFPFrameSize": 7}, {"MaxExtraStream": 2,
        "MaxEncodeAudios": 3}], "PreviewMode": "splitencode", "PreviewSplitNumList": 4,
        "AudioFrequence": [8000, 16000], "SupportVideoCompress": [{"Support": [true, false, true]}]})"));
    EXPECT_EQ(caps->nEncodeDeviceNum, 2U);
    EXPECT_EQ(caps->stuEncodeDevices[0].nMinCIFPFrameSize, 7);
    EXPECT_EQ(caps->stuEncodeDevices[0].nMaxEncodeAudios, 1);
    EXPECT_EQ(caps->stuEncodeDevices[0].nMaxExtraStream, -1);
    EXPECT_EQ(caps->stuEncodeDevices[1].nMaxEncodeAudios, 3);
    EXPECT_EQ(caps->emPreviewMode, 2);
    EXPECT_EQ(caps->nPreviewSplitNum, 1);
    EXPECT_EQ(caps->nPreviewSplitNumList[0], -1);
    EXPECT_EQ(caps->nAudioFrequence[1], 16000);
    EXPECT_EQ(caps->nMaxExtraStream, -1);
    EXPECT_EQ(caps->stuVideoCompress[0].bSupport[2], 1);
}

TEST(EncodeCaps, OfStreamsAndOverlays) {
    const auto smoothing = told<CFG_ENCODE_NAA_CAPS>(
        "encode.getNAACaps", "caps", R"({"MainIPSmooth": [3], "ExtraAdapt": [1, 2], "ExtraIPSmooth": [4]})");
    EXPECT_EQ(smoothing.nMainIPSmooth, 3);
    EXPECT_EQ(smoothing.stuExtra[1].nExtraAdapt, 2);
    EXPECT_EQ(smoothing.stuExtra[1].nExtraIPSmooth, 0);
    EXPECT_EQ(told<CFG_ENCODE_CROP_CAPS>("encode.getCropCaps", "caps", R"({"Extra2": {"Support": 1}})")
                  .nExtra2Support,
              1);
    const auto overlays =
        told<CFG_OSD_CAPS>("OSDManager.getCaps", "caps", R"({"OSDSysAbnormal": {"SDFailure": 1,
        "OutputPowerStatus": {"Overcurrent": true}}, "OSDPicture": {"MaxWidth": 64}})");
    EXPECT_EQ(overlays.bSDFailure + overlays.bOvercurrent, 2);
    EXPECT_EQ(overlays.nPictureMaxWidth, 64);
    EXPECT_EQ(overlays.bLineSpacing, 0);
    const auto custom = told<CFG_OSD_CUSTOM_CAPS>(
        "OSDManager.getCustomCaps", "caps",
        R"({"Geography": {"TitleLine": 2}, "CustomOSDTitle": {"Support": true, "TitleLine": 5},
        "FontAttributeOsd": {"FontColour": {"Support": true}}})");
    EXPECT_EQ(custom.bGeographyTitleLineValid, 1);
    EXPECT_EQ(custom.bGeographySupportValid, 0);
    EXPECT_EQ(custom.nCustomTitleLine, 5U);
    EXPECT_EQ(custom.bFontColour, 1);
}

TEST(Processor, SizesComeAsListsOrAsBits) {
    const auto read = [](const std::string& sizes) {
        const std::string text = R"({"DspEncodeCap": {"MaxSupportChannel": 16, "EncodeCap": true,
            "Resolution": [1, -1], "ResolutionNum": 2, )" +
                                 sizes + "}}";
        auto caps = record<CFG_DSP_ENCODE_CAP>();
        EXPECT_EQ(CLIENT_ParseData("DspEncodeCap", text.c_str(), caps.get(), sizeof *caps, nullptr), 1);
        return caps;
    };
    const auto bits = read(R"("ImageSizeMask": 5, "ImageSizeMask_Assi": [3, 0, 8])");
    EXPECT_EQ(bits->byImageSize[1], 2);
    EXPECT_EQ(bits->byImageSize[2], 255);
    EXPECT_EQ(bits->byImageSize_Assi[0][1], 1);
    EXPECT_EQ(bits->byImageSize_Assi[1][0], 3);
    EXPECT_EQ(bits->byImageSize_Assi[1][1], 255);
    EXPECT_EQ(bits->byResolution[1], 255);

    const auto lists = read(R"("ImageSize": [4, 9], "ImageSize_Assi": [[], [7]])");
    const devcodec::json::Document written =
        devcodec::json::Document::read(pack("DspEncodeCap", lists.get()));
    const devcodec::json::Value caps = written["DspEncodeCap"];
    EXPECT_EQ(devcodec::json::write(caps["ImageSize"]), "[ 4, 9 ]\n");
    EXPECT_EQ(devcodec::json::write(caps["ImageSize_Assi"]), "[ null, [ 7 ] ]\n");
    EXPECT_EQ(caps["MaxSupportChannel"].i32(), 16);
    EXPECT_EQ(caps["Resolution"].size(), 256);
}

} // namespace
