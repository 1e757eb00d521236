using System.Runtime.InteropServices;

namespace Corvalt;

/// <summary>What the player's keyboard has on its letter keys: the game knows them only by their places.</summary>
static partial class KeyNames
{
    /// <summary>How the hardware counts the keys of each row, from its first letter in the USA.</summary>
    static readonly (int Code, string Letters)[] Rows = [(16, "QWERTYUIOP"), (30, "ASDFGHJKL"), (44, "ZXCVBNM")];

    static readonly Dictionary<Key, string> names = [];

    /// <summary>None where the window system does not tell, or for a key without a Latin letter.</summary>
    public static string? Of(Key letter) => names.GetValueOrDefault(letter);

    /// <summary>Looks again: the player may have taken another layout.</summary>
    public static void Refresh()
    {
        nint display = OperatingSystem.IsLinux() ? Xlib.CurrentDisplay() : 0;
        int layout = display == 0 ? 0 : LayoutOnX11(display);
        names.Clear();
        foreach (var (code, letters) in Rows)
        {
            for (int i = 0; i < letters.Length; i++)
            {
                char sign = display != 0 ? OnX11(display, layout, code + i) : OperatingSystem.IsWindows() ? OnWindows(code + i) : default;
                if (IsLatin(sign)) names[Key.A + (letters[i] - 'A')] = char.ToUpperInvariant(sign).ToString();
            }
        }
    }

    /// <summary>Or a sign that has a letter's place. A keyboard for another script has the letters of the USA beside its own.</summary>
    static bool IsLatin(char sign) => sign is > ' ' and < '\u007F' or > '\u00A0' and < '\u0250';

    static char OnWindows(int code)
    {
        const uint ToKey = 1, ToCharacter = 2, ExceptDeadMark = 0x7FFFFFFF;
        return (char)(Map(Map((uint)code, ToKey), ToCharacter) & ExceptDeadMark);
    }

    static int LayoutOnX11(nint display)
    {
        Xlib.GetKeyboard(display, Xlib.AnyKeyboard, out var keyboard);
        return keyboard.Layout;
    }

    /// <summary>Of several layouts that the player switches between, another one may have the Latin letters.</summary>
    static char OnX11(nint display, int layout, int code)
    {
        const int Layouts = 4, FirstCode = 8, Latin1 = 0xFF, Unicode = 0x1000000;
        for (int i = -1; i < Layouts; i++)
        {
            nint key = Xlib.KeyAt(display, (byte)(code + FirstCode), i < 0 ? layout : i);
            char sign = key <= Latin1 ? (char)key : key is > Unicode and <= Unicode + char.MaxValue ? (char)(key - Unicode) : default;
            if (IsLatin(sign)) return sign;
        }
        return default;
    }

    [LibraryImport("user32.dll", EntryPoint = "MapVirtualKeyW")]
    private static partial uint Map(uint code, uint kind);
}
