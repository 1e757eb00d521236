using Game;

namespace Content;

/// <summary>The five colours of a land.</summary>
/// <param name="Ground">Of the field.</param>
/// <param name="Verge">Of the band round it.</param>
/// <param name="Beyond">Of the ground outside that.</param>
/// <param name="Mark">Of the flat things strewn over the field.</param>
/// <param name="Accent">The one colour that stands out.</param>
public sealed record Palette(uint Ground, Paint Verge, uint Beyond, uint Mark, uint Accent);

/// <summary>What is the same all over a land.</summary>
public abstract record LandAir
{
    public required Palette Palette { get; init; }
    public required AssetRef<AudioClip> Music { get; init; }

    /// <summary>None where no boss comes.</summary>
    public AssetRef<AudioClip> BossMusic { get; init; }

    public required Func<Atmosphere> Light { get; init; }
    public required Func<SceneObject[]> Weather { get; init; }

    /// <summary>Shuts the robot in with the boss.</summary>
    public BossFence Fence { get; init; } = BossFences.Iron;

    public BossArena Arena { get; init; } = BossArena.Field(ArenaOrnaments.Sun);

    /// <summary>Whatever must show on its ground is lighter than that.</summary>
    public bool IsDark { get; init; }
}

/// <summary>All that tells one land with a walled field from another.</summary>
public sealed record LandLook : LandAir
{
    /// <summary>Half the width and depth of the field.</summary>
    public required Cell Half { get; init; }

    public required FieldPlan Plan { get; init; }

    /// <summary>None unless a cargo is escorted here.</summary>
    public CargoRoute? Road { get; init; }

    /// <summary>Enemies come down the picture, not from all sides, unless their wave says from where.</summary>
    public bool IsAttackedFromTop { get; init; }

    /// <summary>Paints the field, in tones so close that a fight stays easy to read.</summary>
    public required Func<Floor, Floor> Ground { get; init; }

    /// <summary>Low things that line the field; one that is listed twice comes twice as often.</summary>
    public required Mesh[] Edge { get; init; }

    /// <summary>Tall things that stand in rows behind them.</summary>
    public required Mesh[] Backdrop { get; init; }

    /// <summary>The verge is straight and props stand square to the field, as made things do.</summary>
    public bool Orderly { get; init; }
}

/// <summary>A land without an end, laid with square chunks.</summary>
public sealed record EndlessLook : LandAir
{
    /// <summary>The side of a chunk.</summary>
    public const int ChunkSize = 40;

    /// <summary>Chunks a side: they reach past the widest picture, also when the robot stands at the end of an arena.</summary>
    public const int ChunksShown = 5;

    public required ChunkLook[] Chunks { get; init; }
}

/// <param name="Name">Of the chunk's object.</param>
/// <param name="Plan">It leaves the rim and above all the corners free, so that any two chunks fit together.</param>
/// <param name="Ground">
/// Paints over the sand that all chunks share. What reaches over the rim must be on the same layer in every chunk.
/// </param>
public sealed record ChunkLook(string Name, FieldPlan Plan, Func<Floor, Floor> Ground);
