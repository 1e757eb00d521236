namespace Screens;

/// <summary>Switches the robot's automatic fire. The button is there only for a robot that allows it.</summary>
public sealed class ToggleAutoShootButton : Script, IBusListener<LevelEvent>
{
    /// <summary>Below this object.</summary>
    public Button Button = null!;
    /// <summary>Shown while the robot fires by itself.</summary>
    public SceneObject? OnMark;

    CharacterAutoShoot? autoShoot;

    public void ToggleAutoShoot() => autoShoot?.ToggleAutoShoot();

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.SpawnComplete) Bind();
    }

    protected override void OnCreated() => Button.Clicked.AddFixed(ToggleAutoShoot);

    protected override void OnActivated()
    {
        LevelBus.Add(this);
        Bind();
    }

    protected override void OnDeactivated() => LevelBus.Remove(this);
    protected override void OnFrame(float dt) => OnMark?.Active = autoShoot is { AutoShootEnabled: true };

    void Bind()
    {
        autoShoot = LevelManager.Player?.Get<CharacterAutoShoot>();
        Button.Object.Active = autoShoot is { AllowedToChange: true };
    }
}
