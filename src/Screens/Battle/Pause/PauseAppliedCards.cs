namespace Screens;

/// <summary>Fills its view with the cards of the player's robot.</summary>
public sealed class PauseAppliedCardsController(PauseAppliedCardsView view) : Component
{
    readonly CardAbilityConfig config = Assets.Load<CardAbilityConfig>(GameTables.Cards);
    CharacterCardsContainer? container;

    public void SetupCharacter(Character? character) => container = character?.Get<CharacterCardsContainer>();

    public void ShowAppliedAbilities(CancellationToken token)
    {
        if (container is null) SetupCharacter(LevelManager.Player);
        if (container is not null) view.SetupAbilities(container.GetAbilities(), config.Abilities, container.CardsLimit, token);
        view.Show(container is not null);
    }
}

/// <summary>The supplies and the weapons that a robot holds, with their levels.</summary>
public sealed class PauseAppliedCardsView : Component
{
    const float SlotSize = 124;

    /// <summary>The levels hang below their slots, and must not touch what follows.</summary>
    const float BelowLevels = 54;

    internal AppliedCardsContainer WeaponAbilitiesContainer = null!;
    AppliedCardsContainer supplies = null!;

    /// <summary>The weapons over the supplies, in a well.</summary>
    public static SceneObject Build()
    {
        var view = new PauseAppliedCardsView();
        return Ui.Column(BelowLevels,
                AppliedCardsContainer.Build(CardType.Weapon, SlotSize).As(out view.WeaponAbilitiesContainer),
                AppliedCardsContainer.Build(CardType.Supply, SlotSize).As(out view.supplies))
            .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, BelowLevels)).Backed(Plates.Well()).With(view);
    }

    /// <summary>An ability without a card is left out.</summary>
    public void SetupAbilities(IReadOnlyList<IAbility> applied, IReadOnlyList<Card> allCards, int maxApplied, CancellationToken token) =>
        SetupAbilities([.. applied.Select(one => new AbilitySaveData { Id = one.Id, Level = one.CurrentLevel })],
            allCards, maxApplied, token);

    /// <summary>The same for the cards of a saved battle.</summary>
    public void SetupAbilities(
        IReadOnlyList<AbilitySaveData> applied, IReadOnlyList<Card> allCards, int maxApplied, CancellationToken token)
    {
        Fill(supplies, CardType.Supply);
        Fill(WeaponAbilitiesContainer, CardType.Weapon);

        void Fill(AppliedCardsContainer row, CardType type)
        {
            var held = applied.SelectMany(
                ability => allCards.Where(card => card.Id == ability.Id && card.MetaData.Type == type).Take(1),
                (ability, card) => (card, ability.Level));
            row.SetCards([.. held], maxApplied, showLevels: true, allCards, token);
        }
    }

    public void Show(bool visible) => Object.Active = visible;
}
