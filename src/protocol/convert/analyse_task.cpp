#include "protocol/convert/analyse_task.h"

#include "protocol/names/event_names.h"

namespace devcodec {

void ParseRemoteStream(json::Value stream, RemoteStreamInfo& r) noexcept {
    stream["Protocol"].text(r.szProtocol);
    stream["Path"].text(r.szPath);
    stream["UserName"].text(r.szUserName);
    stream["Password"].text(r.szPassword);
    stream["IP"].text(r.szIP);
    r.nPort = stream["Port"];
    r.nChannel = stream["Channel"];
    r.nSubtype = stream["Subtype"];
}

void ParseAnalyseTaskRule(json::Value rule, AnalyseTaskRule& r) noexcept {
    const json::Value type = rule["Type"];
    rule["Class"].text(r.szClass);
    type.text(r.szType);
    rule["Name"].text(r.szName);
    r.nEventCode = GetRuleTypeByName(type.str());
}

} // namespace devcodec
