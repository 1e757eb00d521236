using Game;

namespace Content;

/// <summary>The ground on which a land's boss fights: its shape, and the one ornament on its floor.</summary>
/// <param name="HalfSize">In cells; the arena is two more than twice this across, and in an upright window it stands upright.</param>
public sealed record BossArena(Cell HalfSize, Action<MeshBuilder, Colour> Ornament)
{
    /// <summary>From the middle to the corner pieces of the fence.</summary>
    public Vector2 Corner => new Vector2(HalfSize.X, HalfSize.Y) + new Vector2(1.5f + BossFence.Clearance);

    /// <summary>Room to run in circles.</summary>
    public static BossArena Field(Action<MeshBuilder, Colour> ornament) => new(new(14, 9), ornament);

    /// <summary>Who flees along it is caught; who crosses it is not.</summary>
    public static BossArena Lane(Action<MeshBuilder, Colour> ornament) => new(new(14, 6), ornament);

    /// <summary>No side is far from the boss, and none is near.</summary>
    public static BossArena Court(Action<MeshBuilder, Colour> ornament) => new(new(10, 9), ornament);
}
