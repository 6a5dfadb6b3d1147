/* What a device lets people hear.
 *
 *   "AudioMixChannel"  AudioMixChannelConfig
 *   "AudioTouch"       AudioTouchConfig
 *   "CustomAudio"      CustomAudioConfig
 *   "DoorBellSound"    DoorBellSoundConfig, one a channel */
#ifndef DEVCODEC_CONFIG_SOUND_H
#define DEVCODEC_CONFIG_SOUND_H

#include <devcodec/common.h>

typedef struct AudioMixGroup {
    int32_t CombinationNum;
    int32_t Combination[32];
} AudioMixGroup;
DEVCODEC_LAYOUT(AudioMixGroup, 132, Combination, 4);

/* Channels that are heard together. */
typedef struct AudioMixChannelConfig {
    int32_t GroupNum;
    AudioMixGroup Groups[16];
} AudioMixChannelConfig;
DEVCODEC_LAYOUT(AudioMixChannelConfig, 2116, Groups, 4);

typedef struct AudioTouchConfig {
    int32_t Enable;
    int32_t InfoNum;
    int32_t Pitch[64]; /* -50 to 50, -999 for none */
} AudioTouchConfig;
DEVCODEC_LAYOUT(AudioTouchConfig, 264, Pitch, 8);

typedef struct CustomAudioConfig {
    char PlateNotInDB[260]; /* what is played for a plate that the device doesn't know */
} CustomAudioConfig;
DEVCODEC_LAYOUT(CustomAudioConfig, 260, PlateNotInDB, 0);

typedef struct DoorBellSoundConfig {
    int32_t SilenceEnable;
    uint32_t RingVolume;
    char RingFile[64];
} DoorBellSoundConfig;
DEVCODEC_LAYOUT(DoorBellSoundConfig, 72, RingFile, 8);

#endif
