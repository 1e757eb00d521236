/*
 * Checks which ad format a request brings up, what answer the feature gets, and how the break
 * behaves towards pause, focus, input and closing. Ask sends a request without waiting for it, and
 * Play then lets the break run; four seconds are enough for one. The placeholder mediation is
 * steered through two sets: formats in SoldOut are not ready, formats in Broken claim to be ready
 * and then fail.
 */
namespace Game.Tests;

public class AdsTests : GameTest
{
    static readonly AdsManager.RewardInfo Revive = new("Revive", 1);

    /// <summary>The formats that came on, and the answers to those who asked.</summary>
    readonly List<string> heard = [];

    /// <summary>
    /// Displayed formats and answers go into one list, so a test also compares their order: the
    /// format comes on first, the answer follows when the break is over.
    /// </summary>
    public AdsTests() => Mediation.Happened.Add(ad =>
    {
        if (ad.Kind == AdEventKind.Displayed) heard.Add($"{ad.Format}");
    });

    static AdsManager Ads => Manager<AdsManager>();
    static PlaceholderMediation Mediation => Manager<PlaceholderMediation>();
    static AdData Stored => Controller<AdModelController>().GetAdData();
    static bool IsCovered => Objects.First<AdBreakView>() is not null;

    string Heard => string.Join(", ", heard);

    /// <summary>
    /// Either request turns to the other format when its own is sold out. An interstitial must also
    /// wait 120 seconds after the last ad, unless the cooldown is ignored. An interstitial that is
    /// ready but held back at 119 seconds is refused, and no rewarded ad takes its place.
    /// </summary>
    [Theory]
    [InlineData(true, null, 0, false, "Rewarded, Watched")]
    [InlineData(true, AdType.Rewarded, 120, false, "Interstitial, Watched")]
    [InlineData(true, AdType.Rewarded, 119, false, "Unavailable")]
    [InlineData(true, AdType.Rewarded, 0, true, "Interstitial, Watched")]
    [InlineData(false, null, 120, false, "Interstitial, Watched")]
    [InlineData(false, null, 119, false, "Unavailable")]
    [InlineData(false, null, 0, true, "Interstitial, Watched")]
    [InlineData(false, AdType.Interstitial, 0, false, "Rewarded, Watched")]
    public void The_format_follows_what_is_ready_and_the_cooldown(bool rewarded, AdType? soldOut, int since, bool ignore, string expected)
    {
        // Counts as the first watched ad and starts the cooldown, although its format is Rewarded.
        Ads.TriggerAdViewed(AdType.Rewarded);
        WallClock.Advance(TimeSpan.FromSeconds(since));
        if (soldOut is { } format) Mediation.SoldOut.Add(format);

        Ask(rewarded, ignore);
        Play(4);

        bool wasShown = expected != "Unavailable";
        Assert.Equal(expected, Heard);
        Assert.Equal(wasShown ? 2 : 1, Stored.WatchedAmount);
        Assert.False(Ads.HasInterstitialCooldownPassed(out double remaining));
        // WallClock stands still during Play, so the remainder is exact: 120 again after a shown
        // ad, 120 - 119 = 1 after a refusal.
        Assert.Equal(wasShown ? 120 : 120 - since, remaining);
    }

    /// <summary>
    /// With both formats sold out, a rewarded request is refused, but an interstitial request is
    /// answered Watched, so the feature behind it goes on. An ad that claims to be ready and then
    /// fails gives Unavailable in both cases.
    /// </summary>
    [Theory]
    [InlineData(true, false, "Unavailable")]
    [InlineData(false, false, "Watched")]
    [InlineData(true, true, "Unavailable")]
    [InlineData(false, true, "Unavailable")]
    public void A_feature_gets_one_answer_when_nothing_can_be_shown(bool rewarded, bool claimsToBeReady, string expected)
    {
        (claimsToBeReady ? Mediation.Broken : Mediation.SoldOut).UnionWith([AdType.Rewarded, AdType.Interstitial]);
        Ask(rewarded);
        Play(4);

        Assert.Equal(expected, Heard);
        Assert.Equal(0, Stored.WatchedAmount);
    }

    [Fact]
    public void A_break_ends_with_its_reward_in_a_paused_game_and_across_a_loss_of_focus()
    {
        Clock.Scale = 0;
        Ask();
        Play(1);
        // The ten seconds without focus must not count: the break has run for 1 + 1 seconds at the
        // next check and ends within the two after it, although Clock.Scale is 0.
        App.SetFocus(false);
        Play(10);
        App.SetFocus(true);
        Play(1);
        Assert.True(IsCovered);
        Assert.Equal("Rewarded", Heard);

        Play(2);
        Assert.False(IsCovered);
        Assert.Equal("Rewarded, Watched", Heard);
        Assert.Equal(0, Clock.Scale);
    }

