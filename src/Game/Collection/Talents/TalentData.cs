namespace Game;

/// <summary>How far one talent can be raised, and what each level adds.</summary>
[Shared]
public sealed class TalentData
{
    public int LevelsCount;
    public float AdditionalValuePerLevel;
}
