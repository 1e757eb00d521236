using ActionKit;

namespace Game;

/// <summary>Tells the level manager where the robot enters.</summary>
public sealed class Level : Script
{
    public Checkpoint? InitialSpawnPoint;

    protected override void OnCreated() => LevelManager.Instance?.InitialSpawnPoint = InitialSpawnPoint;
}
