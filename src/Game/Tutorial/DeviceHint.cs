namespace Game;

/// <summary>Shows the one of its pictures that is meant for the device in the player's hands.</summary>
public sealed class DeviceHint : Script
{
    public SceneObject? Mouse, Keyboard, Gamepad;

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        Mouse?.Active = Input.Device == InputDevice.Mouse;
        Keyboard?.Active = Input.Device == InputDevice.Keyboard;
        Gamepad?.Active = Input.Device == InputDevice.Gamepad;
    }
}
