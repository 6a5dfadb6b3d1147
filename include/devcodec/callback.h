/* What CLIENT_ParseDataByCallback hands to its callback besides events, which come with their event codes.
 *
 * Each member of the text that holds data gives one call. Rules come first, the others in the order of their
 * names.
 *
 * The fire events (event/fire_control.h) have codes 0x1000001 to 0x1000005 as well. Look at the size before
 * you use such a structure: it is never the same for both. */
#ifndef DEVCODEC_CALLBACK_H
#define DEVCODEC_CALLBACK_H

#include <devcodec/config/statistics.h>
#include <devcodec/config/traffic_flow.h>
#include <devcodec/devcodec.h>
#include <devcodec/object.h>
#include <devcodec/rule/list.h>
#include <devcodec/synopsis.h>
#include <devcodec/traffic.h>

enum CallbackDataType {
    CALLBACK_DATA_STATISTICS = 0x1000000,            /* NET_VIDEOSTAT_SUMMARY */
    CALLBACK_DATA_RULES = 0x1000001,                 /* RuleListBuffer, maybe empty */
    CALLBACK_DATA_OBJECTS = 0x1000002,               /* KZ_MSG_OBJECT[], as many as the size holds */
    CALLBACK_DATA_TRAFFIC_FLOW = 0x1000003,          /* TrafficFlowStatInfo[], maybe none */
    CALLBACK_DATA_TRAFFIC_FLOW_SETTINGS = 0x1000004, /* TrafficFlowStatConfig, with every item */
    CALLBACK_DATA_SYNOPSIS_RULE = 0x1000005,         /* VideoSynopsisRule */
};

#endif
