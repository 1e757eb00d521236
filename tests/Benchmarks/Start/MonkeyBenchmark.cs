using System.Diagnostics;
using Content;

namespace Benchmarks;

/// <summary>
/// Players who press everything there is, on a machine that stutters, is killed, and has its clock set wrong. CORVALT_SEED plays one of
/// them again.
/// </summary>
sealed class MonkeyBenchmark : IBenchmark
{
    const int Lives = 105, DeedsInALife = 1000;

    /// <summary>Nobody takes so long, unless the game hangs.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    static readonly string? OneSeed = Environment.GetEnvironmentVariable("CORVALT_SEED");

    public string Name => "monkey";

    public void Run(Budgets budgets)
    {
        List<int> seeds = OneSeed is null ? [.. Enumerable.Range(1, Lives)] : [int.Parse(OneSeed)];
        var lives = Workers.Do(this, seeds, Live);

        string[] all = [.. GamePopups.Addresses.Select(address => address.Split('/')[^1]), .. GameScreens.Container.Screens.Keys.Select(type => $"{type}")];
        Console.WriteLine($"never seen: {string.Join(", ", all.Except(lives.SelectMany(life => life.Result.Seen)))}");
        foreach (var place in lives.SelectMany(life => life.Result.Seen).CountBy(name => name).OrderBy(of => of.Value))
            Console.Write($"{place.Key} {place.Value}, ");
        Console.WriteLine();
        Console.WriteLine($"{lives.Sum(life => life.Result.Minutes):0} minutes of work");
        budgets.AtMost($"of {lives.Count} players with {DeedsInALife} deeds each, those who broke something", lives.Count(life => life.Result.Fault is not null), 0, "players");
    }

    static Life Live(int seed)
    {
        using var watchdog = new Timer(_ => Environment.FailFast($"Seed {seed} hangs."), null, Patience, Timeout.InfiniteTimeSpan);
        var grounds = Enum.GetValues<Ground>();
        var wealths = Enum.GetValues<Wealth>();
        long start = Stopwatch.GetTimestamp();
        string[] seen = [];
        try
        {
            using var game = new MonkeyGame(seed, wealths[seed % wealths.Length], grounds[seed / wealths.Length % grounds.Length]);
            try
            {
                game.Play(DeedsInALife);
            }
            finally
            {
                seen = [.. game.Seen];
            }
            return new(null, seen, Minutes());
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"seed {seed}: {error.Message}\n");
            return new(error.Message, seen, Minutes());
        }

        double Minutes() => Stopwatch.GetElapsedTime(start).TotalMinutes;
    }

    sealed record Life(string? Fault, string[] Seen, double Minutes);
}
