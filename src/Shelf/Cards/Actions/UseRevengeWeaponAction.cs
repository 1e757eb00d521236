using ActionKit;

namespace Game;

/// <summary>Fires back with a share of the latest hit that it has not avenged yet.</summary>
public sealed class UseRevengeWeaponAction : CardWeaponAction<UseRevengeWeaponModification>
{
    readonly Stack<float> hits = new();

    protected override GeneralWeaponData WeaponData => CurrentModification.WeaponData;

    public override void Apply()
    {
        base.Apply();
        Robot.Health?.Hit.Add(Remember);
    }

    public override void Perform()
    {
        Weapon.Damage = WeaponData.Damage + (hits.TryPop(out float hit) ? CurrentModification.ReturnDamagePercent * hit : 0);
        Weapon.FireOnce();
    }

    public override void Remove()
    {
        base.Remove();
        Robot.Health?.Hit.Remove(Remember);
    }

    protected override UseRevengeWeaponModification Clone(UseRevengeWeaponModification record) => record.Clone();
    protected override void Scale(UseRevengeWeaponModification clone, BaseStatsData stats) => clone.WeaponData.ApplyBaseStats(stats);

    void Remember(DamageTakenEvent hit) => hits.Push(hit.Amount);
}

/// <summary>One level of <see cref="UseRevengeWeaponAction"/>.</summary>
public sealed class UseRevengeWeaponModification
{
    /// <summary>A plain factor on the last hit taken: 0.5 returns half.</summary>
    public float ReturnDamagePercent;

    public GeneralWeaponData WeaponData = new();

    public UseRevengeWeaponModification Clone() => new() { ReturnDamagePercent = ReturnDamagePercent, WeaponData = WeaponData.Clone() };
}
