using ActionKit;

namespace Game;

/// <summary>Hurts what its sphere touches and leaves a status effect on it. Touch damage and sphere stand on its object.</summary>
public sealed class ExplosionArea : Script
{
    public float Damage, Radius;

    /// <summary>Pushes only if the touch damage has a knockback style.</summary>
    public Vector3 KnockbackForce;

    /// <summary>What is seen of it, made for a radius of 1.</summary>
    public BurstFeedback? Blast;

    public void UpdateStats()
    {
        var touch = Require<TouchDamage>();
        touch.SetDamage(Damage);
        touch.KnockbackForce = KnockbackForce;
        Require<SphereCollider>().Radius = Radius;
        Blast?.Scale = Radius;
    }

    public void ApplyStatusEffects(StatusEffectData effect) => Get<DamageOnTouchEffectsApplier>()?.AssignEffects([effect]);

    protected override void OnCreated() => UpdateStats();
}
