using ActionKit;

namespace Screens.Tests;

/// <summary>A battle whose turns the test brings about by hand.</summary>
public abstract class HudTest : BattleTest
{
    /// <inheritdoc cref="BattleTest(bool, bool, Catalogue)"/>
    protected HudTest(bool enter = true, Catalogue? catalogue = null) : base(enter, catalogue: catalogue) { }

    protected static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    protected static Health Health => Robot.Require<Health>();
    protected static Deathsplash? Death => Objects.First<Deathsplash>();

    /// <summary>What a defeat would pay now.</summary>
    protected static int CoinsDue => CoinsIn(Objects.First<CargoHolder>() is null
        ? new WaveModeRewards(Spawns).GetLoseRewards()
        : EscortModeRewards.ForLoss(Objects.First<CollectedLootContainer>()!.CollectedLoots));

    protected static int CoinsIn(List<Loot> loot) => loot.GetDictionary().GetValueOrDefault(EarnedReward.Coins);

    protected static bool Shows(string name) =>
        Objects.All<Button>().Exists(button => button.Object.Name == name && button.Reacts && button.IsReachable);

    /// <summary>Also a boss of several bodies, which is not counted.</summary>
    protected static void KillEnemies()
    {
        Spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());
        States.CurrentLivingBoss.Live()?.Get<Health>()?.Kill();
    }

    /// <summary>Kills all enemies and moves the clock just past the start of the next wave, if there is one.</summary>
    protected static void EndWave()
    {
        KillEnemies();
        if (Spawns.GetWaves().ElementAtOrDefault(Spawns.CurrentStageIndex + 1) is { } next)
            Spawns.ElapsedTime = next.StartTime + FrameTime;
    }

    protected static void ReachWaveBreak()
    {
        PlayUntil(() =>
        {
            if (Spawns.CurrentStageIndex < 1) EndWave();
            if (Objects.First<MadnessRoulettePopup>() is { CloseButton.Object.Active: true } roulette) roulette.CloseButton_OnClick();
            return Objects.First<WaveCardsChoiceSplash>() is { IsHidden: false, Controls.TakesTouches: true };
        });
    }

    protected static void Die()
    {
        Health.Kill();
        PlayUntil(() => Death is not null);
        Play(0.5f);
    }

    protected static void LeaveWindowAndReturn()
    {
        App.SetFocus(false);
        Step(5);
        App.SetFocus(true);
    }
}
