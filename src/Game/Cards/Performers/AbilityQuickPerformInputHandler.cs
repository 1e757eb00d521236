using ActionKit;

namespace Game;

/// <summary>The way by which the modules of a card's weapon reach its performer.</summary>
public class AbilityQuickPerformInputHandler : Script
{
    public IAbilityPerformer? AbilityPerformer;

    public void Apply(List<IAbilityPerformerModule> modules) => AbilityPerformer?.Apply(modules);
    protected override void OnDestroyed() => AbilityPerformer?.Destroy();
}

/// <summary>Does nothing to a weapon without that handler.</summary>
public sealed class AbilityQuickPerformInputHandlerModule : IProjectileWeaponAdditionalModule
{
    public required List<IAbilityPerformerModule> PerformerModules;

    public void Apply(ProjectileWeapon weapon) => weapon.Get<AbilityQuickPerformInputHandler>()?.Apply(PerformerModules);
}
