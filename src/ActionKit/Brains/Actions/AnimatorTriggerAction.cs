namespace ActionKit;

/// <summary>Sets a trigger of the character's animator on entry.</summary>
public sealed class AnimatorTriggerAction : CharacterAction
{
    public string Trigger = "";

    public override void OnEnterState() => Character.SetAnimatorTrigger(StableHash.Of(Trigger));
}
