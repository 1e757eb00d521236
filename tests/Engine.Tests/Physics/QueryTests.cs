/*
 * Checks the physics queries against scenes small enough to work out by hand, and against a
 * brute-force search over randomly changing balls. Results that are lists come in order of
 * creation unless a test says otherwise, so the order in which colliders are put down is part of
 * what is asserted. Somewhere and Change feed the random test; the others place their own
 * colliders.
 */
using CsCheck;
using static Engine.Tests.Props;

namespace Engine.Tests;

public class QueryTests : EngineTest
{
    /// <summary>
    /// Asks the same question from two callbacks, so that Saw tells what a query finds at each of
    /// those moments.
    /// </summary>
    sealed class Lookout : Script
    {
        public readonly List<bool> Saw = [];

        protected override void OnCreated() => Look();
        protected override void OnDeactivated() => Look();

        void Look() => Saw.Add(Physics.AnyInSphere(Vector3.Zero, 1, LayerSet.All));
    }

    [Fact]
    public void A_callback_sees_the_colliders_of_its_tree_as_their_flags_say()
    {
        // The wall stands at the origin, inside the sphere that Lookout asks about. It must be
        // found while the tower is being created and no longer once the tower is switched off.
        var tower = Objects.Build(() => Objects.New("tower").With(new Lookout()).Holding(Objects.New("wall").With(new BoxCollider())));
        tower.Active = false;

        Assert.Equal([true, false], tower.Require<Lookout>().Saw);
    }

    /// <summary>
    /// One thread, because the samples share the engine's scene and random numbers. The seed makes
    /// a failing run repeatable.
    /// </summary>
    [Fact]
    public void Queries_between_any_changes_agree_with_looking_at_everything() => Gen.Int.Sample(seed =>
    {
        Rand.Seed(seed);
        var holder = Objects.New("holder");
        var balls = Enumerable.Range(0, 150).Select(i => Ball(Somewhere(), layer: i % 2)).ToList();
        for (int i = 0; i < 400; i++)
        {
            Change(Rand.Pick(balls), holder);
            // At its end a frame forgets whatever is switched off.
            if (i % 9 == 0) Step();
            // The mask is made of the three lowest bits, which are the layers 0 to 2 that Change
            // hands out.
            var (centre, radius, mask) = (Somewhere(), Rand.Range(0f, 6f), new LayerSet(Rand.Range(1, 8)));
            // FindAll keeps the order of creation, so InSphere has to return the oldest first. The
            // gap is negative when the centre lies inside a ball.
            var expected = balls.FindAll(ball => ball.IsRunning && mask.Has(ball.Object.Layer) && Gap(ball) <= radius);

            Assert.Equal(expected, Physics.InSphere(centre, radius, mask));
            // MinBy takes the first of equals and gives null for an empty list, so Nearest must
            // prefer the older of two and find nothing where nothing is in reach.
            Assert.Equal(expected.MinBy(Gap), Physics.Nearest(centre, radius, mask));

            float Gap(SphereCollider ball) => Vector3.Distance(ball.Transform.Position, centre) - ball.Radius;
        }
        // The next sample runs in the same scene and would otherwise find these balls too.
        foreach (var ball in balls) Objects.DestroyNow(ball.Object);
    }, iter: 20, threads: 1);

    [Fact]
    public void A_small_buffer_takes_the_oldest_and_triggers_can_be_left_out()
    {
        // With a radius of 0.5 these three touch the sphere of radius 3, so only the buffer's
        // length and the trigger flag decide who is left out.
        Collider[] balls = [Ball(new(3, 0, 0), trigger: true), Ball(new(-3, 0, 0), layer: 31), Ball(Vector3.Zero)];
        var buffer = new Collider[2];

        Assert.Equal(2, Physics.InSphere(Vector3.Zero, 3, LayerSet.All, buffer));
        Assert.Equal(balls[..2], buffer);
        Assert.Equal(balls[1..], Physics.InSphere(Vector3.Zero, 3, LayerSet.All, triggers: false));
        // From (1, 0, 0) the gaps are 1.5, 3.5 and 0.5. With the closest one refused, the trigger
        // at 1.5 is next, so triggers count unless they are left out.
        Assert.Same(balls[0], Physics.Nearest(Vector3.UnitX, 9, LayerSet.All, accept: found => found != balls[2]));
    }

