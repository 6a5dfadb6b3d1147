#include "utils/logger.h"

#include <atomic>
#include <cerrno>
#include <cstdlib>
#include <fstream>
#include <future>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <iterator>
#include <thread>
#include <unistd.h>
#include <vector>

using namespace devcodec;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::MatchesRegex;
using testing::StartsWith;
namespace fs = std::filesystem;

namespace {

constexpr const char* time = "[0-9]{4}-[0-9]{2}-[0-9]{2}T[0-9]{2}:[0-9]{2}:[0-9]{2}\\.[0-9]{3}";

class Log : public testing::Test {
protected:
    void SetUp() override {
        std::string name = testing::TempDir() + "devcodec-log-XXXXXX";
        folder = mkdtemp(name.data());
        settings.path = folder / "sdk.log";
    }
    void TearDown() override {
        log::close();
        fs::remove_all(folder);
    }

    static std::string read(const fs::path& path) {
        std::ifstream file(path, std::ios::binary);
        return {std::istreambuf_iterator<char>(file), {}};
    }

    // The log's lines without their ends, and without "Begin Time".
    std::vector<std::string> lines(const char* name = "sdk.log") const {
        std::vector<std::string> found;
        std::string text = read(folder / name);
        for (std::size_t end; (end = text.find("\r\n")) != std::string::npos; text.erase(0, end + 2))
            if (!text.starts_with("Begin Time:")) found.push_back(text.substr(0, end));
        EXPECT_EQ(text, "");
        return found;
    }
    std::vector<std::string> messages(const char* name = "sdk.log") const {
        std::vector<std::string> found = lines(name);
        for (std::string& line : found) line.erase(0, line.find(']') + 1);
        return found;
    }

