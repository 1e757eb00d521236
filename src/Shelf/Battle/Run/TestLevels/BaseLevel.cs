using ActionKit;

namespace Game;

/// <summary>Switches on the test spiders in the pool of a test level.</summary>
public sealed class BaseLevel : Script
{
    const string TestEnemy = "SpiderTest";

    /// <summary>A pool on its own object takes this one's place.</summary>
    public MultiPool? ObjectPooler;

    protected override void OnStarted()
    {
        ObjectPooler = Object.Get<MultiPool>() ?? ObjectPooler;
        if (ObjectPooler is not null) ObjectPooler.SetEnabled(TestEnemy, true);
        else Log.Warning($"{Object.Name} : no object pooler (simple or multiple) is attached to this Projectile Weapon, "
            + "it won't be able to shoot anything.");
    }
}
