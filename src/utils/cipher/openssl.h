// OpenSSL, for the ciphers and connections that need it. This library is not linked with it: the
// application's side says where it lies, and without it every call fails.
//
//     OpensslMgr& openssl = OpensslMgr::GetInstance();
//     openssl.Init("libcrypto.so.3", "libssl.so.3");
//     const int size = openssl.EVP_MD_size(openssl.EVP_sm3());   // -1 without OpenSSL
//
// Each function is a member with its name of OpenSSL 1.0, or a newer one where it works otherwise now.
// Versions from 1.1.1 on are served. What a call gives when it fails, utils/platform/functions.h tells.
//
// Don't include OpenSSL's own headers beside this one: some of the names are macros there.
#pragma once

#include "utils/platform/functions.h"

#include <cstddef>
#include <cstdint>
#include <cstdio>

// These are the tags of OpenSSL's own structs. They stay incomplete, as only pointers to them are
// passed, and they stand in the global namespace so that the pointers have the types that
// OpenSSL's headers give them.
struct bignum_st;
struct bio_method_st;
struct bio_st;
struct ec_group_st;
struct ec_key_st;
struct engine_st;
struct evp_cipher_ctx_st;
struct evp_cipher_st;
struct evp_md_st;
struct evp_pkey_ctx_st;
struct evp_pkey_st;
struct ssl_ctx_st;
struct ssl_method_st;
struct ssl_session_st;
struct ssl_st;
struct x509_st;
struct x509_store_ctx_st;
struct X509_name_st;

namespace devcodec {

// A table of function objects that all register with one platform::Functions, plus the libraries
// where bind looks them up. The signatures are written by hand and nothing compares them with the
// library, so a wrong one compiles and breaks at the call.
class OpensslMgr {
    // Must stay the first member: the function objects below take it in their initialisers, and
    // members are constructed in the order of declaration.
    platform::Functions functions_;

    template <class Signature>
    using Function = platform::Function<Signature>;
    // Marks an argument that may be null, such as the engine, or the output when only a size is
    // asked for.
    template <class Target>
    using OrNull = platform::OrNull<Target>;
    using Byte = unsigned char;

public:
    using BIGNUM = bignum_st;
    using BIO = bio_st;
    using BIO_METHOD = bio_method_st;
    using EC_GROUP = ec_group_st;
    using EC_KEY = ec_key_st;
    using ENGINE = engine_st;
    using EVP_CIPHER = evp_cipher_st;
    using EVP_CIPHER_CTX = evp_cipher_ctx_st;
    using EVP_MD = evp_md_st;
    using EVP_PKEY = evp_pkey_st;
    using EVP_PKEY_CTX = evp_pkey_ctx_st;
    using SSL = ssl_st;
    using SSL_CTX = ssl_ctx_st;
    using SSL_METHOD = ssl_method_st;
    using SSL_SESSION = ssl_session_st;
    using X509 = x509_st;
    using X509_NAME = X509_name_st;
    using PasswordCallback = int(char*, int, int, void*);
    using VerifyCallback = int(int, x509_store_ctx_st*);

    // The one of the process, empty until Init.
    static OpensslMgr& GetInstance();

    // Loads OpenSSL, and where their paths are given a library for a hardware engine and the small cipher
    // library. False, and nothing loaded, unless both parts of OpenSSL are there.
    bool Init(const char* cryptoPath, const char* sslPath, const char* hardEnginePath = nullptr,
              const char* tinyPath = nullptr);

    // Lets go of OpenSSL. The two others stay: OpenSSL may still hold functions of an engine.
    void Uninit();

    // For those who know its functions: engine_load, engine_load_private_key, engine_unload.
    const platform::Library& hardEngine() const noexcept { return hardEngine_; }

    // Why a call for a connection failed. The thread's errors are cleared, else they spoil the next answer.
    int GetSslErrorAndClear(const SSL* connection, int result);

