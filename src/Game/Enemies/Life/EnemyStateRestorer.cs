using ActionKit;

namespace Game;

/// <summary>Keeps where an enemy stands, how hurt it is, and when it goes by itself.</summary>
public sealed class EnemyStateRestorer : StateRestorer<EnemyStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;
        public float CurrentHealth;

        /// <summary>None in the saves of earlier versions. What comes later in a wave is tougher, so the kind doesn't tell it.</summary>
        public float? MaxHealth;

        /// <summary>None for one that stays.</summary>
        public float? TimeLeft;

        /// <summary>None for all but an engineer.</summary>
        public List<DeviceSaveData>? Devices;

        public string? FindFault() => CurrentHealth > 0 ? null : "expected a living enemy.";
    }

    protected override SaveData Capture() => new()
    {
        Position = Transform.Position,
        CurrentHealth = Require<Health>().Current,
        MaxHealth = Require<Health>().Maximum,
        TimeLeft = Get<PooledObject>() is { TimeLeft: < float.PositiveInfinity } guest ? guest.TimeLeft : null,
        Devices = Get<RatEngineerConsumableHandler>()?.GetSaveData(),
    };

    protected override void Apply(SaveData saved)
    {
        var health = Require<Health>();
        health.SetFull(MathF.Max(saved.MaxHealth ?? health.Maximum, saved.CurrentHealth));
        (Transform.Position, health.Current) = (saved.Position, saved.CurrentHealth);
        if (saved.TimeLeft is { } left) Get<PooledObject>()?.TimeLeft = left;
        Get<RatEngineerConsumableHandler>()?.Restore(saved.Devices ?? []);
    }
}
