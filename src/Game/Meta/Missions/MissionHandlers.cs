namespace Game;

/// <summary>Counts advertisements of any kind.</summary>
sealed class AdViewMissionHandler : MissionHandler<AdModelController>
{
    public override void Subscribe() => Source.OnAdViewed += Count;
    public override void Unsubscribe() => Source.OnAdViewed -= Count;
    void Count(AdType _) => Report(1);
}

/// <summary>Counts levels bought.</summary>
sealed class UpgradeRobotMissionHandler : MissionHandler<RobotsModelController>
{
    public override void Subscribe() => Source.OnAnyRobotUpgraded += Count;
    public override void Unsubscribe() => Source.OnAnyRobotUpgraded -= Count;
    void Count() => Report(1);
}

/// <summary>Counts coins gained.</summary>
sealed class CollectGoldsMissionHandler : MissionHandler<CurrenciesModelController>
{
    public override void Subscribe() => Source.OnCoinsAmountChanged += Count;
    public override void Unsubscribe() => Source.OnCoinsAmountChanged -= Count;
    void Count(ChangeableValue<long> coins) => ReportGain(coins.Delta);
}

/// <summary>Counts trophies won, less those lost.</summary>
sealed class ClimbRankMissionHandler : MissionHandler<PathToFameModelController>
{
    public override void Subscribe() => Source.OnTrophyCountChanged += Report;
    public override void Unsubscribe() => Source.OnTrophyCountChanged -= Report;
}

/// <summary>Counts cards gained, of any robot.</summary>
sealed class LevelUpMissionHandler : MissionHandler<RobotsModelController>
{
    public override void Subscribe() => Source.OnCardsChanged += Count;
    public override void Unsubscribe() => Source.OnCardsChanged -= Count;
    void Count(int cards, RobotNameType _) => ReportGain(cards);
}

/// <summary>Counts quick patrols.</summary>
sealed class DoPatrolMissionHandler : MissionHandler<AutoModeModelController>
{
    public override void Subscribe() => Source.OnQuickPatrol += Count;
    public override void Unsubscribe() => Source.OnQuickPatrol -= Count;
    void Count() => Report(1);
}

/// <summary>Counts chests of any kind.</summary>
sealed class OpenChestsMissionHandler : MissionHandler<PlayerProgressionModelController>
{
    public override void Subscribe() => Source.OnChestOpened += Count;
    public override void Unsubscribe() => Source.OnChestOpened -= Count;
    void Count(ChestType _, int chests) => Report(chests);
}

/// <summary>Counts victories: either those in madness, or the others.</summary>
sealed class CompleteLandsMissionHandler(bool tracksMadness) : MissionHandler<LoadedLevelModelController>
{
    public override void Subscribe() => Source.OnVictory += Count;
    public override void Unsubscribe() => Source.OnVictory -= Count;

    void Count(bool isMadness)
    {
        if (isMadness == tracksMadness) Report(1);
    }
}
