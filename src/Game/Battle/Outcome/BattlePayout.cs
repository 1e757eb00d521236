namespace Game;

/// <summary>
/// What a battle has brought. Whoever holds one has been paid: each of the ways to it pays the battle and forgets it, in one step that no
/// save can come between.
/// </summary>
public sealed class BattlePayout
{
    readonly string source;

    BattlePayout(string source, IEnumerable<Loot> earned)
    {
        this.source = source;
        Loot = [.. earned];
        Loot.Merge();
    }

    /// <summary>One item of each type; twice as much after <see cref="Double"/>.</summary>
    public List<Loot> Loot { get; }

    public bool IsDoubled { get; private set; }

    public bool IsWon { get; private init; }
    public bool IsMadness { get; private init; }

    /// <summary>Empty after a defeat, which shows none.</summary>
    public IReadOnlyList<EnemyKillCount> Kills { get; private init; } = [];

    /// <summary>What the player chose. None after a defeat, and for a battle that was on no land of the map.</summary>
    public Land? Land { get; private init; }

    /// <summary>Where it was fought: the random land is no location of its own.</summary>
    public string? LocationId { get; private init; }

    /// <summary>None unless it was an escort that has a result.</summary>
    public EscortStars? Stars { get; private set; }

    /// <summary>The robot that joined the player with this victory, if one did.</summary>
    public RobotNameType NewRobot { get; private set; }

    /// <summary>Pays the result that a victory or a retreat has stored. None if none is left.</summary>
    public static BattlePayout? Take()
    {
        var (results, kills) = (ResultSaver.Results, ResultSaver.Kills);
        if (results.GetResultData() is not { } stored) return null;

        bool isEscort = ServiceLocator.GetManager<LocationManager>().GetLocation(stored.LocationID, isMadness: false)
            is { GameModeType: GameModeType.Escort };
        var payout = new BattlePayout("ResultScreen", stored.Loot.Select(item => new Loot(item.LootType, item.Count)))
        {
            IsWon = stored.GameExitType == GameExitType.Win,
            IsMadness = CurrentRun.Record.MadnessMode && !isEscort,
            Kills = [.. kills.GetLastMatchKills()],
            Land = ServiceLocator.GetManager<LandsManager>().GetChosenLand(stored.LocationID),
            LocationId = stored.LocationID,
        };
        results.ClearResultData();
        kills.ClearLastMatchKills();
        payout.Pay(stored.LocationID, SaneValues.ReadOrNone<ArcadeResultData>(stored.Data)?.SpentTime ?? 0);
        if (isEscort) payout.Stars = EscortStars.Take();
        if (payout.IsWon) payout.UnlockRobot();
        return payout;
    }

    /// <summary>Pays a defeat, which stores no result. <see cref="BattleOutcome.PayDefeat"/> asks for it once.</summary>
    internal static BattlePayout OfDefeat(IEnumerable<Loot> earned, float seconds)
    {
        var payout = new BattlePayout("Deathsplash", earned);
        payout.Pay(CurrentRun.Record.LocationId, seconds);
        return payout;
    }

    /// <summary>Pays the same again; only the first call does.</summary>
    public void Double()
    {
        if (IsDoubled) return;
        IsDoubled = true;
        foreach (var loot in Loot)
            if (Grant(loot, source + "Multiplication")) loot.Count *= 2;
    }

    void Pay(string? locationId, float seconds)
    {
        CurrentRun.Controller.ClearLevelData();
        foreach (var loot in Loot) Grant(loot, source);
        Guard.Run(time => Report(locationId, time), seconds);
    }

    /// <summary>False when there was nothing to pay, or it is of a kind that no battle pays.</summary>
    static bool Grant(Loot loot, string source)
    {
        if (loot.LootType is EarnedReward.Coins or EarnedReward.Gems or EarnedReward.Trophy) return Prizes.Give(Prizes.Of(loot), source);
        if (loot.Count > 0) Log.Warning($"[{source}] does not define the receiving of a [{loot.LootType}] reward");
        return false;
    }

    /// <summary>Only a battle that earned coins or gems is reported.</summary>
    void Report(string? locationId, float seconds)
    {
        var earned = Loot.Where(loot => loot is { LootType: EarnedReward.Coins or EarnedReward.Gems, Count: > 0 })
            .ToDictionary(loot => loot.LootType.ToString(), loot => (long)loot.Count);
        if (earned.Count > 0) ServiceLocator.GetManager<AnalyticsManager>().TrackFinishProgressionEvent(locationId, IsWon, seconds, earned);
    }

    void UnlockRobot()
    {
        NewRobot = VehicleManager.NewRobotOf(Land);
        if (NewRobot != RobotNameType.None) Prizes.Give(new Prize.Robot(NewRobot, 0));
    }
}
