namespace Engine;

/// <summary>
/// Keeps the rasters in use, within a budget: when half of it has filled, or a while has passed, what was not asked for meanwhile is
/// dropped.
/// </summary>
sealed class RasterCache<TKey>(long mostBytes, Func<TKey, Raster> make) where TKey : struct, IEquatable<TKey>
{
    /// <summary>Real seconds: longer than from one choice of cards to the next, but a battle does not keep the lobby's pictures.</summary>
    const float Period = 90;

    Dictionary<TKey, Raster> recent = [], older = [];
    long recentBytes;
    float trimmedAt;

    public long Bytes => recent.Values.Concat(older.Values).Sum(BytesOf);

    public Raster this[in TKey key]
    {
        get
        {
            if (recent.TryGetValue(key, out var raster)) return raster;
            if (!older.Remove(key, out raster))
            {
                if (Rasters.PutOff() is { } standIn) return standIn;
                raster = make(key);
            }
            recentBytes += BytesOf(raster);
            return recent[key] = raster;
        }
    }

    /// <summary>Only between pictures, so that one picture larger than the budget is not made anew every frame.</summary>
    public void Trim()
    {
        if (recentBytes < mostBytes / 2 && Clock.RealNow - trimmedAt < Period) return;
        trimmedAt = Clock.RealNow;
        older.Clear();
        (recent, older, recentBytes) = (older, recent, 0);
    }

    public void Clear()
    {
        recent.Clear();
        older.Clear();
        (recentBytes, trimmedAt) = (0, 0);
    }

    static long BytesOf(Raster raster) => raster.Pixels.Length * (long)sizeof(uint);
}
