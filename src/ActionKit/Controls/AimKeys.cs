namespace ActionKit;

/// <summary>For the aim stick: the left mouse button held on the field aims at the cursor, the right stick where it is pushed.</summary>
public sealed class AimKeys : IJoystickKeys
{
    public Vector2? Read()
    {
        if (Input.IsDown(Key.MouseLeft) && !Touches.IsPointerTaken) return Cursor.FromRobot().Normalized;
        return Input.RightStick == Vector2.Zero ? null : Input.RightStick;
    }
}
