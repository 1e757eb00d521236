namespace ActionKit;

/// <summary>Reports a boss's health to a bar of the HUD.</summary>
public sealed class CharacterHealthBar : Script
{
    public ProgressBar? ProgressBar;

    Health? health;

    /// <summary>Starts reporting, until the boss dies or leaves.</summary>
    public void Initialise()
    {
        health = Require<Health>();
        Report();
        ProgressBar.Live()?.Settle();
    }

    protected override void OnLateFrame(float dt)
    {
        Report();
        if (health is { IsDead: true }) health = null;
    }

    protected override void OnDeactivated()
    {
        Report();
        health = null;
    }

    void Report()
    {
        if (health is not null) ProgressBar.Live()?.Set(health.Current, 0, health.Maximum);
    }
}
