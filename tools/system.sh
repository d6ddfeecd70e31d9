# Read by ./play, ./test and bench/run: it sees to .NET, and on Linux also to what a window needs and to a screen where there is none.

# After Ctrl-C dotnet ends in an orderly way, and bash would go on with the next command.
trap 'exit 130' INT

# What the system must offer, and the packages of Debian and its kin that bring it.
needed_libraries="
    libX11.so.6:libx11-6 libXext.so.6:libxext6 libXrender.so.1:libxrender1 libXrandr.so.2:libxrandr2
    libXinerama.so.1:libxinerama1 libXcursor.so.1:libxcursor1 libXi.so.6:libxi6
    libGL.so.1:libgl1 libGLX_:libglx-mesa0 libfontconfig.so.1:libfontconfig1 libasound.so.2:libasound2"

# The window library comes built for these machines only.
require_machine() {
    local library
    library=$(getconf GNU_LIBC_VERSION 2> /dev/null)
    [[ $(uname -m) == x86_64 && $(printf '%s\n' 2.35 "${library#glibc }" | sort -V | head -1) == 2.35 ]] && return
    echo "On Linux, Arena needs an x64 processor and glibc 2.35 or newer. This is $(uname -m) with ${library:-another C library}." >&2
    exit 1
}

missing_packages() {
    local known entry
    known=$(PATH="$PATH:/sbin:/usr/sbin" ldconfig -p) || return # a system without this list can't be asked
    for entry in $needed_libraries; do
        [[ $known == *"${entry%%:*}"* ]] || echo "${entry#*:}"
    done
    [[ -n ${DISPLAY:-} ]] || command -v Xvfb > /dev/null || echo xvfb
}

has_sdk() {
    command -v dotnet > /dev/null && dotnet --list-sdks 2> /dev/null | grep -qE '^[1-9][0-9]+\.'
}

require_sdk() {
    has_sdk && return
    if command -v apt-get > /dev/null; then
        echo "Looking for the .NET 10 SDK among the system's packages." >&2
        install_packages dotnet-sdk-10.0 2> /dev/null
        has_sdk && return
    fi
    echo "Please install the .NET 10 SDK, from your system's packages or from the download page of .NET, and start this again." >&2
    exit 1
}

install_packages() {
    local as_root=() log
    command -v apt-get > /dev/null || return
    if [[ $EUID != 0 ]]; then
        command -v sudo > /dev/null || return
        as_root=(sudo)
    fi
    log=$(mktemp)
    echo "Installing $*" >&2
    if ! apt_install "$@" > "$log" 2>&1 && ! { "${as_root[@]}" apt-get update && apt_install "$@"; } > "$log" 2>&1; then
        cat "$log" >&2
    fi
    rm -f "$log"
}

# Newer systems have renamed a package or two, and apt-get installs nothing at all where it doesn't know one name.
apt_install() {
    local package names=()
    for package; do
        apt-cache show "${package}t64" > /dev/null 2>&1 && package+=t64
        names+=("$package")
    done
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "${names[@]}"
}

start_virtual_screen() {
    local number
    command -v Xvfb > /dev/null || return 0
    exec {answer}<> <(:) # a pipe of our own, on which the screen tells its number
    Xvfb -displayfd "$answer" -screen 0 1280x720x24 -nolisten tcp -noreset > /dev/null 2>&1 &
    virtual_screen=$!
    trap 'kill "$virtual_screen" 2> /dev/null' EXIT
    read -r -t 20 -u "$answer" number && export DISPLAY=":$number" && return
    echo "There is no screen, and no virtual one could be started." >&2
    exit 1
}

require_packages() {
    local missing
    missing=$(missing_packages)
    [[ -n $missing ]] || return 0
    install_packages $missing
    missing=$(missing_packages)
    [[ -n $missing ]] || return 0
    echo "Please install these packages, or what brings them on your system, and start this again:" $missing >&2
    exit 1
}

prepare_system() {
    [[ $(uname) != Linux ]] || require_machine
    require_sdk
    [[ $(uname) == Linux ]] || return 0
    require_packages
    [[ -n ${DISPLAY:-} ]] || start_virtual_screen
}
