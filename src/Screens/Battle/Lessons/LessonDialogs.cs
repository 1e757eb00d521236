/*
 * Each method builds one overlay and hands its lesson script the parts that it works with:
 * Movement the moving pointer and the dimmer, Skill the button to press.
 */
namespace Screens;

/// <summary>The two lessons that stop a newcomer's first battle. They say nothing that a picture can.</summary>
static class LessonDialogs
{
    public static SceneObject Movement()
    {
        var lesson = new MovementTutorialPopup { TutorialActionName = "movement", TouchBlockerCanClose = true };
        var device = new DeviceHint();
        var hand = Ui.Box("Hand").Sized(0).Holding(Ui.Icon(TrainingIcons.Mouse, 130).As(out Transform mouse));
        lesson.MovingPointer = hand.Add(new TrajectoryMovingUIElement
        {
            Target = mouse, PathStrategy = new InfinitySignPathStrategy { Scale = 70 }, Duration = 2.2f,
        });
        // The walking keys are built twice, because the mouse's picture shows them together with
        // the hand and the keyboard's shows them alone.
        var pictures = Ui.Box("Pictures").Stretched().Holding(
            device.Mouse = Ui.Box("ByMouse").Stretched().Holding(KeysAtRobot.Walking(), hand),
            device.Keyboard = KeysAtRobot.Walking(),
            device.Gamepad = KeysAtRobot.Stick());
        var popup = Ui.Overlay(PopupType.MovementTutorialPopup, pictures.With(device), lesson).Dimming(0.5f);
        // The overlay brings its own blocker, so the dimmer can be attached only once the overlay
        // is built.
        popup.Find(Ui.Blocker)!.With(lesson.Dimmer = new());
        return popup.With(new PopupZoom());
    }

    public static SceneObject Skill()
    {
        var lesson = new RobotSkillTutorialPopup { TutorialActionName = "skill" };
        // Q and the left trigger are bound to the same spot that shows them as keycaps.
        var spot = Ui.Spot(Ui.Shades(), Keycaps.ForHands(Keycaps.Letter("Q"), Keycaps.Letter("LT"))).As(out lesson.UseSkillButton)
            .With(new ButtonKeys { Keys = [Key.Q, Key.PadLeftTrigger] });
        return Ui.Overlay(PopupType.RobotSkillTutorialPopup, Ui.Box("Pictures").Stretched().Holding(spot), lesson).Dimming(0)
            .With(new PopupZoom());
    }
}
