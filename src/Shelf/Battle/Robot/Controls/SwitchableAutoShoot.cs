using ActionKit;

namespace Game;

/// <summary>Automatic fire that the player can switch on and off, and that a pause switches off.</summary>
public sealed class SwitchableAutoShoot : CharacterAutoShoot, IBusListener<LevelEvent>
{
    public bool AutoShootEnabled = true;

    /// <summary>Without it nothing switches it on or off.</summary>
    public bool AllowedToChange;

    public void SetAutoShoot(bool enabled)
    {
        if (!AllowedToChange) return;

        AutoShootEnabled = enabled;
        if (!enabled) InputManager.Instance?.ReleaseShoot();
    }

    public void ToggleAutoShoot() => SetAutoShoot(!AutoShootEnabled);

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.UnPause) SetAutoShoot(false);
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (AutoShootEnabled) base.CustomUpdate(deltaTime);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        SetAutoShoot(AutoShootEnabled);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        this.ListenToBus();
    }
}
