/*
 * Copies a game's data folder, together with the time on its wall clock, to a folder for one land
 * and player, and later puts both back, so that play resumes from the same files at the same hour.
 */
using System.Globalization;

namespace Benchmarks;

/// <summary>The profiles with which a career came to each land. CORVALT_STANDINGS names the folder that keeps them.</summary>
sealed class Standings(string player)
{
    const string ClockFile = "clock.txt";

    static readonly string? Root = Environment.GetEnvironmentVariable("CORVALT_STANDINGS");

    public static bool AreKept => Root is not null;

    /// <summary>To be called while the game is closed.</summary>
    public void Keep(string land, EngineTest game)
    {
        Copy(game.DataFolder, FolderOf(land));
        // Written after the copy, which empties the folder first. It also replaces a clock file
        // that an earlier restore left in the data folder.
        File.WriteAllText(Path.Combine(FolderOf(land), ClockFile), game.WallClock.GetUtcNow().ToString("O", CultureInfo.InvariantCulture));
    }

    /// <inheritdoc cref="Keep"/>
    public void Restore(string land, EngineTest game)
    {
        Copy(FolderOf(land), game.DataFolder);
        string time = File.ReadAllText(Path.Combine(game.DataFolder, ClockFile));
        game.WallClock.AdjustTime(DateTimeOffset.Parse(time, CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Makes the target a mirror: what it held before is deleted, so no stale file survives and
    /// File.Copy, which refuses to overwrite, meets none. Empty subfolders are not carried over.
    /// </summary>
    static void Copy(string from, string to)
    {
        if (Directory.Exists(to)) Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        foreach (string file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    string FolderOf(string land) =>
        Path.Combine(Root ?? throw new ToolException("CORVALT_STANDINGS names no folder."), land, player);
}
