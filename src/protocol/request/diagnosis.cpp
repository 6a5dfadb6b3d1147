#include "protocol/request/diagnosis.h"

#include "protocol/names/device_words.h"

namespace devcodec {

namespace {

constexpr std::string_view collectivityStates[] = {"Successed", "Failed"};
constexpr std::string_view stateNames[] = {"", "Normal", "Warning", "Abnormal"};
constexpr Words states{stateNames, {.anyCase = true}};
constexpr std::string_view movingStates[] = {"", "Normal", "NotObey", "NotMove", "NotDetect"};

constexpr auto stateDetail = [](const Reader& io, auto& r) {
    versions::clear(r);
    if constexpr (requires { r.nValue; }) io.num("Value", r.nValue);
    io.word("State", r.emState, states);
    io.num("Duration", r.nDuration);
    io.text("PicUrl", r.szPicUrl);
};

constexpr auto streamDetail = [](const Reader& io, DiagnosisStreamDetail& r) {
    versions::clear(r);
    io.num("Signal", r.nSignal);
    io.num("Stream", r.nStream);
    io.num("IFrame", r.nIFrame);
};

constexpr auto ptzDetail = [](const Reader& io, DiagnosisPtzDetail& r) {
    versions::clear(r);
    io.word("Up", r.emUp, movingStates);
    io.word("Down", r.emDown, movingStates);
    io.word("Left", r.emLeft, movingStates);
    io.word("Right", r.emRight, movingStates);
    io.word("ZoomWide", r.emZoomWide, movingStates);
    io.word("ZoomTele", r.emZoomTele, movingStates);
};

constexpr auto algorithmDetail = [](const Reader& io, DiagnosisAlgorithmDetail& r) {
    versions::clear(r);
    io.flag("FaceAlgorithm", r.bFaceAlgorithm);
    io.num("FaceAlgorithmValue", r.nFaceAlgorithmValue);
    io.flag("HumanBodyAlgorithm", r.bHumanBodyAlgorithm);
    io.num("HumanBodyAlgorithmValue", r.nHumanBodyAlgorithmValue);
    io.flag("VehicleAlgorithm", r.bVehicleAlgorithm);
    io.num("VehicleAlgorithmValue", r.nVehicleAlgorithmValue);
    io.flag("PlateNumAlgorithm", r.bPlateNumAlgorithm);
    io.num("PlateNumAlgorithmValue", r.nPlateNumAlgorithmValue);
};

constexpr auto details = [](const auto& io, DiagnosisDetails& r) {
    io.object("VideoDitherDetection", r.dither, stateDetail);
    io.object("VideoStriationDetection", r.striation, stateDetail);
    io.object("VideoLossDetection", r.loss, stateDetail);
    io.object("VideoCoverDetection", r.cover, stateDetail);
    io.object("VideoFrozenDetection", r.frozen, stateDetail);
    io.object("VideoBrightnessDetection", r.brightness, stateDetail);
    io.object("VideoContrastDetection", r.contrast, stateDetail);
    io.object("VideoUnbalanceDetection", r.unbalance, stateDetail);
    io.object("VideoNoiseDetection", r.noise, stateDetail);
    io.object("VideoBlurDetection", r.blur, stateDetail);
    io.object("VideoSceneChangeDetection", r.sceneChange, stateDetail);
    io.object("VideoDelay", r.delay, streamDetail);
    io.object("PTZMoving", r.ptzMoving, ptzDetail);
    io.object("VideoBlackAndWhite", r.blackAndWhite, stateDetail);
    io.object("VideoDramaticChange", r.dramaticChange, stateDetail);
    io.object("VideoAvailability", r.availability, streamDetail);
    io.object("SnowflakeDetection", r.snowflake, stateDetail);
    io.object("VideoAlgorithmType", r.algorithmType, algorithmDetail);
    io.object("VideoFilckeringDetection", r.flicker, stateDetail);
    io.object("VideoLossFrameDetection", r.lossFrame, stateDetail);
};

// One detail, whose name may come in any case.
struct DetailReader {
    std::string_view name;
    json::Value detail;

    void object(std::string_view key, auto& field, const auto& members) const {
        if (text::equalNoCase(name, key)) Reader(detail).object(self, field, members);
    }
};

constexpr auto resultRecord = [](const Reader& io, DiagnosisResultRecord& r) {
    io.num("Channel", r.nChannel);
    io.as("StartTime", r.stuStartTime, timeText);
    io.as("EndTime", r.stuEndTime, timeText);
    io.num("VideoChannel", r.nVideoChannel);
    r.emVideoStream = static_cast<std::int32_t>(VideoStreamFromText(io.json["VideoStream"].str()));
    r.emResultType = static_cast<std::int32_t>(DiagnosisResultTypeFromText(io.json["ResultType"].str()));
    r.bSuccessed = IsSuccessedText(io.json["CollectivityState"].str());
    if (!r.bSuccessed) {
        r.emFailedCause =
            static_cast<std::int32_t>(DiagnosisFailedCauseFromText(io.json["FailedCause"].str()));
        io.text("FailedCause", r.szFailedCause);
    }
    io.text("ResultAddress", r.szResultAddress);
    io.text("ResultAddress", r.szResultAddressEx);
    io.num("FrameRate", r.nFrameRate);
    io.num("FrameWidth", r.nFrameWidth);
    io.num("FrameHeight", r.nFrameHeight);
    io.texts("BackPicAddress", r.szBackPicAddresses, r.nBackPicNum);
    io.as("StreamStartTime", r.stuStreamStartTime, timeText);
    io.as("StreamEndTime", r.stuStreamEndTime, timeText);
};

} // namespace

void readDiagnosisResult(const Reader& io, DiagnosisResult& r) {
    readRecord(io.json, r.record, resultRecord);
    io.text("Project", r.project);
    io.text("Task", r.task);
    io.text("Profile", r.profile);
    io.text("Device", r.device);
    io.json["Detail"].members([&](std::string_view name, json::Value detail) {
        details(DetailReader{name, detail}, r.details);
    });
}

bool DiagnosisResult::copyTo(std::span<std::byte> caller) const {
    DiagnosisResultRecord filled = record;
    versions::copyOwn(caller, std::as_writable_bytes(std::span(&filled, 1)),
                      versions::layoutOf<DiagnosisResultRecord>);
    const auto fill = [](const DiagnosisText& field, const std::string& text) {
        if (field.pszText && field.nLength > 0)
            text::toLocal(text::toUtf8(text), field.pszText, field.nLength);
    };
    fill(filled.stuProject, project);
    fill(filled.stuTask, task);
    fill(filled.stuProfile, profile);
    fill(filled.stuDevice, device);
    return versions::toCaller(filled, caller);
}

void writeCondition(json::Builder to, const DiagnosisCondition& c) {
    const Writer io(to);
    to["Device"]; // null stands for any
    io.text("Device", c.device);
    io.as("StartTime", c.startTime, timeText);
    io.as("EndTime", c.endTime, timeText);
    io.num("VideoChannel", c.videoChannel);
    io.texts("Detection", c.detections, Empty::null);
    io.text("Project", c.project);
    io.words("CollectivityState", c.states, collectivityStates);
}

} // namespace devcodec
