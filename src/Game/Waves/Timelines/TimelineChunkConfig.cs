namespace Game;

/// <summary>One wave, which many timelines may share. Its times count from its own start.</summary>
[Shared]
public sealed class TimelineChunkConfig : Timeline
{
    /// <summary>Seconds; it lasts longer when its clips do.</summary>
    public float LeastDuration;

    public WaveType WaveType;

    public float Duration => SpawnClips.Select(clip => (float)clip.End)
        .Concat(Camera.Select(clip => clip.End))
        .Concat(LootTracks.SelectMany(track => track.Clips).Select(clip => clip.End))
        .Append(LeastDuration).Max();
}
