namespace Screens;

/// <summary>Leads to the escort pass once the events are open; until then it says which land opens them.</summary>
public sealed class UnlockablePassButton : UnlockableEventButton
{
    public SceneObject Dimed = null!;

    public event Action? OnClickAllowed;

    static bool IsOpen => IsUnlocked(PlayerProfile.GetModelController<LandsModelController>().LandsCount);

    public override void OnEventButtonClicked()
    {
        if (IsOpen) OnClickAllowed?.Invoke();
        else base.OnEventButtonClicked();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Dimed.Active = !IsOpen;
    }
}
