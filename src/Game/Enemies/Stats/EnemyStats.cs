namespace Game;

/// <summary>The numbers of one tier of an enemy.</summary>
public sealed class EnemyStats
{
    public float Health, MovementSpeed, Damage, FireRate, ProjectileSpeed;
}
