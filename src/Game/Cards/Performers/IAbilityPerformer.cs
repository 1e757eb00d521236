namespace Game;

/// <summary>How a skill or a card's weapon aims and fires.</summary>
public interface IAbilityPerformer
{
    void Apply(List<IAbilityPerformerModule> modules);
}
