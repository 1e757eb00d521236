using ActionKit;

namespace Game;

/// <summary>Gives a boss the numbers of one life, before its arrival is announced.</summary>
public interface IBossInitializer
{
    void Initialize(IBossTierStatsSource source);
}

/// <summary>Sets up a boss that is one body. It cannot be hurt until its entrance is over.</summary>
public sealed class SimpleBossInitializer : Component, IBossInitializer
{
    public void Initialize(IBossTierStatsSource source)
    {
        var health = Require<Health>();
        health.Invulnerable = true;
        Require<EnemyTypeMarker>().Tier = source.GetTier();
        health.SetFull(source.GetHealth());
        Get<AbilityStatsApplierManager>()?.Apply(source.GetAbilities());
        source.InvokeAdditionalInitialization(Require<Character>());
        Object.GetOrAdd<PointedObject>().ChangePointType(PointType.Boss);
    }
}
