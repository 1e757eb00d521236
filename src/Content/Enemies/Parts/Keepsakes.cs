using ActionKit;

namespace Content;

/// <summary>What is left lying of a boss or a champion: it comes down from the blast, spinning.</summary>
static class Keepsakes
{
    const float ShrinkSeconds = 0.4f;

    /// <summary>Seconds in which it flies to its place.</summary>
    const float FlightSeconds = 0.75f;

    /// <summary>
    /// How far from the robot the picture of a victory reaches to the sides, towards the camera and away from it: there the headline would
    /// hide it, or it would stand before all else.
    /// </summary>
    const float Aside = 8, Before = 6, Beyond = 8;

    /// <summary>From the robot to its place beside that.</summary>
    static readonly Vector2 Beside = new(4, -0.5f);

    static readonly AnimationGraph Falling = new(AnimationClip.Once("Fall", 1.1f).BlendedIn(0.001f)
        .Move("Keepsake", Beat.Keys((0, 0.3f), (0.3f, 1), (0.68f, 0), (0.82f, 0.12f), (0.92f, 0), (1, 0)), y: 6)
        .Turn("Keepsake", Beat.Keys((0, 0), (0.68f, 1), (1, 1)), y: 720)
        // Before the flash has faded it would lie over it.
        .Grow("Keepsake", Beat.Keys((0, -1), (0.12f, -1), (0.3f, 0), (1, 0)), all: 1)
        .Squash("Keepsake", Beat.Kick.During(0.68f, 0.9f), 0.3f));

    /// <summary>Where they lie.</summary>
    public static IEnumerable<Vector3> Places =>
        Objects.All<Animator>().Where(thing => thing.Graph == Falling).Select(thing => thing.Transform.Position);

    /// <param name="thing">Builds it, standing on the origin.</param>
    /// <param name="seconds">None for what lies there until the battle ends.</param>
    public static void Leave(Vector3 position, Func<SceneObject> thing, float? seconds = null)
    {
        var from = Terrain.NearestOpen(position with { Y = 0 });
        var left = Objects.Build(() => Objects.New("Left").At(from.X, 0, from.Z)
            .Holding(Objects.New("Keepsake").Holding(thing()))
            .With(new Animator { Graph = Falling }));
        if (seconds is null) left.Transform.TweenPosition(InSight(from), FlightSeconds).Eased(Ease.Linear).BindTo(left);
        if (seconds is { } stays)
            Tweens.Sequence().BindTo(left).Wait(stays).Append(left.Transform.TweenScale(0, ShrinkSeconds))
                .Call(() => Objects.Destroy(left));
    }

    /// <summary>What stays for the victory lies beside the robot, or out of that picture.</summary>
    static Vector3 InSight(Vector3 place)
    {
        if (LevelManager.Player is not { } robot) return place;
        var way = place - robot.Transform.Position;
        if (MathF.Abs(way.X) > Aside || way.Z < -Before || way.Z > Beyond) return place;
        float side = way.X < 0 ? -1 : 1;
        return Terrain.NearestOpen(
            robot.Transform.Position with { Y = 0 } + new Vector3(side * MathF.Max(MathF.Abs(way.X), Beside.X), 0, Beside.Y));
    }
}
