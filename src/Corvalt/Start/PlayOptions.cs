namespace Corvalt;

/// <summary>What the command line can say.</summary>
public sealed record PlayOptions
{
    /// <summary>Where the player's files live.</summary>
    public string DataFolder { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        GameWindow.Title);

    /// <summary>Quit this long after the first scene has appeared. Nobody watches such a run, so it never pauses.</summary>
    public double? Seconds { get; init; }

    /// <summary>The file that gets a picture of the last frame.</summary>
    public string? Shot { get; init; }

    /// <summary>The window's client area; none gives the usual size, fitted to the monitor.</summary>
    public (int Width, int Height)? Size { get; init; }

    public Quality Quality { get; init; } = Quality.Automatic;
}
