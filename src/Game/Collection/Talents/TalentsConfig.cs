namespace Game;

/// <summary>The authored talents.</summary>
[Shared]
public sealed class TalentsConfig
{
    public Dictionary<TalentType, TalentData> Talents = [];

    public TalentData GetTalentData(TalentType type) => Talents[type];
}
