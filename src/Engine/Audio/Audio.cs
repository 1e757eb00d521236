namespace Engine;

/// <summary>Plays clips, in real time whatever the time scale. Without a device all is silent but lasts just as long.</summary>
public static class Audio
{
    /// <summary>Frames a second of every sound.</summary>
    public const int SampleRate = 44100;

    internal const int MostVoices = 48;

    const float LowestPitch = 0.1f, HighestPitch = 8;

    /// <summary>Volume a second by which the music gives way, and by which it comes back.</summary>
    const float DuckSpeed = 6, RecoverySpeed = 0.8f;

    static readonly Playback[] playbacks = [.. Enumerable.Range(0, MostVoices).Select(_ => new Playback())];
    static Pitches pitches = new();
    static long started;
    static float duckedTo, duckedUntil;

    internal static IAudioDevice? Device { get; private set; }

    /// <summary>What is left of the music's volume just now.</summary>
    internal static float Ducking { get; private set; } = 1;

    /// <summary>No clip is no sound.</summary>
    public static Voice Play(AudioClip? clip, VoiceOptions? options = null)
    {
        if (clip is null) return default;

        var how = options ?? new VoiceOptions();
        var playback = PlaceFor(clip);
        playback.Stop(0);
        playback.Start(++started, clip, how, Maths.Clamp(how.Pitch * pitches.Next(clip), LowestPitch, HighestPitch));
        return new Voice(playback);
    }

    /// <summary>An empty address is no sound.</summary>
    public static Voice Play(AssetRef<AudioClip> clip, VoiceOptions? options = null) =>
        clip.IsValid ? Play(Assets.Load(clip), options) : default;

    /// <summary>Lowers the music to a share of its volume for some real seconds.</summary>
    public static void DuckMusic(float to, float seconds) => (duckedTo, duckedUntil) = (Maths.Clamp01(to), Clock.RealNow + seconds);

    internal static void Step()
    {
        float wanted = Clock.RealNow < duckedUntil ? duckedTo : 1;
        foreach (var playback in playbacks)
        {
            playback.Step(Clock.RealDelta);
            if (playback.IsPlaying && playback.Bus!.Gain > 0) wanted = MathF.Min(wanted, playback.Clip!.DucksMusicTo);
        }
        Ducking = Maths.MoveTowards(Ducking, wanted, Clock.RealDelta * (wanted < Ducking ? DuckSpeed : RecoverySpeed));
        SendLevels();
    }

    internal static void SendLevels()
    {
        foreach (var playback in playbacks) playback.SendLevel();
    }

    internal static bool IsPlayingOn(AudioBus bus)
    {
        foreach (var playback in playbacks)
            if (playback.IsPlaying && playback.Bus == bus) return true;
        return false;
    }

    internal static void StopAllOn(AudioBus bus)
    {
        foreach (var playback in playbacks)
            if (playback.IsPlaying && playback.Bus == bus) playback.Stop(null);
    }

    internal static void LeaveScene()
    {
        foreach (var playback in playbacks)
            if (playback.IsPlaying && !playback.IsKept) playback.Stop(null);
    }

    internal static void Reset(IAudioDevice? device)
    {
        foreach (var playback in playbacks) playback.Stop(0);
        AudioBus.Reset();
        (Device, pitches, Ducking, duckedUntil) = (device, new Pitches(), 1, 0);
        if (device is null) return;

        device.Hold(false);
        // Clips that are kept for good are made ready now, the others when first played: music is large.
        foreach (var entry in Assets.Catalogue.Entries.Where(entry => entry.Kept && entry.Type == typeof(AudioClip)))
            device.Prepare(Assets.Load<AudioClip>(entry.Address));
    }

    /// <summary>The oldest of its kind if there are too many; else a free place; else the oldest of all, loops last.</summary>
    static Playback PlaceFor(AudioClip clip)
    {
        Playback? free = null, oldestOfKind = null;
        var oldest = playbacks[0];
        int ofKind = 0;
        foreach (var playback in playbacks)
        {
            if (playback.Clip is null) free = playback;
            if (playback.Loops == oldest.Loops ? playback.Id < oldest.Id : oldest.Loops) oldest = playback;
            if (playback.Clip != clip || !playback.IsPlaying) continue;

            ofKind++;
            if (oldestOfKind is null || playback.Id < oldestOfKind.Id) oldestOfKind = playback;
        }
        return (ofKind >= clip.MostAtOnce ? oldestOfKind : null) ?? free ?? oldest;
    }
}
