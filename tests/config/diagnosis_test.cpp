/*
 * Reads and writes the tables of video diagnosis: profiles, tasks, projects, the assignment per
 * channel, and what the server reports about itself. Lists go through a DiagnosisListBuffer, which
 * holds the room, the number returned and a pointer to the caller's records; the configuration's
 * name decides what type those records have. Nested sources, inputs and tasks lie in further
 * arrays that the caller links up before reading. Most tests pack what they read and compare it
 * with the text that was sent, often reusing the same records to catch leftovers.
 */
#include "support.h"

#include <devcodec/config/diagnosis.h>

using namespace devcodec::test;

namespace {

int read(const char* name, const std::string& table, DiagnosisListBuffer& buffer) {
    return CLIENT_ParseData(name, reply(table).c_str(), &buffer, sizeof buffer, nullptr);
}

// A detection is asked for by setting its pointer in the profile. Those left null are skipped on
// reading and absent from the packed text.
TEST(DiagnosisProfiles, HoldTheDetectionsThatTheCallerAsksFor) {
    DiagnosisThresholdDetection dither = {};
    DiagnosisStriationDetection striation = {};
    DiagnosisDurationDetection loss = {}, frozen = {};
    DiagnosisRangeDetection brightness = {};
    // Starts with other values than the table brings, so that each one has to be overwritten.
    DiagnosisLevelDetection snow = {1, 2, 3, 4};
    DiagnosisAlgorithmDetection algorithm = {};
    VideoDiagnosisProfileInfo profiles[2] = {};
    profiles[0].VideoDither = &dither;
    profiles[0].VideoStriation = &striation;
    profiles[0].VideoLoss = &loss;
    profiles[0].VideoFrozen = &frozen;
    profiles[0].VideoBrightness = &brightness;
    profiles[0].Snowflake = &snow;
    profiles[0].VideoAlgorithmType = &algorithm;
    DiagnosisListBuffer buffer = {2, 0, profiles};
    // The text stops before its last two braces, so that a further detection can be added to the
    // profile. Closing it with "}}" gives the text expected back.
    const std::string known = R"({"day": {"IsCompareRecord": true,
        "VideoDitherDetection": {"Enable": true, "MinDuration": 5, "Threshold1": 200, "Threshold2": 7},
        "VideoLossDetection": {"Enable": true, "MinDuration": 6},
        "VideoFrozenDetection": {"Enable": true, "MinDuration": 8},
        "VideoStriationDetection": {"Enable": true, "MinDuration": 1, "Threshold1": 2, "Threshold2": 3,
        "UVDetection": 1}, "VideoBrightnessDetection": {"Enable": false, "MinDuration": 1, "LowerThreshold1": 2,
        "LowerThreshold2": 3, "UpperThreshold1": 4, "UpperThreshold2": 5},
        "SnowflakeDetection": {"Enable": true, "MinDuration": 4, "WarnThreshold": 2, "AlarmThreshold": 3},
        "VideoAlgorithmType": {"Enable": true, "FaceAlgorithmThreshold": 1, "HumanBodyAlgorithmThreshold": 2,
        "VehicleAlgorithmThreshold": 3, "PlateNumAlgorithmThreshold": 4,
        "FaceAlgorithm": {"DetectionPercent": 5, "RecognitionPercent": 6, "AttributePercent": 7},
        "HumanBodyAlgorithm": {"DetectionPercent": 5, "RecognitionPercent": 6, "AttributePercent": 7},
        "VehicleAlgorithm": {"DetectionPercent": 5, "RecognitionPercent": 6, "AttributePercent": 7},
        "PlateNumAlgorithm": {"DetectionPercent": 5, "RecognitionPercent": 6, "AttributePercent": 7}})";
    // The profile has no pointer for the blur detection, so the reply is accepted and that part
    // dropped.
    ASSERT_EQ(read("VideoDiagnosisProfile", known + R"(, "VideoBlurDetection": {"Enable": true}}})", buffer),
              1);
    EXPECT_EQ(buffer.ReturnedCount, 1);
    EXPECT_STREQ(profiles[0].Name, "day");
    // Count is still 2 here, and the blank second profile isn't written.
    EXPECT_EQ(normal(pack("VideoDiagnosisProfile", &buffer)), normal(known + "}}"));
    // Three profiles for a room of two fail as a whole instead of being cut to two.
    EXPECT_EQ(read("VideoDiagnosisProfile", R"({"a": {}, "b": {}, "c": {}})", buffer), 0) << "too many";

