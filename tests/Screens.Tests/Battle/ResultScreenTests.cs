/*
 * Checks the page that follows a battle: what it pays and when, how it counts up, which buttons it
 * offers, and what remains after the window is closed. The constructor notes the balances, and
 * Gain is the difference from them at any later moment. Store lays down a result, and Open stores
 * one, switches to the result state and waits for the page. Totals, language and window size are
 * set before Open, so that the page is built with them. Pay that has come once reads 800 coins, 20
 * gems and 13 trophies, and doubled pay 1600, 40 and 26.
 */
namespace Screens.Tests;

public class ResultScreenTests : GameTest
{
    /// <summary>
    /// Long enough for the page to finish counting and show its buttons. After 1.5 seconds no coin
    /// has been counted yet, as the theory on the garage's counter shows.
    /// </summary>
    const float ShowSeconds = 4;

    readonly (long Coins, long Gems, long Trophies) before;

    public ResultScreenTests() => before = Balances;

    static (long Coins, long Gems, long Trophies) Balances => (Controller<CurrenciesModelController>().CoinsAmount,
        Controller<CurrenciesModelController>().GemsAmount, Controller<PathToFameModelController>().TrophyCount);

    static ResultScreen Result => Objects.First<ResultScreen>()!;

    (long, long, long) Gain => (Balances.Coins - before.Coins, Balances.Gems - before.Gems, Balances.Trophies - before.Trophies);

    [Fact]
    public void A_victory_is_paid_at_once_and_then_counted_into_the_counters()
    {
        var bestiary = Controller<BestiaryEnemyKillsModelController>();
        // Both tiers of spider and the cactus fall into the first count: 10 + 5 + 12 = 27. It
        // shows two faces, not three, since the tiers share a portrait. The sand snake is the
        // single kill in the fourth.
        bestiary.AddEnemyKills(new(default, ConcreteEnemyType.Spider), 10);
        bestiary.AddEnemyKills(new((TierType)1, ConcreteEnemyType.Spider), 5);
        bestiary.AddEnemyKills(new(default, ConcreteEnemyType.Cactus), 12);
        bestiary.AddEnemyKills(new(default, ConcreteEnemyType.SandSnake), 1);
        // Stands for a saved battle, which opening the page must clear away along with the last
        // kills.
        CurrentRun.Record.LevelDataJson = "{}";
        Open();
        var coins = Result.Counters.Find(counter => counter.Type == EarnedReward.Coins)!.Number;
        // The wallet is already paid while the counter still shows the old coins, so nothing
        // depends on the counting being watched to its end.
        Assert.Equal((800, 20, 13), Gain);
        Assert.Equal(before.Coins, coins.Value);
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
        Assert.Empty(Controller<LastMatchKillModelController>().GetLastMatchKills());

        Play(ShowSeconds);
        Assert.Equal(Balances.Coins, coins.Value);
        Assert.Equal("800", Result.RewardsContainer.GetRewardViewOrNull(EarnedReward.Coins)!.Text.Text);
        var kills = Result.AllInChildren<KillCountView>();
        Assert.Equal(["27", "0", "0", "1"], kills.Select(view => view.KillCountText.Text));
        Assert.Same(Assets.Load<Sprite>("portraits/sand-snake"), kills[3].Icon.Sprite);
        Assert.Equal(
            new[] { "spider", "cactus" }.Select(name => Assets.Load<Sprite>($"portraits/{name}")),
            kills[0].Faces.Where(face => face.Object.Active).Select(face => face.Sprite));
    }

    [Theory]
    [InlineData(1.5f, 0)]
    [InlineData(ShowSeconds, 800)]
    public void What_the_page_has_not_counted_yet_flies_into_the_garages_counter(float seconds, int counted)
    {
        // Leaving after 1.5 seconds, the garage's counter starts at the old amount and gains 800
        // there. After four seconds it starts with all of them. The wallet holds the full pay in
        // both cases.
        Open();
        Play(seconds);
        Press("Continue");
        PlayUntil(() => Objects.First<LobbyScreen>() is not null);
        var coins = Objects.First<LobbyScreen>()!.InChildren<WalletView>()!.Coins!;
        Assert.Equal(before.Coins + counted, coins.Value);
        Play(2);
        Assert.Equal((800, before.Coins + 800), (Gain.Item1, coins.Value));
    }

    [Fact]
    public void A_defeat_counts_only_those_who_live_there()
    {
        Open(GameExitType.LeaveLocation, "arctic");
        Play(0.5f);
        // Only running counts are compared, as a group that does not live in the arctic has none.
        var shown = Result.AllInChildren<KillCountView>().Where(view => view.IsRunning).Select(view => view.Icon.Sprite).ToList();
        var portraits = new[] { "icy-fiend-2", "ice-golem", "troll" }.Select(name => Assets.Load<Sprite>($"portraits/{name}"));

        // Nobody shoots there.
        Assert.Equal(portraits, shown);
    }

