// Copies between the plain records that applications exchange with the library and the records of C++ that
// requests hold. Each pair of fields is written once, for both ways:
//
//     constexpr auto camera = [](const auto& copy, auto& info, auto& record) {
//         copy(info.szName, record.name);
//         copy(info.nChannel, record.channel);
//         copy.word(info.emType, record.type, typeNames);
//     };
//     camera(toPlain, info, record);   // fills info
//     camera(fromPlain, info, record); // fills record
//
// When the record was read before, the application has changed what it wanted to, and the rest goes back as
// it came. An empty field doesn't always mean the same:
//
//     from the application                 0 or "" ...
//     copy, copy.whole, copy.texts         is the value, and is sent
//     copy.given                           says nothing: the record keeps what it has. With FromPlain{true}
//                                          it is the value, and is sent if there was one
//     copy.word, if the number has no word says nothing, too
//     copy.object                          is no record, when nothing stands in any of its fields
#pragma once

#include "protocol/convert/member.h"
#include "utils/names.h"
#include "utils/text.h"

#include <concepts>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace devcodec {

struct ToPlain {
    // A text that is too long is cut after a whole character.
    template <std::size_t N>
    void operator()(char (&field)[N], const std::string& text) const {
        text::toLocal(text::toUtf8(text), field);
    }
    template <class Field, class Number>
    requires std::is_arithmetic_v<Number>
    void operator()(Field& field, Number number) const { field = static_cast<Field>(number); }
    template <class Record> // the same on both sides
    requires std::is_class_v<Record>
    void operator()(Record& field, const Record& value) const { field = value; }
    template <class Field, class T>
    void operator()(Field& field, const std::optional<T>& value) const {
        (*this)(field, value.value_or(T{}));
    }

    // For what the device need not know.
    template <class Field, class T>
    void given(Field& field, const std::optional<T>& value) const {
        (*this)(field, value);
    }

    // A text that may be longer than its first field has a second one for all of it.
    template <std::size_t N, std::size_t M, class Text>
    void whole(char (&field)[N], char (&whole)[M], const Text& text) const {
        (*this)(field, text);
        (*this)(whole, text);
    }
    template <class Field, class Whole, class Number> // a number likewise
    requires std::is_arithmetic_v<Field>
    void whole(Field& field, Whole& whole, const Number& number) const {
        (*this)(whole, number);
        field = static_cast<Field>(whole);
    }

    // A number that stands for a word; 0 for words that have none.
    template <class Field>
    void word(Field& field, const std::string& text, Names names) const {
        field = static_cast<Field>(TextToEnum(text, names));
    }
    template <class Field>
    void word(Field& field, const std::optional<std::string>& text, Names names) const {
        word(field, text.value_or(""), names);
    }

    // A record that is there when something stands in its fields.
    template <class Info, class Record, class Fields>
    void object(Info& info, const std::optional<Record>& record, const Fields& fields) const {
        const Record all = record.value_or(Record{});
        fields(*this, info, all);
    }

    template <std::size_t N, std::size_t Size>
    void texts(char (&fields)[N][Size], std::int32_t& count, const std::vector<std::string>& texts) const {
        count = static_cast<std::int32_t>(itemsIn(texts.size(), N));
        for (std::size_t i = 0; i < itemsIn(count, N); ++i) (*this)(fields[i], texts[i]);
    }
};
inline constexpr ToPlain toPlain;

struct FromPlain {
    bool clears = false; // the application knows the fields that are only given: an empty one was emptied

    // A text that was cut for its field stays whole as long as the field still holds its beginning.
    template <std::size_t N>
    void operator()(const char (&field)[N], std::string& text) const {
        char beginning[N];
        toPlain(beginning, text);
        if (text::field(beginning) != text::field(field)) text = text::field(field);
    }
    template <class Field, class Number>
    requires std::is_arithmetic_v<Number>
    void operator()(const Field& field, Number& number) const {
        if constexpr (std::same_as<Number, bool>)
            number = field != 0;
        else
            number = static_cast<Number>(field);
    }
    template <class Record>
    requires std::is_class_v<Record>
    void operator()(const Record& field, Record& value) const { value = field; }
    template <class Field, class T>
    void operator()(const Field& field, std::optional<T>& value) const {
        if (!value) value.emplace();
        (*this)(field, *value);
    }

    template <class Field, class T>
    void given(const Field& field, std::optional<T>& value) const {
        T given = value.value_or(T{});
        (*this)(field, given);
        if ((clears && value) || given != T{}) value = std::move(given);
    }

    // The second field counts as long as the first one still holds its beginning.
    template <std::size_t N, std::size_t M, class Text>
    void whole(const char (&field)[N], const char (&whole)[M], Text& text) const {
        char beginning[N];
        toPlain(beginning, std::string(text::field(whole)));
        if (text::field(beginning) == text::field(field))
            (*this)(whole, text);
        else
            (*this)(field, text);
    }

    template <class Field, class Whole, class Number>
    requires std::is_arithmetic_v<Field>
    void whole(const Field& field, const Whole& whole, Number& number) const {
        if (static_cast<Field>(whole) == field)
            (*this)(whole, number);
        else
            (*this)(field, number);
    }

    // A word that the library doesn't know stays as long as the field still holds its number.
    template <class Field, class Text>
    void word(const Field& field, Text& text, Names names) const {
        const bool told = text != Text{} && text != "";
        Field before;
        toPlain.word(before, text, names);
        if (told && before == field) return;
        if (const std::string_view word = EnumToText(field, names, ZeroWord::own); !word.empty()) text = word;
    }

    template <class Info, class Record, class Fields>
    void object(const Info& info, std::optional<Record>& record, const Fields& fields) const {
        if (!record) record.emplace();
        fields(*this, info, *record);
        if (*record == Record{}) record.reset();
    }

    template <std::size_t N, std::size_t Size>
    void texts(const char (&fields)[N][Size], const std::int32_t& count,
               std::vector<std::string>& texts) const {
        const std::size_t size = itemsIn(count, N);
        if (size < N || texts.size() < N) texts.resize(size); // those behind full fields had no room
        for (std::size_t i = 0; i < size; ++i) (*this)(fields[i], texts[i]);
    }
};
inline constexpr FromPlain fromPlain;

} // namespace devcodec
