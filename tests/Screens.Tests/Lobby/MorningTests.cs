namespace Screens.Tests;

/// <summary>How much stands between a player who comes back and his garage, and between a victory and the next fight.</summary>
public class MorningTests() : BattleTest(enter: false, keepsFirstGift: true)
{
    /// <summary>Seconds after which the lobby opens nothing more by itself.</summary>
    const float Quiet = 2.5f;

    /// <summary>At one return: a page of gifts, what was in it, and a new level.</summary>
    const int MostPresses = 3;

    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;

    [Fact]
    public void Every_page_of_the_morning_has_something_to_take_and_a_second_start_has_none()
    {
        OpensCalendar = OpensDayGifts = true;
        var stage = new SampleStage(WallClock);
        GreetAtEachReturn();
        for (int day = 2; day <= 12; day++)
        {
            stage.WinLands(Math.Min(day, 9));
            stage.Give(trophies: 20);
            RestartGame(() => WallClock.Advance(TimeSpan.FromDays(1)));
            Assert.All(GreetAtEachReturn(), pages => Assert.True(pages.Count <= MostPresses, $"Day {day}: {string.Join(", ", pages)}"));

            RestartGame();
            Assert.Empty(Greet());
        }
    }

    [Fact]
    public void A_stronger_fight_is_four_presses_from_a_victory()
    {
        new SampleStage(WallClock).WinLands(5).Give(coins: 50_000);

        // The next levels bring coins and gems.
        RiseTo(12);

        // The day's offers have been read.
        ReturnToLobby();
        GreetAtEachReturn();
        var lands = Manager<LandsManager>().All;
        EnterBattle(lands[5].LocationId);
        Spawns.CurrentStageIndex = Spawns.GetWaves().Count - 1;
        Outcome.TriggerWin();
        PlayUntil(() => IsInLobby, mostSeconds: 20);
        Play(4);
        PressContinue();

        var pages = Greet();
        int presses = pages.Count, level = Controller<RobotsModelController>().GetGlobalLevel();
        foreach (string button in new[] { "tab.robots", "LevelUp", "tab.lands", $"{lands[6].LocationId}/Fight" })
        {
            Press(button);
            presses++;
            Play(3);
        }
        PlayUntil(() => IsInBattle);
        Assert.True(presses <= 4, $"It takes {presses} presses, with {string.Join(", ", pages)}.");
        Assert.Equal(level + 1, Controller<RobotsModelController>().GetGlobalLevel());
    }

    /// <summary>Comes back from battles until nothing greets him.</summary>
    List<List<PopupType>> GreetAtEachReturn()
    {
        List<List<PopupType>> visits = [];
        while (Greet() is [_, ..] pages)
        {
            visits.Add(pages);
            ReturnToLobby();
        }
        return visits;
    }

    /// <returns>The pages, one for each press.</returns>
    List<PopupType> Greet()
    {
        List<PopupType> pressed = [];
        for (float quiet = 0; quiet < Quiet; quiet += 0.1f)
        {
            Play(0.1f);
            if (Application.CurrentGameState == GameState.Chest)
            {
                Play(2);
                Press("Claim");
                PlayUntil(() => Application.CurrentGameState == GameState.Lobby);
            }
            if (Top is not { IsHidden: false } popup) continue;
            Play(0.3f);
            if (Top != popup || popup.IsHidden) continue;
            if (ButtonOf(popup) is not { } button) continue;
            Press(button);
            pressed.Add(popup.Type);
            Play(0.3f);
            quiet = 0;
        }
        Assert.Null(Top);
        return pressed;
    }

    /// <summary>What he takes; offers that lead further he closes. None while a page that is done goes by itself.</summary>
    static Button? ButtonOf(GUIPopup popup)
    {
        switch (popup)
        {
            case RewardMonthPopup calendar:
                return calendar.AllInChildren<Button>().FirstOrDefault(button => button.Object.Name == PriceButton.TakeTerm);
            case SevenDaysDailyPopup gifts:
                return gifts.RewardViews.Find(gift => gift.Button.Interactable)?.Button;
            case ProfileIncreasePopup { IsNote: true }:
                return null;
            case ProfileIncreasePopup:
                Assert.NotEmpty(Manager<TrophyManager>().GetWaitingSteps());
                return popup.BackButton;
            case FullscreenSpecialOfferPopup:
                return popup.InChildren<SpecialOffer>()!.BuyButton.Button;
            case GiftPopup or SingleCardsPopup:
                return popup.BackButton;
            case ChainOfferPopup:
                Assert.NotEmpty(RobotChains.GetActiveRobots());
                return popup.CloseButton;
            case TreasureGemsOfferPopup or NoAdsOfferPopup:
                return popup.CloseButton ?? popup.BackButton;
            default:
                Assert.Fail($"{popup.Type} opens by itself.");
                return null;
        }
    }
}
