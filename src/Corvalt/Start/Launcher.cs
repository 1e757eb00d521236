/*
 * Answers help and version requests at once; otherwise reads the options, takes the data folder's
 * lock and plays until the window is done. Report wraps these stages and turns an exception into a
 * log line and, where wanted, a notice. The exit code comes from the console log, which remembers
 * errors, so ConsoleLog has to exist before anything is reported.
 */
using System.Diagnostics;

namespace Corvalt;

/// <summary>The whole program for any catalogue: from the command line to the exit code.</summary>
public static class Launcher
{
    /// <param name="catalogue">Called here, so that a fault in it is reported like any other.</param>
    public static int Run(string[] args, Func<Catalogue> catalogue, AssetRef<SceneDefinition> firstScene)
    {
        if (CommandLine.Answer(args) is { } answer)
        {
            Console.WriteLine(answer);
            return ExitCode.Good;
        }

        using var console = new ConsoleLog();
        PlayOptions? options = null;
        // If reading throws, options stays null. No notice opens then, as Notice.IsWanted is still
        // false.
        Report(() => options = CommandLine.Read(args));
        if (options is null) return ExitCode.WrongOption;
        Notice.IsWanted = options.Seconds is null;

        Report(() =>
        {
            // Disposal runs backwards, so the lock goes last, after the cache and the log file are
            // done with the folder.
            using var dataLock = Enter(options.DataFolder);
            if (dataLock is null) return;
            using var logFile = LogFile.Attach(options.DataFolder);
            using var startupCache = new StartupCache(options.DataFolder);
            if (options.Seconds is null) MenuEntry.Refresh();
            // A second Report inside the first logs a failed game while the log file is still
            // attached.
            Report(() => Play(catalogue(), firstScene, options), options.DataFolder);
        }, options.DataFolder);
        return console.SawError ? ExitCode.Failed : ExitCode.Good;
    }

    /// <returns>None if the player has this game open already and sees it now.</returns>
    static DataLock? Enter(string folder)
    {
        // A run with a time limit sends no summons: the filter lets the exception go on to Report.
        try
        {
            return new DataLock(folder);
        }
        catch (TakenException taken) when (Notice.IsWanted)
        {
            var left = Summons.Send(taken);
            if (left is null) Log.Info("The game runs already, and its window comes forward.");
            return left;
        }
    }

    static void Play(Catalogue catalogue, AssetRef<SceneDefinition> firstScene, PlayOptions options)
    {
        var shot = options.Shot is { } path ? new ShotFile(path) : null;
        using var signals = new QuitSignals();
        using var window = new GameWindow(catalogue, firstScene, options);
        Log.Info($"{GameWindow.Title} {App.Version} started: {Screen.Width}x{Screen.Height}, {window.Display.Renderer.Quality} quality.");

        var played = Stopwatch.StartNew();
        // Without Seconds the comparison with null is false, so time alone never ends the game.
        window.RunUntil(() => signals.Received || played.Elapsed.TotalSeconds >= options.Seconds);

        if (shot is null) return;
        using var picture = window.Display.Photograph();
        shot.Write(picture);
    }

    /// <summary>Whatever ends the work becomes a line of the log.</summary>
    static void Report(Action work, string dataFolder = "")
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            if (error is HostException or DataFolderException) Log.Error(error.Message);
            else Log.Exception(error);
            if (error is TakenException) Notice.Show("start.taken");
            else if (error is DataFolderException) Notice.Show("start.unsaved", dataFolder);
            else if (error is DllNotFoundException) Notice.Show("start.tooOld");
            else Notice.Show("start.failed", Path.Combine(dataFolder, LogFile.Name));
        }
    }
}
