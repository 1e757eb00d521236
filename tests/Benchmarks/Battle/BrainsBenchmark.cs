/*
 * Times a step of 1000 chasing enemies that think, move and play hit feedback, and expects no
 * garbage from it. Run sets up walls and a player, builds one specimen with Chaser and has Spawn
 * copy it for the whole crowd. The measured step moves the player, plays the feedback of the next
 * ten chasers and advances the engine.
 */
using ActionKit;

namespace Benchmarks;

/// <summary>Chasers with brains follow a circling player between walls, and ten of them flash and squash in every step.</summary>
sealed class BrainsBenchmark : IBenchmark
{
    const int Chasers = 1000, Walls = 12, HitsPerStep = 10;

    public string Name => "brains";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest();
        for (int i = 0; i < Walls; i++)
        {
            // A wall every 30 degrees, by turns 12 and 18 units out: between the player's circle
            // of 5 and the ring from 20 on where chasers start.
            var place = Vector3.FromYaw(360f * i / Walls) * (12 + i % 2 * 6);
            Objects.Build(() => Cast.Wall(place.X, place.Z, 4, 1));
        }
        var player = Cast.Spawn(() => Cast.Player());
        var specimen = Objects.Build(Chaser);
        var hits = Enumerable.Range(0, Chasers).Select(_ => Spawn(specimen)).ToArray();

        var timing = Timing.Of(() =>
        {
            player.Transform.Position = Vector3.FromYaw(Clock.Now * 45) * 5;
            // Walks through the crowd in blocks: frame 7 takes chasers 70 to 79, frame 8 takes 80
            // to 89, so each has its turn once in 100 frames.
            for (int i = 0; i < HitsPerStep; i++) hits[(Clock.Frame * HitsPerStep + i) % Chasers].Play();
            EngineTest.Step();
        }, steps: 1200, warmUp: 600);

        budgets.AtMost($"{Chasers} chasers among {Walls} walls, mean step", timing.Mean, 4, "ms");
        budgets.AtMost("garbage a step", timing.BytesPerStep, 0, "bytes");
    }

    static SceneObject Chaser()
    {
        // A chaser starts at most 35 units out and the player circles at 5, so they begin no more
        // than 40 apart, well within the radius of 60.
        var enemy = Cast.Enemy().Inactive().WithBrain(
            new BrainState("Look").When(new TargetInRadiusDecision { Radius = 60, TargetLayers = Cast.Players }, "Chase"),
            new BrainState("Chase", new MoveToTargetAction()).Unless(new TargetAliveDecision(), "Look"));
        enemy.Require<MovementAbility>().WalkSpeed = 2.5f;
        var model = enemy.Find("Model")!.With(new MeshView());
        return enemy.With(new FeedbackPlayer(new PunchFeedback(model.Transform), new FlickerFeedback(model)));
    }

    static FeedbackPlayer Spawn(SceneObject specimen)
    {
        var enemy = Objects.Copy(specimen);
        enemy.Transform.Position = Vector3.FromYaw(Rand.Range(0f, 360)) * Rand.Range(20f, 35);
        // The specimen is inactive and so are its copies until here, which lets each one wake at
        // its final place.
        enemy.Active = true;
        return enemy.Require<FeedbackPlayer>();
    }
}
