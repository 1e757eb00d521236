using Corvalt;

namespace Benchmarks;

/// <summary>
/// Whole frames of the <see cref="CrowdedBattle"/> with its HUD, at the quality that the machine chooses for itself; then those of a
/// slow machine at the faster pace, each of which takes four steps.
/// </summary>
sealed class PictureBenchmark : IBenchmark
{
    const int Frames = 100, WarmUp = 60;

    const float SlowFrame = 1f / 30, FasterPace = 2;

    public string Name => "picture";

    public void Run(Budgets budgets)
    {
        Measure(budgets, SampleVisit.Upright);
        Measure(budgets, SampleVisit.Wide);
    }

    static void Measure(Budgets budgets, (int Width, int Height) size)
    {
        using var display = new Display(size, Quality.Automatic);
        using var battle = new CrowdedBattle();
        Screen.Resize(size.Width, size.Height);
        for (int i = 0; i < CrowdedBattle.WarmUpSteps; i++)
        {
            battle.ShootAndStep();

            // Each digit is drawn once at each size that damage takes on, and kept: the frames below find most of them there.
            display.PaintUi(since: null);
        }

        var renderer = display.Renderer;
        var own = TimeSpan.Zero;
        var frames = Timing.Of(() =>
        {
            battle.ShootAndStep();
            display.Draw();
            Display.Present();
            own += renderer.OwnTime;
        }, Frames, WarmUp);

        string what = $"{CrowdedBattle.Enemies} enemies at {size.Width} x {size.Height} ({renderer.Quality}, scale {renderer.Scale:0.##})";
        budgets.AtLeast(what, 1000 / frames.Mean, 30, "frames a second");
        budgets.AtMost("drawing", renderer.DrawCalls, 200, "calls");
        budgets.AtMost("culling and batching", own.TotalMilliseconds / (Frames + WarmUp), 6, "ms");
        budgets.AtMost("garbage, with digits at new sizes", frames.BytesPerStep, 1000, "bytes a frame");

        Clock.Scale = FasterPace;
        var slow = Enumerable.Range(0, Frames).Select(_ =>
        {
            battle.Shoot();
            return FrameCost.Measure(SlowFrame, display);
        }).ToList();
        budgets.AtLeast($"the same at x{FasterPace}, in four steps a frame", 1000 / slow.Average(frame => frame.Whole), 30, "frames a second");
        budgets.AtMost("its steps and UI", slow.Average(frame => frame.Own), 6, "ms");
    }
}
