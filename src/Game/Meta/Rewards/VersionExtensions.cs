namespace Game;

/// <summary>Compares dotted version texts.</summary>
public static class VersionExtensions
{
    /// <summary>
    /// Tests each number alone, so that 2.0.0 counts as before 1.7.0: good enough for <see cref="LevelCompensation"/>, which pays by the
    /// lands that were won, and so gives a newcomer nothing. One that is missing or no number is not before.
    /// </summary>
    public static bool IsBefore(this string? version, int first, int second, int third)
    {
        string[] parts = version?.Split('.') ?? [];
        return IsBefore(parts, 0, first) || IsBefore(parts, 1, second) || IsBefore(parts, 2, third);
    }

    static bool IsBefore(string[] parts, int index, int value) =>
        index < parts.Length && int.TryParse(parts[index], out int number) && number < value;
}
