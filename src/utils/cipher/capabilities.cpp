#include "utils/cipher/capabilities.h"

#include "utils/cipher/aes.h"
#include "utils/cipher/sm.h"
#include "utils/names.h"
#include "utils/text.h"
#include "utils/tokenizer.h"

#include <algorithm>

namespace devcodec {

namespace {

// The place of a name is its bit in the flags.
constexpr std::string_view aesNames[] = {"AES", "RPAC", "ROAE"};
constexpr std::string_view sm4Names[] = {"SM4_CBC_PKCS7_PADDING", "SM4_OFB_NOPADDING"};

std::uint32_t flagsOf(const std::vector<std::string>& ciphers, Names names) noexcept {
    std::uint32_t flags = 0;
    for (const std::string& cipher : ciphers)
        for (std::size_t i = 0; i < names.size(); ++i)
            if (text::equalNoCase(cipher, names[i])) flags |= 1U << i;
    return flags;
}

const EncryptCaps::PublicKey* selectedKey(const EncryptCaps& caps) noexcept {
    const std::string& selected = caps.selectedAlgorithm;
    if (selected.empty() || caps.otherKeys.empty() || selected == caps.key.algorithm) return &caps.key;
    const auto found = std::ranges::find(caps.otherKeys, selected, &EncryptCaps::PublicKey::algorithm);
    return found == caps.otherKeys.end() ? nullptr : &*found;
}

} // namespace

std::optional<CipherChoice> ParseEncryptCaps(const EncryptCaps& caps) {
    const EncryptCaps::PublicKey* const key = selectedKey(caps);
    if (!key || (key->algorithm != "RSA" && key->algorithm != "SM")) return std::nullopt;
    const Tokens parts(key->parts, ",");
    const Tokens a(parts[0], ":"), b(parts[1], ":");
    if (parts.size() != 2 || a.size() != 2 || b.size() != 2) return std::nullopt;

    const bool rsa = key->algorithm == "RSA";
    return CipherChoice{
        .family = rsa ? CipherFamily::aes : CipherFamily::sm,
        .flags = flagsOf(caps.ciphers, rsa ? Names(aesNames) : Names(sm4Names)),
        .partA = std::string(a[1]),
        .partB = std::string(b[1]),
        .padding = std::ranges::count(caps.paddings, "PKCS7") ? CipherPadding::pkcs7 : CipherPadding::zeros,
    };
}

CipherPadding PaddingForCode(CipherPadding padding, std::int32_t code) noexcept {
    constexpr std::int32_t zeroFilled[] = {11, 13, 14, 247};
    return std::ranges::count(zeroFilled, code) ? CipherPadding::zeros : padding;
}

std::unique_ptr<CCryptoUtil> CreateCryptoUtil(CipherFamily family, std::uint32_t flags) {
    switch (family) {
    case CipherFamily::aes: return std::make_unique<CCryptoUtilAES>(flags);
    case CipherFamily::sm: return std::make_unique<CCryptoUtilSM>(flags);
    }
    return nullptr;
}

} // namespace devcodec
