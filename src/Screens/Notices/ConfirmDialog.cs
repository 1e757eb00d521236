/*
 * Lays out a plain yes-or-no popup around a ConfirmPopup script, which holds the texts and runs
 * the chosen action.
 */
namespace Screens;

/// <summary>Asks once before something is done that cannot be undone.</summary>
static class ConfirmDialog
{
    public static SceneObject Build()
    {
        // Its yes face and warning stay unset here, so Initialize leaves the yes button green even
        // for a final choice.
        var script = new ConfirmPopup();
        var content = Ui.Column(gap: Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out script.Message),
            Ui.Paragraph().Filling().As(out script.Description).Inactive(),
            Ui.Row(
                Ui.Button("no", Theme.Steel).Calls<ConfirmPopup>(popup => popup.OnBackButtonClicked()).As(out script.BackButton),
                Ui.Button("yes", Theme.Green).Calls<ConfirmPopup>(popup => popup.OnConfirm())));
        return Ui.Popup(PopupType.ConfirmPopup, "confirm.title", content, script, closable: false);
    }
}
