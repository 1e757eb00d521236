using ActionKit;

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

    /// <summary>The robot's level within the battle; none while there is no robot.</summary>
    public static int? ExperienceLevel => LevelManager.Player?.Get<LeveledCharacter>()?.CurrentLevel;

    public static PlayerProgressionData Totals => PlayerProfile.GetModelController<PlayerProgressionModelController>().GetProgressionData();
}
