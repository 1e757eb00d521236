/*
 * Field fills a fresh engine with a walker, walls, pickups, shots and chasers, and Run times the
 * steps for two sizes of crowd. The walker publishes a moving goal in a static property, around
 * which the chasers keep their formation and from which the shots start. Only the player's layer
 * touches others by itself; chasers and shots ask the physics directly, through overlaps,
 * push-outs and traces.
 */
namespace Benchmarks;

/// <summary>All that a battle asks of physics: a packed crowd that feels for the player and the walls, shots, pickups, a walker.</summary>
sealed class PhysicsBenchmark : IBenchmark
{
    const int Scenery = 0, Player = 10, Enemies = 13, Pickups = 14;
    const int ShotCount = 200, PickupCount = 300, WallCount = 40;
    const float Frame = 1f / 60, ChaserRadius = 0.45f, ShotSpeed = 40, FieldRadius = 25;

    /// <summary>Turning by this angle from one to the next packs discs evenly.</summary>
    const float GoldenAngle = 137.508f;

    public string Name => "physics";

    public void Run(Budgets budgets)
    {
        foreach (var (chasers, limit) in new[] { (300, 0.4), (1000, 1.3) })
        {
            using var host = EngineHost.Start(new EngineOptions { DataFolder = Path.GetTempPath(), Seed = 1 });
            Objects.Build(() => Field(chasers));

            var timing = Timing.Of(static () => Loop.Step(Frame), steps: 1200, warmUp: 3000);
            budgets.AtMost($"{chasers} chasers, a step", timing.Mean, limit, "ms");
            budgets.AtMost($"{chasers} chasers, garbage a step", timing.BytesPerStep, 1, "bytes");
        }
    }

    static SceneObject Field(int chasers)
    {
        // Everything is switched off first and the player's pairs on after it; the other way
        // round, this line would wipe them out.
        Physics.Layers.SetTouching(LayerSet.All, LayerSet.All, touch: false);
        Physics.Layers.SetTouching(LayerSet.Of(Player), LayerSet.Of(Scenery, Pickups), touch: true);

        var field = Objects.New("field").With(new GroundCollider());
        Thing(Player).With(new CharacterMover { Centre = Vector3.Up }).With(new Walker());
        for (int i = 0; i < WallCount; i++)
            Thing(Scenery).Turned(0, i * GoldenAngle, 0).With(new BoxCollider { Size = new(1 + i % 5, 4, 1) });
        for (int i = 0; i < PickupCount; i++) Thing(Pickups).With(new SphereCollider { IsTrigger = true }).With(new Pickup());
        // Shots have no collider, so though they share the walls' layer, no query finds them.
        for (int i = 0; i < ShotCount; i++) Thing(Scenery).With(new Shot());
        for (int i = 0; i < chasers; i++)
        {
            Thing(Enemies).With(new CapsuleCollider { Radius = ChaserRadius, Centre = Vector3.Up })
                .With(new Chaser { Place = Vector3.FromYaw(i * GoldenAngle) * (ChaserRadius * MathF.Sqrt(i + 4)) });
        }
        return field;

        static SceneObject Thing(int layer)
        {
            var place = Rand.InCircle * FieldRadius;
            return Objects.New("thing").OnLayer(layer).At(place.X, 0, place.Y);
        }
    }

    sealed class Walker : Script
    {
        public static Vector3 Goal { get; private set; }

        protected override void OnFrame(float dt)
        {
            // One turn of the circle takes 8 seconds, so the goal moves at about 3.9 a second and
            // the walker, at 4, can keep up.
            Goal = Vector3.FromYaw(Clock.Now * 45) * 5;
            Require<CharacterMover>().MoveWithSpeed((Goal - Transform.Position).Normalized * 4);
        }
    }

    sealed class Chaser : Script
    {
        /// <summary>
        /// Shared by all chasers and overwritten by each: it only gives the query somewhere to
        /// write without making garbage.
        /// </summary>
        static readonly Collider[] touched = new Collider[4];

        public Vector3 Place;

        Collider? own;

        protected override void OnFrame(float dt)
        {
            // Starts from the ideal place each time rather than from the last position, so being
            // pushed by a wall never adds up and the formation closes again behind it.
            Transform.Position = Physics.PushOut(Walker.Goal + Place, ChaserRadius, LayerSet.Of(Scenery));
            Physics.Overlaps(own ??= Require<Collider>(), LayerSet.Of(Player), touched);
        }
    }

    sealed class Shot : Script
    {
        static readonly RayHit[] hits = new RayHit[8];

        Vector3 velocity;

        protected override void OnFrame(float dt)
        {
            var from = Transform.Position;
            // A zero velocity marks a shot that has not flown yet, so its scattered first place is
            // never used. Later it starts anew once it is more than 25 from the middle of the
            // field.
            if (velocity == Vector3.Zero || from.Length() > FieldRadius)
                (from, velocity) = (Walker.Goal + Vector3.Up, Vector3.FromYaw(Rand.Range(0f, 360f)) * ShotSpeed);
            Transform.Position = from + velocity * dt;
            // Traces the whole way of this step, about 0.67 at 60 steps a second, so that nothing
            // thin is skipped between two positions.
            Physics.Trace(from, Transform.Position, 0.2f, LayerSet.Of(Enemies, Scenery), hits);
        }
    }

    sealed class Pickup : Script
    {
        /// <summary>
        /// A touched pickup moves elsewhere instead of vanishing, which keeps their number the same
        /// through the whole measurement.
        /// </summary>
        protected override void OnTouchBegin(Collider other) => Transform.Position = (Rand.InCircle * FieldRadius).OnGround;
    }
}
