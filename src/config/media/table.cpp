// The families of configurations about images, encoding, video output and audio.

#include "config/media/families.h"

namespace devcodec::config::media {

namespace {

const Family* const families[] = {
    &audio,        &composition,  &encode,         &encodeCapabilities, &image,       &lightsAndStations,
    &monitorWalls, &recordBackup, &streamSettings, &videoInput,         &videoOutput, &videoWidget,
};

} // namespace

const Area area = {families};

} // namespace devcodec::config::media
