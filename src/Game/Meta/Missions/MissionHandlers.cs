/*
 * Turns events of the profile's controllers into mission progress. Each handler adds one method to
 * an event of its source, and that method reports an amount through the base class, which passes
 * it on with the mission ids. Subscribe and Unsubscribe must name the same method, or a dropped
 * handler would go on counting.
 */
namespace Game;

/// <summary>Counts advertisements of any kind.</summary>
sealed class AdViewMissionHandler : MissionHandler<AdModelController>
{
    public override void Subscribe() => Source.OnAdViewed.Add(Count);
    public override void Unsubscribe() => Source.OnAdViewed.Remove(Count);
    void Count(AdType _) => Report(1);
}

/// <summary>Counts levels bought.</summary>
sealed class UpgradeRobotMissionHandler : MissionHandler<RobotsModelController>
{
    public override void Subscribe() => Source.OnAnyRobotUpgraded.Add(Count);
    public override void Unsubscribe() => Source.OnAnyRobotUpgraded.Remove(Count);
    void Count() => Report(1);
}

/// <summary>Counts coins gained.</summary>
sealed class CollectGoldsMissionHandler : MissionHandler<CurrenciesModelController>
{
    public override void Subscribe() => Source.OnCoinsAmountChanged.Add(Count);
    public override void Unsubscribe() => Source.OnCoinsAmountChanged.Remove(Count);
    /// <summary>
    /// A delta of 150 reports 150, and one of -200 reports nothing.
    /// </summary>
    void Count(ChangeableValue<long> coins) => ReportGain(coins.Delta);
}

/// <summary>Counts trophies won, less those lost.</summary>
sealed class ClimbRankMissionHandler : MissionHandler<PathToFameModelController>
{
    /// <summary>
    /// Report listens directly, without the filter for gains, so a negative number is passed on
    /// too.
    /// </summary>
    public override void Subscribe() => Source.OnTrophyCountChanged.Add(Report);
    public override void Unsubscribe() => Source.OnTrophyCountChanged.Remove(Report);
}

/// <summary>Counts cards gained, of any robot.</summary>
sealed class LevelUpMissionHandler : MissionHandler<RobotsModelController>
{
    public override void Subscribe() => Source.OnCardsChanged.Add(Count);
    public override void Unsubscribe() => Source.OnCardsChanged.Remove(Count);
    void Count(int cards, RobotNameType _) => ReportGain(cards);
}

/// <summary>Counts quick patrols.</summary>
sealed class DoPatrolMissionHandler : MissionHandler<AutoModeModelController>
{
    public override void Subscribe() => Source.OnQuickPatrol.Add(Count);
    public override void Unsubscribe() => Source.OnQuickPatrol.Remove(Count);
    void Count() => Report(1);
}

/// <summary>Counts chests of any kind.</summary>
sealed class OpenChestsMissionHandler : MissionHandler<PlayerProgressionModelController>
{
    public override void Subscribe() => Source.OnChestOpened.Add(Count);
    public override void Unsubscribe() => Source.OnChestOpened.Remove(Count);
    /// <summary>
    /// One event may stand for several chests, so their number is reported instead of 1.
    /// </summary>
    void Count(ChestType _, int chests) => Report(chests);
}

/// <summary>Counts victories: either those in madness, or the others.</summary>
sealed class CompleteLandsMissionHandler(bool tracksMadness) : MissionHandler<LoadedLevelModelController>
{
    public override void Subscribe() => Source.OnVictory.Add(Count);
    public override void Unsubscribe() => Source.OnVictory.Remove(Count);

    void Count(bool isMadness)
    {
        // Handlers of both kinds hear the same event, and this test lets a victory count for just
        // one kind: with tracksMadness false, a victory in madness is ignored.
        if (isMadness == tracksMadness) Report(1);
    }
}
