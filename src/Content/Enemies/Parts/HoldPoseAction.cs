using ActionKit;

namespace Content;

/// <summary>Keeps a flag of the character's animator raised for as long as its state lasts.</summary>
sealed class HoldPoseAction : CharacterAction
{
    public string Flag = "";

    public override void OnEnterState() => Character.SetAnimatorFlag(StableHash.Of(Flag), true);

    public override void OnExitState() => Character.SetAnimatorFlag(StableHash.Of(Flag), false);
}
