// The streaming services of a device: RTSP, multicast and RTMP.

#include "config/configuration.h"
#include "utils/name_table.h"

#include <devcodec/config/streaming.h>

#include <algorithm>

namespace devcodec {

namespace {

using versions::array, versions::text, versions::u32, versions::u64, versions::u8;

constexpr versions::Field rtspFields[] = {6 * u32};
constexpr versions::Field streamFields[] = {u8, array(3, u8), u32, text(256), u32, text(256), 2 * u32};
constexpr versions::Field listsFields[] = {u64, u32, u64, u32, u64, u32, u64, u32};

} // namespace

template <>
inline constexpr versions::Layout versions::layoutOf<CFG_RTSP_INFO> = rtspFields;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MULTICAST_INFO> = streamFields;
template <>
inline constexpr versions::Layout versions::layoutOf<CFG_MULTICASTS_PACK_INFO> = listsFields;

namespace config {

namespace {

constexpr auto rtsp = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.num("Port", r.nPort);
    io.inside("RTP", [&](auto& rtp) {
        rtp.num("StartPort", r.nStartPort);
        rtp.num("EndPort", r.nEndPort);
    });
    io.inside("RtspOverHttp", [&](auto& http) {
        http.flag("Enable", r.bRtspOverHttpEnable);
        http.num("Port", r.nRtspOverHttpPort);
    });
};

constexpr CodedName streamTypeRows[] = {
    {0, "Main"},    {1, "Extra1"},  {2, "Extra2"},   {3, "Extra3"},   {4, "Snapshot"},
    {5, "Object"},  {7, "Extra4"},  {8, "Extra5"},   {9, "Extra6"},   {10, "Extra7"},
    {14, "Extra8"}, {15, "Extra9"}, {16, "Extra10"}, {17, "Extra11"}, {18, "Extra12"},
};
constexpr NameTable streamTypes(streamTypeRows, Letters::anyCase);
constexpr Both streamType{
    [](json::Value word, std::int32_t& type) { type = streamTypes.code(word.str(), 0); },
    [](json::Builder word, std::int32_t type) {
        word = streamTypes.name(static_cast<std::uint32_t>(type), "Main");
    }};

constexpr auto stream = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable);
    io.text("MulticastAddr", r.szMulticastAddr);
    io.num("Port", r.nPort);
    io.text("LocalAddr", r.szLocalAddr);
    io.num("Channel", r.nChannel);
    io.as("StreamType", r.emStreamType, streamType);
};

// The lists of streams, in the order in which they stand in CFG_MULTICASTS_INFO.
struct Transport {
    std::string_view name;
    CFG_MULTICAST_INFO* CFG_MULTICASTS_PACK_INFO::*streams;
    std::int32_t CFG_MULTICASTS_PACK_INFO::*count;
};
constexpr Transport transports[] = {
    {"TS", &CFG_MULTICASTS_PACK_INFO::pstuTS, &CFG_MULTICASTS_PACK_INFO::nTSNum},
    {"RTP", &CFG_MULTICASTS_PACK_INFO::pstuRTP, &CFG_MULTICASTS_PACK_INFO::nRTPNum},
    {"KZII", &CFG_MULTICASTS_PACK_INFO::pstuKZII, &CFG_MULTICASTS_PACK_INFO::nKZIINum},
    {"RTPAudio", &CFG_MULTICASTS_PACK_INFO::pstuRTPAudio, &CFG_MULTICASTS_PACK_INFO::nRTPAudioNum},
};

// Reading fills the whole record, also when its dwSize isn't set.
std::int32_t parseRtsp(const Configuration&, const char* text, void* output, std::uint32_t size,
                       std::uint32_t* returned) {
    if (size < sizeof(CFG_RTSP_INFO)) return 0;
    const json::Document reply = readReply(text, Result::notFalse, anObject);
    const bool read = readRecord(readOnly<CFG_RTSP_INFO>(rtsp), reply["params"]["table"], output, {},
                                 Missing::cleared); // a failure leaves it empty
    if (!reply.valid() || !read) return 0;
    if (returned) *returned = sizeof(CFG_RTSP_INFO);
    return 1;
}

