namespace Game;

/// <summary>Makes the choice that a level-up item gives one of weapons.</summary>
public sealed class SetForcedCardsSelectorOnLevelUp : Script
{
    public LevelUpPickable? LevelUpPickable;

    ICardsChoice? choice;

    protected override void OnCreated() => choice = Objects.First<ICardsChoice>();

    protected override void OnActivated()
    {
        if (LevelUpPickable is not { } item) return;
        Listen(item.OnLeveledUp, _ => choice?.SetForcedSelector(new ConcreteTypeSelector(CardType.Weapon)));
    }
}
