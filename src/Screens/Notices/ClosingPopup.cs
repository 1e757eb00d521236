/*
 * Builds a confirm popup with the answers close and stay, and colours its message by whether
 * closing does harm. Answers and their actions are handled by ConfirmPopup, and BattleStop holds a
 * battle beneath.
 */
namespace Screens;

/// <summary>Asks who closes the game while the disk refuses its saves, and says when it takes them again.</summary>
public sealed class ClosingPopup : ConfirmPopup
{
    const float AnswerWidth = 400;

    public static new SceneObject Build()
    {
        var popup = new ClosingPopup();
        var stay = Ui.Button("closing.stay", Theme.Green).Named("no").Wide(AnswerWidth)
            .Calls<ConfirmPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton);
        var close = Ui.Button("closing.close", Theme.Red).Named("yes").Wide(AnswerWidth).Calls<ConfirmPopup>(it => it.OnConfirm());
        close.Require<Button>().IsOnlyByChoice = true;
        var content = Ui.Column(gap: Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out popup.Message),
            Ui.Paragraph(size: Theme.LabelText).Filling().As(out popup.Description),
            Ui.Row(close, stay));
        // Focus starts on staying, so the answer that closes the game has to be sought out.
        return Ui.Popup(PopupType.ClosingPopup, "closing.title", content, popup, Theme.Orange, closable: false)
            .Focusing(stay.Require<Button>()).With(new BattleStop());
    }

    public override void Initialize(
        string messageKey, string? descriptionText, Action? onYesAction, Action? onNoAction, bool isHarmless = false)
    {
        // The base fills in texts and actions. This popup has no warning line or yes face, so the
        // base skips both, and the message colour alone carries the difference.
        base.Initialize(messageKey, descriptionText, onYesAction, onNoAction, isHarmless);
        Message.Colour = isHarmless ? Theme.Good : Theme.Bad;
    }
}
