namespace Game;

/// <summary>Sweeps from side to side over the start point, down the screen whichever way it was shot.</summary>
public sealed class ZigZagPathFollower : TimedPathFollower
{
    /// <summary>It has one straight line more than turns.</summary>
    public int TurnCount = 1;

    /// <summary>How far one zig and one zag advance together.</summary>
    public float PeriodLength = 0.1f;

    /// <summary>From side to side.</summary>
    public float Amplitude = 0.1f;

    /// <summary>Seconds.</summary>
    public float TimeOnOneLine;

    protected override float Duration => TimeOnOneLine * (TurnCount + 1);

    protected override Vector3 OffsetAt(float share)
    {
        float lines = share * (TurnCount + 1);
        float swing = 1 - MathF.Abs(lines % 2 - 1);
        return new((swing - 0.5f) * Amplitude, 0, (TurnCount / 4f - lines / 2) * PeriodLength);
    }
}