    char text[64];
    buffer.Count = 0;
    EXPECT_EQ(CLIENT_PacketData("VideoDiagnosisProfile", &buffer, sizeof buffer, text, sizeof text), 0)
        << "there is nothing to write";
}

// The bare value of a task, without a name around it. The tests below put it under a name, into
// the reply for a single task and into a project.
const std::string task =
    R"({"Profile": "day", "Sources": [{"Device": "d", "DeviceInfo": {"Address": "a", "Port": 1,
    "UserName": "u", "Password": "p", "ProtocolType": "t", "VideoInputs": [{"Enable": true, "Name": "n",
    "ControlID": "c", "MainStreamUrl": "m", "ExtraStreamUrl": "e", "ServiceType": "UDP"}]}, "VideoChannel": 2,
    "VideoStream": "Extra2", "Duration": 3, "Path": "f", "VideoChannelSourceInputType": "NORVR",
    "StartTime": "2026-05-06 07:08:09", "RecordInfo": {"StartTime": "2026-05-06 07:08:10", "SourceType": "Center",
    "RecordType": "Alarm", "PreSeconds": 4, "LocalRecordFilePath": "l"}, "CompareRecordInfo":
    {"StartTime": "2026-05-06 07:08:11", "SourceType": "Third", "RecordType": "All", "PreSeconds": 5}}]})";

