namespace Screens;

/// <summary>What opens over a battle.</summary>
static class BattlePopups
{
    public static PopupList All => new()
    {
        [PopupType.WavesPopup] = WaveBreak.Build,
        [PopupType.GameDescriptionPopup] = GameDescriptionDialog.Build,
        [PopupType.MadnessRoulettePopup] = MadnessRoulette.Build,
        [PopupType.BoosterChoicePopup] = BoosterChoice.Build,
        [PopupType.GameplaySpeedupPopup] = PaceDialog.Build,
        [PopupType.MovementTutorialPopup] = LessonDialogs.Movement,
        [PopupType.RobotSkillTutorialPopup] = LessonDialogs.Skill,
    };
}
