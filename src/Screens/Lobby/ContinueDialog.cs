/*
 * Builds the popup that asks whether to continue an interrupted battle. The script is created
 * first, the controls are bound to its fields while the content is assembled, and Ui.Popup then
 * receives both. The two buttons call the handlers of ConfirmPopup, the script's base.
 */
namespace Screens;

/// <summary>How the interrupted battle stood. The back key does nothing here: one stray press would lose the battle.</summary>
static class ContinueDialog
{
    const float Portrait = 200;

    public static SceneObject Build()
    {
        // AppliedCardsView has to exist by the time HeldCards.Panel receives it below.
        var script = new ContinueGamePopup { CardsConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards), AppliedCardsView = new() };
        var robot = Ui.Row(gap: Theme.Margin,
            Ui.Tile(Theme.Cyan, Portrait, Ui.Icon(size: Portrait * 0.8f).As(out script.RobotImage)),
            Ui.Column(gap: Theme.Gap / 2,
                Ui.Label().As(out script.RobotDescriptionText),
                Ui.Row(gap: Theme.Margin,
                    Ui.Amount("icons/heart").Having(out script.HealthText), Ui.Amount("icons/star").Having(out script.LevelText))));

        var content = Ui.Column(
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out script.Message),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out script.Description),
            robot,
            HeldCards.Panel(script.AppliedCardsView),
            Ui.Row(
                Ui.Button("continue.no", Theme.Red).Named("no").Wide(340).Calls<ConfirmPopup>(popup => popup.OnBackButtonClicked()),
                Ui.Button("continue.yes", Theme.Green).Named("yes").Wide(476).Calls<ConfirmPopup>(popup => popup.OnConfirm())
                    .As(out Button yes)));
        // Focus starts on yes, so that a confirming key goes on with the battle instead of leaving
        // it.
        return Ui.Popup(PopupType.ContinueGamePopup, "continue.title", content, script, closable: false).Focusing(yes);
    }
}
