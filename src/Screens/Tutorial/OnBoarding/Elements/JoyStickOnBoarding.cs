/*
 * Ends a lesson when the player uses one stick in the way TriggerOption names. Initialize finds
 * the stick and hides the tip; EnterState hooks the context's TriggerNextState to the chosen
 * signal and shows the tip, and ExitState undoes both. Between those two calls OnFrame also polls
 * the stick.
 */
namespace Screens;

public enum JoystickTriggerOptionType { None, JoystickDown, JoystickUp, JoystickDrag }

/// <summary>Shows a tip on a stick until the player uses it, by whatever device.</summary>
public sealed class JoyStickOnBoarding : Script, IOnBoardingElement
{
    public JoystickTriggerOptionType TriggerOption;
    public List<string> StatesTargets = [];
    public OnBoardingTipView TipView = null!;

    /// <summary>The stick's knob is not there before its first lesson.</summary>
    public bool HideTargetOnStart;

    public PlayerControlsType PlayerControlsType;

    OnBoardingContext context = null!;
    TouchJoystick joystick = null!;
    bool isTaught;

    public IReadOnlyList<string> OnBoardingStatesTargets => StatesTargets;

    /// <summary>
    /// With JoystickDrag, a held stick with direction (0, 0) is not yet in use, one with (0.3, 0)
    /// is. JoystickUp is left to its signal, as a stick that is still held has not been let go.
    /// </summary>
    bool IsInUse => joystick.IsHeld && TriggerOption switch
    {
        JoystickTriggerOptionType.JoystickDown => true,
        JoystickTriggerOptionType.JoystickDrag => joystick.Direction != Vector2.Zero,
        _ => false,
    };

    public void Initialize(OnBoardingContext context)
    {
        this.context = context;
        // First throws when the context has no joystick of this control type, so the scene must
        // supply one.
        var control = context.PlayerControlsTypes.OfType<JoystickControls>().First(it => it.ControlsType == PlayerControlsType);
        joystick = control.Joystick;
        TipView.SetTarget(control.Knob);
        TipView.Hide();
        TipView.EnableTarget(!HideTargetOnStart);
    }

    public void EnterState(OnBoardingState state)
    {
        Trigger()?.Add(context.TriggerNextState);
        SetTaught(true);
        TipView.Show();
        TipView.EnableTarget(true);
    }

    public void ExitState(OnBoardingState state)
    {
        SetTaught(false);
        TipView.Hide();
        // Trigger is evaluated anew here, so TriggerOption must be the same as on entry, or the
        // handler stays on the other signal.
        Trigger()?.Remove(context.TriggerNextState);
    }

    // A hand that was on the stick before the lesson began raises nothing new.
    protected override void OnFrame(float dt)
    {
        if (isTaught && IsInUse) context.TriggerNextState();
    }

    void SetTaught(bool taught)
    {
        isTaught = taught;
        joystick.Get<ShyStick>()?.IsTaught = taught;
    }

    Signal? Trigger() => TriggerOption switch
    {
        JoystickTriggerOptionType.None => null,
        JoystickTriggerOptionType.JoystickDown => joystick.PointerDown,
        JoystickTriggerOptionType.JoystickUp => joystick.PointerUp,
        JoystickTriggerOptionType.JoystickDrag => joystick.Dragged,
        _ => throw new ArgumentOutOfRangeException(nameof(TriggerOption), TriggerOption, "Expected a known trigger."),
    };
}
