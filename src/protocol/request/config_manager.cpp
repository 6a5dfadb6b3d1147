#include "protocol/request/config_manager.h"

#include "protocol/convert/members.h"

namespace devcodec {

void CReqConfigDelete::read(json::Value params) {
    constexpr std::string_view names[] = {"NeedRestart", "NeedReboot", "WriteFileError", "CapsNotSupport",
                                          "ValidateFailed"}; // in order of their bits
    options = 0;
    for (const json::Value option : params["options"])
        if (const std::uint32_t bit = TextToEnumNoCase(option, names, UnknownWord::pastEnd);
            bit < std::size(names))
            options |= 1U << bit;
}

void CReqGetMediaEncryptConfig::read(json::Value params) {
    constexpr std::string_view algorithms[] = {"", "AES256-OFB", "SM4-OFB"};
    versions::clear(info);
    const json::Value table = params["table"];
    const Reader keyFrames(table["PrivateMediaEncrypt"]["KeyFrameEncrypt"]);
    keyFrames.flag("Enable", info.bKeyFrameEncrypt);
    keyFrames.num("VKUpdateTime", info.nVKUpdateTime);
    keyFrames.word("Algorithm", info.emAlgorithm, algorithms);
    info.bRTSPOverTls = table["RTSPOverTls"]["Enable"].flag();
}

void CReqGetConfigManagerCaps::read(json::Value params) {
    versions::clear(caps);
    const Reader io(params["Info"]);
    io.num("ImportAndExportType", caps.nImportAndExportType);
    io.flag("SupportPartExport", caps.bSupportPartExport);
    io.num("SupportPartImport", caps.nSupportPartImport);
}

void CReqConfigGetMemberNames::read(json::Value params) {
    names.clear();
    Reader(params).texts("names", names);
}

} // namespace devcodec
