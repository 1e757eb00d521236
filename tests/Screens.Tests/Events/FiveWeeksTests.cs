/*
 * Simulates a player over 35 days: each visit restarts the game at a new time, then clears popups
 * and walks the lobby's buttons until nothing is left to take. Each kind of popup has its own
 * TakeFrom, which finds one thing that is ready, works out the prize from the shown tile or the
 * game's data, and passes it to Claim. Claim enters it in the reward book before pressing, and the
 * book is then checked against what the player owns. Some claims are interrupted by a restart or a
 * kill, to show that rewards are neither lost nor doubled. Battles are won by command, and their
 * loot is outside the book, which starts again from the holdings after each.
 */
using static Game.RobotNameType;

namespace Screens.Tests;

/// <summary>A player who comes back for five weeks and takes all that he is shown, at the real controls. The test wins his battles.</summary>
public class FiveWeeksTests() : BattleTest(enter: false, keepsFirstGift: true)
{
    const int Days = 35, DayOfTheWrongClock = 16, MostStepsADay = 300;

    /// <summary>The game is closed in the middle of the second claim of each kind, and of every so many after it.</summary>
    const int ClaimsBetweenBreaks = 8;

    /// <summary>Long frames, since five weeks are many seconds.</summary>
    const float Frame = 0.1f;

    static readonly int[] MissedDays = [4, 11, 12, 20, 27];

    /// <summary>The missions come last, since what the others give counts towards them.</summary>
    static readonly string[] Round = ["lobby.calendar", "lobby.sevenDays", "lobby.patrol", "Profile", "lobby.pass", "lobby.missions"];

    /// <summary>
    /// Keeps the first way in which each robot was seen unlocked; later sightings do not replace
    /// it.
    /// </summary>
    readonly Dictionary<RobotNameType, string> wonBy = [];
    readonly Dictionary<string, int> claimsByKind = [];
    /// <summary>
    /// Robots whose first claim has already been interrupted. A robot offered again after a kill is
    /// thus claimed in peace.
    /// </summary>
    readonly HashSet<RobotNameType> robotsTried = [];
    RewardBook book = null!;
    /// <summary>
    /// Lobby buttons still to be pressed in this round. Each is taken off once, and a restart of
    /// the game fills the queue again.
    /// </summary>
    Queue<string> errands = [];
    int day, breaks, draws;

    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;
    static VehicleManager Garage => Manager<VehicleManager>();
    static IReadOnlyList<TrophyElement> Steps => Manager<TrophyManager>().GetSquadData();

    [Fact]
    public void Every_reward_shown_comes_exactly_once_and_every_robot_is_won_as_its_tile_says()
    {
        OpensCalendar = true;
        book = new();
        PassGuides();
        NoteNewRobots("start");
        var start = WallClock.GetUtcNow();
        for (day = 1; day <= Days; day++)
        {
            // On a missed day the loop moves on without a visit, so the next one finds the clock
            // two or more days later.
            if (MissedDays.Contains(day)) continue;
            Visit(start.AddDays(day - 1));
            // Two battles on the first day, then one a day until Spider is won.
            for (int battle = 0; battle < (day == 1 ? 2 : 1) && !wonBy.ContainsKey(Spider); battle++) WinNewestLand();
            if (day % 7 == 0 && wonBy.ContainsKey(Spectre)) DrawLots();
            if (day != DayOfTheWrongClock) continue;

            string last = book.Last;
            // On day 16 the clock stands at the start plus 15 days, and here it goes back to the
            // start plus 12. This visit must book nothing new.
            Visit(start.AddDays(day - 4));
            Assert.Equal(last, book.Last);
        }

        int level = Manager<TrophyManager>().GetStanding().Level;
        // 35 days less 5 missed ones leave 30 calendar gifts, so the calendar runs past its 28
        // days into a second month. The week of gifts ends at 7.
        Assert.Equal((Days - MissedDays.Length, 7), (book.CountOf("calendar"), book.CountOf("gift")));
        Assert.Equal((level, 0), (book.CountOf("pass"), Manager<TrophyManager>().GetWaitingSteps().Count));
        // Makes sure that each of these kinds was claimed at least once, since a kind that never
        // came up would otherwise pass unnoticed.
        Assert.DoesNotContain(["task", "milestone", "mission", "patrol", "level", "road", "lottery"], kind => book.CountOf(kind) == 0);
        Assert.Equal(new Dictionary<RobotNameType, string>
        {
            [Rocky] = "start",
            [Miner] = $"land {Garage.GetUnlockingLandIndex(Miner) + 1}",
            [Dred] = $"land {Garage.GetUnlockingLandIndex(Dred) + 1}",
            [Alfa] = "gift 7",
            [Spectre] = "trophies",
            [Spider] = "trophies",
            [Jackie] = "calendar 28",
        }, wonBy);
    }

