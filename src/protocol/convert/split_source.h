// What a window of a split screen shows, as requests hold it: all that a device told goes back.
//
// Applications have two plain records for it. SplitSourceInfo (split_source_info.h) describes a source that
// is to be shown, and is only sent. WindowSourceInfo (window_info.h) is the source within a window or a scene
// that was read; it is changed there and set again.
#pragma once

#include "protocol/convert/remote_device.h"

#include <devcodec/common.h>

namespace devcodec {

// A source goes back to the device as it came: what has no value isn't sent, and a record without any is
// null, a window without a source.
struct SplitSourceRecord {
    std::optional<bool> bEnable;

    // "Local", a path below "Local/MediaFile", "Unique" for what nUniqueChannel means, "Remote" for the
    // device that is described here, or the name of a device that the decoder knows.
    std::optional<std::string> szDevice;
    std::optional<RemoteDeviceRecord> deviceInfo;
    std::optional<CascadeAuthenticator> cascadeAuthenticator;
    std::optional<std::string> szControlID;

    std::optional<std::int32_t> nMapChannel;
    std::optional<std::int32_t> nVideoChannel;
    std::optional<std::string> szVideoStream; // "Auto", "Main", "Extra1" to "Extra3", "Preview", "Multiplay"
    std::optional<std::int32_t> nAudioChannel;
    std::optional<std::string> szAudioStream;
    std::optional<std::int32_t> nRemoteChannel;
    std::optional<std::int32_t> nUniqueChannel;
    std::optional<std::int32_t> nInterval; // seconds that it is shown on a tour
    std::optional<Rect> stuSRect;          // the part of the picture that is shown

    std::optional<std::string> szConnectingMethod; // "Pull", "TCP-Push", "UDP-Push"
    std::optional<std::string> szPushStream;       // "Auto", "HIKVISION", "PS", "TS", "SVAC"
};

inline constexpr auto splitSource = []<class Io>(Io& io, auto& r) {
    constexpr Both sides{[](json::Value from, Rect& part) {
                             part = {from[0], from[1], from[2], from[3]};
                         },
                         PacketIntArray4};
    const auto stream = [&](const char* name, auto& word) { // a number has no word, and isn't sent back as ""
        if constexpr (Io::reading)
            if (!io.json[name].isString()) return;
        io.text(name, word);
    };
    io.flag("Enable", r.bEnable);
    io.text("Device", r.szDevice);
    if constexpr (!Io::reading)
        if (r.deviceInfo && !r.szDevice) io.json["Device"]; // null: not the one that was named before
    io.object("DeviceInfo", r.deviceInfo, remoteDevice);
    io.object("CascadeAuthenticator", r.cascadeAuthenticator, cascadeAuthenticator);
    io.text("ControlID", r.szControlID);
    io.num("MapChannel", r.nMapChannel);
    io.num("VideoChannel", r.nVideoChannel);
    stream("VideoStream", r.szVideoStream);
    io.num("AudioChannel", r.nAudioChannel);
    stream("AudioStream", r.szAudioStream);
    io.num("RemoteChannel", r.nRemoteChannel);
    io.num("UniqueChannel", r.nUniqueChannel);
    io.num("Interval", r.nInterval);
    io.as("SRect", r.stuSRect, sides);
    io.text("ConnectingMethod", r.szConnectingMethod);
    io.text("PushStream", r.szPushStream);
};

} // namespace devcodec
