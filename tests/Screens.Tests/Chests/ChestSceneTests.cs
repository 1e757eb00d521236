/*
 * Plays the chest scene as a player meets it: a dealt deck, a single reveal and a chest worked by
 * hand. The constructor lets the game run for 1.5 seconds, then each test opens ChestSceneRoot and
 * moves time on with Step or Play. Coins, Items and Opening are looked up afresh at each use, so a
 * value needed for comparison is copied before the scene can change it.
 */
namespace Screens.Tests;

public class ChestSceneTests : GameTest
{
    public ChestSceneTests() => Play(1.5f);

    static UILootBoxSystemDemo Opening => Objects.First<UILootBoxSystemDemo>()!;
    static long Coins => Till.Balance(Currency.Coins);
    static int Items => Manager<EquipmentManager>().GetEquipment().AllEquipmentItems.Count;

    [Theory]
    [InlineData(false, 3.7f, 5)]
    [InlineData(true, 0, 1.5f)]
    public void An_opening_deals_its_deck_gives_at_the_end_and_leads_back_to_the_garage(bool skips, float least, float most)
    {
        var (coins, items) = (Coins, Items);
        Finish(ChestSceneRoot.Open(ChestType.Wood));
        float start = Clock.Now;
        // The change in coins marks the end, and the time limit keeps a deck that never pays from
        // looping forever. Items are compared before each step, so the item may not arrive in an
        // earlier frame than the coins. With skips, the click is repeated every frame.
        while (Coins == coins && Clock.Now < start + most)
        {
            Assert.Equal(items, Items);
            if (skips) Opening.OnSkipClick();
            Step();
        }
        Assert.InRange(Clock.Now - start, least, most);
        Assert.Equal([OfferedReward.Coins, OfferedReward.RareCards, OfferedReward.CommonEquipment], Opening.DealtCards.Select(card => card.Type));
        // The first card is the coins card, as just asserted, so its Count is the exact sum due;
        // the equipment card accounts for the one extra item.
        Assert.Equal((coins + Opening.DealtCards.First().Count, items + 1), (Coins, Items));
        Assert.Equal(OfferedReward.CommonEquipment, Opening.AchievedCardsUI.Children[0].Require<CardUI>().RewardType);

        Play(0.5f);
        Press("Claim");
        Play(3);
        Assert.Null(Objects.First<ChestSceneRoot>());
        Assert.IsType<LobbyScreen>(GUIScreenManager.Instance!.ActiveScreen);
    }

    [Fact]
    public void A_reveal_gives_one_copy_and_its_card_never_shows_both_sides()
    {
        DebugManager.Current.IsCardsReward = true;
        Finish(ChestSceneRoot.Open(ChestType.Wood));
        var (reveal, items, resets) = (Objects.First<CardsRootUI>()!, Items, 0);
        reveal.OnCardsReset.Add(() => resets++);
        reveal.InitializeCard(OfferedReward.RareEquipment, 5, RobotNameType.Rocky);
        // Setting up the card must give nothing yet, and the claim button is still scaled to zero.
        Assert.Equal((items, Vector3.Zero), (Items, reveal.ClaimButton.Transform.LocalScale));
        Play(1);
        reveal.ShowEnding();
        Assert.Equal(items + 1, Items);

        var card = reveal.Require<CardEffect>();
        foreach (var (button, backUp) in new[] { ("Turn", true), ("TurnBack", false) })
        {
            Press(button);
            // Unequal flags mean that exactly one side is active. The check precedes each step, so
            // it also covers the moment right after the press.
            for (int frame = 0; frame < 30; frame++, Step()) Assert.NotEqual(card.FrontRoot.Active, card.BackRoot.Active);
            Assert.Equal((backUp, backUp), (card.BackRoot.Active, card.FlipBackSide.Active));
        }
        reveal.Object.Active = false;
        Step();
        // Resets have been counted since before the card was set up, so one raised during the
        // reveal or a turn would fail here too.
        Assert.Equal((1, 0), (resets, reveal.AchievedCardsUI.Children.Count));
    }

    [Fact]
    public void By_hand_only_a_vanished_chest_comes_back_and_closing_it_leads_to_the_shop()
    {
        Finish(ChestSceneRoot.Open(ChestType.Gold, byHand: true));
        Play(0.5f);
        var chest = Objects.First<ChestDemo>()!;
        chest.ChestDrop();
        // The chest is still standing, so this drop must change nothing; in the story below a drop
        // works because vanish came first.
        Assert.Equal(StageChest.Idle, chest.State);
        (string Button, string State)[] story =
            [("vanish", StageChest.Disappears), ("drop", StageChest.Drops), ("open", StageChest.Opens), ("close", StageChest.Closes)];
        foreach (var (button, state) in story)
        {
            Press($"scene.{button}");
            Play(0.2f);
            Assert.Equal(state, chest.Require<Animator>().State);
        }
        Play(1.5f);
        Assert.True(chest.IsDestroyed && GUIManager.IsPopupOpen(PopupType.ShopPopup));
    }
}
