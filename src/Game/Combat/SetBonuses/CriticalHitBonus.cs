using ActionKit;

namespace Game;

/// <summary>A second roll for a critical hit, beside the robot's own.</summary>
public sealed class CriticalHitBonusData : EquipmentBonusData
{
    /// <summary>The chance, from 0 to 1.</summary>
    public float CriticalHitPercentageBonus;

    /// <summary>Multiplies the damage of such a hit.</summary>
    public float DamageModifier;

    public override IBonusApplier GetBonusApplier(SceneObject source) => new CriticalHitApplier(source.Get<Character>(), this);
}

public sealed class CriticalHitApplier(Character? robot, CriticalHitBonusData data) : IBonusApplier
{
    public Task Apply()
    {
        foreach (var handler in robot.Live()?.AbilitiesOf<WeaponHandler>() ?? [])
        {
            if (handler.OwnInitialWeapon() is not { } initial) continue;

            // A new list: handlers that shared one would each get the others' rolls too.
            var roll = new CriticalHitMultiplier(data.CriticalHitPercentageBonus, data.DamageModifier);
            initial.HitMultipliers = [.. initial.HitMultipliers, roll];
            handler.CurrentWeapon?.HitMultipliers = initial.HitMultipliers;
        }
        return Task.CompletedTask;
    }
}
