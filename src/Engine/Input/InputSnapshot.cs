namespace Engine;

/// <summary>Is asked once a frame what the player's hands are doing.</summary>
public interface IInputSource
{
    InputSnapshot Read();

    /// <inheritdoc cref="Input.NameOf"/>
    string? NameOf(Key letter) => null;
}

/// <summary>The state of all devices in one frame.</summary>
public record struct InputSnapshot
{
    UInt128 held;

    /// <summary>Pixels, origin bottom left.</summary>
    public Vector2 Pointer;

    /// <summary>Notches since the last frame; away from the player is positive.</summary>
    public float Wheel;

    /// <summary>What was typed since the last frame.</summary>
    public string? Text;

    /// <summary>Length 0 to 1, y up, the dead zone taken out.</summary>
    public Vector2 LeftStick, RightStick;

    public bool this[Key key]
    {
        readonly get => (held & Bit(key)) != 0;
        set => held = value ? held | Bit(key) : held & ~Bit(key);
    }

    internal readonly InputDevice? DeviceUsedSince(in InputSnapshot before, bool isPointerMoved)
    {
        var pressed = held & ~before.held;
        if (pressed >= Bit(Key.PadSouth) || LeftStick != default || RightStick != default) return InputDevice.Gamepad;
        if (pressed >= Bit(Key.A)) return InputDevice.Keyboard;
        return pressed != 0 || isPointerMoved || Wheel != 0 ? InputDevice.Mouse : null;
    }

    static UInt128 Bit(Key key) => UInt128.One << (int)key;
}
