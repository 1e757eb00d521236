/*
 * Steps the joined bodies in order, leaving out kinematic ones, and drops those that no longer
 * run.
 */
namespace Engine;

/// <summary>The running bodies.</summary>
static class Bodies
{
    static readonly List<Body> all = [];

    public static void Join(Body body)
    {
        if (!body.IsListed) all.Add(body);
        body.IsListed = true;
    }

    public static void Step(float dt)
    {
        foreach (var body in all)
        {
            // Only marked here, because removing it would break the running loop.
            body.IsListed = body.IsRunning;
            if (body is { IsRunning: true, IsKinematic: false }) body.Step(dt);
        }
        all.RemoveAll(static body => !body.IsListed);
    }

    public static void Reset() => all.Clear();
}
