namespace Game;

/// <summary>The outcome of the latest battle, until the result screen has paid it.</summary>
public sealed class MatchResultModel : Model
{
    public ResultData? ResultData;
}

/// <summary>How a battle ended and what it earned.</summary>
public sealed class ResultData
{
    public string? LocationID;
    public GameExitType GameExitType;

    /// <summary>Whatever the game mode has to tell the result screen.</summary>
    public string? Data;

    /// <summary>The level that the robot reached within the battle.</summary>
    [Dormant] public int XpLevel;

    public List<LootSaveData> Loot = [];
}

/// <summary>One reward of a battle. An escort's save holds it as well, which knows only fields.</summary>
public record struct LootSaveData(EarnedReward LootType, int Count)
{
    public EarnedReward LootType = LootType;
    public int Count = Count;
}

/// <summary>What a battle on a timeline tells the result screen, as <see cref="CompactJson"/> in <see cref="ResultData.Data"/>.</summary>
public sealed class ArcadeResultData
{
    public float SpentTime;
    [Dormant] public int DefeatedBossCount;
    [Dormant] public int WaveCompleted;
}

/// <summary>Carries the outcome of a battle into the lobby.</summary>
public sealed class MatchResultModelController : ModelController<MatchResultModel>
{
    public bool HasResultData => Model.ResultData is not null;

    public ResultData? GetResultData() => Model.ResultData;

    public void SetResultData(ResultData? result)
    {
        Model.ResultData = result;
        MarkAsDirty();
    }

    public void ClearResultData() => SetResultData(null);
}
