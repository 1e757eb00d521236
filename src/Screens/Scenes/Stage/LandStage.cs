/*
 * Sets up a land's battle wholly in its constructor: the saver is placed first, then the tutor,
 * and then the entry point that holds the tutor with its two teaching popups.
 */
namespace Screens;

/// <summary>The stage of a land's battle, in madness or without it.</summary>
public sealed class LandStage : BattleStage
{
    public LandStage()
    {
        Saver = Place(new MadnessLevelSaver());
        Entry = PlaceLandEntry(new MadnessEntryPoint
        {
            IngameTutor = Place(new IngameTutor
            {
                TeachingPopups =
                [
                    new(PopupType.MovementTutorialPopup, PlayerControlsType.Movement, Time: 3),
                    new(PopupType.RobotSkillTutorialPopup, PlayerControlsType.UseSkill, Time: 20),
                ],
            }),
        });
    }
}