    [Fact]
    public void A_ray_finds_the_nearest_surface_but_not_what_it_starts_in()
    {
        // The discarded ball surrounds the origin of the rays and must not be hit. The top of the
        // other is at 4 + 0.5, which is 4.5 below the origin.
        var (ground, _, ball) = (Ground(), Ball(new(70, 9, -40)), Ball(new(70, 4, -40)));
        var origin = new Vector3(70, 9, -40);

        // The direction is seven long, yet the distance comes back in world units: 4.5, not 4.5 /
        // 7.
        var hit = Assert.NotNull(Physics.Ray(origin, Vector3.Down * 7, LayerSet.All));
        Assert.Same(ball, hit.Collider);
        Assert.Equal(4.5f, hit.Distance, 0.001f);
        // A reach of 4.4 ends 0.1 above the ball. A ray without direction hits nothing and does
        // not throw.
        Assert.Null(Physics.Ray(origin, Vector3.Down, 4.4f, LayerSet.All));
        Assert.Null(Physics.Ray(origin, Vector3.Zero, LayerSet.All));

        // Falling 9 at a slope of 1 in 10 takes the ray 90 along X, from 70 to 160.
        hit = Assert.NotNull(Physics.Ray(origin, new(10, -1, 0), LayerSet.All));
        Assert.Same(ground, hit.Collider);
        AssertNear(new(160, 0, -40), hit.Point);
        AssertNear(Vector3.Up, hit.Normal);
    }

    [Fact]
    public void A_sweep_reports_by_age_without_its_start_and_a_trace_by_distance_with_it()
    {
        Collider far = Ball(new(8, 0, 0)), atStart = Ball(Vector3.Zero), near = Block(new(4, 0, 0), new(0.01f, 9, 9));
        // Out of reach for both casts: the moving sphere of radius 1 would touch it after 12 - 0.5
        // - 1 = 10.5, and the way is 10 long.
        Ball(new(12, 0, 0));
        var hits = new RayHit[5];

        int count = Physics.SweepSphere(Vector3.Zero, 1, Vector3.Right, 10, LayerSet.All, hits);
        Assert.Equal([far, near], hits[..count].Select(hit => hit.Collider));

        // The ball that is traced is itself in the scene but is not among its own hits. It meets
        // the far one after 8 - 0.5 - 1 = 6.5.
        count = Physics.Trace(Ball(new(10, 0, 0), radius: 1), from: Vector3.Zero, LayerSet.All, hits);
        Assert.Equal([atStart, near, far], hits[..count].Select(hit => hit.Collider));
        Assert.Equal(6.5f, hits[2].Distance, 0.001f);
    }

    /// <summary>
    /// The walls have their faces at x = 2 and z = 2, so a circle of radius 0.5 comes to rest at
    /// 1.5. In the corner it is moved along both axes. At x = 2.7 its centre is already inside the
    /// wall and it still leaves by the near face. The last row overlaps only the ground and a
    /// trigger, and stays where it is.
    /// </summary>
    [Theory]
    [InlineData(1.8f, 0, 0, 1.5f, 0)]
    [InlineData(1.8f, 0.5f, 1.9f, 1.5f, 1.5f)]
    [InlineData(2.7f, 0.1f, -3, 1.5f, -3)]
    [InlineData(2.7f, 0, -3, 1.5f, -3)]
    [InlineData(0, 0, 0, 0, 0)]
    public void Walls_push_a_circle_out_sideways_and_the_ground_leaves_it(float x, float y, float z, float toX, float toZ)
    {
        Ground();
        Block(new(3, 0.5f, 0), new(2, 1, 20));
        Block(new(0, 0.5f, 3), new(20, 1, 2));
        Ball(new(0.1f, 0, 0), trigger: true);

        AssertNear(new(toX, y, toZ), Physics.PushOut(new(x, y, z), 0.5f, LayerSet.All));
    }

    [Fact]
    public void An_unknown_layer_is_named_with_those_that_exist()
    {
        Physics.Layers.Name(9, "Ground");

        Assert.Equal(LayerSet.Of(0, 9), Physics.Layers.Mask("Default", "Ground"));
        Assert.Contains("Default, Ground", Assert.Throws<ContentException>(() => Physics.Layers["Water"]).Message);
    }

    // Some lie a whole turn of the grid away, where they share cells with those near the origin.
    static Vector3 Somewhere() => Rand.InSphere * new Vector3(12, 2, 12) + Vector3.Right * (Rand.Value < 0.2f ? -128 : 0);

    /// <summary>
    /// Makes one random change of the kinds that could leave a query with stale data: flags, layer,
    /// size, parent and place.
    /// </summary>
    static void Change(SphereCollider ball, SceneObject holder)
    {
        switch (Rand.Range(0, 8))
        {
            case 0: ball.Enabled = !ball.Enabled; break;
            case 1: ball.Object.Active = !ball.Object.Active; break;
            case 2: ball.Object.Layer = Rand.Range(0, 3); break;
            case 3: ball.Radius = Rand.Range(0.1f, 4f); break;
            case 4: ball.Object.SetParent(holder); break;
            // Moves the balls that hang on the holder without touching them directly.
            case 5: holder.Transform.Position = Rand.InSphere * 3; break;
            // More than one number ends here, so moving is the commonest change.
            default: ball.Transform.Position = Somewhere(); break;
        }
    }
}
