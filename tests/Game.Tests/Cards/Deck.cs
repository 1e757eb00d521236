/*
 * Builds the cards and the robot for the card tests, along with an action that records its own
 * use. Weapon, Supply and Evolution put a WritingAction into a passive ability; Active puts it
 * behind a condition. Once initialized with a character, the action writes to the Diary component
 * on that character, so all cards of one robot share a list in the order of their calls.
 */
using ActionKit;

namespace Game.Tests;

/// <summary>Cards whose only effect is to write down what is asked of them.</summary>
static class Deck
{
    public const string Default = "rocky_default";

    public static Card Weapon(string id, int levels = 2) => Of(id, CardType.Weapon, levels);

    public static Card Supply(string id, int levels = 2) => Of(id, CardType.Supply, levels);

    public static Card Evolution(string id, string weapon, string supply)
    {
        // Starts as a weapon, so its card type is Weapon too; the weapon condition demands the
        // last level, the supply just has to be held.
        var card = Weapon(id);
        (card.IsEvolution, card.EvolutionConditions) = (true, [new(weapon, NeedMax: true), new(supply)]);
        return card;
    }

    public static Card Active(string id, IAbilityCondition condition, int levels = 2) =>
        new() { Id = id, Ability = new ActiveAbilityData { Condition = condition, Action = Writing(levels) } };

    /// <summary>
    /// Modification values equal their level: three levels give 1, 2, 3, so an entry "frame 2"
    /// shows which level performed.
    /// </summary>
    public static WritingAction Writing(int levels) => new() { Modifications = [.. Enumerable.Range(1, levels)] };

    public static Character Holder() => Cast.Spawn(() => Cast.Player().With(new CharacterCardsContainer()));

    /// <summary>Each performance on this robot so far, as the card's id and the level.</summary>
    public static List<string> Performed(this Character robot) => robot.Object.GetOrAdd<Diary>().Entries;

    static Card Of(string id, CardType kind, int levels) => new()
    {
        Id = id,
        MetaData = new() { Type = kind, Name = "cards.weapon", ImageReference = "icons/rocket" },
        Ability = new PassiveAbilityData { Action = Writing(levels) },
    };

    public sealed class WritingAction : AbilityAction<int>, IAbilityIdRequired
    {
        string id = "";
        List<string> entries = [];

        public void SetId(string cardId) => id = cardId;

        public override void Initialize(Character character, int level)
        {
            base.Initialize(character, level);
            // Takes the robot's own list, not a copy; until then entries would go to a private
            // list that Performed does not return.
            entries = character.Performed();
        }

        public override void Perform() => entries.Add($"{id} {CurrentModification}");

        public override void Remove() => entries.Add($"{id} removed");
    }

    sealed class Diary : Component
    {
        public List<string> Entries { get; } = [];
    }
}
