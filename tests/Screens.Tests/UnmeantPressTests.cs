using ActionKit;

namespace Screens.Tests;

/// <summary>Hands that are still busy with what was there before, on all pages that open by themselves.</summary>
public class UnmeantPressTests() : HudTest(enter: false)
{
    public enum Page { Fall, Break, Cards, Boosters, Result, Gift, Continue }

    static readonly Key[] keys = [Key.Space, Key.Enter, Key.Escape, Key.Q, Key.PadSouth, Key.PadEast, Key.MouseLeft];

    public static TheoryData<Page, Key> All =>
        [.. from page in Enum.GetValues<Page>() from key in keys select new TheoryDataRow<Page, Key>(page, key)];

    [Theory, MemberData(nameof(All))]
    public void What_is_tapped_on_from_before_gives_up_skips_buys_and_begins_nothing(Page page, Key key)
    {
        const int FramesApart = 15;
        int frame = 0;
        Hands.State.Pointer = Screen.Size / 2;
        Prepare(page);
        BeforeFrame += () => Hands.State[key] = frame++ % FramesApart < 4;

        Summon(page);
        PlayUntil(() => Waits(page), mostSeconds: 20);
        var before = Possessions();
        Play(1);
        Assert.Equal((true, false, before), (Waits(page), AdErrand.IsRunning, Possessions()));
    }

    static (long, long, int, bool) Possessions() => (Wallet.CoinsAmount, Wallet.GemsAmount,
        Controller<EnergyModelController>().EnergyCount, CurrentRun.Controller.HasLoadedLevelData);

    void Prepare(Page page)
    {
        if (page == Page.Gift) UnseenPrizes.Add([Prizes.Of(EarnedReward.Gems, 5)]);
        if (page is Page.Gift or Page.Boosters) return;
        if (page == Page.Result) (CurrentRun.Totals.BattleCount, CurrentRun.Totals.WinCount) = (5, 5);
        EnterBattle(FirstLand);
        Wallet.SetGems(100);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        Health.Current /= 2;
        Health.Invulnerable = page != Page.Fall;
        Robot.Require<LeveledCharacter>().XPMultiplier = page == Page.Cards ? 1 : 0;
    }

    void Summon(Page page)
    {
        var levels = LevelManager.Player?.Get<LeveledCharacter>();
        if (page == Page.Fall) Health.Kill();
        else if (page == Page.Cards) levels!.AddXP(levels.MaxExperiencePoints);
        else if (page == Page.Boosters) EnterBattle("graveyard", withBoosters: true);
        else if (page == Page.Result) Outcome.TriggerWin();
        else if (page == Page.Gift) ReturnToLobby();
        else if (page == Page.Continue) RestartGame();
        else PlayUntil(() =>
        {
            if (Spawns.CurrentStageIndex < 1) EndWave();
            return Waits(page);
        }, mostSeconds: 60);
    }

    static bool Waits(Page page) => page switch
    {
        Page.Fall => Shows("hud.revive") && Shows("Advertisement"),
        Page.Break => Objects.First<WaveCardsChoiceSplash>() is { IsHidden: false } && Shows("hud.repair"),
        Page.Cards => Objects.First<CardChoiceView>() is { IsRunning: true, HasChosen: false },
        Page.Boosters => Objects.First<BoosterChoicePopup>() is { IsHidden: false },
        Page.Result => Objects.First<ResultScreen>() is { IsOpen: true },
        Page.Gift => Objects.First<GiftPopup>() is { IsHidden: false },
        _ => Objects.First<ContinueGamePopup>() is { IsHidden: false },
    };
}
