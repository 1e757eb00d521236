using ActionKit;

namespace Game;

/// <summary>Jumps to the player when it is told to.</summary>
public sealed class PlaceAtPlayer : Component
{
    /// <summary>Keeps its own height.</summary>
    public void PlaceAtPlayer2D()
    {
        if (LevelManager.Player is { } player) Transform.Position = player.Transform.Position with { Y = Transform.Position.Y };
    }
}
