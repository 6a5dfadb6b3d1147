#include "utils/logger_file.h"

#include <chrono>
#include <ctime>
#include <sys/stat.h>
#include <system_error>

namespace devcodec::log {

namespace fs = std::filesystem;

namespace {

constexpr const char* otherName = "MyLog.log";

fs::path executableFolder() {
    std::error_code failed;
    return fs::read_symlink("/proc/self/exe", failed).parent_path();
}

bool makeFolder(const fs::path& folder) {
    std::error_code failed;
    fs::create_directories(folder, failed);
    return fs::is_directory(folder, failed);
}

} // namespace

std::string timestamp() {
    std::timespec now{};
    std::timespec_get(&now, TIME_UTC);
    std::tm local{};
    localtime_r(&now.tv_sec, &local);
    char text[64];
    const std::size_t length = std::strftime(text, sizeof text, "%FT%T", &local);
    std::snprintf(text + length, sizeof text - length, ".%03d", static_cast<int>(now.tv_nsec / 1'000'000));
    return text;
}

LogFile::LogFile(const fs::path& path, std::uint64_t maxSize, std::uint32_t backups)
    : path_((executableFolder() / path).lexically_normal()), maxSize_(maxSize), backups_(backups) {
    if (makeFolder(path_.parent_path())) return;
    path_ = executableFolder() / "Log" / otherName;
    makeFolder(path_.parent_path());
}

bool LogFile::write(std::string_view line) {
    if (file_)
        backUpWhenFull();
    else if (!tried_)
        open();
    if (!file_) return false;
    std::fwrite(line.data(), 1, line.size(), file_.get());
    return true;
}

void LogFile::open() {
    tried_ = true;
    file_.reset(std::fopen(path_.c_str(), "abe"));
    if (!file_) {
        path_.replace_filename(otherName);
        file_.reset(std::fopen(path_.c_str(), "abe"));
    }
    if (!file_) return;
    std::setvbuf(file_.get(), nullptr, _IONBF, 0); // a line is in the file when write() returns
    const std::string begin = "Begin Time:" + timestamp() + "\r\n";
    std::fwrite(begin.data(), 1, begin.size(), file_.get());
}

void LogFile::backUpWhenFull() {
    struct stat own {};
    if (fstat(fileno(file_.get()), &own) != 0 || static_cast<std::uint64_t>(own.st_size) < maxSize_) return;

    // Another process that writes to the same log may have moved the file already.
    struct stat named {};
    if (stat(path_.c_str(), &named) == 0 && named.st_ino == own.st_ino && named.st_dev == own.st_dev) {
        const std::uint32_t number = lastBackup_ % backups_ + 1;
        fs::path backup = path_;
        backup.replace_filename(std::to_string(number) + '_' + path_.filename().string());
        std::error_code failed;
        fs::rename(path_, backup, failed);
        if (failed) return; // nothing is lost: the log grows on until it can be moved
        lastBackup_ = number;
    }
    open();
}

} // namespace devcodec::log
