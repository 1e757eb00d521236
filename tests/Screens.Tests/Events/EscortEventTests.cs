/*
 * Follows an escort mission from the lobby through its battle to the stars and payments of the
 * result, and checks the attempts that missions cost. Most tests let EscortStory.Fight stand for
 * the battle and switch the application's state by hand; one walks the whole road with real
 * buttons and loading. What is paid is measured as a difference in balances, and progress is read
 * from the escort's model controller. Restarts and kills in between show which of this is saved,
 * and that no star pays twice.
 */
namespace Screens.Tests;

public class EscortEventTests : GameTest
{
    const int Most = 3;

    public EscortEventTests()
    {
        // The sample stage comes first, with seven lands won, and then the lobby plays on that
        // progress.
        new SampleStage(WallClock).WinLands(7);
        Play(1.5f);
    }

    static EscortModeProgressionModelController Escort => Controller<EscortModeProgressionModelController>();
    /// <summary>
    /// Writes one character for each entry in the list, so two stars won read as "**" and not
    /// "**.": the third has no entry yet.
    /// </summary>
    static string WonStars => string.Concat(Escort.GetGoalsOf(0).CompletedGoals.Select(isWon => isWon ? '*' : '.'));
    static (long Coins, long Gems) Balances => (Till.Balance(Currency.Coins), Till.Balance(Currency.Gems));
    static List<EscortStageElement> Stages => [.. Objects.First<EscortEventPopup>()!.AllInChildren<EscortStageElement>()];
    static NewItemsIndicator LobbyBadge => LobbyMark("lobby.events");

