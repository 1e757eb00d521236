namespace ActionKit;

/// <summary>
/// For a skill's stick: a short press of its key is a tap; held longer, the cursor or the right stick aims. A mouse that is
/// forgotten, or drags the other stick, aims at nothing: then it stays a tap.
/// </summary>
public sealed class SkillKeys : IJoystickKeys
{
    /// <summary>Real seconds after which a press is no tap any more.</summary>
    const float TapSeconds = 0.2f;

    /// <summary>Real seconds for which a mouse that was moved is still in the hand, even if it holds no button.</summary>
    const float Grip = 3;

    static readonly (Key Board, Key Pad)[] Slots =
        [(Key.Q, Key.PadLeftTrigger), (Key.E, Key.PadLeftShoulder), (Key.R, Key.PadRightShoulder)];

    /// <summary>0 to 2.</summary>
    public int Slot;

    /// <summary>World units from the robot at which the cursor means the stick's full range.</summary>
    public float Reach = 8;

    float? pressedAt;
    Vector2 aim;

    public Vector2? Read()
    {
        var (board, pad) = Slots[Slot];
        if (!Input.IsDown(board) && !Input.IsDown(pad))
        {
            (pressedAt, aim) = (null, Vector2.Zero);
            return null;
        }
        pressedAt ??= Clock.RealNow;
        if (Clock.RealNow - pressedAt < TapSeconds) return Vector2.Zero;

        // The last aim stays when the thumb leaves the stick before the finger leaves the button.
        if (Input.IsDown(board))
        {
            bool aims = Input.IsDown(Key.MouseLeft) ? !Touches.IsPointerTaken : Clock.RealNow - Input.PointerMovedAt < Grip;
            if (aims) aim = (Cursor.FromRobot() / Reach).Limited(1);
        }
        else if (Input.RightStick != Vector2.Zero) aim = Input.RightStick;
        return aim;
    }
}
