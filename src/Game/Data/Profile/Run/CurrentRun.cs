namespace Game;

/// <summary>What many parts of a battle ask about the run they belong to.</summary>
public static class CurrentRun
{
    public static LoadedLevelModelController Controller => PlayerProfile.GetModelController<LoadedLevelModelController>();
    public static LevelSaveData Record => Controller.GetLevelData();
    public static string RobotName => $"{(RobotNameType)Record.RobotTypeIndex}";
    public static bool IsTutorial => PlayerProfile.GetModelController<TutorialModelController>().IsTutorial();
    public static PlayerProgressionData Totals => PlayerProfile.GetModelController<PlayerProgressionModelController>().GetProgressionData();
}
