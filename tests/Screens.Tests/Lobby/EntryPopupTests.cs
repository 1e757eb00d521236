/*
 * Launches the game with chosen things due and checks which popups the lobby opens, how they are
 * closed and when they hold back. Prepare sets up the progress once and keeps the save of a
 * battle; Launch then sets anew, before each restart, what is due. CloseAll empties one visit to
 * the lobby, and CloseAtEachReturn repeats it over further visits until nothing new comes. The
 * closed popups are compared with Expected as a sorted list, so the order among them does not
 * matter there, but a popup that comes twice does.
 */
namespace Screens.Tests;

/// <summary>The popups that greet the player come in an order that follows from what is due and from his pace.</summary>
public class EntryPopupTests() : BattleTest(enter: false)
{
    /// <summary>Seconds after which the lobby opens nothing more, and those in which a popup comes or goes.</summary>
    const float Entry = 1.6f, Move = 0.3f;

    /// <summary>
    /// CloseAll steps by this and adds the same amount to its quiet time, so about 32 steps without
    /// a visible popup make up the 1.6 seconds of Entry.
    /// </summary>
    const float Frame = 0.05f;

    /// <summary>Seconds for which the player looks at each: he closes it at once, before the last has come, or after all have.</summary>
    static readonly float[] Paces = [0, 0.4f, Entry];

    (string? Level, string? Robot) battle;

    /// <summary>What comes besides the calendar, the new level and the interrupted battle. These exclude each other.</summary>
    public enum Extra { Nothing, WaitingGift, GiftOfANewDay, EndOfTheWeek, BeginnerPack, NoAdsChainAndTreasure }

    /// <summary>
    /// The bits also serve as a counter: going from Nothing, 0, to All, 7, by ones passes through
    /// the eight combinations. 5, for example, is Calendar and Battle without Level.
    /// </summary>
    [Flags]
    enum Due { Nothing = 0, Calendar = 1, Level = 2, Battle = 4, All = Calendar | Level | Battle }

    /// <summary>
    /// May be null, and may also be a popup that is hidden. Whoever wants one that can be closed
    /// must therefore test IsHidden as well.
    /// </summary>
    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;

    [Theory]
    [InlineData(Extra.Nothing)]
    [InlineData(Extra.WaitingGift)]
    [InlineData(Extra.GiftOfANewDay)]
    [InlineData(Extra.EndOfTheWeek)]
    [InlineData(Extra.BeginnerPack)]
    [InlineData(Extra.NoAdsChainAndTreasure)]
    public void Of_the_gifts_that_are_due_each_return_brings_one_and_all_is_closed_one_by_one_at_any_pace(Extra extra)
    {
        Prepare(extra);
        int launches = 0;
        for (var due = Due.Nothing; due <= Due.All; due++)
        {
            foreach (float pace in Paces)
            {
                Launch(due, extra);
                // There are three paces, an odd number, so a given pace alternates between key and
                // button from one combination to the next. The faults are read in the last of the
                // 24 launches, where all is due and the slowest pace lets the popups gather.
                var closed = CloseAtEachReturn(pace, byKey: launches++ % 2 == 0, reads: due == Due.All && pace == Entry);
                Assert.Equal($"{due} at {pace}: {Sorted(Expected(due, extra))}", $"{due} at {pace}: {Sorted(closed)}");
                Assert.False(CurrentRun.Controller.HasLoadedLevelData);
                // Fails if something left over from the popups still keeps the battle button from
                // being pressed.
                Press("Play");
            }
        }

        static string Sorted(IEnumerable<PopupType> popups) => string.Join(", ", popups.Order());
    }

    [Fact]
    public void A_new_level_waits_for_the_others_and_its_robot_leads_back_to_the_garage()
    {
        Prepare(Extra.WaitingGift);
        Launch(Due.All, Extra.WaitingGift);
        var spectre = Manager<TrophyManager>().GetSquadData().First(step => step.RewardType == TypeRewardTrophy.unlockingSpectre);
        // Moves the trophies on to the first step that unlocks this robot, so that the new level
        // has a robot to present when it is claimed.
        Controller<PathToFameModelController>().SetTrophies(spectre.TrophyCount);
        HashSet<PopupType> others = [];
        for (; Top is not { Type: PopupType.ProfileIncreasePopup, IsHidden: false }; Play(Move))
        {
            PlayUntil(() => Top is { IsHidden: false });
            // Add returns false for a type that was closed before, so a popup still on its way out
            // is not pressed a second time.
            if (Top!.Type != PopupType.ProfileIncreasePopup && others.Add(Top.Type)) Close(Top, byKey: false);
        }
        // The calendar is due too but does not appear, because a visit brings one gift and here it
        // is that of the seven days. The expected types stand in the order of the enum, as Order
        // sorts by value.
        Assert.Equal([PopupType.ContinueGamePopup, PopupType.SevenDaysDailyPopup], others.Order());

        Press("ProfileIncreasePopup/Claim");
        Play(1.5f);
        Press("Claim");
        PlayUntil(() => Application.CurrentGameState == GameState.Lobby);
        Play(Entry);

        Assert.Empty(CloseAll(pace: 0, byKey: false, reads: true));
    }

