namespace Game;

/// <summary>Makes the choices that a level-up item gives alternate between weapons and supplies.</summary>
public sealed class SetForcedCardsSelectorOnLevelUp : Script
{
    public LevelUpPickable? LevelUpPickable;

    ICardsChoice? choice;

    protected override void OnCreated() => choice = Objects.First<ICardsChoice>();

    protected override void OnActivated()
    {
        if (LevelUpPickable is { } item) Listen(item.OnLeveledUp, ForceChoices);
    }

    void ForceChoices(int levels)
    {
        for (int i = 0; i < levels; i++)
            choice?.SetForcedSelector(new ConcreteTypeSelector(i % 2 == 0 ? CardType.Weapon : CardType.Supply));
    }
}
