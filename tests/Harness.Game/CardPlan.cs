using Content;
using Game;

namespace Harness;

/// <summary>What one who knows the deck thinks of a card: work towards an evolution, and raise what is held.</summary>
static class CardPlan
{
    const int Evolution = 100, Ingredient = 10;

    public static int Worth(string cardId)
    {
        var deck = Assets.Load<CardAbilityConfig>(GameTables.Cards);
        var card = deck.Find(cardId)!;
        if (card.IsEvolution) return Evolution;

        var unlocked = ServiceLocator.GetManager<LandsManager>().All
            .Take(PlayerProfile.GetModelController<LandsModelController>().LandsCount)
            .SelectMany(land => land.UnlockedAbilitiesData).Select(entry => deck.Find(entry.AbilityType)!).ToList();
        int level = LevelOf(cardId);
        int worth = card.MetaData.Type == CardType.Weapon ? 1 + level : 0;
        bool isNeeded = unlocked.SelectMany(other => other.EvolutionConditions)
            .Any(needed => needed.CardId == cardId && (needed.NeedMax || level == 0));
        if (!isNeeded) return worth;

        // The nearer one half of a recipe is to its last level, the more the other half is missed.
        int otherHalf = unlocked.PartnersOf(card).Max(partner => LevelOf(partner.Id));
        return worth + Ingredient + otherHalf * otherHalf;
    }

    static int LevelOf(string cardId) =>
        BattleTest.Robot.Require<CharacterCardsContainer>().TryGetAbility(cardId, out var held) ? held.CurrentLevel : 0;
}
