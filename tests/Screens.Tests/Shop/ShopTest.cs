/*
 * Gives the shop tests their common start and their steps. The constructor lets the game settle
 * and opens the shop, and derived constructors run after it. The steps press or tap and then play
 * 0.6 seconds, so that popups have changed before the next look at Top, which is null when none is
 * open.
 */
namespace Screens.Tests;

/// <summary>The real game, with the shop opened from the lobby's tab.</summary>
public abstract class ShopTest : GameTest
{
    protected ShopTest()
    {
        Play(1.5f);
        OpenShop();
    }

    public enum Advertisements { On, OffForAWhile, OffForGood }

    protected static ShopPopup Shop => Objects.First<ShopPopup>()!;
    protected static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    protected static PopupType? Top => GUIPopupManager.Instance!.TopPopup?.Type;

    /// <summary>
    /// The expiry five days ahead outlasts the waits tested with it, the longest being a day. On
    /// clears only the unlimited flag and leaves the expiry as it is, so it suits a game in which
    /// none was set.
    /// </summary>
    protected static void Switch(Advertisements advertisements)
    {
        if (advertisements == Advertisements.OffForAWhile) AdErrand.Ads.GetAdData().ExpiredTime = Clock.Utc.AddDays(5);
        AdErrand.Ads.GetAdData().HasUnlimitedNoAds = advertisements == Advertisements.OffForGood;
    }

    protected void OpenShop()
    {
        RemovePopups();
        PressAndWait("tab.shop");
    }

    protected void PressAndWait(string name)
    {
        Press(name);
        Play(0.6f);
    }

    protected void FollowNotice()
    {
        Press(Objects.First<NotEnoughPopup>()!.MoreButton.Require<Button>());
        Play(0.6f);
    }

    protected void GoBack()
    {
        Hands.Tap(Key.Escape);
        Play(0.6f);
    }

    /// <summary>
    /// Returns when the errand has ended, not when the reward has flown or its popup has opened;
    /// the final step lets the screen take up the new state.
    /// </summary>
    protected void Watch(string button)
    {
        Press(button);
        PlayUntil(() => !AdErrand.IsRunning);
        Step();
    }
}
