// The file that a logger writes to. When it is full it becomes a backup, "1_sdk_log.log" beside
// "sdk_log.log", and a new one begins; the numbers go round.
#pragma once

#include <cstdint>
#include <cstdio>
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>

namespace devcodec::log {

// The local time as "2024-05-06T07:08:09.010".
std::string timestamp();

class LogFile {
public:
    // A relative path starts at the executable's folder. Missing folders are made; when that fails, the log
    // is Log/MyLog.log beside the executable.
    LogFile(const std::filesystem::path& path, std::uint64_t maxSize, std::uint32_t backups);

    // The first line opens the file. False when there is none: MyLog.log in its place couldn't be opened
    // either.
    bool write(std::string_view line);

private:
    struct Close {
        void operator()(std::FILE* file) const noexcept { std::fclose(file); }
    };

    void open();
    void backUpWhenFull();

    std::filesystem::path path_;
    const std::uint64_t maxSize_;
    const std::uint32_t backups_;
    std::uint32_t lastBackup_ = 0;
    bool tried_ = false;
    std::unique_ptr<std::FILE, Close> file_;
};

} // namespace devcodec::log
