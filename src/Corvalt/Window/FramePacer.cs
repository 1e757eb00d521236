using System.Diagnostics;

namespace Corvalt;

/// <summary>Measures frames, and holds them to the monitor's pace where the driver does not wait for the monitor itself.</summary>
sealed class FramePacer
{
    /// <summary>For a monitor that does not tell its rate.</summary>
    const int UsualRate = 60;

    /// <summary>The cap lies a little above the monitor's rate, so that it never fights a vertical sync that works.</summary>
    const double Headroom = 1.05;

    readonly Stopwatch watch = Stopwatch.StartNew();
    double lastFrame, due;

    /// <summary>Pictures a second of the monitor; 0 if unknown.</summary>
    public int Rate { get; set; }

    /// <summary>Seconds since the last call.</summary>
    public float TakeStep()
    {
        double now = watch.Elapsed.TotalSeconds, step = now - lastFrame;
        lastFrame = now;
        return (float)step;
    }

    public void WaitForNextFrame()
    {
        // Counted from when the last frame was due, so that oversleeping is made up for; a slow frame is not.
        double now = watch.Elapsed.TotalSeconds;
        due = Math.Max(now, due + 1 / (Headroom * (Rate > 0 ? Rate : UsualRate)));
        if (due > now) Thread.Sleep(TimeSpan.FromSeconds(due - now));
    }
}
