#include "utils/platform/code_page.h"

#include <cerrno>
#include <cstdlib>
#include <iconv.h>
#include <mutex>
#include <strings.h>
#include <utility>

namespace devcodec::platform {

namespace {

std::string fromEnvironment() {
    if (const char* own = std::getenv("DEVCODEC_CODE_PAGE"); own && *own) return own;
    for (const char* variable : {"LC_ALL", "LC_CTYPE", "LANG"}) {
        const char* locale = std::getenv(variable);
        if (!locale || !*locale) continue;
        const std::string_view name(locale);   // language_COUNTRY.encoding@modifier
        const auto dot = name.find('.');
        if (dot == std::string_view::npos) break;
        return std::string(name.substr(dot + 1, name.find('@') - dot - 1));
    }
    return "UTF-8";
}

struct CodePage {
    std::string name;
    bool utf8;

    explicit CodePage(std::string chosen)
        : name(std::move(chosen)),
          utf8(!strcasecmp(name.c_str(), "UTF-8") || !strcasecmp(name.c_str(), "UTF8") || !isKnown(name)) {}

    static bool isKnown(const std::string& name) noexcept {
        const iconv_t converter = iconv_open("UTF-8", name.c_str());
        if (converter == reinterpret_cast<iconv_t>(-1)) return false;
        iconv_close(converter);
        return true;
    }
};

CodePage& current() {
    static CodePage& page = *new CodePage(fromEnvironment()); // never destroyed: applications call until the end
    return page;
}

std::size_t convert(const char* to, const char* from, std::string_view text, char* out, std::size_t room) noexcept {
    const iconv_t converter = iconv_open(to, from);
    if (converter == reinterpret_cast<iconv_t>(-1)) return 0;
    char* in = const_cast<char*>(text.data());
    std::size_t left = text.size();
    char* const start = out;
    // Some code pages hold a letter back, since an accent may follow.
    const auto flush = [&] { return iconv(converter, nullptr, nullptr, &out, &room) != static_cast<std::size_t>(-1); };
    while (left && iconv(converter, &in, &left, &out, &room) == static_cast<std::size_t>(-1)) {
        if (errno == E2BIG || !flush() || !room) break; // before the "?", or the letter comes after it
        *out++ = '?';
        --room;
        do {   // one character: a UTF-8 sequence has its following bytes marked
            ++in;
            --left;
        } while (left && !strcasecmp(from, "UTF-8") && (*in & 0xC0) == 0x80);
    }
    flush();
    iconv_close(converter);
    return static_cast<std::size_t>(out - start);
}

} // namespace

bool codePageIsUtf8() noexcept { return current().utf8; }

std::size_t utf8ToCodePage(std::string_view text, char* out, std::size_t room) noexcept {
    return convert(current().name.c_str(), "UTF-8", text, out, room);
}

std::size_t codePageToUtf8(std::string_view text, char* out, std::size_t room) noexcept {
    return convert("UTF-8", current().name.c_str(), text, out, room);
}

void setCodePage(std::string_view name) { current() = CodePage(name.empty() ? fromEnvironment() : std::string(name)); }

} // namespace devcodec::platform
