namespace Screens;

/// <summary>Says which files of the profile were damaged or gone, until the player has read it.</summary>
public sealed class LostSavesPopup : ConfirmPopup
{
    public static new SceneObject Build()
    {
        var popup = new LostSavesPopup();
        var content = Ui.Column(gap: Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out popup.Message),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out popup.Description),
            Ui.Button("notice.ok", Theme.Blue).Named("no").Calls<ConfirmPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton));
        return Ui.Popup(PopupType.LostSavesPopup, "lost.title", content, popup, Theme.Orange, closable: false).With(new BattleStop());
    }
}
