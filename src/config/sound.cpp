// What a device lets people hear.

#include "config/configuration.h"

#include <devcodec/config/sound.h>

namespace devcodec::config {

namespace {

constexpr auto mixGroup = [](auto& io, auto& r) { io.nums("Combination", r.Combination, r.CombinationNum); };
constexpr auto mixGroups = [](auto& io, auto& r) { io.list(self, r.Groups, r.GroupNum, mixGroup); };

// Touches without a sound of their own are null.
constexpr auto pitch = []<class Io>(Io& io, auto& r) {
    if (Io::reading || (r >= -50 && r <= 50)) io.num("Pitch", r);
    if constexpr (Io::reading)
        if (io.json.isNull()) r = -999;
};
constexpr auto touch = [](auto& io, auto& r) {
    io.flag("Enable", r.Enable);
    io.list("Info", r.Pitch, r.InfoNum, pitch);
};

constexpr auto customAudio = [](auto& io, auto& r) { io.text("PlateNotInDB", r.PlateNotInDB); };

constexpr auto doorBell = [](auto& io, auto& r) {
    io.flag("SilenceEnable", r.SilenceEnable);
    io.num("RingVolume", r.RingVolume);
    io.text("RingFile", r.RingFile);
};

constexpr Configuration rows[] = {
    {"AudioMixChannel", codec<AudioMixChannelConfig>(mixGroups), tableOf(anArray), rootOf(Root::one)},
    {"AudioTouch", codec<AudioTouchConfig>(touch), tableOf(anObject), rootOf(Root::one)},
    {"CustomAudio", codec<CustomAudioConfig>(customAudio), byMember(tableOf(anObject)), rootOf(Root::one)},
    {"DoorBellSound", codec<DoorBellSoundConfig>(doorBell), tableOf(Records::nested),
     rootOf(Root::perRecord)},
};

} // namespace

extern const Family soundTables = {rows};

} // namespace devcodec::config
