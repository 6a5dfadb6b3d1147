/* What an application can adjust in the pictures of a monitor wall. */
#ifndef DEVCODEC_REQUEST_WALL_CONTROL_H
#define DEVCODEC_REQUEST_WALL_CONTROL_H

#include <devcodec/layout.h>

/* The signal that an output carries, or its menu. */
enum {
    WALL_ATTRIBUTE_VIDEO,
    WALL_ATTRIBUTE_YPBPR,
    WALL_ATTRIBUTE_VGA,
    WALL_ATTRIBUTE_DVI,
    WALL_ATTRIBUTE_MENU
};

/* One bit for each attribute, from the lowest on:
 *
 *   Video, YPbPr  brightness, contrast, saturation, sharpness, noise reduction
 *   VGA, DVI      brightness, contrast, horizontal position, vertical position, clock
 *   menu          menu, up, down, left, right, factory menu */
typedef struct WallAttributes {
    uint32_t bSupport;
    uint32_t dwMask;
} WallAttributes;
DEVCODEC_LAYOUT(WallAttributes, 8, dwMask, 4);

typedef struct WallAttributeCaps {
    uint32_t dwSize;
    WallAttributes stuTypes[5]; /* by WALL_ATTRIBUTE_VIDEO and so on */
} WallAttributeCaps;
DEVCODEC_LAYOUT(WallAttributeCaps, 44, stuTypes, 4);

#endif
