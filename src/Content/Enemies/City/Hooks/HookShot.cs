using ActionKit;
using Game;

namespace Content;

/// <summary>The unseen projectile at the end of a <see cref="HookChain"/>.</summary>
sealed class HookShot : ProjectileBehaviour
{
    /// <summary>Units left between the thrower's body and whom it has pulled.</summary>
    const float Gap = 1.2f;

    protected override void OnCreated() => Require<TouchDamage>().HitDamageable.Add(StopShortOfThrower);

    protected override void OnActivated()
    {
        if (Projectile.Owner?.Get<HookChain>() is not { } chain) return;
        float way = chain.Reach - (Transform.Position - chain.Transform.Position).Flat.Length();
        Require<PooledObject>().Lifetime = way / Projectile.Pace;
    }

    protected override void OnFrame(float dt)
    {
        if (Projectile.Owner.Live()?.Get<HookChain>()?.PayOut(Transform.Position) != true) Object.Active = false;
    }

    // The whole force would fling a near victim through the thrower.
    void StopShortOfThrower(Health victim)
    {
        if (Projectile.Owner.Live()?.Get<CharacterMotor>() is not { } thrower) return;
        if (victim.Character?.Controller is not { } pulled) return;
        float room = (thrower.Transform.Position - pulled.Transform.Position).Flat.Length() - thrower.Radius - pulled.Radius - Gap;
        var touch = Require<TouchDamage>();
        touch.KnockbackForce = touch.KnockbackForce.Limited(MathF.Max(0, room) * CharacterMotor.ImpactFading);
    }
}
