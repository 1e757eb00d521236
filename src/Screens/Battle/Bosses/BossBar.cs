namespace Screens;

/// <summary>A boss's name and health at the top of the screen.</summary>
public sealed class BossBar : Component, IBossBar
{
    public ProgressBar ProgressBar = null!;
    public Label BossName = null!;
    public BossCurtain Curtain = null!;

    public void SetupBoss(string name, CharacterHealthBar healthBar)
    {
        BossName.Text = name;
        healthBar.ProgressBar = ProgressBar;
        Curtain.SetupCurtain(name);
    }

    public void SetBossBarActive(bool active) => ProgressBar.Object.Active = active;

    protected override void OnCreated() => SetBossBarActive(false);
}
