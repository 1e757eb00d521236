using ActionKit;

namespace Game;

/// <summary>Holds the shoot button for as long as the auto-aim has a target.</summary>
public sealed class CharacterAutoShoot : UpdatedScript, IBusListener<LevelEvent>
{
    /// <summary>Seconds between two looks.</summary>
    const float PollInterval = 0.1f;

    public CharacterAutoAim? AutoAim;
    public bool AutoShootEnabled = true;

    /// <summary>Without it nothing switches it on or off.</summary>
    [Dormant] public bool AllowedToChange;

    float timer;
    (bool HasTarget, ButtonState Button) seen;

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
        if (!AutoShootEnabled || (timer += deltaTime) < PollInterval || InputManager.Instance is not { } input) return;

        timer = 0;
        var now = (AutoAim.Live()?.Target is not null, input.ShootButton.State);
        if (now == seen) return;

        seen = now;
        if (seen.HasTarget) input.PressShoot();
        else input.ReleaseShoot();

        // Noted after our own press, so that the next look notices when somebody else has let the button go.
        seen.Button = input.ShootButton.State;
    }

    protected override void OnStarted() => SetAutoShoot(AutoShootEnabled);

    protected override void OnActivated()
    {
        base.OnActivated();
        LevelBus.Add(this);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        LevelBus.Remove(this);
    }
}
