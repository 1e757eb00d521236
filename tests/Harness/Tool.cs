using System.Text.RegularExpressions;

namespace Harness;

/// <summary>What the developers' tools have in common: how they answer --help, and a word that they don't know.</summary>
public static class Tool
{
    /// <summary>It measures or photographs the game, so no frame does more than a player's.</summary>
    public static bool IsRunning { get; private set; }

    /// <param name="chapter">The one of tests/README.md that describes the tool.</param>
    /// <returns>The exit code.</returns>
    public static int Run(string chapter, string[] args, Func<int> work)
    {
        if (args.Intersect(["--help", "-h"]).Any())
        {
            Console.WriteLine(Read(chapter));
            return 0;
        }
        IsRunning = true;
        try
        {
            return work();
        }
        catch (Exception error) when (error.GetBaseException() is ToolException wrong)
        {
            Console.Error.WriteLine(wrong.Message);
            return 2;
        }
        finally
        {
            IsRunning = false;
        }
    }

    /// <summary>The words of an environment variable; none if it is not set.</summary>
    public static string[] Words(string variable) =>
        Environment.GetEnvironmentVariable(variable)?.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>The numbers of an environment variable, or the usual ones.</summary>
    public static T[] Numbers<T>(string variable, params T[] usual) where T : IParsable<T> => Words(variable) is not [_, ..] words ? usual :
    [
        .. words.Select(word => T.TryParse(word, null, out var number)
            ? number
            : throw new ToolException($"{variable}: expected numbers, as {string.Join(' ', usual.Take(3))}; found \"{word}\".")),
    ];

    /// <summary>The words, if each of them is known; for no words, the usual ones or all that are.</summary>
    /// <param name="isKnown">Where more words have a meaning than those that are listed.</param>
    public static string[] Choose(
        this IEnumerable<string> words, IEnumerable<string> known, string[]? usual = null, Func<string, bool>? isKnown = null)
    {
        string[] chosen = [.. words], all = [.. known];
        return Array.Find(chosen, word => !(isKnown?.Invoke(word) ?? all.Contains(word))) is { } unknown
            ? throw new ToolException($"\"{unknown}\": expected some of {string.Join(", ", all)}. --help tells more.")
            : chosen is [] ? usual ?? all : chosen;
    }

    /// <summary>As plain text.</summary>
    static string Read(string chapter)
    {
        using var manual = new StreamReader(typeof(Tool).Assembly.GetManifestResourceStream("README.md")!);
        string text = manual.ReadToEnd().Split($"\n## {chapter}\n")[1].Split("\n## ")[0].Trim();
        return Regex.Replace(text, @"^\|[-| ]+\n|^\| | \|$|`", "", RegexOptions.Multiline).Replace(" | ", "\n    ");
    }
}
