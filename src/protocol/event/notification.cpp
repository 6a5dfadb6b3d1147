/*
 * Turns one text from the device into either a stored result or a series of calls to the callback.
 * The order of the stages matters: the picture records are read first, decryption then works on
 * them and the attachment, and an EventSource gathers what the events have in common before
 * walkEvents delivers them. The picture records and decrypted bytes are members, because events
 * and callbacks use them during delivery; the next read replaces them.
 */
#include "protocol/event/notification.h"

#include "protocol/convert/time.h"
#include "protocol/event/attachment.h"
#include "protocol/event/blocks.h"
#include "protocol/event/walk.h"
#include "utils/names.h"

namespace devcodec {

namespace {

// The first word is a real mode with the value 0, so 0 can't stand for an unknown word as it does
// in the tables that begin with an empty one.
constexpr std::string_view transferModes[] = {"Realtime", "Offline", "OfflineOver", "OfflineBreak",
                                              "ManualUpload"};
constexpr std::string_view fileTags[] = {"", "ATMBeforePaste", "ATMAfterPaste"};
constexpr std::string_view snapFlags[] = {"*",     "Timing", "Manual", "Marked",
                                          "Event", "Mosaic", "Cutout", "Task"};

EventFileInfo readFileInfo(json::Value info) noexcept {
    EventFileInfo file = {};
    const json::Value count = info["CountInGroup"];
    // A picture sent without a count is taken as the only one of its group.
    file.byCountInGroup = count.present() ? count : 1;
    file.byIndexInGroup = info["IndexInGroup"];
    file.byFileTag = TextToEnumNoCase(info["Tag"], fileTags);
    file.byPictureType = info["PictureType"];
    file.nGroupID = idOf(info["GroupID"]);
    SplitDateTimeText(info["Time"].str(), file.stuFileTime);
    return file;
}

void readImage(json::Value image, EventImageItem& item, PictureImageEncrypt& encrypt) noexcept {
    readImageItem(image, item);
    image["EncryptKey"].text(encrypt.szEncryptKey);
    image["EncryptLKey"].text(encrypt.szEncryptLKey);
    encrypt.nEncryptFlag = image["EncryptFlag"];
    encrypt.nWidth = image["Width"];
    encrypt.nHeight = image["Height"];
    image["UploadFilePath"].text(encrypt.szUploadFilePath);
}

void readPictures(json::Value info, PictureInfoBlock& pictures) noexcept {
    // The block is reused for each notification, so it is cleared first; otherwise pictures of a
    // longer earlier list would remain behind the new ones.
    pictures = {};
    info["FilePath"].text(pictures.szFilePath);
    pictures.nRepeat = info["Repeat"];
    info["RecordFile"].text(pictures.szRecordFile);
    info["FTPPath"].text(pictures.szFTPPath);
    info["VideoPath"].text(pictures.szVideoPath);
    info["CameraID"].text(pictures.szCameraID);
    pictures.nLength = info["Length"];
    info["ChannelName"].text(pictures.szChannelName);
    info["DeviceId"].text(pictures.szDeviceId);
    info["EnterpriseName"].text(pictures.szEnterpriseName);
    info["UnifiedCreditCode"].text(pictures.szUnifiedCreditCode);
    info["EventUUID"].text(pictures.szEventUUID);

    const json::Value images = info["Image"], videos = info["RelatingVideoInfo"];
    // The count is capped at the array's size, so further images are ignored. Picture i and its
    // encryption data share the index i in two arrays, which must therefore be equally long.
    pictures.nImageCount = images.size(std::size(pictures.stuImages));
    for (int i = 0; i < pictures.nImageCount; ++i)
        readImage(images[i], pictures.stuImages[i], pictures.stuImageEncrypt[i]);
    pictures.nRelatingVideoCount = videos.size(std::size(pictures.stuRelatingVideos));
    for (int i = 0; i < pictures.nRelatingVideoCount; ++i)
        videos[i]["VideoPath"].text(pictures.stuRelatingVideos[i].szVideoPath);
}

} // namespace

bool PictureNotification::read(std::string_view text, AnalyzerEventCallback callback, std::uintptr_t user) {
    // Cleared before parsing, so that a text that fails leaves neither the last reply's result nor
    // old decrypted bytes, which data() would prefer to the new attachment.
    result.reset();
    decrypted_.reset();
    const json::Document document = json::Document::read(text);
    if (!document.valid()) return false;
    // A reply ends here and delivers no events. The return value says that the text was JSON; a
    // refusal also returns true, with result holding false.
    if (const json::Value given = document["result"]; given.present()) {
        result = given.flag();
        return true;
    }

    const json::Value info = (isBare ? document.root() : document["params"])["info"];
    nPicID[0] = nPicID[1] = 0;
    // Both numbers are taken or neither: an array of one or three leaves them at 0.
    if (const json::Value ids = info["PicID"]; ids.isArray() && ids.size() == 2)
        nPicID[0] = ids[0], nPicID[1] = ids[1];
    bAck = info["Ack"].flag();
    info["EventUUID"].text(szEventUUID);

    readPictures(info, pictures_);
    // Runs after readPictures, since it is given the filled records. Without encryption data or an
    // attachment, decrypted_ stays empty and picture() reads the attachment itself.
    if (info["EncryptInfo"].present() && !attachment.empty())
        decrypted_ = decryptPictures(info, attachment, pictures_);

    EventSource source;
    if (const json::Value channel = info["Channel"]; channel.present()) source.nChannelID = channel;
    // An unknown word gives a number past the table, so the next line leaves the default mode
    // alone. OfflineOver gives 2 and is stored.
    const std::uint32_t mode = TextToEnumNoCase(info["Transfer"], transferModes, UnknownWord::pastEnd);
    if (mode < std::size(transferModes)) source.nTransferMode = static_cast<std::int32_t>(mode);
    source.stuFileInfo = readFileInfo(info);
    source.stuResolution = {info["Resolution"][0], info["Resolution"][1]};
    source.dwSnapFlags = info["Flags"].present() ? readBits(info["Flags"], snapFlags) : 1;
    // Borrowed, not copied: a callback that calls read on the same notification would change the
    // block under the events still to come.
    source.pictures = &pictures_;
    source.nAttachmentSize = static_cast<std::uint32_t>(attachment.size());
    walkEvents(info["Events"], source, callback, user);
    return true;
}

} // namespace devcodec
