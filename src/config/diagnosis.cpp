// Video diagnosis: profiles of detections, tasks with their sources, projects that run them by schedule.

#include "config/configuration.h"
#include "config/fields.h"
#include "protocol/convert/remote_device.h"

#include <devcodec/config/diagnosis.h>

#include <algorithm>
#include <utility>

namespace devcodec::config {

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
// Most thresholds have a byte, which keeps the low bits of a negative one too.
constexpr auto threshold = [](auto& io, const char* key, auto& field) {
    io.template num<std::int32_t>(key, field);
};
constexpr auto thresholds = [](auto& io, auto& r) {
    lasting(io, r);
    threshold(io, "Threshold1", r.Threshold1);
    threshold(io, "Threshold2", r.Threshold2);
};
constexpr auto striation = [](auto& io, auto& r) {
    thresholds(io, r);
    io.flag("UVDetection", r.UVDetection, Flag::number);
};
constexpr auto range = [](auto& io, auto& r) {
    lasting(io, r);
    threshold(io, "LowerThreshold1", r.LowerThreshold1);
    threshold(io, "LowerThreshold2", r.LowerThreshold2);
    threshold(io, "UpperThreshold1", r.UpperThreshold1);
    threshold(io, "UpperThreshold2", r.UpperThreshold2);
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
constexpr auto videoInput = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        io.num("Enable", r.Enable);
    else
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
    auto inputs = callers(r.VideoInputs, r.VideoInputCount);
    if constexpr (Io::reading) {
        io.list("VideoInputs", inputs, r.ReturnedVideoInputCount, videoInput);
    } else {
        const auto isEmpty = [](const auto& of) {
            return !of.Enable && !of.Name[0] && !of.ControlID[0] && !of.MainStreamUrl[0] &&
                   !of.ExtraStreamUrl[0];
        };
        inputs = withoutEmptyEnd(inputs, r.ReturnedVideoInputCount, isEmpty);
        io.list("VideoInputs", inputs, inputs.size(), videoInput);
    }
};

constexpr std::string_view streamNames[] = {"", "Main", "Extra1", "Extra2", "Extra3", "Snapshot", "Object"};
constexpr std::string_view inputTypeNames[] = {"", "STD", "AHD", "NORVR", "VGA"};
constexpr std::string_view sourceTypeNames[] = {"", "Device", "Center", "Third"};
constexpr std::string_view recordTypeNames[] = {"", "All", "Manual", "Alarm"};

constexpr auto record = [](auto& io, auto& r) {
    io.as("StartTime", r.StartTime, timeRecord);
    io.word({"SourceType", r.SourceType}, r.SourceType, sourceTypeNames);
    io.word({"RecordType", r.RecordType}, r.RecordType, recordTypeNames);
    io.num("PreSeconds", r.PreSeconds);
    if constexpr (requires { r.LocalRecordFilePath; }) io.text("LocalRecordFilePath", r.LocalRecordFilePath);
};
// A list in an array of the caller's own. Its count tells how many the device has, also when there is no room
// for all. The array is written as far as something stands in it.
constexpr auto listed = []<class Io>(Io& io, const char* key, auto records, auto& count, const auto& members,
                                     const auto& isEmpty, Empty empty = Empty::left) {
    if constexpr (Io::reading) {
        io.list(key, records, count, members);
        count = static_cast<std::remove_reference_t<decltype(count)>>(io.json[key].size());
    } else {
        records = withoutEmptyEnd(records, 0, isEmpty);
        io.list(key, records, records.size(), members, empty);
    }
};

constexpr auto source = []<class Io>(Io& io, auto& r) {
    io.as({"StartTime", r.HasStartTime}, r.StartTime, timeRecord);
    if constexpr (Io::reading) {
        io.text({"Device", r.HasDevice}, r.Device);
        io.object({"DeviceInfo", r.HasDeviceInfo}, r.DeviceInfo, device);
    } else {
        if (!(r.HasDevice && r.Device[0]) && !(r.HasDeviceInfo && r.DeviceInfo.Address[0])) return;
        io.text("Device", r.Device);
        if (r.HasDeviceInfo || r.DeviceInfo.Address[0]) io.object("DeviceInfo", r.DeviceInfo, device);
    }
    io.text("Path", r.Path);
    io.num("VideoChannel", r.VideoChannel);
    io.word("VideoStream", r.VideoStream, streamNames, {.anyCase = true});
    io.num("Duration", r.Duration);
    io.word("VideoChannelSourceInputType", r.InputType, inputTypeNames);
    io.object({"RecordInfo", r.HasRecordInfo}, r.RecordInfo, record);
    io.object({"CompareRecordInfo", r.HasCompareRecordInfo}, r.CompareRecordInfo, record);
};
constexpr auto task = [](auto& io, auto& r) {
    io.text("Profile", r.Profile);
    listed(io, "Sources", callers(r.Sources, r.SourceCount), r.ReturnedSourceCount, source,
           [](const auto& of) {
               return !(of.HasDevice && of.Device[0]) && !(of.HasDeviceInfo && of.DeviceInfo.Address[0]);
           });
};

// Sections are written without leading zeros.
constexpr Both schedule{timeSections.parse, [](json::Builder days, const auto& table) {
                            constexpr TimeWriter<7> section{"%d %d:%d:%d-%d:%d:%d"};
                            for (std::size_t day = 0; day < std::size(table); ++day)
                                for (std::size_t i = 0; i < std::size(table[day]); ++i)
                                    section(days[day][i], table[day][i]);
                        }};
// A task without a name is none, but those behind it keep their places: the device counts by them.
constexpr auto projectTask = []<class Io>(Io& io, auto& r) {
    if (!Io::reading && !r.Name[0]) return;
    io.flag("Enable", r.Enable);
    io.text("Name", r.Name);
    io.as("TimeSection", r.Schedule, schedule);
    io.flag("IsCycle", r.IsCycle, Flag::one);
    io.flag("IsRepeat", r.IsRepeat, Flag::one);
    io.num("CycleInterval", r.CycleInterval);
};
constexpr auto project = [](auto& io, auto& r) {
    const auto isEmpty = [](const auto& of) { return !of.Name[0]; };
    listed(io, "Tasks", callers(r.Tasks, r.TaskCount), r.ReturnedTaskCount, projectTask, isEmpty,
           Empty::written);
};

constexpr auto channelProjects = [](auto& io, auto& r) {
    io.text({"TourProject", r.HasTourProject}, r.TourProject);
    io.text({"RealTimeProject", r.HasRealTimeProject}, r.RealTimeProject);
};
constexpr auto realProject = [](auto& io, auto& r) {
    io.text("Project", r.Project);
    if (r.Task.Profile[0]) io.object("Task", r.Task, task);
};

// Whether there is room to read into. A caller who forgot the array of the first task's sources, or of the
// first project's tasks, would take the names alone for all that the device has.
template <class Record>
bool hasRoom(std::span<Record> records) {
    if (records.empty()) return false;
    if constexpr (requires(Record r) { r.Sources; })
        return !callers(records[0].Sources, records[0].SourceCount).empty();
    else if constexpr (requires(Record r) { r.Tasks; })
        return !callers(records[0].Tasks, records[0].TaskCount).empty();
    else
        return true;
}

// Whether all that the device has in a record found room there: written back, the others would be gone.
template <class Record>
bool isWhole(const Record& r) {
    if constexpr (requires { r.Sources; })
        return std::cmp_less_equal(r.ReturnedSourceCount, callers(r.Sources, r.SourceCount).size());
    else if constexpr (requires { r.Tasks; })
        return std::cmp_less_equal(r.ReturnedTaskCount, callers(r.Tasks, r.TaskCount).size());
    else
        return true;
}

// A list without records is no table to write. Only projects may be none.
enum class NoRecords { refused, null };

// A table of records under their names. It is read as a whole or not at all.
template <class Record, NoRecords none = NoRecords::refused, class Members>
constexpr auto tableOfNamed(Members) {
    return []<class Io>(Io& io, auto& r) -> bool {
        const std::span<Record> records = recordsOf<Record>(r);
        if constexpr (Io::reading) {
            std::size_t sent = 0;
            eachNamed(io.json, [&](std::string_view, json::Value) { ++sent; });
            if (!hasRoom(records) || sent > records.size()) return false;
            io.named(self, records, r.ReturnedCount, &Record::Name, Members{});
            return std::ranges::all_of(records.first(r.ReturnedCount), isWhole<Record>);
        } else {
            if (!r.Records || (r.Count == 0 && none == NoRecords::refused)) return false;
            io.named(self, records, r.Count, &Record::Name, Members{});
        }
        return true;
    };
}
// Channels without projects aren't written behind those that were read and the last one that has any.
constexpr bool isBlank(const VideoDiagnosisGlobalInfo& r) {
    return !r.HasTourProject && !r.HasRealTimeProject;
}
constexpr bool isBlank(const VideoDiagnosisRealProjectInfo&) { return false; }

template <class Record, NoRecords none = NoRecords::refused, class Members>
constexpr auto listOf(Members) {
    return [](auto& io, auto& r) -> bool {
        if (r.Count == 0 ? none == NoRecords::refused : !r.Records) return false;
        listInRoom(io, self, recordsOf<Record>(r), r.ReturnedCount, Members{},
                   [](const Record& last) { return isBlank(last); });
        return true;
    };
}

// One task alone. The reply names it as "VideoDiagnosisTask.night".
constexpr std::string_view taskPrefix = "VideoDiagnosisTask.";
constexpr auto singleTask = []<class Io>(Io& io, auto& r) -> bool {
    const auto tasks = recordsOf<VideoDiagnosisTaskInfo>(r);
    if (Io::reading ? !hasRoom(tasks) : tasks.size() != 1) return false;
    if constexpr (Io::reading) {
        r.ReturnedCount = io.json.present();
        const std::string_view name = io.origin.reply["params"]["name"].str();
        if (name.starts_with(taskPrefix)) text::toLocal(name.substr(taskPrefix.size()), tasks[0].Name);
    }
    if (!Io::reading && r.ReturnedCount == 0 && !tasks[0].Profile[0]) return true; // the device has none
    task(io, tasks[0]);
    return !Io::reading || isWhole(tasks[0]);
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
    io.bytes("CurrentProject", r.CurrentProject);
    io.bytes("CurrentTask", r.CurrentTask);
    io.bytes("CurrentProfile", r.CurrentProfile);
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
    return codec<DiagnosisListBuffer>(members);
}
constexpr Reading over{.clear = Clear::members, .result = Result::notFalse, .noTable = NoTable::emptyRecord};
constexpr Writing only{.onlyOne = true};

constexpr Configuration rows[] = {
    {"VideoDiagnosisProfile", buffer(tableOfNamed<VideoDiagnosisProfileInfo>(profile)), over, only},
    {"VideoDiagnosisTask", buffer(tableOfNamed<VideoDiagnosisTaskInfo>(task)), over, only},
    {"VideoDiagnosisTask.x", buffer(singleTask), over, only},
    {"VideoDiagnosisProject", buffer(tableOfNamed<VideoDiagnosisProjectInfo, NoRecords::null>(project)), over,
     only},
    {"VideoDiagnosisGlobal",
     buffer(listOf<VideoDiagnosisGlobalInfo>(channelProjects)),
     {.clear = Clear::members,
      .result = Result::notFalse,
      .noTable = NoTable::passedOver,
      .types = anArray,
      .otherType = NoTable::passedOver},
     only},
    {.name = "VideoDiagnosisRealProject",
     .record =
         writeOnly<DiagnosisListBuffer>(listOf<VideoDiagnosisRealProjectInfo, NoRecords::null>(realProject)),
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
      .otherType = NoTable::passedOver}},
};

} // namespace

extern const Family diagnosisTables = {rows};

} // namespace devcodec::config
