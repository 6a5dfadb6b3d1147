// Functions of libraries that are loaded at run time, as members that can always be called.
//
//     struct Maths {
//         Functions functions;
//         Function<double(double)> cos{functions, "cos"};
//     };
//     maths.functions.find({&library});
//
// A function that was not found, or gets a null pointer where it needs none, is not called. The result is
// then null, -1, or false for a function without a result, which gives true when it was called.
#pragma once

#include "utils/platform/library.h"

#include <deque>
#include <initializer_list>
#include <mutex>
#include <type_traits>

namespace devcodec::platform {

// All functions that are looked up together. One thread at a time is in any of them, and it may call another.
class Functions {
public:
    // Each function comes from the first library that has it; without libraries there are none.
    void find(std::initializer_list<const Library*> libraries) {
        const std::scoped_lock lock(mutex);
        for (Entry& entry : entries_) {
            entry.address = nullptr;
            for (const Library* library : libraries)
                if (library->find(entry.name, entry.address) || library->find(entry.newName, entry.address))
                    break;
        }
    }

    std::recursive_mutex mutex;

private:
    template <class Signature>
    friend class Function;

    struct Entry {
        const char* name;
        const char* newName; // in newer versions
        void (*address)();
    };
    std::deque<Entry> entries_; // which stay where they are
};

// A pointer argument that may be null.
template <class Target>
struct OrNull {
    OrNull(Target* given) noexcept : pointer(given) {}
    Target* pointer;
};

template <class Signature>
class Function;

template <class Result, class... Arguments>
class Function<Result(Arguments...)> {
    using Answer = std::conditional_t<std::is_void_v<Result>, bool, Result>;

public:
    Function(Functions& functions, const char* name, const char* newName = "", Answer failure = none())
        : functions_(functions), entry_(functions.entries_.emplace_back(name, newName, nullptr)),
          failure_(failure) {}

    Answer operator()(Arguments... arguments) const {
        const std::scoped_lock lock(functions_.mutex);
        if (!entry_.address || (isMissing(arguments) || ...)) return failure_;
        const auto function = reinterpret_cast<Result (*)(decltype(plain(arguments))...)>(entry_.address);
        if constexpr (std::is_void_v<Result>) {
            function(plain(arguments)...);
            return true;
        } else {
            return function(plain(arguments)...);
        }
    }

private:
    static constexpr Answer none() noexcept {
        if constexpr (std::is_arithmetic_v<Result>)
            return static_cast<Result>(-1);
        else
            return {};
    }
    template <class Argument>
    static bool isMissing(const Argument& argument) noexcept {
        if constexpr (std::is_pointer_v<Argument>)
            return argument == nullptr;
        else
            return false;
    }
    template <class Argument>
    static Argument plain(Argument argument) noexcept {
        return argument;
    }
    template <class Target>
    static Target* plain(OrNull<Target> argument) noexcept {
        return argument.pointer;
    }

    Functions& functions_;
    const Functions::Entry& entry_;
    const Answer failure_;
};

} // namespace devcodec::platform
