using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Without a sound card, Linux's sound library prints a page of complaints unless something else takes them.</summary>
static unsafe class AlsaChatter
{
    public static void Silence()
    {
        // Never freed: unloading the library would make it forget the handler.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint alsa)) return;
        if (!NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint setHandler)) return;

        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    /// <summary>The caller clears its own arguments away, so none need be declared.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }
}
