#include "config/catalogue.h"

#include "utils/text.h"

#include <algorithm>
#include <vector>

namespace devcodec::config {

std::span<const Configuration* const> catalogue() {
    // Never destroyed, like all objects of the library: applications call it from destructors of their own
    // global objects.
    static const auto& sorted = *new const std::vector<const Configuration*>([] {
        std::vector<const Configuration*> all;
        for (const Area* area :
             {&alarm::area, &device::area, &media::area, &storage::area, &analyse::area, &service::area})
            for (const Family* family : area->families)
                for (const Configuration& configuration : family->configurations)
                    all.push_back(&configuration);
        std::sort(all.begin(), all.end(),
                  [](const auto* a, const auto* b) { return text::lessNoCase(a->name, b->name); });
        return all;
    }());
    return sorted;
}

const Configuration* find(std::string_view name) {
    const auto all = catalogue();
    const auto found = std::lower_bound(all.begin(), all.end(), name,
                                        [](const Configuration* configuration, std::string_view wanted) {
                                            return text::lessNoCase(configuration->name, wanted);
                                        });
    return found != all.end() && text::equalNoCase((*found)->name, name) ? *found : nullptr;
}

} // namespace devcodec::config
