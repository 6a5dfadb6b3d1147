// The only test source that knows where it lies: the others compile to the same in every checkout, so that a
// compiler cache serves all of them.

#include "support.h"

#include <fstream>
#include <iterator>

namespace devcodec::test {

std::string deviceFile(const std::string& file) {
    std::ifstream stream(TEST_DATA_DIR "/" + file);
    return {std::istreambuf_iterator<char>(stream), {}};
}

} // namespace devcodec::test
