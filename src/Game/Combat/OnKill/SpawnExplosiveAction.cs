using ActionKit;

namespace Game;

/// <summary>Sets off an explosion where an enemy was killed.</summary>
public sealed class SpawnExplosiveAction : Script, IOnEnemyKilledAction
{
    /// <summary>An inactive child, of which the explosions are copies.</summary>
    public ExplosionArea Area = null!;

    public SimplePool Pool = null!;

    public ExplosionArea GetExplosionArea() => Area;

    /// <summary>Call it when the area has its values.</summary>
    public void Initialize()
    {
        Pool.Template = Area.Object;
        Pool.Fill();
    }

    public void Perform(Character enemy)
    {
        if (Pool.Take() is not { } explosion) return;

        explosion.Transform.Position = enemy.Transform.Position;
        explosion.Active = true;
    }
}
