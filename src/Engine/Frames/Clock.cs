namespace Engine;

/// <summary>All the time there is: scaled and real seconds since the start, and the wall clock.</summary>
public static class Clock
{
    /// <summary>Scaled seconds between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>A longer hitch is not made up for.</summary>
    const float LongestFrame = 1f / 3;

    static TimeProvider wall = TimeProvider.System;

    // Summed in doubles: after some hours a float can no longer hold a frame.
    static double now, realNow, untilFixedStep;

    public static float Now => (float)now;
    public static float Delta { get; private set; }
    public static float RealNow => (float)realNow;
    public static float RealDelta { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>Counts from the next frame on.</summary>
    public static float Scale { get; set => field = MathF.Max(0, value); } = 1;

    public static DateTime Utc => wall.GetUtcNow().UtcDateTime;
    public static DateTime Local => DateTime.SpecifyKind(wall.GetLocalNow().DateTime, DateTimeKind.Local);

    /// <summary>The zone of <see cref="Local"/>; in a test it is not the machine's.</summary>
    public static TimeZoneInfo Zone => wall.LocalTimeZone;

    /// <summary>Called before input is handled, so that "the next frame" means the same in a click handler as anywhere else.</summary>
    internal static void BeginFrame() => Frame++;

    internal static void Advance(float seconds)
    {
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = RealDelta * Scale;
        realNow += RealDelta;
        now += Delta;
        untilFixedStep -= Delta;
    }

    internal static bool TakeFixedStep()
    {
        const double Rounding = 1e-7;
        if (untilFixedStep > Rounding) return false;
        untilFixedStep += FixedStep;
        return true;
    }

    internal static void Reset(TimeProvider wallClock)
    {
        wall = wallClock;
        now = realNow = Delta = RealDelta = Frame = 0;
        untilFixedStep = FixedStep;
        Scale = 1;
    }
}
