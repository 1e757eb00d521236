using ActionKit;

namespace Game;

/// <summary>What the behaviours have in common: a lifetime, a beat and a dealer.</summary>
public abstract class SpotBehaviour : IDamageSpotBehaviour
{
    /// <summary>Seconds. With 0 only the waits of the spot itself set the pace, whatever other spots of the record do.</summary>
    public float Interval;

    public IDamageDealer? DamageDealer;

    readonly List<Health> targets = [];
    Action? report;
    float damage;

    public required float Duration { get; set; }

    // No signal, since joining and leaving that makes garbage for every spot.
    public List<Action> OnDamaged { get; } = [];

    /// <summary>The time before which no hit may start.</summary>
    protected float ReadyAt { get; set; }

    public virtual void Initialize(float damage) => (this.damage, ReadyAt) = (damage, UpdateService.CurrentTime + Interval);

    public bool CanDamage() => UpdateService.CurrentTime >= ReadyAt;

    public virtual IReadOnlyList<Health> Damage(Transform spot)
    {
        targets.Clear();
        FindTargets(spot.Position, targets);
        DamageDealer?.Damage(damage, targets, spot, report ??= Report);
        return targets;
    }

    protected abstract void FindTargets(Vector3 origin, List<Health> found);

    void Report()
    {
        for (int i = 0; i < OnDamaged.Count; i++) OnDamaged[i]();
    }
}
