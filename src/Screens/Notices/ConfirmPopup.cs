namespace Screens;

/// <summary>A question with two answers. The chosen one's action runs once the popup has left.</summary>
public class ConfirmPopup : GUIPopup, IQuestion
{
    internal Label Message = null!, Description = null!;

    /// <summary>Stands over the answers when one of them cannot be taken back. None in a popup that brings its own.</summary>
    SceneObject? warning;

    static readonly Sprite Harmless = Plates.Face(Theme.Green, Theme.Radius), Final = Plates.Face(Theme.Red, Theme.Radius);

    /// <summary>None in a popup that brings answers of its own.</summary>
    Image? yesFace;

    Action? onYes, onNo;

    public static SceneObject Build()
    {
        var popup = new ConfirmPopup();
        var content = Ui.Column(gap: Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out popup.Message),
            Ui.Paragraph(size: Theme.BodyText + 4).Filling().As(out popup.Description).Inactive(),
            Ui.Text("confirm.final").Tinted(Theme.Bad).Filling().Inactive().As(out popup.warning),
            Ui.Row(
                Ui.Button("no", Theme.Slate).Calls<ConfirmPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton),
                Ui.Button("yes", Theme.Green).Calls<ConfirmPopup>(it => it.OnConfirm()).Having(out Image face, "Face").As(out Button yes)));
        popup.yesFace = face;
        yes.IsOnlyByChoice = true;
        return Ui.Popup(PopupType.ConfirmPopup, "confirm.title", content, popup, closable: false);
    }

    /// <param name="descriptionText">Usually what is lost; the answer that loses it is red then.</param>
    public virtual void Initialize(
        string messageKey, string? descriptionText, Action? onYesAction, Action? onNoAction, bool isHarmless = false)
    {
        Message.Text = Texts.Translate(messageKey);
        Description.Text = descriptionText ?? "";
        Description.Object.Active = !string.IsNullOrEmpty(descriptionText);
        bool isFinal = Description.Object.Active && !isHarmless;
        yesFace?.Sprite = isFinal ? Final : Harmless;
        warning?.Active = isFinal;
        (onYes, onNo) = (onYesAction, onNoAction);
        UpdateDescriptionHeight();
    }

    // Hiding is ignored during the entry and once it has begun, so an early or a second answer counts for nothing.
    public void OnConfirm() => Hide(onFinished: onYes);

    public void OnBackButtonClicked() => Hide(onFinished: onNo);

    void UpdateDescriptionHeight() => Description.UiRect.Height = Description.PreferredHeight;
}