    void Visit(DateTimeOffset time)
    {
        // The time is changed within the restart, so the game wakes up on the new day and does not
        // see the clock jump while it runs.
        RestartGame(() => WallClock.AdjustTime(time));
        GoRound();
    }

    /// <summary>Deals with whatever lies on top, and walks the lobby's buttons when nothing does.</summary>
    void GoRound()
    {
        BeginRound();
        // One action for each step: take something from the top popup, close it if it has nothing,
        // or press the next button. A hidden popup just gets more time. A button that is not shown
        // now is dropped from the queue.
        for (int step = 0; Top is not null || errands.Count > 0; step++)
        {
            Assert.True(step < MostStepsADay, $"Day {day} does not end; on top is {Top?.Type}.");
            if (Top is { IsHidden: false } popup && !TakeSomething(popup)) Hands.Tap(Key.Escape);
            else if (Top is null && errands.TryDequeue(out string? button) && IsShown(button)) Press(button);
            Wait(0.4f);
        }
        book.Check();

        static bool IsShown(string button) => button switch
        {
            "lobby.sevenDays" => Objects.First<LobbyScreen>()!.SevenDaysButton.Active,
            "lobby.missions" => FeatureTutorialType.Missions.IsOpen(),
            _ => true,
        };
    }

    void BeginRound()
    {
        // The wait lets popups that open by themselves come up before the first errand.
        errands = new(Round);
        Wait(1.6f);
    }

    /// <summary>
    /// True means that something was done and the popup should be looked at again; false lets the
    /// caller close it with Escape. Popups of other types are simply closed.
    /// </summary>
    bool TakeSomething(GUIPopup popup) => popup switch
    {
        RewardMonthPopup calendar => TakeFrom(calendar),
        SevenDaysDailyPopup gifts => TakeFrom(gifts),
        SevenDaysMainPopup week => TakeFrom(week),
        MissionsPopup missions => TakeFrom(missions),
        AutoModePopup patrol => TakeFrom(patrol),
        ProfileIncreasePopup level => TakeFrom(level),
        TrophyPopup road => TakeFrom(road),
        IslandPassPopup pass => TakeFrom(pass),
        _ => false,
    };

    bool TakeFrom(RewardMonthPopup calendar)
    {
        var today = calendar.AllInChildren<CalendarDay>().FirstOrDefault(cell => cell.Button.Interactable);
        if (today is null) return false;
        var (type, amount) = Manager<MonthRewardManager>().GetDayReward(today.Index);
        if (type == EarnedReward.Coins) amount = 3 * Manager<CoinUnitManager>().GetCoinUnit(3 * today.Index + 1);
        // The robot's tile has no amount to compare, so its prize is written out as 10 cards and
        // the check of the label is left out.
        var prize = today.Jackie.Active ? new Prize.Robot(Jackie, 10) : Prizes.Of(type, amount);
        if (prize is not Prize.Robot) AssertShows(today.Text, prize);
        var take = calendar.AllInChildren<Button>().First(button => button.Object.Name == PriceButton.TakeTerm);
        // Numbers go on across months by whole division: with 27 gifts booked the cell of index 27
        // is "calendar 28", and with 28 booked the cell of index 0 is "calendar 29".
        return Claim($"calendar {book.CountOf("calendar") / 28 * 28 + today.Index + 1}", take, prize);
    }

    bool TakeFrom(SevenDaysDailyPopup gifts)
    {
        if (gifts.RewardViews.Find(cell => cell.Button.Interactable) is not { } waiting) return false;
        // Cells count from 0 and days from 1, hence the one added. When the cell shows no amount,
        // the gift is the robot Alfa.
        var gift = Manager<SevenDaysManager>().GetDayUnlockReward(waiting.Index + 1);
        var prize = Prizes.Of(gift.RewardType, gift.RewardAmount);
        if (waiting.Text.Object.ActiveInScene) AssertShows(waiting.Text, prize);
        else prize = new Prize.Robot(Alfa, 0);
        return Claim($"gift {gift.DayNumber}", waiting.Button, prize);
    }

