/*
 * Buys the bundles on the shop's offers tab through their own buttons and checks that each pays
 * its rewards once, even when the game ends in between. The constructor opens the tab anew for
 * each test, because xUnit builds a new instance every time. Tests read balances before they act
 * and compare them afterwards, either tile by tile with Held or as a whole with Holdings and With.
 * They rely on Offers still listing bundles that have been bought, while Listed holds just the
 * cards still on the shelf.
 */
namespace Screens.Tests;

public class BundleTests : ShopTest
{
    public BundleTests() => PressAndWait("shop.tab.offers");

    static List<string> Listed => [.. Objects.All<SpecialOffer>().Select(card => card.OfferData.Id)];
    static IReadOnlyList<ShopOfferData> Offers => Manager<OffersManager>().GetShopOffers();

    static (long, long, int) Holdings =>
        (Wallet.CoinsAmount, Wallet.GemsAmount, Manager<VehicleManager>().GetRobotCardsAmount(RobotNameType.Rocky));

    [Fact]
    public void Every_bundle_gives_what_its_card_shows_and_then_leaves_the_shelf()
    {
        var heading = Objects.First<ShopOffersController>()!.SpecialOffersTextObject;
        // The copy fixes which cards to visit, since each purchase takes one off the shelf.
        foreach (var card in Objects.All<SpecialOffer>().ToList())
        {
            Assert.True(heading.Active);
            var tiles = card.AllInChildren<PrizeTile>();
            // Before has to be read ahead of the press. Each tile is later checked alone, so two
            // tiles of the same prize on one card would fail.
            var shown = tiles.ConvertAll(tile => (Prize: tile.Prize!, Amount: int.Parse(tile.Amount.Text.TrimStart('×')), Before: Held(tile.Prize!)));
            Assert.Equal(card.OfferData.Rewards.Count, shown.Count);
            Press(card.BuyButton.Button);
            Play(0.6f);
            // The purchase alone leaves the card in place; it goes once the reward has been
            // claimed.
            Assert.Contains(card.OfferData.Id, Listed);

            PressAndWait("Claim");
            Assert.All(shown, it => Assert.Equal(it.Before + it.Amount, Held(it.Prize)));
            Assert.DoesNotContain(card.OfferData.Id, Listed);
        }
        Assert.False(heading.Active);
        Assert.All(Offers, offer => Assert.True(SpecialOffer.IsTaken(offer)));

        // Opening the shop again shows that taken bundles also stay away when the tab is built
        // anew.
        GoBack();
        OpenShop();
        PressAndWait("shop.tab.offers");
        Assert.Empty(Listed);
    }

    [Fact]
    public void Hammering_on_all_cards_in_one_frame_gives_each_bundle_once()
    {
        long gems = Wallet.GemsAmount;
        // The list is joined to itself, so each button is clicked twice with no frame between, and
        // one Claim must then cover all bundles.
        foreach (var card in Objects.All<SpecialOffer>().Concat(Objects.All<SpecialOffer>()).ToList()) card.BuyButton.Button.Clicked.Raise();
        Play(0.6f);
        PressAndWait("Claim");
        var rewards = Offers.SelectMany(offer => offer.Rewards).Where(reward => reward.RewardType == BiomeRewardType.Gems);
        Assert.Equal(gems + rewards.Sum(reward => reward.RewardAmount), Wallet.GemsAmount);
        Assert.Empty(Listed);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(40, false)]
    [InlineData(0, true)]
    [InlineData(40, true)]
    public void A_game_that_ends_in_between_keeps_the_rewards_or_the_bundle(int frames, bool isKilled)
    {
        var before = Holdings;
        Objects.All<SpecialOffer>().First(card => card.OfferData == Offers[0]).BuyButton.Button.Clicked.Raise();
        Step(frames);
        if (isKilled) KillAndStartAgain();
        else RestartGame();

        bool isTaken = SpecialOffer.IsTaken(Offers[0]);
        // A kill may lose the purchase, an orderly restart may not. Either way the next check
        // wants bundle and rewards kept or lost together.
        Assert.True(isTaken || isKilled);
        Assert.Equal(isTaken ? With(Offers[0], before) : before, Holdings);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    public void After_three_lands_the_beginner_pack_opens_once_a_day_until_it_is_taken(int lands)
    {
        new SampleStage(WallClock).WinLands(lands);
        Controller<SevenDaysModelController>().SetUnlockRewardCollected(0);
        Assert.NotNull(Launch());
        GoBack();
        Assert.Null(Objects.First<FullscreenSpecialOfferPopup>());

        // Closing without taking uses up the day: a second launch on the same day stays quiet, and
        // the next day's shows the pack again.
        Assert.Null(Launch(isNewDay: false));
        Assert.NotNull(Launch());
        var before = Holdings;
        PressAndWait("Take");
        Assert.Equal(With(Offers[0], before), Holdings);
        Assert.Null(Objects.First<FullscreenSpecialOfferPopup>());
        Assert.Null(Launch());
    }

    /// <summary>
    /// Sums by type, so two coin rewards of 100 and 50 add 150; reward types that Holdings does not
    /// track are ignored.
    /// </summary>
    static (long, long, int) With(ShopOfferData bundle, (long Coins, long Gems, int Cards) held)
    {
        int Of(BiomeRewardType type) => bundle.Rewards.Where(reward => reward.RewardType == type).Sum(reward => reward.RewardAmount);
        return (held.Coins + Of(BiomeRewardType.Coins), held.Gems + Of(BiomeRewardType.Gems), held.Cards + Of(BiomeRewardType.RobotCard));
    }

    static long Held(Prize prize) => prize switch
    {
        Prize.Coins => Wallet.CoinsAmount,
        Prize.Gems => Wallet.GemsAmount,
        Prize.Cards cards => Manager<VehicleManager>().GetRobotCardsAmount(cards.Name),
        _ => ChestKeys.Of(((Prize.Chests)prize).Chest),
    };

    /// <summary>
    /// Returns the popup that this launch brought, or null. Other popups are destroyed first, so
    /// that the next key or press meets this one.
    /// </summary>
    FullscreenSpecialOfferPopup? Launch(bool isNewDay = true)
    {
        if (isNewDay) ForgetVisit();
        RestartGame();
        Play(2.5f);
        foreach (var other in Objects.All<GUIPopup>().Where(popup => popup is not FullscreenSpecialOfferPopup))
            Objects.DestroyNow(other.Object);
        return Objects.First<FullscreenSpecialOfferPopup>();
    }
}
