namespace ActionKit;

/// <summary>Takes another weapon on entry.</summary>
public sealed class ChangeWeaponAction : WeaponAction
{
    /// <summary>None empties the hand.</summary>
    public Template? Weapon;

    public override void OnEnterState() => Handler?.ChangeWeapon(Weapon);
}
