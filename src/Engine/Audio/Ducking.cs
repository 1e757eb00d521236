namespace Engine;

/// <summary>Lowers a bus while something more important plays.</summary>
/// <param name="fall">Volume a second by which it gives way.</param>
/// <param name="rise">Volume a second by which it comes back.</param>
sealed class Ducking(float fall, float rise)
{
    float wanted = 1;

    /// <summary>What is left of the bus's volume just now.</summary>
    public float Level { get; private set; } = 1;

    /// <summary>Holds for the next step; the lowest wish wins.</summary>
    public void Ask(float level) => wanted = MathF.Min(wanted, level);

    public void Step(float dt) => (Level, wanted) = (Maths.MoveTowards(Level, wanted, dt * (wanted < Level ? fall : rise)), 1);

    public void Reset() => (Level, wanted) = (1, 1);
}
