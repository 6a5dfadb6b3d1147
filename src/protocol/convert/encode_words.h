// How streams are encoded.
#pragma once

#include "utils/names.h"

#include <string_view>

namespace devcodec {

inline constexpr std::string_view VideoCompressionNames[] = {"MPEG4", "MS-MPEG4",  "MPEG2", "MPEG1", "H.263",
                                                             "MJPG",  "FCC-MPEG4", "H.264", "H.265", "SVAC"};
inline constexpr std::string_view H264ProfileNames[] = {"", "Baseline", "Main", "Extended", "High"};

// Sound as requests number it. The configuration of encoders has numbers of its own.
inline constexpr CodedName AudioFormatNames[] = {
    {1, "PCM"},      {2, "G.711A"},        {3, "AMR"},      {4, "G.711Mu"}, {5, "G.726"},
    {6, "G.723.53"}, {7, "G.723.63"},      {8, "AAC"},      {9, "OGG"},     {10, "G.729"},
    {11, "MPEG2"},   {12, "MPEG2-Layer2"}, {13, "G.722.1"}, {21, "ADPCM"},  {22, "MP3"}};

} // namespace devcodec
