namespace Screens;

/// <summary>Shows the one of its pictures that is meant for the device in the player's hands. One picture may serve two devices.</summary>
public sealed class DeviceHint : Script
{
    public SceneObject? Mouse, Keyboard, Gamepad;

    protected override void OnActivated() => OnFrame(0);
    protected override void OnDeactivated() => Show(null);

    protected override void OnFrame(float dt) =>
        Show(Input.Device switch { InputDevice.Mouse => Mouse, InputDevice.Keyboard => Keyboard, _ => Gamepad });

    void Show(SceneObject? meant)
    {
        Mouse?.Active = Mouse == meant;
        Keyboard?.Active = Keyboard == meant;
        Gamepad?.Active = Gamepad == meant;
    }
}
