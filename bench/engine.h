// The JSON engine as it comes: what the library is measured by.
#pragma once

#include <benchmark/benchmark.h>
#include <fstream>
#include <iterator>
#include <json/json.h>
#include <memory>
#include <stdexcept>
#include <string>

namespace bench {

inline std::string file(const std::string& path) {
    std::ifstream file(path);
    return {std::istreambuf_iterator<char>(file), {}};
}

inline ::Json::Value engineReads(const std::string& text) {
    static const ::Json::CharReaderBuilder settings = [] {
        ::Json::CharReaderBuilder builder;
        builder["collectComments"] = false;
        return builder;
    }();
    const std::unique_ptr<::Json::CharReader> reader(settings.newCharReader());
    ::Json::Value root;
    if (!reader->parse(text.data(), text.data() + text.size(), &root, nullptr))
        throw std::runtime_error("the text can't be read");
    return root;
}

} // namespace bench
