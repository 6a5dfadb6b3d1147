/*
 * Copies windows, their sources, titles and water marks between the applications' plain structures
 * and the request records, whose members may be absent. Most fields are listed once, in generic
 * lambdas that take the copier as an argument: toPlain or fromPlain decides the direction, so both
 * ways use the same pairs of fields. A scene converts its windows, and a window its source, mark
 * and titles. Absence, which a plain number can't express, is handled around the lists by flags,
 * by -1 or by a test for zero bytes.
 */
#include "protocol/convert/window_info.h"

#include "protocol/convert/plain_array.h"
#include "protocol/names/split_mode.h"
#include "protocol/names/split_words.h"

#include <algorithm>
#include <set>

namespace devcodec {

namespace {

// The content is missing from this list because its way back has to choose between a short and a
// long field; both title functions copy it themselves.
constexpr auto title = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy.word(info.emType, record.szType, OsdTypeNames);
    copy.whole(info.szPattern, info.szWholePattern, record.szPattern);
    copy(info.szFontType, record.szFontType);
    copy.whole(info.nFont, info.nWholeFont, record.nFont);
    copy.whole(info.fPitch, info.dbWholePitch, record.fPitch);
    copy.word(info.emTextAlign, record.szTextAlign, OsdTextAlignNames);
    copy(info.stuFrontColor, record.stuFrontColor);
    copy(info.stuBackColor, record.stuBackColor);
    copy(info.stuForegroundRect, record.stuForegroundRect);
    copy(info.stuBackgroundRect, record.stuBackgroundRect);
    copy(info.bIsRoll, record.bIsRoll);
    copy.word(info.emRollMode, record.szRollMode, OsdRollModeNames);
    copy.whole(info.nRollSpeed, info.nWholeRollSpeed, record.nRollSpeed);
};

constexpr auto waterMark = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy(info.szContent, record.szContent);
    copy(info.nFont, record.nFont);
    copy(info.stuFrontColor, record.stuFrontColor);
    copy(info.nRotationAngle, record.nRotationAngle);
};

// Holds only the fields that copy alike in both directions. Those with a flag, a default or a
// converter of their own are in the two source functions, and a new field of that sort belongs in
// both.
constexpr auto source = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy.given(info.szDevice, record.szDevice);
    copy.given(info.szControlID, record.szControlID);
    copy(info.nVideoChannel, record.nVideoChannel);
    copy(info.nAudioChannel, record.nAudioChannel);
    copy(info.nInterval, record.nInterval);
    copy.given(info.szConnectingMethod, record.szConnectingMethod);
    copy.given(info.szPushStream, record.szPushStream);
};

constexpr auto window = [](const auto& copy, auto& info, auto& record) {
    copy(info.bEnable, record.bEnable);
    copy(info.nWindowID, record.nWindowID);
    copy.given(info.szControlID, record.szControlID);
    copy(info.stuRect, record.stuRect);
    copy(info.bDirectable, record.bDirectable);
    copy(info.nZorder, record.nZorder);
    copy(info.bLock, record.bLock);
    copy(info.bDock, record.bDock);
    copy(info.bMeetingMode, record.bMeetingMode);
    copy(info.bAudioEnable, record.bAudioEnable);
    copy(info.bTourEnable, record.bTourEnable);
};

std::int32_t streamOf(const std::optional<std::string>& word) noexcept {
    return StreamTypeFromText(word ? std::string_view(*word) : std::string_view());
}

// Compares bytes, so a single nonzero number is enough: a rectangle of 0, 0, 0, 1 isn't empty.
template <class Info>
bool isEmpty(const Info& info) noexcept {
    const Info empty = {};
    return std::memcmp(&info, &empty, sizeof info) == 0;
}

// A source that was read has more than its sizes: -1 for a unique channel at least.
bool wasSet(WindowSourceInfo info) noexcept {
    // The parameter is a copy, so the caller's sizes stay. Left in, they would make even an unused
    // source look set.
    info.dwSize = info.stuDeviceInfo.dwSize = info.stuCascadeAuthenticator.dwSize = 0;
    return !isEmpty(info);
}

} // namespace

void ConvertWindowTitleToOld(const WindowTitle& record, WindowOsdInfo& info) {
    title(toPlain, info, record);
    toPlain.whole(info.szContent, info.szLongContent, record.szContent);
}

WindowTitle ConvertWindowTitleFromOld(const WindowOsdInfo& info) {
    WindowTitle record;
    title(fromPlain, info, record);
    // The long field wins when it has text. An application that filled only the short one is
    // served by the other branch.
    if (info.szLongContent[0])
        fromPlain(info.szLongContent, record.szContent);
    else
        fromPlain(info.szContent, record.szContent);
    return record;
}