    [Theory]
    [InlineData(Key.MouseLeft)]
    [InlineData(Key.Enter)]
    public void An_offer_comes_neither_between_a_press_and_its_page_nor_over_that_page(Key key)
    {
        // In frames. The press begins 1 to 7 frames before the moment of the offer, so that this
        // moment falls while the key is held, at its release or just after it.
        const int Held = 5;
        Prepare(Extra.NoAdsChainAndTreasure);
        int frames = LaunchAndWait(() => Top is not null);
        for (int early = 1; early <= Held + 2; early++)
        {
            int left = frames - early;
            // The condition is asked before each step, so exactly this many frames pass. With 40
            // frames measured and early at 3, the press begins after 37.
            LaunchAndWait(() => left-- == 0);
            Hands.State.Pointer = Objects.All<Button>().Find(button => button.Object.Name == "Play")!.TouchPoint;
            Hands.Hold(key);
            Step(Held);
            Hands.Release(key);
            Play(2);
            Assert.Equal(PopupType.LandsPopup, Top?.Type);

            Hands.Tap(Key.Escape);
            Play(1);
            // The offer was put off and not lost: it comes once the page has closed.
            Assert.Equal(PopupType.NoAdsOfferPopup, Top?.Type);
        }

        int LaunchAndWait(Func<bool> isOver)
        {
            Launch(Due.Nothing, Extra.NoAdsChainAndTreasure);
            int count = 0;
            for (; !isOver(); count++) Step();
            return count;
        }
    }

    /// <summary>
    /// Names what comes over all returns together, not in one visit.
    /// </summary>
    static IEnumerable<PopupType> Expected(Due due, Extra extra)
    {
        if (due.HasFlag(Due.Calendar)) yield return PopupType.RewardMonthPopup;
        if (due.HasFlag(Due.Level)) yield return PopupType.ProfileIncreasePopup;
        if (due.HasFlag(Due.Battle)) yield return PopupType.ContinueGamePopup;
        PopupType[] others = extra switch
        {
            Extra.WaitingGift or Extra.GiftOfANewDay => [PopupType.SevenDaysDailyPopup],
            Extra.EndOfTheWeek => [PopupType.GiftPopup],
            Extra.BeginnerPack => [PopupType.FullscreenSpecialOfferPopup],
            Extra.NoAdsChainAndTreasure => [PopupType.NoAdsOfferPopup, PopupType.ChainOfferPopup, PopupType.TreasureGemsOfferPopup],
            _ => [],
        };
        foreach (var other in others) yield return other;
    }

    /// <summary>Wins the lands that it takes, and keeps the save of a real battle for the launches that need one.</summary>
    void Prepare(Extra extra)
    {
        EnterBattle(FirstLand);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        RestartGame();
        // The strings are taken after the restart, from the record that the interrupted battle has
        // left. RestoreBattle writes them back as they are.
        battle = (CurrentRun.Record.LevelDataJson, CurrentRun.Record.RobotSaveDataJson);

        // Relies on the order of the values in Extra: Nothing takes one land, those up to
        // EndOfTheWeek two, and the offers three.
        new SampleStage(WallClock).WinLands(extra switch { Extra.Nothing => 1, <= Extra.EndOfTheWeek => 2, _ => 3 });
        // Holds for the offers too, so that the gift of the first day does not come in their
        // place.
        if (extra >= Extra.GiftOfANewDay) Manager<SevenDaysManager>().SetDayUnlockRewardCollected(1);
        if (extra == Extra.EndOfTheWeek)
            for (int day = 1; day <= SevenDaysConfig.DayCount; day++) Manager<SevenDaysManager>().SetDayUnlockRewardCollected(day);
        if (extra == Extra.NoAdsChainAndTreasure)
            foreach (var pack in Manager<OffersManager>().GetShopOffers()) Controller<ShopModelController>().PurchaseOffer(pack.Id);
        OpensCalendar = OpensDayGifts = true;
    }

