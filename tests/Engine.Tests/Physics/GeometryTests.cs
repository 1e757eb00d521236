/*
 * Checks overlaps, sweeps and bounds of colliders against answers found in another way. Two tests
 * let CsCheck draw shapes and places: one compares overlaps with the distance found through
 * ClosestPoint, the other compares a sweep with many small sphere queries. Their samples share one
 * scene, so they clear or switch off what they placed and run on one thread. The remaining tests
 * use fixed shapes with sizes worked out by hand.
 */
using CsCheck;
using static Engine.Tests.Props;

namespace Engine.Tests;

public class GeometryTests : EngineTest
{
    /// <summary>
    /// Drawn as whole thousandths from -3 to 3, so failing cases shrink to short, readable numbers.
    /// </summary>
    static readonly Gen<float> coordinate = Gen.Int[-3000, 3000].Select(n => n / 1000f);
    static readonly Gen<float> radii = Gen.Int[1, 10].Select(n => n / 10f);
    static readonly Gen<Vector3> point = Gen.Select(coordinate, coordinate, coordinate, (x, y, z) => new Vector3(x, y, z));

    /// <summary>
    /// Yields functions and not colliders, so nothing enters the scene until a sample calls them.
    /// </summary>
    static readonly Gen<Func<Collider>> anyShape = Gen.Select(Gen.Int[0, 3], point, point, point).Select(drawn => (Func<Collider>)(() =>
    {
        var (kind, at, spread, turn) = drawn;
        // The added 0.2 keeps shapes from collapsing to nothing.
        var size = Vector3.Abs(spread) + new Vector3(0.2f);
        var collider = Put<Collider>(kind switch
        {
            0 => new SphereCollider { Radius = size.X / 2 },
            1 => new CapsuleCollider { Radius = size.X / 3, Height = size.Y * 2 },
            2 => new BoxCollider { Size = size * 2 },
            _ => new MeshCollider { Corners = [new(-size.X, 0, 0), new(size.Y, 0, 0), new(0, 0, size.Z)] },
        }, at / 2);
        collider.Transform.Euler = turn * 60;
        return collider;
    }));

    [Fact]
    public void Any_two_shapes_overlap_just_when_they_share_a_point() => Gen.Select(anyShape, anyShape).Sample((first, second) =>
    {
        // A case that failed must not stand in the way of the smaller ones that are tried after it.
        foreach (var earlier in Objects.All<Collider>()) Objects.DestroyNow(earlier.Object);
        Collider a = first(), b = second();
        // The second shape may still be a mesh, since its single triangle is convex.
        if (a is not MeshCollider)
        {
            // Going back and forth between two convex shapes ends where they are nearest.
            var onA = a.Transform.Position;
            for (int i = 0; i < 3000; i++) onA = a.ClosestPoint(b.ClosestPoint(onA));
            float apart = Vector3.Distance(onA, b.ClosestPoint(onA));

            // Between the two limits the back and forth may not have settled yet, so those cases
            // decide nothing. Room for two hits would reveal a count that is too high.
            if (apart is < 1e-5f or > 0.03f) Assert.Equal(apart < 1e-5f ? 1 : 0, Physics.Overlaps(a, LayerSet.All, new Collider[2]));
        }
    }, iter: 400, threads: 1);

    [Fact]
    public void A_sweep_stops_where_small_steps_first_touch() => Gen.Select(anyShape, point, point, radii).Sample((shape, a, b, radius) =>
    {
        var target = shape();
        var (from, to, hits) = (a * 2, b, new RayHit[1]);
        // Without a hit, the whole way has to be free.
        float free = Vector3.Distance(from, to);
        if (Physics.Trace(from, to, radius, LayerSet.All, hits) == 1)
        {
            free = hits[0].Distance;
            var centre = Vector3.MoveTowards(from, to, free);
            Assert.True(Physics.AnyInSphere(centre, radius + 0.001f, LayerSet.All));
            // A sweep that begins in touch has distance 0, and its point is not checked.
            if (free > 0) AssertNear(centre, hits[0].Point + hits[0].Normal * radius);
        }

        // Slightly smaller spheres must be free before the stop, while the slightly larger one
        // above must touch at it; together they pin the distance from both sides.
        for (float gone = 0; gone < free; gone += 0.02f)
            Assert.False(Physics.AnyInSphere(Vector3.MoveTowards(from, to, gone), radius - 0.002f, LayerSet.All));
        target.Object.Active = false;
    }, iter: 500, threads: 1);

    [Fact]
    public void Sizes_follow_the_transform_and_their_own_changes()
    {
        var capsule = Put(new CapsuleCollider { Radius = 0.5f, Height = 2, Centre = Vector3.Up }, new(5, 0, 0));
        Assert.Equal(new Bounds(new(5, 1, 0), new(1, 2, 1)), capsule.Bounds);

        var parent = Objects.New("parent");
        capsule.Object.SetParent(parent);
        parent.Scaled(2, 3, 1);
        // The radius follows the larger sideways scale, 2, so the width is 2 along X and Z alike;
        // the height is 2 * 3 = 6.
        Assert.Equal(new Bounds(new(10, 3, 0), new(2, 6, 2)), capsule.Bounds);

        Assert.False(Physics.AnyInSphere(new(15, 3, 0), 0.1f, LayerSet.All));
        // The probe is 5 away from the axis. The old radius reaches 0.5 * 2 = 1, the new one 3 * 2
        // = 6.
        capsule.Radius = 3;
        Assert.True(Physics.AnyInSphere(new(15, 3, 0), 0.1f, LayerSet.All));
    }

    [Fact]
    public void A_copy_has_the_same_shape_in_a_place_of_its_own()
    {
        var box = Put(new BoxCollider { Size = new(8, 1, 2), Centre = Vector3.Up, IsTrigger = true, IsFast = true });
        Assert.True(Physics.AnyInSphere(Vector3.Up, 1, LayerSet.All));

        var copy = Objects.Copy(box.Object).At(20, 0).Require<BoxCollider>();

        Assert.True(copy is { IsTrigger: true, IsFast: true });
        // Each probe sits just inside the end of one box, at 20 + 4 and at 4, so a copy with a
        // wrong size or place would be missed.
        Assert.Equal([copy], Physics.InSphere(new(23.9f, 1, 0), 0.01f, LayerSet.All));
        Assert.Equal([box], Physics.InSphere(new(3.9f, 1, 0), 0.01f, LayerSet.All));
    }
}
