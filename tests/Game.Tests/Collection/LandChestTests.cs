/*
 * Checks when a land's chest hands out its key if it is free, costs an advertisement or costs
 * gems. The tests press the chest through CollectLandChest, move the wall clock or play time on,
 * and read the outcome as a key count and the chest's readiness. Both helpers look up the first
 * land of a cost type, so they speak of the same chest.
 */
namespace Game.Tests;

public class LandChestTests : GameTest
{
    /// <summary>Real seconds within which an advertisement has come and gone.</summary>
    const float WholeAd = 5;

    static LandsManager Lands => Manager<LandsManager>();

    [Theory]
    [InlineData(ChestCostType.Free, false, 4)]
    [InlineData(ChestCostType.Free, true, 6)]
    [InlineData(ChestCostType.Ad, true, 6)]
    public void A_chest_gives_one_key_exactly_when_it_shows_as_ready(ChestCostType cost, bool unlimitedNoAds, int hours)
    {
        Controller<AdModelController>().GetAdData().HasUnlimitedNoAds = unlimitedNoAds;
        string id = LandWith(cost).LocationId;
        Lands.CollectLandChest(id);
        // Stops a minute short of the wait, where a press must change nothing: of 4 hours, 3:59
        // have passed and one key is held.
        WallClock.Advance(TimeSpan.FromHours(hours) - TimeSpan.FromMinutes(1));
        Lands.CollectLandChest(id);
        Assert.Equal((1, TimeSpan.FromMinutes(1)), (Keys(cost), Lands.GetChestTimeLeft(id)));

        WallClock.Advance(TimeSpan.FromMinutes(1));
        Lands.CollectLandChest(id);
        Assert.Equal(2, Keys(cost));
    }

    [Theory]
    [InlineData(WholeAd)]
    [InlineData(1)]
    public void An_advertisement_gives_one_key_however_often_the_player_presses_and_whenever_the_game_is_closed(float seconds)
    {
        string id = LandWith(ChestCostType.Ad).LocationId;
        Lands.CollectLandChest(id);
        Lands.CollectLandChest(id);
        Assert.Equal(0, Keys(ChestCostType.Ad));

        Play(seconds);
        RestartGame();
        // Closing after 1 second, in the middle of the advertisement, still yields the key, and
        // the two presses yield one between them.
        Assert.Equal((1, false), (Keys(ChestCostType.Ad), Lands.IsChestReady(id)));
    }

    [Fact]
    public void A_chest_for_gems_stays_full_until_it_is_paid_and_is_paid_once()
    {
        var land = LandWith(ChestCostType.Gems);
        int cost = land.LandChest!.Cost;
        Lands.CollectLandChest(land.LocationId);
        Play(1);
        var popup = Assert.IsType<ChestDescriptionPopup>(GUIPopupManager.Instance!.TopPopup);
        popup.OnOpenButtonClicked();
        Assert.Equal((0, true), (Keys(ChestCostType.Gems), Lands.IsChestReady(land.LocationId)));

        // Gems for two payments are given so that a second charge would show; one cost must be
        // left.
        Prizes.Give(new Prize.Gems(2 * cost));
        popup.OnOpenButtonClicked();
        popup.OnOpenButtonClicked();
        Assert.Equal((1, false, cost), (Keys(ChestCostType.Gems), Lands.IsChestReady(land.LocationId), Till.Balance(Currency.Gems)));
    }

    static Land LandWith(ChestCostType cost) => Lands.All.First(land => land.LandChest?.CostType == cost);
    static int Keys(ChestCostType cost) => ChestKeys.Of(LandWith(cost).LandChest!.ChestType);
}
