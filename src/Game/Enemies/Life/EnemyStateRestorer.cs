using ActionKit;

namespace Game;

/// <summary>Keeps where an enemy stands, how hurt and how strong it is, and when it goes by itself.</summary>
public sealed class EnemyStateRestorer : StateRestorer<EnemyStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        public Vector3 Position;
        public float CurrentHealth;

        /// <summary>None in the saves of earlier versions. What comes later in a wave is tougher, so the kind doesn't tell it.</summary>
        public float? MaxHealth;

        /// <summary>
        /// What its touch takes, and its speed. Neither is in the saves of earlier versions, nor does the kind tell them: what a champion
        /// sheds has its own.
        /// </summary>
        public float? Bite, Speed;

        /// <summary>None for one that stays.</summary>
        public float? TimeLeft;

        /// <summary>None for who sets none down.</summary>
        public List<DeviceSaveData>? Devices;

        public string? FindFault() => CurrentHealth > 0 ? null : "expected a living enemy.";
    }

    TouchDamage? Touch => InChildren<TouchDamage>(inactiveToo: true);
    MovementAbility? Movement => Get<MovementAbility>();

    protected override SaveData Capture() => new()
    {
        Position = Transform.Position,
        CurrentHealth = Require<Health>().Current,
        MaxHealth = Require<Health>().Maximum,
        Bite = Touch?.MaxDamage,
        Speed = Movement?.WalkSpeed,
        TimeLeft = Get<PooledObject>() is { TimeLeft: < float.PositiveInfinity } guest ? guest.TimeLeft : null,
        Devices = Get<IDeployer>()?.GetSaveData(),
    };

    protected override void Apply(SaveData saved)
    {
        var health = Require<Health>();
        health.SetFull(MathF.Max(saved.MaxHealth ?? health.Maximum, saved.CurrentHealth));
        (Transform.Position, health.Current) = (saved.Position, saved.CurrentHealth);
        if (saved.Bite is { } damage) Touch?.SetDamage(damage);
        if (saved.Speed is { } speed) Movement?.WalkSpeed = speed;
        if (saved.TimeLeft is { } left) Get<PooledObject>()?.TimeLeft = left;
        Get<IDeployer>()?.Restore(saved.Devices ?? []);
    }
}

/// <summary>The part of an enemy that sets devices down, which come back with it.</summary>
public interface IDeployer
{
    List<DeviceSaveData> GetSaveData();
    void Restore(IEnumerable<DeviceSaveData> saved);
}
