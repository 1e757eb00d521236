/*
 * Shows a boss's name and health in a gauge that starts hidden. SetupBoss hands the gauge to the
 * boss's CharacterHealthBar and gives the same name to the curtain. BossGUIController calls it
 * when the boss is initialised, then reveals the bar once the curtain has finished.
 */
namespace Screens;

/// <summary>A boss's name and health at the top of the screen.</summary>
public sealed class BossBar : Component
{
    internal ProgressBar ProgressBar = null!;
    internal Label BossName = null!;
    BossCurtain curtain = null!;

    /// <param name="curtain">Bears the same name.</param>
    /// <param name="secondLine">Where its middle lies in a tall window.</param>
    public static SceneObject Build(BossCurtain curtain, [Dormant] float secondLine = TopBar.SecondLine)
    {
        const float Height = 64;
        var bar = new BossBar { curtain = curtain };
        return Ui.Box("BossBar").High(Height)
            .ByShape((it, wide) => it.Wide(wide ? 1300 : 720).Pinned(Alignment.Top, y: -(wide ? TopBar.OnlyLine : secondLine)))
            .Holding(Ui.Gauge(Theme.Red, Height, trails: true, covered: 36).Stretched().As(out bar.ProgressBar)
                .With(new Arrival { FromScale = 1.4f }).Holding(
                    Ui.Label(size: Theme.BodyText + 4).Stretched(Height, Height, 0, 4).As(out bar.BossName),
                    Ui.Icon("icons/skull", 88).Pinned(Alignment.Left, x: 8)))
            .With(bar);
    }

    public void SetupBoss(string name, CharacterHealthBar healthBar)
    {
        BossName.Text = name;
        healthBar.ProgressBar = ProgressBar;
        curtain.SetupCurtain(name);
    }

    /// <summary>
    /// Switches the gauge, which also holds the name and the skull. The outer box that carries this
    /// component stays active, so the bar can be shown again.
    /// </summary>
    public void SetBossBarActive(bool active) => ProgressBar.Object.Active = active;

    protected override void OnCreated() => SetBossBarActive(false);
}
