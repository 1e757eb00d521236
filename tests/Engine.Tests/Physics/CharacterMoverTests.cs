/*
 * Drives a character mover through walls, corners, steps, slopes and clutter and checks where it
 * ends up. The constructor lays the ground and places the mover, and tests add their obstacles to
 * that. Walk then alternates an engine step with a move at a given velocity and can run a check
 * after every move, which catches jitter, lost footing or overlaps that the final position would
 * hide. The expected places are worked out from the obstacles' faces and the gap the mover keeps
 * to them.
 */
using CsCheck;
using static Engine.Tests.Props;

namespace Engine.Tests;

public class CharacterMoverTests : EngineTest
{
    /// <summary>
    /// Clearance is the distance from the mover's upright axis to a wall it leans on: 0.5 + 0.02 =
    /// 0.52.
    /// </summary>
    const float Skin = 0.02f, Clearance = 0.5f + Skin;

    readonly GroundCollider ground;
    readonly CharacterMover mover;

    /// <summary>
    /// With the centre one unit up, the transform sits at the feet, so standing on the ground means
    /// Y = Skin.
    /// </summary>
    public CharacterMoverTests() => (ground, mover) = (Ground(), Put(new CharacterMover { Centre = Vector3.Up }));

    Vector3 Position => mover.Transform.Position;

    [Fact]
    public void It_slides_along_a_wall_of_many_blocks_without_catching_on_their_seams()
    {
        for (int z = 0; z < 12; z++) Block(new(2, 1, z), new(1, 2, 1));
        Walk(new(4, 0, 4), seconds: 2);

        // The wall's face is at 2 - 0.5 = 1.5, so X ends at 0.98, while Z keeps its full 4 * 2 =
        // 8.
        AssertNear(new(1.5f - Clearance, Skin, 8), Position);
    }

    [Theory]
    [InlineData(15)]
    [InlineData(45)]
    [InlineData(70)]
    public void It_stands_still_in_a_corner_and_walks_out_again(float halfAngle)
    {
        Block(new(0, 1, 6), new(0.2f, 2, 30), new(0, halfAngle, 0));
        Block(new(0, 1, 6), new(0.2f, 2, 30), new(0, -halfAngle, 0));
        var push = new Vector3(0.5f, 0, 5);
        Walk(push, seconds: 3);

        var rest = Position;
        // The planks cross at z = 6 and are 0.1 thick to each side of their middle. The axis must
        // stay 0.62 from each middle plane, which is 0.62 / sin(halfAngle) before the crossing: at
        // 45 degrees 0.877, so z = 5.123.
        AssertNear(new(0, Skin, 6 - (Clearance + 0.1f) / MathF.Sin(halfAngle * Maths.ToRadians)), rest);
        Walk(push, seconds: 1, eachFrame: () => AssertNear(rest, Position, within: 0.0005f));
        Walk(new(0, 0, -2), seconds: 1);
        AssertNear(rest - new Vector3(0, 0, 2), Position);
    }

    [Fact]
    public void It_rounds_a_pillar_and_the_corner_of_a_block()
    {
        Put(new CapsuleCollider { Height = 6 }, new(0.3f, 1, 2));
        // The block's right face is at x = -2.3 + 1.3 = -1, so it narrows the way on the side to
        // which the pillar turns the mover.
        Block(new(-2.3f, 1, 6), new(2.6f, 2, 2));
        Walk(new(0, 0, 4), seconds: 3, eachFrame: () => Assert.Equal(Skin, Position.Y, 0.001f));

        Assert.True(Position.Z > 10, $"It came only to {Position}.");
    }

    [Theory]
    [InlineData(0.1f, 4, true)]
    [InlineData(0.29f, 4, true)]
    [InlineData(0.29f, 0.5f, true)]
    [InlineData(0.35f, 4, false)]
    [InlineData(0.6f, 20, false)]
    public void It_climbs_steps_up_to_its_offset(float height, float speed, bool climbs)
    {
        // Centred on y = 0, the block shows just its upper half, so its top is at height and its
        // front at z = 1.
        Block(new(0, 0, 6), new(10, 2 * height, 10));
        Walk(new(0, 0, speed), seconds: 4 / speed, eachFrame: () => Assert.True(mover.IsGrounded));

        Assert.Equal(Skin + (climbs ? height : 0), Position.Y, 0.001f);
        Assert.True(climbs ? Position.Z > 3.7f : Position.Z < 1, $"It came to {Position}.");
    }

