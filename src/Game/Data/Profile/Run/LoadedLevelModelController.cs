using Newtonsoft.Json;

namespace Game;

/// <summary>Carries a battle from the lobby into its scene, and across a restart.</summary>
public sealed class LoadedLevelModel : Model
{
    public bool IsRandomLocation;
    public LevelSaveData LevelData = new() { RobotTypeIndex = (int)RobotNameType.Rocky, RobotLevel = 1 };
}

/// <summary>Where and with which robot a battle is fought, and how it stood when it was last saved.</summary>
public sealed class LevelSaveData
{
    public string? LocationId;

    /// <summary>What the game mode saved; null or empty when there is no battle to continue.</summary>
    public string? LevelDataJson;

    public bool MadnessMode;

    /// <summary>As the file keeps the robot; all else reads <c>Robot</c>.</summary>
    [Within((int)RobotNameType.Rocky, (int)RobotNameType.Alfa)] public int RobotTypeIndex;

    public int RobotLevel;

    /// <summary>The robot's first skill. No rule reads it.</summary>
    public string? SelectedAbilityId;

    public string? RobotSaveDataJson;

    /// <summary>None, and no key, until somebody has fallen.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public RevivalSaveData? Revivals;
}

/// <summary>How the robot of a battle came back to life so far, and whether it lies there now.</summary>
public sealed class RevivalSaveData
{
    /// <summary>How often for gems. Each makes the next one dearer.</summary>
    [Within(0, short.MaxValue)] public int ForGems;

    public bool HadAdvertisement;

    /// <summary>The free one that some robots have.</summary>
    public bool HadGift;

    /// <summary>It lies there now, or the cargo that it escorts is broken.</summary>
    public bool IsRobotDown, IsCargoDown;

    [JsonIgnore] public bool IsAwaited => IsRobotDown || IsCargoDown;
}

public static class LevelSaveDataExtensions
{
    extension(LevelSaveData run)
    {
        public RobotNameType Robot { get => (RobotNameType)run.RobotTypeIndex; set => run.RobotTypeIndex = (int)value; }
    }
}

/// <summary>Keeps the save of the battle that is chosen, running or interrupted.</summary>
public sealed class LoadedLevelModelController : ModelController<LoadedLevelModel>
{
    /// <summary>With whether it was won in madness.</summary>
    public Signal<bool> OnVictory { get; } = new();

    /// <summary>There is a battle to continue.</summary>
    public bool HasLoadedLevelData => !string.IsNullOrEmpty(Model.LevelData.LevelDataJson);

    public bool IsRandomLocation { get => Model.IsRandomLocation; set => Set(ref Model.IsRandomLocation, value); }

    public LevelSaveData GetLevelData() => Model.LevelData;

    public void SetLevelData(LevelSaveData data)
    {
        Model.LevelData = data;
        MarkAsDirty();
    }

    /// <summary>Forgets how the battle stood; the place and the robot stay chosen.</summary>
    public void ClearLevelData()
    {
        Model.LevelData.LevelDataJson = Model.LevelData.RobotSaveDataJson = "";
        Model.LevelData.Revivals = null;
        MarkAsDirty();
    }

    public void OnVictoryInvoke() => OnVictory.Raise(Model.LevelData.MadnessMode);
}

/// <summary>What many parts of a battle ask about the run they belong to.</summary>
public static class CurrentRun
{
    public static LoadedLevelModelController Controller => PlayerProfile.GetModelController<LoadedLevelModelController>();
    public static LevelSaveData Record => Controller.GetLevelData();
    public static RevivalSaveData Revivals => Record.Revivals ??= new();
    public static string RobotName => $"{Record.Robot}";
}
