namespace ActionKit;

// Death and revival.
public sealed partial class Health
{
    // One stack for all nested deaths: each works on the range it pushed.
    static readonly List<ILifeListener> listeners = [];

    /// <summary>Its object is deactivated after its death. A player's never is.</summary>
    public bool DeactivateOnDeath = true;

    /// <summary>Seconds from death to that; 0 is at once, after all have heard of it.</summary>
    public float RemovalDelay;

    // Copied, like death itself, so that the copy of a corpse wakes up whole.
    [Authored] List<Collider> switchedOff = new(capacity: 1);
    float removalIn;

    [field: Authored] public bool IsDead { get; private set; }

    /// <summary>Once for each life. The object still stands where it died.</summary>
    public Signal<Health> Died { get; } = new();

    /// <summary>At every <see cref="Revive"/>.</summary>
    public Signal<Health> Revived { get; } = new();

    public void Kill()
    {
        if (IsDead || Immune || IsDestroyed) return;

        (IsDead, Current) = (true, 0);
        Character?.Enter(CharacterCondition.Dead);
        Tell(static listener => listener.OnDeath());
        SwitchOffColliders();

        Died.Raise(this);
        LevelBus.Raise(new LifeEvent(this, LifeEventKind.Death));

        // A listener may have brought it back.
        if (!IsDead) return;
        bool plays = Character is not null && LevelManager.Instance?.Players.Contains(Character) == true;
        if (plays) LevelBus.Raise(new LevelEvent(LevelEventKind.PlayerDeath, Character));
        else if (DeactivateOnDeath && Character?.Kind != CharacterKind.Player) Remove();
    }

    /// <summary>Begins a new life and says so, whether it was dead or not.</summary>
    public void Revive()
    {
        if (IsDestroyed) return;

        ComeToLife();
        Tell(static listener => listener.OnRevive());
        Revived.Raise(this);
        LevelBus.Raise(new LifeEvent(this, LifeEventKind.Revive));
    }

    // Nobody revives a pooled projectile, and a dead one could not die again.
    protected override void OnActivated()
    {
        if (IsDead) ComeToLife();
    }

    void ComeToLife()
    {
        IsDead = false;
        Current = Initial;
        invincibleFor = 0;
        removalIn = 0;
        foreach (var collider in switchedOff) collider.Live()?.Enabled = true;
        switchedOff.Clear();
        Character?.Enter(CharacterCondition.Normal);
    }

    void SwitchOffColliders()
    {
        for (int i = 0; i < Object.Components.Count; i++)
        {
            if (Object.Components[i] is not Collider { Enabled: true } collider) continue;
            collider.Enabled = false;
            switchedOff.Add(collider);
        }
    }

    void Remove()
    {
        if (RemovalDelay > 0) removalIn = RemovalDelay;
        else Object.Live()?.Active = false;
    }

    void Tell(Action<ILifeListener> news)
    {
        int first = listeners.Count;
        OwnParts.Collect(Object, listeners);
        int end = listeners.Count;
        for (int i = first; i < end; i++) Guard.Run(news, listeners[i], context: listeners[i]);
        listeners.RemoveRange(first, end - first);
    }
}
