using static Content.Rig;

namespace Content;

/// <summary>What a boss's arena does to the ground: night falls all round it, and inside it an ornament is scorched in.</summary>
static class ArenaGloom
{
    /// <summary>The height at which it lies: above the land's own ground, below the marks of the battle.</summary>
    const float Height = 0.03f;
    /// <summary>Past the widest picture.</summary>
    const float Reach = 100;

    static readonly Colour Night = Colour.Hex(0x0E1844, 0.5f);

    public static SceneObject Build(BossArena arena) => Part("Gloom", Shadow(arena), new() { Translucent = true }).Wire(part =>
    {
        var view = part.Require<MeshView>();
        // Before all else that is translucent, or it would dim a warning that reaches over the fence.
        (view.Visible, view.SortingOrder) = (false, -1);
    });

    static Mesh Shadow(BossArena arena) => Mesh(m => m.In(Vector3.Up * Height, default, () =>
    {
        var corner = arena.Corner;
        foreach (int side in new[] { -1, 1 })
        {
            m.Quad(Night, new(side * (corner.X + Reach / 2), 0, 0), new(Reach, 2 * (corner.Y + Reach)));
            m.Quad(Night, new(0, 0, side * (corner.Y + Reach / 2)), new(2 * corner.X, Reach));
        }
        arena.Ornament(m, arena.IsDark ? ArenaOrnaments.Chalk : ArenaOrnaments.Scorch);
    }));
}
