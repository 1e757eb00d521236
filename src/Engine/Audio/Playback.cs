namespace Engine;

/// <summary>A reusable place for one voice: keeps its time and its fade, with or without a device.</summary>
sealed class Playback
{
    /// <summary>Seconds from the calmest to the fullest sound.</summary>
    const float SwellTime = 3;

    /// <summary>Seconds before a jingle's end in which only its echo is left, and at most that share of it.</summary>
    const float EchoTime = 1.6f, EchoShare = 0.5f;

    VoiceOptions options;
    VoiceLevel sent;
    float secondsLeft, share, fade, fadeSpeed, heardIntensity;

    public long Id { get; private set; }

    /// <summary>None while the place is free.</summary>
    public AudioClip? Clip { get; private set; }

    public AudioBus? Bus { get; private set; }
    public float Volume { get; set; }
    public float Intensity { get; set; }

    /// <summary>Real seconds since it started.</summary>
    public float Age { get; private set; }

    /// <summary>The least is taken for a new voice: a free place, then the oldest; loops and what ducks others last.</summary>
    public (int Rank, long Id) Worth => (Clip is null ? 0 : options.Loop ? 3 : DucksOthers ? 2 : 1, Id);

    public bool IsPlaying => Clip is not null && fadeSpeed >= 0;
    public bool IsKept => options.KeepAcrossScenes;

    /// <summary>Its clip's, as far as it has come by now.</summary>
    public float Swell => Maths.Lerp(Clip!.Swell.Calm, Clip.Swell.Storm, heardIntensity);

    /// <summary>Its clip's wish. The music comes back with the echo, or there would be a gap between them.</summary>
    public float DucksMusicTo => secondsLeft < MathF.Min(EchoTime, EchoShare * Clip!.Length) ? 1 : Clip!.DucksMusicTo;

    bool DucksOthers => Clip is { DucksEffectsTo: < 1 } or { DucksMusicTo: < 1 };

    /// <param name="company">How many of its kind sound beside it.</param>
    /// <param name="room">The share of its volume that the din of the crowd leaves it.</param>
    public void Start(long id, AudioClip clip, VoiceOptions how, float pitch, int company, float room)
    {
        Id = id;
        Clip = clip;
        options = how;
        Age = 0;
        // Many of a kind are together about as loud as one, or a crowd's death would drown all else. A warning keeps its voice.
        share = DucksOthers ? 1 : room / MathF.Sqrt(1 + company);
        Bus = how.Bus ?? clip.Bus;
        Volume = MathF.Max(0, how.Volume);
        Intensity = heardIntensity = Maths.Clamp01(how.Intensity);
        secondsLeft = how.Loop ? float.PositiveInfinity : clip.Length / pitch;
        (fade, fadeSpeed) = clip.FadeIn > 0 ? (0, 1 / clip.FadeIn) : (1, 0f);
        sent = Level();
        Audio.Device?.Start(id, clip, pitch, how.Loop, sent);
    }

    public void Step(float dt)
    {
        if (Clip is null) return;

        Age += dt;
        secondsLeft -= dt;
        fade = Maths.Clamp01(fade + fadeSpeed * dt);
        heardIntensity = Maths.MoveTowards(heardIntensity, Intensity, dt / SwellTime);
        if (!IsPlaying && (fade == 0 || secondsLeft <= 0)) Stop(0);
        else if (secondsLeft <= 0) Clip = null;
    }

    public void Stop(float? fadeSeconds)
    {
        if (Clip is null) return;

        float seconds = fadeSeconds ?? Clip.FadeOut;
        if (seconds > 0)
        {
            fadeSpeed = -1 / seconds;
            return;
        }
        Audio.Device?.Stop(Id);
        Clip = null;
    }

    public void SendLevel()
    {
        if (Clip is null || Audio.Device is not { } device) return;

        var level = Level();
        if (level != sent) device.Change(Id, sent = level);
    }

    VoiceLevel Level()
    {
        float room = Volume * share * fade * Bus!.Gain * Ducked(), gain = room * Swell;
        var (left, right) = options.Position is { } position ? AudioListener.Hear(position) : (1, 1);
        return new VoiceLevel(gain * left, gain * right, heardIntensity, room * Clip!.LeastLevel);
    }

    float Ducked()
    {
        if (Bus == AudioBus.Music && Clip!.DucksMusicTo == 1) return Audio.MusicDucking.Level;
        if (Bus != AudioBus.Effects) return 1;
        var (level, own) = (Audio.EffectsDucking.Level, Clip!.DucksEffectsTo);
        if (own < 1) return level < own ? level / own : 1;
        return Clip.IsSteady ? level : level * Audio.EffectsSwell;
    }
}
