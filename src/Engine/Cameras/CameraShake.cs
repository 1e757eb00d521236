namespace Engine;

/// <summary>Makes the picture of a virtual camera tremble. It only ever shifts the camera, so its planes keep their directions.</summary>
public static class CameraShake
{
    /// <summary>World units that the largest shake throws the camera.</summary>
    const float Reach = 0.55f;

    /// <summary>Seconds in which the largest shake dies away; smaller ones end sooner.</summary>
    const float Seconds = 0.7f;

    /// <summary>Radians a second sideways and upwards; unrelated, so that the path never repeats.</summary>
    static readonly Vector2 Pace = new(53, 67);

    static float strength, time;

    /// <summary>From 0.1 for a heavy step to 1 for a boss's death. Many small ones at once do not add up to an earthquake.</summary>
    public static void Add(float size) => strength = MathF.Max(strength, MathF.Sqrt(Maths.Clamp01(size)));

    internal static Vector2 Advance(float dt)
    {
        strength = MathF.Max(0, strength - dt / Seconds);
        time = strength > 0 ? time + dt : 0;
        return Vector2.Sin(Pace * time) * (Reach * strength * strength);
    }

    internal static void Reset() => strength = time = 0;
}
