namespace Content;

/// <summary>The five colours of a land.</summary>
/// <param name="Ground">With <paramref name="Chequer"/>, the two close tones of the field.</param>
/// <param name="Beyond">What the ground turns into outside the field.</param>
/// <param name="Mark">Of the flat things strewn over the field.</param>
/// <param name="Accent">The one colour that stands out.</param>
public sealed record Palette(uint Ground, uint Chequer, uint Beyond, uint Mark, uint Accent);

/// <summary>All that tells one land from another.</summary>
public sealed record LandLook
{
    public required Palette Palette { get; init; }
    public required AssetRef<AudioClip> Music { get; init; }
    public required Func<Atmosphere> Light { get; init; }
    /// <summary>Low things that line the field; one that is listed twice comes twice as often.</summary>
    public required Mesh[] Edge { get; init; }
    /// <summary>Tall things that stand in rows behind them.</summary>
    public required Mesh[] Backdrop { get; init; }
    /// <summary>Each square of the field draws one of <see cref="Scenery.Lots"/> lots; those past this list stay bare.</summary>
    public required Action<MeshBuilder, Palette>[] Marks { get; init; }
    /// <summary>Props stand square to the field, as made things do.</summary>
    public bool Orderly { get; init; }
    public Func<ParticleEffect>? Weather { get; init; }
}
