/*
 * Shows the robot's level on a badge and its experience on a gauge. Build makes both and hands
 * them to the script, which binds to the first LeveledCharacter it finds, on activation or at a
 * later spawn event. From then on that character's signals lead to Refresh, which reads the totals
 * anew, and a level-up also makes the badge jump.
 */
namespace Screens;

/// <summary>The robot's level in this battle, and its way to the next.</summary>
public sealed class LeveledXPBar : Script, IBusListener<LevelEvent>
{
    const float Jump = 0.45f, JumpSeconds = 0.45f;

    ProgressBar experience = null!;
    Label level = null!;

    /// <summary>Jumps at a level-up.</summary>
    Transform badge = null!;

    LeveledCharacter? levels;

    public static SceneObject Build()
    {
        // In a tall window the gauge's top lies at 18 - 66 = -48, which puts its middle at -66,
        // level with the badge's.
        const float Height = 36, Side = TopBar.Tile, Middle = TopBar.Middle;
        var xp = new LeveledXPBar();
        var gauge = Ui.Gauge(Theme.Blue, Height).ByShape(
            tall => tall.Across(Alignment.Top, Height, y: Height / 2 - Middle, margin: Middle + Side / 2 + Theme.Lift),
            wide => wide.Across(Alignment.Top, Height, y: 0, margin: -Height / 2));
        var badge = Ui.Tile(Theme.Yellow, Side, Ui.Label("1", Theme.TitleText - 8).Sized(Side - 28, Side).As(out xp.level))
            .ByShape((it, wide) => it.Pinned(Alignment.TopLeft, Middle, -(wide ? TopBar.OnlyLine : Middle)));
        return Ui.Box("Experience").Stretched().Holding(gauge.As(out xp.experience), badge.As(out xp.badge)).With(xp);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind is not (LevelEventKind.SpawnComplete or LevelEventKind.PlayerInitialized)) return;
        SetupCharacter(LevelManager.Player);
        Refresh();
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        SetupCharacter(LevelManager.Player);
        Refresh();
    }

    protected override void OnDestroyed()
    {
        levels?.OnLevelUp.Remove(OnLevelUp);
        levels?.OnXpAdded.Remove(OnXPAdded);
        levels?.OnRestored.Remove(Refresh);
    }

    /// <summary>Only the first counts.</summary>
    void SetupCharacter(Character? character)
    {
        // The assignment sits in the test: without a robot levels stays null and the next event
        // tries again, while a bound one is kept, so no handler is added twice.
        if (levels is not null || (levels = character?.Get<LeveledCharacter>()) is null) return;
        levels.OnLevelUp.Add(OnLevelUp);
        levels.OnXpAdded.Add(OnXPAdded);
        levels.OnRestored.Add(Refresh);
    }

    void OnXPAdded(int xp) => Refresh();

    void OnLevelUp(int reached)
    {
        Refresh();
        // A jump still under way is first brought to its end, or the next would start from a
        // swollen badge.
        Tweens.KillOf(badge, complete: true);
        badge.PunchScale(Jump, JumpSeconds).Unscaled();
    }

    void Refresh()
    {
        // Until a robot is bound only the gauge is hidden; the badge keeps the "1" from Build.
        experience.Object.Active = levels is not null;
        if (levels is null) return;
        experience.Set(levels.ExperiencePoints, 0, levels.MaxExperiencePoints);
        level.SetNumber(levels.CurrentLevel);
    }
}
