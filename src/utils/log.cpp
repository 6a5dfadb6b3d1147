#include "utils/log.h"

namespace devcodec::log {

void Line::operator()(const char*, ...) const noexcept {}

} // namespace devcodec::log
