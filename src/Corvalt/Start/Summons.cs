using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>How a second start brings the window of the first forward: by a file, which the first one deletes as it comes.</summary>
static partial class Summons
{
    const string FileName = "summons";
    const int Anybody = -1;

    /// <summary>An impatient player starts the game twice, and it answers only when its window is open.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(15);

    /// <summary>Between two looks whether it has come or gone.</summary>
    static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    /// <summary>Calls the game that has the folder. One that is just closing does not come, but leaves the folder to this one.</summary>
    /// <returns>The folder's lock; none if the window has come forward.</returns>
    /// <exception cref="TakenException">It neither comes nor leaves.</exception>
    public static DataLock? Send(TakenException taken)
    {
        string file = Path.Combine(taken.Folder, FileName);

        // Windows lets only the program that the player has just started choose the window in front.
        if (OperatingSystem.IsWindows()) AllowForeground(Anybody);
        if (!Files.Attempt(() => File.WriteAllText(file, ""))) throw taken;

        for (var waited = Stopwatch.StartNew(); File.Exists(file); Thread.Sleep(Pause))
        {
            if (DataLock.TryTake(taken.Folder) is { } left)
            {
                Take(taken.Folder);
                return left;
            }
            if (waited.Elapsed > Patience) throw taken;
        }
        return null;
    }

    /// <summary>Whether somebody has called since the last time.</summary>
    public static bool Take(string folder)
    {
        string file = Path.Combine(folder, FileName);
        return File.Exists(file) && Files.Attempt(() => File.Delete(file));
    }

    [LibraryImport("user32.dll", EntryPoint = "AllowSetForegroundWindow")]
    private static partial void AllowForeground(int process);
}
