/*
 * Carries the repeats of a gun's damage both ways: out of its touch into ability data, and from
 * such data into the gun's initializer.
 */
using ActionKit;

namespace Game;

/// <summary>For a gun whose hits come again.</summary>
public sealed class WeaponHandleLastingProjectileApplier : WeaponHandleProjectileApplier
{
    public override AbilityData GetAbilityData()
    {
        var data = Describe(new WeaponHandleLastingProjectileData(), out var touch);
        data.ApplyDamageOverTime = touch.Repeats;
        data.Repeats = touch.RepeatCount;
        data.DurationBetweenRepeats = touch.RepeatInterval;
        return data;
    }

    protected override void InitDamage(WeaponHandleProjectileData data, ProjectileWeapon weapon)
    {
        // With other data or no initializer it stops before the base call, so the gun keeps all
        // its values.
        if (data is not WeaponHandleLastingProjectileData lasting || weapon.Get<ProjectileWeaponInitializer>() is not { } builder) return;

        builder.ApplyDamageOverTime = lasting.ApplyDamageOverTime;
        builder.Repeats = lasting.Repeats;
        builder.DurationBetweenRepeats = lasting.DurationBetweenRepeats;
        base.InitDamage(data, weapon);
    }
}
