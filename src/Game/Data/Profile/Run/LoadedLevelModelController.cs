namespace Game;

/// <summary>Keeps the save of the battle that is chosen, running or interrupted.</summary>
public sealed class LoadedLevelModelController : ModelController<LoadedLevelModel>
{
    /// <summary>With whether it was won in madness.</summary>
    public event Action<bool>? OnVictory;

    /// <summary>There is a battle to continue.</summary>
    public bool HasLoadedLevelData => !string.IsNullOrEmpty(Model.LevelData.LevelDataJson);

    public bool IsRandomLocation { get => Model.IsRandomLocation; set => Set(ref Model.IsRandomLocation, value); }

    protected override bool MayRollBack => HasLoadedLevelData;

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
        MarkAsDirty();
    }

    public void OnVictoryInvoke() => OnVictory?.Invoke(Model.LevelData.MadnessMode);
}
