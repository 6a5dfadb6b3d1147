// Video diagnosis: profiles of detections, tasks with their sources, projects that run them by schedule.

#include "config/analyse/families.h"
#include "protocol/convert/members.h"
#include "protocol/convert/remote_device.h"

#include <devcodec/config/diagnosis.h>

namespace devcodec::config::analyse {

namespace {

template <class Record>
std::span<Record> recordsOf(const DiagnosisListBuffer& buffer) {
    return callers(static_cast<Record*>(buffer.Records), buffer.Count);
}

constexpr auto switched = [](auto& io, auto& r) { io.flag("Enable", r.Enable); };
constexpr auto lasting = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("MinDuration", r.MinDuration);
};
constexpr auto thresholds = [](auto& io, auto& r) {
    lasting(io, r);
    io.num("Threshold1", r.Threshold1);
    io.num("Threshold2", r.Threshold2);
};
constexpr auto striation = [](auto& io, auto& r) {
    thresholds(io, r);
    io.flag("UVDetection", r.UVDetection, Flag::number);
};
constexpr auto range = [](auto& io, auto& r) {
    lasting(io, r);
    io.num("LowerThreshold1", r.LowerThreshold1);
    io.num("LowerThreshold2", r.LowerThreshold2);
    io.num("UpperThreshold1", r.UpperThreshold1);
    io.num("UpperThreshold2", r.UpperThreshold2);
};
constexpr auto levels = [](auto& io, auto& r) {
    lasting(io, r);
    io.num("WarnThreshold", r.WarnThreshold);
    io.num("AlarmThreshold", r.AlarmThreshold);
};
constexpr auto percentages = [](auto& io, auto& r) {
    io.num("DetectionPercent", r.DetectionPercent);
    io.num("RecognitionPercent", r.RecognitionPercent);
    io.num("AttributePercent", r.AttributePercent);
};
constexpr auto algorithms = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("FaceAlgorithmThreshold", r.Face.Threshold);
    io.num("HumanBodyAlgorithmThreshold", r.HumanBody.Threshold);
    io.num("VehicleAlgorithmThreshold", r.Vehicle.Threshold);
    io.num("PlateNumAlgorithmThreshold", r.PlateNum.Threshold);
    io.object("FaceAlgorithm", r.Face, percentages);
    io.object("HumanBodyAlgorithm", r.HumanBody, percentages);
    io.object("VehicleAlgorithm", r.Vehicle, percentages);
    io.object("PlateNumAlgorithm", r.PlateNum, percentages);
};

// A detection lies where the caller wants it, or isn't asked for. What the device doesn't send stays there.
constexpr auto profile = [](auto& io, auto& r) {
    const auto detection = [&](const char* key, auto* record, const auto& members) {
        if (record && io.isSent(key)) io.keeping().object(key, *record, members);
    };
    detection("VideoDitherDetection", r.VideoDither, thresholds);
    detection("VideoStriationDetection", r.VideoStriation, striation);
    detection("VideoLossDetection", r.VideoLoss, lasting);
    detection("VideoCoverDetection", r.VideoCover, thresholds);
    detection("VideoFrozenDetection", r.VideoFrozen, lasting);
    detection("VideoBrightnessDetection", r.VideoBrightness, range);
    detection("VideoContrastDetection", r.VideoContrast, range);
    detection("VideoUnbalanceDetection", r.VideoUnbalance, thresholds);
    detection("VideoNoiseDetection", r.VideoNoise, thresholds);
    detection("VideoBlurDetection", r.VideoBlur, thresholds);
    detection("VideoSceneChangeDetection", r.VideoSceneChange, thresholds);
    detection("VideoDelay", r.VideoDelay, switched);
    detection("PTZMoving", r.PTZMoving, switched);
    detection("VideoBlackAndWhite", r.VideoBlackAndWhite, thresholds);
    detection("VideoDramaticChange", r.VideoDramaticChange, thresholds);
    detection("VideoAvailability", r.VideoAvailability, switched);
    detection("SnowflakeDetection", r.Snowflake, levels);
    detection("VideoAlgorithmType", r.VideoAlgorithmType, algorithms);
    detection("VideoFilckeringDetection", r.VideoFilckering, levels);
    detection("VideoLossFrameDetection", r.VideoLossFrame, levels);
    io.flag("IsCompareRecord", r.IsCompareRecord);
};

// The texts of a device are UTF-8 on both sides.
constexpr auto videoInput = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.bytes("Name", r.Name);
    io.bytes("ControlID", r.ControlID);
    io.bytes("MainStreamUrl", r.MainStreamUrl);
    io.bytes("ExtraStreamUrl", r.ExtraStreamUrl);
    io.word("ServiceType", r.ServiceType, transports);
};
constexpr auto device = []<class Io>(Io& io, auto& r) {
    io.bytes("Address", r.Address);
    io.num("Port", r.Port);
    io.bytes("UserName", r.UserName);
    io.bytes("Password", r.Password);
    io.bytes("ProtocolType", r.ProtocolType);
    auto& count = Io::reading ? r.ReturnedVideoInputCount : r.VideoInputCount;
    io.list("VideoInputs", callers(r.VideoInputs, r.VideoInputCount), count, videoInput);
};