    // Digests.
    Function<const EVP_MD*()> EVP_sha256{functions_, "EVP_sha256"};
    Function<const EVP_MD*()> EVP_sha512{functions_, "EVP_sha512"};
    // Gives a shared constant object that nobody frees, like the other getters of digests and
    // ciphers. OpenSSL can be built without SM3 or SM4, and then their getters are absent.
    Function<const EVP_MD*()> EVP_sm3{functions_, "EVP_sm3"};
    // The size in bytes, 32 for SM3. OpenSSL 3.0 exports the second name and has the first only as
    // a macro.
    Function<int(const EVP_MD*)> EVP_MD_size{functions_, "EVP_MD_size", "EVP_MD_get_size"};
    Function<int(OrNull<const void>, std::size_t, Byte*, OrNull<unsigned>, const EVP_MD*, OrNull<ENGINE>)>
        EVP_Digest{functions_, "EVP_Digest"};

    // Ciphers.
    using CipherInit = int(EVP_CIPHER_CTX*, const EVP_CIPHER*, OrNull<ENGINE>, const Byte* key,
                           const Byte* iv);
    using CipherUpdate = int(EVP_CIPHER_CTX*, Byte* output, int* written, const Byte* input, int size);
    using CipherFinal = int(EVP_CIPHER_CTX*, Byte* output, int* written);
    // SM4 takes a 16-byte key, and an IV of 16 bytes in every mode but ECB. ECB and CBC pad by
    // default, so their output is longer than the input; CFB, OFB and CTR keep the length.
    Function<const EVP_CIPHER*()> EVP_sm4_ecb{functions_, "EVP_sm4_ecb"};
    Function<const EVP_CIPHER*()> EVP_sm4_cbc{functions_, "EVP_sm4_cbc"};
    // The exported name; EVP_sm4_cfb is only a macro for it.
    Function<const EVP_CIPHER*()> EVP_sm4_cfb128{functions_, "EVP_sm4_cfb128"};
    Function<const EVP_CIPHER*()> EVP_sm4_ofb{functions_, "EVP_sm4_ofb"};
    Function<const EVP_CIPHER*()> EVP_sm4_ctr{functions_, "EVP_sm4_ctr"};
    // The caller frees the context, also when a later step fails.
    Function<EVP_CIPHER_CTX*()> EVP_CIPHER_CTX_new{functions_, "EVP_CIPHER_CTX_new"};
    Function<void(EVP_CIPHER_CTX*)> EVP_CIPHER_CTX_free{functions_, "EVP_CIPHER_CTX_free"};
    // No lengths are passed: OpenSSL reads as many bytes of key and IV as the cipher takes, so the
    // caller has to check both first. Success is 1.
    Function<CipherInit> EVP_EncryptInit_ex{functions_, "EVP_EncryptInit_ex"};
    Function<CipherInit> EVP_DecryptInit_ex{functions_, "EVP_DecryptInit_ex"};
    // With a block mode, whole blocks come out and the rest waits inside: 20 bytes in CBC write 16
    // now, and the final call adds 16 more.
    Function<CipherUpdate> EVP_EncryptUpdate{functions_, "EVP_EncryptUpdate"};
    Function<CipherUpdate> EVP_DecryptUpdate{functions_, "EVP_DecryptUpdate"};
    // Writes behind what the updates wrote, so the output pointer must be moved on by their count,
    // with room for one more block.
    Function<CipherFinal> EVP_EncryptFinal_ex{functions_, "EVP_EncryptFinal_ex"};
    // Fails when the padding is wrong, as it mostly is after a wrong key; what the updates gave is
    // then worthless.
    Function<CipherFinal> EVP_DecryptFinal_ex{functions_, "EVP_DecryptFinal_ex"};

