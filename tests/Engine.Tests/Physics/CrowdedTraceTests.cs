/*
 * Fills a space with random capsules and compares traces that have little room for hits with
 * traces that have room for the whole crowd. Sphere queries along the same way serve as a second,
 * independent witness.
 */
namespace Engine.Tests;

/// <summary>The short cuts by which a trace passes over most of a crowd must never change its answer.</summary>
public sealed class CrowdedTraceTests : EngineTest
{
    [Fact]
    public void A_small_buffer_gets_the_nearest_of_all_that_lie_on_the_way()
    {
        var crowd = Enumerable.Range(0, 80).Select(i => Objects.New("Body")
            .At(Rand.Range(-3f, 3), Rand.Range(0f, 1), Rand.Range(-3f, 3)).Turned(i % 4 == 0 ? 50 : 0, 40 * i, 0)
            .Add(new CapsuleCollider { Radius = Rand.Range(0.2f, 0.9f), Height = Rand.Range(0.5f, 2.5f) })).ToList();
        RayHit[] all = new RayHit[crowd.Count], few = new RayHit[2];

        for (int round = 0; round < 200; round++)
        {
            var (from, to) = (Anywhere(), Anywhere());
            var met = all[..Physics.Trace(from, to, 0.3f, LayerSet.All, all)].Select(hit => hit.Collider).ToList();
            Assert.Equal(met.Take(2), few[..Physics.Trace(from, to, 0.3f, LayerSet.All, few)].Select(hit => hit.Collider));
            // Whatever a sphere finds on the way, the trace must have met. The sphere is 0.01
            // smaller, which leaves room for rounding.
            for (float share = 0; share <= 1; share += 0.125f)
                Assert.Empty(Physics.InSphere(Vector3.Lerp(from, to, share), 0.29f, LayerSet.All).Except(met));
        }

        static Vector3 Anywhere() => new(Rand.Range(-5f, 5), Rand.Range(-1f, 3), Rand.Range(-5f, 5));
    }
}
