using ActionKit;

namespace Game;

/// <summary>Keeps where an enemy stands, how hurt it is, and when it goes by itself.</summary>
public sealed class EnemyStateRestorer : StateRestorer<EnemyStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;
        public float CurrentHealth;

        /// <summary>None for one that stays.</summary>
        public float? TimeLeft;

        public string? FindFault() => CurrentHealth > 0 ? null : "expected a living enemy.";
    }

    protected override SaveData Capture() => new()
    {
        Position = Transform.Position,
        CurrentHealth = Require<Health>().Current,
        TimeLeft = Get<PooledObject>() is { TimeLeft: < float.PositiveInfinity } guest ? guest.TimeLeft : null,
    };

    protected override void Apply(SaveData saved)
    {
        var health = Require<Health>();
        // What a champion falls into is tougher than others of its kind, as which it comes back.
        if (saved.CurrentHealth > health.Maximum) health.SetFull(saved.CurrentHealth);
        (Transform.Position, health.Current) = (saved.Position, saved.CurrentHealth);
        if (saved.TimeLeft is { } left) Get<PooledObject>()?.TimeLeft = left;
    }
}
