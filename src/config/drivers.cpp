// The two drivers: what surrounds the records of every configuration, in each direction.

#include "config/configuration.h"
#include "protocol/convert/ranges.h"
#include "utils/log.h"
#include "utils/text.h"

#include <algorithm>
#include <cstring>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <vector>

namespace devcodec::config {

namespace {

bool isOneOf(unsigned types, json::Value table) noexcept {
    return types == anything || (types & anObject && table.isObject()) ||
           (types & anArray && table.isArray()) || (types & aText && table.isString());
}

} // namespace

json::Document readReply(const char* text, Result result, unsigned types) {
    json::Document reply = json::Document::read(text);
    const json::Value told = reply["result"], table = reply["params"]["table"];
    const bool refused = (result == Result::required && !told.flag()) ||
                         (result == Result::notFalse && told.present() && !told.flag()) ||
                         (result == Result::number && told.isBool() && !told.flag());
    const bool misfits = !isOneOf(types, table) && HoldsAnything(table);
    if (!reply.valid())
        log::info()("The reply is no JSON.");
    else if (refused)
        log::info()("The device refused: \"result\" isn't true.");
    else if (misfits)
        log::info()("The table is of another type than the configuration.");
    return refused || misfits ? json::Document::invalid() : std::move(reply);
}

bool readRecord(const Codec& codec, json::Value from, void* record, const Origin& origin, Missing missing) {
    bool misfits = false;
    Reader io(from, missing, {origin.reply, origin.place, &misfits});
    return codec.read(io, record) && !misfits;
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

json::Value firstPresent(json::Value list) {
    for (const json::Value item : list)
        if (item.present()) return item;
    return {};
}

enum class NullItem { isRecord, keepsPlace, isNothing };

// What a table is to a configuration.
struct Shape {
    bool fits;             // else it is of a type that the configuration can't have
    bool hasItems = false; // a record an item; else the table is one record
    NullItem nullItem = NullItem::isRecord;
};
Shape shapeOf(const Reading& reading, json::Value table) {
    const bool several = reading.records == Records::perItem || reading.records == Records::perSent;
    const unsigned types = reading.types == anything && several ? anObject | anArray : reading.types;
    const bool fits = isOneOf(types, table);
    switch (reading.records) {
    case Records::one:
    case Records::named: break;
    case Records::perItem: return {fits, table.isArray()};
    case Records::perSent:
        return {fits && !(table.isArray() && table.size() == 0), table.isArray(), NullItem::isNothing};
    case Records::nested: // an empty array tells no depth; no record is one where depth is 0
        return {fits, ArrayDepth(table) == reading.depth + 1 || (reading.depth == 0 && table.isArray()),
                NullItem::keepsPlace};
    case Records::lists: {
        const json::Value item = firstPresent(table);
        if (item.present()) return {item.isArray() || item.isObject(), item.isArray()};
        // Nulls alone don't tell the form. Where another one would be a failure, they are empty records.
        const bool nulls = reading.otherType == NoTable::refused && table.isArray() && table.size() > 0;
        return {nulls, nulls};
    }
    }
    return {fits};
}

// One record of the library's version, between the caller's and its JSON.
class Staged {
public:
    explicit Staged(const Codec& codec)
        : codec_(codec), record_(std::make_unique<std::uint64_t[]>((codec.size + 7) / 8)) {}

    // Both give false when the caller's record says a size that can't be true, or the description refuses.
    bool read(json::Value from, std::string_view name, std::span<std::byte> caller, const Origin& origin,
              Missing missing) {
        versions::clear(record_.get(), codec_.layout);
        versions::copyOwn(caller, bytes(), codec_.layout);
        if (codec_.setName) codec_.setName(name, record_.get());
        return readRecord(codec_, from, record_.get(), origin, missing) &&
               versions::copy(bytes(), caller, codec_.layout);
    }
    // Null for a size that can't be true. The record gets the caller's dwSize, so that its description can
    // ask what the caller's version has (see hasField).
    const void* fromCaller(std::span<const std::byte> caller) {
        versions::clear(record_.get(), codec_.layout);
        if (!versions::copy(caller, bytes(), codec_.layout)) return nullptr;
        std::memcpy(record_.get(), caller.data(), sizeof(std::uint32_t));
        return record_.get();
    }

private:
    std::span<std::byte> bytes() { return {reinterpret_cast<std::byte*>(record_.get()), codec_.size}; }

    const Codec& codec_;
    std::unique_ptr<std::uint64_t[]> record_;
};

// Whether nothing stands in a caller's record, which may have been given its dwSize or not even that. One
// with something in it, whose size can't be true, isn't blank, but refused: then there is no record to write.
bool isBlank(const Codec& codec, std::span<const std::byte> caller, const void* record) {
    if (!anySet(caller)) return true;
    if (!record) return false;
    std::vector<std::byte> blank(codec.size);
    if (!codec.layout.empty()) {
        versions::clear(blank.data(), codec.layout);
        std::memcpy(blank.data(), record, sizeof(std::uint32_t));
    }
    return std::memcmp(record, blank.data(), codec.size) == 0;
}

// The distance between the caller's records; 0 when not even one is there.
std::uint32_t strideOf(const Codec& codec, const void* records, std::uint32_t size) noexcept {
    if (!codec.layout.empty()) return versions::stride({static_cast<const std::byte*>(records), size});
    return size < codec.size ? 0 : codec.size;
}

void logNoRoom(const Configuration& configuration, std::uint32_t size) {
    log::error()("%s needs records of %u bytes. The buffer has %u, or the record's dwSize isn't set.",
                 configuration.name.data(), configuration.record.size, size);
}

} // namespace

std::int32_t parseRecords(const Configuration& configuration, const char* text, void* output,
                          std::uint32_t size, std::uint32_t* returned) {
    const Codec& codec = configuration.record;
    const Reading& reading = configuration.reading;
    if (!codec.read) return 0;
    const std::uint32_t stride = strideOf(codec, output, size);
    if (stride == 0) {
        logNoRoom(configuration, size);
        return 0;
    }

    const bool versioned = !codec.layout.empty(); // the caller's sizes stand in such records: they stay
    auto* records = static_cast<std::byte*>(output);
    const bool clears = reading.clear == Clear::all || reading.clear == Clear::first;
    if (clears && !versioned) std::memset(records, 0, reading.clear == Clear::all ? size : stride);
    const Missing missing = reading.clear == Clear::members   ? Missing::cleared
                            : reading.clear == Clear::nothing ? Missing::merged
                                                              : Missing::kept;

    const json::Document reply = readReply(text, reading.result, anything); // see shapeOf
    if (!reply.valid()) return 0;

    const json::Value table =
        reading.source == ownName ? reply[configuration.name] : reply["params"][reading.source];
    if (reading.source == ownName && table.isNull() && HoldsAnything(reply["params"]["table"])) {
        log::info()("%s is expected under its own name, not in \"params\".", configuration.name.data());
        return 0;
    }
    const Shape shape = shapeOf(reading, table);
    if (table.isNull() || !shape.fits) {
        if (!table.isNull())
            log::info()("%s: the table is empty or of another type.", configuration.name.data());
        switch (table.isNull() ? reading.noTable : reading.otherType) {
        case NoTable::refusedAsEmpty:
            if (returned) *returned = 0;
            [[fallthrough]];
        case NoTable::refused: return 0;
        case NoTable::passedOver: return 1;
        case NoTable::noRecord:
            if (returned && !reading.addsToReturned) *returned = 0;
            return 1;
        case NoTable::keptRecord:
            if (returned) *returned = stride;
            return 1;
        case NoTable::emptyRecord: break;
        }
    }

    std::optional<Staged> staged;
    if (versioned) staged.emplace(codec);
    std::uint32_t filled = 0;
    std::uint32_t reach = 0; // up to the last one filled; a null item may have kept its place before it
    const auto read = [&](json::Value from, std::uint32_t place, const Origin& origin,
                          std::string_view name = {}) {
        std::byte* record = records + std::size_t{place} * stride;
        if (!versioned && codec.setName) codec.setName(name, record);
        const bool taken = versioned ? staged->read(from, name, {record, stride}, origin, missing)
                                     : readRecord(codec, from, record, origin, missing);
        filled += taken;
        reach = place + 1;
        return taken;
    };

    const std::uint32_t room = size / stride;
    bool accepted = true;
    if (reading.records == Records::named) {
        eachNamed(table, [&](std::string_view name, json::Value member) {
            if (accepted && filled < room) accepted = read(member, filled, {reply.root()}, name);
        });
    } else if (shape.hasItems) {
        if (reading.allOrNone && static_cast<std::uint32_t>(table.size()) > room) return 0;
        std::uint32_t place = 0;
        for (std::int32_t i = 0; i < table.size() && place < room && accepted; ++i) {
            if (table[i].present() || shape.nullItem == NullItem::isRecord)
                accepted = read(table[i], place++, {reply.root(), i});
            else if (shape.nullItem == NullItem::keepsPlace)
                ++place;
        }
    } else {
        accepted = read(table, 0, {reply.root()});
    }
    if (!accepted) {
        log::info()("%s: record %u has another form than the configuration, or there is no room for it.",
                    configuration.name.data(), reach);
        return 0;
    }
    if (returned) *returned = reading.addsToReturned ? *returned + filled * stride : reach * stride;
    return 1;
}

std::int32_t packRecords(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                         char* text, std::uint32_t size) {
    const Codec& codec = configuration.record;
    const Writing& writing = configuration.writing;
    if (!codec.write || size == 0) return 0;

    const std::uint32_t stride = strideOf(codec, input, inputSize);
    const std::uint32_t held = stride ? inputSize / stride : 0;
    if (held == 0 && writing.tooSmall == TooSmall::refused) {
        logNoRoom(configuration, inputSize);
        return 0;
    }
    if (writing.onlyOne && inputSize != stride) return 0;

    std::optional<Staged> staged;
    if (!codec.layout.empty() && held) staged.emplace(codec);
    json::Document document;
    const bool inside = writing.underOwnName && held;
    const json::Builder root = inside ? document.build()[configuration.name] : document.build();
    const auto* records = static_cast<const std::byte*>(input);
    const auto callers = [&](std::uint32_t i) {
        return std::span(records + std::size_t{i} * stride, stride);
    };
    const auto recordAt = [&](std::uint32_t i) -> const void* {
        return staged ? staged->fromCaller(callers(i)) : callers(i).data();
    };
    std::uint32_t count = writing.root == Root::one ? std::min(held, 1U) : held;
    if (writing.root == Root::perFilled)
        while (count > 1 && isBlank(codec, callers(count - 1), recordAt(count - 1))) --count;
    const bool items = writing.root == Root::array || count > 1 || // not looked at for Root::named
                       (writing.root == Root::perSize && count == 1 && inputSize > stride);
    const auto refused = [&] { // an earlier text must not stay there and be sent instead
        std::memset(text, 0, size);
        return 0;
    };
    for (std::uint32_t i = 0; i < count; ++i) {
        const void* record = recordAt(i);
        if (!record) return refused();
        if (writing.root != Root::named) {
            if (!codec.write(record, items ? root[i] : root)) return refused();
        } else if (const std::string name = codec.name(record); !name.empty()) {
            if (!codec.write(record, root[name])) return refused();
        }
    }
    const bool empty = inside && document[configuration.name].isNull(); // the name alone says nothing
    const std::int32_t fits = writeOut(empty ? json::Value() : document.root(), text, size);
    if (!fits) log::error()("%s: the text doesn't fit into %u bytes.", configuration.name.data(), size);
    return fits;
}

} // namespace devcodec::config
