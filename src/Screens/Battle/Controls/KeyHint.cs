namespace Screens;

/// <summary>Names a control's key on the label beside it: the gamepad's for whoever plays with one.</summary>
public sealed class KeyHint : Script
{
    public string Board = "", Pad = "";

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt) => Require<Label>().Text = Input.Device == InputDevice.Gamepad ? Pad : Board;
}
