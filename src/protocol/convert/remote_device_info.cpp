#include "protocol/convert/remote_device_info.h"

#include "protocol/convert/kinds.h"
#include "protocol/names/split_words.h"
#include "utils/versioned_array.h"

#include <algorithm>
#include <cstddef>

namespace devcodec {

namespace {

constexpr std::string_view serviceTypeNames[] = {"", "TCP", "UDP", "MCAST", "AUTO"};
constexpr std::int32_t automatic = 4;

constexpr auto videoInput = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy(info.szName, record.szName);
    copy(info.szControlID, record.szControlID);
    copy.whole(info.szMainStreamUrl, info.szWholeMainStreamUrl, record.szMainStreamUrl);
    copy.whole(info.szExtraStreamUrl, info.szWholeExtraStreamUrl, record.szExtraStreamUrl);
    copy.texts(info.szOptionalMainUrls, info.nOptionalMainUrlNum, record.optionalMainUrls);
    copy.texts(info.szOptionalExtraUrls, info.nOptionalExtraUrlNum, record.optionalExtraUrls);
    copy.whole(info.szCaption, info.szWholeCaption, record.szCaption);
    copy.word(info.emServiceType, record.szServiceType, serviceTypeNames);
    copy.object(info, record.encrypt, encryption);
    copy.given(info.szSdpData, record.szSdpData);
};

constexpr auto device = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy(info.nPort, record.nPort);
    copy.word(info.emDefinition, record.szDefinition, definitionNames);
    copy(info.szName, record.szName);
    copy(info.nVideoInputChannels, record.nVideoInputChannels);
    copy(info.nAudioInputChannels, record.nAudioInputChannels);
    copy(info.szDeviceClass, record.szDeviceClass);
    copy(info.szDeviceType, record.szDeviceType);
    copy(info.nHttpPort, record.nHttpPort);
    copy(info.nRtspPort, record.nRtspPort);
    copy(info.szMachineAddress, record.szMachineAddress);
    copy(info.szSerialNo, record.szSerialNo);
    copy(info.szVendorAbbr, record.szVendorAbbr);
};

// What later versions of the application's record added.
constexpr auto later = [](const auto& copy, auto& info, auto& record) {
    copy.given(info.szSoftwareVersion, record.szSoftwareVersion);
    copy.given(info.szMac, record.szMac);
    copy.given(info.nHttpsPort, record.nHttpsPort);
};
constexpr auto latest = [](const auto& copy, auto& info, auto& record) {
    copy.given(info.szVendor, record.szVendor);
    copy.given(info.szHint, record.szHint);
};

constexpr auto extension = [](const auto& copy, auto& info, auto& record) {
    copy.given(info.szEncryptedUserName, record.szEncryptedUserName);
    copy.given(info.szTagUserName, record.szTagUserName);
    copy.given(info.szEncrypedPassword, record.szEncrypedPassword);
    copy.given(info.szTagPassword, record.szTagPassword);
    copy.given(info.szAutoRegisteID, record.szAutoRegisteID);
};

// The application's array: its entries are as long as the first one tells.
std::span<std::byte> entry(const RemoteDeviceInfo& info, std::size_t i) noexcept {
    const std::size_t size = info.pstuVideoInputs->dwSize;
    return {reinterpret_cast<std::byte*>(info.pstuVideoInputs) + i * size, size};
}
std::size_t entries(const RemoteDeviceInfo& info, std::int32_t count) noexcept {
    if (!info.pstuVideoInputs || info.pstuVideoInputs->dwSize < sizeof info.pstuVideoInputs->dwSize) return 0;
    return itemsIn(count, std::size_t{UINT16_MAX} + 1);
}

RemoteDeviceVideoInputInfo toInfo(const RemoteVideoInput& record) {
    RemoteDeviceVideoInputInfo info;
    versions::clear(info);
    videoInput(toPlain, info, record);
    if (!record.szServiceType) info.emServiceType = automatic;
    return info;
}

// Whether anything stands in the record from a field on. An application's earlier version ends before it, and
// has nothing there; so has one in which all of it was emptied at once, but that can't be told.
bool reaches(const RemoteDeviceInfo& info, std::size_t field) noexcept {
    return anySet(std::as_bytes(std::span(&info, 1)).subspan(field));
}

// An extension that was read holds the record's address and password. One that the application made for a new
// address or password says nothing of the rest.
bool wasFilled(const RemoteDeviceInfoExt& more, const RemoteDeviceRecord& record) {
    RemoteDeviceInfoExt filled;
    toPlain(filled.szAddress, record.szAddress);
    toPlain(filled.szPassword, record.szPassword);
    return more.bAddress == 1 && more.bPassword == 1 &&
           text::field(more.szAddress) == text::field(filled.szAddress) &&
           text::field(more.szPassword) == text::field(filled.szPassword);
}

// An entry that nothing stands in is the place of no input.
bool isEmpty(const RemoteDeviceVideoInputInfo& info) noexcept {
    RemoteDeviceVideoInputInfo empty;
    versions::clear(empty);
    return std::memcmp(&info, &empty, sizeof info) == 0;
}

} // namespace

