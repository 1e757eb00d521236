# What ./play, ./test, ./bench and ./pack share. Sourced; it never changes directory, so relative paths stay the caller's.

root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
command=$(basename "$0")

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_CLI_UI_LANGUAGE=en

# Each library that the window loads while it opens, and the Debian package that brings it.
window_libraries=(
    libX11.so.6:libx11-6 libXcursor.so.1:libxcursor1 libXi.so.6:libxi6 libXinerama.so.1:libxinerama1 libXrandr.so.2:libxrandr2
    libGL.so.1:libgl1
)

# Who asks for help needs no screen. A program answers by itself, other scripts with what stands at their top.
asks=false
[[ ! " $* " =~ \ (--help|-h|--version)\  ]] || asks=true

explain() { sed -n '2,/^[^#]/s/^# //p' "$0"; exit; }
say() { echo "$command: $*" >&2; }
fail() { say "$@"; exit 1; }
has() { command -v "$1" >/dev/null; }

need_dotnet() {
    has dotnet && [[ $'\n'$(dotnet --list-sdks) == *$'\n10.'* ]] ||
        fail "the .NET 10 SDK is not installed; get it from https://dot.net and try again."
}

install_packages() {
    (($# > 0)) || return 0
    has apt-get || fail "please install what Debian calls $*, and try again."
    local as_root=() output
    if ((EUID != 0)); then
        has sudo || fail "as root, please run: apt-get install $*"
        as_root=(sudo)
    fi
    say "installing $*"
    # One dead package source must not stop an install that the others can serve.
    "${as_root[@]}" apt-get update >/dev/null 2>&1 || true
    output=$("${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends \
        -o DPkg::Lock::Timeout=120 "$@" 2>&1) ||
        fail "could not install $* ($(tail -n 1 <<<"$output")); as root, please run: apt-get install $*"
}

# Leaves a display on which a window can open: the user's, or else a virtual one.
need_screen() {
    [[ $OSTYPE == linux* ]] && ! $asks || return 0
    local missing=() known library
    # A system without a library cache cannot be asked; there the program says what it lacks.
    if known=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null); then
        for library in "${window_libraries[@]}"; do
            [[ $known == *"${library%:*} "* ]] || missing+=("${library#*:}")
        done
    fi
    if [[ -z ${DISPLAY:-} ]]; then
        has Xvfb || missing+=(xvfb)
        compgen -G '/usr/lib*/dri/swrast_dri.so' >/dev/null || compgen -G '/usr/lib/*/dri/swrast_dri.so' >/dev/null ||
            missing+=(libgl1-mesa-dri)
    fi
    install_packages "${missing[@]}"
    [[ -n ${DISPLAY:-} ]] || start_virtual_screen
}

# The screen ends when this process does, whatever it has become by then. Its own session keeps Ctrl-C from it,
# so that the game can still close its window.
start_virtual_screen() {
    local number
    read -r -t 30 number < <(
        exec setsid setpriv --pdeathsig TERM Xvfb -displayfd 1 -screen 0 1920x1200x24 -nolisten tcp -noreset </dev/null 2>/dev/null
    ) || fail "there is no display, and the virtual screen (Xvfb) did not start."
    export DISPLAY=:$number
}

# Runs a dotnet command at the root, where global.json chooses the SDK. Silent unless it fails.
build() {
    local output
    output=$(cd "$root" && dotnet "$@" --verbosity quiet --tl:off 2>&1) && return
    awk '!seen[$0]++' <<<"$output" >&2
    say "the build failed."
    return 1
}

# publish PROJECT WORK_FOLDER OUTPUT_FOLDER
# Compiled ahead of time the game starts sooner, but the compiler is a package that not every machine can get.
publish() {
    local how=("$1" --artifacts-path "$2" --use-current-runtime -p:SelfContained=false -p:DisableTransitiveFrameworkReferenceDownloads=true)
    local ahead=true
    build restore "${how[@]}" -p:PublishReadyToRun=true 2>/dev/null || ahead=false
    build publish "${how[@]}" -p:PublishReadyToRun=$ahead --configuration Release --output "$3"
}

# publish_if_changed PROJECT WORK_FOLDER PROGRAM_FOLDER SOURCE...: even a build with nothing to do takes longer than the game's whole start.
publish_if_changed() {
    local project=$1 work=$2 program=$3
    shift 3
    [[ ! -f $program/built || -n $(find "$@" "$root"/*.props "$root/global.json" "$0" -newer "$program/built" -print -quit) ]] || return 0
    say "building; the next start will be quick."
    rm -rf "$program"
    mkdir -p "$work"
    touch "$work/begun"
    publish "$project" "$work" "$program"

    # It keeps the time at which the build began, so an edit made meanwhile is not missed.
    mv "$work/begun" "$program/built"
}
