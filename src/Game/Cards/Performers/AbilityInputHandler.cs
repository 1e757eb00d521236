/*
 * Subscribes the performer's methods to the signals of one button at a time, and ties the
 * performer's own setup and teardown to the first button and to this script's destruction.
 */
using ActionKit;

namespace Game;

/// <summary>Joins a skill's button to its performer.</summary>
public sealed class AbilityInputHandler : Script
{
    public required IAbilityPerformer AbilityPerformer;

    BaseDraggableButton? bound;

    public Cooldown? Cooldown => bound?.Cooldown;

    /// <summary>Replaces the button that it had.</summary>
    public void Initialize(BaseDraggableButton button)
    {
        // Must run before bound is assigned: null marks the first button, so a later swap does not
        // initialize the performer again.
        if (bound is null) AbilityPerformer.Initialize();
        Unbind();
        bound = button;
        button.OnClick.Add(AbilityPerformer.QuickPerform);
        button.OnStart.Add(AbilityPerformer.OnStart);
        button.OnDrag.Add(AbilityPerformer.Update);
        button.OnEnd.Add(AbilityPerformer.Perform);
        button.OnCancel.Add(AbilityPerformer.Cancel);
    }

    protected override void OnDestroyed()
    {
        // Without a button the performer was never initialized here, so it is not destroyed
        // either.
        if (bound is null) return;
        Unbind();
        AbilityPerformer.Destroy();
    }

    /// <summary>
    /// Mirrors the subscriptions in Initialize pair by pair; one missing here would leave the old
    /// button driving the performer.
    /// </summary>
    void Unbind()
    {
        if (bound is null) return;
        bound.OnClick.Remove(AbilityPerformer.QuickPerform);
        bound.OnStart.Remove(AbilityPerformer.OnStart);
        bound.OnDrag.Remove(AbilityPerformer.Update);
        bound.OnEnd.Remove(AbilityPerformer.Perform);
        bound.OnCancel.Remove(AbilityPerformer.Cancel);
    }
}
