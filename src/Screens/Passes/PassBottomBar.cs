namespace Screens;

/// <summary>Switches between the island and the escort pass.</summary>
public sealed class PassBottomBar : Script
{
    UnlockablePassButton escortButton = null!;

    public static SceneObject Build(PopupType shown, float height)
    {
        var bar = new PassBottomBar();
        var island = Tab("pass.island", PopupType.IslandPassPopup, "icons/map").Calls<PassBottomBar>(it => it.OnIslandButtonPressed());
        var escort = UnlockablePassButton.Build(Tab("pass.escort", PopupType.EscortPassPopup, "icons/shield")).As(out bar.escortButton);
        return Ui.Row(island, escort).Named("Passes").With(bar);

        SceneObject Tab(string term, PopupType pass, string icon) =>
            Ui.Button(term, pass == shown ? Theme.Blue : Theme.Night, Ui.Icon(icon), Theme.LabelText).Named($"{pass}")
                .Sized(0, height).Flexible();
    }

    protected override void OnActivated() =>
        Listen<Action>(OnEscortButtonPressed, h => escortButton.OnClickAllowed += h, h => escortButton.OnClickAllowed -= h);

    void OnIslandButtonPressed() => SwitchTo(PopupType.IslandPassPopup);
    void OnEscortButtonPressed() => SwitchTo(PopupType.EscortPassPopup);

    void SwitchTo(PopupType pass)
    {
        if (InParents<GUIPopup>() is not { IsHidden: false } parent || parent.Type == pass) return;
        parent.Hide();
        Navigation.Open(pass);
    }
}
