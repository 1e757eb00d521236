namespace ActionKit;

/// <summary>How the <see cref="SoundManager"/> plays a clip: <c>PlayOptions.Default with { Loop = true }</c>.</summary>
public readonly record struct PlayOptions
{
    /// <summary>Once, as authored, on the effects track.</summary>
    public static PlayOptions Default => default;

    public SoundTrack Track { get; init; }
    public bool Loop { get; init; }
    public bool KeepAcrossScenes { get; init; }
}
