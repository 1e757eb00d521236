/*
 * Takes a weapon from the selection on Apply, sets it up from the current level's record and gives
 * it back on Remove. SetId must come before Apply, because a built-in weapon is looked up by the
 * card's id. Subclasses supply the record's weapon data and the performance.
 */
using ActionKit;

namespace Game;

/// <summary>An action with a weapon of its own, which it sets up at each level.</summary>
public abstract class CardWeaponAction<T> : DamagingAction<T>, IAbilityIdRequired
{
    public IWeaponSelection WeaponSelection = new FromInstanceWeaponSelection();

    protected Weapon Weapon { get; private set; } = null!;
    protected abstract GeneralWeaponData WeaponData { get; }

    public void SetId(string id) => (WeaponSelection as IAbilityIdRequired)?.SetId(id);

    public override void Apply()
    {
        Weapon = WeaponSelection.GetWeapon(Robot);
        Weapon.Initialization();
        Configure();
    }

    public override void Upgrade()
    {
        // Comes first, since WeaponData is read from the record that this replaces.
        base.Upgrade();
        Weapon.InputStop();
        Configure();
    }

    public override void Remove()
    {
        Weapon.InputStop();
        WeaponSelection.RemoveWeapon(Weapon);
    }

    void Configure() => new WeaponConfiguratorWrapper().Configure(Weapon, WeaponData);
}
