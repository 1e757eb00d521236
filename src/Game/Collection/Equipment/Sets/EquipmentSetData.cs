namespace Game;

/// <summary>Items that give a bonus when all four slots hold one of them.</summary>
[Shared]
public sealed class EquipmentSetData
{
    public string Id = "", NameKey = "", DescriptionKey = "";
    public EquipmentSetBonusType BonusType;
    public AssetRef<Sprite> IconReference;

    /// <summary>A factor on the damage and the radius of an explosion. Other bonuses ignore it.</summary>
    public float BonusModifierValue = 1;

    /// <summary>The ids of its members.</summary>
    public string[] LeftHands = [], RightHands = [], Bodies = [], Motions = [];

    public IEnumerable<string> Members => [.. LeftHands, .. RightHands, .. Bodies, .. Motions];
}
