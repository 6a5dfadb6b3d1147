#!/bin/bash
# Builds the library and shows its main job on device texts that come with it.
set -euo pipefail
cd "$(dirname "$0")"
./setup.sh

echo "Building the library: about two minutes on 8 cores the first time, eight on two."
cmake -S . -B build/demo -G Ninja -DDEVCODEC_TESTS=OFF > /dev/null
ninja -C build/demo --quiet
build/demo/examples/show examples/data
