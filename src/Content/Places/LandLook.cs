using Game;

namespace Content;

/// <summary>The five colours of a land.</summary>
/// <param name="Ground">Of the field.</param>
/// <param name="Verge">Of the band round it.</param>
/// <param name="Beyond">Of the ground outside that.</param>
/// <param name="Mark">Of the flat things strewn over the field.</param>
/// <param name="Accent">The one colour that stands out.</param>
public sealed record Palette(uint Ground, Paint Verge, uint Beyond, uint Mark, uint Accent);

/// <summary>All that tells one land from another.</summary>
public sealed record LandLook
{
    /// <summary>Half the width and depth of the field.</summary>
    public required Cell Half { get; init; }
    public required FieldPlan Plan { get; init; }
    /// <summary>None unless a cargo is escorted here.</summary>
    public CargoRoute? Road { get; init; }
    /// <summary>Enemies come down the picture, not from all sides.</summary>
    public bool IsAttackedFromTop { get; init; }
    public required Palette Palette { get; init; }
    public required AssetRef<AudioClip> Music { get; init; }
    public required Func<Atmosphere> Light { get; init; }
    /// <summary>Paints the field, in tones so close that a fight stays easy to read.</summary>
    public required Func<Floor, Floor> Ground { get; init; }
    /// <summary>Low things that line the field; one that is listed twice comes twice as often.</summary>
    public required Mesh[] Edge { get; init; }
    /// <summary>Tall things that stand in rows behind them.</summary>
    public required Mesh[] Backdrop { get; init; }
    /// <summary>The verge is straight and props stand square to the field, as made things do.</summary>
    public bool Orderly { get; init; }
    public required Func<SceneObject[]> Weather { get; init; }
}
