namespace Game;

/// <summary>Joins a card's weapon to its performer.</summary>
public sealed class AbilityQuickPerformInputHandler : Script
{
    public IAbilityPerformer? AbilityPerformer;

    public void Apply(List<IAbilityPerformerModule> modules) => AbilityPerformer?.Apply(modules);
}
