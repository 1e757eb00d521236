using ActionKit;
using Game;

namespace Content;

/// <summary>Things that fall from the sky round the robot, each onto a mark, while the boss goes on with his pattern.</summary>
static class SkyFall
{
    const int Count = 7;

    /// <param name="landing">What is seen and heard where it lands.</param>
    public static SceneObject Missile(string name, Mesh shape, float radius, params Feedback[] landing)
    {
        var missile = Rig.Part(name, shape).With(new Trail { Colour = Shots.Flame, Width = 0.6f, Life = 0.15f, Glows = false });
        Warnings.Harm(missile, radius, push: 8);
        return missile.With(new ThrownObject { Lingers = 0.05f, LandingFeedback = missile.Playing(landing) });
    }

    /// <param name="ability">The table's, with the damage.</param>
    public static InvokeAction Raining(this SceneObject boss, string ability, Template missile, Template spot)
    {
        var values = boss.Add(new ThrowObjectAction());
        boss.Tuned(new ThrowObjectApplier { Name = ability, Target = values }).With(new ThrowObjectFromSky
        {
            ThrowObjectToTarget = values,
            ThrowObjectPooler = boss.Add(new SimplePool { Builder = missile, Size = Count }),
            IndicatorPooler = boss.Add(new SimplePool { Builder = spot, Size = Count }),
            ThrowObjectCount = Count, MaxDistanceFromTarget = 4.5f, SpawnHeight = 20,
            DelayBeforeFlight = 0.4f, DelayBetweenSpawns = 0.16f, FlightTime = 1.3f,
        });
        return new(static brain => brain.Require<ThrowObjectFromSky>().PerformThrow());
    }
}
