namespace Screens;

/// <summary>Shows the one of its pictures that is meant for the device in the player's hands. One picture may serve two devices.</summary>
public sealed class DeviceHint(SceneObject? mouse, SceneObject? keyboard, SceneObject? gamepad) : Script
{
    protected override void OnActivated() => OnFrame(0);
    protected override void OnDeactivated() => Show(null);

    protected override void OnFrame(float dt) =>
        Show(Input.Device switch { InputDevice.Mouse => mouse, InputDevice.Keyboard => keyboard, _ => gamepad });

    void Show(SceneObject? meant)
    {
        mouse?.Active = mouse == meant;
        keyboard?.Active = keyboard == meant;
        gamepad?.Active = gamepad == meant;
    }
}
