namespace Engine;

/// <summary>All the time there is: scaled and real seconds since the start, and the date.</summary>
public static class Clock
{
    /// <summary>Scaled seconds between two fixed steps.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>
    /// Scaled seconds. In a longer step the area of a blow would come and go unseen. A monitor's 1/60 may measure a little more, and
    /// is one.
    /// </summary>
    internal const float LongestStep = 1.02f / 60;

    /// <summary>A longer hitch is not made up for.</summary>
    const float LongestFrame = 1f / 3;

    /// <summary>
    /// Nor by the game beyond this: where a machine is too slow for so many steps, the game slows down, and the picture doesn't freeze.
    /// </summary>
    const float LongestGameFrame = 0.1f;

    static GameDate date = new(TimeProvider.System);

    // Summed in doubles: after some hours a float can no longer hold a frame.
    static double now, realNow, untilFixedStep;

    /// <summary>Real seconds of this frame that are still to run, and the share of them in which the game goes on.</summary>
    static float left, share;

    public static float Now => (float)now;
    public static float Delta { get; private set; }
    public static float RealNow => (float)realNow;
    public static float RealDelta { get; private set; }

    /// <summary>Counts the steps, so that whoever waits for the next one never skips any. A long frame has several.</summary>
    public static int Frame { get; private set; }

    /// <summary>Counts from the next step on.</summary>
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

    /// <summary>The frame holds time for another step.</summary>
    internal static bool IsBehind => left > 0;

    /// <summary>Called before input is handled, so that "the next frame" means the same in a click handler as anywhere else.</summary>
    internal static void BeginStep() => Frame++;

    internal static void BeginFrame(float seconds)
    {
        left = Math.Clamp(seconds, 0, LongestFrame);
        share = MathF.Min(1, LongestGameFrame / left);
    }

    /// <summary>
    /// Takes one of the equal steps that are left. They are counted anew each time, since the last one may have changed the pace.
    /// </summary>
    internal static void Advance()
    {
        float game = App.IsPaused ? 0 : left * share * Scale;
        float steps = MathF.Max(1, MathF.Ceiling(game / LongestStep));
        (RealDelta, Delta) = (left / steps, game / steps);
        left -= RealDelta;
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
        now = realNow = Delta = RealDelta = left = Frame = 0;
        untilFixedStep = FixedStep;
        Scale = 1;
    }

    static DateTime ToLocal(DateTime utc) => DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(utc, Zone), DateTimeKind.Local);
}
