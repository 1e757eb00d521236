/*
 * Builds the canvas of training overlays: a walking tip, a skill tip and the row of remarks, side
 * by side under one root. Each tip pairs an OnBoardingTipView with a DeviceHint that is given a
 * separate box per input device, and a JoyStickOnBoarding ties that view to one TrainingPlace
 * state. The remarks hang on a DialogOnBoarding with an entry per state. Scripts are created
 * before the elements, whose "As(out ...)" calls then fill the script fields, so the order of
 * statements within a method matters.
 */
using ActionKit;
using Game;
using static Content.TrainingIcons;

namespace Content;

/// <summary>What the lessons put on the screen: keys round the robot, a hand on the stick, and the remarks of a dummy.</summary>
static class TrainingLessons
{
    /// <summary>Above the controls.</summary>
    const int Order = 11;

    /// <summary>From the robot's middle to a key, in the units of a wide canvas.</summary>
    const float KeyRing = 180;

    public static SceneObject Build() => Ui.Canvas("Lessons", Order, navigable: false).Widescreen().Holding(Walking(), Skill(), Remarks());

    static SceneObject Walking()
    {
        // Drag runs while the view is being initialised, so the mouse picture already exists when
        // the box below takes it in.
        var (view, device) = (new OnBoardingTipView { TipAnimation = Drag(out var mouse) }, new DeviceHint());
        // The tip has no size of its own, so its parts are placed from a single point. Keys is
        // called twice because the mouse box and the keyboard box each hold their own set.
        var tip = Ui.Box("Tip").Sized(0).Holding(
            device.Mouse = Ui.Box("ByMouse").Sized(0).Holding(mouse, Keys("W", "A", "S", "D")),
            device.Keyboard = Keys("W", "A", "S", "D"),
            device.Gamepad = ByStick());
        return Ui.Box("WalkingLesson").Stretched().Holding(tip.With(view).With(device)).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.Movement, TriggerOption = JoystickTriggerOptionType.JoystickDrag,
            StatesTargets = [TrainingPlace.Walk], TipView = view,
        });
    }

    static SceneObject Skill()
    {
        // No box is given for the mouse here, and the pointer belongs to the tip itself instead of
        // to a device's box.
        var (view, device) = (new OnBoardingTipView(), new DeviceHint());
        var pointer = Ui.Icon("icons/pointer", 180).Pinned(Alignment.Centre, y: 210);
        // The animation needs the pointer's transform, so the pointer has to be built first.
        view.TipAnimation = new PressAnimation { Target = pointer.Transform, CooldownDuration = 0.3f };
        var tip = Ui.Box("Tip").Sized(0).Holding(
            pointer,
            device.Keyboard = Beside(Keycaps.Letter("Q").Scaled(2)),
            device.Gamepad = Beside(Keycaps.Letter("LT").Scaled(2)));
        // Unlike the walking lesson, this one triggers on JoystickUp instead of on the drag, and
        // it sets HideTargetOnStart.
        return Ui.Box("SkillLesson").Stretched().Holding(tip.With(view).With(device)).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.UseSkill, TriggerOption = JoystickTriggerOptionType.JoystickUp,
            StatesTargets = [TrainingPlace.Skill], TipView = view, HideTargetOnStart = true,
        });
    }

    static JoystickTipDragAnimation Drag(out SceneObject mouse)
    {
        // The knob is a child of the mouse picture and so moves along with it; the animation gets
        // both, the picture as its target and the knob separately.
        mouse = Ui.Icon(Mouse, 130).As(out Image hand).Holding(
            Ui.Image(Plates.Face(Theme.Paper, 40, glossy: false)).Sized(80).Pinned(Alignment.Top, y: 30).As(out Image knob));
        return new() { Target = hand, VisualKnob = knob, DragDistance = 110 };
    }

    /// <summary>Each on the side of the robot to which it leads.</summary>
    internal static SceneObject Keys(string up, string left, string down, string right) => Ui.Box("Keys").Sized(0).With(new OverRobot { Offset = Vector3.Up }).Holding(
        Key(up, new(0, KeyRing)), Key(left, new(-KeyRing, 0)), Key(down, new(0, -KeyRing)), Key(right, new(KeyRing, 0)));

    /// <summary>
    /// The outer box carries place and scale, and the keycap inside carries only the Beckon.
    /// </summary>
    static SceneObject Key(string letter, Vector2 at) => Ui.Box("Place").Sized(0).Scaled(1.5f).Pinned(Alignment.Centre, at.X, at.Y)
        .Holding(Keycaps.Letter(letter).With(new Beckon { FirstBeat = 0.25f }));

    internal static SceneObject ByStick()
    {
        const float Reach = 62;
        // Angles 0, 90, 180 and 270 put the arrows right, above, left and below, each turned by
        // its own angle so that all four point alike relative to the centre. For i = 1 that is
        // about (0, 62), turned by 90.
        SceneObject[] arrows = [.. Enumerable.Range(0, 4).Select(i => Ui.Icon("icons/forward", 44)
            .Pinned(Alignment.Centre, Reach * MathF.Cos(i * MathF.PI / 2), Reach * MathF.Sin(i * MathF.PI / 2)).Turned(0, 0, 90 * i))];
        // The arrows are children of the scaled cap, so their reach of 62 becomes about 112 units
        // outside it.
        return Beside(Keycaps.Stick("L").Scaled(1.8f).Holding(arrows));
    }

    /// <summary>
    /// A lone cap stands 180 + 60 = 240 to the right of the robot, farther out than the right-hand
    /// key of the ring.
    /// </summary>
    static SceneObject Beside(SceneObject cap) => Ui.Box("Key").Sized(0).With(new OverRobot { Offset = Vector3.Up })
        .Holding(Ui.Box("Place").Sized(0).Pinned(Alignment.Centre, x: KeyRing + 60).Holding(cap));

    static SceneObject Remarks()
    {
        const float FaceSize = 190;
        // Each entry takes a state, two faces and two terms; where both remarks are the same, the
        // term is simply given twice.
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
        // The first text and face equal those of the Walk entry, so the plate is right even before
        // the dialog sets anything.
        var text = Ui.Text("training.here", Theme.ButtonText).As(out dialog.Text);
        var face = Ui.Icon(Calm, FaceSize).As(out dialog.Image);
        var plate = Ui.Row(Theme.Gap, face, text).Padded(new Padding(Theme.Gap, Theme.Margin, 0, 0))
            .With(new Image { Sprite = Plates.Rounded(Theme.Radius), Colour = Theme.Ink.WithAlpha(0.72f), TakesTouches = false });
        // The voice comes last because its punch needs the finished plate. The assignment's value
        // goes on to With, so the same object is both the dialog's field and a part of the box.
        return Ui.Box("Remarks").Sized(0).ByShape((it, wide) => it.Pinned(Alignment.Top, y: wide ? -120 : -300))
            .Holding(plate.Pinned(Alignment.Centre)).With(dialog)
            .With(dialog.Voice = new(new SoundFeedback("sounds/dummy-squeak"), new PunchFeedback(plate.Transform) { Amount = new(0.15f) }));
    }
}