void ConvertRemoteDeviceToOld(const RemoteDeviceRecord& record, RemoteDeviceInfo& info) {
    device(toPlain, info, record);
    later(toPlain, info, record);
    latest(toPlain, info, record);
    info.nProtocolType = ProtocolTypeFromText(text::toUtf8(record.szProtocolType));
    toPlain(info.szProtocolType, record.szProtocolType);
    info.stuActivationTime = {};
    ParseTimeText(record.szActivationTime.value_or(""), info.stuActivationTime);

    toPlain.whole(info.szAddress, info.szWholeAddress, record.szAddress);
    toPlain(info.szUserName, record.szUserName);
    toPlain.whole(info.szLongUserName, info.szWholeUserName, record.szUserName);
    toPlain(info.szPassword, record.szPassword);
    toPlain.whole(info.szLongPassword, info.szWholePassword, record.szPassword);
    if (RemoteDeviceInfoExt* const more = info.pstuExt) {
        extension(toPlain, *more, record);
        toPlain(more->szAddress, record.szAddress);
        toPlain(more->szPassword, record.szPassword);
        more->bAddress = more->bPassword = 1;
    }

    // Of an array without a count all entries are written again, so they must not hold what was there before.
    const VersionedArray inputs(info.pstuVideoInputs, info.nMaxVideoInputs);
    const std::size_t room = entries(info, info.nMaxVideoInputs);
    const std::size_t places = record.videoInputs.empty() ? 0 : record.videoInputs.rbegin()->first + 1U;
    info.nRetVideoInputs = static_cast<std::int32_t>(std::min(places, room));
    for (std::size_t i = 0; i < (places ? std::min(places, room) : room); ++i) {
        RemoteDeviceVideoInputInfo input;
        versions::clear(input);
        if (const auto found = record.videoInputs.find(static_cast<std::uint16_t>(i));
            found != record.videoInputs.end())
            input = toInfo(found->second);
        versions::toCaller(input, inputs.toFill(i));
    }
}

void ConvertRemoteDeviceFromOld(const RemoteDeviceInfo& info, RemoteDeviceRecord& record) {
    device(fromPlain, info, record);
    // Several versions end within these. What stands behind them tells that the application knows them all.
    later(FromPlain{reaches(info, offsetof(RemoteDeviceInfo, pstuExt))}, info, record);
    latest(FromPlain{reaches(info, offsetof(RemoteDeviceInfo, szWholeAddress))}, info, record);
    // Many words share a number. The application's counts, then the record's own, while they have this
    // number.
    const auto fits = [&](std::string_view word) {
        return !word.empty() && ProtocolTypeFromText(text::toUtf8(word)) == info.nProtocolType;
    };
    if (fits(text::field(info.szProtocolType)))
        record.szProtocolType = text::field(info.szProtocolType);
    else if (!fits(record.szProtocolType))
        record.szProtocolType = ProtocolTypeToText(info.nProtocolType);
    if (info.stuActivationTime.year != 0) {
        json::Document time;
        PacketTimeText(time.build(), info.stuActivationTime);
        record.szActivationTime = time.root().text();
    }

    const RemoteDeviceInfoExt* const more = info.pstuExt;
    if (more) extension(FromPlain{wasFilled(*more, record)}, *more, record);
    if (more && more->bAddress == 1)
        fromPlain.whole(more->szAddress, info.szWholeAddress, record.szAddress);
    else
        fromPlain.whole(info.szAddress, info.szWholeAddress, record.szAddress);
    if (info.szLongUserName[0])
        fromPlain.whole(info.szLongUserName, info.szWholeUserName, record.szUserName);
    else
        fromPlain(info.szUserName, record.szUserName);
    if (more && more->bPassword == 1)
        fromPlain.whole(more->szPassword, info.szWholePassword, record.szPassword);
    else if (info.szLongPassword[0])
        fromPlain.whole(info.szLongPassword, info.szWholePassword, record.szPassword);
    else
        fromPlain(info.szPassword, record.szPassword);

    if (!info.pstuVideoInputs) return;
    const std::size_t count =
        entries(info, info.nRetVideoInputs > 0 ? info.nRetVideoInputs : info.nMaxVideoInputs);
    if (count == 0) return; // without room or a dwSize the array says nothing
    // Those behind a full array are inputs that it had no room for.
    if (info.nMaxVideoInputs <= 0 || count < entries(info, info.nMaxVideoInputs))
        std::erase_if(record.videoInputs, [&](const auto& input) { return input.first >= count; });
    for (std::size_t i = 0; i < count; ++i) {
        const auto place = static_cast<std::uint16_t>(i);
        RemoteDeviceVideoInputInfo input;
        if (!versions::fromCaller(entry(info, i), input) || isEmpty(input)) {
            record.videoInputs.erase(place);
            continue;
        }
        RemoteVideoInput& to = record.videoInputs[place];
        const RemoteVideoInput before = to;
        const std::uint32_t size = info.pstuVideoInputs->dwSize;
        videoInput(FromPlain{size >= sizeof input}, input, to);
        if (to.szCaption == "") to.szCaption.reset();
        // What the application's entries have no room for stays.
        if (size < offsetof(RemoteDeviceVideoInputInfo, nOptionalExtraUrlNum))
            to.optionalMainUrls = before.optionalMainUrls;
        if (size < offsetof(RemoteDeviceVideoInputInfo, szCaption))
            to.optionalExtraUrls = before.optionalExtraUrls;
        if (size < offsetof(RemoteDeviceVideoInputInfo, emServiceType)) to.szCaption = before.szCaption;
        if (size < offsetof(RemoteDeviceVideoInputInfo, szPSK) + sizeof input.szPSK)
            to.encrypt = before.encrypt;
        if (!to.szServiceType) to.szServiceType = "TCP";
    }
}

} // namespace devcodec