TEST(DiagnosisTasks, HaveTheirSourcesInTheCallersArrays) {
    DiagnosisVideoInput inputs[3] = {}; // room for more than the device has
    DiagnosisSourceInfo sources[2] = {};
    sources[0].DeviceInfo.VideoInputs = inputs;
    sources[0].DeviceInfo.VideoInputCount = 3;
    VideoDiagnosisTaskInfo info = {};
    info.Sources = sources;
    info.SourceCount = 2;
    DiagnosisListBuffer buffer = {1, 0, &info};
    ASSERT_EQ(read("VideoDiagnosisTask", R"({"night": )" + task + "}", buffer), 1);
    EXPECT_EQ(info.ReturnedSourceCount, 1);
    // From here on the record offers room for one source only, until it is raised to 2 again
    // further down.
    info.SourceCount = info.ReturnedSourceCount;
    // The device offered one input for a room of three, and the two spare ones must not show up in
    // the text.
    EXPECT_EQ(normal(pack("VideoDiagnosisTask", &buffer)), normal(R"({"night": )" + task + "}"));

    // The name is taken from the reply and not from the request: "VideoDiagnosisTask.a.b" gives
    // "a.b", everything after the first dot, though "x" was asked for.
    const std::string single =
        R"({"result": true, "params": {"name": "VideoDiagnosisTask.a.b", "table": )" + task + "}}";
    ASSERT_EQ(CLIENT_ParseData("VideoDiagnosisTask.x", single.c_str(), &buffer, sizeof buffer, nullptr), 1);
    EXPECT_STREQ(info.Name, "a.b");
    // A single task is written bare, without its name as a key.
    EXPECT_EQ(normal(pack("VideoDiagnosisTask.x", &buffer)), normal(task));

    // Copying info copies its pointers, so this project uses the same sources and inputs as the
    // task above.
    VideoDiagnosisRealProjectInfo real = {"p", {}, info};
    buffer.Records = &real;
    EXPECT_EQ(normal(pack("VideoDiagnosisRealProject", &buffer)),
              normal(R"([{"Project": "p", "Task": )" + task + "}]"));

    // A blank task leaves out the whole "Task" member instead of writing an empty one.
    real.Task = {};
    EXPECT_EQ(normal(pack("VideoDiagnosisRealProject", &buffer)), normal(R"([{"Project": "p"}])"));

    // The name counts, but a login without an address isn't lost, nor is a task without a profile.
    const std::string named = R"({"Profile": "", "Sources": [{"Device": "d", "DeviceInfo": {"Address": "",
        "Port": 1, "UserName": "u", "Password": "p", "ProtocolType": "t"}, "VideoChannel": 2, "VideoStream": "Main",
        "Duration": 3, "Path": "f", "VideoChannelSourceInputType": "STD"}]})";
    // Records pointed to the project until now. It has to fit the name passed along, because the
    // buffer itself doesn't tell the type.
    buffer.Records = &info;
    // No room for inputs is no error as long as the reply lists none.
    sources[0].DeviceInfo.VideoInputCount = 0;
    ASSERT_EQ(read("VideoDiagnosisTask.x", named, buffer), 1);
    EXPECT_EQ(normal(pack("VideoDiagnosisTask.x", &buffer)), normal(named));

    ASSERT_EQ(read("VideoDiagnosisTask", R"({"night": )" + named + "}", buffer), 1);
    EXPECT_EQ(normal(pack("VideoDiagnosisTask", &buffer)), normal(R"({"night": )" + named + "}"));
    // Null is a valid answer for a single task. It must come back as null and not as the task that
    // was read just before.
    ASSERT_EQ(read("VideoDiagnosisTask.x", "null", buffer), 1);
    EXPECT_EQ(normal(pack("VideoDiagnosisTask.x", &buffer)), normal("null")) << "there is no such task";

    // A task is read again over the last one, and as a whole or not at all.
    const auto taskOf = [](const char* devices) {
        return R"({"night": {"Profile": "p", "Sources": [)" + std::string(devices) + "]}}";
    };
    info.SourceCount = 2;
    // Two sources are followed by one, and then the packed task must hold one: the second source
    // still lies in the array but no longer counts.
    EXPECT_EQ(read("VideoDiagnosisTask", taskOf(R"({"Device": "a"}, {"Device": "b"})"), buffer), 1);
    EXPECT_EQ(read("VideoDiagnosisTask", taskOf(R"({"Device": "x"})"), buffer), 1);
    EXPECT_EQ(devcodec::json::Document::read(pack("VideoDiagnosisTask", &buffer))["night"]["Sources"].size(),
              1);
    // Three sources for a room of two make the read fail, so a task is never shortened without
    // notice.
    EXPECT_EQ(
        read("VideoDiagnosisTask", taskOf(R"({"Device": "a"}, {"Device": "b"}, {"Device": "c"})"), buffer),
        0);

    info.Sources = nullptr;
    for (const char* name : {"VideoDiagnosisTask", "VideoDiagnosisTask.x"})
        EXPECT_EQ(read(name, taskOf(R"({"Device": "a"})"), buffer), 0) << "no room for the sources: " << name;
}

