using ActionKit;

namespace Game;

/// <summary>Is met by each hit on the robot that is heavy enough.</summary>
public sealed class CharacterDamageCondition : TriggeredCondition<CharacterDamageConditionModification>
{
    Health health = null!;

    public override void Initialize(Character character, int level)
    {
        base.Initialize(character, level);
        health = character.Object.Require<Health>();
    }

    public override void Apply() => health.Hit.Add(OnHit);

    public override void Remove() => health.Hit.Remove(OnHit);

    void OnHit(DamageTakenEvent hit)
    {
        if (hit.Amount >= CurrentModification.DamageThreshold) Trigger();
    }
}

public sealed class CharacterDamageConditionModification
{
    /// <summary>The least health that one hit must take.</summary>
    public float DamageThreshold;
}
