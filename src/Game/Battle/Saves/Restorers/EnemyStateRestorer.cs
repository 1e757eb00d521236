using ActionKit;

namespace Game;

/// <summary>Keeps where an enemy stands and how hurt it is.</summary>
public sealed class EnemyStateRestorer : StateRestorer<EnemyStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;
        public float CurrentHealth;

        public string? FindFault() => CurrentHealth > 0 ? null : "expected a living enemy.";
    }

    protected override SaveData Capture() => new() { Position = Transform.Position, CurrentHealth = Require<Health>().Current };

    protected override void Apply(SaveData saved)
    {
        var health = Require<Health>();
        // What a champion falls into is tougher than others of its kind, as which it comes back.
        if (saved.CurrentHealth > health.Maximum) health.SetFull(saved.CurrentHealth);
        (Transform.Position, health.Current) = (saved.Position, saved.CurrentHealth);
    }
}
