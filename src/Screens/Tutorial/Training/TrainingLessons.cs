/*
 * Builds a canvas with the walking lesson, the skill lesson and the dummy's remarks. Each method
 * makes its scripts first and the objects after, because the objects are written into the scripts'
 * properties while the tree is put together. The lessons name the states they belong to, and
 * through those names OnBoardingContext enters and leaves them.
 */
using static Screens.TrainingIcons;

namespace Screens;

/// <summary>What the lessons put on the screen: keys round the robot, a hand on the stick, and the remarks of a dummy.</summary>
static class TrainingLessons
{
    /// <summary>The lessons' canvas lies above the controls.</summary>
    const int Order = BattleHud.DisplayOrder + 1;

    public static SceneObject Build() => Ui.Canvas("Lessons", Order, navigable: false).Widescreen().Holding(Walking(), Skill(), Remarks());

    static SceneObject Walking()
    {
        // Drag has to run here, before the tree is built, since it also yields the mouse that goes
        // into it.
        var (view, device) = (new OnBoardingTipView { TipAnimation = Drag(out var mouse) }, new DeviceHint());
        // Each assignment has the assigned object as its value, so one expression both tells the
        // hint which object belongs to a device and puts it into the tip.
        var tip = Ui.Box("Tip").Sized(0).Holding(
            device.Mouse = Ui.Box("ByMouse").Sized(0).Holding(mouse, KeysAtRobot.Walking()),
            device.Keyboard = KeysAtRobot.Walking(),
            device.Gamepad = KeysAtRobot.Stick());
        // The lesson's script is on the outer box, so it stays active when the view hides the tip.
        return Ui.Box("WalkingLesson").Stretched().Holding(tip.With(view).With(device)).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.Movement, TriggerOption = JoystickTriggerOptionType.JoystickDrag,
            StatesTargets = [TrainingPlace.Walk], TipView = view,
        });
    }

    static SceneObject Skill()
    {
        var (view, device) = (new OnBoardingTipView(), new DeviceHint());
        var pointer = Ui.Icon("icons/pointer", 180).Pinned(Alignment.Centre, y: 210);
        // The animation presses the pointer itself, while the view moves the whole tip; the
        // pointer's offset of 210 from the tip is therefore kept.
        view.TipAnimation = new PressAnimation { Target = pointer.Transform, CooldownDuration = 0.3f };
        var tip = Ui.Box("Tip").Sized(0).Holding(
            pointer,
            device.Keyboard = KeysAtRobot.Beside(Keycaps.Letter("Q").Scaled(2)),
            device.Gamepad = KeysAtRobot.Beside(Keycaps.Letter("LT").Scaled(2)));
        return Ui.Box("SkillLesson").Stretched().Holding(tip.With(view).With(device)).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.UseSkill, TriggerOption = JoystickTriggerOptionType.JoystickUp,
            StatesTargets = [TrainingPlace.Skill], TipView = view, HideTargetOnStart = true,
        });
    }

    /// <summary>
    /// Gives back the animation, and the picture it moves through the out parameter. The caller
    /// must put that picture into the tip, or the animation plays on something that is not shown.
    /// </summary>
    static JoystickTipDragAnimation Drag(out SceneObject mouse)
    {
        // The mouse lies beside the knob that it takes along, and hides neither that nor the stick's own.
        const float Right = 84, Down = 44, KnobSize = 88;
        // The knob's offset undoes the mouse's, (84, -44) + (-84, 44) = (0, 0), so the knob starts
        // at the middle of the tip. Change Right or Down and this still holds, as both use the
        // same constants.
        mouse = Ui.Icon(Mouse, 130).Pinned(Alignment.Centre, Right, -Down).As(out Image hand).Holding(
            Ui.Image(Plates.Face(Theme.Paper, KnobSize / 2)).Sized(KnobSize).Pinned(Alignment.Centre, -Right, Down).As(out Image knob));
        return new() { Target = hand, VisualKnob = knob, DragDistance = 110 };
    }

    static SceneObject Remarks()
    {
        const float FaceSize = 190;
        // Made before its text, image and voice, which are filled in below as those objects come
        // to be. Each row is found by a lesson's name; Approach has none.
        var dialog = new DialogOnBoarding
        {
            DialogDataList =
            [
                new(TrainingPlace.Walk, Calm, Glad, "training.here", "training.closer"),
                new(TrainingPlace.Shoot, Startled, Calm, "training.shoot", "training.shoot"),
                new(TrainingPlace.Skill, Calm, Calm, "training.skill", "training.skill"),
                new(TrainingPlace.Company, Glad, Glad, "training.company", "training.company"),
                new(TrainingPlace.Leave, Calm, Startled, "training.leave", "training.farewell"),
            ],
        };
        // Text and face start as in the first row, so the plate already fits the first lesson.
        var text = Ui.Text("training.here", Theme.ButtonText).As(out dialog.Text);
        var face = Ui.Icon(Calm, FaceSize).As(out dialog.Image);
        // The plate takes no touches, because this canvas lies above the controls and would keep
        // them from the player's fingers.
        var plate = Ui.Row(Theme.Gap, face, text).Padded(new Padding(Theme.Gap, Theme.Margin, 0, 0))
            .With(new Image { Sprite = Plates.Rounded(Theme.Radius), Colour = Theme.Ink.WithAlpha(0.72f), TakesTouches = false });
        // The box has no size and the plate is pinned to its centre, so a longer remark widens it
        // evenly to both sides. On a narrow screen it hangs lower, at -300 in place of -120.
        return Ui.Box("Remarks").Sized(0).ByShape((it, wide) => it.Pinned(Alignment.Top, y: wide ? -120 : -300))
            .Holding(plate.Pinned(Alignment.Centre)).With(dialog)
            .With(dialog.Voice = new(new SoundFeedback("sounds/dummy-squeak"), new PunchFeedback(plate.Transform) { Amount = new(0.15f) }));
    }
}