    bool TakeFrom(SevenDaysMainPopup week)
    {
        // Tasks go before milestones, and then comes a tab whose indicator is lit. Opening that
        // tab counts as a step, so its tasks are taken on the next pass.
        if (week.AllInChildren<UISevenDaysTaskElement>().FirstOrDefault(row => row.Row.State == ClaimState.Ready) is { } task)
            return Claim($"task {task.GetCurrentTaskData().TaskId}", task.Row.ClaimButton, task.Row.Tile.Prize);
        if (week.Track.Stops.FirstOrDefault(stop => stop.Claim.State == ClaimState.Ready) is { } milestone)
            return Claim($"milestone {milestone.PointsText.Text}", milestone.Claim.Button, milestone.Claim.Tile.Prize);
        if (week.NavigationPanel.DayButtons.Find(tab => tab.Indicator.Object.Active) is not { } waiting) return false;
        Press(waiting.Require<Button>());
        return true;
    }

    bool TakeFrom(MissionsPopup missions)
    {
        var period = missions.ActiveType;
        if (missions.AllInChildren<UIMissionElement>().FirstOrDefault(row => row.Row.State == ClaimState.Ready) is { } done)
        {
            // It pays only points.
            Press(done.Row.ClaimButton);
            return true;
        }
        // Pressing the first ready stop pays out all the stops reached, so their prizes are booked
        // together under one name. The period's start in the name keeps one day or week apart from
        // another.
        var reached = missions.Track.Stops.Where(stop => stop.Claim.State == ClaimState.Ready).ToList();
        if (reached is [var first, ..])
            return Claim($"missions of the {period} {period.GetStartTime():d} at {first.PointsText.Text}", first.Claim.Button,
                [.. reached.Select(stop => stop.Claim.Tile.Prize)]);
        // The other period is looked through first. Once the week too has nothing ready, the popup
        // may close.
        if (period == UpdateMissionType.Week) return false;
        Press("missions.week");
        return true;
    }

    bool TakeFrom(AutoModePopup patrol)
    {
        var finds = patrol.AllInChildren<PrizeTile>().Select(tile => tile.Prize);
        // The prizes are read only if the collect button is active, because the query is lazy and
        // the condition stops early. The time makes each patrol's name different.
        return patrol.CollectButton.Active && Claim($"patrol {Clock.Utc}", patrol.CollectButton.InChildren<Button>()!, [.. finds]);
    }

    bool TakeFrom(ProfileIncreasePopup level)
    {
        // Money comes without a press.
        if (level.IsNote)
        {
            // Booked before the wait, since the money arrives while the note is up; the check
            // follows when the note has gone.
            book.Book($"level {level.DisplayedSteps[0]}", [.. level.DisplayedSteps.Select(PrizeOf)]);
            PlayUntil(() => level.IsDestroyed);
            book.Check();
            return true;
        }

        // Every other day he clicks beside it, which leaves the rewards for the road.
        if (day % 2 == 0)
        {
            ClickAt(Screen.Size * new Vector2(0.1f, 0.9f));
            return true;
        }
        // One press claims all the waiting steps, so the popup must show as many tiles as there
        // are steps.
        var steps = Manager<TrophyManager>().GetWaitingSteps();
        Assert.Equal(steps.Count, level.AllInChildren<UITrophyElementIncrease>().Count);
        return Claim($"level {steps[0]}", level.BackButton!, [.. steps.Select(PrizeOf)]);
    }

    bool TakeFrom(TrophyPopup road)
    {
        Wait(0.5f);
        if (road.Rows.FirstOrDefault(row => row.State == ClaimState.Ready) is not { } ready) return false;
        AssertShows(ready.AmountCount, PrizeOf(ready.Index));
        // Takes one row for each pass; the next ready row is found when the popup is looked at
        // again.
        return Claim($"road {ready.Index}", ready.Button, PrizeOf(ready.Index));
    }

    bool TakeFrom(IslandPassPopup pass)
    {
        Wait(0.4f);
        // The first cell of a row is the free one. The row's position serves as the index into the
        // pass entries, so both lists must have the same order.
        var cells = pass.AllInChildren<IslandPassElement>().Select(row => row.Cells[0]).ToList();
        int level = cells.FindIndex(cell => cell.State == PassElementState.Available);
        if (level < 0) return false;
        var reward = Manager<IslandPassManager>().GetPassEntries()[level].FreeReward;
        var prize = Prizes.Of(reward.Type, reward.Amount);
        AssertShows(cells[level].Claim.Tile.Amount, prize);
        return Claim($"pass {level}", cells[level].Claim.Button, prize);
    }

