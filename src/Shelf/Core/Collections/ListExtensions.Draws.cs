namespace Game;

// Draws that a seeded generator can replay; without one they use the shared generator of RNG.
public static partial class ListExtensions
{
    const int WholeList = -1;

    public static T? GetRandom<T>(this IReadOnlyList<T>? list, IRNG? rng = null) => RNG.GetRandomElement(list, rng);
    public static int GetRandomIndex<T>(this IReadOnlyList<T>? list, IRNG? rng = null) => RNG.GetRandomElementIndex(list, rng);
    public static T RemoveAndGetRandom<T>(this IList<T> list, IRNG? rng = null) =>
        list.RemoveAndGetAt(RNG.IntRange(0, list.Count - 1, rng));

    /// <summary>Up to <paramref name="count"/> different indices, all below <paramref name="useFirstCount"/> if that is given.</summary>
    public static List<int> GetRandomIndexList<T>(this IReadOnlyList<T> list, int count, IRNG? rng = null, int useFirstCount = WholeList) =>
        Draw([.. Enumerable.Range(0, list.Count).Take(useFirstCount == WholeList ? list.Count : useFirstCount)], count, rng);

    public static List<T> GetRandomList<T>(this IReadOnlyList<T> list, int count, int useFirstCount = WholeList) =>
        list.GetRandomIndexList(count, null, useFirstCount).ConvertAll(index => list[index]);

    /// <summary>A shuffled copy.</summary>
    public static List<T> NewShuffle<T>(this IEnumerable<T> list, IRNG? rng = null) => Draw([.. list], int.MaxValue, rng);

    /// <summary>In place.</summary>
    public static void Shuffle<T>(this IList<T> list, IRNG? rng)
    {
        foreach (var (index, element) in list.NewShuffle(rng).Index()) list[index] = element;
    }

    static List<T> Draw<T>(List<T> candidates, int count, IRNG? rng) =>
        new List<T>().InitWith(() => candidates.RemoveAndGetRandom(rng), Math.Min(count, candidates.Count));
}
