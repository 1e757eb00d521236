/*
 * Measures frames of real battles, land by land, once the pilot's play has let a crowd gather. Run
 * opens a display and a Fight for each land; the Fight's constructor plays undrawn steps until the
 * crowd is there, and Frame then times one frame at a time for Run to average against the budgets.
 * The fight lives on between frames, so each starts where the last one ended.
 */
using Corvalt;

namespace Benchmarks;

/// <summary>Real fights of the late lands at 1280 x 720: the pilot plays until the horde is there, and then whole frames are timed.</summary>
sealed class HordesBenchmark : IBenchmark
{
    const int Horde = 250, Frames = 100, WarmUp = 40;
    const float MostSeconds = 420;

    public string Name => "hordes";

    public void Run(Budgets budgets)
    {
        foreach (string land in Tool.Words("CORVALT_LANDS").Choose(LandLevels.ByLocation.Keys, ["city", "forest-2", "inferno-2"]))
        {
            using var display = new Display(SampleVisit.Wide, Quality.Automatic);
            using var fight = new Fight(land);
            // ToList plays all 140 frames in order before the first 40 are dropped, so the
            // averages rest on the last 100.
            var frames = Enumerable.Range(0, WarmUp + Frames).Select(_ => fight.Frame(display)).ToList()[WarmUp..];

            string what = $"{land} with {frames.Average(frame => frame.Enemies):0} enemies (scale {display.Renderer.Scale:0.##})";
            budgets.AtLeast(what, 1000 / frames.Average(frame => frame.Cost.Whole), 30, "frames a second");
            budgets.AtMost("  its step and UI", frames.Average(frame => frame.Cost.Own), 6, "ms");
            budgets.AtMost("  drawing", display.Renderer.DrawCalls, 200, "calls");
            Console.WriteLine($"  the main thread draws the world for {frames.Average(frame => frame.Cost.World):0.0} ms");
        }
    }

    sealed class Fight : BattleTest
    {
        public Fight(string land) : base(enter: false)
        {
            Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
            LandLevels.Reach(land);
            EnterBattle(land);
            float end = Clock.Now + MostSeconds;
            // Ends at 250 enemies, after 420 seconds of the game's clock or once the battle is
            // decided, so the crowd can be smaller than wanted.
            while (Spawns.EntityCounter.Count < Horde && Clock.Now < end && Outcome.ExitType is null)
            {
                Prepare();
                Step(1, FrameTime);
            }
        }

        /// <summary>The next frame in which the fight runs: a choice of cards is stepped through.</summary>
        public (FrameCost Cost, int Enemies) Frame(Display display)
        {
            for (Prepare(); Clock.Scale == 0 && Outcome.ExitType is null; Prepare()) Step(1, FrameTime);
            return (FrameCost.Measure(FrameTime, display), Spawns.EntityCounter.Count);
        }

        void Prepare()
        {
            Robot.Health!.Immune = true;
            Pilot.PrepareFrame();
        }
    }
}
