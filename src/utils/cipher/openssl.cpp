/*
 * Loads the OpenSSL libraries at run time and binds the table of functions to them. Init, Uninit
 * and the error query work under the table's mutex, which must let its holder lock it again, since
 * Init calls Uninit while holding it.
 */
#include "utils/cipher/openssl.h"

#include "utils/log.h"

namespace devcodec {

OpensslMgr& OpensslMgr::GetInstance() {
    static OpensslMgr& instance = *new OpensslMgr; // never destroyed: applications call until the end
    return instance;
}

bool OpensslMgr::Init(const char* cryptoPath, const char* sslPath, const char* hardEnginePath,
                      const char* tinyPath) {
    const std::scoped_lock lock(functions_.mutex);
    crypto_ = platform::Library(cryptoPath); // first, so that the other finds this one
    ssl_ = platform::Library(sslPath);
    tiny_ = platform::Library(tinyPath);
    // A later Init doesn't replace an engine library that is loaded, whatever path it gives.
    if (!hardEngine_) hardEngine_ = platform::Library(hardEnginePath);
    bind();
    if (crypto_ && ssl_ && OPENSSL_init_ssl(0, nullptr) == 1) return true;
    log::error()("OpenSSL is not at %s and %s", cryptoPath ? cryptoPath : "", sslPath ? sslPath : "");
    tiny_ = {};
    Uninit();
    return false;
}

void OpensslMgr::Uninit() {
    const std::scoped_lock lock(functions_.mutex);
    ssl_ = {};
    crypto_ = {};
    bind();
}

int OpensslMgr::GetSslErrorAndClear(const SSL* connection, int result) {
    const std::scoped_lock lock(functions_.mutex);
    // Must come before the loop, because SSL_get_error looks into the queue that the loop empties.
    const int error = SSL_get_error(connection, result);
    while (ERR_get_error()) continue;
    return error;
}

} // namespace devcodec
