namespace Game;

/// <summary>What many parts of a battle ask about the run they belong to.</summary>
public static class CurrentRun
{
    public static LoadedLevelModelController Controller => PlayerProfile.GetModelController<LoadedLevelModelController>();
    public static LevelSaveData Record => Controller.GetLevelData();
    public static string RobotName => $"{(RobotNameType)Record.RobotTypeIndex}";

    /// <summary>The card that the robot brings along as its skill.</summary>
    public static string SkillId => ServiceLocator.GetManager<VehicleManager>().GetSkills((RobotNameType)Record.RobotTypeIndex)[0].AbilityId;

    public static bool IsTutorial => PlayerProfile.GetModelController<TutorialModelController>().IsTutorial();
    public static PlayerProgressionData Totals => PlayerProfile.GetModelController<PlayerProgressionModelController>().GetProgressionData();
}
