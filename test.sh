#!/bin/bash
# Builds everything and runs all tests, with the library as it ships and with it under the address and
# undefined-behaviour sanitizers.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh

say() { printf '%d:%02d  %s\n' $((SECONDS / 60)) $((SECONDS % 60)) "$1"; }

echo "This takes four minutes on 8 cores, and a quarter of an hour on two."
say "building the library, once more under sanitizers, its tests and benchmarks"
cmake -S . -B build/test -G Ninja -DDEVCODEC_FROM_SCRATCH=ON -DDEVCODEC_STRICT=ON -DDEVCODEC_BENCH=ON \
      -DDEVCODEC_SANITIZE=ON > /dev/null
ninja -C build/test --quiet
say "testing both"
ctest --test-dir build/test --output-on-failure -j "$(nproc)"
say "all tests pass"
