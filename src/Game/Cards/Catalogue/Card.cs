namespace Game;

/// <summary>What a level-up can offer: a weapon or a supply, with the ability it gives at each of its levels.</summary>
[Shared]
public sealed class Card
{
    /// <summary>Also that of its ability. Saved runs store it, so it is never renamed.</summary>
    public required string Id;

    /// <summary>Who may get it; empty for every robot.</summary>
    public RobotNameType[] IncludedRobots = [];

    public NewCardMetaData MetaData = new();

    /// <summary>Offered only while its <see cref="EvolutionConditions"/> are met.</summary>
    public bool IsEvolution;

    public List<EvolutionCardCondition> EvolutionConditions = [];
    public required IAbilityData Ability;

    /// <summary>The cards that it takes the place of.</summary>
    public IEnumerable<string> ConsumedIds =>
        EvolutionConditions.Where(needed => IsEvolution && needed.NeedMax).Select(needed => needed.CardId);

    public bool Serves(RobotNameType robot) => IncludedRobots.Length == 0 || IncludedRobots.Contains(robot);

    /// <summary>Whether that card is part of this one's recipe.</summary>
    public bool Needs(string cardId) => EvolutionConditions.Exists(needed => needed.CardId == cardId);

    public override string ToString() => Id;
}

/// <param name="NeedMax">The card must be at its top level, and the evolution consumes it; otherwise it need only be held.</param>
[Shared]
public sealed record EvolutionCardCondition(string CardId, bool NeedMax = false);

/// <summary>How a card is classed and shown.</summary>
[Shared]
public sealed class NewCardMetaData
{
    public CardAbilityType AbilityType;
    public CardType Type;
    [Term] public string Name = "";
    public AssetRef<Sprite> ImageReference;
}

public enum CardType { Supply = 0, Weapon = 1 }
