/*
 * Checks the counters and time limits around advertisements: periods without them, the offer to
 * remove them, the mega chest and the shop. The tests act through the controllers and move
 * WallClock forward. RestartProfile comes in between to show that a state was saved and is judged
 * again by the time at loading.
 */
namespace Game.Tests;

public sealed class AdStateTests : ProfileTest
{
    static AdModelController Ads => Controller<AdModelController>();
    static MegaChestModelController Chest => Controller<MegaChestModelController>();

    [Fact]
    public void Timed_no_ads_runs_out_and_the_unlimited_one_never()
    {
        Ads.SetNoAds3H();
        // The last moment still counts as free of advertisements; one second later they are back.
        WallClock.Advance(TimeSpan.FromHours(3));
        RestartProfile();
        Assert.False(Ads.HasAds());
        WallClock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(Ads.HasInterAds());

        Ads.SetNoAds();
        WallClock.Advance(TimeSpan.FromDays(9999));
        RestartProfile();
        Assert.False(Ads.HasAds() || Ads.ShouldShowNoAdsPopup(2));
    }

    [Fact]
    public void The_offer_shows_after_every_third_land_and_every_third_close_discounts_it()
    {
        // Indexes start at 0, so 2, 5 and 8 are the third, sixth and ninth land. Once shown at 5,
        // the offer skips everything up to there.
        Assert.Equal([2, 5, 8], Enumerable.Range(0, 9).Where(Ads.ShouldShowNoAdsPopup));
        Ads.SetLastShownIslandIndex(5);
        Assert.Equal([8], Enumerable.Range(0, 9).Where(Ads.ShouldShowNoAdsPopup));

        // The third close starts a discount of 7200 seconds, and the fourth falls within it and is
        // not counted. After three hours the discount is over, and the next close makes 4, which
        // is no multiple of three.
        for (int i = 0; i < 4; i++) Ads.IncrementNoAdsPopupCloseCount();
        Assert.Equal((3, 7200d), (Ads.GetAdData().NoAdsPopupCloseCount, Ads.GetDiscountRemainingSeconds()));

        WallClock.Advance(TimeSpan.FromHours(3));
        Ads.IncrementNoAdsPopupCloseCount();
        Assert.Equal((4, 0d), (Ads.GetAdData().NoAdsPopupCloseCount, Ads.GetDiscountRemainingSeconds()));
    }

    [Fact]
    public void The_mega_chest_counts_the_advertisements_of_six_hours()
    {
        // Both kinds of advertisement count, hence the 2.
        Ads.ViewAd(AdType.Rewarded);
        Ads.ViewAd(AdType.Interstitial);
        Chest.OnRewardReceived();
        WallClock.Advance(TimeSpan.FromHours(5));
        RestartProfile();
        Assert.Equal((2, true, false), (Chest.WatchedAdsCount, Chest.IsRewardReceived(0), Chest.IsRewardReceived(1)));

        // Six hours after the first view a new round begins: the count restarts with this view and
        // the received reward is open again.
        WallClock.Advance(TimeSpan.FromHours(1));
        Ads.ViewAd(AdType.Rewarded);
        Assert.Equal((1, false), (Chest.WatchedAdsCount, Chest.IsRewardReceived(0)));

        WallClock.Advance(TimeSpan.FromHours(6));
        // No advertisement is seen this time, so the reset has to come from the time alone.
        RestartProfile();
        Assert.Equal(0, Chest.WatchedAdsCount);
    }

    [Fact]
    public void The_shop_allows_three_advertisements_or_one_gift_without_them()
    {
        var coins = Controller<ShopModelController>().GetCoinsOfferData();
        Assert.True(coins.UseAdResource());
        Assert.Equal("2/3", coins.GetRemainingAdViewCount());

        // The allowance without advertisements is counted apart: one view is used up, yet the gift
        // stands at 1/1. Its second use is refused, and the restart keeps it spent.
        Ads.SetNoAds24H();
        Assert.Equal("1/1", coins.GetRemainingAdViewCount());
        Assert.Equal((true, false), (coins.UseAdResource(), coins.UseAdResource()));
        RestartProfile();
        Assert.Equal("0/1", Controller<ShopModelController>().GetCoinsOfferData().GetRemainingAdViewCount());
    }
}
