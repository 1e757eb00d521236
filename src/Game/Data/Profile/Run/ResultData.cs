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

/// <summary>One reward of a battle. An escort's save holds it as well, which knows only fields.</summary>
public record struct LootSaveData(TypeReward LootType, int Count)
{
    public TypeReward LootType = LootType;
    public int Count = Count;
}
