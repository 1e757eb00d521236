namespace Benchmarks;

/// <summary>
/// Players who press everything there is, on a machine that stutters, is killed, and has its clock set wrong. CORVALT_SEED plays one of
/// them again.
/// </summary>
sealed class MonkeyBenchmark : IBenchmark
{
    const int Players = 105, DeedsOfEach = 1000;

    /// <summary>Nobody plays for so long, unless the game hangs.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    static readonly Wealth[] wealths = Enum.GetValues<Wealth>();
    static readonly Ground[] grounds = Enum.GetValues<Ground>();

    public string Name => "monkey";

    public void Run(Budgets budgets)
    {
        List<int> seeds = [.. Tool.Numbers("CORVALT_SEED", [.. Enumerable.Range(Luck.Offset + 1, Players)])];
        var lives = Workers.Do(this, seeds, Live);

        var seen = lives.SelectMany(life => life.Result.Seen).CountBy(name => name).OrderBy(place => place.Value).ToList();
        Console.WriteLine($"players who saw each popup and screen: {string.Join(", ", seen.Select(place => $"{place.Key} {place.Value}"))}");
        var all = GamePopups.Addresses.Select(address => Path.GetFileName(address))
            .Concat(GameScreens.Container.Screens.Keys.Select(type => $"{type}"));
        Console.WriteLine($"seen by none: {string.Join(", ", all.Except(seen.Select(place => place.Key)))}");
        budgets.AtMost($"of {lives.Count} players with {DeedsOfEach} deeds each, those who broke something",
            lives.Count(life => life.Result.IsBroken), 0, "players");
    }

    static Life Live(int seed)
    {
        using var watchdog = new Timer(_ => Environment.FailFast($"seed {seed}: it hangs."), null, Patience, Timeout.InfiniteTimeSpan);
        IReadOnlySet<string> seen = new HashSet<string>();
        try
        {
            using var game = new MonkeyGame(seed, wealths[seed % wealths.Length], grounds[seed / wealths.Length % grounds.Length]);
            seen = game.Seen;
            game.Play(DeedsOfEach);
            return new(IsBroken: false, [.. seen]);
        }
        catch (Exception error)
        {
            // At once, since a whole run takes a while.
            Console.Error.WriteLine($"seed {seed}: {error.Message}\n");
            return new(IsBroken: true, [.. seen]);
        }
    }

    sealed record Life(bool IsBroken, string[] Seen);
}
