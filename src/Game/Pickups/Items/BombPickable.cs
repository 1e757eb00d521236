using ActionKit;

namespace Game;

/// <summary>Hits every enemy on the field.</summary>
public sealed class BombPickable : PickableItem
{
    /// <summary>Stands for the robot's base damage where there are no robots' tables.</summary>
    const float DefaultBaseDamage = 10;

    const float InvincibleSeconds = 0.1f;

    public LayerSet TargetMask;
    [Dormant] public bool InstantlyKill;

    /// <summary>On the base damage of the robot's level.</summary>
    public float DamageMultiplier = 1;

    protected override void Pick(SceneObject picker)
    {
        float damage = (VehicleManager.BaseDamageInBattle ?? DefaultBaseDamage)
            * DamageMultiplier * TalentsExtensions.GetPickableBonusMultiplier();
        foreach (var victim in Objects.All<Character>())
        {
            if (!TargetMask.Has(victim.Object.Layer) || victim.Health is not { } health) continue;

            // It is hurt through its elements.
            if (victim.Get<MultiBoss>() is not null) continue;

            if (InstantlyKill) health.Kill();
            else health.Damage(damage, picker, 0, InvincibleSeconds, victim.Transform.Position - picker.Transform.Position);
        }
    }
}
