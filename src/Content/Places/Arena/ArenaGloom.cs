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

    /// <summary>Clockwise from above.</summary>
    static readonly (Vector2 From, Vector2 To)[] Sides =
        [(new(-1, 1), new(1, 1)), (new(1, 1), new(1, -1)), (new(1, -1), new(-1, -1)), (new(-1, -1), new(-1, 1))];

    public static SceneObject Build(LandAir look) => Part("Gloom", Shadow(look), new() { Translucent = true }).Wire(part =>
    {
        var view = part.Require<MeshView>();
        // Before all else that is translucent, or it would dim a warning that reaches over the fence.
        (view.Visible, view.SortingOrder) = (false, -1);
    });

    static Mesh Shadow(LandAir look) => Mesh(m => m.In(Vector3.Up * Height, default, () =>
    {
        // The sheets are mitred: fog is reckoned at their corners, and would show a seam between straight ones.
        foreach (var (from, to) in Sides) m.Sheet(Night, [from * look.Arena.Corner, Far(from), Far(to), to * look.Arena.Corner]);
        look.Arena.Ornament(m, look.IsDark ? ArenaOrnaments.Chalk : ArenaOrnaments.Scorch);

        Vector2 Far(Vector2 side) => side * (look.Arena.Corner + new Vector2(Reach));
    }));
}
