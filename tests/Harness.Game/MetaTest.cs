/*
 * Plays the game's economy without playing its battles. Fight books a result with the managers,
 * then passes the wave and completion rewards to Grant, which pays into the wallet and the trophy
 * road. ClaimLevelRewards collects what the trophy standing has opened, so call it after the
 * fights that should count.
 */
using Game;

namespace Harness;

/// <summary>The whole game, with the few things that battles and popups do for the managers.</summary>
public abstract class MetaTest() : GameTest(keepsFirstGift: true)
{
    protected static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    protected static PathToFameModelController Road => Controller<PathToFameModelController>();
    protected static RobotsModelController Robots => Controller<RobotsModelController>();
    protected static MissionManager Missions => Manager<MissionManager>();
    protected static SevenDaysManager Week => Manager<SevenDaysManager>();
    protected static AutoModeManager Patrol => Manager<AutoModeManager>();
    protected static TrophyManager Trophies => Manager<TrophyManager>();
    protected static IslandPassManager IslandPass => Manager<IslandPassManager>();
    protected static VehicleManager Vehicles => Manager<VehicleManager>();
    protected static LandsManager Lands => Manager<LandsManager>();

    protected static int OpenLands => Controller<LandsModelController>().LandsCount;
    protected static int NextLevelPrice => new RobotStanding(RobotNameType.Rocky).LevelPrice;

    /// <summary>Books a battle and grants what it brings. Surviving every wave wins it.</summary>
    protected static void Fight(int landIndex, int waves = int.MaxValue, bool madness = false)
    {
        var land = Lands.All[landIndex];
        // With ten wave rewards, 9 waves lose and pay the first nine, while 10 or more win; the
        // default always wins.
        bool won = waves >= land.WaveRewards.Count;
        var battle = Controller<LoadedLevelModelController>().GetLevelData();
        (battle.LocationId, battle.MadnessMode) = (land.LocationId, madness);
        // The record was changed in place, so its controller has to be told.
        Controller<LoadedLevelModelController>().MarkAsDirty();
        ProgressManager.FinishBattle(won, xpLevel: 1);
        // Asked before BookVictory, while this win is not yet booked for the land.
        var completion = Lands.GetCompleteRewardsOrEmpty(land.LocationId, won ? GameExitType.Win : GameExitType.Lose, madness);
        if (won) Lands.BookVictory(land.LocationId, madness);
        foreach (var reward in land.WaveRewards.Take(waves).SelectMany(wave => wave.Rewards).Concat(completion))
            Grant(reward.TypeReward, reward.Count);
        Trophies.CalculateProgressValues();
    }

    protected static void StartTheSevenDays()
    {
        Fight(0);
        Fight(1);
    }

    /// <summary>Only currencies and trophies: chests and cards take a screen.</summary>
    protected static void Grant(EarnedReward type, int amount)
    {
        if (type == EarnedReward.Coins) Wallet.AddCoins(amount);
        if (type == EarnedReward.Gems) Wallet.AddGems(amount);
        if (type == EarnedReward.Trophy) Road.AddTrophies(amount);
    }

    /// <summary>Takes all that waits on the trophy road and on the free track of the island pass.</summary>
    protected static void ClaimLevelRewards()
    {
        // Read once: trophies granted below open no further steps in this call.
        int level = Trophies.GetStanding().Level;
        foreach (var (index, step) in Trophies.GetSquadData().Take(level).Index())
        {
            // Skipping collected steps lets a second call pay nothing twice.
            if (Road.IsPathToFameElementCollected(index)) continue;
            Road.CollectPathToFameElement(index);
            // The two enums are matched by name; a step whose type has no namesake is collected
            // but grants nothing.
            if (Enum.TryParse($"{step.RewardType}", out EarnedReward type)) Grant(type, step.RewardCount);
        }
        foreach (var entry in IslandPass.GetPassEntries().Where(entry => entry.Level <= level && !entry.IsFreeCollected))
        {
            entry.IsFreeCollected = true;
            IslandPass.UpdatePassProgress(entry);
            Grant(entry.FreeReward.Type, entry.FreeReward.Amount);
        }
    }

    /// <summary>
    /// Counts from the clock's present time, so moves add up: two of one hour make two hours.
    /// </summary>
    protected void MoveClock(TimeSpan by) => WallClock.AdjustTime(WallClock.GetUtcNow() + by);

    /// <summary>
    /// Fractions work, as 5.5 gives 5:30, but .NET throws unless the offset is in whole minutes and
    /// within 14 hours of UTC.
    /// </summary>
    protected void SetZone(double hours) =>
        WallClock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("Z", TimeSpan.FromHours(hours), "", ""));
}