void ConvertWindowSourceToOld(const SplitSourceRecord& record, WindowSourceInfo& info) {
    source(toPlain, info, record);
    // An absent login is replaced by a default one, so that cascadeLogin has a record to copy from
    // in either case.
    const CascadeAuthenticator authenticator = record.cascadeAuthenticator.value_or(CascadeAuthenticator{});
    cascadeLogin(toPlain, info.stuCascadeAuthenticator, authenticator);
    info.emVideoStream = streamOf(record.szVideoStream);
    info.emAudioStream = streamOf(record.szAudioStream);
    info.nUniqueChannel = record.nUniqueChannel.value_or(-1);
    // The flag tells channel 0 from no channel: a record with 0 gives true and 0, one without
    // gives false and 0. The way back looks at the flag first and ignores the number without it.
    // The remote channel works alike.
    info.bMapChannel = record.nMapChannel.has_value();
    info.nMapChannel = record.nMapChannel.value_or(0);
    info.bRemoteChannel = record.nRemoteChannel.has_value();
    info.nRemoteChannel = record.nRemoteChannel.value_or(0);
    info.stuSRect = record.stuSRect.value_or(Rect{});
    info.bDeviceInfo = record.deviceInfo.has_value();
    ConvertRemoteDeviceToOld(record.deviceInfo.value_or(RemoteDeviceRecord{}), info.stuDeviceInfo);
}

SplitSourceRecord ConvertWindowSourceFromOld(const WindowSourceInfo& info) {
    SplitSourceRecord record;
    source(fromPlain, info, record);
    // The user name alone decides whether there is a login. Without one the record's member stays
    // absent, whatever else the structure holds.
    if (info.stuCascadeAuthenticator.szUserName[0])
        cascadeLogin(fromPlain, info.stuCascadeAuthenticator, record.cascadeAuthenticator.emplace());
    record.szVideoStream = StreamTypeToText(info.emVideoStream);
    record.szAudioStream = StreamTypeToText(info.emAudioStream);
    // A cleared structure has 0 here as well, so 0 goes back only where the device is "Unique";
    // with any other device only a number above 0 does.
    if (info.nUniqueChannel > 0 || record.szDevice == "Unique") record.nUniqueChannel = info.nUniqueChannel;
    if (info.bMapChannel) record.nMapChannel = info.nMapChannel;
    if (info.bRemoteChannel) record.nRemoteChannel = info.nRemoteChannel;
    // The rectangle has no flag. Four zeros stand for an absent one, as the other direction writes
    // them.
    if (!isEmpty(info.stuSRect)) record.stuSRect = info.stuSRect;
    if (info.bDeviceInfo) ConvertRemoteDeviceFromOld(info.stuDeviceInfo, record.deviceInfo.emplace());
    return record;
}

void ConvertWindowToOld(const WindowRecord& record, WindowInfo& info) {
    const WindowWaterMark mark = record.waterMark.value_or(WindowWaterMark{});
    window(toPlain, info, record);
    waterMark(toPlain, info.stuWaterMark, mark);
    ConvertWindowSourceToOld(record.source.value_or(SplitSourceRecord{}), info.stuSource);
    info.nRetOSD = toArray(record.titles, info.pstuOSD, info.nMaxOSD, ConvertWindowTitleToOld);
}

WindowRecord ConvertWindowFromOld(const WindowInfo& info) {
    WindowRecord record;
    window(fromPlain, info, record);
    // Creating the member is what makes the mark present, so it happens only if the structure
    // holds something.
    if (!isEmpty(info.stuWaterMark)) waterMark(fromPlain, info.stuWaterMark, record.waterMark.emplace());
    if (wasSet(info.stuSource)) record.source = ConvertWindowSourceFromOld(info.stuSource);
    fromArray(info.pstuOSD, info.nRetOSD, record.titles, ConvertWindowTitleFromOld);
    return record;
}

void ConvertWindowSceneToOld(const WindowScene& record, CollectionInfo& info) {
    toPlain(info.szControlID, record.szControlID);
    toPlain(info.nScreen, record.nScreen);
    toPlain(info.szMode, record.szMode);
    info.emMode = SplitModeFromText(record.szMode.value_or(""));

    // A window that the device sent without an id takes a free one, from its place on. As a second window 0
    // it would change the first one when the scene is set.
    std::set<std::int32_t> taken;
    // The ids are gathered before the first window is converted, since a window without one may
    // stand before the window that owns the number. Ids of none, 0, none become 1, 0, 2.
    for (const WindowRecord& window : record.windows)
        if (window.nWindowID) taken.insert(*window.nWindowID);
    std::int32_t place = 0, next = 0;
    const auto convert = [&](const WindowRecord& window, WindowInfo& to) {
        ConvertWindowToOld(window, to);
        // This runs for windows with an id as well, so that place counts them all. With ids of 1,
        // none, none the second window starts at 1, finds it taken and gets 2; the third gets 3.
        next = std::max(next, place++);
        if (window.nWindowID) return;
        while (taken.contains(next)) ++next;
        // Moving on past the number just given keeps the next window from getting it again, as
        // taken isn't added to.
        to.nWindowID = next++;
    };
    info.nRetWindows = toArray(record.windows, info.pstuWindows, info.nMaxWindows, convert);
}

WindowScene ConvertWindowSceneFromOld(const CollectionInfo& info) {
    WindowScene record;
    fromPlain.given(info.szControlID, record.szControlID);
    fromPlain(info.nScreen, record.nScreen);
    fromPlain(info.szMode, record.szMode);
    // The text is kept while it means the same mode as the number. If an application changes only
    // emMode, the number wins and the text is made anew from it.
    if (record.szMode->empty() || SplitModeFromText(*record.szMode) != info.emMode)
        record.szMode = SplitModeToText(info.emMode);
    fromArray(info.pstuWindows, info.nRetWindows, record.windows, ConvertWindowFromOld);
    return record;
}

} // namespace devcodec
