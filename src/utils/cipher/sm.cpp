/*
 * Encrypts with SM4-OFB and wraps the session key with SM2, both through the functions that
 * OpensslMgr has loaded. Each call builds its OpenSSL objects anew, holds them in owners that free
 * them on every way out, and keeps its errors out of the thread's queue. Nothing is stored between
 * calls, and any step that fails ends in an empty result.
 */
#include "utils/cipher/sm.h"

#include "utils/cipher/openssl.h"
#include "utils/hex.h"

#include <climits>
#include <memory>

namespace devcodec {

namespace {

constexpr std::size_t blockSize = 16;

const unsigned char* bytes(std::string_view text) noexcept {
    return reinterpret_cast<const unsigned char*>(text.data());
}
unsigned char* bytes(std::string& text) noexcept { return reinterpret_cast<unsigned char*>(text.data()); }

// An object of OpenSSL, with the function that frees it.
template <class Object, class Free>
auto owned(Object* object, const Free& free) {
    // Keeps a reference to the function, which must outlive the owner. The members of the
    // OpensslMgr instance do, as it is never destroyed.
    auto release = [&free](Object* last) { free(last); };
    return std::unique_ptr<Object, decltype(release)>(object, release);
}

// Errors of these calls don't stay in the thread's queue, where the application's next TLS read would take
// them for its own. Those that it had before do.
class ErrorsOfItsOwn {
public:
    explicit ErrorsOfItsOwn(const OpensslMgr& openssl) : openssl_(openssl) { openssl_.ERR_set_mark(); }
    ~ErrorsOfItsOwn() { openssl_.ERR_pop_to_mark(); }
    // A copy would pop a second mark, one that belongs to somebody else.
    ErrorsOfItsOwn(const ErrorsOfItsOwn&) = delete;
    ErrorsOfItsOwn& operator=(const ErrorsOfItsOwn&) = delete;

private:
    const OpensslMgr& openssl_;
};

} // namespace

CCryptoUtil::Bytes CCryptoUtilSM::encrypt(std::string_view data) const {
    // OpenSSL reads 16 bytes of key and of IV without knowing their lengths, so shorter ones would
    // be read past their end; of longer ones the rest is ignored. The update takes its size as an
    // int.
    if (key_.size() < blockSize || iv_.size() < blockSize || data.size() > INT_MAX) return std::nullopt;
    const OpensslMgr& openssl = OpensslMgr::GetInstance();
    const ErrorsOfItsOwn errors(openssl);
    const auto context = owned(openssl.EVP_CIPHER_CTX_new(), openssl.EVP_CIPHER_CTX_free);
    std::string output(data.size(), '\0');
    int written = 0;
    // OFB is a stream: 5 bytes in give 5 bytes out and nothing waits inside, so no final call is
    // needed.
    const bool done = openssl.EVP_EncryptInit_ex(context.get(), openssl.EVP_sm4_ofb(), nullptr, bytes(key_),
                                                 bytes(iv_)) == 1 &&
                      openssl.EVP_EncryptUpdate(context.get(), bytes(output), &written, bytes(data),
                                                static_cast<int>(data.size())) == 1;
    if (!done || static_cast<std::size_t>(written) != data.size()) return std::nullopt;
    return output;
}

CCryptoUtil::Bytes CCryptoUtilSM::wrapKey(std::string_view x, std::string_view y) const {
    const OpensslMgr& openssl = OpensslMgr::GetInstance();
    const ErrorsOfItsOwn errors(openssl);
    // Turns a coordinate into a number, or into a null owner when the digits are no hexadecimal or
    // OpenSSL fails.
    const auto number = [&](std::string_view digits) {
        auto result = owned(openssl.BN_new(), openssl.BN_free);
        const Bytes value = hex::decode(digits);
        if (!value || !openssl.BN_bin2bn(bytes(*value), static_cast<int>(value->size()), result.get()))
            result.reset();
        return result;
    };
    const auto group =
        owned(openssl.EC_GROUP_new_by_curve_name(openssl.OBJ_sn2nid("SM2")), openssl.EC_GROUP_free);
    const auto point = owned(openssl.EC_KEY_new(), openssl.EC_KEY_free);
    const auto publicKey = owned(openssl.EVP_PKEY_new(), openssl.EVP_PKEY_free);
    // The group goes in first, since the coordinates are checked against its curve. The two
    // temporary numbers live until the whole condition is evaluated, long enough for the key to
    // copy them.
    if (openssl.EC_KEY_set_group(point.get(), group.get()) != 1 ||
        openssl.EC_KEY_set_public_key_affine_coordinates(point.get(), number(x).get(), number(y).get()) !=
            1 ||
        openssl.EVP_PKEY_set1_EC_KEY(publicKey.get(), point.get()) != 1)
        return std::nullopt;
    // The result is left unchecked on purpose, as the call fails wherever it doesn't exist. It
    // must come before the context, which picks its method by the key's type.
    openssl.EVP_PKEY_set_alias_type(publicKey.get(),
                                    openssl.OBJ_sn2nid("SM2")); // 3.0 knows, and has no such call

    const auto context = owned(openssl.EVP_PKEY_CTX_new(publicKey.get(), nullptr), openssl.EVP_PKEY_CTX_free);
    std::size_t size = 0; // at first the most that it can be
    if (openssl.EVP_PKEY_encrypt_init(context.get()) != 1 ||
        openssl.EVP_PKEY_encrypt(context.get(), nullptr, &size, bytes(key_), key_.size()) != 1)
        return std::nullopt;
    std::string wrapped(size, '\0');
    // The size goes in as the room in the buffer and comes back as the bytes written, which can be
    // fewer; the resize cuts off the unused zeros.
    if (openssl.EVP_PKEY_encrypt(context.get(), bytes(wrapped), &size, bytes(key_), key_.size()) != 1)
        return std::nullopt;
    wrapped.resize(size);
    return hex::encode(wrapped, hex::Letters::upper);
}

} // namespace devcodec
