using ActionKit;

namespace Game;

/// <summary>Lets a volley fall on random points around the enemy's target, each announced on the ground.</summary>
public sealed class ThrowObjectFromSky : Script, ILifeListener
{
    /// <summary>A mark is full this many seconds before the landing.</summary>
    const float FullBefore = 0.3f;

    const float AboveGround = 0.1f;

    /// <summary>Only its damage and knockback are read.</summary>
    public ThrowObjectAction ThrowObjectToTarget = null!;

    /// <summary>The first holds <see cref="ThrownObject"/>s, the second <see cref="IFillableIndicator"/>s.</summary>
    public ObjectPool ThrowObjectPooler = null!, IndicatorPooler = null!;

    /// <summary>Where an object starts, from the point where it will land: up, and in x and z.</summary>
    public float SpawnHeight;

    public Vector2 SpawnOffset;
    public int ThrowObjectCount = 1;

    /// <summary>Seconds.</summary>
    public float DelayBetweenSpawns = 0.1f, DelayBeforeFlight = 1, FlightTime = 1;

    public float MaxDistanceFromTarget;

    readonly List<(float Due, Vector3 Point)> waiting = [];
    float time;

    public void PerformThrow()
    {
        var centre = (InParents<Character>()?.Brain?.Target ?? Transform).Position + Vector3.Up * AboveGround;
        for (int i = 0; i < ThrowObjectCount; i++)
            waiting.Add((time + DelayBeforeFlight + DelayBetweenSpawns * i, centre + Rand.InCircle.OnGround * MaxDistanceFromTarget));
    }

    // What already falls lands; the rest must fall neither from a corpse nor in the enemy's next life.
    public void OnDeath() => waiting.Clear();
    public void OnRevive() { }

    protected override void OnDeactivated() => waiting.Clear();

    protected override void OnFrame(float dt)
    {
        time += dt;
        for (int i = waiting.Count - 1; i >= 0; i--)
        {
            if (waiting[i].Due > time) continue;
            Drop(waiting[i].Point);
            waiting.RemoveAt(i);
        }
    }

    void Drop(Vector3 point)
    {
        if (ThrowObjectPooler.Take() is not { } missile) return;

        var zone = missile.InChildren<TouchDamage>(inactiveToo: true);
        if (zone is not null) ThrowObjectToTarget.Arm(zone);
        missile.Transform.Position = point + SpawnOffset.OnGround + Vector3.Up * SpawnHeight;
        missile.GetOrAdd<ThrownObject>().Launch(point, FlightTime, arcHeight: 0, zone);
        missile.Active = true;

        if (IndicatorPooler.Take() is not { } mark) return;
        mark.Transform.Position = point;
        mark.Require<IFillableIndicator>().SetTimeToFill(FlightTime - FullBefore);
        mark.Active = true;
    }
}
