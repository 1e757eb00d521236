using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>How a second start brings the window of the first forward: by a file, which the first one deletes as it comes.</summary>
static partial class Summons
{
    const string FileName = "summons";
    const int Anybody = -1;

    /// <summary>An impatient player starts the game twice, and it answers only when its window is open.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(15);

    /// <returns>False if the running game does not answer.</returns>
    public static bool Send(string folder)
    {
        string file = Path.Combine(folder, FileName);

        // Windows lets only the program that the player has just started choose the window in front.
        if (OperatingSystem.IsWindows()) AllowForeground(Anybody);
        return Files.Attempt(() => File.WriteAllText(file, "")) && SpinWait.SpinUntil(() => !File.Exists(file), Patience);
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
