using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The fence that shoots up round a boss fight, built of what its land has, with a fire at each corner.</summary>
/// <param name="Pylon">One cell long, along z; the arena lies to its right.</param>
/// <param name="Brazier">Stands at the corners, where two rows meet.</param>
public sealed record BossFence(Mesh Pylon, Mesh Brazier)
{
    /// <summary>It shoots up as the camera comes back from the boss, and lies flat until then.</summary>
    public const float RisesAfter = BossBody.ArrivalSeconds + 0.15f;

    /// <summary>How far outside the wall that stops everybody it is drawn: arms and horns reach farther than a body's radius.</summary>
    public const float Clearance = 0.45f;

    static readonly Vector2[] Corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];

    /// <summary>Enough for the whole ring, with two at each corner.</summary>
    public SimplePool Pool(BossArena arena) =>
        new() { Builder = new(Piece), Size = 4 * (arena.HalfSize.X + arena.HalfSize.Y + 8) };

    /// <summary>The braziers and the quake, about the arena's middle; inactive.</summary>
    public SceneObject Dressing(BossArena arena)
    {
        var (clatter, quake) = (Sound("fence"), new CameraShakeFeedback(0.5f));
        clatter.Delay = quake.Delay = RisesAfter;
        return Objects.New("Arena").Inactive()
            .With(new FeedbackPlayer(clatter, quake) { PlaysWhenActivated = true })
            .Holding([.. Corners.Select(side => Rising(Brazier).At(side.X * arena.Corner.X, 0, side.Y * arena.Corner.Y))]);
    }

    SceneObject Piece() => Objects.New("BossFence").Holding(Field.Wall(Vector2.Zero, Vector2.One), Rising(Pylon).At(-Clearance, 0.03f));

    static SceneObject Rising(Mesh mesh)
    {
        var part = Part("Pylon", mesh);
        var dust = part.Playing(Burst(BattleEffects.Dust, Warnings.Dust, scale: 2, height: 0.2f));
        return part.With(new RiseFromGround { Delay = RisesAfter, Feedback = dust });
    }
}
