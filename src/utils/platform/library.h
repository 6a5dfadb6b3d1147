// A shared library that is loaded at run time and unloaded with its object.
#pragma once

#include <cstddef>
#include <memory>
#include <string_view>

namespace devcodec::platform {

class Library {
public:
    Library() = default;
    explicit Library(const char* path) noexcept; // without such a library the object is false

    explicit operator bool() const noexcept { return handle_ != nullptr; }

    // Fills a function pointer; it is null when the library or the name is missing.
    template <class Function>
    bool find(const char* name, Function*& function) const noexcept {
        function = reinterpret_cast<Function*>(address(name));
        return function != nullptr;
    }

private:
    struct Unload {
        void operator()(void* handle) const noexcept;
    };
    void* address(const char* name) const noexcept;

    std::unique_ptr<void, Unload> handle_;
};

// Where in a path the file name of the SDK's network library begins, which lies beside this one; npos for a
// path without it, and for the name alone.
inline std::size_t FindSiblingLibraryName(std::string_view path) noexcept {
    constexpr std::string_view name = "kzorlink.dll";
    return path.size() > name.size() ? path.find(name) : std::string_view::npos;
}

} // namespace devcodec::platform
