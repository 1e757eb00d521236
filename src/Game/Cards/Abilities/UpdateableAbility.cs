using ActionKit;

namespace Game;

/// <summary>Performs its action whenever its condition is satisfied.</summary>
public sealed class UpdateableAbility : HeldAbility, IUpdatableAbility, ICanHaveCooldownTarget
{
    IAbilityCondition condition = null!;

    float? savedProgress;

    /// <summary>How far it is on its way to the next performance. That of a saved battle counts from when it is applied.</summary>
    public float? Progress { get => savedProgress ?? condition.Progress; set => savedProgress = value; }

    /// <summary>For which the spots or allies of one performance stay.</summary>
    float SecondsOnField => Action switch
    {
        SpawnDamageableSpotsAction spots => spots.Modifications.AtBounds(CurrentLevel - 1).SpawnData.DamageSpotBehaviour?.Duration ?? 0,
        SpawnCharacterEntitiesAction allies => allies.Modifications.AtBounds(CurrentLevel - 1).LifeTime,
        _ => 0,
    };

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
        if (savedProgress is { } progress) condition.GoOn(progress, SecondsOnField);
        savedProgress = null;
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
