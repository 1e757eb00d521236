using System.Diagnostics;
using Game;

namespace Benchmarks;

/// <summary>Loads a profile that has every file, in fresh processes, and saves all of it again and again on the real disk.</summary>
sealed class ProfileBenchmark : IBenchmark
{
    /// <summary>Tells a child process the data folder that it is to load once.</summary>
    const string FolderVariable = "CORVALT_BENCH_PROFILE";

    const int FreshProcesses = 5, AutoSaves = 20, TrophySteps = 200;

    /// <summary>Long frames, so that a minute passes quickly.</summary>
    const float FrameTime = 0.25f;

    public string Name => "profile";

    public void Run(Budgets budgets)
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is { } given)
        {
            using var engine = EngineHost.Start(new EngineOptions { DataFolder = given });
            Console.Error.Write(Milliseconds(() => Load()));
            return;
        }

        string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;
        var frames = FramesThatSave(folder);
        double load = BestLoad(folder);

        // Reading the preferences is the serialiser's first use in a start of the game; without them the profile pays for that too.
        foreach (string file in Directory.GetFiles(folder, "preferences.*")) File.Delete(file);
        Console.WriteLine($"loading every model as the serialiser's first use: {BestLoad(folder):0} ms");
        Directory.Delete(folder, recursive: true);

        budgets.AtMost($"loading every model in a fresh process, best of {FreshProcesses}", load, 100, "ms");
        budgets.AtMost("frames of a periodic save of every model, 95th percentile", frames[frames.Count * 95 / 100], 8, "ms");
    }

    static PlayerProfile Load()
    {
        var profile = new PlayerProfile();
        profile.InitializeAsync().GetAwaiter().GetResult();
        return profile;
    }

    /// <summary>In milliseconds, rising. The idle frames between the saves would flatter the figure and are left out.</summary>
    static List<double> FramesThatSave(string folder)
    {
        using var engine = EngineHost.Start(new EngineOptions { DataFolder = folder });
        var controllers = Load().Controllers;
        CustomPlayerPrefs.SetInt(GamePrefs.TOTAL_SESSIONS_COUNT, 1, isSaveImmediately: true);
        PlayerProfile.GetModelController<PathToFameModelController>().CollectPathToFameElement(TrophySteps);

        List<double> frames = [];
        for (int save = 0; save < AutoSaves; save++)
        {
            foreach (var controller in controllers) controller.MarkAsDirty();
            double frame;
            do frame = Milliseconds(() => Loop.Step(FrameTime));
            while (!IsSaving());
            frames.Add(frame);
            while (IsSaving()) frames.Add(Milliseconds(() => Loop.Step(FrameTime)));
        }
        frames.Sort();
        return frames;

        bool IsSaving() => controllers.Any(controller => controller.HasSnapshot);
    }

    double BestLoad(string folder) =>
        Enumerable.Range(0, FreshProcesses).Min(_ => FreshProcess.Measure(this, FolderVariable, folder));

    static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
