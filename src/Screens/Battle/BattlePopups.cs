namespace Screens;

/// <summary>What opens over a battle.</summary>
static class BattlePopups
{
    public static PopupList All => new()
    {
        [PopupType.WavesPopup] = WaveCardsChoiceSpalsh.Build,
        [PopupType.GameDescriptionPopup] = GameDescriptionPopup.Build,
        [PopupType.MadnessRoulettePopup] = MadnessRoulettePopup.Build,
        [PopupType.BoosterChoicePopup] = BoosterChoiceView.Build,
        [PopupType.GameplaySpeedupPopup] = GamePlaySpeedupPopup.Build,
        [PopupType.MovementTutorialPopup] = MovementTutorialPopup.Build,
        [PopupType.RobotSkillTutorialPopup] = RobotSkillTutorialPopup.Build,
    };
}
