// The rule by which a device condenses recorded video.
#pragma once

#include "utils/json/document.h"

#include <devcodec/synopsis.h>

#include <string_view>

namespace devcodec {

// Reading takes the record as its owner prepared it: what devices only take stays. When szDetailRule has a
// buffer, it receives the text
// {"params": {"table": the rule's "DetailRule"}}, which is a device's reply as CLIENT_ParseData takes it;
// writing takes "DetailRule" from such a text, or sends any other just as it stands there.
void ParseVideoSynopsisDetailRule(json::Value from, VideoSynopsisRule& rule);
void PacketVideoSynopsisRule(json::Builder to, const VideoSynopsisRule& rule);

// "08:30:15", also behind a date or another word; the date of the record stays.
void ParseSynopsisTimeOfDay(std::string_view text, DateTime& time);

} // namespace devcodec
