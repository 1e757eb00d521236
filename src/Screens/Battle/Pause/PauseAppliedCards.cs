namespace Screens;

/// <summary>Fills its view with the cards of the player's robot.</summary>
public sealed class PauseAppliedCardsController : Component
{
    public CardAbilityConfig Config = new();
    public PauseAppliedCardsView View = null!;

    CharacterCardsContainer? container;

    public void SetupCharacter(Character? character) => container = character?.Get<CharacterCardsContainer>();

    public void ShowAppliedAbilities(CancellationToken token)
    {
        if (container is null) SetupCharacter(LevelManager.Player);
        if (container is not null) View.SetupAbilities(container.GetAbilities(), Config.Abilities, container.CardsLimit, token);
        View.Show(container is not null);
    }
}

/// <summary>The supplies and the weapons that a robot holds, with their levels.</summary>
public sealed class PauseAppliedCardsView : Component
{
    public AppliedCardsContainer SupplyAbilitiesContainer = null!, WeaponAbilitiesContainer = null!;

    /// <summary>An ability without a card is left out.</summary>
    public void SetupAbilities(IReadOnlyList<IAbility> applied, IReadOnlyList<Card> allCards, int maxApplied, CancellationToken token) =>
        SetupAbilities([.. applied.Select(one => new AbilitySaveData { Id = one.Id, Level = one.CurrentLevel })],
            allCards, maxApplied, token);

    /// <summary>The same for the cards of a saved battle.</summary>
    public void SetupAbilities(
        IReadOnlyList<AbilitySaveData> applied, IReadOnlyList<Card> allCards, int maxApplied, CancellationToken token)
    {
        Fill(SupplyAbilitiesContainer, CardType.Supply);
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
