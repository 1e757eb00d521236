using ActionKit;

namespace Game;

/// <summary>Performs its action whenever its condition is satisfied.</summary>
public sealed class UpdateableAbility : HeldAbility, IUpdatableAbility, ICanHaveCooldownTarget
{
    IAbilityCondition condition = null!;

    public ICooldownTarget? GetCooldownTarget() => condition as ICooldownTarget;

    public void Update()
    {
        if (!IsApplied) return;
        condition.Update();
        if (condition.ConditionSatisfied()) Action.Perform();
    }

    /// <summary>The action's objects go with the scene, but the condition may listen to what outlives it.</summary>
    internal void StopListening() => condition.Remove();

    protected override void Prepare(IAbilityData data, Character character)
    {
        var active = (ActiveAbilityData)data;
        PrepareAction(active.Action, character, CurrentLevel);
        condition = Copier.Copy(active.Condition);
        condition.Initialize(character, CurrentLevel);
    }

    protected override void Begin()
    {
        Action.Apply();
        condition.Apply();
    }

    protected override void StepUp()
    {
        condition.Upgrade();
        Action.Upgrade();
    }

    protected override void End()
    {
        condition.Remove();
        Action.Remove();
    }
}
