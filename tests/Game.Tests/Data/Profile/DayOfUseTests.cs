/*
 * Plays eight short sessions through the model controllers, restarts the profile and compares the
 * models as text before and after. The sessions are static methods that depend on their order:
 * Arrive grants the gems that Shop spends, and WinALand earns coins and cards for the Upgrade that
 * follows. Everything takes the snapshots and reaches the protected data through ModelOf. Fixed
 * totals are checked last, since two equal snapshots alone would not show that the sessions had an
 * effect.
 */
using System.Reflection;
using static Game.RobotNameType;

namespace Game.Tests;

/// <summary>Only the controllers' own operations are used, so one that forgets to mark its model dirty loses something here.</summary>
public sealed class DayOfUseTests : ProfileTest
{
    static readonly EnemyTierType Spider = new(TierType.Tier1, ConcreteEnemyType.Spider);

    /// <summary>
    /// The controller is asked for at each use instead of being kept in a field, so the same
    /// property serves before and after a restart.
    /// </summary>
    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static RobotsModelController Robots => Controller<RobotsModelController>();
    static LandsModelController Lands => Controller<LandsModelController>();

    /// <summary>
    /// False restarts in the orderly way straight after the last session; true kills the game, so
    /// the last changes survive only if a save made during play has caught them.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_day_of_play_and_a_restart_everything_is_as_it_was(bool killed)
    {
        // Registered before the sessions run, because VisitEvents asserts that an escort attempt
        // is granted.
        AddManager(new EscortModeManager());
        foreach (var session in new[] { Arrive, WinALand, Upgrade, WinALand, VisitEvents, Shop, Upgrade, LeaveMidBattle })
        {
            // What is saved in between can no longer cover for a later change that is not marked.
            Profile.Save();
            // Moves the clock before each session, 320 minutes in total, so times stored by
            // different sessions differ from one another and from the start.
            WallClock.Advance(TimeSpan.FromMinutes(40));
            session();
        }
        // Taken while the changes of LeaveMidBattle have not been through the explicit save above,
        // which runs before each session and not after it.
        string[] before = Everything();

        if (killed)
        {
            // Plays ten seconds more than one save period, so that a periodic save falls due
            // before the kill.
            Play(PlayerProfile.Frequency + 10, frameTime: 0.1f);
            KillAndRestart();
        }
        else RestartProfile();

        Assert.Equal(before, Everything());
        Assert.Empty(PlayerProfile.LoadIncidents);
        // Coins: 1200 at the start, plus 900 from each of two lands, minus 700 for each of two
        // upgrades, gives 1600. Gems: 50 - 30 = 20.
        Assert.Equal((1200 + 2 * 900 - 2 * 700, 50 - 30), (Wallet.CoinsAmount, Wallet.GemsAmount));
        Assert.Equal((3, 3, true), (Lands.LandsCount, Robots.GetLocalRobotLevel(Jackie), Robots.IsRobotUnlocked(Jackie)));
        // No session calls this controller, so the 1400 must have been counted as a result of the
        // two SpendCoins calls.
        Assert.Equal(2 * 700, Controller<PlayerProgressionModelController>().GetProgressionData().TotalSpendCoins);
        Assert.True(Controller<LoadedLevelModelController>().HasLoadedLevelData);
        // Arrive used this code in lower case with spaces around it. Refusal here shows that the
        // use was stored and that both spellings count as one code.
        Assert.False(Controller<GiftCodeModelController>().TryUseCode("WELCOME"));
    }

    static void Arrive()
    {
        Controller<TutorialModelController>().IsTutorialEnable = true;
        Controller<PlayerSettingsModelController>().SetPlayerSettingsData(new() { MusicVolume = 0.2f });
        Assert.True(Controller<MonthRewardsModelController>().TryCollectDayReward(0, 30));
        Assert.True(Controller<GiftCodeModelController>().TryUseCode("  welcome "));
        Wallet.AddGems(50);
        Controller<MissionsModelController>().SetMissionsProgress([new() { MissionId = "kill", StartTime = Clock.Utc }]);
    }

