// The encrypted pictures of a notification.
#pragma once

#include "protocol/event/pictures.h"
#include "utils/json/value.h"

#include <string>
#include <string_view>

namespace devcodec {

// Decrypts the pictures of an attachment, each in its place: what else points there still does. A picture is
// empty in `pictures` when it isn't what the notification says, lies outside of the attachment or can't
// be decrypted, and its place stays zero.
std::string decryptPictures(json::Value info, std::string_view attachment, PictureInfoBlock& pictures);

} // namespace devcodec
