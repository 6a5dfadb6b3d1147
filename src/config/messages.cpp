// How a device tells people about events: by mail, to phones and in applications.

#include "config/configuration.h"
#include "protocol/names/device_words.h"

#include <devcodec/config/messages.h>

namespace devcodec::config {

namespace {

constexpr auto email = [](auto& io, auto& r) {
    io.flag("Enable", r.bEnable, Flag::one);
    io.flag("SslEnable", r.bSslEnable, Flag::one);
    io.flag("TlsEnable", r.bTlsEnable, Flag::one);
    io.text("Address", r.szAddress);
    io.num("Port", r.nPort);
    io.text("UserName", r.szUserName);
    io.text("Password", r.szPassword);
    io.flag("Anonymous", r.bAnonymous, Flag::one);
    io.text("SendAddress", r.szSendAddress);
    io.texts("Receivers", r.szReceivers, r.nReceiverNum);
    io.text("Title", r.szTitle);
    io.flag("OnlyAttachment", r.bOnlyAttachment, Flag::one);
    io.flag("AttachEnable", r.bAttachEnable, Flag::one);
    io.num("SendInterv", r.nSendInterval);
    io.inside({"HealthReport", r.bHealthReportValid}, [&](auto& report) {
        report.flag("Enable", r.bHealthReportEnable, Flag::one);
        report.num("Interval", r.nHealthReportInterval);
    });
    io.flag("Authentication", r.bAuthentication);
};

constexpr std::string_view messageNames[] = {"", "SMS", "MMS"};
constexpr std::string_view activationNames[] = {"", "Normal", "AllTime"};
constexpr std::string_view ruleNames[] = {"", "Once", "All"};
constexpr Wording orNull{.empty = Empty::null};

constexpr auto mobile = [](auto& io, auto& r) {
    io.inside("EventMessageSending", [&](auto& sending) {
        sending.flag("Enable", r.bEnable);
        sending.word("Type", r.emSendType, messageNames, orNull);
        sending.text("Title", r.szTitle);
        sending.texts("Receivers", r.szReceivers, r.nReceiverNum, Empty::written);
    });
    io.inside("DialInActivation", [&](auto& dialIn) {
        dialIn.flag("Enable", r.bDialInEnable);
        dialIn.texts("Callers", r.szCallers, r.nCallerNum, Empty::written);
        dialIn.word("ActivationMode", r.emActivationMode, activationNames, orNull);
        dialIn.word("Rule", r.emRule, ruleNames, orNull);
    });
};

constexpr Words eventLanguages{Names(LanguageNames).first(38)};

constexpr auto eventLanguage = [](auto& io, auto& r) {
    io.word("CurrLanguage", r.emCurrLanguage, eventLanguages);
    io.words("AllLanguages", r.emAllLanguages, r.nAllLanguageNum, eventLanguages);
};

constexpr Configuration rows[] = {
    {"Email", codec<CFG_EMAIL_INFO>(email), {.noTable = NoTable::emptyRecord}},
    {"Mobile", codec<CFG_MOBILE_INFO>(mobile), {.clear = Clear::nothing, .noTable = NoTable::emptyRecord}},
    {"AppEventLanguage", codec<CFG_APP_EVENT_LANGUAGE_INFO>(eventLanguage), {.clear = Clear::members}},
};

} // namespace

extern const Family messagesTables = {rows};

} // namespace devcodec::config
