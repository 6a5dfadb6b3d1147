/* Calibration: regions of the picture with lines and staffs of known length.
 *
 *   "VideoAnalyseCalibrate"  CalibrateListBuffer
 *
 * Points are in the device's coordinates. */
#ifndef DEVCODEC_CONFIG_CALIBRATION_H
#define DEVCODEC_CONFIG_CALIBRATION_H

#include <devcodec/common.h>

typedef struct CalibrateStaffInfo {
    IntPoint Start;
    IntPoint End;
    float Length;
    int32_t Type; /* 1 Horizontal, 2 Vertical, 3 Any, 4 Cross */
} CalibrateStaffInfo;
DEVCODEC_LAYOUT(CalibrateStaffInfo, 24, Type, 20);

typedef struct CalibrateAreaInfo {
    int32_t LineCount;
    IntPoint Line[20];
    float Length; /* of the line */
    int32_t AreaCount;
    IntPoint Area[20];
    int32_t StaffCount;
    CalibrateStaffInfo Staffs[20];
    int32_t Type;   /* 1 Groud, 2 Horizontal, 3 Vertical, 4 Any */
    int32_t Method; /* 1 Scene, 2 Lane, 3 Plate, 4 Stereo */
} CalibrateAreaInfo;
DEVCODEC_LAYOUT(CalibrateAreaInfo, 824, Method, 820);

typedef struct CalibrateAreaList {
    int32_t Count;
    CalibrateAreaInfo Areas[10];
} CalibrateAreaList;
DEVCODEC_LAYOUT(CalibrateAreaList, 8244, Areas, 4);

typedef struct VideoAnalyseCalibrateInfo {
    int32_t SceneID;
    int32_t PtzPresetID;
    int32_t HasCalibrateArea; /* set by reading */
    CalibrateAreaList CalibrateArea;
    int32_t Pan;  /* 0 to 3600 */
    int32_t Tilt; /* -1800 to 1800 */
    int32_t Zoom; /* 0 to 128 */
} VideoAnalyseCalibrateInfo;
DEVCODEC_LAYOUT(VideoAnalyseCalibrateInfo, 8268, Zoom, 8264);

typedef struct CalibrateListBuffer {
    int32_t Capacity; /* the room in Items; not looked at when writing */
    int32_t Count;
    VideoAnalyseCalibrateInfo* Items; /* the caller's own */
} CalibrateListBuffer;
DEVCODEC_LAYOUT(CalibrateListBuffer, 16, Items, 8);

#endif
