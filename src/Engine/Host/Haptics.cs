namespace Engine;

public enum HapticPreset
{
    None = -1,
    Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact, RigidImpact, SoftImpact,
}

/// <summary>A desktop does not vibrate: what the game asks for is only remembered.</summary>
public static class Haptics
{
    /// <summary>Something shakes when one is played. False unless a test says otherwise.</summary>
    public static bool AreFelt { get; set; }

    public static bool IsStarted { get; private set; }
    public static bool Enabled { get; set; }

    /// <summary>The last one played while haptics were on.</summary>
    public static HapticPreset LastPlayed { get; private set; }

    public static void Start() => IsStarted = true;

    public static void Play(HapticPreset preset)
    {
        if (Enabled) LastPlayed = preset;
    }

    internal static void Reset() => (AreFelt, IsStarted, Enabled, LastPlayed) = (false, false, true, HapticPreset.None);
}
