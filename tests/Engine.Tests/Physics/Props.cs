/*
 * Puts colliders into the scene for physics tests and compares vectors with a tolerance. The shape
 * helpers go through Put, which builds one object around the collider and hands the same collider
 * back.
 */
namespace Engine.Tests;

/// <summary>Things to find, touch and run into.</summary>
static class Props
{
    public static T Put<T>(T collider, Vector3 at = default, int layer = 0) where T : Collider
    {
        Objects.Build(() => Objects.New(typeof(T).Name).OnLayer(layer).With(collider), position: at);
        return collider;
    }

    public static SphereCollider Ball(Vector3 at, float radius = 0.5f, int layer = 0, bool trigger = false) =>
        Put(new SphereCollider { Radius = radius, IsTrigger = trigger }, at, layer);

    public static BoxCollider Block(Vector3 at, Vector3 size, Vector3 euler = default)
    {
        // Put takes only a position, so the turn is set once the object exists.
        var block = Put(new BoxCollider { Size = size }, at);
        block.Transform.Euler = euler;
        return block;
    }

    public static GroundCollider Ground() => Put(new GroundCollider());

    public static void AssertNear(Vector3 expected, Vector3 actual, float within = 0.002f) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"Expected {expected}, found {actual}.");
}