    // Public keys.
    Function<BIGNUM*()> BN_new{functions_, "BN_new"};
    // Reads the bytes as a big-endian number into the object given and returns that same object,
    // so there is still one thing to free.
    Function<BIGNUM*(const Byte*, int, BIGNUM*)> BN_bin2bn{functions_, "BN_bin2bn"};
    Function<void(BIGNUM*)> BN_free{functions_, "BN_free"};
    // Gives 0 for a name that OpenSSL doesn't know. Asking by name spares the numeric constants of
    // its headers.
    Function<int(const char*)> OBJ_sn2nid{functions_, "OBJ_sn2nid"};
    Function<EC_GROUP*(int)> EC_GROUP_new_by_curve_name{functions_, "EC_GROUP_new_by_curve_name"};
    Function<void(EC_GROUP*)> EC_GROUP_free{functions_, "EC_GROUP_free"};
    Function<EC_KEY*()> EC_KEY_new{functions_, "EC_KEY_new"};
    Function<void(EC_KEY*)> EC_KEY_free{functions_, "EC_KEY_free"};
    // Copies the group, so the caller still frees its own. It has to come before the coordinates,
    // which mean nothing without a curve.
    Function<int(EC_KEY*, const EC_GROUP*)> EC_KEY_set_group{functions_, "EC_KEY_set_group"};
    // Fails when the point is not on the curve, which catches a damaged public key. The numbers
    // stay the caller's.
    Function<int(EC_KEY*, BIGNUM*, BIGNUM*)> EC_KEY_set_public_key_affine_coordinates{
        functions_, "EC_KEY_set_public_key_affine_coordinates"};
    Function<EVP_PKEY*()> EVP_PKEY_new{functions_, "EVP_PKEY_new"};
    Function<void(EVP_PKEY*)> EVP_PKEY_free{functions_, "EVP_PKEY_free"};
    // The key object takes a reference of its own, as "set1" says, so the caller frees both.
    Function<int(EVP_PKEY*, EC_KEY*)> EVP_PKEY_set1_EC_KEY{functions_, "EVP_PKEY_set1_EC_KEY"};
    Function<EVP_PKEY_CTX*(EVP_PKEY*, OrNull<ENGINE>)> EVP_PKEY_CTX_new{functions_, "EVP_PKEY_CTX_new"};
    Function<void(EVP_PKEY_CTX*)> EVP_PKEY_CTX_free{functions_, "EVP_PKEY_CTX_free"};
    Function<int(EVP_PKEY_CTX*)> EVP_PKEY_encrypt_init{functions_, "EVP_PKEY_encrypt_init"};
    // With a null output it only stores the largest possible size. With a buffer, the size must
    // hold the room on entry and holds the bytes written afterwards.
    Function<int(EVP_PKEY_CTX*, OrNull<Byte>, std::size_t*, const Byte*, std::size_t)> EVP_PKEY_encrypt{
        functions_, "EVP_PKEY_encrypt"};

    // Certificates.
    Function<X509*(std::FILE*, OrNull<X509*>, OrNull<PasswordCallback>, OrNull<void>)> PEM_read_X509{
        functions_, "PEM_read_X509"};
    // Gives back one reference; the certificate goes with the last one.
    Function<void(X509*)> X509_free{functions_, "X509_free"};
    // The key is borrowed from the certificate: don't free it, and don't use it once the
    // certificate is gone.
    Function<EVP_PKEY*(OrNull<const X509>)> X509_get0_pubkey{functions_, "X509_get0_pubkey"};
    // This name and the issuer's are also parts of the certificate and are not freed.
    Function<X509_NAME*(const X509*)> X509_get_subject_name{functions_, "X509_get_subject_name"};
    Function<X509_NAME*(const X509*)> X509_get_issuer_name{functions_, "X509_get_issuer_name"};
    // Writes at most the given size, the closing zero included, and cuts a longer name.
    Function<char*(const X509_NAME*, char*, int)> X509_NAME_oneline{functions_, "X509_NAME_oneline"};

