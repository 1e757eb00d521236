using Game;

namespace Benchmarks;

/// <summary>Is each upgrade felt? A practised player fights one land with one upgrade at a time; the damage that he takes tells.</summary>
/// <remarks>
/// Each run is compared with the one of the same luck without the upgrade. A star or common gear is worth a tenth of the damage or so,
/// and is tried more often. CORVALT_LANDS names the land, CORVALT_RUNS how often the others are tried, and CORVALT_UPGRADES a word
/// that their names hold.
/// </remarks>
sealed class UpgradesBenchmark : IBenchmark
{
    const string Nothing = "nothing", Star = "star", CommonGear = "gear, common";

    /// <summary>So many times as often as the others.</summary>
    const int TriesOfSmall = 10;

    /// <summary>Cumulative, with a robot of the level that the land is made for.</summary>
    static readonly Dictionary<string, Action> Upgrades = new()
    {
        [Nothing] = () => { },
        ["6 levels"] = () => Raise(6),
        ["star 1"] = () => Shine(1),
        ["star 2"] = () => Shine(2),
        ["star 3"] = () => Shine(3),
        ["star 4"] = () => Shine(4),
        [CommonGear] = () => LandLevels.Wear(RarityType.Common),
        ["gear, rare"] = () => LandLevels.Wear(RarityType.Rare),
        ["gear, epic"] = () => LandLevels.Wear(RarityType.Epic),
        ["gear, legendary"] = () => LandLevels.Wear(RarityType.Legendary),
        ["set bastion"] = () => WearSet("bastion"),
        ["set inferno"] = () => WearSet("inferno"),
        ["set storm"] = () => WearSet("storm"),
        ["set venom"] = () => WearSet("venom"),
        ["set hunter"] = () => WearSet("hunter"),
    };

    public string Name => "upgrades";

    static RobotsModelController Robots => PlayerProfile.GetModelController<RobotsModelController>();
    static EquipmentManager Gear => ServiceLocator.GetManager<EquipmentManager>();

    public void Run(Budgets budgets)
    {
        string land = Tool.Words("CORVALT_LANDS").Choose(LandLevels.ByLocation.Keys, ["arctic"])[0];
        int runs = Tool.Numbers("CORVALT_RUNS", 12)[0];
        string wanted = Environment.GetEnvironmentVariable("CORVALT_UPGRADES") ?? "";
        var all = Upgrades.Keys.Concat(Enum.GetNames<RobotNameType>())
            .Except([Nothing, nameof(RobotNameType.None), nameof(RobotNameType.Rocky)]);
        var tried = all.Where(upgrade => upgrade.Contains(wanted)).ToList();
        if (tried is []) new[] { wanted }.Choose(all);
        var trials =
            from upgrade in tried.Prepend(Nothing)
            from seed in Enumerable.Range(1, upgrade == Nothing ? tried.Max(RunsOf) : RunsOf(upgrade))
            select (Upgrade: upgrade, Seed: seed);
        var rows = Workers.Do(this, [.. trials], trial => Play(trial.Upgrade, land, trial.Seed))
            .GroupBy(done => done.Job.Upgrade, done => done.Result).Select(row => new Row(row.Key, [.. row])).ToList();

        Console.WriteLine($"\ndamage taken in {land}, in robots, and what the upgrade spares");
        rows.ForEach(row => Console.WriteLine($"{row}   {row.SparedFrom(rows[0])}"));
        foreach (var row in rows.Where(row => row.Upgrade != Nothing && Upgrades.ContainsKey(row.Upgrade)))
            budgets.AtLeast($"{row.Upgrade} spares", row.SparedFrom(rows[0]).InErrors, 1, "times the error");

        int RunsOf(string upgrade) => upgrade.Contains(Star) || upgrade == CommonGear ? runs * TriesOfSmall : runs;
    }

    static RunLog Play(string upgrade, string land, int seed)
    {
        var robot = Upgrades.ContainsKey(upgrade) ? RobotNameType.Rocky : Enum.Parse<RobotNameType>(upgrade);
        return new LandTrial(land, Style.Dodges, seed, robot) { IsBare = true, Prepare = Upgrades.GetValueOrDefault(upgrade, () => { }) }.Play();
    }

    static void Raise(int levels)
    {
        for (int i = 0; i < levels; i++) Robots.IncreaseRobotLevel();
    }

    static void Shine(int stars) => Robots.IncreaseAbilityStars(RobotNameType.Rocky, stars - Robots.GetUnlockedAbilityStars(RobotNameType.Rocky));

    /// <summary>Its best pieces.</summary>
    static void WearSet(string id)
    {
        var members = Gear.SetsConfig.EquipmentSets.Find(set => set.Id == id)!.Members.Select(Gear.GetEquipmentById).ToList();
        foreach (var slot in EquipmentConfig.Slots) LandLevels.PutOn(members.Where(item => item.Type == slot).MaxBy(item => item.Rarity)!);
    }

    /// <param name="Runs">By their luck.</param>
    sealed record Row(string Upgrade, List<RunLog> Runs)
    {
        public Estimate SparedFrom(Row other) => new([.. other.Runs.Zip(Runs, (without, with) => without.Harm.Sum() - with.Harm.Sum())]);

        public override string ToString() => $"{Upgrade,-18}{new Estimate([.. Runs.Select(run => (double)run.Harm.Sum())])}"
            + $"{Runs.Count(run => run.IsWon),6} of {Runs.Count} won, {Runs.Average(run => run.Seconds):0} s";
    }

    /// <summary>A mean and its standard error.</summary>
    sealed record Estimate(List<double> Values)
    {
        double Mean => Values.Average();
        double Error => Math.Sqrt(Values.Sum(value => Math.Pow(value - Mean, 2)) / Math.Max(1, Values.Count - 1) / Values.Count);

        public double InErrors => Mean / Error;

        public override string ToString() => $"{Mean,6:0.00} ± {Error:0.00}";
    }
}
