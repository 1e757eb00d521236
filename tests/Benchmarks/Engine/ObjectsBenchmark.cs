/*
 * Builds the crowd from one template and gathers the transforms of its parts once, before the
 * timing starts. Each measured frame switches a few walkers on and others off, steps the engine,
 * which moves the active ones, and then reads the world matrix of each part. The matrices go into
 * an array made beforehand, so the frame itself needs no new memory for them.
 */
namespace Benchmarks;

/// <summary>A crowd walks in circles, some of it leaves for the pool and comes back, and every part is read as a renderer would.</summary>
sealed class ObjectsBenchmark : IBenchmark
{
    const int Walkers = 600, PartsEach = 6, SwitchedEachStep = 10;

    public string Name => "objects";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest();
        var template = new Template(() => Objects.New("Walker")
            .With(new Walker())
            .Holding(Enumerable.Range(0, PartsEach).Select(part => Objects.New("Part").At(0, part).Turned(0, 0, part))));
        SceneObject[] crowd = [.. Enumerable.Range(0, Walkers).Select(_ => Objects.Create(template, position: Rand.InCircle.OnGround))];
        Transform[] parts = [.. crowd.SelectMany(walker => walker.Children).Select(part => part.Transform)];
        var drawn = new Matrix4x4[parts.Length];

        var timing = Timing.Of(Frame, steps: 2000, warmUp: 2000);

        budgets.AtMost($"{Walkers} moving objects of {PartsEach} parts, mean step", timing.Mean, 1, "ms");
        budgets.AtMost("garbage per step", timing.BytesPerStep, 0, "bytes");

        void Frame()
        {
            for (int i = 0; i < SwitchedEachStep; i++)
            {
                // The window moves on by ten each frame, and what one frame switches off the next
                // switches on. With frame 0 this wakes walkers 0 to 9 and puts 10 to 19 away;
                // frame 1 wakes 10 to 19 again. After 60 frames it has gone round all 600.
                crowd[(Clock.Frame * SwitchedEachStep + i) % Walkers].Active = true;
                crowd[((Clock.Frame + 1) * SwitchedEachStep + i) % Walkers].Active = false;
            }
            EngineTest.Step();
            for (int i = 0; i < parts.Length; i++) drawn[i] = parts[i].LocalToWorld;
        }
    }

    sealed class Walker : Script
    {
        protected override void OnFrame(float dt)
        {
            Transform.Rotate(Vector3.Up * 90 * dt);
            Transform.Translate(Vector3.Forward * dt);
        }
    }
}
