using System.Text;
using Raylib_cs;

namespace Corvalt;

/// <summary>The mouse, the keyboard and the gamepads of the open window.</summary>
sealed class Devices : IInputSource
{
    /// <summary>The window's own key: the game never hears of it.</summary>
    const KeyboardKey FullScreenKey = KeyboardKey.F11;

    readonly Presses presses = new();
    readonly StringBuilder typed = new();
    float wheel;
    int gamepads;

    public Devices() => X11Clicks.Listen((button, place) => presses.Add(button, ToScreen(place)));

    /// <summary>Takes in the window's events. What Raylib would forget at the next call is kept until it is read.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        wheel += Raylib.GetMouseWheelMoveV().Y;

        while (Raylib.GetCharPressed() is not 0 and var character)
            if (Rune.IsValid(character)) typed.Append(char.ConvertFromUtf32(character));

        while (Raylib.GetKeyPressed() is not 0 and var code)
        {
            if ((KeyboardKey)code == FullScreenKey) FullScreen.Toggle();
            else if (KeyMap.Keyboard.TryGetValue((KeyboardKey)code, out var key)) presses.Add(key);
        }
    }

    /// <summary>What happened while the game was paused was not meant for it.</summary>
    public void Forget()
    {
        presses.Clear();
        typed.Clear();
        wheel = 0;
    }

    /// <summary>Whether the player has been left without the gamepad in hand since the last call.</summary>
    public bool HaveLostGamepad()
    {
        int before = gamepads;
        gamepads = Gamepads.Count;
        return gamepads < before && Engine.Input.Device == InputDevice.Gamepad;
    }

    public InputSnapshot Read()
    {
        var held = new InputSnapshot { Pointer = ToScreen(Raylib.GetMousePosition()), Wheel = wheel };
        if (typed.Length > 0) held.Text = typed.ToString();
        typed.Clear();
        wheel = 0;

        foreach (var (button, key) in KeyMap.Mouse) held[key] = Raylib.IsMouseButtonDown(button);
        foreach (var (code, key) in KeyMap.Keyboard) held[key] |= Raylib.IsKeyDown(code);
        Gamepads.AddTo(ref held);
        return presses.Show(held);
    }

    public string? NameOf(Key letter) => KeyNames.Of(letter);

    static Vector2 ToScreen(Vector2 inWindow)
    {
        var pixels = inWindow * NativeWindow.PixelsPerPoint;
        return pixels with { Y = NativeWindow.Size.Height - pixels.Y };
    }
}
