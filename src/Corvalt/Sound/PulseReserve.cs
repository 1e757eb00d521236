using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>Raylib asks Linux's sound server for 25 ms of sound in reserve, which crackles once the processor is busy drawing.</summary>
static partial class PulseReserve
{
    const string Milliseconds = "70";

    /// <summary>Before the device is opened. The player's own setting stands.</summary>
    public static void Widen()
    {
        // The runtime's environment is only a copy, which native libraries never see.
        if (OperatingSystem.IsLinux()) _ = SetVariable("PULSE_LATENCY_MSEC", Milliseconds, overwrite: 0);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);
}
