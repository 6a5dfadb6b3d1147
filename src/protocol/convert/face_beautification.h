// How pictures of faces are made more beautiful: a setting of rules and of whole channels.
#pragma once

namespace devcodec {

inline constexpr auto faceBeautification = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.num("BeautyLevel", r.BeautyLevel);
    io.num("ModelType", r.ModelType);
    io.num("EeLevel", r.EeLevel);
    io.num("BlackEdge", r.BlackEdge);
    io.num("WhiteEdge", r.WhiteEdge);
    io.num("Brightness", r.Brightness);
    io.num("Saturation", r.Saturation);
};

} // namespace devcodec
