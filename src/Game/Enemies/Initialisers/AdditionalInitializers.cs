using ActionKit;

namespace Game;

/// <summary>What a tier does to an enemy besides giving it numbers.</summary>
public interface IAdditionalInitializer
{
    void Initialize(Character character);
}

/// <summary>Dresses an enemy that has a <see cref="MaterialChanger"/>.</summary>
public sealed class MaterialAdditionalInitializer : IAdditionalInitializer
{
    public Material Material = new();

    public void Initialize(Character character) => character.Get<MaterialChanger>()?.ChangeMaterial(Material);
}

/// <summary>Dresses an enemy that has a <see cref="MultiMaterialChanger"/>.</summary>
public sealed class MultiMaterialAdditionalInitializer : IAdditionalInitializer
{
    public List<MaterialWithId> Materials = [];

    public void Initialize(Character character) => character.Get<MultiMaterialChanger>()?.ChangeMaterials(Materials);
}
