/*
 * Reads and packs records like parseRecords and packRecords, but tells the log why a call failed.
 * Both functions first refuse a buffer smaller than one record, before any text is touched, and
 * then hand the work over. They return 1 for success and 0 for failure, and look for a reason only
 * after a failure.
 */
#include "config/alarm/habits.h"

#include "utils/log.h"

namespace devcodec::config::alarm {

std::int32_t parseLogged(const Configuration& configuration, const char* text, void* output,
                         std::uint32_t size, std::uint32_t* returned) {
    // Printed with %s, so the name of a configuration must end with a zero, as a string literal
    // does.
    const char* const name = configuration.name.data();
    // On this way out neither output nor returned has been written.
    if (size < configuration.record.size) {
        log::error()("%s: a record has %u bytes, and there is room for %u.", name, configuration.record.size,
                     size);
        return 0;
    }
    if (parseRecords(configuration, text, output, size, returned)) return 1;
    // parseRecords doesn't say why it failed, so the reply is read a second time. A table that is
    // present with the wrong type is logged; a missing one gives 0 without a message.
    const json::Document reply = readReply(text, configuration.reading.result);
    if (const json::Value table = reply["params"]["table"];
        table.present() && !table.isObject() && !table.isArray())
        log::error()("%s: the table is neither an object nor an array.", name);
    return 0;
}

std::int32_t packLogged(const Configuration& configuration, const void* input, std::uint32_t inputSize,
                        char* text, std::uint32_t size) {
    const char* const name = configuration.name.data();
    if (inputSize < configuration.record.size) {
        log::error()("%s: a record has %u bytes, and only %u were given.", name, configuration.record.size,
                     inputSize);
        return 0;
    }
    if (packRecords(configuration, input, inputSize, text, size)) return 1;
    log::error()("%s: the text doesn't fit into %u bytes.", name, size);
    return 0;
}

} // namespace devcodec::config::alarm
