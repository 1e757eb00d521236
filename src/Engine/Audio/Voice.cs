namespace Engine;

/// <summary>One play of a clip. Safe to keep: once the play is over, as for the default value, nothing it is told has an effect.</summary>
public readonly record struct Voice
{
    readonly Playback? playback;
    readonly long id;

    internal Voice(Playback playback) => (this.playback, id) = (playback, playback.Id);

    /// <summary>False from <see cref="Stop"/> on, even while it dies away.</summary>
    public bool IsPlaying => Current is { IsPlaying: true };

    public AudioClip? Clip => Current?.Clip;

    public float Volume
    {
        get => Current?.Volume ?? 0;
        set
        {
            Current?.Volume = MathF.Max(0, value);
            Current?.SendLevel();
        }
    }

    /// <summary>0 is the clip's first layer alone, 1 is all of them. They follow as a phrase ends, the volume over a few seconds.</summary>
    public float Intensity
    {
        get => Current?.Intensity ?? 0;
        set => Current?.Intensity = Maths.Clamp01(value);
    }

    Playback? Current => playback is { Clip: not null } && playback.Id == id ? playback : null;

    /// <param name="fadeSeconds">None means the clip's own <see cref="AudioClip.FadeOut"/>.</param>
    public void Stop(float? fadeSeconds = null) => Current?.Stop(fadeSeconds);
}
