// An array of the caller's own whose records begin with dwSize. A record points to it:
//
//     const VersionedArray devices(r.pstuDevices, r.nMaxDeviceCount);
//     for (std::size_t i = 0; i < devices.size(); ++i) versions::fromCaller(devices[i], device);
//
// The caller may have been compiled with another version: the first record's dwSize tells how far the records
// lie apart. Without an array, or with a dwSize that can't be true, it is empty.
#pragma once

#include "utils/versions.h"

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

private:
    std::byte* first_;
    std::size_t stride_ = 0;
    std::size_t size_ = 0;
};

} // namespace devcodec
