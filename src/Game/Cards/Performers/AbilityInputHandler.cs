namespace Game;

/// <summary>Joins a skill's button to its performer, and reports each use.</summary>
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
        button.OnClick += QuickPerform;
        button.OnStart += AbilityPerformer.OnStart;
        button.OnDrag += AbilityPerformer.Update;
        button.OnEnd += Perform;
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
        bound.OnClick -= QuickPerform;
        bound.OnStart -= AbilityPerformer.OnStart;
        bound.OnDrag -= AbilityPerformer.Update;
        bound.OnEnd -= Perform;
        bound.OnCancel -= AbilityPerformer.Cancel;
    }

    void Perform()
    {
        AbilityPerformer.Perform();
        TrackAbilityUsage();
    }

    void QuickPerform()
    {
        AbilityPerformer.QuickPerform();
        TrackAbilityUsage();
    }

    static void TrackAbilityUsage()
    {
        if (!ServiceLocator.TryGetManager(out ProgressManager? progress)) return;
        progress.InvokeOnAnyAbilityUsedEvent();
    }
}
