using System.Diagnostics;
using System.Runtime;
using Corvalt;

namespace Benchmarks;

/// <summary>The milliseconds that one frame took, and what they went on.</summary>
/// <param name="Whole">By the wall clock; the three parts after it are the main thread's own work.</param>
/// <param name="Compiling">Part of the others, as is <paramref name="Collecting"/>.</param>
readonly record struct FrameCost(double Whole, double Step, double World, double Ui, double Compiling, double Collecting)
{
    /// <summary>What a graphics card would not take off the processor.</summary>
    public double Own => Step + Ui;

    /// <param name="display">None for a step that is not drawn.</param>
    public static FrameCost Measure(float seconds, Display? display)
    {
        var (compiled, collected) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
        var (start, lap) = (Stopwatch.GetTimestamp(), ThreadClock.Milliseconds);
        Loop.Step(seconds);
        double step = Lap();
        display?.PaintUi(start);
        double ui = Lap();
        display?.Compose();
        double world = Lap();
        if (display is not null) Display.Present();
        return new(
            Stopwatch.GetElapsedTime(start).TotalMilliseconds, step, world, ui,
            (JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds,
            (GC.GetTotalPauseDuration() - collected).TotalMilliseconds);

        double Lap() => -lap + (lap = ThreadClock.Milliseconds);
    }

    public override string ToString() =>
        $"{Whole:0} ms (step {Step:0}, world {World:0}, UI {Ui:0}; compiling {Compiling:0}, collecting {Collecting:0})";
}