constexpr std::string_view streamNames[] = {"", "Main", "Extra1", "Extra2", "Extra3", "Snapshot", "Object"};
constexpr std::string_view inputTypeNames[] = {"", "STD", "AHD", "NORVR", "VGA"};
constexpr std::string_view sourceTypeNames[] = {"", "Device", "Center", "Third"};
constexpr std::string_view recordTypeNames[] = {"", "All", "Manual", "Alarm"};

constexpr auto record = [](auto& io, auto& r) {
    io.as("StartTime", r.StartTime, timeRecord);
    io.word("SourceType", r.SourceType, sourceTypeNames, {.empty = Empty::left});
    io.word("RecordType", r.RecordType, recordTypeNames, {.empty = Empty::left});
    io.num("PreSeconds", r.PreSeconds);
    if constexpr (requires { r.LocalRecordFilePath; }) io.text("LocalRecordFilePath", r.LocalRecordFilePath);
};
constexpr auto source = []<class Io>(Io& io, auto& r) {
    io.as({"StartTime", r.HasStartTime}, r.StartTime, timeRecord);
    if constexpr (Io::reading) {
        io.text({"Device", r.HasDevice}, r.Device);
        io.object({"DeviceInfo", r.HasDeviceInfo}, r.DeviceInfo, device);
    } else {
        if (!(r.HasDevice && r.Device[0]) && !(r.HasDeviceInfo && r.DeviceInfo.Address[0])) return;
        io.text("Device", r.Device);
        if (r.DeviceInfo.Address[0]) io.object("DeviceInfo", r.DeviceInfo, device);
    }
    io.text("Path", r.Path);
    io.num("VideoChannel", r.VideoChannel);
    io.word("VideoStream", r.VideoStream, streamNames, {.anyCase = true});
    io.num("Duration", r.Duration);
    io.word("VideoChannelSourceInputType", r.InputType, inputTypeNames);
    io.object({"RecordInfo", r.HasRecordInfo}, r.RecordInfo, record);
    io.object({"CompareRecordInfo", r.HasCompareRecordInfo}, r.CompareRecordInfo, record);
};
constexpr auto task = []<class Io>(Io& io, auto& r) {
    if (!Io::reading && !r.Profile[0]) return; // a task without a profile has nothing to do
    io.text("Profile", r.Profile);
    auto& count = Io::reading ? r.ReturnedSourceCount : r.SourceCount;
    io.list("Sources", callers(r.Sources, r.SourceCount), count, source);
};

constexpr auto projectTask = []<class Io>(Io& io, auto& r) -> bool {
    if (!Io::reading && !r.Name[0]) return false;
    io.flag("Enable", r.Enable);
    io.text("Name", r.Name);
    io.as("TimeSection", r.Schedule, timeSections);
    io.flag("IsCycle", r.IsCycle, Flag::one);
    io.flag("IsRepeat", r.IsRepeat, Flag::one);
    io.num("CycleInterval", r.CycleInterval);
    return true;
};
constexpr auto project = []<class Io>(Io& io, auto& r) {
    auto& count = Io::reading ? r.ReturnedTaskCount : r.TaskCount;
    io.list("Tasks", callers(r.Tasks, r.TaskCount), count, projectTask);
};

constexpr auto channelProjects = [](auto& io, auto& r) {
    io.text({"TourProject", r.HasTourProject}, r.TourProject);
    io.text({"RealTimeProject", r.HasRealTimeProject}, r.RealTimeProject);
};
constexpr auto realProject = [](auto& io, auto& r) {
    io.text("Project", r.Project);
    io.object("Task", r.Task, task);
};

// A table of records under their names. It is read as a whole or not at all.
template <class Record, class Members>
constexpr auto tableOfNamed(Members) {
    return []<class Io>(Io& io, auto& r) -> bool {
        const std::span<Record> records = recordsOf<Record>(r);
        if constexpr (Io::reading) {
            if (records.empty() || io.json.size() > r.Count) return false;
            io.named(self, records, r.ReturnedCount, &Record::Name, Members{});
        } else {
            if (!r.Records) return false;
            io.named(self, records, r.Count, &Record::Name, Members{});
        }
        return true;
    };
}
template <class Record, class Members>
constexpr auto listOf(Members) {
    return []<class Io>(Io& io, auto& r) -> bool {
        auto& count = Io::reading ? r.ReturnedCount : r.Count;
        if (!r.Records && r.Count != 0) return false;
        io.list(self, recordsOf<Record>(r), count, Members{});
        return true;
    };
}

