namespace ActionKit;

/// <summary>How the <see cref="SoundManager"/> plays a clip: <c>PlayOptions.Default with { Loop = true }</c>.</summary>
public readonly record struct PlayOptions()
{
    /// <summary>Once, as authored, on the effects track.</summary>
    public static PlayOptions Default => new();

    public SoundTrack Track { get; init; }
    [Dormant] public float Volume { get; init; } = 1;
    [Dormant] public float Pitch { get; init; } = 1;
    public bool Loop { get; init; }
    public bool KeepAcrossScenes { get; init; }

    /// <summary>None is heard everywhere.</summary>
    [Dormant] public Vector3? Position { get; init; }
}
