/*
 * Builds the two tabs under a pass and moves between the island and the escort popup. The island
 * tab calls PassBottomBar directly, while the escort tab goes through UnlockablePassButton, which
 * raises OnClickAllowed only when it is open. Both ways end in SwitchTo.
 */
namespace Screens;

/// <summary>Switches between the island and the escort pass.</summary>
public sealed class PassBottomBar : Script
{
    UnlockablePassButton escortButton = null!;

    public static SceneObject Build(PopupType shown, float height)
    {
        var bar = new PassBottomBar();
        var island = Tab("pass.island", PopupType.IslandPassPopup, "icons/trophy").Calls<PassBottomBar>(it => it.OnIslandButtonPressed());
        var escort = UnlockablePassButton.Build(Tab("pass.escort", PopupType.EscortPassPopup, "icons/cargo")).As(out bar.escortButton);
        return Ui.Row(island, escort).Named("Passes").With(bar);

        // The mark is a condition and not a fixed value, and it stays off on the tab of the pass
        // that is shown.
        SceneObject Tab(string term, PopupType pass, string icon) =>
            Ui.Button(term, pass == shown ? Theme.Blue : Theme.Night, Ui.Icon(icon), Theme.LabelText).Named($"{pass}")
                .Sized(0, height).Flexible().MarkedWhile(() => pass != shown && HasGift(pass));
    }

    protected override void OnActivated() =>
        Listen(escortButton.OnClickAllowed, OnEscortButtonPressed);

    /// <summary>
    /// For the escort pass the unlock is tested first, so its gifts are not looked up while it is
    /// locked.
    /// </summary>
    static bool HasGift(PopupType pass) => pass == PopupType.IslandPassPopup
        ? ServiceLocator.GetManager<IslandPassManager>().WaitingRewards > 0
        : UnlockableEventButton.IsUnlocked(LandsManager.Model.LandsCount) && EscortPassPopup.HasGift;

    void OnIslandButtonPressed() => SwitchTo(PopupType.IslandPassPopup);
    void OnEscortButtonPressed() => SwitchTo(PopupType.EscortPassPopup);

    void SwitchTo(PopupType pass)
    {
        // Does nothing without a popup above the bar, when that popup is hidden, or when its pass
        // is the one asked for.
        if (InParents<GUIPopup>() is not { IsHidden: false } parent || parent.Type == pass) return;
        parent.Hide();
        GUIManager.ShowPopupOnce(pass);
    }
}

/// <summary>Leads to the escort pass once the events are open; until then it says which land opens them.</summary>
public sealed class UnlockablePassButton : UnlockableEventButton
{
    SceneObject dimmed = null!;

    public Signal OnClickAllowed { get; } = new();

    /// <param name="tab">An ordinary button, which looks locked for as long as it is.</param>
    public static SceneObject Build(SceneObject tab)
    {
        // Wraps the button that the tab already has. The tab also needs a child named Face, which
        // carries the dimming and the lock.
        var unlockable = new UnlockablePassButton { EventButton = tab.Require<Button>() };
        tab.Find("Face")!.Holding(Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched().Inactive()
            .Holding(Ui.Icon("icons/lock", 64).Pinned(Alignment.TopRight, -Theme.Margin, -Theme.Lift)).As(out unlockable.dimmed));
        return tab.With(unlockable);
    }

    public override void OnEventButtonClicked()
    {
        // A locked press goes to the base class and raises no signal, so the bar doesn't switch.
        if (IsOpen) OnClickAllowed.Raise();
        else base.OnEventButtonClicked();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // The overlay is built inactive, and its state is set here on each activation, after the
        // base has run.
        dimmed.Active = !IsOpen;
    }
}
