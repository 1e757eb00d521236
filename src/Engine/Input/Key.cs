namespace Engine;

/// <summary>Whatever can be held down: keys by their place on the keyboard, mouse buttons and gamepad buttons.</summary>
public enum Key
{
    MouseLeft, MouseRight, MouseMiddle,

    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    Left, Right, Up, Down, Home, End,
    Space, Enter, Escape, Tab, Backspace, Delete, Shift, Control,

    PadSouth, PadEast, PadWest, PadNorth, PadLeft, PadRight, PadUp, PadDown,
    PadLeftShoulder, PadRightShoulder, PadLeftTrigger, PadRightTrigger, PadStart, PadBack,
}
