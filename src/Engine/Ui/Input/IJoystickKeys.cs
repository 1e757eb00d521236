namespace Engine;

/// <summary>Keys or a stick that stand in for the finger on a <see cref="TouchJoystick"/>.</summary>
public interface IJoystickKeys
{
    /// <summary>Asked once a frame: where the knob is held, length 0 to 1 and y up, or null when the finger is off.</summary>
    Vector2? Read();
}

/// <summary>W, A, S, D, the arrows and the left stick.</summary>
public sealed class SteeringKeys : IJoystickKeys
{
    public Vector2? Read()
    {
        Focus.LeaveToSteering();
        Vector2 keys = new(Held(Key.D, Key.Right) - Held(Key.A, Key.Left), Held(Key.W, Key.Up) - Held(Key.S, Key.Down));
        if (keys != Vector2.Zero) return keys.Normalized;
        return Input.LeftStick == Vector2.Zero ? null : Input.LeftStick;
    }

    static int Held(Key letter, Key arrow) => Input.IsDown(letter) || Input.IsDown(arrow) ? 1 : 0;
}
