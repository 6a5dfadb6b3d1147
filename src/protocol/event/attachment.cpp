#include "protocol/event/attachment.h"

#include "utils/base64.h"
#include "utils/cipher/capabilities.h"
#include "utils/cipher/digest.h"
#include "utils/log.h"

#include <algorithm>

namespace devcodec {

std::string decryptPictures(json::Value info, std::string_view attachment, PictureInfoBlock& pictures) {
    const json::Value encryption = info["EncryptInfo"];
    const std::string_view algorithm = encryption["Algorithm"].str();
    const bool isSM = algorithm == "SM4-OFB" || algorithm == "SM1-OFB"; // all others are AES
    const std::string key = base64::decode(encryption["Key"].str());
    const auto cipher = CreateCryptoUtil(isSM ? CipherFamily::sm : CipherFamily::aes, 1);
    cipher->SetKey(key);
    cipher->SetIV(base64::decode(encryption["IV"].str()));
    cipher->SetMode(CipherMode::ofb);

    // The log may tell which picture fails, but not the right check text: it would make any picture pass.
    const auto decrypted = [&](int i) -> CCryptoUtil::Bytes {
        const EventImageItem& image = pictures.stuImages[i];
        if (image.nOffset > attachment.size() || image.nLength > attachment.size() - image.nOffset) return {};
        const std::string_view cipherText = attachment.substr(image.nOffset, image.nLength);
        const std::string digest = DigestOf(isSM ? DigestKind::sm3 : DigestKind::sha256, {key, cipherText});
        if (base64::encode(digest) != info["Image"][i]["HMAC"].str()) return {};
        return cipher->Decrypt(cipherText);
    };

    std::string plain(attachment.size(), '\0');
    int reach = 0; // to the last good one: events name pictures by their places
    for (int i = 0; i < pictures.nImageCount; ++i) {
        const auto bytes = decrypted(i);
        if (!bytes) {
            log::error()("Picture %d of a notification is not what it should be", i);
            pictures.stuImages[i] = {};
            pictures.stuImageEncrypt[i] = {};
            continue;
        }
        bytes->copy(plain.data() + pictures.stuImages[i].nOffset, pictures.stuImages[i].nLength);
        reach = i + 1;
    }
    pictures.nImageCount = reach;
    return plain;
}

} // namespace devcodec
