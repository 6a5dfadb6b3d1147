// An array of the caller's own whose records begin with dwSize. A record points to it:
//
//     const VersionedArray devices(r.pstuDevices, r.nMaxDeviceCount);
//     for (std::size_t i = 0; i < devices.size(); ++i) versions::fromCaller(devices[i], device);
//
// The caller may have been compiled with another version: the first record's dwSize tells how far the records
// lie apart. Without an array, or with a dwSize that can't be true, it is empty.
#pragma once

#include "utils/versions.h"

#include <cstring>

namespace devcodec {

class VersionedArray {
public:
    template <class Record>
    VersionedArray(Record* records, std::int32_t count) noexcept
        : first_(reinterpret_cast<std::byte*>(records)) {
        if (!records || count <= 0) return;
        stride_ = records->dwSize;
        if (stride_ >= sizeof(std::uint32_t)) size_ = static_cast<std::size_t>(count);
    }

    std::size_t size() const noexcept { return size_; }
    std::span<std::byte> operator[](std::size_t i) const noexcept { return {first_ + i * stride_, stride_}; }

    // A record that is to be filled: where the application forgot its dwSize, it gets the first one's.
    std::span<std::byte> toFill(std::size_t i) const noexcept {
        const std::span record = (*this)[i];
        std::uint32_t size = 0;
        std::memcpy(&size, record.data(), sizeof size);
        if (size == 0) std::memcpy(record.data(), first_, sizeof size);
        return record;
    }

private:
    std::byte* first_;
    std::size_t stride_ = 0;
    std::size_t size_ = 0;
};

} // namespace devcodec
