using System.Diagnostics;
using Corvalt;
using Game;

namespace Benchmarks;

/// <summary>In a real window: from a first start to a robot that can be steered, and from the lobby to a battle and back.</summary>
sealed class StartBenchmark : IBenchmark
{
    const int Runs = 3;

    /// <summary>Seconds that a switch spends on filling its bar and showing it full.</summary>
    const double SwitchWaits = 0.3 + 0.25;

    public string Name => "start";

    public void Run(Budgets budgets)
    {
        var folder = Directory.CreateTempSubdirectory("corvalt-");
        try
        {
            double seconds = Enumerable.Range(0, Runs).Min(_ => SecondsToFirstStep(folder.FullName));
            budgets.AtMost("program to first step", seconds, 3, "s");
            budgets.Summary.Add(("Start-up", $"{seconds:0.0} s to a robot that can be steered (at most 3)"));
            Switches(budgets, Path.Combine(folder.FullName, "new-player"));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static double SecondsToFirstStep(string dataFolder)
    {
        var watch = Stopwatch.StartNew();
        string[] arguments = [typeof(Launcher).Assembly.Location, "--data", dataFolder, "--seconds", "20"];
        using var program = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        try
        {
            while (program.StandardOutput.ReadLine() is { } line)
                if (line.Contains(ApplicationManager.ReadyLine)) return watch.Elapsed.TotalSeconds;
            return double.PositiveInfinity;
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
        }
    }

    // A new player's first switch is the slowest: it rebuilds the managers, and none of its code has run before.
    static void Switches(Budgets budgets, string dataFolder)
    {
        var options = new PlayOptions { DataFolder = dataFolder };
        using var window = new GameWindow(GameContent.Catalogue().WithoutTutorial(), GameContent.FirstScene, options);
        App.PausesWithoutFocus = false;
        var game = ServiceLocator.GetManager<ApplicationManager>();
        window.RunUntil(() => !game.IsLoading || game.LoadScreen.Error is not null);

        Measure("to the battle", () => game.SwitchToLocation("forest", needResetLevelData: true));
        Measure("back to the lobby", () => game.SwitchToLobby(GameState.Lobby));

        void Measure(string what, Func<Task<bool>> start)
        {
            var watch = Stopwatch.StartNew();
            var arrival = start();
            window.RunUntil(() => arrival.IsCompleted);
            double seconds = arrival.Result ? watch.Elapsed.TotalSeconds : double.PositiveInfinity;
            budgets.AtMost($"{what}, beyond its waits", seconds - SwitchWaits, 1, "s");
        }
    }
}
