using Raylib_cs;

namespace Corvalt;

/// <summary>All gamepads as one, so that it does not matter which the player picks up.</summary>
static class Gamepads
{
    /// <summary>As many as Raylib tells apart.</summary>
    const int Slots = 4;

    /// <summary>A worn stick rests this far from its centre.</summary>
    const float DeadZone = 0.2f;

    /// <summary>Not every stick reaches its rim in every direction.</summary>
    const float FullTilt = 0.95f;

    public static int Count
    {
        get
        {
            int count = 0;
            for (int pad = 0; pad < Slots; pad++) count += Raylib.IsGamepadAvailable(pad) ? 1 : 0;
            return count;
        }
    }

    public static void AddTo(ref InputSnapshot snapshot)
    {
        for (int pad = 0; pad < Slots; pad++)
        {
            if (!Raylib.IsGamepadAvailable(pad)) continue;
            foreach (var (button, key) in KeyMap.Gamepad) snapshot[key] |= Raylib.IsGamepadButtonDown(pad, button);
            if (snapshot.LeftStick == Vector2.Zero) snapshot.LeftStick = Stick(pad, GamepadAxis.LeftX, GamepadAxis.LeftY);
            if (snapshot.RightStick == Vector2.Zero) snapshot.RightStick = Stick(pad, GamepadAxis.RightX, GamepadAxis.RightY);
        }
    }

    /// <summary>Keeps the direction; the length rises from 0 at the edge of the dead zone to 1 just before the rim.</summary>
    /// <param name="down">Gamepads count so, the game upwards.</param>
    public static Vector2 Tilt(float right, float down)
    {
        var tilt = new Vector2(right, -down);
        float length = tilt.Length();
        return length <= DeadZone ? Vector2.Zero : tilt / length * Math.Min(1, (length - DeadZone) / (FullTilt - DeadZone));
    }

    static Vector2 Stick(int pad, GamepadAxis x, GamepadAxis y) =>
        Tilt(Raylib.GetGamepadAxisMovement(pad, x), Raylib.GetGamepadAxisMovement(pad, y));
}
