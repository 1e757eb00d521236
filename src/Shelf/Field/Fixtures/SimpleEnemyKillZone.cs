using ActionKit;

namespace Game;

/// <summary>A kill zone that spares bosses.</summary>
public sealed class SimpleEnemyKillZone : KillZone
{
    protected override void Colliding(SceneObject other)
    {
        if (other.InParents<BossType>() is null) base.Colliding(other);
    }
}
