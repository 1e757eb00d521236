/*
 * Copies a ring's damage and lifetime into the components that act on them, so later changes to
 * the data reach a blade only through another Initialize.
 */
using ActionKit;

namespace Game;

/// <summary>One blade of a <see cref="SpinningWeapon"/>.</summary>
public sealed class SpinningObject : Component
{
    public required TouchDamage DamageOnTouch;

    public void Initialize(SpinningWeaponData data)
    {
        DamageOnTouch.SetDamage(data.Damage);
        SetLifeTime(data.LifeTime);
    }

    public void SetLifeTime(float lifeTime) => Require<PooledObject>().Lifetime = lifeTime;

    public void SetOwner(SceneObject? overriddenOwner) => DamageOnTouch.Owner = overriddenOwner;
}
