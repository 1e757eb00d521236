using ActionKit;

namespace Game;

/// <summary>
/// An ally uses its weapon once and leaves. Several do so one after the other, since a blast shelters its victims for a moment.
/// </summary>
public sealed class PartingShot : Script
{
    /// <summary>Seconds from the shot to the end, enough for it to come out, and from one ally's shot to that of the next.</summary>
    const float Lead = 0.15f;

    /// <summary>How many of those summoned with it shoot after it.</summary>
    public int Followers;

    PooledObject life = null!;
    bool fired;

    protected override void OnActivated() => (life, fired) = (Require<PooledObject>(), false);

    protected override void OnFrame(float dt)
    {
        if (fired || life.TimeLeft > Lead * (1 + Followers)) return;
        fired = true;
        life.TimeLeft = Lead;
        Require<WeaponHandler>().CurrentWeapon?.FireOnce();
    }
}
