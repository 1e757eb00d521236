namespace Game;

/// <summary>How far one talent can be raised, what each level adds, and how it is shown.</summary>
[Shared]
public sealed class TalentData
{
    public TalentType Type;
    public int LevelsCount;
    public float AdditionalValuePerLevel;
    public AssetRef<Sprite> TalentSpriteReference;
    public string TalentTitleKey = "";

    /// <summary>Shows the value, which is first multiplied: by 100 for a percentage.</summary>
    public string Format = "{0}";

    public float FormatMultiplier = 1;
}
