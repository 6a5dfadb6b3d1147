/* Rights, groups and users, as a device manages them.
 *
 * The records grew with the devices; a number in a name is the record's size. A password may fill its field
 * without a NUL. */
#ifndef DEVCODEC_REQUEST_USER_H
#define DEVCODEC_REQUEST_USER_H

#include <devcodec/layout.h>

typedef struct RightItem {
    uint32_t nID;
    char szName[32];
    char szMemo[32];
} RightItem;
DEVCODEC_LAYOUT(RightItem, 68, szMemo, 36);

typedef struct RightItemEx {
    uint32_t dwSize;
    uint32_t nID;
    char szName[32];
    char szMemo[32];
} RightItemEx;
DEVCODEC_LAYOUT(RightItemEx, 72, szMemo, 40);

typedef struct GroupItem {
    uint32_t nID;
    char szName[8];
    uint32_t nRightNum;
    uint32_t nRights[100]; /* ids of rights */
    char szMemo[32];
} GroupItem;
DEVCODEC_LAYOUT(GroupItem, 448, szMemo, 416);

typedef struct GroupRecord456 {
    uint32_t nID;
    char szName[16];
    uint32_t nRightNum;
    uint32_t nRights[100];
    char szMemo[32];
} GroupRecord456;
DEVCODEC_LAYOUT(GroupRecord456, 456, szMemo, 424);

typedef struct GroupRecord1452 {
    uint32_t dwSize;
    uint32_t nID;
    char szName[128];
    uint32_t nRightNum;
    uint32_t nRights[320];
    char szMemo[32];
} GroupRecord1452;
DEVCODEC_LAYOUT(GroupRecord1452, 1452, szMemo, 1420);

typedef struct GroupRecord4156 {
    uint32_t dwSize;
    uint32_t nID;
    char szName[16];
    uint32_t nRightNum;
    uint32_t nRights[1024];
    char szMemo[32];
} GroupRecord4156;
DEVCODEC_LAYOUT(GroupRecord4156, 4156, szMemo, 4124);

typedef struct GroupRecord4268 {
    uint32_t dwSize;
    uint32_t nID;
    char szName[128];
    uint32_t nRightNum;
    uint32_t nRights[1024];
    char szMemo[32];
} GroupRecord4268;
DEVCODEC_LAYOUT(GroupRecord4268, 4268, szMemo, 4236);

typedef struct GroupRecord12464 {
    uint32_t dwSize;
    uint32_t nID;
    char szName[128];
    uint32_t nRightNum;
    uint32_t nRights[3072];
    char szMemo[32];
    uint8_t byReserved[4];
} GroupRecord12464;
DEVCODEC_LAYOUT(GroupRecord12464, 12464, szMemo, 12428);

typedef struct UserItem {
    uint32_t nID;
    uint32_t nGroupID;
    char szName[8];
    char szPassword[8];
    uint32_t nRightNum;
    uint32_t nRights[100];
    char szMemo[32];
    uint8_t bFlag; /* the device's own, for yes or no */
    uint8_t byReserved[3];
} UserItem;
DEVCODEC_LAYOUT(UserItem, 464, bFlag, 460);

typedef struct UserRecord480 {
    uint32_t nID;
    uint32_t nGroupID;
    char szName[16];
    char szPassword[16];
    uint32_t nRightNum;
    uint32_t nRights[100];
    char szMemo[32];
    uint32_t bFlag;
} UserRecord480;
DEVCODEC_LAYOUT(UserRecord480, 480, bFlag, 476);

typedef struct UserRecord1620 {
    uint32_t dwSize;
    uint32_t nID;
    uint32_t nGroupID;
    char szName[128];
    char szPassword[128];
    uint32_t nRightNum;
    uint32_t nRights[320];
    char szMemo[32];
    uint32_t bFlag;
    uint8_t byReserved[32];
} UserRecord1620;
DEVCODEC_LAYOUT(UserRecord1620, 1620, bFlag, 1584);

typedef struct UserRecord4436 {
    uint32_t dwSize;
    uint32_t nID;
    uint32_t nGroupID;
    char szName[128];
    char szPassword[128];
    uint32_t nRightNum;
    uint32_t nRights[1024];
    char szMemo[32];
    uint32_t bFlag;
    uint8_t byReserved[32];
} UserRecord4436;
DEVCODEC_LAYOUT(UserRecord4436, 4436, bFlag, 4400);

typedef struct UserRecord12624 {
    uint32_t dwSize;
    uint32_t nID;
    uint32_t nGroupID;
    char szName[128];
    char szPassword[128];
    uint32_t nRightNum;
    uint32_t nRights[3072];
    char szMemo[32];
    uint32_t bFlag;
    uint8_t byReserved[28];
} UserRecord12624;
DEVCODEC_LAYOUT(UserRecord12624, 12624, bFlag, 12592);

#endif
