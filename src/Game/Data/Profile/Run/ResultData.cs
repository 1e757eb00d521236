namespace Game;

/// <summary>How a battle ended and what it earned.</summary>
public sealed class ResultData
{
    public string? LocationID;
    public GameExitType GameExitType;

    /// <summary>Whatever the game mode has to tell the result screen.</summary>
    public string? Data;

    /// <summary>The level that the robot reached within the battle.</summary>
    public int XpLevel;

    public List<LootSaveData> Loot = [];
}

/// <summary>One reward of a battle.</summary>
public record struct LootSaveData(TypeReward LootType, int Count);
