using ActionKit;

namespace Game;

/// <summary>Gives an enemy the numbers of one life, after it was activated and revived.</summary>
public interface IEnemyInitializer
{
    void Initialize(EnemyDamageType damageType, EnemyStats stats, EnemyTierStats tierStats, TierType tier);
}

/// <summary>Sets up the enemy on whose root it sits.</summary>
public sealed class SimpleEnemyInitializer : Component, IEnemyInitializer
{
    public Health Health => field ??= Require<Health>();
    public EnemyTypeMarker Marker => field ??= Require<EnemyTypeMarker>();

    public void Initialize(EnemyDamageType damageType, EnemyStats stats, EnemyTierStats tierStats, TierType tier)
    {
        var character = Require<Character>();
        Marker.Tier = tier;
        character.RotateToPlayer(LevelManager.Player?.Transform.Position ?? Vector3.Zero);
        Health.SetFull(stats.Health);
        character.Ability<MovementAbility>()?.WalkSpeed = stats.MovementSpeed;
        character.InitializeDamage(damageType, stats);
        tierStats.InvokeAdditionalInitialization(character);
        Get<AbilityStatsApplierManager>()?.Apply(stats.Abilities);
        if (ServiceLocator.TryGetManager(out HealthBarManager? bars)) bars.AssignProgressBar(character);
    }
}
