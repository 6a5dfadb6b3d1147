// Recorders that burn recordings to discs, each for a case. The object is that of
// CReqBurnSessionManagerInstance.
#pragma once

#include "protocol/request/query.h"
#include "protocol/request/record_finder_other.h"
#include "protocol/request/subscription.h"

#include <vector>

namespace devcodec {

struct CReqBurnSessionManagerInstance : Request<"BurnerSessionManager.factory.instance", createsObject> {};
struct CReqBurnSessionManagerDestroy : Request<"BurnerSessionManager.destroy"> {};

struct CReqBurnSessionManagerGetSessionNum : Listing<"BurnerSessionManager.getSessionNum"> {
    std::int32_t num = 0; // the reply

    void read(json::Value params) override { num = params["num"]; }
};

inline constexpr std::size_t mostBurnCases = 1024; // whatever a device sends

struct CReqBurnSessionManagerAttachCase
    : Attach<"BurnerSessionManager.attachCase", "client.notifyBurnSessionCase", NamedBy::nothing> {
    std::vector<BurnCaseRecord> records; // of the last notification

    void read(json::Value params) override {
        const auto burnCase = [](const Reader& io, BurnCaseRecord& r) { readRecord(io, r); };
        readObjects(params["recordList"], records, burnCase, mostBurnCases);
    }
};
using CReqBurnSessionManagerDetachCase =
    Detach<"BurnerSessionManager.detachCase", CReqBurnSessionManagerAttachCase>;

} // namespace devcodec
