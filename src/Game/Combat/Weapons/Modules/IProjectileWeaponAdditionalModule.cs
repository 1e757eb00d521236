using ActionKit;

namespace Game;

/// <summary>
/// Changes one thing about a weapon when it is configured. One module may be applied to several weapons, so it remembers none;
/// applied again, it replaces what its class did before.
/// </summary>
public interface IProjectileWeaponAdditionalModule
{
    void Apply(ProjectileWeapon weapon);

    IProjectileWeaponAdditionalModule Clone() => Copier.Copy(this);
}
