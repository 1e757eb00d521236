namespace Engine;

/// <summary>Plays clips, in real time whatever the time scale. Without a device all is silent but lasts just as long.</summary>
public static class Audio
{
    /// <summary>Frames a second of every sound.</summary>
    public const int SampleRate = 44100;

    internal const int MostVoices = 48;

    /// <summary>Volume a second by which the effects follow another song.</summary>
    const float SwellSpeed = 4;

    const float LowestPitch = 0.1f, HighestPitch = 8;

    static readonly Playback[] playbacks = [.. Enumerable.Range(0, MostVoices).Select(_ => new Playback())];
    static Pitches pitches = new();
    static SoundCrowding crowding = new();
    static long started;

    /// <summary>The key of the music that was heard last, also while it is turned off (see <see cref="AudioClip.Key"/>).</summary>
    static int key;

    internal static IAudioDevice? Device { get; private set; }

    internal static Ducking MusicDucking { get; } = new(fall: 6, rise: 0.8f);

    /// <summary>Quicker than the music's, since a warning is short.</summary>
    internal static Ducking EffectsDucking { get; } = new(fall: 40, rise: 2);

    /// <summary>
    /// What the song makes of the effects' volume, also while the music is turned off (see <see cref="AudioClip.Swell"/>).
    /// </summary>
    internal static float EffectsSwell { get; private set; } = 1;

    /// <summary>No clip is no sound, nor is one that comes within its <see cref="AudioClip.LeastPause"/>.</summary>
    public static Voice Play(AudioClip? clip, VoiceOptions? options = null)
    {
        if (clip is null) return default;

        var (ofKind, oldestOfKind, sinceNewest) = Survey(clip);
        if (sinceNewest < clip.LeastPause) return default;

        float room = clip.IsOfCrowd ? crowding.Admit(clip) : 1;
        if (room == 0) return default;

        var how = options ?? new VoiceOptions();
        var playback = (ofKind >= clip.MostAtOnce ? oldestOfKind : null) ?? LeastWorth();
        playback.Stop(0);
        key = clip.Key ?? key;
        float tuning = clip.IsTuned ? Notes.Ratio(key) : 1;
        float pitch = Maths.Clamp(how.Pitch * tuning * pitches.Next(clip), LowestPitch, HighestPitch);
        playback.Start(++started, clip, how, pitch, company: Math.Min(ofKind, clip.MostAtOnce - 1), room);
        return new Voice(playback);
    }

    /// <summary>An empty address is no sound.</summary>
    public static Voice Play(AssetRef<AudioClip> clip, VoiceOptions? options = null) =>
        clip.IsValid ? Play(Assets.Load(clip), options) : default;

    /// <summary>Has a long clip rendered ahead, so that it starts on time.</summary>
    public static void Prepare(AssetRef<AudioClip> clip)
    {
        if (!clip.IsValid) return;

        // Also without a device: writing a song out takes several frames' time, which its first play would have to spend.
        var loaded = Assets.Load(clip);
        Device?.Prepare(loaded);
    }

    internal static void Step()
    {
        float swell = 1;
        foreach (var playback in playbacks)
        {
            playback.Step(Clock.RealDelta);
            if (!playback.IsPlaying) continue;

            swell *= playback.Swell;
            if (playback.Bus!.Gain == 0) continue;

            MusicDucking.Ask(playback.DucksMusicTo);
            EffectsDucking.Ask(playback.Clip!.DucksEffectsTo);
        }
        EffectsSwell = Maths.MoveTowards(EffectsSwell, swell, SwellSpeed * Clock.RealDelta);
        crowding.Step(Clock.RealDelta);
        MusicDucking.Step(Clock.RealDelta);
        EffectsDucking.Step(Clock.RealDelta);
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
        MusicDucking.Reset();
        EffectsDucking.Reset();
        EffectsSwell = 1;
        Device = device;
        pitches = new Pitches();
        crowding = new SoundCrowding();
        key = 0;
        if (device is null) return;

        device.Hold(false);
        // Clips that are kept for good are made ready now, the others when first played: music is large.
        foreach (var entry in Assets.Catalogue.Entries.Where(entry => entry.Kept && entry.Type == typeof(AudioClip)))
            device.Prepare(Assets.Load<AudioClip>(entry.Address));
    }

    static (int Count, Playback? Oldest, float SinceNewest) Survey(AudioClip clip)
    {
        (int count, Playback? oldest, float sinceNewest) = (0, null, float.PositiveInfinity);
        foreach (var playback in playbacks)
        {
            if (playback.Clip != clip || !playback.IsPlaying) continue;

            count++;
            sinceNewest = MathF.Min(sinceNewest, playback.Age);
            if (oldest is null || playback.Id < oldest.Id) oldest = playback;
        }
        return (count, oldest, sinceNewest);
    }

    static Playback LeastWorth()
    {
        var least = playbacks[0];
        foreach (var playback in playbacks)
            if (playback.Worth.CompareTo(least.Worth) < 0) least = playback;
        return least;
    }
}
