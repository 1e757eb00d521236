namespace Game;

/// <summary>Values for the way an ability shoots; each shot strategy picks the kind it knows.</summary>
public interface IAbilityPerformerModule;

/// <summary>The zones into which shots fall from the sky.</summary>
public sealed class ShotFromSkyStrategyDataModule : IAbilityPerformerModule
{
    public float DamageAreaRadius;
    public required int ZonesCount;
    public float ZoneSpeed;
}
