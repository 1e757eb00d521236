using ActionKit;

namespace Game;

/// <summary>Performs once for each level. Levels are increments, so in a resumed run it replays them all.</summary>
public sealed class PassiveAbility : HeldAbility
{
    protected override void Prepare(IAbilityData data, Character character) =>
        PrepareAction(((PassiveAbilityData)data).Action, character, level: 1);

    protected override void Begin()
    {
        Action.Apply();
        Action.Perform();
    }

    protected override void StepUp()
    {
        Action.Upgrade();
        Action.Perform();
    }

    protected override void End() => Action.Remove();
}
