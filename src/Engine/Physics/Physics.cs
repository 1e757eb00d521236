namespace Engine;

/// <summary>
/// Asks what is where. Every query sees positions and flags as they are at the call and skips what is switched off. One that is
/// given a buffer makes no garbage, fills it at most, and returns how many it wrote.
/// </summary>
public static partial class Physics
{
    public static Vector3 Gravity => new(0, -9.81f, 0);

    public static LayerTable Layers { get; private set; } = new();

    internal static void FixedStep()
    {
        Bodies.Step(Clock.FixedStep);
        Contacts.Test();
    }

    /// <summary>Some colliders are on for one frame only, and a short frame may have no fixed step.</summary>
    internal static void EndFixedSteps()
    {
        if (Clock.Delta > 0 && Contacts.TestedInFrame != Clock.Frame) Contacts.Test();
        Broadphase.ForgetGone();
    }

    internal static void Reset(LayerTable layers)
    {
        Layers = layers;
        Broadphase.Reset();
        Bodies.Reset();
        Contacts.Reset();
        hits.Clear();
    }

    static int Fill<T>(Span<T> buffer, Span<T> found)
    {
        int count = Math.Min(buffer.Length, found.Length);
        found[..count].CopyTo(buffer);
        return count;
    }
}
