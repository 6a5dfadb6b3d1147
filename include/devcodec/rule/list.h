/* Lists of video-analyse rules.
 *
 * A list travels in one buffer of yours: for each rule a CFG_RULE_INFO and, right behind it, the body of the
 * rule's type (StayDetectionRuleInfo for "StayDetection", ...). Bodies are packed to 4 bytes, so that you can
 * use them where they lie:
 *
 *     const char* at = list.pRuleBuf;
 *     for (int i = 0; i < list.nRuleCount; ++i) {
 *         const CFG_RULE_INFO* rule = (const CFG_RULE_INFO*)at;
 *         if (rule->dwRuleType == 6) stay((const StayDetectionRuleInfo*)(rule + 1));
 *         at += sizeof *rule + rule->nBodyLen;
 *     }
 *
 * A new rule goes behind the last one, to which `at` points now. Without sections of time it is off all week:
 *
 *     CFG_RULE_INFO* rule = (CFG_RULE_INFO*)at;
 *     CrossLineDetectionRuleInfo* line = (CrossLineDetectionRuleInfo*)(rule + 1);
 *     memset(rule, 0, sizeof *rule + sizeof *line);
 *     rule->dwRuleType = 2;
 *     rule->nBodyLen = sizeof *line;
 *     rule->stuIdentity.nRuleId = 7;     // one that no other rule has
 *     rule->stuIdentity.nClassIndex = 1; // "Normal"
 *     strcpy(line->szName, "Back fence");
 *     line->bEnable = 1;                 // ... and the line itself
 *     for (int day = 0; day < 7; ++day) line->stuTimeSection[day][0] = (TimeSection){1, 0, 0, 0, 24, 0, 0};
 *     ++list.nRuleCount;
 *
 * Bodies are large: a line that is watched takes 0.7 MB, the largest type 7.5 MB. Where pRuleBuf is too small
 * for the device's rules, reading gives 0.
 *
 * At most 32 rules are read, and only those whose type the library knows. What you write back replaces all
 * rules of the device: one that has more than 32, or rules of unknown types, loses the others.
 *
 * CLIENT_ParseData and CLIENT_PacketData take one RuleListBuffer for "VideoAnalyseRule",
 * "RemoteVideoAnalyseRule" and "AudioAnalyseRule", and a table that is a list of rules: those of one channel.
 * The two functions for schemes take an array of buffers and a list of such lists. Each refuses the other's
 * table. "IVSFramRule" is only read, from a text that has the list in "VideoAnalyseRule" and no table. */
#ifndef DEVCODEC_RULE_LIST_H
#define DEVCODEC_RULE_LIST_H

#include <devcodec/layout.h>

/* What a rule is known by. nClassIndex is the scene that it belongs to, 0 for none. Most events tell their
 * scene by other numbers, which are in event/common.h.
 *
 *    1 Normal            27 FaceAnalysis            53 IntelliBreed            79 IntelliParking
 *    2 Traffic           28 XRayDetection           54 IntelliPrison           80 FinanceRegulation
 *    3 TrafficPatrol     29 StereoNumber            55 ElectricDetect          81 Energy
 *    4 FaceDetection     30 CrowdDistriMap          56 RadarDetect             82 FireControl
 *    5 ATM               31 ObjectDetect            57 ParkingSpace            83 AnimalDetection
 *    6 Indoor            32 FaceAttribute           58 IntelliFinance          84 FireControlMonitor
 *    7 FaceRecognition   33 FaceCompare             59 CrowdAbnormal           85 ProtectiveSuit
 *    8 Prison            34 StereoBehavior          60 AnatomyTempDetect       86 FishMonitor
 *    9 NumberStat        35 IntelliCityMgr          61 WeatherMonitor          87 ShopTruckDetect
 *   10 HeatMap           36 ProtectiveCabin         62 ElevatorAccessControl   88 GenealAttitude
 *   11 VideoDiagnosis    37 AirplaneDetect          63 BreakRuleBuilding       89 TrafficMaintenance
 *   12 VehicleAnalyse    38 CrowdPosture            64 PanoramaTraffic         90 TrafficThrow
 *   13 CourseRecord      39 PhoneCallDetect         65 PortraitDetect          91 GroundThing
 *   14 Vehicle           40 SmokeDetection          66 ConveyorBlock           92 OCRDetection
 *   15 StandUpDetection  41 BoatDetection           67 KitchenAnimal           93 Mosaic
 *   16 Gate              42 SmokingDetect           68 AllSeeingEye            94 TrafficEvent
 *   17 SDFaceDetect      43 WaterMonitor            69 Drive                   95 OpenIntelli
 *   18 HeatMapPlan       44 GenerateGraphDetection  70 DriveAssistant          96 GeneralVisionBigModel
 *   19 NumberStatPlan    45 TrafficPark             71 InCabinMonitor          97 ChangeDetection
 *   20 ATMFD             46 OperateMonitor          72 BlindSpotDetection      98 CustomerFlow
 *   21 Highway           47 IntelliRetail           73 ConveyerBelt            99 ForeignDetection
 *   22 City              48 ClassroomAnalyse        74 IntelliLogistics       100 HealthSupervision
 *   23 KuTrack           49 FeatureAbstract         75 SmokeFire              101 FireAwayFromMan
 *   24 SCR               50 FaceBodyDetect          76 ObjectMonitor          102 PublicSecurityAbnormal
 *   25 StereoVision      51 FaceBodyAnalyse         77 FireFacilities         103 FanBladeDetect
 *   26 HumanDetect       52 VehiclesDistri          78 IntelliFireControl     104 EmergDisRiskMgr */
typedef struct RuleIdentity {
    uint8_t nRuleId; /* the low byte of a larger one, which the device gets back while you leave this alone */
    uint8_t byReserved1[3];
    uint32_t nClassIndex;
    uint8_t byReserved2[512]; /* what the fields can't hold (rule/common.h); 0 in a new rule */
} RuleIdentity;
DEVCODEC_LAYOUT(RuleIdentity, 520, nClassIndex, 4);

typedef struct CFG_RULE_INFO {
    uint32_t dwRuleType; /* the code of the events that the rule raises */
    int32_t nBodyLen;
    RuleIdentity stuIdentity;
} CFG_RULE_INFO;
DEVCODEC_LAYOUT(CFG_RULE_INFO, 528, stuIdentity, 8);

typedef struct RuleListBuffer {
    int32_t nRuleCount; /* at most 32 are read */
    uint8_t byReserved1[4];
    void* pRuleBuf;   /* yours, on a boundary of 4 bytes */
    int32_t nRuleLen; /* its size in bytes */
    uint8_t byReserved2[4];
} RuleListBuffer;
DEVCODEC_LAYOUT(RuleListBuffer, 24, nRuleLen, 16);

#endif
