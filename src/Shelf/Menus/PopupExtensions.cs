namespace Game;

/// <summary>Handlers for a back button. These popups are closed by their cross, their dimmer and Escape.</summary>
public static class PopupExtensions
{
    extension(GUIPopup popup)
    {
        public void OnBackButtonClicked() => popup.Hide();
        public void OnBackButtonPressed() => popup.Hide();
    }

    extension(PiggyBankOfferPopup popup)
    {
        public void OnButtonBackPressed() => popup.OnBackButtonClicked();
    }
}
