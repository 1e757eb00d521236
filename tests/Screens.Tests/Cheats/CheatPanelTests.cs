/*
 * Works through the cheat panel as a player would, by writing into its fields and pressing its
 * buttons, and checks the result in the game's controllers and managers. The constructor opens the
 * panel for every test by redeeming a code. Enter fills a section's field and presses its button,
 * and Click presses a row of buttons with a pause after each. Some tests then close the panel or
 * restart the game to see that the changes last.
 */
namespace Screens.Tests;

public class CheatPanelTests : GameTest
{
    public CheatPanelTests()
    {
        Play(1.5f);
        // The code is configured in capitals and redeemed in small letters, so its case must not
        // matter.
        new GiftCodeCollectionConfig { CheatPanelCodeId = "OPEN" }.TryRedeem("open");
        Play(0.8f);
    }

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static RobotsModelController Robots => Controller<RobotsModelController>();
    static IEnumerable<bool> WonLands => Controller<LandsModelController>().Progress.Select(land => land.Completed);

    [Fact]
    public void The_wallet_takes_whole_numbers_and_nothing_else()
    {
        long coins = Wallet.CoinsAmount;
        // Each gain is the total so far and not that of the row: " +3 " brings it to 3 and "-2"
        // back to 1. Words, an empty text, fractions and numbers too large for an int change
        // nothing.
        foreach (var (text, gain) in new[] { ("abc", 0), ("99999999999", 0), ("", 0), ("1.5", 0), (" +3 ", 3), ("-2", 1) })
        {
            foreach (string section in new[] { "coins", "gems", "trophies" }) Enter(section, text);
            // Coins are compared with the starting amount, whereas gems and trophies have to start
            // from 0.
            Assert.Equal((coins + gain, (long)gain, gain),
                (Wallet.CoinsAmount, Wallet.GemsAmount, Controller<PathToFameModelController>().TrophyCount));
        }
        Hands.Tap(Key.Escape);
        Play(0.6f);
        Assert.Null(Objects.First<CheatScreenPopup>());
    }

    [Fact]
    public void Robots_are_unlocked_with_their_cards_and_equipment_lands_in_the_chosen_slot()
    {
        Click("cheats.tab.garage", "cards.forward");
        // Text that is no number must not unlock the robot, while a plain 0 does.
        Enter("cards", "many");
        Assert.False(Robots.IsRobotUnlocked(RobotNameType.Jackie));
        Enter("cards", "0");
        Assert.True(Robots.IsRobotUnlocked(RobotNameType.Jackie));
        // Two steps back from Jackie end on Alfa, who gets the 4 cards.
        Click("cards.back", "cards.back");
        Enter("cards", "4");
        Click("robots.unlock", "fragment.forward", "fragment.forward");
        int owned = Manager<EquipmentManager>().GetEquipment().AllEquipmentItems.Count;
        // A blank id adds nothing, so "plate" is the single new item behind those already owned.
        Enter("fragment", " ");
        Enter("fragment", "plate");
        var added = Assert.Single(Manager<EquipmentManager>().GetEquipment().AllEquipmentItems.Skip(owned));
        Assert.Equal(("plate", EquipmentType.Body), (added.Id, added.EquipmentType));

        // The restart shows that the unlocked robots and their cards were saved and did not live
        // in the panel alone.
        RestartGame();
        Assert.All(Enum.GetValues<RobotNameType>()[1..], robot => Assert.True(Robots.IsRobotUnlocked(robot)));
        // Each count is one above what was entered: 4 cards for Alfa make 5, and 0 for Jackie make
        // 1.
        Assert.Equal((5, 1), (Robots.GetRobotCardsAmount(RobotNameType.Alfa), Robots.GetRobotCardsAmount(RobotNameType.Jackie)));
    }

    [Fact]
    public void Lands_are_won_opened_and_reset()
    {
        int victories = 0, lands = Manager<LandsManager>().All.Count;
        CurrentRun.Controller.OnVictory.Add(_ => victories++);
        Click("cheats.tab.map", "lands.winNext");
        // Progress lists only the lands reached so far. Winning the first one adds the second,
        // still unwon, and opening all fills the list without winning any.
        Assert.Equal([true, false], WonLands);
        Click("lands.openAll");
        Assert.Equal([true, .. Enumerable.Repeat(false, lands - 1)], WonLands);
        Click([.. Enumerable.Repeat("lands.winNext", lands)]);
        Assert.Equal(Enumerable.Repeat(true, lands), WonLands);
        // One land was already won, so the last of these presses finds none left to win. It still
        // counts as a victory, which makes lands + 1.
        Assert.Equal(lands + 1, victories);
        Click("lands.reset");
        Assert.Equal([false], WonLands);
    }

    [Fact]
    public void The_switches_set_their_flags()
    {
        Assert.Equal((false, false, false), Flags());
        Click("cheats.tab.map", "madness.on", "stats.switch", "events.unlock");
        Assert.Equal((true, true, true), Flags());
        // The events have no button to lock them again, so their flag stays set.
        Click("madness.off", "stats.switch");
        Assert.Equal((false, false, true), Flags());

        static (bool, bool, bool) Flags() => (Manager<LocationManager>().ConstantMadnessCheat, PlayerStatsCheat.NeedShow,
            UnlockableEventButton.IsEventSelectionUnlocked);
    }

    [Fact]
    public void The_page_of_events_opens_early_and_its_events_keep_their_locks()
    {
        Click("cheats.tab.map", "events.unlock");
        Hands.Tap(Key.Escape);
        Play(0.6f);
        Press("lobby.events");
        Play(1);
        // Opening the page early must not open what is on it, so one event still names the land it
        // waits for.
        Assert.Single(Objects.First<EventsPopup>()!.AllInChildren<Label>(), label => label.Text == "Opens at land 8");
    }

    [Fact]
    public void The_mega_chest_counts_as_it_is_told_and_logs_it()
    {
        var chest = Controller<MegaChestModelController>();
        Click("cheats.tab.chest");
        Enter("views", "2", "set");
        Enter("views", "3");
        // A text that is no number leaves the count at 5, and views.watch then makes it 6, as the
        // second log line shows.
        Enter("views", "x", "set");
        Click("views.watch", "views.logCount", "views.logPopup");
        Assert.Contains(Lines, line => line.Text == "[MegaChestCheat] 2 + 3 = 5 advertisements");
        Assert.Contains(Lines, line => line.Text.Contains("6 advertisements, until"));
        Assert.Equal(2, Lines.Count(line => line.Text == "[MegaChestCheat] its page is closed"));
        Click("views.reset");
        Assert.Equal(0, chest.WatchedAdsCount);
    }

    void Enter(string section, string text, string verb = "add")
    {
        Objects.Named($"{section}.field")!.Require<TextField>().Text = text;
        Click($"{section}.{verb}");
    }

    /// <summary>
    /// The pause after each press gives the panel time to react before the next button is looked
    /// up.
    /// </summary>
    void Click(params string[] names)
    {
        foreach (string name in names)
        {
            Press(name);
            Play(0.4f);
        }
    }
}
