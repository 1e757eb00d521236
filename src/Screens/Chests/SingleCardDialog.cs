/*
 * Builds the popup for a single reward: the script comes first, the card and the layout fill its
 * fields, and the overlay joins them.
 */
namespace Screens;

/// <summary>One large card that is thrown on the table and turns over.</summary>
static class SingleCardDialog
{
    /// <summary>
    /// Applied to the whole table, so the flight grows too: the card becomes 560 by 744, and starts
    /// 744 from the centre.
    /// </summary>
    const float CardScale = 2;

    public static SceneObject Build()
    {
        var script = new SingleCardsPopup();
        var card = RewardCardView.Build().As(out script.CardUI).As(out script.Turn).As(out script.CardAnimator);
        // One button serves as both ClaimButton and BackButton, so a change to either shows on
        // both.
        var content = Ui.Box("Reveal").Sized(Theme.PhoneWidth, 1200).Holding(
            RewardDialogs.Light(Theme.Gold).Sized(1500).Pinned(Alignment.Centre, y: 30).As(out script.Rays),
            Ui.Title("chest.yours", 84).Across(Alignment.Top, 110),
            RewardCardView.Table(card, script.CardAnimator).Pinned(Alignment.Centre, y: 30).Scaled(CardScale),
            Ui.Button("chest.claim", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Pinned(Alignment.Bottom, y: 90)
                .Calls<SingleCardsPopup>(popup => popup.CloseScreen()).As(out script.ClaimButton).As(out script.BackButton));
        return Ui.Overlay(PopupType.SingleCardsPopup, content, script).Dimming(0.95f).With(new PopupZoom { Frame = content.UiRect });
    }
}
