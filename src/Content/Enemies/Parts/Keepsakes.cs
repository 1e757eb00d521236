using ActionKit;

namespace Content;

/// <summary>What is left lying of a boss or a champion: it comes down from the blast, spinning.</summary>
static class Keepsakes
{
    const float ShrinkSeconds = 0.4f;

    static readonly AnimationGraph Falling = new(AnimationClip.Once("Fall", 1.1f).BlendedIn(0.001f)
        .Move("Keepsake", Beat.Keys((0, 0.3f), (0.3f, 1), (0.68f, 0), (0.82f, 0.12f), (0.92f, 0), (1, 0)), y: 6)
        .Turn("Keepsake", Beat.Keys((0, 0), (0.68f, 1), (1, 1)), y: 720)
        .Squash("Keepsake", Beat.Kick.During(0.68f, 0.9f), 0.3f));

    /// <param name="thing">Builds it, standing on the origin.</param>
    /// <param name="seconds">None for what lies there until the battle ends.</param>
    public static void Leave(Vector3 position, Func<SceneObject> thing, float? seconds = null)
    {
        var place = Terrain.NearestOpen(position with { Y = 0 });
        var left = Objects.Build(() => Objects.New("Left").At(place.X, 0, place.Z)
            .Holding(Objects.New("Keepsake").Holding(thing()))
            .With(new Animator { Graph = Falling }));
        if (seconds is { } stays)
            Tweens.Sequence().BindTo(left).Wait(stays).Append(left.Transform.TweenScale(0, ShrinkSeconds)).Call(() => Objects.Destroy(left));
    }
}
