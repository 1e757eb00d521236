namespace Game;

/// <summary>A source of chance that can be replayed from a seed.</summary>
public interface IRNG
{
    /// <summary>With both ends, unlike <see cref="Rand.Range(int, int)"/>.</summary>
    int IntRange(int min, int max);

    float FloatRange(float min, float max);

    /// <summary>From 0 to 1.</summary>
    float FloatRandom();

    void SetSeed(int seed);
    void SetSeed(string uniqueString);

    /// <summary>Starts a new sequence and returns the seed that replays it.</summary>
    int RefreshSeed();
}
