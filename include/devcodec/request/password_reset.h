/* Where a device sends what is needed to reset its password. */
#ifndef DEVCODEC_REQUEST_PASSWORD_RESET_H
#define DEVCODEC_REQUEST_PASSWORD_RESET_H

#include <devcodec/layout.h>

typedef struct ResetContact {
    uint32_t dwSize;
    int32_t nMode;
    char szContact[256]; /* such as a mobile number or a mail address */
} ResetContact;
DEVCODEC_LAYOUT(ResetContact, 264, szContact, 8);

#endif
