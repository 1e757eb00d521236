using System.Diagnostics;
using Content;
using Game;

namespace Benchmarks;

/// <summary>The managers' share of a start: their tables are read, they are made, take over old preferences and settle.</summary>
sealed class ManagersBenchmark : IBenchmark
{
    /// <summary>Set for a process that only starts on this folder and prints the time: none of its code has run before.</summary>
    const string FolderVariable = "CORVALT_BENCH_MANAGERS";

    const int FreshProcesses = 5;

    public string Name => "managers";

    public void Run(Budgets budgets)
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is { } given)
        {
            Console.Error.Write(MillisecondsToSettle(given));
            return;
        }
        double best = Enumerable.Range(0, FreshProcesses).Min(_ => InFreshProcess());
        budgets.AtMost($"all managers start, migrate and settle in a fresh process, best of {FreshProcesses}", best, 300, "ms");
    }

    static double MillisecondsToSettle(string folder)
    {
        using var engine = EngineHost.Start(new EngineOptions { DataFolder = folder, Catalogue = GameContent.Catalogue() });
        CustomPlayerPrefs.SetInt(GamePrefs.PATH_TO_FRAME_COUNT, 500);
        CustomPlayerPrefs.SetInt(GamePrefs.TOTAL_GIFTS_RECEIVED, 9);
        CustomPlayerPrefs.SetInt(GamePrefs.ROCKY_COUNT_OF_CARDS, 80);
        CustomPlayerPrefs.SetInt(GamePrefs.PIGGY_GOLD_COUNT, 4000, isSaveImmediately: true);

        // The profile has a budget of its own: a first load here leaves little of it in the frames that are measured.
        new PlayerProfile().InitializeAsync().GetAwaiter().GetResult();
        var load = Scenes.LoadAsync(GameContent.FirstScene);
        EngineTest.PlayUntil(() => load.IsDone);

        var watch = Stopwatch.StartNew();
        EngineTest.PlayUntil(() => ServiceLocator.TryGetManager(out MissionManager? missions)
            && missions.GetMissionSaves(UpdateMissionType.Week).Count > 0);
        return watch.Elapsed.TotalMilliseconds;
    }

    double InFreshProcess()
    {
        var folder = Directory.CreateTempSubdirectory("corvalt-");
        double time = FreshProcess.Measure(this, FolderVariable, folder.FullName);
        folder.Delete(recursive: true);
        return time;
    }
}
