namespace Game;

/// <summary>Enemies come for the cargo, wherever the robot is.</summary>
public sealed class CargoSpawnOrigin(CargoHolder cargoHolder) : ISpawnOrigin
{
    public Vector3 GetSpawnOrigin() => cargoHolder.Cargo.Transform.Position;
}
