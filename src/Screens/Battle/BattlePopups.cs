/*
 * Maps each popup's type to the method that builds it; the list holds the methods and not their
 * results.
 */
namespace Screens;

/// <summary>What opens over a battle.</summary>
static class BattlePopups
{
    /// <summary>
    /// Each read makes a new list, so a change to one that was returned does not reach the next.
    /// </summary>
    public static PopupList All => new()
    {
        [PopupType.WaveCardsChoiceSplash] = WaveCardsChoiceSplash.Build,
        [PopupType.GameDescriptionPopup] = GameDescriptionPopup.Build,
        [PopupType.MadnessRoulettePopup] = MadnessRoulettePopup.Build,
        [PopupType.BoosterChoicePopup] = BoosterChoicePopup.Build,
        [PopupType.GameplaySpeedupPopup] = GameplaySpeedupPopup.Build,
        [PopupType.MovementTutorialPopup] = MovementTutorialPopup.Build,
        [PopupType.RobotSkillTutorialPopup] = RobotSkillTutorialPopup.Build,
    };
}
