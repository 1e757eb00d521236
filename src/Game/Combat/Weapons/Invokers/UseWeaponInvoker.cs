using ActionKit;

namespace Game;

/// <summary>Fires a second weapon with every few shots of the first.</summary>
public sealed class UseWeaponInvoker : Script
{
    public required Weapon UseWeapon;

    /// <summary>Whose shots are counted; unset, the weapon that it hangs under.</summary>
    public Weapon? ObservableWeapon;

    /// <summary>Shots that it sits out: with 2 it joins shots 3, 6 and 9.</summary>
    public int UseAfterShotCount;

    int shots;

    [Dormant] public GeneralWeaponData? WeaponData { get; private set; }

    internal Weapon Observed => ObservableWeapon ??= Object.Parent?.InParents<Weapon>()
        ?? throw new ContentException($"{this}, ObservableWeapon: expected one, or a weapon above it.");

    public void SetWeaponData(GeneralWeaponData data)
    {
        WeaponData = data;
        new WeaponConfiguratorWrapper().Configure(UseWeapon, data);
    }

    protected override void OnActivated()
    {
        shots = 0;
        Listen(Observed.Shot, OnShot);
    }

    void OnShot(int remainingInBurst)
    {
        if (++shots <= UseAfterShotCount) return;
        shots = 0;
        UseWeapon.FireOnce();
    }
}
