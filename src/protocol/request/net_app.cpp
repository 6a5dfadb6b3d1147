#include "protocol/request/net_app.h"

#include "protocol/convert/network.h"

namespace devcodec {

namespace {

constexpr std::size_t mostInterfaces = 64;
constexpr std::string_view dhcpStateNames[] = {"Disable", "Working", "Success"};
constexpr std::string_view modemNames[] = {"", "3G", "3G1", "3G2", "3G3"};
constexpr std::string_view resourceNames[] = {
    "IPChanneIn",       "NetRemain",           "NetCapability", "RemotePreview", "RemotePlayAndDownload",
    "RemoteSendRemain", "RemoteSendCapability"};

constexpr auto netInterface = [](auto& io, auto& r) {
    io.flag("Valid", r.bValid);
    io.flag("Virtual", r.bVirtual);
    io.num("Speed", r.nSpeed);
    io.word("DHCP", r.emDhcpState, dhcpStateNames, {.unknown = -1});
    io.text("Name", r.szName);
    io.text("Type", r.szType);
    io.text("PhysicalAddress", r.szPhysicalAddress);
    io.text("ApSSID", r.szApSSID);
    io.text("ConnStatus", r.szConnStatus);
    io.texts("SupportedModes", r.szSupportedModes, r.nSupportedModeNum);
    io.flag("SupportLongPoE", r.bSupportLongPoE);
    io.text("NetCardName", r.szNetCardName);
    io.text("ModuleName", r.szModuleName);
    io.text("IMEI", r.szIMEI);
    io.text("ICCID", r.szICCID);
    io.text("IMSI", r.szIMSI);
};

constexpr auto pingStatus = [](auto& io, auto& r) {
    io.num("AveDelay", r.fAveDelay);
    io.num("LossRate", r.fLossRate);
};

constexpr auto netResources = [](const Reader& io, NetResourceStat& r) {
    for (std::size_t i = 0; i < std::size(resourceNames); ++i) {
        const json::Value left = io.json[resourceNames[i]];
        r.bIsText[i] = !left.isSigned();
        if (left.isSigned())
            r.nNumbers[i] = left;
        else
            left.text(r.szTexts[i]);
    }
};

constexpr auto mobileRssi = [](auto& io, auto& r) {
    io.word("WorkMode", r.emWorkMode, MobileWorkModeNames, {.anyCase = true});
    io.num("TD-SCDMA", r.nTdScdma);
    io.num("WCDMA", r.nWcdma);
    io.num("CDMA1x", r.nCdma1x);
    io.num("EDGE", r.nEdge);
    io.num("EVDO", r.nEvdo);
    io.num("TD-LTE", r.nTdLte);
    io.num("FDD-LTE", r.nFddLte);
    io.num("NR", r.nNr);
    io.num("RSSI", r.nRssi);
    io.num("SINR", r.nSinr);
    io.num("SignalLevel", r.nSignalLevel);
    io.text("BAND", r.szBand);
    io.num("ARFCN", r.nArfcn);
    io.num("BandWidth", r.nBandWidth);
    io.num("PCI", r.nPci);
    io.num("V2X_SINR", r.nV2xSinr);
    io.num("V2X_RSRP", r.nV2xRsrp);
    io.text("CELLID", r.szCellId);
    io.num("PLMN", r.nPlmn);
    io.text("TAC", r.szTac);
    io.num("RSRP", r.nRsrp);
    io.num("CSQ_RSSI", r.nCsqRssi, Default{99});
};

} // namespace

void CReqControlWifiConnectByWps::write(json::Builder params) const {
    const json::Builder info = params["info"];
    info["Type"] = type;
    info["SSID"].text(ssid);
    info["ApPin"].text(apPin);
    info["WLanPin"].text(wlanPin);
}

void CReqNetInterfaces::read(json::Value params) {
    readRecords(params["netInterface"], interfaces, netInterface, mostInterfaces);
}

void CReqGetPingStatus::read(json::Value params) { readRecord(params["status"], status, pingStatus); }

void CReqNetAppGetNetResourceStat::read(json::Value params) { readRecord(params, stat, netResources); }

void CReqNetAppGetMobileRSSI::write(json::Builder params) const {
    params["name"] = EnumToText(modem, modemNames);
}

void CReqNetAppGetMobileRSSI::read(json::Value params) { readRecord(params["info"], info, mobileRssi); }

} // namespace devcodec
