/*
 * Checks which touches and hits scripts hear of, how often, and on which side, and how moving
 * bodies come to rest. An Ear added to a collider's object writes down what it is told and can run
 * a Reaction in the middle of a callback, which lets tests destroy, switch off or throw at that
 * moment. Tests place overlapping or moving shapes, step the engine, and compare what was heard.
 * The garbage test uses the plain Counter instead, as the Ear's growing lists would allocate.
 */
using static Engine.Tests.Props;

namespace Engine.Tests;

public class ContactTests : EngineTest
{
    sealed class Ear : Script
    {
        public readonly List<string> Heard = [];
        public readonly List<Collider> Met = [];
        /// <summary>
        /// Runs after the touch is written down, so a reaction that throws or destroys the object
        /// loses no record.
        /// </summary>
        public Action? Reaction { get; set; }
        public Contact LastHit { get; private set; }

        protected override void OnTouchBegin(Collider other)
        {
            Heard.Add("begin");
            Met.Add(other);
            Reaction?.Invoke();
        }

        protected override void OnTouchStay(Collider other) => Heard.Add("stay");
        protected override void OnTouchEnd(Collider other) => Heard.Add("end");
        /// <summary>
        /// Kept out of Heard, so the list does not depend on how many frames a contact lasts.
        /// </summary>
        protected override void OnHitStay(Contact contact) => LastHit = contact;
        protected override void OnHitBegin(Contact contact) => Heard.Add("hit");
        protected override void OnHitEnd(Contact contact) => Heard.Add("left");
    }

    sealed class Counter : Script
    {
        public int Touches { get; private set; }

        protected override void OnTouchBegin(Collider other) => Touches++;
    }

    [Fact]
    public void Both_sides_hear_a_touch_begin_stay_and_end_once()
    {
        // The distance of 0.9 is just under the two radii of 0.5 together, and 1.1 below is just
        // over. The fourth step must add nothing after "end".
        Ear zone = Listen(Ball(Vector3.Zero, trigger: true)), visitor = Listen(Ball(new(0.9f, 0, 0)));
        Step(2);
        visitor.Object.At(1.1f, 0);
        Step(2);

        Assert.Equal(["begin", "stay", "end"], zone.Heard);
        Assert.Equal(zone.Heard, visitor.Heard);
        Assert.Equal([zone.Require<Collider>()], visitor.Met);
    }

    [Fact]
    public void Switching_off_forgets_without_an_end_and_switching_on_begins_anew()
    {
        var (ear, other) = (Listen(Ball(Vector3.Zero, trigger: true)), Ball(Vector3.Zero));
        Step();
        // Off and on again between two steps still counts as a new touch, and no "end" is told for
        // the old one.
        other.Enabled = false;
        other.Enabled = true;
        Step();
        other.Object.Active = false;
        Step();

        Assert.Equal(["begin", "begin"], ear.Heard);
    }

    [Fact]
    public void A_collider_that_is_on_for_one_short_frame_is_felt_unless_time_stands()
    {
        var (ear, blow) = (Listen(Ball(Vector3.Zero)), Ball(Vector3.Zero, trigger: true));
        for (int i = 0; i < 20; i++)
        {
            // Fifteen frames pass with time running, and the five with time standing must not be
            // felt.
            if (i == 15) Clock.Scale = 0;
            blow.Enabled = true;
            Step(seconds: 1f / 240);
            blow.Enabled = false;
        }

        Assert.Equal(Enumerable.Repeat("begin", 15), ear.Heard);
    }

    [Fact]
    public void Layers_that_do_not_touch_hear_nothing()
    {
        Physics.Layers.SetTouching(LayerSet.Of(3), LayerSet.Of(4), touch: false);
        Ear three = Listen(Ball(Vector3.Zero, layer: 3, trigger: true)), four = Listen(Ball(Vector3.Zero, layer: 4));
        Step();
        Assert.Empty(three.Heard.Concat(four.Heard));

        four.Object.Layer = 5;
        Step();
        Assert.Equal(["begin", "begin"], three.Heard.Concat(four.Heard));
    }

