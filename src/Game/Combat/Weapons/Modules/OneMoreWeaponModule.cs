using ActionKit;

namespace Game;

/// <summary>A second weapon joins in every few shots.</summary>
public sealed class OneMoreWeaponModule : IProjectileWeaponAdditionalModule, IBaseStatsScalable
{
    /// <summary>Carries a <see cref="UseWeaponInvoker"/>.</summary>
    public required AssetRef<Template> UseWeaponInvokerTemplate;

    /// <summary>Shots that it sits out between two of its own.</summary>
    public int UseAfterShotCount;

    /// <summary>Its damage grows with the owner; that of its modules does not.</summary>
    public required GeneralWeaponData WeaponData;

    public void Apply(ProjectileWeapon weapon)
    {
        var invoker = weapon.FindOrAttachInvoker<UseWeaponInvoker>(UseWeaponInvokerTemplate);
        invoker.UseAfterShotCount = UseAfterShotCount;
        invoker.SetWeaponData(WeaponData);
    }

    public void SetBaseDamageSource(IBaseStatsSource source) => WeaponData.Damage *= source.GetCurrentStats().AbilityDamageFactor;
}
