#include "utils/platform/library.h"

#include <dlfcn.h>

namespace devcodec::platform {

Library::Library(const char* path) noexcept
    : handle_(path && *path ? dlopen(path, RTLD_NOW | RTLD_LOCAL) : nullptr) {}

void* Library::address(const char* name) const noexcept {
    return handle_ ? dlsym(handle_.get(), name) : nullptr;
}

void Library::Unload::operator()(void* handle) const noexcept { dlclose(handle); }

} // namespace devcodec::platform
