namespace Game;

/// <summary>The player's robots.</summary>
public sealed class RobotsModel : Model
{
    /// <summary>One for each robot that was ever looked up.</summary>
    public List<OwnedRobot> Robots = [];

    /// <summary>The level that all robots share; at least 1.</summary>
    public int GlobalLevel { get; set => field = Math.Max(1, value); } = 1;
}

/// <summary>What the player has of one robot. Cards may wait here for one that is still locked.</summary>
public sealed class OwnedRobot
{
    public RobotNameType Type;
    public bool IsUnlocked;

    /// <summary>The shared level, but at most one more than the stars. Not the level at which it fights.</summary>
    public int Level;

    public int CardsAmount;
    [Within(0, 100)] public int AbilityStarsUnlocked;
}

/// <summary>Unlocks robots, counts their cards and stars, and keeps each one's level in line with the shared one.</summary>
public sealed class RobotsModelController : ModelController<RobotsModel>
{
    /// <summary>The cards of Rocky that a new player has.</summary>
    const int StartingCards = 12;

    readonly Dictionary<RobotNameType, OwnedRobot> known = [];

    public Signal OnAnyRobotUpgraded { get; } = new();
    public Signal OnStarsChanged { get; } = new();
    public Signal<RobotNameType> OnRobotUnlocked { get; } = new();

    /// <summary>With the number gained, which is negative for cards spent.</summary>
    public Signal<int, RobotNameType> OnCardsChanged { get; } = new();

    /// <summary>A robot that has no record yet gets a locked one.</summary>
    public OwnedRobot GetRobot(RobotNameType type)
    {
        var robot = GetOrAdd(type, known, Model.Robots, IsOfType, static key => new OwnedRobot { Type = key });
        Set(ref robot.Level, LevelOf(robot));
        return robot;
    }

    /// <summary>The level that all robots share. What it means for one of them, its <see cref="RobotStanding"/> tells.</summary>
    public int GetGlobalLevel() => Model.GlobalLevel;

    public bool IsRobotUnlocked(RobotNameType type) => type != RobotNameType.None && GetRobot(type).IsUnlocked;

    public void UnlockRobot(RobotNameType type)
    {
        if (type == RobotNameType.None || IsRobotUnlocked(type)) return;
        Set(ref GetRobot(type).IsUnlocked, true);
        OnRobotUnlocked.Raise(type);
    }

    public void AddRobotsCards(RobotNameType type, int amount)
    {
        var robot = GetRobot(type);
        if (Overdraws(robot.CardsAmount, amount)) return;
        robot.CardsAmount += amount;
        MarkAsDirty();
        OnCardsChanged.Raise(amount, type);
    }

    /// <summary>Changes nothing when there are not that many.</summary>
    public void RemoveRobotsCards(RobotNameType type, int amount) => AddRobotsCards(type, -amount);

    public void IncreaseAbilityStars(RobotNameType type, int delta)
    {
        if (delta <= 0) return;
        var robot = GetRobot(type);
        robot.AbilityStarsUnlocked += delta;
        robot.Level = LevelOf(robot);
        MarkAsDirty();
        OnStarsChanged.Raise();
    }

    /// <summary>Raises the level that all robots share. The price and the highest level are the caller's business.</summary>
    public void IncreaseRobotLevel()
    {
        Model.GlobalLevel++;
        foreach (var robot in Model.Robots.Where(robot => robot.IsUnlocked)) robot.Level = LevelOf(robot);
        MarkAsDirty();
        OnAnyRobotUpgraded.Raise();
    }

    /// <summary>In old versions each robot had a level of its own. The highest is what they all share now.</summary>
    public void KeepLevel(int level)
    {
        Model.GlobalLevel = Math.Max(Model.GlobalLevel, level);
        MarkAsDirty();
    }

    protected override RobotsModel CreateModel() =>
        new() { Robots = [new() { Type = RobotNameType.Rocky, IsUnlocked = true, Level = 1, CardsAmount = StartingCards }] };

    static bool IsOfType(RobotNameType type, OwnedRobot robot) => robot.Type == type;
    static int MaxLevelOf(OwnedRobot robot) => robot.AbilityStarsUnlocked + 1;

    int LevelOf(OwnedRobot robot) => Math.Min(Model.GlobalLevel, MaxLevelOf(robot));
}
