using static Content.Rig;

namespace Content;

/// <summary>What a boss's arena does to the ground: night falls all round it, and inside it a web is scorched in.</summary>
public static class ArenaGloom
{
    /// <summary>Above the land's own ground, below the marks of the battle.</summary>
    const float Height = 0.03f;
    /// <summary>Past the widest picture.</summary>
    const float Reach = 100;
    const int Spokes = 10, Turns = 4;
    const float TurnGap = 1.4f, Thread = 0.12f;

    static readonly Colour Night = Colour.Hex(0x0E1844, 0.5f), Scorch = Night.WithAlpha(0.14f);

    static readonly Mesh Shadow = Mesh(m => m.In(Vector3.Up * Height, default, () =>
    {
        var arena = BossFence.Corner;
        foreach (int side in new[] { -1, 1 })
        {
            m.Quad(Night, new(side * (arena.X + Reach / 2), 0, 0), new(Reach, 2 * (arena.Y + Reach)));
            m.Quad(Night, new(0, 0, side * (arena.Y + Reach / 2)), new(2 * arena.X, Reach));
        }
        for (int i = 0; i < Spokes; i++) m.In(default, new(0, 360f * i / Spokes, 0), () => Sector(m));
    }));

    public static SceneObject Build() => Part("Gloom", Shadow, new() { Translucent = true }).Wire(part =>
    {
        var view = part.Require<MeshView>();
        // Before all else that is translucent, or it would dim a warning that reaches over the fence.
        (view.Visible, view.SortingOrder) = (false, -1);
    });

    static void Sector(MeshBuilder m)
    {
        const float Spoke = Turns * TurnGap + 0.8f;
        var (sine, cosine) = MathF.SinCos(MathF.PI / Spokes);
        m.In(default, new(0, 180f / Spokes, 0), () => m.Quad(Scorch, new(0, 0, Spoke / 2 + Thread), new(Thread, Spoke)));
        for (int turn = 1; turn <= Turns; turn++)
            m.Quad(Scorch, new(0, 0, turn * TurnGap * cosine), new(2 * turn * TurnGap * sine - Thread, Thread));
    }
}
