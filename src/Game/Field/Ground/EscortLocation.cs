namespace Game;

/// <summary>A rectangle of ground with the way of a cargo across it.</summary>
public sealed class EscortLocation : TilemapLocation
{
    [Dormant] public CargoPath CargoPath = null!;

    /// <summary>Builds the <see cref="Game.CargoObject"/>.</summary>
    public Template CargoObject = null!;
}
