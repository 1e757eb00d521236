using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvalt;

/// <summary>Raylib's one sound device. It pulls from the mixer on a thread of its own, so a slow frame is never heard.</summary>
static unsafe class Speakers
{
    const int BitsPerSample = 32, Ears = 2;

    /// <summary>What Raylib's panning leaves of a stream in the middle. The mixer has panned already, so it is given back.</summary>
    const float CentreLevel = 0.6875f;

    static AudioStream stream;
    static Mixer? feeding;
    static volatile bool havePulled;

    /// <summary>False on a machine that cannot play sound.</summary>
    public static bool Open(Mixer mixer)
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return false;

        mixer.SkipMissed();
        feeding = mixer;
        stream = Raylib.LoadAudioStream(Audio.SampleRate, BitsPerSample, Ears);
        Raylib.SetAudioStreamCallback(stream, &Feed);
        Raylib.SetAudioStreamVolume(stream, 1 / CentreLevel);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    /// <summary>Whether they have pulled since the last call.</summary>
    public static bool HavePlayed()
    {
        bool have = havePulled;
        havePulled = false;
        return have;
    }

    public static void Close()
    {
        using var waking = PulseServer.WakeListener();
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(void* buffer, uint frames)
    {
        havePulled = true;
        PulseServer.NoteListener();
        feeding?.Mix(new Span<float>(buffer, (int)frames * Ears));
    }
}
