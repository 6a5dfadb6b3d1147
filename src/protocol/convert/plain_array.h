// Arrays of plain records that belong to an application, whose records point to them. Both functions convert
// entry by entry, and take the application's version of the records for what it is:
//
//     info.nRetOSD = toArray(record.titles, info.pstuOSD, info.nMaxOSD, ConvertWindowTitleToOld);
//     fromArray(info.pstuOSD, info.nRetOSD, record.titles, ConvertWindowTitleFromOld);
#pragma once

#include "utils/versioned_array.h"

#include <algorithm>
#include <memory>
#include <vector>

namespace devcodec {

// Fills as many entries as there is room for, and gives their number. Each keeps the arrays that are the
// application's own.
template <class Info, class Record, class Convert>
std::int32_t toArray(const std::vector<Record>& records, Info* infos, std::int32_t room,
                     const Convert& convert) {
    const VersionedArray entries(infos, room);
    const std::size_t count = std::min(records.size(), entries.size());
    const auto info = std::make_unique<Info>();
    for (std::size_t i = 0; i < count; ++i) {
        versions::clear(*info);
        versions::copyOwn(entries.toFill(i), std::as_writable_bytes(std::span(info.get(), 1)),
                          versions::layoutOf<Info>);
        convert(records[i], *info);
        versions::toCaller(*info, entries[i]);
    }
    return static_cast<std::int32_t>(count);
}
template <class Info, class Record>
void fromArray(Info* infos, std::int32_t count, std::vector<Record>& records,
               Record (*convert)(const Info&)) {
    const VersionedArray entries(infos, count);
    const auto info = std::make_unique<Info>();
    for (std::size_t i = 0; i < entries.size(); ++i)
        if (versions::fromCaller(entries[i], *info)) records.push_back(convert(*info));
}

} // namespace devcodec
