namespace Game.Forgiving;

/// <summary>
/// The ends of a list that may be empty or missing. They take the place of LINQ's, which throw, and so have a namespace that must be
/// asked for.
/// </summary>
public static class ListEnds
{
    public static T? First<T>(this IReadOnlyList<T>? list) => list is null ? default : list.FirstObject();
    public static T? Last<T>(this IReadOnlyList<T>? list) => list is null ? default : list.LastObject();
}
