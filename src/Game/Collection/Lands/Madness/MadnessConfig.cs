/*
 * Holds the rows that MadnessManager looks up by modifier, to show it and to work out its damage.
 */
namespace Game;

/// <summary>How each madness modifier is shown, and how hard it hits.</summary>
[Shared]
public sealed class MadnessConfig
{
    public List<MadnessModifierData> Modifiers = [];

    public IReadOnlyList<MadnessModifierData> AllModifiers => Modifiers;

    /// <summary>
    /// The first matching row wins, and a modifier without one throws.
    /// </summary>
    public MadnessModifierData GetModifierData(MadnessModifier modifier) => Modifiers.Find(data => data.Type == modifier)
        ?? throw new KeyNotFoundException($"{nameof(MadnessConfig)}: expected a row for {modifier}.");
}

/// <summary>One modifier.</summary>
[Shared]
public sealed class MadnessModifierData
{
    public MadnessModifier Type;
    public string TitleKey = "", DescriptionKey = "";
    public AssetRef<Sprite> SpriteReference;
    /// <summary>
    /// A factor on the robot's health: 0.2 with 500 health makes 100 damage.
    /// </summary>
    public float BaseDamageMultiplier;
}
