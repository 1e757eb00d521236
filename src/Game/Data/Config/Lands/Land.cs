namespace Game;

/// <summary>One land: where it is fought, how the map shows it and what it gives.</summary>
[Shared]
public sealed class Land(string locationId)
{
    public string LocationId = locationId;
    public LandUIElementStructure LandVisual = new();

    /// <summary>Joins the player when the land is completed.</summary>
    public RobotNameType UnlockedRobot;

    /// <summary>None for a land without a chest.</summary>
    public LandChest? LandChest;

    /// <summary>The cards that battles offer once the land is open.</summary>
    public List<UnlockedAbilitiesData> UnlockedAbilitiesData = [];

    public List<LandsRewardData> CompleteRewards = [];

    /// <summary>One per wave.</summary>
    public List<WaveReward> WaveRewards = [];

    public string Name => Texts.Translate(LandVisual.NameOfLandText);

    /// <summary>What to do, where something waits for its first victory.</summary>
    public string Goal => Texts.Format("ui.infoMessage.landComplete", Name);
}

/// <summary>A card that a land brings.</summary>
[Shared]
public sealed class UnlockedAbilitiesData
{
    public CardAbilityType AbilityType;

    /// <summary>The levels of a battle at which the choice must offer it.</summary>
    public List<int> ForcedLevelSelection = [];
}
