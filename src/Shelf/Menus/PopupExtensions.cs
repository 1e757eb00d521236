namespace Game;

/// <summary>Handlers for a back button. These popups are closed by their cross, their dimmer and Escape.</summary>
public static class PopupExtensions
{
    extension(GUIPopup popup)
    {
        public void OnBackButtonClicked() => popup.CloseButton_OnClick();
        public void OnBackButtonPressed() => popup.CloseButton_OnClick();
    }

    extension(PiggyBankOfferPopup popup)
    {
        public void OnButtonBackPressed() => popup.OnBackButtonClicked();
    }
}