    static void WinALand()
    {
        Controller<EnergyModelController>().SpendEnergy(5);
        Controller<AbilityUsagesModelController>().UseAbility(CardAbilityType.TeslaStorm);
        Controller<BestiaryEnemyKillsModelController>().AddEnemyKills(Spider, 140);
        Controller<MatchResultModelController>().SetResultData(new() { Loot = [new(EarnedReward.Coins, 900)] });
        Wallet.AddCoins(900);
        Controller<PathToFameModelController>().AddTrophies(20);
        // Set before OpenNewLand, because [^1] takes whichever entry is last at that moment.
        Lands.Progress[^1].Completed = true;
        Lands.OpenNewLand();
        Robots.AddRobotsCards(Jackie, 10);
        Controller<SevenDaysModelController>().AddProgress(SevenDaysTaskType.CompleteLand, 1);
    }

    /// <summary>
    /// Runs twice, each time after a WinALand whose ten cards cover the eight removed here. Two
    /// runs raise the shared level from 1 to 3 and give Jackie two stars, which is just enough for
    /// the stored level 3 expected at the end.
    /// </summary>
    static void Upgrade()
    {
        Wallet.SpendCoins(700);
        Robots.IncreaseRobotLevel();
        Robots.UnlockRobot(Jackie);
        Robots.RemoveRobotsCards(Jackie, 8);
        Robots.IncreaseAbilityStars(Jackie, 1);
        Controller<TalentsModelController>().AddFreeSpins(1);
    }

    static void VisitEvents()
    {
        Controller<MissionsModelController>().SetRewardCollected(1, UpdateMissionType.Week);
        Controller<SevenDaysModelController>().SetUnlockRewardCollected(0);
        Controller<AbilityUsagesModelController>().CollectAbilityReward(CardAbilityType.TeslaStorm);
        Assert.True(Controller<EscortModeProgressionModelController>().UseAttempt());
        Controller<CompletedEscortModeGoalsModelController>().SetCompletedGoalsData(new() { CompletedGoals = [1] });
        Controller<EscortPassModelController>().SetPassProgress([new(1, true, false)]);
        Controller<IslandPassModelController>().SetEpicPassState(true);
        Controller<LotteryModelController>().IncrementDraws();
        Controller<AutoModeModelController>().LastRewardTime = Clock.Utc;
    }

    static void Shop()
    {
        Wallet.SpendGems(30);
        Controller<PlayerStorageModelController>().SetFreeChestOpeningCount(ChestType.Gold, 2);
        Controller<AdModelController>().ViewAd(AdType.Rewarded);
        Controller<ShopModelController>().PurchaseOffer("beginner");
        Controller<TreasureGemsModelController>().CollectLocationReward(1);
        Controller<DailyBonusModelController>().ActivateDailyBonus();
        Controller<RobotOffersModelController>().StartGlobalTimer();
        Controller<FragmentsOfHeroesModelController>().LastUpdateTime = Clock.Utc;
    }

    static void LeaveMidBattle()
    {
        Controller<MatchResultModelController>().ClearResultData();
        Controller<LastMatchKillModelController>().ClearLastMatchKills();
        Controller<LoadedLevelModelController>().SetLevelData(new() { LocationId = "desert", LevelDataJson = """{"Time":61.5}""" });
        // Follows SetLevelData because it writes the robot and its level into the level data.
        Controller<LoadedLevelModelController>().SetRobot(Jackie);
    }

    /// <summary>Every model as it is in memory, whatever its file says.</summary>
    string[] Everything() => [.. Profile.Controllers.Select(controller => ProfileJson.Write(ModelOf((dynamic)controller))).Cast<string>()];

    /// <summary>
    /// The dynamic cast at the call lets the runtime infer T from the controller's base class. The
    /// property is found by its name, so renaming Model compiles but fails here with a null
    /// reference.
    /// </summary>
    static object? ModelOf<T>(ModelController<T> controller) where T : Model, new() =>
        typeof(ModelController<T>).GetProperty("Model", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(controller);
}
