using ActionKit;

namespace Game;

/// <summary>Keeps the robot from all damage until it is disposed of, and every other shelter of that robot too.</summary>
public sealed class RobotShelter : IDisposable
{
    readonly Health? robot = LevelManager.Player?.Health;

    public RobotShelter()
    {
        robot?.GetOrAdd<Roof>().Shelters.Add(this);
        robot?.Invulnerable = true;
    }

    public void Dispose()
    {
        if (!robot.IsLive()) return;
        var shelters = robot.Require<Roof>().Shelters;
        if (shelters.Remove(this)) robot.Invulnerable = shelters.Count > 0;
    }

    sealed class Roof : Script
    {
        public readonly HashSet<RobotShelter> Shelters = [];
    }
}
