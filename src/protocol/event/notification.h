// What a device sends to whoever subscribed to its events with their pictures: one reply, then notifications.
// The pictures come as binary data beside the text.
//
//     PictureNotification notification;
//     notification.attachment = binary; // not copied
//     notification.read(text, callback, user);
//
// The events are those of protocol/event/walk.h, and have the paths, the UUID and the places of their
// pictures besides. A callback that knows the notification finds the pictures there:
//
//     show(notification.picture(event.stuImages[0]));
//
// Encrypted pictures are checked and decrypted, and those that fail are left out.
#pragma once

#include "protocol/event/event.h"

#include <devcodec/devcodec.h>

#include <optional>
#include <string>
#include <string_view>

namespace devcodec {

class PictureNotification {
public:
    // Before a text is read: its binary data, and whether the text is the bare notification instead of one in
    // "params".
    std::string_view attachment;
    bool isBare = false;

    // Hands the text's events to the callback, one by one. False when it isn't JSON.
    bool read(std::string_view text, AnalyzerEventCallback callback, std::uintptr_t user);

    // After the text is read, and while its events are delivered. A reply has a result and nothing else.
    std::optional<bool> result;
    std::int32_t nPicID[2] = {};
    bool bAck = false; // the device waits for an acknowledgement
    char szEventUUID[40] = {};

    // The bytes of a picture, for any record that holds its nOffset and nLength; none when the picture didn't
    // come along.
    template <class Picture>
    std::string_view picture(const Picture& record) const noexcept {
        const std::string_view all = data();
        const bool inside = record.nOffset <= all.size() && record.nLength <= all.size() - record.nOffset;
        const std::string_view bytes =
            inside ? all.substr(record.nOffset, record.nLength) : std::string_view();
        const bool rejected =
            decrypted_ && bytes.find_first_not_of('\0') == bytes.npos; // its place stays zero
        return rejected ? std::string_view() : bytes;
    }

private:
    std::string_view data() const noexcept { return decrypted_ ? *decrypted_ : attachment; }

    PictureInfoBlock pictures_ = {};
    std::optional<std::string> decrypted_;
};

} // namespace devcodec
