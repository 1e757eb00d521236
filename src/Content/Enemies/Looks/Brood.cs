using ActionKit;

namespace Content;

/// <summary>Stands on a location and dresses the enemies that are built while it is there.</summary>
public sealed class Brood : KitSingleton<Brood>
{
    /// <summary>What the backs of spiders are multiplied by, in turn: a crowd in one tone would be one blot.</summary>
    static readonly Material[] Tones =
    [
        new(), new() { Tint = new(0.78f, 0.72f, 0.82f) },
        new() { Tint = new(1.2f, 1.24f, 1.16f) }, new() { Tint = new(1.04f, 0.9f, 0.96f) },
    ];

    public Coat Wears = Coat.Forest;

    int born;

    /// <summary>That of the forest where there is no location.</summary>
    public static Coat Coat => Instance?.Wears ?? Coat.Forest;

    public static Material NextTone() => Tones[Instance is { } brood ? brood.born++ % Tones.Length : 0];
}
