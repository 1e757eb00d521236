namespace ActionKit;

/// <summary>Asks what a collider overlaps, however many that are, without garbage.</summary>
static class Overlap
{
    static Collider[] buffer = Scenes.Scratch<Collider>(64);

    /// <summary>The next call overwrites the answer.</summary>
    public static ReadOnlySpan<Collider> Of(Collider collider, LayerSet layers)
    {
        int count;
        while ((count = Physics.Overlaps(collider, layers, buffer)) == buffer.Length) buffer = Scenes.Scratch<Collider>(2 * count);
        return buffer.AsSpan(0, count);
    }
}
