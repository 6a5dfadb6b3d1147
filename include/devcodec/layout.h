/* How the public records state their layout.
 *
 * Records are plain C structures of fixed layout. Each one ends with DEVCODEC_LAYOUT, which gives its size
 * and the offset of its last named field; gaps are written out as reserved members. */
#ifndef DEVCODEC_LAYOUT_H
#define DEVCODEC_LAYOUT_H

#include <stddef.h>
#include <stdint.h>

#ifdef __cplusplus
#define DEVCODEC_LAYOUT(type, size, last, offset)                                                             \
    static_assert(sizeof(type) == (size) && offsetof(type, last) == (offset), "layout of " #type)
#else
#define DEVCODEC_LAYOUT(type, size, last, offset)                                                             \
    _Static_assert(sizeof(type) == (size) && offsetof(type, last) == (offset), "layout of " #type)
#endif

#endif
