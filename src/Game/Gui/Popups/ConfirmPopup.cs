namespace Game;

/// <summary>A question with two answers. The chosen one's action runs once the popup has left.</summary>
public class ConfirmPopup : GUIPopup
{
    public Label Message = null!, Description = null!;

    Action? onYes, onNo;

    /// <param name="descriptionText">Shown as it is; may be empty.</param>
    public void Initialize(string messageKey, string? descriptionText, Action? onYesAction, Action? onNoAction)
    {
        Message.Text = Texts.Translate(messageKey);
        Description.Text = descriptionText ?? "";
        Description.Object.Active = !string.IsNullOrEmpty(descriptionText);
        (onYes, onNo) = (onYesAction, onNoAction);
        UpdateDescriptionHeight();
    }

    public void UpdateDescriptionHeight() => Description.UiRect.Height = Description.PreferredHeight;

    // Hiding is ignored during the entry and once it has begun, so an early or a second answer counts for nothing.
    public void OnConfirm() => Hide(onFinished: onYes);

    public void OnBackButtonClicked() => Hide(onFinished: onNo);
}
