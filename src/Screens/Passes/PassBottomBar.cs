namespace Screens;

/// <summary>Switches between the island and the escort pass.</summary>
public sealed class PassBottomBar : Script
{
    public UnlockablePassButton EscortButton = null!;

    public void OnIslandButtonPressed() => SwitchTo(PopupType.IslandPassPopup);
    public void OnEscortButtonPressed() => SwitchTo(PopupType.EscortPassPopup);

    protected override void OnActivated() =>
        Listen<Action>(OnEscortButtonPressed, h => EscortButton.OnClickAllowed += h, h => EscortButton.OnClickAllowed -= h);

    void SwitchTo(PopupType pass)
    {
        if (InParents<GUIPopup>() is not { IsHidden: false } parent || parent.Type == pass) return;
        parent.Hide();
        Navigation.Open(pass);
    }
}
