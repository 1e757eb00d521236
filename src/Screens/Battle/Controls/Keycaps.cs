namespace Screens;

/// <summary>Pictures of the keys and of the mouse.</summary>
static class Keycaps
{
    public const float Size = 64;

    /// <summary>The height of a key on the edge of a button, which would else cover its words.</summary>
    const float EdgeHeight = 56;

    public static SceneObject Letter(string letter) =>
        Cap(Ui.Label(letter, letter.Length > 1 ? Theme.SmallText : Theme.BodyText + 2), letter.Length > 3 ? 104 : Size);

    /// <inheritdoc cref="KeyHint"/>
    public static SceneObject Letter(Key key, string? pad = null)
    {
        var cap = Letter("").Having(out Label letter);
        letter.Object.With(new KeyHint(key, pad));
        return cap;
    }

    /// <summary>A gamepad's stick.</summary>
    public static SceneObject Stick(string letter) => Ui.Image(Plates.Tile(Theme.Slate, Size / 2)).Named("Stick").Sized(Size)
        .Holding(Ui.Label(letter, Theme.SmallText).Pinned(Alignment.Centre, y: 3));

    public static SceneObject Walking() => Ui.Row(gap: 4, Letter(Key.W), Letter(Key.A), Letter(Key.S), Letter(Key.D));

    /// <summary>With its left button lit.</summary>
    public static SceneObject Mouse() => Ui.Image(Plates.Face(Theme.Paper, 30, glossy: false)).Named("Mouse").Sized(Size, 88).Holding(
        Ui.Image(Plates.Face(Theme.Orange, 16, glossy: false)).Sized(36, 46).Anchored(Alignment.TopLeft));

    /// <summary>What presses the control in focus, for those who do it without a mouse.</summary>
    public static SceneObject Press() => ForHands(Cap(Ui.Text("hud.key.enter", Theme.SmallText), width: 150), Letter("A"));

    /// <summary>Shows the key or the gamepad's button, and neither to whoever holds the mouse.</summary>
    public static SceneObject ForHands(SceneObject key, SceneObject pad) =>
        Ui.Row(key, pad).Named("Keys").With(new DeviceHint(mouse: null, key, pad));

    /// <summary>A number key, which a gamepad hasn't.</summary>
    public static SceneObject Digit(out Label digit)
    {
        var cap = Letter("").Having(out digit);
        return Ui.Row(cap).Named("Keys").With(new DeviceHint(cap, cap, gamepad: null));
    }

    /// <summary>Shows the key to whoever plays with keys.</summary>
    public static SceneObject ForKeys(SceneObject key) => Ui.Row(key).Named("Keys").With(new DeviceHint(mouse: null, key, gamepad: null));

    /// <summary>Lets the space bar press a button, and says so on its lower edge. A gamepad presses what is in focus.</summary>
    public static SceneObject OnSpace(this SceneObject button, params Key[] others) =>
        button.OnKeys([Key.Space, .. others], Cap(Ui.Text("hud.key.space", Theme.SmallText), width: 190));

    /// <summary>Takes the space bar from a button that has it by <see cref="OnSpace"/>, or gives it back.</summary>
    public static void HearsSpace(this SceneObject button, bool hears) =>
        button.Require<ButtonKeys>().Enabled = button.Require<DeviceHint>().Enabled = hears;

    /// <summary>Lets the keys that lead back press the button, too.</summary>
    public static SceneObject OnEscape(this SceneObject button) => button.OnKeys(
        [Key.Escape, Key.PadEast], Cap(Ui.Text("hud.key.escape", Theme.SmallText), width: 104), Cap(Ui.Label("B", Theme.SmallText), Size));

    static SceneObject OnKeys(this SceneObject button, Key[] keys, SceneObject cap, SceneObject? padCap = null)
    {
        foreach (var one in new[] { cap, padCap })
            if (one is not null) button.Find("Face")!.Holding(one.High(EdgeHeight).Pinned(Alignment.Bottom, y: -4).Inactive());
        return button.With(new ButtonKeys { Keys = keys }).With(new DeviceHint(cap, cap, padCap) { Key = keys[0] });
    }

    static SceneObject Cap(SceneObject label, float width) =>
        Ui.Image(Plates.Tile(Theme.Slate, radius: 16)).Named("Key").Sized(width, Size).Holding(label.Pinned(Alignment.Centre, y: 3));
}
