using ActionKit;

namespace Game;

/// <summary>Performs each level in turn, in a resumed run too. Its action says whether a level adds to the last or replaces it.</summary>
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
