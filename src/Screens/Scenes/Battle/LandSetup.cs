/*
 * Sets up a land's battle by placing its saver and then its entry point.
 */
namespace Screens;

/// <summary>The setup of a land's battle, in madness or without it.</summary>
public sealed class LandSetup : BattleSetup
{
    public LandSetup()
    {
        Saver = Place(new LandLevelSaver());
        // The initializer is evaluated first, so the tutor is placed before the entry point that
        // holds it.
        Entry = PlaceLandEntry(new LandEntryPoint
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
