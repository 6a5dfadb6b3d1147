/* The whole video analysis of an input in one piece, and what devices propose for one.
 *
 *   "VideoInAnalyseRule"                 VideoInAnalyseRuleConfig
 *
 * CLIENT_ParseVideoInAnalyse reads proposals for one class of scenes, whose number is the one in rule/list.h:
 *
 *   "VideoInAnalyse.getTemplateGlobal"   VideoInAnalyseTemplateGlobal
 *   "VideoInAnalyse.getTemplateModule"   VideoAnalyseModuleInfo
 *   "VideoInAnalyse.getTemplateRule"     RuleListBuffer */
#ifndef DEVCODEC_CONFIG_VIDEO_IN_ANALYSE_H
#define DEVCODEC_CONFIG_VIDEO_IN_ANALYSE_H

#include <devcodec/config/analyse_global.h>
#include <devcodec/config/analyse_module.h>
#include <devcodec/rule/list.h>

/* The rules of one type. Their bodies lie one behind the other in a buffer of yours, without a header. You
 * set the buffer before reading; as many rules are read as it has room for, so what you write back may be
 * fewer.
 *
 * Where bodies point to arrays of yours, these are filled when the buffer holds bodies of the type already:
 * as many as nRuleCount tells, with the type in dwRuleType. So read once, set the arrays, and read again.
 *
 * Go from one body to the next by nBodyLen, not by sizeof: for SmokeDetection, TrafficUnderSpeed and
 * TrafficIdle it is less, and the last fields of their structures lie in the next body. Leave them alone.
 *
 * What the fields of a rule can't hold (rule/common.h), and its ID, stand in stuEventHandler.byReserved of
 * its body. Keep these bytes when you clear a linkage, or put another one in its place. Clear them in a new
 * rule and in one from another device. The device gets only what the fields say of a copy, of a rule from
 * another input, and of one that was moved, renamed and changed all at once. */
typedef struct VideoInAnalyseRuleTypeInfo {
    uint32_t dwRuleType; /* the rules' code, from the headers of rule/ */
    int32_t nBodyLen;    /* from one body to the next */
    int32_t bEnable;
    int32_t bEventHandler; /* the type has a linkage for all its rules; else each rule's own is written */
    EventHandlerInfo stuEventHandler;
    WeekSchedule stuTimeSection; /* of the linkage */
    uint32_t nRuleCount;
    void* pRuleBuf;
    int32_t nRuleLen; /* its size in bytes */
    uint8_t byReserved[4];
} VideoInAnalyseRuleTypeInfo;
DEVCODEC_LAYOUT(VideoInAnalyseRuleTypeInfo, 340552, nRuleLen, 340544);

typedef struct VideoInAnalyseRuleInfo {
    /* The smaller record of analyse_global.h, with its losses. Besides, "DetectRegions" are not read here,
     * and "TimePeriod1", "CalibrateArea1" and so on only into arrays of yours. What wasn't read isn't
     * written, and the device loses it: copy it from the device's text into yours. */
    VideoAnalyseGlobalInfo stuGlobal;
    VideoAnalyseModuleConfig stuModules;
    VideoInAnalyseRuleTypeInfo stuRuleTypes[8]; /* a device with more types loses the others on writing */
    uint32_t nRuleTypeNum;
    uint8_t byReserved[4];
} VideoInAnalyseRuleInfo;
DEVCODEC_LAYOUT(VideoInAnalyseRuleInfo, 9626152, nRuleTypeNum, 9626144);

typedef struct VideoInAnalyseRuleConfig {
    uint32_t nInputNum;
    uint8_t byReserved[4];
    VideoInAnalyseRuleInfo stuInputs[3];
} VideoInAnalyseRuleConfig;
DEVCODEC_LAYOUT(VideoInAnalyseRuleConfig, 28878464, stuInputs, 8);

typedef struct VideoInAnalyseTemplateGlobal {
    CalibrateAreaList stuCalibrateArea;
    uint8_t byReserved[4];
    uint32_t nClassIndex;
    int32_t nPtzPresetId;
    SceneDetail stuDetail; /* of the classes Normal, NumberStat, Traffic, TrafficPatrol and FaceDetection */
} VideoInAnalyseTemplateGlobal;
DEVCODEC_LAYOUT(VideoInAnalyseTemplateGlobal, 185120, stuDetail, 8256);

#endif
