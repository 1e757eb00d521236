using static Content.Rig;

namespace Content;

/// <summary>What a boss's arena does to the ground: night falls all round it, and inside it a ring of rays is scorched in.</summary>
public static class ArenaGloom
{
    /// <summary>The height at which it lies: above the land's own ground, below the marks of the battle.</summary>
    const float Height = 0.03f;
    /// <summary>Past the widest picture.</summary>
    const float Reach = 100;
    const int Rays = 24;
    const float Radius = 5.5f, Line = 0.16f;

    static readonly Colour Night = Colour.Hex(0x0E1844, 0.5f), Scorch = Night.WithAlpha(0.1f);

    static readonly Mesh Shadow = Mesh(m => m.In(Vector3.Up * Height, default, () =>
    {
        var arena = BossFence.Corner;
        foreach (int side in new[] { -1, 1 })
        {
            m.Quad(Night, new(side * (arena.X + Reach / 2), 0, 0), new(Reach, 2 * (arena.Y + Reach)));
            m.Quad(Night, new(0, 0, side * (arena.Y + Reach / 2)), new(2 * arena.X, Reach));
        }
        m.Round(Rays, () => Sector(m));
    }));

    public static SceneObject Build() => Part("Gloom", Shadow, new() { Translucent = true }).Wire(part =>
    {
        var view = part.Require<MeshView>();
        // Before all else that is translucent, or it would dim a warning that reaches over the fence.
        (view.Visible, view.SortingOrder) = (false, -1);
    });

    static void Sector(MeshBuilder m) => m
        .Quad(Scorch, new(0, 0, Radius), new(2 * Radius * MathF.Tan(MathF.PI / Rays), Line))
        .Disc(Scorch, new(0, 0, Radius + 0.6f), new(0.7f, 1.3f), segments: 3);
}
