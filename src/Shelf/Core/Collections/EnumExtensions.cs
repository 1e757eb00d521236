namespace Game;

/// <summary>Draws a member of an enumeration; fails when none is left to draw.</summary>
public static class EnumExtensions
{
    public static T GetRandomEnum<T>(params IReadOnlyList<T> exceptValues) where T : struct, Enum =>
        Rand.Pick(Enum.GetValues<T>().Where(value => !exceptValues.Contains(value)).ToList());
}
