namespace Engine;

/// <summary>All the time there is: scaled and real seconds since the start, and the date.</summary>
public static class Clock
{
    /// <summary>Scaled seconds between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>A longer hitch is not made up for.</summary>
    const float LongestFrame = 1f / 3;

    static GameDate date = new(TimeProvider.System);

    // Summed in doubles: after some hours a float can no longer hold a frame.
    static double now, realNow, untilFixedStep;

    public static float Now => (float)now;
    public static float Delta { get; private set; }
    public static float RealNow => (float)realNow;
    public static float RealDelta { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>Counts from the next frame on.</summary>
    public static float Scale { get; set => field = MathF.Max(0, value); } = 1;

    /// <summary>The game's date, which never goes back. Whatever the player waits for asks this.</summary>
    public static DateTime Utc => date.Utc;

    public static DateTime Local => ToLocal(date.Utc);

    /// <summary>What the machine's clock says now. It may have been set back; only the log and the player's real day go by it.</summary>
    public static DateTime MachineUtc => date.MachineUtc;

    public static DateTime MachineLocal => ToLocal(date.MachineUtc);

    /// <summary>The zone of <see cref="Local"/>; in a test it is not the machine's.</summary>
    public static TimeZoneInfo Zone => date.Zone;

    /// <summary>No date was kept with the player's files yet, so <see cref="RunOnFrom"/> must be told how late they are.</summary>
    public static bool IsDateNew => date.IsNew;

    /// <summary>Moves the date on to that one, if it has not come so far.</summary>
    public static void RunOnFrom(DateTime utc) => date.RunOnFrom(utc);

    /// <summary>Notes the date in the preferences. It must reach the disk with whatever holds dates.</summary>
    public static void StoreDate() => date.Store();

    /// <summary>Called before input is handled, so that "the next frame" means the same in a click handler as anywhere else.</summary>
    internal static void BeginFrame() => Frame++;

    internal static void Advance(float seconds)
    {
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = App.IsPaused ? 0 : RealDelta * Scale;
        realNow += RealDelta;
        now += Delta;
        untilFixedStep -= Delta;
        date.Advance(RealDelta);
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
        date = new(wallClock);
        date.Restore();
        now = realNow = Delta = RealDelta = Frame = 0;
        untilFixedStep = FixedStep;
        Scale = 1;
    }

    static DateTime ToLocal(DateTime utc) => DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(utc, Zone), DateTimeKind.Local);
}
