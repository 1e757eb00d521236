using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvalt;

/// <summary>The machine's speakers. They pull from the mixer on a thread of their own, so a slow frame is never heard.</summary>
sealed unsafe class SoundCard : IDisposable
{
    const int BitsPerSample = 32, Ears = 2;

    /// <summary>What Raylib's panning leaves of a stream in the middle. The mixer has panned already, so it is given back.</summary>
    const float CentreLevel = 0.6875f;

    // Static, since the native callback is handed nothing that could lead to an instance.
    static Mixer? feeding;

    readonly AudioStream stream;
    readonly Mixer? mixer;

    public SoundCard()
    {
        AlsaChatter.Silence();
        PulseReserve.Widen();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Info("No sound card: the game goes on silently.");
            return;
        }

        feeding = mixer = new Mixer();
        stream = Raylib.LoadAudioStream(Audio.SampleRate, BitsPerSample, Ears);
        Raylib.SetAudioStreamCallback(stream, &Feed);
        Raylib.SetAudioStreamVolume(stream, 1 / CentreLevel);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>For <see cref="EngineOptions.Audio"/>; none on a machine that cannot play sound.</summary>
    public IAudioDevice? Device => mixer;

    public void Dispose()
    {
        if (mixer is null || feeding != mixer) return;

        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        feeding = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(void* buffer, uint frames) => feeding?.Mix(new Span<float>(buffer, (int)frames * Ears));
}
