using ActionKit;

namespace Game;

/// <summary>A part of a flock: an enemy whose members are the projectiles of its own weapon.</summary>
public abstract class FlockPart : Script
{
    protected Character Character => field ??= Require<Character>();
    protected ProjectileWeapon? Weapon { get; private set; }

    WeaponHandler? Handler => field ??= Character.Ability<WeaponHandler>();

    protected abstract void OnMemberSpawned(Projectile member);

    protected override void OnCreated()
    {
        Handler?.WeaponChanged.Add(Watch);
        Watch();
    }

    void Watch()
    {
        Weapon?.ProjectileSpawned.Remove(OnMemberSpawned);
        Weapon = Handler?.CurrentWeapon as ProjectileWeapon;
        Weapon?.ProjectileSpawned.Add(OnMemberSpawned);
    }
}
