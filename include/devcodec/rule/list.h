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
 * CLIENT_ParseData and CLIENT_PacketData take one RuleListBuffer for "VideoAnalyseRule" and its kin, and a
 * table that is a list of rules: those of one channel. The two functions for schemes take an array of buffers
 * and a list of such lists. Each refuses the other's table. */
#ifndef DEVCODEC_RULE_LIST_H
#define DEVCODEC_RULE_LIST_H

#include <devcodec/layout.h>

typedef struct RuleIdentity {
    uint8_t nRuleId; /* the low byte of a larger one, which the device gets back while you leave this alone */
    uint8_t byReserved1[3];
    uint32_t
        nClassIndex; /* of the scene that the rule belongs to: 1 "Normal", 2 "Traffic", ...; 0 for none */
    uint8_t byReserved2[512];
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
