/*
 * Takes an ad errand through success, refusal, interruption and a second press, and checks what
 * its owner hears. Ask starts the errand with two callbacks that write to ends: Pay, which also
 * gives one gem, and one that notes the reason for a refusal. The story picks the point of a
 * shared timeline at which something goes wrong.
 */
namespace Game.Tests;

public class AdErrandTests : GameTest
{
    readonly List<string> ends = [];
    readonly Script owner;

    public AdErrandTests()
    {
        owner = Objects.New("Owner").Add<Beckon>();
        Play(1);
    }

    static PlaceholderMediation Mediation => Manager<AdsManager>().Require<PlaceholderMediation>();

    [Theory]
    [InlineData("watched", "paid")]
    [InlineData("failed", "Unavailable")]
    [InlineData("no network", "NoNetwork")]
    [InlineData("no-ads", "paid")]
    [InlineData("owner gone before", "")]
    [InlineData("owner gone during", "paid")]
    [InlineData("owner gone after", "paid")]
    [InlineData("game closed", "paid")]
    [InlineData("pressed twice", "Busy paid")]
    public void Every_request_ends_exactly_once_and_frees_the_way_for_the_next(string story, string expected)
    {
        if (story == "failed") Mediation.Broken.UnionWith([AdType.Rewarded, AdType.Interstitial]);
        if (story == "no network") App.NetworkReachable = false;
        if (story == "no-ads") AdErrand.Ads.SetNoAds();

        Ask();
        if (story == "owner gone before") Objects.DestroyNow(owner.Object);
        Play(1);
        // The first request is still running, so this one is answered Busy at once, ahead of the
        // other's "paid".
        if (story == "pressed twice") Ask();
        if (story == "owner gone during") Objects.DestroyNow(owner.Object);
        if (story == "game closed") RestartGame();
        Play(PlaceholderMediation.Seconds - 0.75f);
        // 1 + Seconds - 0.75 puts this a quarter of a second past Seconds.
        if (story == "owner gone after") Objects.DestroyNow(owner.Object);
        Play(1);
        GUIPopupManager.Instance!.TopPopup?.Hide();
        Play(5);

        Assert.Equal(expected, string.Join(' ', ends));
        // The gems must match the number of "paid", so a payment without its gem shows up here.
        Assert.Equal(ends.Count(end => end == "paid"), Till.Balance(Currency.Gems));
        Assert.False(AdErrand.IsRunning);
    }

    void Ask() => new AdErrand("Test", "Gems", AdOrder.RewardedFirst).Run(owner, Pay, why => ends.Add($"{why}"));

    void Pay()
    {
        Prizes.Give(new Prize.Gems(1));
        ends.Add("paid");
    }
}