    [Fact]
    public void Each_star_pays_once_stays_and_opens_the_next_mission()
    {
        // The run itself pays 140. Cargo at 0.6 wins two stars, worth 1000 coins and 15 gems; 0.8
        // adds the third for 1500 coins. Later runs win no new star and get just the pay of the
        // run.
        Assert.Equal((1140, 15), Finish(cargo: 0.6f));
        Assert.Equal((2, "**"), (Escort.DataCount, WonStars));
        Assert.Equal((1640, 0), Finish(cargo: 0.8f));
        Assert.Equal((140, 0), Finish(cargo: 1));
        Assert.Equal((170, 0), Finish(cargo: null));
        RestartGame();
        Assert.Equal((2, "***"), (Escort.DataCount, WonStars));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_the_game_around_the_result_loses_no_star_and_pays_none_twice(bool isSeen)
    {
        var before = Balances;
        EscortStory.Fight(mission: 0, cargo: 0.6f);
        if (isSeen) Application.CurrentGameState = GameState.Result;
        Play(0.5f);
        // The first restart has to pay whatever the closed game had not, and the second shows that
        // it is not paid again.
        RestartGame();
        Play(0.5f);
        RestartGame();
        Assert.Equal((before.Coins + 1140, before.Gems + 15), Balances);
        Assert.Equal((2, "**"), (Escort.DataCount, WonStars));
    }

    [Fact]
    public void The_result_lights_new_stars_one_by_one_and_adds_what_each_pays()
    {
        EscortStory.Fight(mission: 0, cargo: 0.6f);
        Application.CurrentGameState = GameState.Result;
        PlayUntil(() => Objects.First<ResultScreen>() is not null);
        var screen = Objects.First<ResultScreen>()!;
        List<string> seen = [];
        // Samples the screen every tenth of a second and notes a state only when it differs from
        // the last one, so the list is the order of changes. The first second and a half is
        // skipped, while the screen is still building up. Each star has to light before its pay is
        // added.
        for (float time = 0; time < 5; time += 0.1f)
        {
            Play(0.1f);
            string coins = Shown(EarnedReward.Coins), gems = Shown(EarnedReward.Gems);
            string stars = string.Concat(screen.GoalElements.Select(goal => goal.CollectedRoot.Active ? "*" : "."));
            string state = $"{stars} {coins} {gems}";
            if (time > 1.5f && seen.LastOrDefault() != state) seen.Add(state);
        }
        Assert.Equal(["... 140 -", "*.. 140 -", "*.. 1140 -", "**. 1140 0", "**. 1140 15"], seen);

        // A reward whose view is missing or inactive reads as "-", which tells it apart from one
        // shown with the amount 0.
        string Shown(EarnedReward type) =>
            screen.RewardsContainer.GetRewardViewOrNull(type) is { Object.Active: true } view ? view.Text.Text : "-";
    }

    [Fact]
    public void The_road_leads_from_the_events_through_a_mission_to_its_stars()
    {
        OpenMissions();
        // Two clicks in a row must start one mission. No attempt is gone right after them, and a
        // single one is gone when loading has ended.
        var play = Stages[0].PlayButton.Clicked;
        play.Raise();
        play.Raise();
        Assert.Equal(Most, Escort.RemainingAttempts);
        Assert.Null(AwaitLoading());
        Assert.Equal((Most - 1, true), (Escort.RemainingAttempts, CurrentRun.Controller.HasLoadedLevelData));

        var before = Balances;
        // The cargo is brought to 60 percent before the win, which is worth the first two stars:
        // 1000 coins and 15 gems.
        Objects.First<CargoHolder>()!.Cargo.Health.Current *= 0.6f;
        Objects.First<BattleOutcome>()!.TriggerWin();
        PlayUntil(() => Objects.First<ResultScreen>() is not null, mostSeconds: 60);
        Play(6);
        Assert.Equal(("**", Gain(before)), (WonStars, (1000, 15)));
        OpensDayGifts = false;
        Press("Skip");
        Play(2);
        OpenMissions();
        Assert.Equal("2/3", Objects.First<EscortEventAttemptsView>()!.AttemptsText.Text);
        Assert.True(Stages[1].PlayButton.IsReachable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whenever_the_game_closes_the_player_has_the_attempt_or_the_battle_that_it_was_spent_on(bool isKilled)
    {
        const int Before = 3, UntilSaved = 20;
        // A first departure measures how many frames it takes to arrive, so that the moments below
        // can be placed around that point.
        int arrival = Leave(() => !Application.IsLoading);
        List<string> fates = [];
        // Tries one frame after the start, halfway, and then each frame from 3 before the arrival
        // to 19 after it.
        foreach (int moment in new[] { 1, arrival / 2 }.Concat(Enumerable.Range(arrival - Before, Before + UntilSaved)))
        {
            // Each round begins from the same state: all attempts, no battle left over, and the
            // lobby.
            Escort.ReplenishAttempts(Most);
            CurrentRun.Controller.ClearLevelData();
            ReturnToLobby();
            int frames = 0;
            // The condition counts its own calls, so the game is stepped exactly as many frames as
            // the moment says.
            Leave(() => ++frames > moment);
            if (isKilled) KillAndStartAgain();
            else RestartGame();
            string fate = $"{Escort.RemainingAttempts} and {(InterruptedRun.CanContinue() ? "a battle" : "none")}";
            if (fates.LastOrDefault() != fate) fates.Add(fate);
        }
        // Equal neighbours were merged, so two entries mean one clean change. An attempt spent
        // without a battle, or a battle without its cost, would add another.
        Assert.Equal(["3 and none", "2 and a battle"], fates);

        // The departure is started without waiting for it, and the loop steps the frames itself to
        // be able to stop in the middle.
        static int Leave(Func<bool> until)
        {
            Departure.TryEscort(0).Forget();
            int frames = 0;
            for (; !until(); frames++) Step();
            return frames;
        }
    }

    [Fact]
    public void Attempts_come_back_while_the_popup_is_open_and_badges_tell_of_them()
    {
        for (int i = 0; i < Most; i++) Escort.UseAttempt();
        OpenMissions();
        // The rewards waiting in the pass are taken first, so that the badge speaks of attempts
        // alone.
        Press("pass.escort");
        Play(1);
        Press("TakeAll");
        Hands.Tap(Key.Escape);
        Play(1);
        var view = Objects.First<EscortEventAttemptsView>()!;
        Assert.Equal(("0/3", "08:00:00", false), (view.AttemptsText.Text, view.ReplenishTime.Label.Text, LobbyBadge.Object.Active));
        var dark = PlayFace();

        Press(Stages[0].PlayButton);
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);

        // An attempt returns every 8 hours. After 9 there is one, with 7 hours left to the next;
        // 15 more make 24, which brings back all three and hides the timer.
        WallClock.Advance(TimeSpan.FromHours(9));
        Play(1);
        Assert.Equal(("1/3", "07:00:00", true), (view.AttemptsText.Text, view.ReplenishTime.Label.Text, LobbyBadge.Object.Active));
        Assert.NotSame(dark, PlayFace());

        WallClock.Advance(TimeSpan.FromHours(15));
        Play(1);
        Assert.Equal(("3/3", false), (view.AttemptsText.Text, view.ReplenishTimeRoot.Active));

        static Sprite? PlayFace() => Stages[0].PlayButton.Object.Find("Face")!.Require<Image>().Sprite;
    }

    [Fact]
    public void The_card_of_the_escort_tells_its_attempts_from_its_first_frame()
    {
        Escort.UseAttempt();
        Press("lobby.events");
        HashSet<string> told = [];
        // Gathers the texts of each single frame, so a wrong one that flashes up briefly is caught
        // too.
        for (int frame = 0; frame < 60; frame++)
        {
            Step();
            told.UnionWith(Objects.All<EscortEventElement>().SelectMany(card => card.AllInChildren<Label>()).Select(label => label.Text));
        }
        Assert.Contains("2/3", told);
        Assert.DoesNotContain("All attempts ready", told);
    }

    [Fact]
    public void A_mission_shows_its_stars_and_what_is_still_to_win()
    {
        // The middle star is won, so its percentage is hidden. What is left is 1000 and 1500
        // coins, shown as +2500, and the 15 gems are gone because they belonged to that star. The
        // second mission is still locked and has no play button.
        Escort.GetGoalsOf(0).CompleteGoal(1);
        Escort.MarkAsDirty();
        OpenMissions();
        var (first, second) = (Stages[0], Stages[1]);
        // The star has won something that waits.
        Assert.Equal("pass.escort", FocusSearch.Start()?.Object.Name);
        Assert.Equal(["0%", "", "80%"], first.Goals.Select(goal => goal.PercentageValueRoot.Active ? goal.PercentageValueText.Text[1..] : ""));
        Assert.Equal(("+2500", false, true), (first.Coins.Text.Text, first.Gems.Object.Active, first.PlayButton.Object.Active));
        Assert.Equal(("+3200", "+20", false), (second.Coins.Text.Text, second.Gems.Text.Text, second.PlayButton.Object.Active));
    }

    void OpenMissions()
    {
        Press("lobby.events");
        Play(1);
        Press("escort.missions");
        Play(1);
    }

    static (long Coins, long Gems) Finish(float? cargo)
    {
        // The balances are read before the fight, and the visit to the result and back gives the
        // rewards time to arrive.
        var before = Balances;
        EscortStory.Fight(mission: 0, cargo);
        Application.CurrentGameState = GameState.Result;
        Play(1);
        Application.CurrentGameState = GameState.Lobby;
        Play(1);
        return Gain(before);
    }

    static (long Coins, long Gems) Gain((long Coins, long Gems) since) => (Balances.Coins - since.Coins, Balances.Gems - since.Gems);
}