    void DrawLots()
    {
        var lottery = Manager<LotteryManager>();
        Press("lobby.lottery");
        Wait(0.6f);
        // Board and price are read before the draw, because the draw changes a slot. The changed
        // slot is then the one entry that was not there before, and it tells the prize.
        var (board, price) = (lottery.GetSlots(), lottery.GetCurrentDrawPrice());
        Press("Draw");
        var slot = lottery.GetSlots().Except(board).Single().Slot;
        var prize = Prizes.Of(slot.Type, LotteryManager.GetAmount(slot));
        // The price is booked as negative gems beside the prize, so the book expects both changes
        // at once.
        book.Book($"lottery {day}", [new Prize.Gems(-price), prize]);
        // The first draw and every second one after it are cut off by a restart, so the prize has
        // to survive without its animation. The others play to the end.
        if (draws++ % 2 == 0) RestartGame();
        else Wait(7);
        LeaveChestScreen();
        GoRound();
    }

    void WinNewestLand()
    {
        // The count of lands is also the number of the newest, so its place in the list is one
        // less.
        int land = Controller<LandsModelController>().LandsCount;
        Press("Play");
        Wait(3);
        Press($"{Manager<LandsManager>().All[land - 1].LocationId}/Fight");
        PlayUntil(() => IsInBattle);
        // Jumping to the last wave lets the win end the whole land and not a single stage.
        Spawns.CurrentStageIndex = Spawns.GetWaves().Count - 1;
        Outcome.TriggerWin();
        PlayUntil(() => IsInLobby || Objects.First<BoosterChoicePopup>() is not null, mostSeconds: 20);
        if (!IsInLobby) DeclineBoosters();
        PlayUntil(() => IsInLobby, mostSeconds: 20);
        Wait(4);
        PressContinue();
        // Robots are noted first, under this land's name. Then the book takes the present holdings
        // as its new start, since the battle's loot was not booked.
        NoteNewRobots($"land {land}");
        book.StartFromHoldings();
        GoRound();
    }

    void DeclineBoosters()
    {
        Wait(2);
        Press("BoosterChoicePopup/Close");
    }

    /// <returns>Always true: something was taken.</returns>
    bool Claim(string name, Button button, params Prize?[] shown)
    {
        string kind = name.Split(' ')[0];
        claimsByKind[kind] = claimsByKind.GetValueOrDefault(kind) + 1;

        // The first try at each robot is cut short too.
        bool isCutShort = claimsByKind[kind] % ClaimsBetweenBreaks == 2;
        // This form of "or" evaluates its right side even if the claim is to be cut short anyway,
        // so the robot is entered in the set in either case.
        isCutShort |= shown.OfType<Prize.Robot>().Any(robot => robotsTried.Add(robot.Name));
        if (isCutShort) LetItSave();

        // The entry is made before the press, because the game may be closed right after it and
        // the reward must already be expected.
        book.Book(name, shown);
        Press(button);
        if (isCutShort) CloseTheGame();
        else LeaveChestScreen();
        if (Top is SingleCardsPopup || shown.Any(prize => prize is Prize.Cards)) Wait(2);
        book.Check();
        // Trophy rewards can be taken from the level popup or from the road, so both count as one
        // way of winning a robot.
        NoteNewRobots(kind is "level" or "road" ? "trophies" : name);
        return true;
    }

    /// <summary>By turns he quits at once, or the process dies at once, or it dies after half a second.</summary>
    void CloseTheGame()
    {
        int way = breaks++ % 3;
        if (way == 0) RestartGame();
        else
        {
            if (way == 2) Play(0.5f);
            KillAndStartAgain();
            // After a kill the last claim may be missing, and the book is told to accept that. A
            // plain restart gets no such allowance.
            book.AllowForKill();
        }
        // The new start is in the lobby with no errands done, so the round begins again from its
        // first button.
        BeginRound();
    }

    void LeaveChestScreen()
    {
        // Does nothing unless a chest is being opened, so callers need not know whether the prize
        // was one.
        if (Application.CurrentGameState != GameState.Chest) return;
        Wait(1.5f);
        Press("Claim");
        Wait(4);
    }

    void NoteNewRobots(string way)
    {
        foreach (var robot in Enum.GetValues<RobotNameType>().Where(robot => robot != None && Garage.IsRobotUnlocked(robot)))
            wonBy.TryAdd(robot, way);
    }

    // A kill may cost the last minute, and here it is to cost the one claim at most.
    static void LetItSave()
    {
        PlayerProfile.SaveSoon();
        // The save is only requested above, and these frames give it time to be written before the
        // claim.
        Step(15);
    }

    static Prize? PrizeOf(int step) => Prizes.Of(Steps[step].RewardType, Steps[step].RewardCount);

    static void AssertShows(Label amount, Prize? prize) =>
        Assert.EndsWith(CountConverter.ToText(prize!.Amount), amount.Text, StringComparison.Ordinal);

    static void Wait(float seconds) => Play(seconds, Frame);
}
