using System.Diagnostics;

namespace Corvalt;

/// <summary>Measures frames, and holds them to the monitor's pace where the driver does not wait for the monitor itself.</summary>
/// <param name="monitorRate">Pictures a second of the monitor; 0 if unknown.</param>
sealed class FramePacer(Func<int> monitorRate)
{
    /// <summary>For a monitor that does not tell its rate.</summary>
    const int UsualRate = 60;

    /// <summary>The cap lies a little above the monitor's rate, so that it never fights a vertical sync that works.</summary>
    const double Headroom = 1.05;

    /// <summary>Seconds between two questions for the rate: the window may have moved to another monitor.</summary>
    const double AskEvery = 2;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly SteadySteps steps = new();
    double lastFrame, due, nextQuestion;
    int rate;

    /// <summary>Seconds since the last call, without the jitter of measuring them.</summary>
    public float TakeStep()
    {
        double now = watch.Elapsed.TotalSeconds, step = now - lastFrame;
        lastFrame = now;
        return (float)steps.Next(step);
    }

    public void WaitForNextFrame()
    {
        double now = watch.Elapsed.TotalSeconds;
        if (now >= nextQuestion) (rate, nextQuestion) = (monitorRate(), now + AskEvery);

        // Counted from when the last frame was due, so that oversleeping is made up for; a slow frame is not.
        due = Math.Max(now, due + 1 / (Headroom * (rate > 0 ? rate : UsualRate)));
        if (due > now) Thread.Sleep(TimeSpan.FromSeconds(due - now));
    }
}
