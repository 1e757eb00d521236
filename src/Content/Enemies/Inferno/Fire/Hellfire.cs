using ActionKit;
using Game;
using static Content.Sprays;

namespace Content;

/// <summary>The fire of the inferno's enemies. Its core is yellow, since red alone is lost on that ground.</summary>
static class Hellfire
{
    public const uint Red = 0xF03A1A, Orange = 0xFF641E, Yellow = 0xFFB83A;

    const string BallOfFire = "effects/hellfire";

    public static void Register(Catalogue catalogue) => catalogue.AddTemplate(BallOfFire, () =>
    {
        var balls = Puffs(9, size: (0.45f, 0.8f), speed: (1.5f, 4), lift: (1, 4), life: (0.3f, 0.5f), Hot, Yellow, Orange, Red);
        balls.Look = ParticleLook.Ball;
        return Layered(BallOfFire, balls.AtMost(120), Wave(2, 0.3f, Orange).AtMost(12));
    });

    /// <summary>A round warning, tinted more strongly than on other ground.</summary>
    public static GroundMark Mark(float radius, bool visible = true)
    {
        var mark = Warnings.Mark(MarkShape.Circle, radius, visible);
        mark.Inside = 0.5f;
        return mark;
    }

    /// <summary>A cloud of fire of that radius.</summary>
    public static BurstFeedback Blast(float radius, float height = 0.3f) =>
        Feedbacks.Burst(BallOfFire, Colour.White, radius, height);

    /// <summary>A tongue of flame that stands on that point: 4 triangles for each segment. That of a shot is inked.</summary>
    public static MeshBuilder Tongue(
        this MeshBuilder m, uint colour, Vector3 foot, float width, float height, Vector3 turn = default, int segments = 5,
        bool inked = false) =>
        m.Lathe(new Paint(Colour.Hex(colour), Glow: 1, inked), foot,
            [new(0, 0), new(width / 2, 0.26f * height), new(0.28f * width, 0.6f * height), new(0, height)], turn, segments);

    /// <summary>A red tongue with a yellow one before it.</summary>
    public static MeshBuilder Blaze(this MeshBuilder m, Vector3 foot, float width, float height, Vector3 turn = default) =>
        m.In(foot, turn, () => m
            .Tongue(Red, Vector3.Zero, width, height)
            .Tongue(Yellow, new(0, 0.2f * height, 0.16f * width), 0.62f * width, 0.72f * height, segments: 4));

    /// <summary>Lets a shot shrink away at the end of its lifetime.</summary>
    public static SceneObject BurningOut(this SceneObject shot, SceneObject look) => shot.Holding(look.AsHostile())
        .With(new LifeTimeModifiersApplier
        {
            Duration = 0.2f,
            LifeTimeModifiers = [new ScaleLifeTimeModifier { ScaleTarget = look.Transform, EndScale = Vector3.Zero }],
        });
}