// Fills a caller's CFG_MULTICAST_GROUP. Its streams needn't have a dwSize; in a newer version, where they are
// longer, it tells how long.
void readStreams(json::Value streams, std::span<std::byte> group) {
    constexpr std::size_t capacity = std::extent_v<decltype(CFG_MULTICAST_GROUP::stuItems)>;
    const std::int32_t count = streams.isArray() ? streams.size(capacity) : 0;

    const auto items = group.subspan(offsetof(CFG_MULTICAST_GROUP, stuItems));
    std::size_t stride = std::max<std::size_t>(versions::stride(items), sizeof(CFG_MULTICAST_INFO));
    if (stride * capacity + sizeof count > items.size()) stride = sizeof(CFG_MULTICAST_INFO);

    for (std::int32_t i = 0; i < count; ++i) {
        CFG_MULTICAST_INFO item{};
        Reader io(streams[i]);
        stream(io, item);
        const auto fields = std::as_bytes(std::span(&item, 1)).subspan(sizeof item.dwSize);
        std::ranges::copy(fields, items.begin() + i * stride + sizeof item.dwSize);
    }
    std::memcpy(&items[stride * capacity], &count, sizeof count);
}

// Fills the lists that have a dwSize and passes over the others; a failure leaves them empty.
std::int32_t parseMulticast(const Configuration&, const char* text, void* output, std::uint32_t size,
                            std::uint32_t* returned) {
    std::span<std::byte> groups[std::size(transports)];
    if (size < sizeof(CFG_MULTICASTS_INFO)) return 0;
    auto rest = std::span(static_cast<std::byte*>(output), size).subspan(sizeof(std::uint32_t));
    for (auto& group : groups) {
        if (rest.size() < sizeof(CFG_MULTICAST_GROUP)) return 0;
        std::uint32_t declared;
        std::memcpy(&declared, rest.data(), sizeof declared);
        if (declared > rest.size()) return 0;
        if (declared >= sizeof(CFG_MULTICAST_GROUP)) group = rest.first(declared);
        rest = rest.subspan(std::max<std::size_t>(declared, sizeof(CFG_MULTICAST_GROUP)));
    }

    const json::Document reply = readReply(text, Result::notFalse, anObject);
    const json::Value table = reply["params"]["table"];
    for (std::size_t i = 0; i < std::size(groups); ++i)
        if (!groups[i].empty()) readStreams(table[transports[i].name], groups[i]);
    if (!reply.valid()) return 0;
    if (returned) *returned = sizeof(CFG_MULTICASTS_INFO);
    return 1;
}

// The streams of an array lie as far apart as the first one's dwSize says.
bool writeStreams(json::Builder table, std::string_view name, const CFG_MULTICAST_INFO* streams,
                  std::int32_t count) {
    if (!streams || count <= 0) return true;
    const std::size_t stride = streams->dwSize;
    const auto* next = reinterpret_cast<const std::byte*>(streams);
    for (std::int32_t i = 0; i < count; ++i, next += stride) {
        CFG_MULTICAST_INFO item;
        if (!versions::fromCaller({next, stride}, item)) return false;
        Writer io(table[name][i]);
        stream(io, item);
    }
    return true;
}

std::int32_t packMulticast(const Configuration&, const void* input, std::uint32_t inputSize, char* text,
                           std::uint32_t size) {
    const std::span caller(static_cast<const std::byte*>(input), inputSize);
    CFG_MULTICASTS_PACK_INFO lists;
    if (versions::stride(caller) == 0 || !versions::fromCaller(caller, lists)) return 0;
    json::Document document;
    for (const Transport& transport : transports)
        if (!writeStreams(document.build(), transport.name, lists.*transport.streams, lists.*transport.count))
            return 0;
    return writeOut(document.root(), text, size);
}

constexpr auto rtmp = []<class Io>(Io& io, auto& r) {
    if constexpr (Io::reading)
        if (io.json.size() == 0) return false;
    const auto kept = io.keeping();
    kept.as("Enable", r.bEnable, ownFlag);
    kept.as("Address", r.szAddress, ownText);
    kept.as("Port", r.nPort, ownNumber);
    io.nums("MainChannels", r.nMainChannels, r.nMainChannelNum);
    io.nums("ExtraChannels", r.nExtraChannels, r.nExtraChannelNum);
    kept.as("CustomPath", r.szCustomPath, ownText);
    kept.as("StreamPath", r.szStreamPath, ownText);
    io.num("StartChannel", r.nStartChannel);
    return true;
};

constexpr Configuration rows[] = {
    {"RTSP", writeOnly<CFG_RTSP_INFO>(rtsp), {}, {}, parseRtsp},
    {"Multicast", {}, {}, {}, parseMulticast, packMulticast},
    {"RTMP", codec<CFG_RTMP_INFO>(rtmp), {.clear = Clear::members, .types = anObject}},
};

} // namespace

extern const Family streamingTables = {rows};

} // namespace config

} // namespace devcodec
