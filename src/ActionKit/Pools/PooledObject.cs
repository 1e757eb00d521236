namespace ActionKit;

/// <summary>An object that lives many lives: activation begins one, deactivation hands it back to its pool.</summary>
public class PooledObject : Script
{
    /// <summary>Seconds from activation until it deactivates itself; 0 for never.</summary>
    public float Lifetime;

    float age;
    bool counting;

    public PooledObject() => Place = new(this);

    public Signal LifeStarted { get; } = new();

    /// <summary>Only when the lifetime runs out. A listener that cancels or restarts the lifetime keeps the object alive.</summary>
    public Signal LifeEnded { get; } = new();

    /// <summary>Whoever spawned it has finished setting it up.</summary>
    public Signal SpawnCompleted { get; } = new();

    /// <summary>Seconds until it expires; endless when it will not.</summary>
    public float TimeLeft
    {
        get => counting && Lifetime > 0 ? Lifetime - age : float.PositiveInfinity;
        set => age = Lifetime - value;
    }

    internal Stock? Stock { get; set; }
    internal LinkedListNode<PooledObject> Place { get; }
    internal int WaitsSinceFrame { get; set; }

    /// <summary>A copy takes this but not the <see cref="Stock"/>, which tells it from the pool's own.</summary>
    [field: Authored] internal bool IsPoolMade { get; set; }

    public void RestartLifetime() => (age, counting) = (0, true);

    public void CancelLifetime() => counting = false;

    /// <summary>The last call of every spawner.</summary>
    public void NotifySpawnComplete() => SpawnCompleted.Raise();

    protected override void OnActivated()
    {
        Place.List?.Remove(Place);
        RestartLifetime();
        LifeStarted.Raise();
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        age += dt;
        if (TimeLeft > 0) return;

        LifeEnded.Raise();
        if (TimeLeft <= 0) Object.Active = false;
    }

    protected override void OnDeactivated() => Stock?.TakeBack(this);

    internal void Renew()
    {
        for (int i = 0; i < Object.Components.Count; i++) (Object.Components[i] as IReusable)?.OnTaken();
    }
}
