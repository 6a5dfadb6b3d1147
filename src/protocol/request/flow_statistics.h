// Statistics of the traffic's flow. It isn't known how this service is called: these requests read what it
// sends, and are never sent themselves.
#pragma once

#include "protocol/convert/traffic.h"
#include "protocol/request/query.h"
#include "protocol/request/subscription.h"

#include <devcodec/request/flow_statistics.h>

#include <vector>

namespace devcodec {

inline constexpr std::size_t mostFlowRecords = 1024; // of a notification, whatever a device sends
inline void readFlowRecord(const Reader& io, TrafficFlowRecord& r) { ParseTrafficFlowRecord(io.json, r); }

struct CReqTrafficFluxStatAttach : Attach<"", ""> {
    std::vector<TrafficFlowRecord> records; // of the last notification

    bool sendable() const override { return false; }
    void read(json::Value params) override {
        readObjects(params["info"], records, readFlowRecord, mostFlowRecords);
    }
};

struct FlowStatisticsRequest : Request<"", resultRequired> {
    bool sendable() const override { return false; }
};

struct CReqTrafficFluxStatStartFind : FlowStatisticsRequest {
    std::uint32_t token = 0; // the reply: names the search
    std::uint32_t totalCount = 0;

    void read(json::Value params) override {
        token = params["token"];
        totalCount = params["totalCount"];
    }
};

struct CReqTrafficFluxStatDoFind : FlowStatisticsRequest {
    std::vector<TrafficFlowRecord> records; // the reply

    void read(json::Value params) override {
        readObjects(params["info"], records, readFlowRecord, itemsIn(params["found"].i32(), SIZE_MAX));
    }
};

struct CReqTrafficFluxStatStopFind : FlowStatisticsRequest {};

// From a reply that has its "caps" beside "result".
inline void ParseTrafficFlowStatCaps(json::Value reply, TrafficFlowStatCaps& caps) noexcept {
    caps.bRealFlow = reply["caps"]["SupportRealFlowStatCaps"];
    caps.bPeriodFlow = reply["caps"]["SupportPeriodFlowStatCaps"];
    caps.bInstantFlow = reply["caps"]["SupportInstantFlowStatCaps"];
}

} // namespace devcodec

namespace devcodec::versions {

inline constexpr Field trafficFlowStatCaps[] = {3 * u32};

template <>
inline constexpr Layout layoutOf<TrafficFlowStatCaps> = trafficFlowStatCaps;

} // namespace devcodec::versions
