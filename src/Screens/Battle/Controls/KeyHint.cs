namespace Screens;

/// <summary>Names a key on the label beside it as the player's keyboard does.</summary>
/// <param name="pad">Shown instead to whoever plays with a gamepad, if there is one.</param>
public sealed class KeyHint(Key board, string? pad) : Script
{
    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt) => Require<Label>().Text =
        pad is not null && Input.Device == InputDevice.Gamepad ? pad : Input.NameOf(board);
}
