namespace Content;

/// <summary>Slightly different tints for the bodies of fodder: a crowd in one tone would be one blot.</summary>
static class CrowdTones
{
    static readonly Material[] Tones =
    [
        new(), new() { Tint = new(0.78f, 0.72f, 0.82f) },
        new() { Tint = new(1.2f, 1.24f, 1.16f) }, new() { Tint = new(1.04f, 0.9f, 0.96f) },
    ];

    static int last;

    public static Material Next() => Tones[++last % Tones.Length];

    /// <summary>One of these, in turn. With a number of them that is odd, each comes in every tone.</summary>
    public static T Of<T>(T[] kinds) => kinds[last % kinds.Length];
}
