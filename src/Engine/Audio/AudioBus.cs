namespace Engine;

/// <summary>One volume and one mute for many voices. They are independent, and both act at once.</summary>
[Shared]
public sealed class AudioBus
{
    public static AudioBus Music { get; } = new();
    public static AudioBus Effects { get; } = new();
    public static AudioBus Interface { get; } = new();

    /// <summary>0..1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Audio.SendLevels();
        }
    } = 1;

    /// <summary>Muted voices play on unheard.</summary>
    public bool Muted
    {
        get;
        set
        {
            field = value;
            Audio.SendLevels();
        }
    }

    public bool IsPlaying => Audio.IsPlayingOn(this);

    internal float Gain => Muted ? 0 : Volume;

    public void StopAll() => Audio.StopAllOn(this);

    internal static void Reset()
    {
        foreach (var bus in new[] { Music, Effects, Interface }) (bus.Volume, bus.Muted) = (1, false);
    }
}
