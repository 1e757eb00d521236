/*
 * Subscribes to the character's condition on creation and unsubscribes on destruction, asking the
 * player for the animation by name in between.
 */
using ActionKit;

namespace Game;

/// <summary>Switches to a baked animation whenever a character enters a condition.</summary>
public sealed class CharacterStateAnimationApplier : Script
{
    public CharacterCondition TriggerState;
    public string TargetAnimation = "";
    public Character Character = null!;
    public AnimationPlayer Player = null!;

    public void OnStateChanged()
    {
        // Leaving the condition switches nothing back, and an animation already playing is not
        // restarted.
        if (Character.Condition.Current == TriggerState) Player.ChangeCurrentAnimation(TargetAnimation);
    }

    protected override void OnCreated() => Character.Condition.Changed.Add(OnStateChanged);
    protected override void OnDestroyed() => Character.Condition.Changed.Remove(OnStateChanged);
}
