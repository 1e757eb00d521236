namespace Game;

/// <summary>The facade of an endless map, with the chunks that it is put together from.</summary>
public sealed class InfinityMapLocationFacade : TimelineGenericLocationFacade<InfinityLocation>
{
    /// <summary>The height of the chunks over the location.</summary>
    public float SpawnHeight;

    /// <summary>In cells along x and z.</summary>
    public Cell ChunkSize;

    /// <summary>How many chunks are shown at once along x and z, the robot's own in the middle.</summary>
    public Cell VisibleChunksSize = new(3, 3);

    /// <summary>Each has a <see cref="LocationChunk"/> on its root.</summary>
    public List<Template> ChunkVariants = [];
}
