using ActionKit;

namespace Game;

/// <summary>Where an action gets its weapon from, and how it gives it back.</summary>
public interface IWeaponSelection
{
    Weapon GetWeapon(Character character);
    void RemoveWeapon(Weapon weapon);
}

/// <summary>A new weapon, hung under the robot for as long as the card is held.</summary>
public sealed class FromInstanceWeaponSelection : IWeaponSelection
{
    public AssetRef<Template> WeaponReference;

    /// <summary>Along the world's axes.</summary>
    public Vector3 Offset;

    public Weapon GetWeapon(Character character)
    {
        var weapon = Objects.Create<Weapon>(AssetLoaderService.GetSceneObjectAsset(WeaponReference), character.Object);
        weapon.Transform.Position += Offset;
        return weapon;
    }

    public void RemoveWeapon(Weapon weapon) => Objects.Destroy(weapon.Object);
}

/// <summary>The weapon that is built into the robot and marked with the card's id.</summary>
public sealed class ExistedWeaponSelection : IWeaponSelection, IAbilityIdRequired
{
    string abilityId = "";

    public void SetId(string id) => abilityId = id;
    public Weapon GetWeapon(Character character) => AbilityMarker.On<WeaponAbilityMarker>(character, abilityId).Weapon;
    public void RemoveWeapon(Weapon weapon) { }
}
