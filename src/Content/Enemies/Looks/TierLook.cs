using ActionKit;
using Game;

namespace Content;

/// <summary>One part of a model in the palette of each tier. Each is built once, so that a crowd is drawn in one call.</summary>
/// <param name="second">The shapes of the second tier, if its outline differs, as of the third.</param>
[Shared]
public sealed class TierMesh(
    EnemyPalette[] palettes, Action<MeshBuilder, EnemyPalette> shapes,
    Action<MeshBuilder, EnemyPalette>? second = null, Action<MeshBuilder, EnemyPalette>? third = null)
{
    readonly Mesh?[] meshes = new Mesh?[palettes.Length];

    /// <summary>What it looks like away from home, by the id of the location.</summary>
    public Dictionary<string, TierMesh> Abroad { get; init; } = [];

    /// <summary>Gives it other colours in that location, where its own would be lost.</summary>
    public TierMesh PaintedIn(string location, EnemyPalette[] colours)
    {
        Abroad[location] = new(colours, shapes, second, third);
        return this;
    }

    /// <summary>As it looks in that location.</summary>
    public TierMesh In(string location) => Abroad.GetValueOrDefault(location, this);

    public EnemyPalette PaletteOf(TierType tier) => palettes[tier - TierType.Tier1];

    public Mesh MeshOf(TierType tier) => meshes[tier - TierType.Tier1] ??=
        Rig.Mesh(m => (tier switch { TierType.Tier2 => second, TierType.Tier3 => third, _ => null } ?? shapes)(m, PaletteOf(tier)));

    /// <summary>As <see cref="Rig.Part"/>; it shows the first tier until a <see cref="TierLook"/> says otherwise.</summary>
    public SceneObject Part(string name, Material? material = null) =>
        Rig.Part(name, MeshOf(TierType.Tier1), material).With(new TierPart { Meshes = this });
}

/// <summary>Marks a part whose colours show the tier.</summary>
public sealed class TierPart : Component
{
    public TierMesh Meshes = null!;
    public TierType Tier = TierType.Tier1;
}

/// <summary>
/// Shows an enemy's tier by its palette and size, and the land by what it wears there. If one tier of a kind has this as its
/// "Initializer", all need it: they come from the same pool.
/// </summary>
public sealed class TierLook : IAdditionalInitializer
{
    /// <summary>Whose palette it wears.</summary>
    public TierType Tier = TierType.Tier1;

    /// <summary>The size of the model alone: the body that is hit stays as it is.</summary>
    public float Size = 1;

    /// <summary>That of this battle; none on a field for trying things out.</summary>
    static string Location => Terrain.Instance?.Get<LocationFacade>() is null ? "" : CurrentRun.Record.LocationId ?? "";

    public void Initialize(Character character)
    {
        character.Model?.Transform.LocalScale = new(Size);
        var parts = character.AllInChildren<TierPart>(inactiveToo: true);
        string location = Location;
        foreach (var part in parts)
        {
            part.Tier = Tier;
            part.Require<MeshView>().Mesh = part.Meshes.In(location).MeshOf(Tier);
        }
        if (parts is [var first, ..]) character.Get<DeathPieces>()?.Burst.Tint = Colour.Hex(first.Meshes.In(location).PaletteOf(Tier).Main);
    }
}

/// <summary>Names the burst of pieces into which an enemy pops, so that its tier can colour them.</summary>
public sealed class DeathPieces : Component
{
    public BurstFeedback Burst = null!;
}
