/*
 * Checks that pages which open by themselves ignore taps begun before they appeared, yet give way
 * to someone who keeps tapping. A test brings the game into a fitting state with Prepare, starts
 * the tapping with TapOn, opens the page with Summon and then asks Waits whether the page is still
 * undecided. The taps hang on BeforeFrame and go on through all later steps. The faltering machine
 * has its own loop instead, with uneven frames and a queue of late taps.
 */
using ActionKit;

namespace Screens.Tests;

/// <summary>Hands that are still busy with what was there before, on all pages that open by themselves.</summary>
public class UnmeantPressTests() : HudTest(enter: false)
{
    public enum Page { Fall, Break, Cards, Boosters, Result, Gift, Continue }

    static readonly Key[] keys = [Key.Space, Key.Enter, Key.Escape, Key.Q, Key.PadSouth, Key.PadEast, Key.MouseLeft];

    /// <summary>Seconds from one tap to the next.</summary>
    const float Apart = 0.25f;

    /// <summary>Each key alone, and all of them in turn.</summary>
    public static TheoryData<Page, Key?> All =>
        [.. from page in Enum.GetValues<Page>() from key in keys.Cast<Key?>().Append(null) select new TheoryDataRow<Page, Key?>(page, key)];

    [Theory, MemberData(nameof(All))]
    public void What_is_tapped_on_from_before_gives_up_skips_buys_and_begins_nothing(Page page, Key? key)
    {
        Prepare(page);
        // A null key stands for all seven in turn, so seven pages with eight choices each make 56
        // cases.
        TapOn(key is { } one ? [one] : keys);

        Summon(page);
        PlayUntil(() => Waits(page), mostSeconds: 20);
        var before = Possessions();
        // The tapping goes on during this second. The page must still be open, with no
        // advertisement begun and nothing spent.
        Play(1);
        Assert.Equal((true, false, before), (Waits(page), AdErrand.IsRunning, Possessions()));
    }

    [Theory]
    [InlineData(Page.Fall, Key.Space)]
    [InlineData(Page.Fall, Key.Escape)]
    [InlineData(Page.Break, Key.Space)]
    [InlineData(Page.Cards, Key.D1)]
    [InlineData(Page.Cards, Key.Enter)]
    [InlineData(Page.Cards, Key.MouseLeft)]
    [InlineData(Page.Boosters, Key.Escape)]
    [InlineData(Page.Result, Key.Space)]
    [InlineData(Page.Gift, Key.PadSouth)]
    [InlineData(Page.Continue, Key.Enter)]
    public void Whoever_goes_on_for_three_seconds_means_it(Page page, Key key)
    {
        Prepare(page);
        TapOn(key);
        Summon(page);
        PlayUntil(() => Waits(page), mostSeconds: 20);
        // The limit counts from the moment the page waits, and the 0.2 seconds above three are
        // slack.
        PlayUntil(() => !Waits(page), mostSeconds: 3.2f);
    }

    /// <summary>A busy machine holds up both the pictures and the hands: a tap comes late, and several are seen at once.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(11)]
    public void No_revive_is_given_up_by_mixed_taps_on_a_machine_that_falters(int seed)
    {
        var dice = new Random(seed);
        var waiting = new Queue<Key>();
        float now = 0, nextTap = 0;
        Prepare(Page.Fall);
        Summon(Page.Fall);
        while (Death is null) Falter();
        for (float end = now + 2; now < end;) Falter();
        // A running advertisement is allowed, since it means that the revive was accepted; only
        // giving it up would be wrong.
        Assert.True(Waits(Page.Fall) || AdErrand.IsRunning);

        void Falter()
        {
            // About one frame in forty hangs for up to half a second. Taps are 0.25 to 0.75
            // seconds apart, so a long frame can leave two of them in the queue.
            float frame = dice.Next(40) == 0 ? 0.5f * dice.NextSingle() : FrameTime;
            for (now += frame; nextTap < now; nextTap += Apart + (dice.Next(3) == 0 ? 2 * Apart * dice.NextSingle() : 0))
                waiting.Enqueue(dice.Next(2) == 0 ? Key.Escape : keys[dice.Next(keys.Length)]);
            // A press only counts as new if the key was up in the frame before. A queued key that
            // was just down therefore waits, and those behind it too, so of two Escapes in a row
            // the second goes down two frames after the first.
            var before = Hands.State;
            foreach (var key in keys) Hands.Release(key);
            while (waiting.TryPeek(out var key) && !before[key] && !Hands.State[key]) Hands.Hold(waiting.Dequeue());
            Step(1, frame);
        }
    }

    void TapOn(params Key[] inTurn)
    {
        float now = 0;
        Hands.State.Pointer = Screen.Size / 2;
        // The keys are released before each frame and one is held in the first quarter of each
        // interval, which makes separate taps instead of one long press. With all seven keys at
        // 0.55 seconds, the remainder 0.05 is below 0.0625 and the index is 2, so Escape goes
        // down.
        BeforeFrame += () =>
        {
            foreach (var key in inTurn) Hands.Release(key);
            now += FrameTime;
            if (now % Apart < Apart / 4) Hands.Hold(inTurn[(int)(now / Apart) % inTurn.Length]);
        };
    }

    /// <summary>
    /// What a stray press could change: money, energy, and whether a saved battle is loaded. Read
    /// before and after, the two tuples must be equal.
    /// </summary>
    static (long, long, int, bool) Possessions() => (Wallet.CoinsAmount, Wallet.GemsAmount,
        Controller<EnergyModelController>().EnergyCount, CurrentRun.Controller.HasLoadedLevelData);

    void Prepare(Page page)
    {
        if (page == Page.Gift) UnseenPrizes.Add([Prizes.Of(EarnedReward.Gems, 5)]);
        // These two pages open outside a battle, so no battle is entered and LevelManager.Player
        // may be null in Summon.
        if (page is Page.Gift or Page.Boosters) return;
        if (page == Page.Result) (PlayerProgress.Totals.BattleCount, PlayerProgress.Totals.WinCount) = (5, 5);
        EnterBattle(FirstLand);
        Wallet.SetGems(100);
        Pilot.PlayUntil(() => Spawns.HasEnemies);
        // Half the health leaves something to repair, and the gems leave something to spend.
        // Except for the page under test, neither death nor a new level may come in between, hence
        // the invulnerability and the multiplier of 0.
        Health.Current /= 2;
        Health.Invulnerable = page != Page.Fall;
        Robot.Require<LeveledCharacter>().XPMultiplier = page == Page.Cards ? 1 : 0;
        // Saved last, so that a restart finds this battle and can offer to continue it.
        Objects.First<LevelSaver>()!.Save();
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
            // Ends one wave after another until the stage index reaches 1, then only waits for the
            // break to show.
            if (Spawns.CurrentStageIndex < 1) EndWave();
            return Waits(page);
        }, mostSeconds: 60);
    }

    /// <summary>
    /// True only while the page is open and nothing has been chosen on it; being closed, hidden or
    /// already answered all count as not waiting.
    /// </summary>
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