TEST(DiagnosisProjects, RunTasksBySchedule) {
    DiagnosisProjectTask tasks[4] = {};
    VideoDiagnosisProjectInfo project = {};
    project.Tasks = tasks;
    project.TaskCount = 4;
    DiagnosisListBuffer buffer = {1, 0, &project};
    // "Version" is a number and so no project, although it stands beside one in the same object.
    ASSERT_EQ(read("VideoDiagnosisProject", R"({"p": {"Tasks": [{"Enable": true, "Name": "t", "IsCycle": true,
        "IsRepeat": false, "CycleInterval": 5, "TimeSection": [["1 08:00:00-17:30:00"]]}, null,
        {"Name": "u"}]}, "Version": 1})",
                   buffer),
              1);
    // The null in the middle is counted, as it keeps the place of the task behind it.
    EXPECT_EQ(project.ReturnedTaskCount, 3);
    EXPECT_EQ(tasks[0].Schedule[0][0].endMinute, 30);
    const devcodec::json::Document text =
        devcodec::json::Document::read(pack("VideoDiagnosisProject", &buffer));
    const devcodec::json::Value written = text["p"]["Tasks"];
    // The array has room for four tasks, and the untouched last one isn't written.
    EXPECT_EQ(written.size(), 3) << "a task without a name is none";
    // Times are written without leading zeros, so the text differs from the one sent. That is why
    // this test looks at single members instead of comparing the whole.
    EXPECT_EQ(written[0]["TimeSection"][0][0].str(), "1 8:0:0-17:30:0");
    EXPECT_TRUE(written[1].isNull());
    EXPECT_EQ(written[2]["Name"].str(), "u") << "tasks keep their places";

    // An empty list comes back as an empty list, although three tasks were read into the same
    // array before.
    const std::string idle = R"({"p": {"Tasks": []}})";
    ASSERT_EQ(read("VideoDiagnosisProject", idle, buffer), 1);
    EXPECT_EQ(normal(pack("VideoDiagnosisProject", &buffer)), normal(idle));

    VideoDiagnosisGlobalInfo channels[5] = {};
    buffer = {5, 0, channels};
    // There is room for five channels and the table has three. The null at the end is written
    // again, and the two unused channels aren't.
    const std::string table = R"([{"TourProject": "a"}, {"RealTimeProject": "b"}, null])";
    ASSERT_EQ(read("VideoDiagnosisGlobal", table, buffer), 1);
    EXPECT_EQ(normal(pack("VideoDiagnosisGlobal", &buffer)), normal(table));
}

TEST(DiagnosisServer, TellsWhatItCanAndDoes) {
    // The size comes from the type of the argument, so handing over an array of two states offers
    // room for both.
    const auto ask = [](const char* name, const std::string& params, auto& record) {
        const std::string text = R"({"result": true, "params": )" + params + "}";
        return CLIENT_ParseData(name, text.c_str(), &record, sizeof record, nullptr);
    };
    VideoDiagnosisCaps caps;
    ASSERT_EQ(ask("videoDiagnosisServer.getCaps", R"({"caps": {"SupportedType": ["a", "b"], "MaxTasks": 3,
        "LeftDiskSpace": 4}})",
                  caps),
              1);
    EXPECT_EQ(caps.LeftDiskSpace, 4U);
    // Limits missing from the reply are written as 0, while LeftDiskSpace is only read and never
    // written back.
    EXPECT_EQ(normal(pack("videoDiagnosisServer.getCaps", &caps)),
              normal(R"({"SupportedType": ["a", "b"], "MaxTasks": 3, "MaxProfiles": 0, "MaxProjects": 0,
        "MaxSourcesOfTask": 0})"));
    VideoDiagnosisCollect collect;
    ASSERT_EQ(ask("videoDiagnosisServer.factory.getCollect", R"({"channels": 8})", collect), 1);
    EXPECT_EQ(collect.Channels, 8);
    VideoDiagnosisState states[2];
    ASSERT_EQ(ask("videoDiagnosisServer.getState", R"({"state": [{"Running": true, "TaskState": 3},
        {"CurrentTask": "t", "CurrentTimeSection": "1 08:00:00-18:00:00", "TaskState": 4}]})",
                  states),
              1);
    // State 3 is taken over as it is, but the 4 of the second entry becomes -1.
    EXPECT_EQ(states[0].TaskState, 3);
    EXPECT_STREQ(states[1].CurrentTask, "t");
    EXPECT_EQ(states[1].CurrentTimeSection.beginHour, 8);
    EXPECT_EQ(states[1].TaskState, -1);
}

} // namespace
