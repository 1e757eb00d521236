namespace Engine;

/// <summary>A reusable place for one voice: keeps its time and its fade, with or without a device.</summary>
sealed class Playback
{
    /// <summary>Seconds from the first layer alone to all of them.</summary>
    const float LayeringTime = 3;

    VoiceOptions options;
    VoiceLevel sent;
    float secondsLeft, fade, fadeSpeed, heardIntensity;

    public long Id { get; private set; }

    /// <summary>None while the place is free.</summary>
    public AudioClip? Clip { get; private set; }

    public AudioBus? Bus { get; private set; }
    public float Volume { get; set; }
    public float Intensity { get; set; }

    public bool IsPlaying => Clip is not null && fadeSpeed >= 0;
    public bool Loops => options.Loop;
    public bool IsKept => options.KeepAcrossScenes;

    public void Start(long id, AudioClip clip, VoiceOptions how, float pitch)
    {
        (Id, Clip, options) = (id, clip, how);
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

        secondsLeft -= dt;
        fade = Maths.Clamp01(fade + fadeSpeed * dt);
        heardIntensity = Maths.MoveTowards(heardIntensity, Intensity, dt / LayeringTime);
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
        float gain = Volume * fade * Bus!.Gain * (Bus == AudioBus.Music && Clip!.DucksMusicTo == 1 ? Audio.Ducking : 1);
        var (left, right) = options.Position is { } position ? AudioListener.Hear(position) : (1, 1);
        return new VoiceLevel(gain * left, gain * right, heardIntensity);
    }
}
