// Video diagnosis: what a device found in its pictures. It is searched, or followed while it is found.
//
//     CReqVideoDiagnosisStartFind find;
//     find.condition = condition;
//     ...
//     CReqVideoDiagnosisDoFind next;
//     next.token = find.token;
//     next.count = 20;
//     ...
//     show(next.results);
//
// Two services answer alike: that of one device, and the manager's of several.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/subscription.h"

#include <devcodec/request/diagnosis.h>

#include <optional>
#include <span>
#include <string>
#include <vector>

namespace devcodec {

// Only the faults that were looked for.
struct DiagnosisDetails {
    std::optional<DiagnosisStateDetail> dither;
    std::optional<DiagnosisStateDetail> striation;
    std::optional<DiagnosisStateDetailNoValue> loss;
    std::optional<DiagnosisStateDetail> cover;
    std::optional<DiagnosisStateDetailNoValue> frozen;
    std::optional<DiagnosisStateDetail> brightness;
    std::optional<DiagnosisStateDetail> contrast;
    std::optional<DiagnosisStateDetail> unbalance;
    std::optional<DiagnosisStateDetail> noise;
    std::optional<DiagnosisStateDetail> blur;
    std::optional<DiagnosisStateDetail> sceneChange;
    std::optional<DiagnosisStreamDetail> delay;
    std::optional<DiagnosisPtzDetail> ptzMoving;
    std::optional<DiagnosisStateDetail> blackAndWhite;
    std::optional<DiagnosisStateDetail> dramaticChange;
    std::optional<DiagnosisStreamDetail> availability;
    std::optional<DiagnosisStateDetail> snowflake;
    std::optional<DiagnosisAlgorithmDetail> algorithmType;
    std::optional<DiagnosisStateDetail> flicker;
    std::optional<DiagnosisStateDetail> lossFrame;
};

struct DiagnosisResult {
    DiagnosisResultRecord record = {}; // without the texts that are in the application's own memory:
    std::string project;
    std::string task;
    std::string profile;
    std::string device;
    DiagnosisDetails details;

    // Fills an application's record, and as much as it has room for of these texts. False: its dwSize can't
    // be true.
    bool copyTo(std::span<std::byte> caller) const;
};

struct DiagnosisCondition {
    std::optional<std::string> device;
    DateTime startTime = {};
    DateTime endTime = {};
    std::int32_t videoChannel = 0;
    std::vector<std::string> detections; // such as "VideoLossDetection"; none: all
    std::string project;
    std::vector<std::int32_t> states; // 0 Successed, 1 Failed
};

void writeCondition(json::Builder to, const DiagnosisCondition& c);
void readDiagnosisResult(const Reader& io, DiagnosisResult& r);

template <Method method>
struct StartFindDiagnosis : Request<method, objectAlways | resultRequired> {
    std::optional<DiagnosisCondition> condition; // none: all results
    std::uint32_t token = 0;                     // the reply
    std::uint32_t totalCount = 0;

    void write(json::Builder params) const override {
        const json::Builder to = params["condition"];
        if (condition) writeCondition(to, *condition);
    }
    void read(json::Value params) override {
        token = params["token"];
        totalCount = params["totalCount"];
    }
};

template <Method method>
struct FindDiagnosis : Request<method, objectAlways | resultRequired> {
    std::uint32_t token = 0;
    std::int32_t count = 0; // how many are wanted; not above 0: as many as the device sends
    std::int32_t beginNumber = 0;
    std::vector<DiagnosisResult> results; // the reply, never more than that

    void write(json::Builder params) const override {
        params["token"] = token;
        params["count"] = count;
        params["beginNumber"] = beginNumber;
    }
    bool complete(json::Value params) const override { return params["found"].present(); }
    void read(json::Value params) override {
        readObjects(params["results"], results, readDiagnosisResult,
                    itemsIn(params["found"].u32(), Quota::wanted<DiagnosisResult>(count)));
    }
};

template <Method method>
struct StopFindDiagnosis : Request<method, objectAlways | resultRequired> {
    std::uint32_t token = 0;

    void write(json::Builder params) const override { params["token"] = token; }
};

class DiagnosisTarget : public IREQ {
public:
    std::uint32_t diagnosis = 0; // the object that is followed
    std::uint32_t proc = 0;      // names the subscription

protected:
    explicit DiagnosisTarget(std::string_view method) noexcept : IREQ(method, objectAlways) {}

    void write(json::Builder params) const override {
        params["object"] = diagnosis;
        params["proc"] = proc;
    }
};
template <Method method>
struct AttachDiagnosis : Attach<method, "", NamedBy::nothing, DiagnosisTarget> {
    DiagnosisResult result; // of the last notification

    void read(json::Value params) override { readRecord(params["result"], result, readDiagnosisResult); }
};

using CReqVideoDiagnosisStartFind = StartFindDiagnosis<"videoDiagnosisServer.startFind">;
using CReqVideoDiagnosisDoFind = FindDiagnosis<"videoDiagnosisServer.doFind">;
using CReqVideoDiagnosisStopFind = StopFindDiagnosis<"videoDiagnosisServer.stopFind">;
using CReqVideoDiagnosisAttach = AttachDiagnosis<"videoDiagnosisServer.attach">;
using CReqVideoDiagnosisDetach = Detach<"videoDiagnosisServer.detach", CReqVideoDiagnosisAttach>;

using CReqVideoDiagnosisManagerStartFind = StartFindDiagnosis<"videoDiagnosisServerManager.startFind">;
using CReqVideoDiagnosisManagerDoFind = FindDiagnosis<"videoDiagnosisServerManager.doFind">;
using CReqVideoDiagnosisManagerStopFind = StopFindDiagnosis<"videoDiagnosisServerManager.stopFind">;
using CReqVideoDiagnosisManagerAttach = AttachDiagnosis<"videoDiagnosisServerManager.attach">;
using CReqVideoDiagnosisManagerDetach =
    Detach<"videoDiagnosisServerManager.detach", CReqVideoDiagnosisManagerAttach>;

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field diagnosisText[] = {own(u64), own(u32)};
inline constexpr Field diagnosisResult[] = {
    u32,     4 * record(diagnosisText), 2 * array(6, u32), 5 * u32,           text(64), text(128),
    4 * u32, array(8, text(128)),       text(256),         2 * array(6, u32),
};
inline constexpr Field diagnosisState[] = {3 * u32, text(256)};
inline constexpr Field diagnosisStateNoValue[] = {2 * u32, text(256)};
inline constexpr Field diagnosisStream[] = {3 * u32};
inline constexpr Field diagnosisPtz[] = {6 * u32};
inline constexpr Field diagnosisAlgorithm[] = {8 * u32};

template <>
inline constexpr Layout layoutOf<DiagnosisResultRecord> = diagnosisResult;
template <>
inline constexpr Layout layoutOf<DiagnosisStateDetail> = diagnosisState;
template <>
inline constexpr Layout layoutOf<DiagnosisStateDetailNoValue> = diagnosisStateNoValue;
template <>
inline constexpr Layout layoutOf<DiagnosisStreamDetail> = diagnosisStream;
template <>
inline constexpr Layout layoutOf<DiagnosisPtzDetail> = diagnosisPtz;
template <>
inline constexpr Layout layoutOf<DiagnosisAlgorithmDetail> = diagnosisAlgorithm;

} // namespace devcodec::versions
