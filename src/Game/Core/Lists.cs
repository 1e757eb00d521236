namespace Game;

/// <summary>Reading a list without minding its ends, and shuffling it.</summary>
public static class Lists
{
    public static bool InRange<T>(this IReadOnlyList<T> list, int index) => index >= 0 && index < list.Count;

    /// <summary>The nearer end for an index outside the list.</summary>
    public static T AtBounds<T>(this IReadOnlyList<T> list, int index) => list[Maths.Clamp(index, 0, list.Count - 1)];

    /// <summary>In place, unlike LINQ's, which also ignores the seed of <see cref="Rand"/>.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int last = list.Count - 1; last > 0; last--)
        {
            int other = Rand.Range(0, last + 1);
            (list[other], list[last]) = (list[last], list[other]);
        }
    }
}
