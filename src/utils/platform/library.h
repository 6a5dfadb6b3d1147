// A shared library that is loaded at run time and unloaded with its object.
#pragma once

#include <memory>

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

} // namespace devcodec::platform
