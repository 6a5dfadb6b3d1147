// What the fields of a rule can't hold: words that the library doesn't know, fractions, members of newer
// devices.
//
// A rule that was read is written once and held against the device's own. What came back otherwise stands in
// reserved bytes, out of the application's sight:
//
//     {"Config":{"HighThresholdTemp":[37.3,890022063]},"TrackEnable":[true,0]}
//
// Each member has the device's value and a checksum of what the fields gave in its place. It goes back to the
// device while they still give the same; else the application changed or removed it. Members of a list's
// items stand under checksums of their items. As many are kept as there is room for, the shortest first.
#pragma once

#include "protocol/convert/spare.h"
#include "utils/json/document.h"

namespace devcodec::config {

// `sent` is the device's rule, `written` what its fields give.
void keepRest(json::Value sent, json::Value written, const Spare& spare);
// Into a rule that its fields were written to.
void writeRest(json::Builder rule, const Spare& spare);

} // namespace devcodec::config
