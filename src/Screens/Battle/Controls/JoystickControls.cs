namespace Screens;

/// <summary>A control that is a stick.</summary>
public sealed class JoystickControls : PlayerControls
{
    public TouchJoystick Joystick = null!;

    public Transform? Knob => Joystick.Knob;
}
