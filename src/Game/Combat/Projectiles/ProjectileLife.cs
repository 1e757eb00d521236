using ActionKit;

namespace Game;

/// <summary>Holds what a weapon's modules give a pooled projectile for one flight, and drops it before the next.</summary>
public sealed class ProjectileLife : Script, IReusable
{
    readonly List<Action<Health>> deathReactions = [], piercingReactions = [];
    int leftInFrame;

    /// <summary>Counts its flights.</summary>
    internal int Number { get; private set; }

    internal Health? Health => field ??= Get<Health>();

    /// <summary>For this flight only.</summary>
    public void AtDeath(Action<Health> reaction) => deathReactions.Add(reaction);

    /// <summary>At each target that it passes through, for this flight only.</summary>
    public void AtPiercing(Action<Health> reaction) => piercingReactions.Add(reaction);

    // Not at deactivation: a path hides its projectile for a moment at the start, and again just before it kills it.
    public void OnTaken()
    {
        Number++;
        deathReactions.Clear();
        piercingReactions.Clear();
    }

    protected override void OnCreated()
    {
        Health?.Died.Add(OnDied);
        Get<Projectile>()?.Pierced.Add(OnPierced);
    }

    protected override void OnDeactivated() => leftInFrame = Clock.Frame;

    void OnPierced()
    {
        if (Health is null) return;
        for (int i = 0; i < piercingReactions.Count; i++) Guard.Run(piercingReactions[i], Health, context: this);
    }

    void OnDied(Health health)
    {
        bool expired = !IsRunning && leftInFrame != Clock.Frame;
        for (int i = 0; i < deathReactions.Count && !expired; i++) Guard.Run(deathReactions[i], health, context: this);
        deathReactions.Clear();
    }
}
