// Texts whose fields stand between separators: "7:bob:secret:1:3,4:Night shift". Older interfaces of devices
// speak them instead of JSON.
//
// A record has one description for both directions:
//
//     constexpr auto account = [](auto& io, auto& r) {
//         io.number(r.nID);
//         io.text(r.szName);
//     };
//
// A FieldReader fills the record; what the text doesn't reach stays as it was. A FieldWriter makes the text.
//
// These texts can't quote. A field with a separator in it would reach the device as several, and a user could
// choose a name that sets his rights: such a text isn't written at all.
#pragma once

#include "utils/names.h"
#include "utils/text.h"
#include "utils/tokenizer.h"

#include <algorithm>
#include <concepts>
#include <cstdint>
#include <cstring>
#include <optional>
#include <string>
#include <string_view>

namespace devcodec {

class FieldReader {
public:
    static constexpr bool reading = true;

    FieldReader(std::string_view text, std::string_view separator)
        : fields_(text, separator, Blanks::keep), end_(fields_.size()) {}

    std::size_t size() const noexcept { return end_; }
    std::size_t left() const noexcept { return end_ - next_; }
    void dropLast() noexcept { end_ -= end_ != 0; }

    // False once a field couldn't be read, which then and later stays as it was.
    bool valid() const noexcept { return valid_; }
    void refuse() noexcept { valid_ = false; }

    std::optional<std::string_view> next() noexcept {
        if (!valid_ || next_ == end_) return std::nullopt;
        return fields_[next_++];
    }

    template <std::integral Number>
    void number(Number& field) noexcept {
        if (const auto sent = next()) field = static_cast<Number>(leadingId(*sent));
    }
    template <std::integral Flag>
    void flag(Flag& field) noexcept {
        if (const auto sent = next()) field = leadingNumber(*sent) != 0;
    }
    void skip() noexcept { next(); }

    // A word in any case, as its place among the names. An unknown one changes nothing.
    template <std::integral Number>
    void word(Number& field, Names names) noexcept {
        const auto sent = next();
        if (!sent) return;
        const std::uint32_t place = TextToEnumNoCase(*sent, names, UnknownWord::pastEnd);
        if (place < names.size()) field = static_cast<Number>(place);
    }

    // A text comes in UTF-8, bytes as they are. It must fit the field, or else have no more bytes than
    // `most`, and is cut.
    template <std::size_t size>
    void text(char (&field)[size]) {
        const auto sent = next();
        if (!sent) return;
        const std::string local = text::toLocal(*sent);
        if (allows(local, size - 1)) text::copy(local, field);
    }
    template <std::size_t size>
    void text(char (&field)[size], std::size_t most) noexcept {
        const auto sent = next();
        if (sent && allows(*sent, most)) text::toLocal(*sent, field);
    }
    template <std::size_t size>
    void bytes(char (&field)[size], std::size_t most = size - 1) noexcept {
        const auto sent = next();
        if (sent && allows(*sent, most)) text::copy(*sent, field);
    }
    // May fill its field to the last byte.
    template <std::size_t size>
    void password(char (&field)[size], std::size_t most) noexcept {
        const auto sent = next();
        if (!sent || !allows(*sent, std::min(most, size))) return;
        std::memset(field, 0, size);
        sent->copy(field, size);
    }

private:
    bool allows(std::string_view sent, std::size_t most) noexcept { return valid_ = sent.size() <= most; }

    Tokens fields_;
    std::size_t next_ = 0, end_;
    bool valid_ = true;
};

class FieldWriter {
public:
    static constexpr bool reading = false;

    explicit FieldWriter(std::string_view separator) noexcept : separator_(separator) {}

    // The text, or nothing when one of the fields can't be sent.
    std::optional<std::string> finish() && {
        if (!valid_ || text_.find(separator_, start_) != text_.npos) return std::nullopt;
        return std::move(text_);
    }

    void add(std::string_view field) {
        if (begun_) {
            // The reader must find this separator, and no other before it: "a:" and "::" would shift the
            // colons.
            const std::size_t end = text_.size();
            text_ += separator_;
            if (text_.find(separator_, start_) != end) valid_ = false;
        }
        begun_ = true;
        start_ = text_.size();
        text_ += field;
    }

    void number(std::integral auto field) { add(std::to_string(field)); }
    void flag(std::integral auto field) { add(field ? "1" : "0"); }
    void skip() { add({}); }
    void word(std::integral auto field, Names names) { add(names[field < names.size() ? field : 0]); }

    // A text longer than `most`, before or after it is made UTF-8, can't be sent.
    template <std::size_t size>
    void text(const char (&field)[size], std::size_t most = SIZE_MAX) {
        const std::string_view local = text::field(field);
        const std::string utf8 = text::toUtf8(local);
        if (std::max(local.size(), utf8.size()) > most) valid_ = false;
        add(utf8);
    }
    template <std::size_t size>
    void bytes(const char (&field)[size], std::size_t most = SIZE_MAX) {
        const std::string_view own = text::field(field);
        if (own.size() > most) valid_ = false;
        add(own);
    }
    template <std::size_t size>
    void password(const char (&field)[size], std::size_t most) {
        bytes(field, most);
    }

private:
    std::string_view separator_;
    std::string text_;
    std::size_t start_ = 0; // of the last field
    bool begun_ = false;
    bool valid_ = true;
};

} // namespace devcodec
