namespace Screens;

/// <summary>Leads to the escort pass once the events are open; until then it says which land opens them.</summary>
public sealed class UnlockablePassButton : UnlockableEventButton
{
    SceneObject dimed = null!;

    public event Action? OnClickAllowed;

    static bool IsOpen => IsUnlocked(PlayerProfile.GetModelController<LandsModelController>().LandsCount);

    /// <param name="tab">An ordinary button, which looks locked for as long as it is.</param>
    public static SceneObject Build(SceneObject tab)
    {
        var unlockable = new UnlockablePassButton { EventButton = tab.Require<Button>() };
        tab.Find("Face")!.Holding(Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched().Inactive()
            .Holding(Ui.Icon("icons/lock", 64).Pinned(Alignment.TopRight, -Theme.Margin, -Theme.Lift)).As(out unlockable.dimed));
        return tab.With(unlockable);
    }

    public override void OnEventButtonClicked()
    {
        if (IsOpen) OnClickAllowed?.Invoke();
        else base.OnEventButtonClicked();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        dimed.Active = !IsOpen;
    }
}
