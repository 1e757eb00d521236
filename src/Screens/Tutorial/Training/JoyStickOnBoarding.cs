/*
 * Ends one lesson of the training ground when its stick is used. The two Build methods put
 * together a lesson box with a tip inside, and OnBoardingContext then drives it: Initialize finds
 * the stick and hides the tip, EnterState shows the tip and starts listening, ExitState undoes
 * both. Use of the stick reaches the context's TriggerNextState in two ways, through the stick's
 * own signal and through a look at its state on each frame. Initialize must come first, as the
 * rest reads the context and the stick that it stores.
 */
namespace Screens;

/// <summary>
/// What ends the lesson. None, the default, gives neither a signal nor a state to look at, so an
/// element left at it never moves the lessons on by itself.
/// </summary>
public enum JoystickTriggerOptionType
{
    None = 0, JoystickUp = 2, JoystickDrag = 3,

    // Dormant.
    JoystickDown = 1,
}

/// <summary>Shows a tip on a stick until the player uses it, by whatever device.</summary>
public sealed class JoyStickOnBoarding : Script, IOnBoardingElement
{
    JoystickTriggerOptionType triggerOption;

    /// <summary>The stick's knob is not there before its first lesson.</summary>
    bool hideTargetOnStart;

    OnBoardingContext context = null!;
    TouchJoystick joystick = null!;
    bool isTaught;

    internal PlayerControlsType PlayerControlsType { get; private set; }
    internal OnBoardingTipView TipView { get; private set; } = null!;
    public IReadOnlyList<string> OnBoardingStatesTargets { get; private set; } = [];

    /// <summary>
    /// The switch binds tighter than the &amp;&amp;, so the stick must be held in each case.
    /// JoystickUp falls to false, because a release is an event and cannot be seen in a held stick.
    /// </summary>
    bool IsInUse => joystick.IsHeld && triggerOption switch
    {
        JoystickTriggerOptionType.JoystickDown => true,
        JoystickTriggerOptionType.JoystickDrag => joystick.Direction != Vector2.Zero,
        _ => false,
    };

    /// <summary>Keys round the robot, and a hand that draws the stick's knob.</summary>
    public static SceneObject BuildWalking()
    {
        var view = new OnBoardingTipView(Drag(out var hand));
        var (mouse, keyboard, gamepad) =
            (Ui.Box("ByMouse").Sized(0).Holding(hand, KeysAtRobot.Walking()), KeysAtRobot.Walking(), KeysAtRobot.Stick());
        var tip = Ui.Box("Tip").Sized(0).Holding(mouse, keyboard, gamepad).With(view).With(new DeviceHint(mouse, keyboard, gamepad));
        // The script sits on the outer box and the view on the tip within, so hiding the tip
        // leaves the lesson itself active.
        return Ui.Box("WalkingLesson").Stretched().Holding(tip).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.Movement, triggerOption = JoystickTriggerOptionType.JoystickDrag,
            OnBoardingStatesTargets = [TrainingPlace.Walk], TipView = view,
        });
    }

    /// <summary>A hand that presses the skill's button, or the key for it beside the robot.</summary>
    public static SceneObject BuildSkill()
    {
        var pointer = Ui.Icon("icons/pointer", 180).Pinned(Alignment.Centre, y: 210);
        var view = new OnBoardingTipView(new PressAnimation(pointer.Transform));
        var (keyboard, gamepad) = (KeysAtRobot.Beside(Keycaps.Letter(Key.Q).Scaled(2)), KeysAtRobot.Beside(Keycaps.Letter("LT").Scaled(2)));
        // The pointer belongs to the tip but is given to no device of the hint, whose mouse is
        // null here.
        var tip = Ui.Box("Tip").Sized(0).Holding(pointer, keyboard, gamepad)
            .With(view).With(new DeviceHint(mouse: null, keyboard, gamepad));
        return Ui.Box("SkillLesson").Stretched().Holding(tip).With(new JoyStickOnBoarding
        {
            PlayerControlsType = PlayerControlsType.UseSkill, triggerOption = JoystickTriggerOptionType.JoystickUp,
            OnBoardingStatesTargets = [TrainingPlace.Skill], TipView = view, hideTargetOnStart = true,
        });
    }

    public void Initialize(OnBoardingContext context)
    {
        this.context = context;
        var control = context.PlayerControlsTypes.OfType<JoystickControls>().First(it => it.ControlsType == PlayerControlsType);
        joystick = control.Joystick;
        // The target has to be set before EnableTarget, which does nothing while there is none.
        TipView.SetTarget(control.Knob);
        TipView.Hide();
        TipView.EnableTarget(!hideTargetOnStart);
    }

    public void EnterState(OnBoardingState state)
    {
        Trigger()?.Add(context.TriggerNextState);
        SetTaught(true);
        TipView.Show();
        // Brings in a knob that Initialize hid, as in the skill's lesson. ExitState does not hide
        // it again, so it stays for the lessons after.
        TipView.EnableTarget(true);
    }

    public void ExitState(OnBoardingState state)
    {
        // With the flag down first, a drag that has just ended the lesson by signal cannot end the
        // next one too from OnFrame.
        SetTaught(false);
        TipView.Hide();
        Trigger()?.Remove(context.TriggerNextState);
    }

    // A hand that was on the stick before the lesson began raises nothing new.
    protected override void OnFrame(float dt)
    {
        // The flag is tested first, which also keeps the stick from being read before Initialize
        // has set it.
        if (isTaught && IsInUse) context.TriggerNextState();
    }

    void SetTaught(bool taught)
    {
        isTaught = taught;
        joystick.Get<ShyStick>()?.IsTaught = taught;
    }

    /// <summary>
    /// EnterState and ExitState both ask here, so they add to and remove from the same signal as
    /// long as the option stays the same. Null means nothing to listen to.
    /// </summary>
    Signal? Trigger() => triggerOption switch
    {
        JoystickTriggerOptionType.None => null,
        JoystickTriggerOptionType.JoystickDown => joystick.PointerDown,
        JoystickTriggerOptionType.JoystickUp => joystick.PointerUp,
        JoystickTriggerOptionType.JoystickDrag => joystick.Dragged,
        _ => throw new ArgumentOutOfRangeException(nameof(triggerOption), triggerOption, "Expected a known trigger."),
    };

    static JoystickTipDragAnimation Drag(out SceneObject mouse)
    {
        // The mouse lies beside the knob that it takes along, and hides neither that nor the stick's own.
        const float Right = 84, Down = 44, KnobSize = 88;
        // The knob is a child of the mouse and its offsets cancel the mouse's: 84 - 84 = 0 across
        // and 44 - 44 = 0 up. At scale 1 it thus lies on the tip's centre, which the view moves
        // onto the real knob.
        mouse = Ui.Icon(TrainingIcons.Mouse, 130).Pinned(Alignment.Centre, Right, -Down).As(out Image hand).Holding(
            Ui.Image(Plates.Face(Theme.Paper, KnobSize / 2)).Sized(KnobSize).Pinned(Alignment.Centre, -Right, Down).As(out Image knob));
        return new(hand, knob);
    }
}
