/* Rules that keep streets and shops in order: rubbish, dirt, posters and signs, loads, shelves.
 *
 *   0x23b  BannerDetection          BannerDetectionRuleInfo
 *   0x246  ShopPresence             ShopPresenceRuleInfo: goods before a shop
 *   0x24e  FlowBusiness             FlowBusinessRuleInfo: street vendors
 *   0x25f  GarbageExposure          GarbageExposureRuleInfo
 *   0x260  DustbinOverflow          GarbageExposureRuleInfo
 *   0x261  DoorFrontDirty           DoorFrontDirtyRuleInfo
 *   0x277  IntelliShelf             IntelliShelfRuleInfo
 *   0x287  ShopWindowPost           ShopWindowPostRuleInfo
 *   0x288  ShopSignAbnormal         ShopWindowPostRuleInfo
 *   0x299  DregsUncoveredDetection  DregsUncoveredDetectionRuleInfo
 *   0x347  StreetSuncure            StreetSuncureRuleInfo: things hung up to dry
 *   0x348  OutdoorAD                StreetSuncureRuleInfo
 *   0x349  HuddleMaterial           StreetSuncureRuleInfo */
#ifndef DEVCODEC_RULE_STREET_H
#define DEVCODEC_RULE_STREET_H

#include <devcodec/rule/common.h>

#pragma pack(push, 4)

typedef struct BannerDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nMinDuration;
    int32_t nReportInterval;
    int32_t nSensitivity;
    uint8_t byReserved[512];
} BannerDetectionRuleInfo;
DEVCODEC_LAYOUT(BannerDetectionRuleInfo, 344004, nSensitivity, 343488);

typedef struct ShopPresenceRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMinDuration;
    int32_t nTrackDuration;
    char szShopAddress[256];
} ShopPresenceRuleInfo;
DEVCODEC_LAYOUT(ShopPresenceRuleInfo, 343748, szShopAddress, 343492);

typedef struct FlowBusinessRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMinDuration;
    int32_t nTrackDuration;
} FlowBusinessRuleInfo;
DEVCODEC_LAYOUT(FlowBusinessRuleInfo, 343492, nTrackDuration, 343488);

typedef struct GarbageExposureRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMinDuration;
    int32_t nTrackDuration;
    uint32_t nDetectRegionNumber;
    uint8_t byReserved[4096];
} GarbageExposureRuleInfo;
DEVCODEC_LAYOUT(GarbageExposureRuleInfo, 347592, nDetectRegionNumber, 343492);

typedef struct DoorFrontDirtyRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    int32_t nSensitivity;
    int32_t nMinDuration;
    int32_t nTrackDuration;
    char szShopAddress[256];
    uint32_t nDetectRegionNumber;
    uint8_t byReserved[4096];
} DoorFrontDirtyRuleInfo;
DEVCODEC_LAYOUT(DoorFrontDirtyRuleInfo, 347848, nDetectRegionNumber, 343748);

typedef struct IntelliShelfRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint16_t nThreshold;
    uint16_t nAreaID;
    uint8_t byReserved[4096];
} IntelliShelfRuleInfo;
DEVCODEC_LAYOUT(IntelliShelfRuleInfo, 347580, nAreaID, 343482);

typedef struct ShopWindowPostRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    int32_t nPtzPresetId;
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint16_t nMinDuration;
    uint16_t nTrackDuration;
    int32_t nSensitivity;
    uint32_t nDetectRegionNumber;
    char szShopAddress[256];
    uint8_t byReserved[1024];
} ShopWindowPostRuleInfo;
DEVCODEC_LAYOUT(ShopWindowPostRuleInfo, 344772, szShopAddress, 343492);

typedef struct DregsUncoveredDetectionRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint8_t byReserved[1020];
} DregsUncoveredDetectionRuleInfo;
DEVCODEC_LAYOUT(DregsUncoveredDetectionRuleInfo, 344500, stuDetectRegion, 343320);

typedef struct StreetSuncureRuleInfo {
    char szName[128];
    int32_t bEnable;
    uint32_t nObjectTypeNum;
    char szObjectTypes[16][128];
    EventHandlerInfo stuEventHandler;
    TimeSection stuTimeSection[7][10];
    int32_t nPtzPresetId;
    uint32_t nDetectRegionNum;
    IntPoint stuDetectRegion[20];
    uint32_t nMinDuration;
    uint32_t nTrackDuration;
    uint32_t nDetectRegionNumber;
    uint32_t nSensitivity;
    uint32_t nReportInterval;
    uint8_t byReserved[4092];
} StreetSuncureRuleInfo;
DEVCODEC_LAYOUT(StreetSuncureRuleInfo, 347592, nReportInterval, 343496);

#pragma pack(pop)

#endif
