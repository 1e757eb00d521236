namespace Screens;

/// <summary>What the pages that open by themselves in the lobby have in common.</summary>
static class GiftPopupExtensions
{
    /// <summary>Long enough to see the last gift turn to taken.</summary>
    const float Seconds = 0.9f;

    extension(GUIPopup greeting)
    {
        /// <summary>With nothing left to take, there is nothing left to press.</summary>
        public void LeaveAfterTaking() => greeting.CallAfter(Seconds, unscaled: false, () =>
        {
            if (!greeting.IsHidden) greeting.Hide();
        });
    }
}
