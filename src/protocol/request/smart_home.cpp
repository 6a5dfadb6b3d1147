#include "protocol/request/smart_home.h"

namespace devcodec {

namespace {

constexpr std::string_view typeNames[] = {"", "Projector", "SequencePower"};

} // namespace

// {"Projector": [{"DeviceID": ..., "Name": ...}, ...], ...}
void CReqSmartHomeGetDeviceList::read(json::Value params) {
    devices.clear();
    params["Devices"].members([&](std::string_view type, json::Value sent) {
        for (const json::Value item : sent) {
            if (item.isNull()) continue;
            readRecord(item, devices.emplace_back(), [&](const Reader& io, SmartHomeDevice& r) {
                r.emType = TextToEnum(type, typeNames);
                io.text("DeviceID", r.szDeviceID);
                io.text("Name", r.szName);
            });
        }
    });
}

void CReqConfirmAuthorizedResult::write(json::Builder params) const {
    params["TriggerResult"] = triggerResult;
    if (qrCode)
        params["QRCode"].text(*qrCode);
    else
        params["QRCode"]; // null
    params["IsTest"] = isTest;
    params["Timeout"] = timeout;
    params["ExpiryTime"] = expiryTime;
}

} // namespace devcodec
