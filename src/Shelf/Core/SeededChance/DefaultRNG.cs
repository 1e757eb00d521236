namespace Game;

/// <summary>Draws from <see cref="Rand"/> until it is given a seed, and from then on a sequence of its own.</summary>
public sealed class DefaultRNG : IRNG
{
    Random? seeded;

    public static DefaultRNG FromSeed(int seed) => new() { seeded = new Random(seed) };
    public static DefaultRNG FromSeed(string uniqueString) => FromSeed(MurmurHash2.GetInt(uniqueString));

    public void SetSeed(int seed) => seeded = new Random(seed);
    public void SetSeed(string uniqueString) => SetSeed(MurmurHash2.GetInt(uniqueString));

    public int RefreshSeed()
    {
        int seed = Rand.Range(int.MinValue, int.MaxValue);
        SetSeed(seed);
        return seed;
    }

    /// <summary>With both ends. The empty range, whose <paramref name="max"/> is one below, gives <paramref name="min"/>.</summary>
    public int IntRange(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(max + 1, min, nameof(max));
        return seeded?.Next(min, max + 1) ?? Rand.Range(min, max + 1);
    }

    public float FloatRange(float min, float max) => min + (max - min) * FloatRandom();
    public float FloatRandom() => seeded?.NextSingle() ?? Rand.Value;
}
