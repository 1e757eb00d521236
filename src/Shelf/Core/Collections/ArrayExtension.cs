namespace Game;

/// <summary>Adding without doubles, comparing and drawing, for arrays and lists. Chance comes from <see cref="Rand"/>.</summary>
public static partial class ArrayExtension
{
    /// <summary>False when the list holds it already.</summary>
    public static bool AddExclusive<T>(this IList<T> list, T element) => list.InsertExclusive(list.Count, element);

    public static void AddRangeExclusive<T>(this IList<T> list, IEnumerable<T> elements)
    {
        foreach (var element in elements) list.AddExclusive(element);
    }

    /// <summary>False when the list holds it already. An index outside the list means its nearer end.</summary>
    public static bool InsertExclusive<T>(this IList<T> list, int index, T element)
    {
        if (list.Contains(element)) return false;
        list.Insert(Math.Clamp(index, 0, list.Count), element);
        return true;
    }

    /// <summary>What is destroyed is in no array.</summary>
    public static bool ArrayContains<T>(this T?[]? array, T? value) where T : class, ILive =>
        array is not null && value.IsLive() && array.Contains(value);

    /// <summary>A destroyed element equals a missing one; a missing list equals nothing.</summary>
    public static bool ArrayEqual<T>(this IReadOnlyList<T?>? first, IReadOnlyList<T?>? second) where T : class, ILive =>
        first is not null && second is not null && first.Select(Liveness.Live).SequenceEqual(second.Select(Liveness.Live));

    /// <summary>What only the first holds, then what only the second holds, repetitions included.</summary>
    public static List<T> Diff<T>(this IReadOnlyList<T> first, IReadOnlyList<T> second) =>
        [.. first.Where(element => !second.Contains(element)), .. second.Where(element => !first.Contains(element))];

    /// <summary>The array itself if it will do, else an empty one: nothing is copied.</summary>
    public static T[] EnsureLength<T>(this T[]? array, int length, bool ensureAtLeast = false) =>
        array is not null && (array.Length == length || (ensureAtLeast && array.Length > length)) ? array : new T[length];

    /// <summary>A shorter copy; the array itself for an index outside it.</summary>
    public static T[] RemoveAt<T>(this T[] array, int index) => array.InRange(index) ? [.. array[..index], .. array[(index + 1)..]] : array;

    public static T? FirstObject<T>(this IReadOnlyList<T> list) => list.At(0);
    public static T? LastObject<T>(this IReadOnlyList<T> list) => list.At(list.Count - 1);
    public static T? RandomObject<T>(this IReadOnlyList<T> list) => list.Count == 0 ? default : Rand.Pick(list);

    /// <summary>That many different positions in random order, and at least one unless the sequence is empty.</summary>
    public static List<T> RandomObjects<T>(this IEnumerable<T> sequence, int elementsCount)
    {
        List<T> all = [.. sequence];
        all.Shuffle();
        return [.. all.Take(Math.Max(1, elementsCount))];
    }

    /// <summary>Stops at the first true. No extension: <c>array.ForEach(x => set.Add(x))</c> would compile and stop after one.</summary>
    public static void ForEach<T>(IEnumerable<T> sequence, Func<T, bool>? breakFunc)
    {
        if (breakFunc is not null) _ = sequence.Any(breakFunc);
    }
}
