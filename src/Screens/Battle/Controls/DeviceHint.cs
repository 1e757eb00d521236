namespace Screens;

/// <summary>Shows the one of its pictures that is meant for the device in the player's hands. One picture may serve two devices.</summary>
public sealed class DeviceHint(SceneObject? mouse, SceneObject? keyboard, SceneObject? gamepad) : Script
{
    /// <summary>Presses the button beside it. The pictures are hidden while the ring of the keys has taken that key elsewhere.</summary>
    public Key? Key;

    /// <summary>A guide's ring lies over the button that it presses.</summary>
    bool IsElsewhere => Key is { } key && Get<Button>() is { } button && Focus.Takes(key, button)
        && Focus.Current?.InParents<SingleSpotTouchBlocker>()?.ActualButton != button;

    protected override void OnActivated() => OnFrame(0);
    protected override void OnDeactivated() => Show(null);

    protected override void OnFrame(float dt) =>
        Show(IsElsewhere ? null : Input.Device switch { InputDevice.Mouse => mouse, InputDevice.Keyboard => keyboard, _ => gamepad });

    void Show(SceneObject? meant)
    {
        mouse?.Active = mouse == meant;
        keyboard?.Active = keyboard == meant;
        gamepad?.Active = gamepad == meant;
    }
}
