using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.IconArt;

namespace Content;

/// <summary>What the dead have in common: a skull, and a way of climbing out of the ground.</summary>
static class Undead
{
    public const uint Bone = 0xFFEBC4, Hollow = 0x2A1B33, Jewel = 0xB070FF;

    /// <summary>Seconds for which one that has just come stays at its grave.</summary>
    public const float RiseSeconds = 0.8f;

    public static readonly Colour Earth = Colour.Hex(0x5A4256), Mist = Colour.Hex(0x8A6CD0, 0.7f);

    /// <summary>A frowning eye on the face of a skull: across, and downwards.</summary>
    static readonly Vector2[] Socket = [new(0.04f, -0.03f), new(0.08f, 0.2f), new(0.28f, 0.22f), new(0.39f, 0.04f), new(0.33f, -0.2f)];

    static readonly Beat Buried = Beat.Keys((0, 1), (0.3f, 0.6f), (0.45f, 0.55f), (0.8f, -0.12f), (1, 0));

    /// <summary>The start of a clip "Rise": that part pushes up from so deep, sticks, and pops out.</summary>
    public static AnimationClip Rise(string part, float depth) => AnimationClip.Once("Rise", RiseSeconds).BlendedIn(0.001f)
        .Move(part, Buried, y: -depth).Turn(part, Beat.Sway.Times(3).Fading(), z: 14);

    /// <summary>The first state of a brain: it plays "Rise" and throws up earth.</summary>
    public static BrainState Rising(this SceneObject enemy, string then, float size = 1)
    {
        enemy.Require<Emergence>().Enabled = false;
        var earth = enemy.Plays(Sound("grave-open", pitch: 1 / size), Burst(BattleEffects.Puff, Earth, 0.8f * size));
        return new BrainState("Rise", Moves.Pose("Rise"), earth).When(new TimeInStateDecision(RiseSeconds), then);
    }

    /// <summary>One unit wide, about the origin, looking along z.</summary>
    /// <param name="burning">With embers in its sockets.</param>
    public static void Skull(this MeshBuilder m, bool burning, int segments = 7) => m
        .Block(Bone, new(0, -0.47f, 0.16f), new(0.46f, 0.3f, 0.44f), taper: 1.2f)
        .In(Vector3.Zero, Rig.Forwards, () => m
            .Lathe(Bone, Vector3.Zero, [new(0.3f, -0.42f), new(0.53f, -0.02f), new(0.44f, 0.38f)], segments: segments)
            .Mirrored(() =>
            {
                m.In(new(0, 0.39f, 0), Vector3.Zero, () => m.Sheet(Paint.Plain(Hollow), Socket))
                    .Quad(Paint.Plain(Hollow), new(0.08f, 0.43f, 0.5f), new(0.06f, 0.2f));
                if (burning) m.Quad(Paint.Glowing(0xFF5A2E), new(0.2f, 0.4f, 0.05f), new(0.15f), new(0, 45, 0));
            }));

    /// <summary>A portrait's skull, whose cranium has that centre and radius.</summary>
    public static IconArt Skull(this IconArt art, float x, float y, float radius, bool burning) => art
        .Part(Block(x - 0.55f * radius, y + 0.4f * radius, 1.1f * radius, radius), EnemyPortraits.Bone, 0.2f * radius)
        .Part(Circle(x, y, radius), EnemyPortraits.Bone)
        .Patch(Eyes(x, y, radius, size: 0.33f) + Circle(x, y + 0.6f * radius, 0.12f * radius), Theme.Ink)
        .Patch(Eyes(x, y, radius, size: 0.17f), burning ? Shots.Flame : Theme.Ink);

    static string Eyes(float x, float y, float radius, float size) =>
        Circle(x - 0.42f * radius, y + 0.1f * radius, size * radius) + Circle(x + 0.42f * radius, y + 0.1f * radius, size * radius);
}
