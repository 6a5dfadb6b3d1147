/* How a device tells people about events: by mail, to phones and in applications.
 *
 *   "Email"             CFG_EMAIL_INFO
 *   "Mobile"            CFG_MOBILE_INFO
 *   "AppEventLanguage"  CFG_APP_EVENT_LANGUAGE_INFO */
#ifndef DEVCODEC_CONFIG_MESSAGES_H
#define DEVCODEC_CONFIG_MESSAGES_H

#include <devcodec/common.h>

typedef struct CFG_EMAIL_INFO {
    int32_t bEnable;
    int32_t bSslEnable;
    int32_t bTlsEnable;
    char szAddress[256]; /* of the mail server */
    int32_t nPort;
    char szUserName[64];
    char szPassword[64];
    int32_t bAnonymous;
    char szSendAddress[256];
    int32_t nReceiverNum;
    char szReceivers[100][256];
    char szTitle[256];
    int32_t bOnlyAttachment;
    int32_t bAttachEnable;
    int32_t nSendInterval;
    int32_t bHealthReportValid; /* the device can report its health: the next two count */
    int32_t bHealthReportEnable;
    int32_t nHealthReportInterval;
    int32_t bAuthentication;
} CFG_EMAIL_INFO;
DEVCODEC_LAYOUT(CFG_EMAIL_INFO, 26548, bAuthentication, 26544);

typedef struct CFG_MOBILE_INFO {
    int32_t bEnable;    /* messages about events ... */
    int32_t emSendType; /* 1 SMS, 2 MMS, 0 unknown */
    char szTitle[128];
    uint32_t nReceiverNum;
    char szReceivers[100][32];
    int32_t bDialInEnable; /* a call from these numbers wakes the device */
    char szCallers[100][16];
    uint32_t nCallerNum;
    int32_t emActivationMode; /* 1 Normal, 2 AllTime, 0 unknown */
    int32_t emRule;           /* 1 Once, 2 All, 0 unknown */
    uint8_t byReserved[256];
} CFG_MOBILE_INFO;
DEVCODEC_LAYOUT(CFG_MOBILE_INFO, 5212, emRule, 4952);

/* The language of the texts about events that applications get. */
typedef struct CFG_APP_EVENT_LANGUAGE_INFO {
    int32_t emCurrLanguage; /* as in config/locales.h, up to 37 Bosnian */
    int32_t nAllLanguageNum;
    int32_t emAllLanguages[32]; /* that the device offers */
} CFG_APP_EVENT_LANGUAGE_INFO;
DEVCODEC_LAYOUT(CFG_APP_EVENT_LANGUAGE_INFO, 136, emAllLanguages, 8);

#endif
