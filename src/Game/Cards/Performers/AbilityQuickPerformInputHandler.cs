namespace Game;

/// <summary>The way by which the modules of a card's weapon reach its performer.</summary>
public class AbilityQuickPerformInputHandler : Script
{
    public IAbilityPerformer? AbilityPerformer;

    public void Apply(List<IAbilityPerformerModule> modules) => AbilityPerformer?.Apply(modules);
    protected override void OnDestroyed() => AbilityPerformer?.Destroy();
}
