using ActionKit;

namespace Game;

/// <summary>What makes one element of a <see cref="SingleControlMultiBoss"/> differ from its template.</summary>
[Shared]
public sealed class SpecialInitializerCollection
{
    public List<ISpecialMultiBossElementInitializer> Initializers = [];
}

/// <summary>Changes one thing on an element that has just appeared.</summary>
public interface ISpecialMultiBossElementInitializer
{
    void InitializeTo(BossElementComponents elementComponents);
}

/// <summary>Names the parts of an element that its initialisers change.</summary>
public sealed class BossElementComponents : Component
{
    public MeshView Renderer = null!;
    public WeaponHandler HandleWeapon = null!;
}

/// <summary>Gives an element its own weapon.</summary>
public sealed class ChangeWeaponBossElementInitializer : ISpecialMultiBossElementInitializer
{
    public AssetRef<Template> Weapon;

    public void InitializeTo(BossElementComponents elementComponents) => elementComponents.HandleWeapon.ChangeWeapon(Assets.Load(Weapon));
}

/// <summary>Gives an element its own colour.</summary>
public sealed class SetMaterialBossElementInitializer : ISpecialMultiBossElementInitializer
{
    public Material Material = new();

    public void InitializeTo(BossElementComponents elementComponents) => elementComponents.Renderer.SharedMaterial = Material;
}

/// <summary>Gives a <see cref="SingleControlMultiBoss"/> the elements of its tier, one for each collection.</summary>
public sealed class AddMultiBossAdditionalInitializer : IAdditionalInitializer
{
    public List<SpecialInitializerCollection> Collections = [];

    public void Initialize(Character character)
    {
        if (character.Get<SingleControlMultiBoss>() is { } boss) Collections.ForEach(boss.AddInitializerCollection);
    }
}
