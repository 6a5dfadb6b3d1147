// The two drivers: what surrounds the records of every configuration, in each direction.

#include "config/configuration.h"
#include "protocol/convert/ranges.h"
#include "utils/text.h"

#include <algorithm>
#include <cstring>
#include <memory>
#include <optional>
#include <span>
#include <string>

namespace devcodec::config {

json::Document readReply(const char* text, Result result) {
    json::Document reply = json::Document::read(text);
    const json::Value told = reply["result"];
    const bool refused = (result == Result::required && !told.flag()) ||
                         (result == Result::notFalse && told.present() && !told.flag());
    return refused ? json::Document::invalid() : std::move(reply);
}

std::int32_t writeOut(json::Value root, char* text, std::uint32_t size) {
    std::string compact = json::write(root);
    if (compact.size() == size) compact.pop_back();
    const bool fits = compact.size() < size;
    if (!fits) compact.clear();
    std::memcpy(text, compact.data(), compact.size());
    std::memset(text + compact.size(), 0, size - compact.size());
    return fits;
}

namespace {

// The records that a table holds: the table itself, or its items.
bool holdsItems(const Reading& reading, json::Value table) {
    switch (reading.records) {
    case Records::one: return false;
    case Records::perItem:
    case Records::objects: return table.isArray();
    case Records::nested: return ArrayDepth(table) == reading.depth + 1;
    }
    return false;
}

// One record of the library's version, between the caller's and its JSON.
class Staged {
public:
    explicit Staged(const Codec& codec)
        : codec_(codec), record_(std::make_unique<std::uint64_t[]>((codec.size + 7) / 8)) {}

    // Both give false when the caller's record says a size that can't be true.
    bool read(json::Value from, std::span<std::byte> caller, const Origin& origin) {
        versions::clear(record_.get(), codec_.layout);
        codec_.read(from, record_.get(), origin);
        return versions::copy(bytes(), caller, codec_.layout);
    }
    bool write(std::span<const std::byte> caller, json::Builder to) {
        versions::clear(record_.get(), codec_.layout);
        if (!versions::copy(caller, bytes(), codec_.layout)) return false;
        codec_.write(record_.get(), to);
        return true;
    }

private:
    std::span<std::byte> bytes() { return {reinterpret_cast<std::byte*>(record_.get()), codec_.size}; }

    const Codec& codec_;
    std::unique_ptr<std::uint64_t[]> record_;
};

// The distance between the caller's records; 0 when not even one is there.
std::uint32_t strideOf(const Codec& codec, const void* records, std::uint32_t size) noexcept {
    if (!codec.layout.empty()) return versions::stride({static_cast<const std::byte*>(records), size});
    return size < codec.size ? 0 : codec.size;
}

} // namespace

std::int32_t parseRecords(const Configuration& configuration, const char* text, void* output,
                          std::uint32_t size, std::uint32_t* returned) {
    const Codec& codec = configuration.record;
    const Reading& reading = configuration.reading;
    if (!codec.read) return 0;
    const std::uint32_t stride = strideOf(codec, output, size);
    if (stride == 0) return 0;

    const bool versioned = !codec.layout.empty(); // the caller's sizes stand in such records: they stay
    auto* records = static_cast<std::byte*>(output);
    if (reading.clear != Clear::nothing && !versioned)
        std::memset(records, 0, reading.clear == Clear::all ? size : stride);

    const json::Document reply = readReply(text, reading.result);
    if (!reply.valid()) return 0;

    const json::Value table =
        reading.source == ownName ? reply[configuration.name] : reply["params"][reading.source];
    if (table.isNull() && reading.noTable == NoTable::refused) return 0;
    if (table.isNull() && reading.noTable == NoTable::refusedAsEmpty) {
        if (returned) *returned = 0;
        return 0;
    }
    const bool items = holdsItems(reading, table);
    if (reading.records == Records::objects && !items && !table.isObject()) return 0;

    std::optional<Staged> staged;
    if (versioned) staged.emplace(codec);
    std::uint32_t count = table.present() || reading.noTable == NoTable::emptyRecord;
    if (items) count = std::min(static_cast<std::uint32_t>(table.size()), size / stride);
    std::uint32_t filled = 0;
    for (std::uint32_t i = 0; i < count; ++i) {
        const json::Value item = items ? table[i] : table;
        if (reading.records == Records::nested && item.isNull()) continue; // its place stays as it is
        const Origin origin{reply.root(), items ? static_cast<std::int32_t>(i) : -1};
        std::byte* record = records + std::size_t{i} * stride;
        if (!versioned)
            codec.read(item, record, origin);
        else if (!staged->read(item, {record, stride}, origin))
            break;
        ++filled;
    }
    if (returned) *returned = (reading.addsToReturned ? *returned : 0) + filled * stride;
    return 1;
}

std::int32_t packRecords(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                         char* text, std::uint32_t size) {
    const Codec& codec = configuration.record;
    const Writing& writing = configuration.writing;
    if (!codec.write || size == 0) return 0;

    const std::uint32_t stride = strideOf(codec, input, inputSize);
    const std::uint32_t held = stride ? inputSize / stride : 0;
    if (held == 0 && writing.tooSmall == TooSmall::refused) return 0;

    std::optional<Staged> staged;
    if (!codec.layout.empty() && held) staged.emplace(codec);
    json::Document document;
    const bool inside = writing.underOwnName && held;
    const json::Builder root = inside ? document.build()[configuration.name] : document.build();
    const auto* records = static_cast<const std::byte*>(input);
    const std::uint32_t count = writing.root == Root::one ? std::min(held, 1U) : held;
    const bool items = writing.root == Root::array || count > 1 ||
                       (writing.root == Root::perSize && count == 1 && inputSize > stride);
    for (std::uint32_t i = 0; i < count; ++i) {
        const std::byte* record = records + std::size_t{i} * stride;
        const json::Builder to = items ? root[i] : root;
        if (!staged)
            codec.write(record, to);
        else if (!staged->write({record, stride}, to))
            return 0;
    }
    return writeOut(document.root(), text, size);
}

} // namespace devcodec::config
