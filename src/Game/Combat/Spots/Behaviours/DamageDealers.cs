using ActionKit;

namespace Game;

/// <summary>Decides what the hit of a damage spot does to its targets.</summary>
public interface IDamageDealer
{
    /// <param name="source">The spot, which gets the credit.</param>
    /// <param name="onHit">Called once for each target.</param>
    void Damage(float damage, IReadOnlyList<Health> targets, Transform source, Action? onHit);
}

/// <summary>Hurts, and nothing more.</summary>
public class RegularDamageDealer : IDamageDealer
{
    /// <summary>Seconds in which a target then takes no other damage.</summary>
    const float Invincibility = 0.1f;

    protected virtual bool ReportsHits => true;

    public void Damage(float damage, IReadOnlyList<Health> targets, Transform source, Action? onHit)
    {
        for (int i = 0; i < targets.Count; i++)
        {
            var target = targets[i];
            var away = target.Transform.Position - source.Position;
            target.Damage(damage, source.Object, invincibleSeconds: Invincibility, direction: away);
            if (ReportsHits) onHit?.Invoke();

            // The dead are on their way to the pool, and would bring the effect to their next life.
            if (!target.IsDead && target.Character is { } character) Afflict(character, away);
        }
    }

    /// <param name="away">From the spot to the character.</param>
    protected virtual void Afflict(Character character, Vector3 away) { }
}

/// <summary>Hurts and draws towards the spot.</summary>
public sealed class PullingDamageDealer : RegularDamageDealer
{
    /// <summary>Units a second, fading.</summary>
    public required float PullStrength;

    protected override void Afflict(Character character, Vector3 away) => character.Controller?.Impact(-away, PullStrength);
}

/// <summary>Hurts and stuns.</summary>
public sealed class ShockDamageDealer : RegularDamageDealer
{
    /// <summary>Seconds.</summary>
    public required float StunDuration;

    protected override void Afflict(Character character, Vector3 away) => character.GetOrAdd<StunAbility>().Stun(StunDuration);
}

/// <summary>Hurts and slows, without any hit feedback.</summary>
public sealed class SlowdownDamageDealer : RegularDamageDealer
{
    /// <summary>Seconds.</summary>
    public required float SlowDownDuration;

    /// <summary>Multiplies the speed.</summary>
    public required float SlowdownSpeedModifier;

    protected override bool ReportsHits => false;

    protected override void Afflict(Character character, Vector3 away) =>
        character.GetOrAdd<SlowdownAbility>().Slow(SlowDownDuration, SlowdownSpeedModifier);
}
