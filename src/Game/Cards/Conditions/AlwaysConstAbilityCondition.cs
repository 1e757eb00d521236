/*
 * Answers each query with the set ReturnValue and keeps no progress, so neither level, upgrades
 * nor elapsed time change it.
 */
using ActionKit;

namespace Game;

/// <summary>Every frame, or never.</summary>
public sealed class AlwaysConstAbilityCondition : IAbilityCondition
{
    public bool ReturnValue;

    public bool ConditionSatisfied() => ReturnValue;

    public void Initialize(Character character, int level) { }
    public void Apply() { }
    public void Update() { }
    public void Remove() { }
    public void Upgrade() { }
}
