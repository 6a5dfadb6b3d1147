// The families of configurations about images, encoding, video output and audio.

#include "config/media/families.h"

namespace devcodec::config::media {

namespace {

// Names that the library knows but cannot convert yet. A codec takes its name out of here.
constexpr Configuration awaitedNames[] = {
    {"SnapInfo"},
    {"WaterMark"},
    {"DspEncodeCap"},
    {"VideoEncodeROI"},
    {"VideoInMetering"},
    {"devVideoInput.getCaps"},
    {"ChannelTitle"},
    {"RecordMode"},
    {"VideoOut"},
    {"MonitorTour"},
    {"MonitorCollection"},
    {"DisplaySource"},
    {"RecordSource"},
    {"VideoColor"},
    {"VideoWidget"},
    {"MonitorWall"},
    {"VideoOutputComposite"},
    {"RecordBackupRestore"},
    {"RecordDownloadSpeed"},
    {"VideoIn"},
    {"EncodePlan"},
    {"PicInPic"},
    {"AnalogMatrix"},
    {"MonitorWallCollection"},
    {"VideoInBoundary"},
    {"AnalogMatrixProtocol"},
    {"VideoOutputTitle"},
    {"devVideoInput.getFocusStatus"},
    {"EncodeEncrypt"},
    {"Snap"},
    {"encode.getCaps"},
    {"devVideoInput.getCapsEx"},
    {"EncodeAdapt"},
    {"AudioSpirit"},
    {"AudioMatrixConfig"},
    {"AudioMatrixSilence"},
    {"ComposeChannel"},
    {"ComposeLinkage"},
    {"LowerMatrix"},
    {"VideoInExposure"},
    {"AudioOutputVolume"},
    {"AudioInputVolume"},
    {"AudioMixVolume"},
    {"speak.getCaps"},
    {"AudioInput"},
    {"CompressPlay"},
    {"FishEye"},
    {"MonitorWallCollectionTour"},
    {"VTOInfo"},
    {"MovedDetect"},
    {"Floodlight"},
    {"AirFan"},
    {"SmartEncode"},
    {"VideoInDefog"},
    {"NvrEncrypt"},
    {"StroboscopicLamp"},
    {"encode.getNAACaps"},
    {"VideoInBacklight"},
    {"encode.getCropCaps"},
    {"OSDManager.getCaps"},
    {"OSDManager.getCustomCaps"},
    {"LightGlobal"},
    {"MonitorWallCollectionMap"},
};
const Family awaited = {awaitedNames};

const Family* const families[] = {
    &encode,
    &videoInput,
    &awaited,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::media
