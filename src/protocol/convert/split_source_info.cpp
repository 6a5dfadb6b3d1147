#include "protocol/convert/split_source_info.h"

#include "protocol/convert/remote_device_info.h"
#include "protocol/names/split_words.h"

namespace devcodec {

namespace {

constexpr std::string_view pushStreamNames[] = {"Auto", "HIKVISION", "PS", "TS", "SVAC"};

// A long field counts before its short one.
template <std::size_t N, std::size_t M>
std::string either(const char (&first)[N], const char (&second)[M]) {
    return std::string(first[0] ? text::field(first) : text::field(second));
}

SplitSourceRecord pushed(const SplitSourceInfo& info) {
    SplitSourceRecord source;
    source.szConnectingMethod = info.emTransport == 1 ? "UDP-Push" : "TCP-Push";
    if (info.emTransport <= 1 && info.emPushStream >= 0 && info.emPushStream <= 4)
        source.szPushStream = pushStreamNames[info.emPushStream];
    return source;
}

RemoteVideoInput videoInputOf(const SplitSourceInfo& info) {
    RemoteVideoInput input;
    fromPlain(info.szInputName, input.szName);
    if (info.bLongUrls) {
        fromPlain(info.szLongMainStreamUrl, input.szMainStreamUrl);
        fromPlain(info.szLongExtraStreamUrl, input.szExtraStreamUrl);
    } else {
        fromPlain(info.szMainStreamUrl, input.szMainStreamUrl);
        fromPlain(info.szExtraStreamUrl, input.szExtraStreamUrl);
    }
    fromPlain.texts(info.szOptionalMainUrls, info.nOptionalMainUrlNum, input.optionalMainUrls);
    fromPlain.texts(info.szOptionalExtraUrls, info.nOptionalExtraUrlNum, input.optionalExtraUrls);
    fromPlain(info.szCaption, input.szCaption);
    encryption(fromPlain, info, input.encrypt.emplace());
    fromPlain.given(info.szSdpData, input.szSdpData);
    if (info.szServiceType[0])
        input.szServiceType = text::field(info.szServiceType);
    else
        input.szServiceType = transports.word(info.emTransport);
    return input;
}

RemoteDeviceRecord deviceOf(const SplitSourceInfo& info) {
    RemoteDeviceRecord device;
    device.bEnable = true;
    device.szAddress = either(info.szLongAddress, info.szAddress);
    device.nPort = info.nPort;
    device.szProtocolType = ProtocolTypeToText(info.nProtocolType);
    device.szUserName = either(info.szLongUserName, info.szUserName);
    device.szPassword = either(info.szLongPassword, info.szPassword);
    device.szName = info.szName[0] ? std::string(text::field(info.szName)) : device.szAddress;
    if (info.emDefinition > 0) device.szDefinition = definitionNames[info.emDefinition == 1];
    fromPlain(info.szSerialNo, device.szSerialNo);
    fromPlain(info.nVideoInputChannels, device.nVideoInputChannels);
    fromPlain(info.nAudioInputChannels, device.nAudioInputChannels);
    fromPlain.given(info.nHttpPort, device.nHttpPort);
    fromPlain.given(info.nRtspPort, device.nRtspPort);
    fromPlain.given(info.szDeviceClass, device.szDeviceClass);
    fromPlain.given(info.szDeviceType, device.szDeviceType);
    device.szHint = info.emHint == 1 ? "Alarm" : "Normal";
    if (info.nVideoChannel >= 0)
        device.videoInputs[static_cast<std::uint16_t>(info.nVideoChannel)] = videoInputOf(info);
    return device;
}

} // namespace

std::optional<SplitSourceRecord> sourceOf(const SplitSourceInfo& info) {
    SplitSourceRecord source;
    if (info.emConnectingMethod == 1) {
        source = pushed(info);
        source.bEnable = info.bEnable != 0;
        return source;
    }

    fromPlain.given(info.szDevice, source.szDevice);
    if (!source.szDevice || source.szDevice == "Remote") {
        if (info.nVideoChannel > UINT16_MAX) return std::nullopt;
        source.deviceInfo = deviceOf(info);
        if (source.deviceInfo->szAddress.empty()) return SplitSourceRecord{};
    }
    if (source.szDevice == "Unique") source.nUniqueChannel = info.nUniqueChannel;
    source.bEnable = info.bEnable != 0;
    source.nVideoChannel = info.nVideoChannel;
    source.szVideoStream = StreamTypeToText(info.emVideoStream);
    source.nInterval = info.nInterval;
    const Rect& part = info.stuSRect;
    if (part.left || part.top || part.right || part.bottom) source.stuSRect = part;
    if (info.stuCascadeAuthenticator.szUserName[0])
        cascadeLogin(fromPlain, info.stuCascadeAuthenticator, source.cascadeAuthenticator.emplace());
    return source;
}

} // namespace devcodec