    // Errors.
    Function<unsigned long()> ERR_get_error{functions_, "ERR_get_error", "", 0};
    // Every mark needs its ERR_pop_to_mark, which drops the errors that came after it and keeps
    // the older ones.
    Function<int()> ERR_set_mark{functions_, "ERR_set_mark"};
    Function<int()> ERR_pop_to_mark{functions_, "ERR_pop_to_mark"};
    // Needed with 1.1.1, where a key made from an EC_KEY counts as plain EC even on the SM2 curve.
    // OpenSSL 3.0 removed it, so a failure here doesn't mean that the key is bad.
    Function<int(EVP_PKEY*, int)> EVP_PKEY_set_alias_type{functions_, "EVP_PKEY_set_alias_type"};
    // Without a buffer the text lies in a static one that all threads share.
    Function<char*(unsigned long, OrNull<char>)> ERR_error_string{functions_, "ERR_error_string"};
    // Cuts the text to the size given and still ends it with a zero.
    Function<void(unsigned long, char*, std::size_t)> ERR_error_string_n{functions_, "ERR_error_string_n"};

    // Channels.
    Function<const BIO_METHOD*()> BIO_s_mem{functions_, "BIO_s_mem"};
    Function<BIO*(const BIO_METHOD*)> BIO_new{functions_, "BIO_new"};
    // Not for a BIO that SSL_set_bio has handed to a connection, which frees it itself.
    Function<int(BIO*)> BIO_free{functions_, "BIO_free"};
    // An empty memory BIO gives -1 by default, which means "nothing yet" and not a broken channel.
    Function<int(BIO*, void*, int)> BIO_read{functions_, "BIO_read"};
    Function<int(BIO*, const void*, int)> BIO_write{functions_, "BIO_write"};
    Function<std::size_t(BIO*)> BIO_ctrl_pending{functions_, "BIO_ctrl_pending"};
    // Many BIO calls of the headers, such as BIO_pending, are macros over this one.
    Function<long(BIO*, int, long, OrNull<void>)> BIO_ctrl{functions_, "BIO_ctrl"};
    Function<int(const BIO*, int)> BIO_test_flags{functions_, "BIO_test_flags"};