// One task alone. The reply names it as "VideoDiagnosisTask.night".
constexpr std::string_view taskPrefix = "VideoDiagnosisTask.";
constexpr auto singleTask = []<class Io>(Io& io, auto& r) -> bool {
    const auto tasks = recordsOf<VideoDiagnosisTaskInfo>(r);
    if (tasks.empty() || (!Io::reading && r.Count != 1)) return false;
    if constexpr (Io::reading) {
        r.ReturnedCount = io.json.present();
        const std::string_view name = io.origin.reply["params"]["name"].str();
        if (name.starts_with(taskPrefix)) text::toLocal(name.substr(taskPrefix.size()), tasks[0].Name);
    }
    task(io, tasks[0]);
    return true;
};

constexpr auto caps = []<class Io>(Io& io, auto& r) {
    io.texts("SupportedType", r.SupportedTypes, r.SupportedTypeCount);
    io.num("MaxProfiles", r.MaxProfiles);
    io.num("MaxTasks", r.MaxTasks);
    io.num("MaxSourcesOfTask", r.MaxSourcesOfTask);
    io.num("MaxProjects", r.MaxProjects);
    if constexpr (Io::reading) {
        io.num("SupportedProfileConfig", r.SupportedProfileConfig);
        io.num("MaxSources", r.MaxSources);
        io.num("MaxConcurrent", r.MaxConcurrent);
        io.num("LeftSources", r.LeftSources);
        io.num("LeftDiskSpace", r.LeftDiskSpace);
        io.num("LeftDiskUsedDays", r.LeftDiskUsedDays);
    }
};
constexpr auto collect = [](auto& io, auto& r) { io.num(self, r.Channels); };
constexpr auto state = [](auto& io, auto& r) {
    if (io.json.isNull()) return;
    io.flag("Enable", r.Enable);
    io.flag("Running", r.Running);
    io.text("CurrentProject", r.CurrentProject);
    io.text("CurrentTask", r.CurrentTask);
    io.text("CurrentProfile", r.CurrentProfile);
    io.num("SourceCountOfCurrentTask", r.SourceCountOfCurrentTask);
    io.num("IndexOfCurrentSource", r.IndexOfCurrentSource);
    io.as("CurrentTimeSection", r.CurrentTimeSection, timeSection);
    io.num("TaskCountOfCurrentProject", r.TaskCountOfCurrentProject);
    io.num("IndexOfCurrentTask", r.IndexOfCurrentTask);
    r.TaskState = GetJsonIntInRange(io.json["TaskState"], 0, 3, -1);
};

// Records point to arrays of the caller's own, so they are never cleared as a whole.
template <class Members>
constexpr Codec buffer(Members members) {
    return codec<DiagnosisListBuffer, Missing::cleared>(members);
}
constexpr Reading over{.clear = Clear::nothing, .result = Result::notFalse, .noTable = NoTable::emptyRecord};
constexpr Writing only{.onlyOne = true};

constexpr Configuration rows[] = {
    {"VideoDiagnosisProfile", buffer(tableOfNamed<VideoDiagnosisProfileInfo>(profile)), over, only},
    {"VideoDiagnosisTask", buffer(tableOfNamed<VideoDiagnosisTaskInfo>(task)), over, only},
    {"VideoDiagnosisTask.x", buffer(singleTask), over, only},
    {"VideoDiagnosisProject", buffer(tableOfNamed<VideoDiagnosisProjectInfo>(project)), over, only},
    {"VideoDiagnosisGlobal",
     buffer(listOf<VideoDiagnosisGlobalInfo>(channelProjects)),
     {.clear = Clear::nothing,
      .result = Result::notFalse,
      .noTable = NoTable::passedOver,
      .types = anArray,
      .otherType = NoTable::passedOver},
     only},
    {.name = "VideoDiagnosisRealProject",
     .record = writeOnly<DiagnosisListBuffer>(listOf<VideoDiagnosisRealProjectInfo>(realProject)),
     .writing = only},
    {"videoDiagnosisServer.getCaps",
     codec<VideoDiagnosisCaps>(caps),
     {.result = Result::notFalse, .source = "caps", .noTable = NoTable::emptyRecord},
     only},
    {"videoDiagnosisServer.factory.getCollect",
     readOnly<VideoDiagnosisCollect>(collect),
     {.result = Result::notFalse, .source = "channels", .noTable = NoTable::emptyRecord}},
    {"videoDiagnosisServer.getState",
     readOnly<VideoDiagnosisState>(state),
     {.result = Result::notFalse,
      .source = "state",
      .noTable = NoTable::emptyRecord,
      .records = Records::perItem,
      .types = anObject | anArray,
      .otherType = NoTable::passedOver}},
};

} // namespace

const Family diagnoses = {rows};

} // namespace devcodec::config::analyse