    [Fact]
    public void A_body_hears_the_colliders_below_it_but_not_among_themselves()
    {
        var carrier = Objects.New("carrier").With(new Body { IsKinematic = true })
            .Holding(Ball(Vector3.Zero, trigger: true).Object, Ball(new(0.5f, 0, 0)).Object);
        // At -0.9 the stranger reaches the ball at 0 but not the one at 0.5. Those two overlap as
        // well, but belong to the same body.
        var (ear, stranger) = (carrier.Add<Ear>(), Ball(new(-0.9f, 0, 0)));
        Step();

        Assert.Equal([stranger], ear.Met);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_fast_shot_touches_thin_things_on_its_way_until_it_is_spent(int framesPerSecond)
    {
        // The panes are made in the reverse of the order in which the shot meets them, so creation
        // order cannot pass for the order along the way.
        Ear[] panes = [.. new[] { 5.4f, 5.2f, 5 }.Select(x => Listen(Block(new(x, 0, 0), new(0.01f, 2, 2))))];
        var shot = Put(new SphereCollider { Radius = 0.05f, IsTrigger = true, IsFast = true });
        panes[1].Reaction = () => shot.Object.Active = false;
        for (int i = 0; i < 10; i++)
        {
            // One frame covers 10 units at 30 frames a second and about 2.08 at 144. In both cases
            // a single frame jumps over all three panes.
            shot.Transform.Position += Vector3.Right * 300 / framesPerSecond;
            Step(seconds: 1f / framesPerSecond);
        }
        // Switched on again back at the start, the shot must not sweep the way between its old
        // place and this one.
        shot.Object.At(0, 0).Active = true;
        Step();

        Assert.Equal([0, 1, 1], panes.Select(pane => pane.Met.Count));
    }

    [Fact]
    public void The_other_side_hears_of_it_although_the_first_vanishes_and_throws()
    {
        Ear coin = Listen(Ball(Vector3.Zero, trigger: true)), robot = Listen(Ball(Vector3.Zero));
        coin.Reaction = () =>
        {
            // The coin is gone before the robot's turn comes, and the exception follows; the robot
            // must still hear "begin" once.
            Objects.DestroyNow(coin.Object);
            throw new InvalidOperationException("spent");
        };
        Step(3);

        Assert.Equal(["begin"], robot.Heard);
        ExpectError("spent");
    }

    [Fact]
    public void A_thrown_body_is_stopped_by_a_wall_and_comes_to_rest_on_the_ground()
    {
        var ground = Ground();
        Block(new(5, 5, 0), new(0.1f, 10, 10));
        var ear = Listen(Ball(new(0, 3, 0)));
        var body = ear.Object.Add(new Body { Velocity = new(200, 0, 0) });
        Play(3);

        // The wall's face is at 5 - 0.05 = 4.95, so a ball of radius 0.5 stops at 4.45. The two
        // hits are the wall and the ground.
        AssertNear(new(4.45f, 0.5f, 0), body.Transform.Position, within: 0.01f);
        AssertNear(Vector3.Zero, body.Velocity);
        Assert.Equal(["hit", "hit"], ear.Heard);

        // The target lies below the ground, so the body is stopped at y = 0.5; moving off to x = 3
        // ends the contact with the wall.
        body.MoveTo(new(3, -4, 0));
        Step(2);
        AssertNear(new(3, 0.5f, 0), body.Transform.Position, within: 0.01f);
        Assert.Equal("left", ear.Heard[^1]);
        Assert.Same(ground, ear.LastHit.Collider);
        AssertNear(Vector3.Up, ear.LastHit.Normal);
        AssertNear(new(3, 0, 0), ear.LastHit.Point);
    }

    [Fact]
    public void A_lobbed_trigger_touches_the_ground_where_the_formula_says()
    {
        Ground();
        var ear = Listen(Ball(new(0, 0.02f, 0), radius: 0.01f, trigger: true));
        ear.Object.Add(new Body { Velocity = new(10, 10, 0) });
        PlayUntil(() => ear.Met.Count > 0);

        // The range of a throw is 2 * vx * vy / g, about 20.39 here.
        Assert.Equal(2 * 10 * 10 / 9.81f, ear.Transform.Position.X, 0.15f);
    }

    [Fact]
    public void A_body_that_is_put_elsewhere_touches_nothing_between()
    {
        Block(new(5, 0, 0), new(1, 9, 9));
        var ear = Listen(Ball(Vector3.Zero, trigger: true));
        ear.Object.Add<Body>();
        Step(3);
        // The straight line to x = 10 runs through the block, but setting the transform is a jump
        // and not a movement.
        ear.Object.At(10, 0);
        Step(3);

        Assert.Empty(ear.Heard);
    }

    [Fact]
    public void Bodies_contacts_and_wide_things_on_the_move_make_no_garbage()
    {
        Ground();
        var zone = Ball(Vector3.Zero, radius: 5, trigger: true).Object.With(new Counter());
        for (int i = 0; i < 20; i++) Ball(new(i * 2, 1, 0)).Object.With(new Body()).With(new Counter());
        // The first round lets buffers grow and code compile, so that only the steady state is
        // measured below.
        Roam();

        Assert.Equal(0, Garbage.Of(Roam));
        Assert.True(zone.Require<Counter>().Touches > 40);

        void Roam()
        {
            for (int i = 0; i < 100; i++)
            {
                // Every tenth frame switches the zone off, so its touches begin anew and the count
                // below proves that contacts really happened.
                zone.At(i / 2f, 0).Active = i % 10 != 0;
                Step();
            }
        }
    }

    static Ear Listen(Collider collider) => collider.Object.Add<Ear>();
}
