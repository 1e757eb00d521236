namespace Engine;

/// <summary>The ears for sound that has a position. The one enabled last hears; without any, such sound is silent.</summary>
public sealed class AudioListener : Component
{
    /// <summary>Nothing is ever heard by one ear alone.</summary>
    const float WidestPan = 0.7f;

    static readonly List<AudioListener> listening = [];

    /// <summary>Up to this distance a sound has its full volume; wide, since the ears ride on a camera high above the field.</summary>
    public float FullWithin = 30;

    /// <summary>From this distance on it is silent.</summary>
    public float SilentBeyond = 70;

    /// <summary>This far to one side it is panned the most.</summary>
    public float PanDistance = 12;

    protected override void OnActivated() => listening.Add(this);

    protected override void OnDeactivated() => listening.Remove(this);

    internal static (float Left, float Right) Hear(Vector3 position)
    {
        if (listening.Count == 0) return (0, 0);

        var ears = listening[^1];
        var offset = ears.Transform.DirectionToLocal(position - ears.Transform.Position);
        float near = 1 - Maths.InverseLerp(ears.FullWithin, ears.SilentBeyond, offset.Length());
        float pan = WidestPan * Maths.Clamp(offset.X / ears.PanDistance, -1, 1);
        return (near * MathF.Sqrt(1 - pan), near * MathF.Sqrt(1 + pan));
    }
}
