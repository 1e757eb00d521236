using System.Globalization;

namespace Engine;

/// <summary>All that the host hands in. The defaults are silent: the game cannot tell a window from a test.</summary>
public sealed record EngineOptions
{
    /// <summary>Where the player's files live.</summary>
    public required string DataFolder { get; init; }

    public IFileSystem FileSystem { get; init; } = new Disk();

    public Catalogue Catalogue { get; init; } = new();

    public TimeProvider WallClock { get; init; } = TimeProvider.System;

    /// <summary>For the shared random numbers; none gives another game each time.</summary>
    public int? Seed { get; init; }

    public IInputSource? Input { get; init; }

    /// <summary>Without one, sounds keep their time but are never rendered.</summary>
    public IAudioDevice? Audio { get; init; }

    /// <summary>The window's client area at the start, in pixels.</summary>
    public (int Width, int Height) ScreenSize { get; init; } = (540, 960);

    /// <summary>The player's language and region. Numbers and dates never follow it.</summary>
    public CultureInfo SystemCulture { get; init; } = CultureInfo.CurrentUICulture;

    /// <summary>Shows an http or https page in the player's browser.</summary>
    public Action<Uri>? OpenUrl { get; init; }

    /// <summary>Shows one of the <see cref="LocalNotifications"/> on the desktop.</summary>
    public Action<Notification>? Notify { get; init; }

    public bool IsDevelopment { get; init; }
}