    // Connections.
    Function<const SSL_METHOD*()> SSLv23_client_method{functions_, "SSLv23_client_method",
                                                       "TLS_client_method"};
    // Speaks TLS 1.0 only, while the method above negotiates the version. Builds of OpenSSL can
    // lack it.
    Function<const SSL_METHOD*()> TLSv1_client_method{functions_, "TLSv1_client_method"};
    Function<SSL_CTX*(const SSL_METHOD*)> SSL_CTX_new{functions_, "SSL_CTX_new"};
    Function<void(SSL_CTX*)> SSL_CTX_free{functions_, "SSL_CTX_free"};
    // The way to settings that the headers offer as macros, such as SSL_CTX_set_mode.
    Function<long(SSL_CTX*, int, long, OrNull<void>)> SSL_CTX_ctrl{functions_, "SSL_CTX_ctrl"};
    Function<void(SSL_CTX*, int, OrNull<VerifyCallback>)> SSL_CTX_set_verify{functions_,
                                                                             "SSL_CTX_set_verify"};
    // The connection holds a reference to its context, so the caller may free the context first.
    Function<SSL*(SSL_CTX*)> SSL_new{functions_, "SSL_new"};
    Function<void(SSL*)> SSL_free{functions_, "SSL_free"};
    // The socket is not closed with the connection; that stays with the caller.
    Function<int(SSL*, int)> SSL_set_fd{functions_, "SSL_set_fd"};
    // Reading comes first, writing second. The connection owns both from then on, and the same BIO
    // may serve as both.
    Function<void(SSL*, BIO*, BIO*)> SSL_set_bio{functions_, "SSL_set_bio"};
    // Tells the connection that it is the client, so that reads and writes can do the handshake
    // without SSL_connect.
    Function<void(SSL*)> SSL_set_connect_state{functions_, "SSL_set_connect_state"};
    // On a non-blocking channel a result of 0 or less may only mean to wait; SSL_get_error tells
    // which.
    Function<int(SSL*)> SSL_connect{functions_, "SSL_connect"};
    // 0 is no failure: the own closing notice is sent, but the peer's has not come yet.
    Function<int(SSL*)> SSL_shutdown{functions_, "SSL_shutdown"};
    Function<int(SSL*, void*, int)> SSL_read{functions_, "SSL_read"};
    Function<int(SSL*, void*, int)> SSL_peek{functions_, "SSL_peek"};
    // A write that has to wait must be repeated with the same data, unless the context's mode
    // allows a moved buffer.
    Function<int(SSL*, const void*, int)> SSL_write{functions_, "SSL_write"};
    // Counts bytes that are decrypted already. Waiting on the socket doesn't show them, so look
    // here first.
    Function<int(const SSL*)> SSL_pending{functions_, "SSL_pending"};
    Function<int(const SSL*)> SSL_state{functions_, "SSL_state", "SSL_get_state"}; // numbered anew since 1.1
    Function<const char*(const SSL*)> SSL_state_string_long{functions_, "SSL_state_string_long"};
    // Judges by the result and by the calling thread's error queue, so it must follow the failed
    // call on the same thread, with no other OpenSSL call between.
    Function<int(const SSL*, int)> SSL_get_error{functions_, "SSL_get_error"};
    // The caller gets a reference and has to call X509_free, under either name.
    Function<X509*(const SSL*)> SSL_get_peer_certificate{functions_, "SSL_get_peer_certificate",
                                                         "SSL_get1_peer_certificate"};
    // The session comes with a reference that SSL_SESSION_free gives back.
    Function<SSL_SESSION*(SSL*)> SSL_get1_session{functions_, "SSL_get1_session"};
    // Offers an earlier session for resumption, so it belongs before the handshake. The connection
    // takes its own reference.
    Function<int(SSL*, SSL_SESSION*)> SSL_set_session{functions_, "SSL_set_session"};
    Function<void(SSL_SESSION*)> SSL_SESSION_free{functions_, "SSL_SESSION_free"};

    // The small cipher library.
    using Word = std::uintptr_t;
    using TinyCipher = int(OrNull<const void>, int, Word, Word, Word, Word);
    // Word is an integer wide enough for a pointer, so the compiler can't tell a wrong or swapped
    // argument here or in the four below.
    Function<int(OrNull<const void>, int, Word, Word, Word)> RSA_pub_PKCS1Padding_Encode{
        functions_, "RSA_pub_PKCS1Padding_Encode"};
    Function<TinyCipher> aes_encrypt_cbc_pkcs7{functions_, "aes_encrypt_cbc_pkcs7"};
    Function<TinyCipher> aes_decrypt_cbc_pkcs7{functions_, "aes_decrypt_cbc_pkcs7"};
    Function<TinyCipher> aes_encrypt_cbc_nopadding{functions_, "aes_encrypt_cbc_nopadding"};
    Function<TinyCipher> aes_decrypt_cbc_nopadding{functions_, "aes_decrypt_cbc_nopadding"};

private:
    OpensslMgr() = default;
    // Has to follow every change of these three libraries, or functions could still point into one
    // that is gone. The engine library is left out, as its users look up its functions themselves.
    void bind() { functions_.find({&crypto_, &ssl_, &tiny_}); }

    // Private because only Init needs it. It exists since OpenSSL 1.1.0, so Init also fails with
    // older libraries.
    Function<int(std::uint64_t, OrNull<const void>)> OPENSSL_init_ssl{functions_, "OPENSSL_init_ssl"};
    platform::Library crypto_, ssl_, hardEngine_, tiny_;
};

} // namespace devcodec
