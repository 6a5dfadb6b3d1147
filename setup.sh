#!/bin/bash
# Installs what the build needs and this machine lacks, through Debian's package manager.
set -euo pipefail

packages=(g++ cmake ninja-build pkg-config ccache libjsoncpp-dev libsimdjson-dev libcrypto++-dev
          libssl-dev libgtest-dev libgmock-dev libbenchmark-dev)
missing=()
for package in "${packages[@]}"; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
done
[ ${#missing[@]} -eq 0 ] && exit 0

install="export DEBIAN_FRONTEND=noninteractive; apt-get update -qq && apt-get install -y -qq ${missing[*]}"
if [ "$(id -u)" -eq 0 ]; then
    sh -c "$install"
elif command -v sudo > /dev/null; then
    sudo sh -c "$install"
else # as Debian comes when root has a password
    su -l -c "$install"
fi
