#!/bin/bash
# Builds everything and runs all tests: plainly, then under the address and undefined-behaviour sanitizers.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh

cmake -S . -B build/test -G Ninja -DDEVCODEC_PRECOMPILE=ON -DDEVCODEC_BENCH=ON > /dev/null
ninja -C build/test --quiet
ctest --test-dir build/test --output-on-failure -j "$(nproc)"

cmake -S . -B build/sanitize -G Ninja -DDEVCODEC_PRECOMPILE=ON -DDEVCODEC_SANITIZE=ON -DCMAKE_BUILD_TYPE=Debug \
    > /dev/null
ninja -C build/sanitize --quiet
ctest --test-dir build/sanitize --output-on-failure -j "$(nproc)"
