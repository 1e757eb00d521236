using ActionKit;

namespace Game;

/// <summary>An ally uses its weapon once, just before its time is up.</summary>
public sealed class PartingShot : Script
{
    /// <summary>Seconds before the end: enough for the shot to come out.</summary>
    const float Lead = 0.15f;

    PooledObject life = null!;
    bool fired;

    protected override void OnActivated() => (life, fired) = (Require<PooledObject>(), false);

    protected override void OnFrame(float dt)
    {
        if (fired || life.TimeLeft > Lead) return;
        fired = true;
        Require<WeaponHandler>().CurrentWeapon?.FireOnce();
    }
}
