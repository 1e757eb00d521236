/*
 * Times three kinds of work on a crowd of 1000 capsules without stepping the engine: moving them,
 * finding neighbours, and leaving and joining the EntityStorage. Run builds the crowd once and
 * shares it among the measurements, so each starts from the positions that the one before left.
 * The local Measure times a step and judges its mean and its garbage, which must be zero.
 */
using Game;

namespace Benchmarks;

/// <summary>The largest crowd walks, is asked who is near, and loses and gains members.</summary>
sealed class EntitiesBenchmark : IBenchmark
{
    const int Chasers = 1000, Queries = 20, Deaths = 20;
    const float FieldRadius = 30, Reach = 3;

    public string Name => "entities";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest();
        var storage = Objects.New("Storage").Add<EntityStorage>();
        ServiceLocator.Register(storage);
        var pool = Objects.New("Pool");
        var crowd = new CharacterControllerWrapper[Chasers].FillWith(() => Chaser(pool));
        foreach (var chaser in crowd) storage.AddEntity(chaser.Object);
        // Made once and reused by each query, as a new array in the step would count as garbage.
        var buffer = new Transform?[50];

        Measure($"{Chasers} capsule steps", 0.1, Walk);
        // The walk is part of this step too, so the limit covers both; the queries alone are the
        // difference from the line before.
        Measure($"the same and {Queries} range queries", 0.4, () =>
        {
            Walk();
            for (int i = 0; i < Queries; i++) PhysicsHelper.OverlapSphere(crowd[i].Transform.Position, Reach, buffer, LayerSet.All);
        });
        Measure($"{Deaths} deaths and births", 0.1, () =>
        {
            for (int i = 0; i < Deaths; i++)
            {
                var victim = Rand.Pick(crowd).Object;
                storage.RemoveEntity(victim);
                // The victim goes straight back in, so the crowd keeps its size and the same one
                // may be drawn twice in a step.
                storage.AddEntity(victim);
            }
        });

        void Walk()
        {
            foreach (var chaser in crowd) chaser.SimpleMove(chaser.Transform, Vector3.Right, EngineTest.FrameTime);
        }

        void Measure(string what, double limit, Action step)
        {
            var timing = Timing.Of(step, steps: 2000, warmUp: 10000);
            budgets.AtMost($"{what}, mean", timing.Mean, limit, "ms");
            budgets.AtMost("garbage", timing.BytesPerStep, 0, "bytes");
        }
    }

    static CharacterControllerWrapper Chaser(SceneObject pool)
    {
        var root = Objects.New("Chaser", pool);
        root.Transform.Position = Rand.InCircle.OnGround * FieldRadius;
        return root.Add(new CharacterControllerWrapper { CharacterController = new CapsuleController(root.Add<CapsuleCollider>()) });
    }
}
