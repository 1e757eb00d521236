namespace ActionKit;

/// <summary>How the <see cref="SoundManager"/> plays a clip: <c>ClipOptions.Default with { Loop = true }</c>.</summary>
public readonly record struct ClipOptions
{
    /// <summary>Once, as authored, on the effects track.</summary>
    public static ClipOptions Default => default;

    public SoundTrack Track { get; init; }
    public bool Loop { get; init; }
    public bool KeepAcrossScenes { get; init; }
}
