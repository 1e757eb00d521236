using ActionKit;
using Game;
using static Content.Answers;
using static Content.Rig;

namespace Content;

/// <summary>The arena of a boss fight: iron spikes with a red-hot rail, a brazier at each corner and a web scorched into the ground.</summary>
public static class BossFence
{
    /// <summary>In cells; the arena is two more than twice this across.</summary>
    public static readonly Cell HalfSize = new(6, 7);

    const uint Iron = 0x3A3F5C, PaleIron = 0x666D94, Hot = 0xFF5A3C, Flame = 0xFFB05A;
    /// <summary>It shoots up as the camera comes back from the boss, and lies flat until then.</summary>
    const float RisesAfter = SpiderLordMoves.ArrivalSeconds + 0.15f;
    const int Spokes = 10;

    /// <summary>From the middle to the corner pieces.</summary>
    static readonly Vector2 Corner = new(HalfSize.X + 1.5f, HalfSize.Y + 1.5f);
    static readonly Colour Scorch = Colour.Hex(0x2A1630, 0.16f);

    /// <summary>One cell long, along z.</summary>
    static readonly Mesh Pylon = Mesh(m => m
        .Block(Iron, new(0, 0.12f, 0), new(0.8f, 0.24f, 1))
        .Cone(PaleIron, new(0, 0.8f, 0), new(0.66f, 1.2f, 0.66f), segments: 4, faceted: true)
        .Mirrored(() => m.Quad(Paint.Glowing(Hot), new(0.3f, 0.25f, 0), new(0.1f, 1)))
        .Block(Paint.Glowing(Hot), new(0, 0.7f, 0), new(0.12f, 0.12f, 1)));

    static readonly Mesh Brazier = Mesh(m => m
        .Block(Iron, new(0, 0.75f, 0), new(1.3f, 1.5f, 1.3f), taper: 0.65f)
        .Cylinder(PaleIron, new(0, 1.7f, 0), new(0.9f, 0.5f, 0.9f), segments: 6, taper: 1.6f, faceted: true)
        .Cone(Paint.Glowing(Hot), new(0, 2.2f, 0), new(1.1f, 0.5f, 1.1f), segments: 6)
        .Cone(Paint.Glowing(Flame), new(0, 2.5f, 0), new(0.7f, 1.1f, 0.7f), segments: 5));

    static readonly Mesh Web = Mesh(m =>
    {
        float[] rings = [1.3f, 2.7f, 4.1f, 5.5f];
        float halfTurn = MathF.PI / Spokes;
        for (int i = 0; i < Spokes; i++)
        {
            m.In(default, new(0, 360f * i / Spokes, 0), () => m.Quad(Scorch, new(0, 0, 3.4f), new(0.13f, 6.4f)));
            foreach (float radius in rings)
            {
                var thread = new Vector2(2 * radius * MathF.Sin(halfTurn) - 0.13f, 0.11f);
                m.In(default, new(0, 360f * (i + 0.5f) / Spokes, 0), () => m.Quad(Scorch, new(0, 0, radius * MathF.Cos(halfTurn)), thread));
            }
        }
    });

    /// <summary>Enough for the whole ring, with two at each corner.</summary>
    public static SimplePool Pool() => new() { Builder = new(Piece), Size = 4 * (HalfSize.X + HalfSize.Y + 8) };

    /// <summary>All but the fence's pieces, about the arena's middle; inactive.</summary>
    public static SceneObject Dressing()
    {
        var (slam, quake) = (Sound("slam", pitch: 0.7f), new CameraShakeFeedback(0.5f));
        slam.Delay = quake.Delay = RisesAfter;
        return Objects.New("Arena").Inactive()
            .With(new FeedbackPlayer(slam, quake) { PlaysWhenActivated = true })
            .Holding(Part("Web", Web, new() { Translucent = true }).At(0, 0.032f))
            .Holding([.. Scenery.Round(Corner, gap: 2 * Corner.Y).Select(corner => Rising(Brazier).At(corner.Point.X, 0, corner.Point.Y))]);
    }

    static SceneObject Piece() => Objects.New("BossFence").Holding(Field.Wall(Vector2.Zero, Vector2.One), Rising(Pylon).At(0, 0.03f));

    static SceneObject Rising(Mesh mesh)
    {
        var part = Part("Pylon", mesh);
        var dust = part.Playing(Burst(BattleEffects.Dust, Warnings.Dust, scale: 2, height: 0.2f));
        return part.With(new RiseFromGround { Delay = RisesAfter, Feedback = dust });
    }
}
