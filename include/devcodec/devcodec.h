/* The library's seven functions.
 *
 * Devices speak JSON, applications work with plain structures; these functions convert between the two. They
 * run on the caller's thread, keep nothing between calls and may be called from several threads at once.
 * Results are 1 for success and 0 for failure.
 *
 * Every text that you hand in ends with a NUL; a length beside it is not looked at. */
#ifndef DEVCODEC_DEVCODEC_H
#define DEVCODEC_DEVCODEC_H

#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif

#define DEVCODEC_API __attribute__((visibility("default")))

/* Receives one event or one set of data: its code, its structure and the structure's size, two words that are
 * always 0, and the caller's own value. The structure lives only during the call; the result is not looked
 * at. */
typedef int32_t (*AnalyzerEventCallback)(uint32_t code, void* data, uint32_t size, uint32_t reserved1,
                                         uint32_t reserved2, uintptr_t user);

/* Reads a device's configuration or RPC reply into the caller's records. returned may be null, else it gets the
 * size of the records that were filled. A channel that the device leaves null keeps its place among the records,
 * but isn't counted there: look at all records that you gave room. */
DEVCODEC_API int32_t CLIENT_ParseData(const char* name, const char* json, void* records, uint32_t size,
                                      uint32_t* returned);

/* Writes the JSON of a configuration, which a device accepts, from the caller's records. */
DEVCODEC_API int32_t CLIENT_PacketData(const char* name, const void* records, uint32_t size, char* json,
                                       uint32_t jsonSize);

/* Hands every event of a device's live event text to the callback, in order. */
DEVCODEC_API int32_t CLIENT_ParseAnalyzerEventData(const char* json, uint32_t length,
                                                   AnalyzerEventCallback callback, uintptr_t user);

/* The same for rules, events, statistics and object lists that stand in one text; callback.h tells their
 * codes. The result is that of the last kind of data in the text, and 0 when there is none. */
DEVCODEC_API int32_t CLIENT_ParseDataByCallback(const char* json, uint32_t length,
                                                AnalyzerEventCallback callback, uintptr_t user);

/* Reads what a device proposes for the video analysis of an input, in answer to the request called method;
 * config/video_in_analyse.h tells the methods and their records. kind is the class of scenes. */
DEVCODEC_API int32_t CLIENT_ParseVideoInAnalyse(const char* method, uint32_t kind, const char* json,
                                                uint32_t length, void* output, uint32_t size);

/* Write and read video-analyse rule schemes; name is "VideoAnalyseRule". */
DEVCODEC_API int32_t CLIENT_PacketIntelliSchemeData(const char* name, const void* schemes, uint32_t size,
                                                    char* json, uint32_t jsonSize);
DEVCODEC_API int32_t CLIENT_ParseIntelliSchemeData(const char* name, const char* json, void* schemes,
                                                   uint32_t size, uint32_t* returned);

#ifdef __cplusplus
}
#endif

#endif
