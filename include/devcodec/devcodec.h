/* The library's seven functions.
 *
 * Devices speak JSON, applications work with plain structures; these functions convert between the two. They
 * run on the caller's thread, keep nothing between calls and may be called from several threads at once.
 * Every text that you hand in ends with a NUL; a length beside it is not looked at.
 *
 * 1 is success. 0 has many reasons; for a configuration, check in this order:
 *
 *   1. the name: `grep -rl '"NTP"'` in the headers finds it and its record
 *   2. the text: a whole reply, at least {"result": true, "params": {"table": ...}}, not the table alone
 *   3. what it says: the device refused, or sent no table, or one of another form
 *   4. the record: its size is less than sizeof, or a dwSize isn't that of its structure
 *   5. the room for a text that is written: begin with 64 KiB and double it
 *
 * Before you read: records are large, some of them megabytes, and belong into static memory or the heap. Zero
 * a record before you read another device into it, since what a device doesn't send may stay as it was. Then
 * set every dwSize, those of parts and of array items too, to the size of its structure.
 *
 * Before you write back: look whether the device had what you change. Where returned is 0 it has none, and
 * some replies without a table read as a blank record. A full array, or a text that fills its field, may mean
 * that there was more, which the device would lose: read again with more room. Set the ab... or Has... field
 * of what you add, and every dwSize in it, or it is lost. A list that you emptied is mostly not written, or
 * the whole text is null: where the device then keeps what it had, put [] there yourself.
 *
 * Members that the library doesn't know are dropped, others are added, and an unknown word comes back as
 * another one or empty. Only rules keep what was sent, as far as there is room. To change nothing else,
 * write the record before and after your change, and put only what differs into the device's own table. */
#ifndef DEVCODEC_DEVCODEC_H
#define DEVCODEC_DEVCODEC_H

#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif

#define DEVCODEC_API __attribute__((visibility("default")))

/* Receives one event or set of data: its code, its structure and the size of that, two words that are always
 * 0, and the caller's own value. The structure lives only during the call; the result is not looked at. */
typedef int32_t (*AnalyzerEventCallback)(uint32_t code, void* data, uint32_t size, uint32_t reserved1,
                                         uint32_t reserved2, uintptr_t user);

/* Reads a device's reply into the caller's records. returned may be null, else set it to 0 before: it gets
 * the size of the records that were filled, and some configurations add to it. A channel that the device
 * leaves null keeps its place among the records, but isn't always counted: look at all that you gave room. */
DEVCODEC_API int32_t CLIENT_ParseData(const char* name, const char* json, void* records, uint32_t size,
                                      uint32_t* returned);

/* Writes the table that a device accepts; CLIENT_ParseData takes it only inside of a reply. Where each
 * channel, device or other item has a record, hand in as many as there are: more would add blank ones to the
 * device. A single record, or one with only blank ones behind it, is mostly written without the list around
 * it: send it with the channel's number, or put [ and ] around it. With a forgotten dwSize, or a size that is
 * less than a record's, such as that of a pointer, the result may be 1 and the text null. */
DEVCODEC_API int32_t CLIENT_PacketData(const char* name, const void* records, uint32_t size, char* json,
                                       uint32_t jsonSize);

/* Hands the first 128 events of a device's live event text to the callback, in order. The text is an object
 * whose "EventList" or "Event" is a list. Unknown events are passed over, and so is a text that can't be
 * read: the result is 1, and there is no call. */
DEVCODEC_API int32_t CLIENT_ParseAnalyzerEventData(const char* json, uint32_t length,
                                                   AnalyzerEventCallback callback, uintptr_t user);

/* The same for rules, events, statistics and object lists that stand in one text; callback.h tells their
 * codes. The result is that of the last kind of data in the text, and 0 when there is none. */
DEVCODEC_API int32_t CLIENT_ParseDataByCallback(const char* json, uint32_t length,
                                                AnalyzerEventCallback callback, uintptr_t user);

/* Reads what a device proposes for the video analysis of an input, in answer to the request called method;
 * config/video_in_analyse.h tells the methods and their records. kind is a scene's number in
 * rule/list.h; length must not be 0. */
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
