namespace Screens;

/// <summary>What a finished battle owes the player. Whoever takes it has paid it, so it cannot be taken twice.</summary>
public sealed class BattlePayout
{
    const string Source = "ResultScreen", DoublingSource = Source + "Multiplication";

    readonly ResultData result;
    readonly bool isEscort;

    BattlePayout(ResultData stored)
    {
        result = stored;
        Loot = stored.Loot.ConvertAll(item => new Loot(item.LootType, item.Count));
        Loot.Merge();
        Land = ServiceLocator.GetManager<LandsManager>().GetLandsData(stored.LocationID);
        Kills = [.. LastKills.GetLastMatchKills()];
        isEscort = ServiceLocator.GetManager<LocationManager>().GetLocation(stored.LocationID, isMadness: false)
            is { GameModeType: GameModeType.Escort };
        IsMadness = CurrentRun.Record.MadnessMode && !isEscort;
    }

    /// <summary>One item of each type; twice as much after <see cref="Double"/>.</summary>
    public List<Loot> Loot { get; }

    public List<EnemyKillCount> Kills { get; }

    /// <summary>None for a battle that was on no land of the map.</summary>
    public LandsData? Land { get; }

    public bool IsWon => result.GameExitType == GameExitType.Win;
    public bool IsMadness { get; }
    public bool IsDoubled { get; private set; }

    /// <summary>None unless it was an escort.</summary>
    public EscortStars? Stars { get; private set; }

    /// <summary>The robot that joined the player with this victory, if one did.</summary>
    public RobotNameType NewRobot { get; private set; }

    static LastMatchKillModelController LastKills => ResultSaver.Kills;

    /// <summary>Pays the stored result and forgets its battle, in one step that no save can come between. None without a result.</summary>
    public static BattlePayout? Take()
    {
        var results = ResultSaver.Results;
        if (results.GetResultData() is not { } stored) return null;

        var payout = new BattlePayout(stored);
        results.ClearResultData();
        CurrentRun.Controller.ClearLevelData();
        LastKills.ClearLastMatchKills();
        foreach (var loot in payout.Loot) BattleLoot.Grant(loot, Source);
        if (payout.isEscort) payout.Stars = EscortStars.Take();
        if (payout.IsWon) payout.UnlockRobot();
        Guard.Run(static paid => paid.Report(), payout);
        return payout;
    }

    /// <summary>Pays the same again; only the first call does.</summary>
    public void Double()
    {
        if (IsDoubled) return;
        IsDoubled = true;
        foreach (var loot in Loot)
            if (BattleLoot.Grant(loot, DoublingSource)) loot.Count *= 2;
    }

    void UnlockRobot()
    {
        NewRobot = VehicleManager.NewRobotOf(Land);
        if (NewRobot != RobotNameType.None) Prizes.Give(new Prize.Robot(NewRobot, 0));
    }

    void Report() =>
        BattleLoot.Report(Loot, result.LocationID, IsWon, SaneValues.ReadOrNone<ArcadeResultData>(result.Data)?.SpentTime ?? 0);
}
