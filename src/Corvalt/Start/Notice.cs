using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Content;

namespace Corvalt;

/// <summary>Says in a window why the game does not open: whoever started it with a double-click sees no console.</summary>
static partial class Notice
{
    const string File = "Texts/start.json";
    const uint ErrorInFront = 0x10010;

    /// <summary>Off for a run that nobody watches: it would wait for an answer.</summary>
    public static bool IsWanted { get; set; }

    /// <param name="term">What it means for the player, and what he can do.</param>
    /// <param name="place">The file or folder that this names.</param>
    public static void Show(string term, string place = "")
    {
        if (!IsWanted) return;
        string text = string.Format(CultureInfo.InvariantCulture, Translate(term), place);
        if (OperatingSystem.IsWindows()) MessageBox(0, text, GameWindow.Title, ErrorInFront);
        else if (OperatingSystem.IsMacOS()) ShowAlert(text);
        else X11Notice.Show(GameWindow.Title, text, Translate("start.ok"));
    }

    // The player's choice of a language is not known before the game has opened.
    static string Translate(string term)
    {
        var texts = new TextTable().Add(ContentFiles.Read(File), File);
        return texts.Find(term, LanguageNames.Of(SystemCulture.Current.TwoLetterISOLanguageName))
            ?? texts.Find(term, LanguageNames.English)!;
    }

    static void ShowAlert(string text)
    {
        const string Script = "on run argv\ndisplay alert (item 1 of argv) message (item 2 of argv) as critical\nend run";
        try
        {
            using var alert = Process.Start("osascript", ["-e", Script, GameWindow.Title, text]);
            alert.WaitForExit();
        }
        catch (Win32Exception error)
        {
            Log.Warning($"The player could not be told: {error.Message}");
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
