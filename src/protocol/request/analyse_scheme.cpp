#include "protocol/request/analyse_scheme.h"

namespace devcodec {

namespace {

constexpr auto schemeInfo = [](const Reader& io, AnalyseScheme& r) {
    io.num("schemeID", r.id);
    io.flag("schemeState", r.enabled);
    io.text("schemeName", r.name);
    if (const json::Value mode = io.json["masterSlaveMode"]; mode.present())
        r.masterSlaveMode = static_cast<std::int32_t>(static_cast<std::uint32_t>(mode.i32()) + 2);
};

} // namespace

void CReqGetSchemeInfo::read(json::Value params) { readRecords(params["Infos"], schemes, schemeInfo); }

} // namespace devcodec
