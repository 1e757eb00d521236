using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>
/// A software renderer allocates megabytes for a frame's triangles and frees them when they are painted. Linux's C library hands
/// them back to the system each time, and fetching the pages again costs a crowded frame more than drawing it.
/// </summary>
static class NativeHeap
{
    /// <summary>The C library's numbers for its settings.</summary>
    const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>Free bytes that the heap may keep, and the size from which a block is not taken from the heap at all.</summary>
    const int KeptBytes = 32 << 20, LargeBlockBytes = 4 << 20;

    public static unsafe void KeepFreedPages()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out nint library)) return;
        if (!NativeLibrary.TryGetExport(library, "mallopt", out nint address)) return;

        var set = (delegate* unmanaged<int, int, int>)address;
        set(TrimThreshold, KeptBytes);

        // Setting one threshold stops the other from adapting, at a size that every picture exceeds.
        set(MapThreshold, LargeBlockBytes);
    }
}
