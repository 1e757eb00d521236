namespace Screens;

/// <summary>What the popups share that greet the player with a gift.</summary>
static class GiftPopupExtensions
{
    /// <summary>Long enough to see the last gift turn to taken.</summary>
    const float Seconds = 0.9f;

    extension(GUIPopup popup)
    {
        /// <summary>With nothing left to take, there is nothing left to press.</summary>
        public void LeaveAfterTaking() => popup.CallAfter(Seconds, unscaled: false, () =>
        {
            if (!popup.IsHidden) popup.Hide();
        });
    }
}