    fs::path folder;
    log::Settings settings;
};

TEST_F(Log, WritesWhereAndWhenAMessageArose) {
    settings.instance = 7;
    log::open(settings);
    log::error()("Alloc memory error!size:%d", 12);
    const int line = __LINE__ - 1;
    const std::string prefix = std::string("\\[") + time + " error Orlink:7 " + std::to_string(getpid()) +
                               ":" + std::to_string(gettid()) + " log_test.cpp:" + std::to_string(line) +
                               "\\]";
    EXPECT_THAT(read(folder / "sdk.log"), MatchesRegex(std::string("Begin Time:") + time + "\r\n" + prefix +
                                                       "Alloc memory error!size:12\r\n"));
}

TEST_F(Log, IsSilentWhileClosed) {
    log::error()("before");
    log::open(settings);
    EXPECT_FALSE(fs::exists(settings.path)) << "the first line makes the file";
    log::error()("open");
    log::close();
    log::close();
    log::error()("after");
    EXPECT_THAT(messages(), ElementsAre("open"));
    log::open(settings);
    log::error()("again");
    EXPECT_THAT(messages(), ElementsAre("open", "again"));
}

TEST_F(Log, WritesToTheLoggerThatIsSelected) {
    const auto named = [this](const char* name) {
        settings.path = folder / name;
        settings.tag = name;
        return log::add(name, settings);
    };
    const std::uint32_t first = named("first"), second = named("second");
    log::error()("nobody was selected");
    EXPECT_TRUE(log::select(first));
    log::error()("1");
    EXPECT_TRUE(log::select(second));
    EXPECT_FALSE(log::select(second + 1));
    log::error()("2");
    log::close("first");
    log::close("unheard-of");
    log::error()("3");
    EXPECT_THAT(messages("first"), ElementsAre("1"));
    EXPECT_THAT(messages("second"), ElementsAre("2", "3"));

    EXPECT_EQ(named("second"), second);
    EXPECT_EQ(log::find("second"), second);
    EXPECT_EQ(log::tag(second), "second");
    EXPECT_EQ(log::find("first"), 0U);
    EXPECT_GT(named("first"), second) << "a number is never given twice";
    log::close("first");
    log::close();
    EXPECT_EQ(log::find("second"), 0U);
}

TEST_F(Log, TakesTextsInUtf16) {
    log::open(settings);
    log::info().text(u"T\u00fcr %s");
    EXPECT_THAT(messages(), ElementsAre("T\u00fcr %s"));
}

TEST_F(Log, LeavesOutWhatWasNotAskedFor) {
    const auto writeAll = [] {
        log::error()("error");
        log::warn().category(2)("warn 2");
        log::info()("info");
        log::info().category(1)("info 1");
        log::info().category(2)("info 2");
        log::trace().category(1)("trace 1");
    };
    log::open(settings);
    writeAll();
    EXPECT_THAT(messages(), ElementsAre("error", "warn 2", "info", "info 1", "info 2"));

    settings.path = folder / "chosen.log";
    settings.categories = 1;
    log::open(settings);
    writeAll();
    EXPECT_THAT(messages("chosen.log"), ElementsAre("error", "warn 2", "info 1"));
}

TEST_F(Log, CutsWhatIsTooLong) {
    log::open(settings);
    const std::string endless(200'000, 'x');
    log::info()("%s", endless.c_str());
    log::FunctionTrace trace(endless.c_str()); // needs a higher level, writes nothing
    log::info()("%*d", 100'000, 1);
    EXPECT_THAT(messages(), ElementsAre(std::string(51199, 'x'), std::string(51199, ' ')));
}

TEST_F(Log, DumpsBytes) {
    log::open(settings);
    const std::string bytes = "\xAB\x01" + std::string(298, '\x7f');
    log::info().hex(bytes.data(), 0);
    log::info().hex(bytes.data(), 1);
    log::info().hex(bytes.data(), bytes.size());
    const auto found = messages();
    ASSERT_EQ(found.size(), 2u);
    EXPECT_EQ(found[0], "AB ");
    EXPECT_EQ(found[1].size(), 3 * 256u);
    EXPECT_THAT(found[1], StartsWith("AB 01 7F "));
}

TEST_F(Log, MarksScopesForTraces) {
    const std::string endless(1000, 'x');
    for (const log::Level level : {log::Level::info, log::Level::trace}) {
        settings.level = level;
        log::open(settings);
        const log::FunctionTrace scope("convert");
        const log::FunctionTrace cut(endless.c_str());
    }
    const auto found = lines();
    ASSERT_EQ(found.size(), 4u);
    EXPECT_THAT(found[0], HasSubstr(" convert:"));
    EXPECT_THAT(found[0], testing::EndsWith("][Enter]"));
    EXPECT_EQ(found[1].size(), 259 + std::string_view("[Enter]").size());
    EXPECT_THAT(found[3], testing::EndsWith("][Leave]"));
}

TEST_F(Log, KeepsBackupsOfFullFiles) {
    settings.maxSizeKB = 1;
    settings.fileCount = 2;
    log::open(settings);
    const std::string filling(1000, '.');
    for (int i = 1; i <= 4; ++i) log::info()("%d%s", i, filling.c_str());
    EXPECT_THAT(messages("1_sdk.log"), ElementsAre("3" + filling));
    EXPECT_THAT(messages("2_sdk.log"), ElementsAre("2" + filling));
    EXPECT_THAT(messages(), ElementsAre("4" + filling));
    EXPECT_THAT(read(settings.path), StartsWith("Begin Time:"));
}

TEST_F(Log, LosesNothingWhenABackupFails) {
    settings.maxSizeKB = 1;
    settings.fileCount = 1;
    fs::create_directories(folder / "1_sdk.log" / "in the way");
    log::open(settings);
    const std::string filling(1000, '.');
    for (int i = 0; i < 3; ++i) log::info()("%s", filling.c_str());
    EXPECT_THAT(messages(), ElementsAre(filling, filling, filling));
    fs::remove_all(folder / "1_sdk.log");
    log::info()("next");
    EXPECT_THAT(messages("1_sdk.log"), ElementsAre(filling, filling, filling));
    EXPECT_THAT(messages(), ElementsAre("next"));
}

TEST_F(Log, FindsAnotherPlaceWhenItsOwnIsTaken) {
    fs::create_directories(settings.path);
    log::open(settings);
    log::info()("beside");
    EXPECT_THAT(messages("MyLog.log"), ElementsAre("beside"));

    // Neither name can be opened: the log stays silent and harms nobody.
    settings.path = folder / "b" / "sdk.log";
    fs::create_directories(settings.path);
    fs::create_directories(folder / "b" / "MyLog.log");
    log::open(settings);
    log::info()("nowhere");
}

TEST_F(Log, StartsAtTheExecutablesFolder) {
    const fs::path executable = fs::read_symlink("/proc/self/exe").parent_path();
    const fs::path made = "log_test_folder";
    settings.path = "./x/../" / made / "sdk.log";
    log::open(settings);
    log::info()("here");
    log::close();
    EXPECT_THAT(read(executable / made / "sdk.log"), HasSubstr("]here\r\n"));
    fs::remove_all(executable / made);
}

TEST_F(Log, WritesToTheConsole) {
    settings.output = log::Output::console;
    log::open(settings);
    testing::internal::CaptureStdout();
    log::warn()("to the console");
    std::fflush(stdout);
    EXPECT_THAT(testing::internal::GetCapturedStdout(), testing::EndsWith("]to the console\r\n"));
    EXPECT_TRUE(fs::is_empty(folder));
}

TEST_F(Log, LeavesTheCallersErrno) {
    settings.path = "/proc/no/such/folder.log";
    log::open(settings);
    errno = EDOM;
    log::info()("x");
    EXPECT_EQ(errno, EDOM);
}

TEST_F(Log, ToldToAListenerDropsTheNewestLinesAfterAHundred) {
    std::promise<void> entered, go;
    std::promise<std::uint32_t> afterTheGap;
    std::vector<std::uint32_t> numbers;
    settings.listener = [&](std::uint32_t number, const std::string& line) {
        if (number == 1) {
            EXPECT_THAT(line, testing::EndsWith("]1\r\n"));
            entered.set_value();
            go.get_future().wait();
        }
        numbers.push_back(number);
        if (number > 102) afterTheGap.set_value(number);
        if (number == 101) log::info()("from the listener");
    };
    log::open(settings);
    log::info()("1");
    entered.get_future().wait();
    for (int i = 2; i <= 105; ++i) log::info()("%d", i); // 2 to 101 wait
    go.set_value();
    EXPECT_EQ(afterTheGap.get_future().get(), 106u);
    log::close();
    EXPECT_EQ(numbers.size(), 102u);
    EXPECT_EQ(numbers[100], 101u);
}

TEST_F(Log, MayBeClosedByItsListener) {
    std::promise<void> closed;
    settings.listener = [&](std::uint32_t, const std::string&) {
        log::close();
        closed.set_value();
    };
    log::open(settings);
    log::info()("last");
    closed.get_future().wait();
    log::info()("too late");
    EXPECT_THAT(messages(), ElementsAre("last"));
}

TEST_F(Log, StandsManyThreadsWhileItIsReopened) {
    constexpr int each = 500;
    std::atomic<int> heard = 0;
    settings.listener = [&](std::uint32_t, const std::string&) { ++heard; };
    log::open(settings);
    {
        std::vector<std::jthread> threads;
        for (int thread = 0; thread < 4; ++thread)
            threads.emplace_back([&] {
                for (int i = 0; i < each; ++i) log::info()("%d", i);
            });
        for (int i = 0; i < 20; ++i) log::open(settings);
    }
    const auto found = lines();
    EXPECT_LE(found.size(), 4u * each);
    const std::string whole =
        std::string("\\[") + time + " info Orlink:0 [0-9]+:[0-9]+ log_test.cpp:[0-9]+\\][0-9]+";
    for (const std::string& line : found) ASSERT_THAT(line, MatchesRegex(whole));
}

using LogDeathTest = Log;

// The process ends with the log open: by main's thread, and by the listener's own.
TEST_F(LogDeathTest, SurvivesTheEndOfTheProcess) {
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    const auto end = [this](bool byListener) {
        settings.listener = [byListener](std::uint32_t number, const std::string&) {
            if (byListener && number == 2) std::exit(3);
        };
        log::open(settings);
        log::info()("opens the file");
        fs::remove_all(folder); // the dying process made its own
        log::info()("the end");
        if (byListener) sleep(10);
        std::exit(byListener ? 4 : 3);
    };
    EXPECT_EXIT(end(false), testing::ExitedWithCode(3), "");
    EXPECT_EXIT(end(true), testing::ExitedWithCode(3), "");
}

} // namespace
