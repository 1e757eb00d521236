using ActionKit;

namespace Game;

/// <summary>Decides how a performer's weapon fires, and shapes the projectiles that come of it.</summary>
public interface IShotStrategy
{
    void Initialize(IMaxDistanceStrategy maxDistance, ProjectileWeapon weapon);
    void Destroy();
    void Apply(List<IAbilityPerformerModule> modules);
    void Perform(Vector3 shootPoint);

    /// <summary>Gives the point that it chose.</summary>
    Vector3 QuickPerform();
}
