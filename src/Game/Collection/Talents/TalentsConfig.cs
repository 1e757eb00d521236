namespace Game;

/// <summary>The authored talents, and the prices of their roulette.</summary>
[Shared]
public sealed class TalentsConfig
{
    /// <summary>Coins for the first spin.</summary>
    public int StartTalentCost;

    /// <summary>Gems for drawing the offer anew, and how many more each further time.</summary>
    public int UpdateTalentsCost, UpdateTalentsCostStep;

    public Dictionary<TalentType, TalentData> Talents = [];

    public IReadOnlyList<TalentData> AllTalents => [.. Talents.Values];

    public TalentData GetTalentData(TalentType type) => Talents[type];
}
