using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The fence that shoots up round a boss fight: iron spikes on a red-hot rail, and a brazier at each corner.</summary>
public static class BossFence
{
    /// <summary>In cells; the arena is two more than twice this across.</summary>
    public static readonly Cell HalfSize = new(14, 9);

    const uint Iron = 0x3A3F5C, PaleIron = 0x666D94, Hot = 0xFF5A3C, Flame = 0xFFB05A;
    /// <summary>It shoots up as the camera comes back from the boss, and lies flat until then.</summary>
    const float RisesAfter = BossBody.ArrivalSeconds + 0.15f;

    /// <summary>From the middle to the corner pieces.</summary>
    public static readonly Vector2 Corner = new(HalfSize.X + 1.5f, HalfSize.Y + 1.5f);

    static readonly Vector2[] Corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];

    /// <summary>One cell long, along z.</summary>
    static readonly Mesh Pylon = Mesh(m => m
        .Cone(Iron, new(0, 0.85f, 0), new(1, 1.7f, 1), segments: 4, faceted: true)
        .Cone(Paint.Glowing(Flame), new(0, 1.48f, 0), new(0.32f, 0.5f, 0.32f), segments: 4)
        .Block(Paint.Glowing(Hot), new(0, 0.6f, 0), new(0.18f, 0.16f, 1)));

    static readonly Mesh Brazier = Mesh(m => m
        .Block(Iron, new(0, 0.75f, 0), new(1.3f, 1.5f, 1.3f), taper: 0.65f)
        .Cylinder(PaleIron, new(0, 1.7f, 0), new(0.9f, 0.5f, 0.9f), segments: 6, taper: 1.6f, faceted: true)
        .Cone(Paint.Glowing(Hot), new(0, 2.2f, 0), new(1.1f, 0.5f, 1.1f), segments: 6)
        .Cone(Paint.Glowing(Flame), new(0, 2.5f, 0), new(0.7f, 1.1f, 0.7f), segments: 5));

    /// <summary>Enough for the whole ring, with two at each corner.</summary>
    public static SimplePool Pool() => new() { Builder = new(Piece), Size = 4 * (HalfSize.X + HalfSize.Y + 8) };

    /// <summary>The braziers and the quake, about the arena's middle; inactive.</summary>
    public static SceneObject Dressing()
    {
        var (clatter, quake) = (Sound("fence"), new CameraShakeFeedback(0.5f));
        clatter.Delay = quake.Delay = RisesAfter;
        return Objects.New("Arena").Inactive()
            .With(new FeedbackPlayer(clatter, quake) { PlaysWhenActivated = true })
            .Holding([.. Corners.Select(side => Rising(Brazier).At(side.X * Corner.X, 0, side.Y * Corner.Y))]);
    }

    static SceneObject Piece() => Objects.New("BossFence").Holding(Field.Wall(Vector2.Zero, Vector2.One), Rising(Pylon).At(0, 0.03f));

    static SceneObject Rising(Mesh mesh)
    {
        var part = Part("Pylon", mesh);
        var dust = part.Playing(Burst(BattleEffects.Dust, Warnings.Dust, scale: 2, height: 0.2f));
        return part.With(new RiseFromGround { Delay = RisesAfter, Feedback = dust });
    }
}
