namespace ActionKit;

/// <summary>An object that lives many lives: activation begins one, deactivation hands it back to its pool.</summary>
public class PooledObject : Script
{
    /// <summary>Seconds from activation until it deactivates itself; 0 for never.</summary>
    public float Lifetime;

    float age;
    bool counting;

    public PooledObject() => Place = new(this);

    public event Action? LifeStarted;

    /// <summary>Only when the lifetime runs out. A listener that cancels or restarts the lifetime keeps the object alive.</summary>
    public event Action? LifeEnded;

    /// <summary>Whoever spawned it has finished setting it up.</summary>
    public event Action? SpawnCompleted;

    /// <summary>Every deactivation, whatever its cause: the moment to let go of it.</summary>
    public event Action<PooledObject>? Returned;

    /// <summary>Seconds until it expires; endless when it will not.</summary>
    public float TimeLeft => counting && Lifetime > 0 ? Lifetime - age : float.PositiveInfinity;

    internal Stock? Stock { get; set; }
    internal LinkedListNode<PooledObject> Place { get; }
    internal int WaitsSinceFrame { get; set; }

    /// <summary>A copy takes this but not the <see cref="Stock"/>, which tells it from the pool's own.</summary>
    [field: Authored] internal bool IsPoolMade { get; set; }

    public void RestartLifetime() => (age, counting) = (0, true);

    public void CancelLifetime() => counting = false;

    /// <summary>The last call of every spawner.</summary>
    public void NotifySpawnComplete() => Tell(SpawnCompleted);

    protected override void OnActivated()
    {
        Place.List?.Remove(Place);
        RestartLifetime();
        Tell(LifeStarted);
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        age += dt;
        if (TimeLeft > 0) return;

        Tell(LifeEnded);
        if (TimeLeft <= 0) Object.Active = false;
    }

    protected override void OnDeactivated()
    {
        Stock?.TakeBack(this);
        Guard.Run(static self => self.Returned?.Invoke(self), this, context: this);
    }

    void Tell(Action? listeners) => Guard.Run(static call => call?.Invoke(), listeners, context: this);
}