    [Fact]
    public void A_break_takes_keys_and_clicks_and_a_key_held_past_it_is_no_press()
    {
        Ask();
        Hands.Hold(Key.Escape);
        Hands.Hold(Key.MouseLeft);
        PlayUntil(() =>
        {
            // Checked up to and including the frame in which the cover goes, so a key still held
            // at that moment is covered too.
            Assert.False(GUIManager.BackWasPressed || Input.WasPressed(Key.MouseLeft));
            return !IsCovered;
        });

        Hands.Release(Key.Escape);
        Step();
        // A press needs a release first; this one proves that the key was swallowed for that hold
        // and not for good.
        Hands.Hold(Key.Escape);
        Step();
        Assert.True(GUIManager.BackWasPressed);
    }

    [Fact]
    public void Two_quick_requests_give_one_break_and_one_reward()
    {
        Ask();
        Ask();
        Assert.Single(Objects.All<AdBreakView>());
        Play(8);
        // The second request is answered Skipped at once, before the first ad is displayed. Eight
        // seconds would have room for a second break.
        Assert.Equal("Skipped, Rewarded, Watched", Heard);
    }

    [Fact]
    public void Ten_breaks_show_ten_different_spots()
    {
        var shown = new HashSet<string>();
        for (int i = 0; i < 10; i++)
        {
            Ask();
            // Single demands exactly one active spot, and Add returns false for a name that has
            // been shown before.
            Assert.True(shown.Add(Objects.First<AdBreakView>()!.Spots.Single(spot => spot.Active).Name));
            Play(4);
        }
    }

    [Fact]
    public void Closing_the_window_during_a_break_keeps_the_reward()
    {
        Earn(() => Controller<CurrenciesModelController>().AddGems(7)).Forget();
        Play(1);
        // The break is one second old here, so the reward has to be paid while the game closes.
        RestartGame();
        Assert.Equal(7, Controller<CurrenciesModelController>().GemsAmount);
    }

    [Fact]
    public void A_reward_that_throws_does_not_leave_the_game_covered()
    {
        Earn(() => throw new InvalidOperationException("Spilt")).Forget();
        Play(4);
        ExpectError("Spilt");
        Assert.False(IsCovered);
    }

    [Fact]
    public void Failed_loads_are_retried_ever_later_until_one_succeeds()
    {
        List<float> times = [];
        Mediation.Happened.Add(_ => times.Add(Clock.Now));
        Mediation.SoldOut.Add(AdType.Interstitial);
        Mediation.Load(AdType.Interstitial);
        Play(7);
        Mediation.SoldOut.Clear();
        Play(8);
        // Events fall at about 0, 2, 6 and 14 seconds: three failures, then the success after
        // SoldOut is cleared at 7. The gaps double.
        Assert.Equal([2, 4, 8], times.Zip(times.Skip(1), (before, after) => Maths.RoundToInt(after - before)));

        times.Clear();
        Mediation.SoldOut.Add(AdType.Interstitial);
        Mediation.Load(AdType.Interstitial);
        Play(3);
        // The success has reset the delay: the failure at 0 and a retry at 2 fit into three
        // seconds, a delay of 16 would leave one event.
        Assert.Equal(2, times.Count);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void No_ads_of_an_earlier_version_is_taken_over(bool unlimited, bool timed)
    {
        if (unlimited) CustomPlayerPrefs.SetBool(GamePrefs.IS_OFFER_NO_ADS_ACTIVE, true);
        if (timed) CustomPlayerPrefs.SetBool(GamePrefs.IS_OFFER_NO_ADS_ACTIVE_3H, true);
        RestartGame();
        // Unlimited wins when both flags are set. The timed offer starts its three hours anew at
        // the takeover.
        Assert.Equal((unlimited, unlimited ? DateTime.MaxValue : Clock.Utc.AddHours(3)), (Stored.HasUnlimitedNoAds, Stored.ExpiredTime));
    }

    static async Task Earn(Action reward)
    {
        if (await Ads.ShowRewardedAd("ShopPopup", Revive) == AdOutcome.Watched) reward();
    }

    void Ask(bool rewarded = true, bool ignoreCooldown = false)
    {
        Answer().Forget();

        async Task Answer() => heard.Add($"{await (rewarded
            ? Ads.ShowAdWithFallback("GameScene", Revive, ignoreCooldown)
            : Ads.ShowInterstitialWithFallback("GameScene", Revive, ignoreCooldown))}");
    }
}
