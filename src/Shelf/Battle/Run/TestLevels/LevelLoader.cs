using ActionKit;

namespace Game;

/// <summary>A developer's shortcut past the lobby: loads the scene of a map with a chosen robot.</summary>
public sealed class LevelLoader : Script
{
    public bool StartOnCreate;
    public LevelMap Map;
    public RobotNameType Robot;
    public int RobotLevel;

    /// <summary>Without one nothing is loaded.</summary>
    public LevelConfig? Config;

    public void LoadLevel()
    {
        if (Config is null) return;

        var run = CurrentRun.Record;
        (run.RobotTypeIndex, run.RobotLevel) = ((int)Robot, RobotLevel);
        CurrentRun.Controller.SetLevelData(run);
        SceneLoader.Load($"{Map}");
    }

    public void SetupConfig()
    {
        if (Config is not null) (Config.Map, Config.Robot, Config.RobotLevel) = (Map, Robot, RobotLevel);
    }

    protected override void OnCreated()
    {
        if (StartOnCreate) LoadLevel();
    }
}
