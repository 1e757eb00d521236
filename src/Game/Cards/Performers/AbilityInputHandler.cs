namespace Game;

/// <summary>Joins a skill's button to its performer.</summary>
public sealed class AbilityInputHandler : Script
{
    public required IAbilityPerformer AbilityPerformer;

    BaseDraggableButton? bound;

    /// <summary>Replaces the button that it had.</summary>
    public void Initialize(BaseDraggableButton button)
    {
        if (bound is null) AbilityPerformer.Initialize();
        Unbind();
        bound = button;
        button.OnClick += AbilityPerformer.QuickPerform;
        button.OnStart += AbilityPerformer.OnStart;
        button.OnDrag += AbilityPerformer.Update;
        button.OnEnd += AbilityPerformer.Perform;
        button.OnCancel += AbilityPerformer.Cancel;
    }

    protected override void OnDestroyed()
    {
        if (bound is null) return;
        Unbind();
        AbilityPerformer.Destroy();
    }

    void Unbind()
    {
        if (bound is null) return;
        bound.OnClick -= AbilityPerformer.QuickPerform;
        bound.OnStart -= AbilityPerformer.OnStart;
        bound.OnDrag -= AbilityPerformer.Update;
        bound.OnEnd -= AbilityPerformer.Perform;
        bound.OnCancel -= AbilityPerformer.Cancel;
    }
}
