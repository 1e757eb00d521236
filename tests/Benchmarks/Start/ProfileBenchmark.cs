/*
 * Measures two costs of the profile against budgets: the load, in fresh processes, and the worst
 * frame of a save, in this one. The saves run first because they also fill the folder that the
 * fresh processes then load. Each of those runs the benchmark again and ends in the Serve call at
 * the top of Run.
 */
using System.Diagnostics;
using Game;

namespace Benchmarks;

/// <summary>Loads a profile that has every file, in fresh processes, and saves all of it again and again on the real disk.</summary>
sealed class ProfileBenchmark : IBenchmark
{
    const int FreshProcesses = 5, AutoSaves = 5, TrophySteps = 200;

    /// <summary>Long frames, so that a minute passes quickly.</summary>
    const float FrameTime = 0.25f;

    public string Name => "profile";

    public void Run(Budgets budgets)
    {
        // Must stay first: a fresh process that got past it would do the saves and start processes
        // of its own.
        FreshProcess.Serve(MillisecondsToLoad);
        string folder = Directory.CreateTempSubdirectory("corvalt-").FullName;
        var frames = FramesThatSave(folder);
        double load = Enumerable.Range(0, FreshProcesses).Min(_ => FreshProcess.Ask<double>(this, folder));
        Directory.Delete(folder, recursive: true);

        budgets.AtMost($"loading every model in a fresh process, best of {FreshProcesses}", load, 100, "ms");
        // The list is sorted, so of 5 saves index 2 is the median.
        budgets.AtMost("the worst frame of a periodic save of every model, median", frames[frames.Count / 2], 16, "ms");
    }

    static PlayerProfile Load()
    {
        var profile = new PlayerProfile();
        profile.InitializeAsync().GetAwaiter().GetResult();
        return profile;
    }

    /// <summary>The worst of each save, in milliseconds, rising.</summary>
    static List<double> FramesThatSave(string folder)
    {
        using var engine = EngineHost.Start(new EngineOptions { DataFolder = folder });
        var profile = Load();
        CustomPlayerPrefs.SetInt(GamePrefs.TOTAL_SESSIONS_COUNT, 1, isSaveImmediately: true);
        PlayerProfile.GetModelController<PathToFameModelController>().CollectPathToFameElement(TrophySteps);

        List<double> frames = [];
        for (int save = 0; save < AutoSaves; save++)
        {
            foreach (var controller in profile.Controllers) controller.MarkAsDirty();
            double frame;
            // Each pass overwrites the figure, so only the frame in which the save began is kept,
            // not the idle ones before it.
            do frame = Milliseconds(() => Loop.Step(FrameTime));
            while (!profile.IsSaving);

            while (profile.IsSaving)
            {
                // The disk works in real time.
                Thread.Sleep(1);
                // The sleep above stays outside the measured time.
                frame = Math.Max(frame, Milliseconds(() => Loop.Step(FrameTime)));
            }
            frames.Add(frame);
        }
        frames.Sort();
        return frames;
    }

    static double MillisecondsToLoad(string folder)
    {
        // The engine starts before the clock does, so its own start isn't counted.
        using var engine = EngineHost.Start(new EngineOptions { DataFolder = folder });
        return Milliseconds(() => Load());
    }

    static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
