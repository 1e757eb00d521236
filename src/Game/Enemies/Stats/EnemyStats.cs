namespace Game;

/// <summary>The numbers of one tier of an enemy.</summary>
public sealed class EnemyStats
{
    public float Health, MovementSpeed, Damage;

    /// <summary>Seconds between shots, or between the hits of its touch.</summary>
    public float FireRate;

    /// <summary>Tenths of a unit a second.</summary>
    public float ProjectileSpeed;

    public List<AbilityData> Abilities = [];

    public EnemyStats() { }

    /// <summary>It shares the abilities.</summary>
    public EnemyStats(EnemyStats source)
    {
        Health = source.Health;
        MovementSpeed = source.MovementSpeed;
        Damage = source.Damage;
        FireRate = source.FireRate;
        ProjectileSpeed = source.ProjectileSpeed;
        Abilities = source.Abilities;
    }
}