    [Theory]
    [InlineData(30, false)]
    [InlineData(30, true)]
    [InlineData(60, false)]
    [InlineData(60, true)]
    public void It_keeps_its_feet_on_gentle_slopes_and_cannot_climb_steep_ones(float degrees, bool mesh)
    {
        Vector3 foot = Vector3.Zero, top = new(0, 0, 20), side = new(9, 0, 0);
        var slope = mesh
            ? Put<Collider>(new MeshCollider { Corners = [-side, foot, top, foot, side, top] })
            : Put(new BoxCollider { Size = new(10, 1, 40), Centre = Vector3.Down / 2 });
        // Both shapes have their upper face through their own origin, so the slope meets the
        // ground at z = 2 either way.
        slope.Object.At(0, 0, 2).Turned(-degrees, 0, 0);

        Walk(new(0, 0, 4), seconds: 2, eachFrame: () => Assert.True(mover.IsGrounded));
        // At 30 degrees the mover keeps its full forward speed and reaches z = 8, which is 6 * tan
        // 30 = 3.46 up.
        Assert.True(degrees < mover.SlopeLimit ? Position is { Z: > 7.9f, Y: > 3 } : Position is { Z: < 2, Y: < 0.03f }, $"At {Position}.");

        Walk(new(0, 0, -4), seconds: 2, eachFrame: () => Assert.True(mover.IsGrounded));
        Assert.Equal(Skin, Position.Y, 0.001f);
    }

    [Fact]
    public void It_falls_without_ground_and_a_teleport_ends_the_fall()
    {
        ground.Size = new(4);
        Walk(new(5, 0, 0), seconds: 3);
        Assert.True(Position.Y < -15 && !mover.IsGrounded);

        mover.Transform.Position = new(0, 2, 0);
        Walk(Vector3.Zero, seconds: 0.1f);
        // A fresh fall of 0.1 s drops about 0.05. Speed left from the long fall would take it far
        // below 1.9, and hanging still would exceed 1.99.
        Assert.InRange(Position.Y, 1.9f, 1.99f);

        // Sunk into the ground, it must be back on top after a single frame.
        mover.Transform.Position = new(1, -0.7f, 0);
        Walk(Vector3.Zero, seconds: FrameTime);
        AssertNear(new(1, Skin, 0), Position);
        Assert.True(mover.IsGrounded);
    }

    [Fact]
    public void Wedged_between_steep_sides_it_stands()
    {
        // The two blades form a V that crosses at y = 3. Each side alone is 70 degrees steep, so
        // only both together can hold the mover.
        Block(new(0, 3, 0), new(0.1f, 8, 4), new(0, 0, 20));
        Block(new(0, 3, 0), new(0.1f, 8, 4), new(0, 0, -20));
        mover.Transform.Position = new(0.1f, 6, 0);
        Walk(Vector3.Zero, seconds: 2);

        Assert.True(mover.IsGrounded && Position.Y > 3);
    }

    [Fact]
    public void Triggers_its_own_parts_and_other_layers_do_not_stop_it()
    {
        Ball(new(0, 1, 2), trigger: true);
        Ball(new(0, 1, 0.6f)).Object.SetParent(mover.Object);
        Ball(new(0, 1, 3), layer: 1);
        Ball(new(0, 1, 4), layer: 2);
        // Each ball is passed for a reason of its own: a trigger, a child of the mover, a layer
        // left out of Obstacles, and a layer set not to touch layer 0.
        mover.Obstacles = ~LayerSet.Of(1);
        Physics.Layers.SetTouching(LayerSet.Of(0), LayerSet.Of(2), touch: false);
        mover.Move(new(0, 0, 6));

        AssertNear(new(0, Skin, 6), Position);
    }

    [Fact]
    public void However_it_runs_through_clutter_it_never_enters_anything_or_leaps() => Gen.Int.Sample(seed =>
    {
        Rand.Seed(seed);
        // A size is at most 4 long, so a block reaches at most 2 from its centre. With centres 3.5
        // or more away, the mover's start is free.
        var clutter = Enumerable.Range(0, 25).Select(i => Block(
            at: Vector3.FromYaw(i * 37) * Rand.Range(3.5f, 8f),
            size: Vector3.Abs(Rand.InSphere) * 4,
            euler: Rand.InSphere * new Vector3(i % 2 * 40, 180, 0))).ToList();
        mover.Transform.Position = Vector3.Up * Skin;

        for (int leg = 0; leg < 12; leg++)
        {
            // Taking off half the position pulls the mover back towards the middle, so that it
            // stays among the blocks.
            var (velocity, last) = (Vector3.FromYaw(Rand.Range(0f, 360f)) * 8 - Position.Flat / 2, Position);
            Walk(velocity, seconds: 0.6f, eachFrame: () =>
            {
                Assert.Equal(0, Physics.Overlaps(mover, LayerSet.All, new Collider[1]));
                Assert.InRange((Position - last).Flat.Length(), 0, velocity.Length() * FrameTime + 0.1f);
                last = Position;
            });
        }
        // The samples share one scene, so blocks left here would stand in the next run's way; that
        // is also why they run on one thread.
        foreach (var block in clutter) Objects.DestroyNow(block.Object);
    }, iter: 60, threads: 1);

    void Walk(Vector3 velocity, float seconds, Action? eachFrame = null)
    {
        // Rounding keeps an inexact quotient from costing a frame.
        for (int i = Maths.RoundToInt(seconds / FrameTime); i > 0; i--)
        {
            Step();
            mover.MoveWithSpeed(velocity);
            eachFrame?.Invoke();
        }
    }
}
