/*
 * Tables that pair Raylib's codes with the engine's keys. Devices looks up queued key presses in
 * the keyboard table and walks it and the mouse table for what is held, while Gamepads walks the
 * third for each connected pad. Several real keys may lead to one engine key, so the readers of
 * the keyboard and gamepad tables combine states with "or".
 */
using Raylib_cs;

namespace Corvalt;

/// <summary>Which of the engine's keys each real key and button is.</summary>
static class KeyMap
{
    /// <summary>
    /// Devices.Read assigns these states outright, before the keyboard's are added, so a second
    /// button for the same key would overwrite the first.
    /// </summary>
    public static readonly (MouseButton Button, Key Key)[] Mouse =
        [(MouseButton.Left, Key.MouseLeft), (MouseButton.Right, Key.MouseRight), (MouseButton.Middle, Key.MouseMiddle)];

    /// <summary>
    /// Starts as a copy of the letters and digits; both Shift keys, for instance, then share one
    /// engine key.
    /// </summary>
    public static readonly Dictionary<KeyboardKey, Key> Keyboard = new(LettersAndDigits)
    {
        [KeyboardKey.Left] = Key.Left,
        [KeyboardKey.Right] = Key.Right,
        [KeyboardKey.Up] = Key.Up,
        [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Home] = Key.Home,
        [KeyboardKey.End] = Key.End,
        [KeyboardKey.Space] = Key.Space,
        [KeyboardKey.Enter] = Key.Enter,
        [KeyboardKey.KpEnter] = Key.Enter,
        [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Tab] = Key.Tab,
        [KeyboardKey.Backspace] = Key.Backspace,
        [KeyboardKey.Delete] = Key.Delete,
        [KeyboardKey.LeftShift] = Key.Shift,
        [KeyboardKey.RightShift] = Key.Shift,
        [KeyboardKey.LeftControl] = Key.Control,
        [KeyboardKey.RightControl] = Key.Control,
    };

    public static readonly (GamepadButton Button, Key Key)[] Gamepad =
    [
        (GamepadButton.RightFaceDown, Key.PadSouth), (GamepadButton.RightFaceRight, Key.PadEast),
        (GamepadButton.RightFaceLeft, Key.PadWest), (GamepadButton.RightFaceUp, Key.PadNorth),
        (GamepadButton.LeftFaceLeft, Key.PadLeft), (GamepadButton.LeftFaceRight, Key.PadRight),
        (GamepadButton.LeftFaceUp, Key.PadUp), (GamepadButton.LeftFaceDown, Key.PadDown),
        (GamepadButton.LeftTrigger1, Key.PadLeftShoulder), (GamepadButton.RightTrigger1, Key.PadRightShoulder),
        (GamepadButton.LeftTrigger2, Key.PadLeftTrigger), (GamepadButton.RightTrigger2, Key.PadRightTrigger),
        (GamepadButton.MiddleRight, Key.PadStart), (GamepadButton.MiddleLeft, Key.PadBack),
    ];

    static IEnumerable<KeyValuePair<KeyboardKey, Key>> LettersAndDigits =>
        Run(KeyboardKey.A, Key.A, Key.Z).Concat(Run(KeyboardKey.Zero, Key.D0, Key.D9));

    /// <summary>
    /// Pairs by offset, last included, so both enums must count the range in the same unbroken
    /// order: from D0 to D9 gives ten pairs, and i = 3 joins Three to D3.
    /// </summary>
    static IEnumerable<KeyValuePair<KeyboardKey, Key>> Run(KeyboardKey from, Key first, Key last) =>
        Enumerable.Range(0, last - first + 1).Select(i => KeyValuePair.Create(from + i, first + i));
}
