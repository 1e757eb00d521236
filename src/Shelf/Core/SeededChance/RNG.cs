namespace Game;

/// <summary>Draws from the given generator, or from a shared one. Chance that need not be replayed comes from <see cref="Rand"/>.</summary>
public static class RNG
{
    static readonly DefaultRNG shared = new();

    public static IRNG GetGenerator() => shared;

    /// <inheritdoc cref="IRNG.IntRange"/>
    public static int IntRange(int min, int max, IRNG? rng = null) => (rng ?? shared).IntRange(min, max);

    public static float FloatRange(float min, float max, IRNG? rng = null) => (rng ?? shared).FloatRange(min, max);
    public static float FloatRandom(IRNG? rng = null) => (rng ?? shared).FloatRandom();
    public static bool TryLuck(float probability, IRNG? rng = null) => FloatRandom(rng) < probability;

    /// <summary>1 or -1.</summary>
    public static int MinisPlus(IRNG? rng = null) => TryLuck(0.5f, rng) ? 1 : -1;

    /// <summary>The default when there is nothing to draw.</summary>
    public static T? GetRandomElement<T>(IReadOnlyList<T>? list, IRNG? rng = null) =>
        list.IsNullOrEmpty() ? default : list[GetRandomElementIndex(list, rng)];

    /// <summary>0 when there is nothing to draw.</summary>
    public static int GetRandomElementIndex<T>(IReadOnlyList<T>? list, IRNG? rng = null) =>
        list.IsNullOrEmpty() ? 0 : IntRange(0, list.Count - 1, rng);
}