    [Fact]
    public void No_ads_taken_over_the_result_leave_no_video_and_put_the_double_reward_on_the_space_bar()
    {
        OpenWithDoubling();
        Press("ui.result.noAds");
        Play(1);
        Press("TakeThreeHours");
        Play(1);
        Assert.Equal((false, false, false), (GUIPopupManager.Instance!.HasAnyPopup, Result.SpecialOfferButton.Active, Result.AdsIcon.Active));
        // Without advertisements the space bar doubles the pay directly, and no video has to end
        // first.
        Hands.Tap(Key.Space);
        Play(ShowSeconds);
        Assert.Equal((1600, 40, 26), Gain);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    [InlineData(Key.PadSouth)]
    public void No_key_tapped_on_from_the_fight_starts_a_video_or_opens_an_offer(Key key)
    {
        // From the third battle on, the doubling and the special offer are on the page, so a stray
        // key would have something to hit.
        PlayerProgress.Totals.BattleCount = 3;
        Open();
        // Taps every 0.2 seconds, about twenty times at most. By then the key must have led to the
        // lobby without starting a video or opening a popup on the way.
        for (float waited = 0; waited < ShowSeconds && Application.CurrentGameState == GameState.Result; waited += 0.2f)
        {
            Hands.Tap(key);
            Play(0.2f);
            Assert.Equal((false, false), (AdErrand.IsRunning, GUIPopupManager.Instance!.HasAnyPopup));
        }
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }

    [Theory]
    [InlineData(0.3f, 0.6f)]
    [InlineData(0.3f, 1)]
    [InlineData(0.6f, 0.4f)]
    [InlineData(0.9f, 0.8f)]
    [InlineData(1.2f, 0.4f)]
    [InlineData(1.8f, 0.6f)]
    [InlineData(2.1f, 1)]
    public void The_space_bar_leads_to_the_garage_whenever_it_is_first_pressed_and_however_often(float first, float apart)
    {
        PlayerProgress.Totals.BattleCount = 3;
        Hands.Tap(Key.W);
        Open();
        // The first wait comes before the loop and the later ones after each tap, so the taps fall
        // at first, first + apart and so on. The limit on real time below ends a case in which the
        // page never gives way.
        for (Play(first); Application.CurrentGameState == GameState.Result; Play(apart))
        {
            Hands.Tap(Key.Space);
            Assert.Equal((false, false), (AdErrand.IsRunning, GUIPopupManager.Instance!.HasAnyPopup));
            Assert.True(Clock.RealNow < 60);
        }
    }

    [Fact]
    public void The_mouse_shows_a_hand_over_the_double_reward_as_soon_as_it_has_come()
    {
        PlayerProgress.Totals.BattleCount = 3;
        Open();
        // The button grows into place, so the test waits for its full size. The pointer is then
        // put on it once, and a single frame must be enough for the hand.
        PlayUntil(() => Result.MultiplyRewardButton.Transform.LocalScale.X == 1);
        PointAt(Result.MultiplyRewardButton.TouchPoint);
        Step();
        Assert.Equal(PointerShape.Hand, Touches.Shape);
    }

    [Theory]
    [InlineData("")]
    [InlineData("https://store.example/corvalt")]
    public void The_second_win_asks_for_a_rating_only_where_there_is_a_store(string storePage)
    {
        Application.ReviewController.StorePage = storePage;
        PlayerProgress.Totals.WinCount = 2;
        Open();
        Play(ShowSeconds);
        Assert.Equal(storePage != "", GUIManager.IsPopupOpen(PopupType.RateUsPopup));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_the_window_neither_loses_the_pay_nor_repeats_it(bool seen)
    {
        // An opened page has already paid, while a result that is only stored waits for the
        // restart. The first restart must pay what is outstanding, and the second must add
        // nothing.
        if (seen) Open();
        else Store();
        RestartGame();
        Play(0.5f);
        RestartGame();
        Assert.Equal((800, 20, 13), Gain);
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(2, false)]
    public void A_new_robot_is_announced_once_however_soon_the_window_is_closed(float seconds, bool again)
    {
        // Closed after 0.3 seconds, the page has not yet announced the robot, so the first restart
        // does. After two seconds it has. The second restart stays silent in both cases.
        Open(land: "graveyard");
        Play(seconds);
        foreach (bool announced in new[] { again, false })
        {
            RestartGame();
            Play(2);
            Assert.Equal(announced, Objects.All<PrizeTile>().Exists(tile => tile.Prize is Prize.Robot { Name: RobotNameType.Miner }));
        }
    }

    [Theory]
    [InlineData(GameExitType.Win, true)]
    [InlineData(GameExitType.LeaveLocation, false)]
    public void Only_a_victory_brings_the_robot_of_the_land(GameExitType exit, bool won)
    {
        Open(exit, "graveyard");
        Assert.Equal(won, Controller<RobotsModelController>().IsRobotUnlocked(RobotNameType.Miner));
        Assert.Equal((won, won, !won), (Result.NewRobot.Object.Active, Result.WinImage.Object.Active, Result.DefeatImage.Object.Active));
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void Doubling_is_offered_from_the_third_battle(int battles, bool offered)
    {
        PlayerProgress.Totals.BattleCount = battles;
        Open();
        Play(ShowSeconds);
        // One of the two buttons is within reach, never both: the big way on gives place to the
        // doubling.
        Assert.Equal((offered, !offered), (Result.MultiplyRewardButton.IsReachable, Result.BigContinueButton.IsReachable));
        Assert.Equal(offered, Result.SpecialOfferButton.Active);
    }

    [Fact]
    public void Without_advertisements_one_press_doubles_and_a_second_does_not()
    {
        Controller<AdModelController>().SetNoAds();
        OpenWithDoubling();
        Press("Double");
        // Calls the handler directly, so a second press reaches it even if the button has gone by
        // then. The pay must still be doubled only once.
        Result.OnGetAdRewardClicked();
        Play(ShowSeconds);
        Assert.Equal((1600, 40, 26), Gain);
        Press("Continue");
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_watched_advertisement_doubles_even_if_the_window_closes_right_after_it(bool closes)
    {
        OpenWithDoubling();
        bool watched = false;
        Controller<AdModelController>().OnAdViewed.Add(_ => watched = true);
        Press("Double");
        PlayUntil(() => watched, mostSeconds: 60);
        // The window closes as soon as the advertisement counts as viewed, so the doubling may not
        // wait for anything the page shows afterwards.
        if (closes) RestartGame();
        else Play(ShowSeconds);
        Assert.Equal((1600, 40, 26), Gain);
    }

    [Fact]
    public void Without_a_network_nothing_is_doubled_and_the_way_on_stays_open()
    {
        OpenWithDoubling();
        App.NetworkReachable = false;
        // With no network the request must leave the single pay as it is and keep the small button
        // working, or the player would be stuck on the page.
        Result.OnGetAdRewardClicked();
        Play(ShowSeconds);
        Assert.Equal((800, 20, 13), Gain);
        Assert.True(Result.SmallContinueButton.Reacts);
    }

    [Fact]
    public void Without_a_result_the_back_key_still_leads_to_the_lobby()
    {
        // Enters the state without storing a result, so there is nothing to pay, yet the page must
        // still offer a way out.
        Application.CurrentGameState = GameState.Result;
        Play(ShowSeconds);
        Assert.True(Result.BigContinueButton.IsReachable);
        Hands.Tap(Key.Escape);
        Assert.Equal((GameState.Lobby, (0, 0, 0)), (Application.CurrentGameState, Gain));
    }

    [Theory]
    [InlineData(540, 960, "English", GameExitType.Win, 1)]
    [InlineData(540, 1200, "Russian", GameExitType.LeaveLocation, 3)]
    [InlineData(1600, 900, "Russian", GameExitType.Win, 3)]
    public void Its_buttons_are_within_reach_in_any_window(int width, int height, string language, GameExitType exit, int battles)
    {
        Screen.Resize(width, height);
        Texts.SetLanguage(language);
        PlayerProgress.Totals.BattleCount = battles;
        Open(exit, "graveyard");
        Play(2.2f);
        using var picture = Picture(Colour.Hex(0x3E4878));
        picture.Keep($"result-{width}x{height}");
        Assert.All(Result.AllInChildren<Button>(), button => Assert.True(button.IsReachable, $"{button} is out of reach."));
    }

    /// <summary>
    /// The coins come in two entries, 300 and 500, so the page and the wallet must add them up to
    /// 800.
    /// </summary>
    static void Store(GameExitType exit = GameExitType.Win, string land = "forest") => Controller<MatchResultModelController>()
        .SetResultData(new()
        {
            LocationID = land,
            GameExitType = exit,
            Loot = [new(EarnedReward.Coins, 300), new(EarnedReward.Trophy, 13), new(EarnedReward.Gems, 20), new(EarnedReward.Coins, 500)],
        });

    static void Open(GameExitType exit = GameExitType.Win, string land = "forest")
    {
        Store(exit, land);
        Application.CurrentGameState = GameState.Result;
        PlayUntil(() => Objects.First<ResultScreen>() is not null);
        Step(2);
    }

    /// <summary>
    /// Three battles are the least at which doubling is offered. The page is played to its end, so
    /// the button can be pressed at once.
    /// </summary>
    static void OpenWithDoubling()
    {
        PlayerProgress.Totals.BattleCount = 3;
        Open();
        Play(ShowSeconds);
    }
}
