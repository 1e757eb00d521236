using System.Globalization;

namespace Engine;

public enum PlatformKind { Windows, MacOS, Linux }

// What the program is, and the machine it runs on.
public static partial class App
{
    const string DeviceIdKey = "engine_device_id";

    static readonly Version release = typeof(App).Assembly.GetName().Version!;
    static Action<Uri>? browser;

    /// <summary>Three numbers, such as "1.7.0".</summary>
    public static string Version { get; } = release.ToString(3);

    /// <summary>The version as one number that rises with it: 1.7.0 is 10700.</summary>
    public static int Build => (release.Major * 100 + release.Minor) * 100 + release.Build;

    public static PlatformKind Platform =>
        OperatingSystem.IsWindows() ? PlatformKind.Windows : OperatingSystem.IsMacOS() ? PlatformKind.MacOS : PlatformKind.Linux;

    /// <summary>Random, and the same as long as the preferences last.</summary>
    public static string DeviceId
    {
        get
        {
            if (Preferences.GetString(DeviceIdKey).Length == 0)
            {
                Preferences.SetString(DeviceIdKey, Guid.NewGuid().ToString("N"));
                Preferences.Save();
            }
            return Preferences.GetString(DeviceIdKey);
        }
    }

    /// <summary>The player's own. The process runs in the invariant one.</summary>
    public static CultureInfo SystemCulture { get; private set; } = CultureInfo.InvariantCulture;

    /// <summary>Its English name, such as "German"; "English" when the system names none.</summary>
    public static string SystemLanguage =>
        SystemCulture.Name.Length > 0 ? SystemCulture.EnglishName.Split(" (")[0] : LanguageNames.English;

    /// <summary>Two capital letters; "US" when the system names none.</summary>
    public static string Region => SystemCulture.Name.Split('-').Skip(1).FirstOrDefault(part => part.Length == 2) ?? "US";

    /// <summary>True unless a test says otherwise.</summary>
    public static bool NetworkReachable { get; set; }

    /// <summary>Shows a web page in the player's browser. Any other address is refused: the system would run it.</summary>
    public static void OpenUrl(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
            Log.Warning($"\"{url}\" was not opened: expected an http or https address.");
        else if (browser is not null) Guard.Run(browser, page);
    }

    static void ResetDevice(EngineOptions options)
    {
        SystemCulture = options.SystemCulture;
        browser = options.OpenUrl;
        NetworkReachable = true;
    }
}
