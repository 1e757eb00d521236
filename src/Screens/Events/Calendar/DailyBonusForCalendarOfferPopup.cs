/*
 * Shows the offer of the calendar's bonus and switches the bonus on once it is taken. Build lays
 * out the picture, the text and the offer button and keeps that button in a field, which
 * OnActivated needs when it ties the offer to its effect.
 */
namespace Screens;

/// <summary>Offers to double every gift until the calendar's last day.</summary>
public sealed class DailyBonusForCalendarOfferPopup : UpgradeOfferPopup
{
    GemsOfferGUIElement offer = null!;

    public static SceneObject Build()
    {
        var popup = new DailyBonusForCalendarOfferPopup();
        var picture = Ui.Box().High(380).Filling().Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(600),
            Ui.Icon("icons/gift", 300).Pinned(Alignment.Centre, -130),
            Ui.Icon("icons/gift", 300).Pinned(Alignment.Centre, 130),
            Ui.Label("×2", 170).Tinted(Theme.Gold).Pinned(Alignment.Centre, y: -110).With(new Beckon()));
        var content = Ui.Column(
            picture,
            Ui.Paragraph("calendar.bonus.about", 42).Filling(),
            Ui.OfferButton(420).As(out popup.offer));
        return Ui.Popup(PopupType.DailyBonusForCalendarOfferPopup, "calendar.bonus", content, popup, Theme.Green);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // Nothing is granted here: the inner lambda is only passed on to Take, and it looks the
        // bonus up when it runs.
        Present(offer, () => Take(static () =>
        {
            var bonus = MonthRewardManager.Bonus;
            bonus.ActivateDailyBonus();
            bonus.SetActive(true);
        }));
    }
}