    void Launch(Due due, Extra extra)
    {
        var calendar = Controller<MonthRewardsModelController>();
        // Received a day ago means that the next reward is due; received now means that none is.
        calendar.GetData().LastReceivedRewardTime = Clock.Utc.AddDays(due.HasFlag(Due.Calendar) ? -1 : 0);
        calendar.MarkAsDirty();
        var road = Controller<PathToFameModelController>();
        int chest = Manager<TrophyManager>().GetSquadData().Index().First(step => step.Item.RewardType == TypeRewardTrophy.BronzeChest).Index;
        road.SetTrophies(Manager<TrophyManager>().GetSquadData()[chest].TrophyCount);
        // Collects the steps up to the chest and then reopens the chest alone if a level is due,
        // so that one reward waits and no earlier one.
        for (int step = 0; step <= chest; step++) road.CollectPathToFameElement(step);
        road.GetPathToFameElements()[chest].IsCollected = !due.HasFlag(Due.Level);
        road.MarkAsDirty();
        Controller<AdModelController>().SetLastShownIslandIndex(0);
        // Closing the question in an earlier launch has given the battle up, so it must be put
        // back each time it is needed.
        if (due.HasFlag(Due.Battle)) RestoreBattle();
        else CurrentRun.Controller.ClearLevelData();

        // The next day then opens by the clock, or the week ends, some time within the lobby's first second.
        if (extra is Extra.GiftOfANewDay or Extra.EndOfTheWeek)
        {
            var week = Controller<SevenDaysModelController>();
            int day = extra == Extra.GiftOfANewDay ? 1 : SevenDaysConfig.DayCount;
            var status = week.GetStatusData();
            (status.LastUnlockedDay, status.IsActive, status.IsAllDaysCompleted) = (day, true, false);
            // Midnight one day back places the clock in the second day while day 1 is the last
            // unlocked. Midnight DayCount days back places it just behind the last day.
            week.StartTime = Clock.Utc.Date.AddDays(-day);

            // It pays for a task that was finished and not collected.
            week.GetSaveData()[0] = week.GetSaveData()[0] with { IsCollected = false };
            week.MarkAsDirty();
        }

        // Comes after all the settings above, since the restarted lobby decides from them what to
        // open.
        ForgetVisit();
        RestartGame();
    }

    void RestoreBattle()
    {
        CurrentRun.Record.LevelDataJson = battle.Level;
        CurrentRun.Record.RobotSaveDataJson = battle.Robot;
        CurrentRun.Controller.MarkAsDirty();
    }

    /// <summary>Comes back from battles until they bring nothing new.</summary>
    List<PopupType> CloseAtEachReturn(float pace, bool byKey, bool reads)
    {
        List<PopupType> closed = [];
        while (true)
        {
            var pages = CloseAll(pace, byKey, reads);
            // The battle and the level may join in, but of the gifts and offers a visit brings one
            // at most.
            Assert.InRange(pages.Except([PopupType.ContinueGamePopup, PopupType.ProfileIncreasePopup]).Count(), 0, 1);

            // Only a gift of the seven days, which no button leads to, asks again to be taken.
            if (pages.All(page => page == PopupType.SevenDaysDailyPopup && closed.Contains(page))) return closed;
            // A visit without popups ends the loop above as well, since All holds for an empty
            // list. A seven days gift is added at its first coming; when it comes alone again the
            // loop ends before adding it twice.
            closed.AddRange(pages);
            ReturnToLobby();
        }
    }

    /// <returns>The popups in the order in which they went.</returns>
    List<PopupType> CloseAll(float pace, bool byKey, bool reads)
    {
        List<PopupType> closed = [];
        for (float quiet = 0; quiet < Entry; quiet += Frame)
        {
            Step(1, Frame);
            if (Top is not { IsHidden: false }) continue;
            // Another popup may come on top while the player looks, so the one to close is chosen
            // only after the pause.
            Play(pace, Frame);
            PlayUntil(() => Top is { IsHidden: false });

            var popup = Top!;
            if (reads) Assert.Empty(Inspection.Faults(popup));
            // Those that lie open beneath are noted before the press, to prove that it closes one
            // popup and not the whole pile.
            var others = Objects.All<GUIPopup>().FindAll(other => other != popup && !other.IsHidden);
            Close(popup, byKey);

            // One that comes in that very moment takes the press, and must lie on top now.
            if (!popup.IsHidden) Assert.NotSame(popup, Top);
            else closed.Add(popup.Type);
            Assert.All(others, other => Assert.False(other.IsHidden, $"{other.Type} went together with {popup.Type}."));
            Play(Move, Frame);
            // The wait begins again after each popup, because closing one may let the next in.
            quiet = 0;
        }
        Assert.Null(Top);
        return closed;
    }

    void Close(GUIPopup popup, bool byKey)
    {
        // The question has no plain way out that settles it: Escape would leave the battle loaded,
        // so it is answered with no, by key or not.
        if (popup is ContinueGamePopup) Press("ContinueGamePopup/no");
        else if (byKey)
        {
            // A key pressed before the popup listens would not reach it, so the press waits for
            // its focus scope.
            PlayUntil(() => Intent.Hears(popup.Require<FocusScope>()));
            Hands.Tap(Key.Escape);
        }
        else Press((popup.CloseButton ?? popup.BackButton)!);
    }
}
