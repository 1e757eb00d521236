using ActionKit;

namespace Game;

/// <summary>
/// Keeps an arriving boss out of all harm and aim. The robot, which its curtain may hide, takes no harm either, and no items.
/// </summary>
public sealed class BossGrace
{
    Health? boss;
    Character? robot;
    RobotShelter? shelter;
    int ownLayer;

    public void Protect(SceneObject arrived)
    {
        End();
        (boss, ownLayer, robot) = (arrived.Require<Health>(), arrived.Layer, LevelManager.Player);
        (boss.Invulnerable, arrived.Layer) = (true, GameLayers.Default);
        shelter = new RobotShelter();
        robot?.PicksUp = false;
    }

    public void End()
    {
        if (boss.IsLive()) (boss.Invulnerable, boss.Object.Layer) = (false, ownLayer);
        shelter?.Dispose();
        robot.Live()?.PicksUp = true;
        (boss, robot) = (null, null);
    }
}
