namespace Engine;

/// <summary>How one play of a clip differs from the clip as it was authored.</summary>
public readonly record struct VoiceOptions()
{
    /// <summary>None means the clip's own.</summary>
    public AudioBus? Bus { get; init; }

    public float Volume { get; init; } = 1;

    /// <summary>2 is an octave higher and half as long.</summary>
    public float Pitch { get; init; } = 1;

    public bool Loop { get; init; }

    public bool KeepAcrossScenes { get; init; }

    /// <summary>A place in the world, heard through the <see cref="AudioListener"/>; none is heard everywhere.</summary>
    public Vector3? Position { get; init; }

    /// <summary>The first <see cref="Voice.Intensity"/>.</summary>
    public float Intensity { get; init; } = 1;
}
