// What the fields of a rule can't hold: words that the library doesn't know, fractions, members of newer
// devices.
//
// A rule that was read is written once and held against the device's own. Members that came back otherwise
// stand in reserved bytes, out of the application's sight, as a list of
//
//     [ { "HighThresholdTemp" : 37.50000000000000 }, 890022063, "Config" ]
//
// the members as the device sent them, a checksum of what the fields gave in their place, and where that is.
// They go back to the device while the fields still give the same; else the application changed or removed
// them. As many are kept as there is room for, the shortest first.
#pragma once

#include "protocol/convert/spare.h"
#include "utils/json/document.h"

namespace devcodec::config {

// `sent` is the device's rule, `written` what its fields give.
void keepRest(json::Value sent, json::Value written, const Spare& spare);
// Into a rule that its fields were written to.
void writeRest(json::Builder rule, const Spare& spare);

} // namespace devcodec::config
