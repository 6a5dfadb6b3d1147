/* Where a recorder backs up its recordings.
 *
 *   "RecordBackupRestore"  CFG_RECORD_BACKUP_RESTORE_INFO
 *
 * Set dwSize to the size of the structure. */
#ifndef DEVCODEC_CONFIG_RECORD_BACKUP_H
#define DEVCODEC_CONFIG_RECORD_BACKUP_H

#include <devcodec/remote_device.h>

typedef struct CFG_RECORD_BACKUP_RESTORE_INFO {
    uint32_t dwSize;
    uint32_t nBitrateLimit;
    RemoteDeviceConfigInfo* pstuDevices;
    int32_t nMaxDeviceCount; /* room for reading; the number of devices that are written */
    int32_t nRetDeviceCount;
} CFG_RECORD_BACKUP_RESTORE_INFO;
DEVCODEC_LAYOUT(CFG_RECORD_BACKUP_RESTORE_INFO, 24, nRetDeviceCount, 20);

#endif
