using ActionKit;

namespace Game;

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

/// <summary>Names the part of an enemy that shows its tier.</summary>
public sealed class MaterialChanger : Component
{
    public MeshView Renderer = null!;

    public void ChangeMaterial(Material material) => Renderer.SharedMaterial = material;
}
