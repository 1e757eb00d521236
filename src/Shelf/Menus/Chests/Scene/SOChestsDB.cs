namespace Game;

public enum MaterialType { Unlit = 0, OnlySpecular = 1, DiffuseAndSpecular = 2 }

/// <summary>A chest as a model on a stage.</summary>
[Shared]
public sealed class SOChest
{
    /// <summary>
    /// The box, and its lid, which is hinged at its origin. Few players ever see them, so they are built when first shown.
    /// </summary>
    public Lazy<Mesh>? ChestMesh, LidMesh;

    public Sprite? ChestTexture, ChestMaskMap;
    public int AmountOfCards;
    public Material? UrpUnlit, UrpOnlySpec, UrpDiffSpec;
    public Material? BuiltInUnlit, BuiltInOnlySpec, BuiltInDiffSpec;

    /// <summary>Plays as it opens.</summary>
    public AssetRef<AudioClip> Clip;

    public Mesh? GetMesh() => ChestMesh?.Value;
    public Sprite? GetBaseTexture() => ChestTexture;
    public Sprite? GetMaskMap() => ChestMaskMap;
    public int GetAmountOfCards() => AmountOfCards;
    public AssetRef<AudioClip> GetSound() => Clip;

    public Material? GetMaterial(MaterialType type, bool urp) => type switch
    {
        MaterialType.Unlit => urp ? UrpUnlit : BuiltInUnlit,
        MaterialType.OnlySpecular => urp ? UrpOnlySpec : BuiltInOnlySpec,
        MaterialType.DiffuseAndSpecular when urp => UrpDiffSpec,
        _ => BuiltInDiffSpec,
    };
}

/// <summary>The models of the chests, by the value of their <see cref="ChestType"/>.</summary>
[Shared]
public sealed class SOChestsDB
{
    public SOChest[] Chests = [];

    public SOChest GetChest(int index) => index == ChestLookups.AnyIndex ? Rand.Pick(Chests) : Chests[index];
}
