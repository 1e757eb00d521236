/*
 * Lays out the upper edge of the battle's screen. Build stretches a box over the screen and fills
 * it with four groups, each of which makes its controller or view first, lets the layout write the
 * parts into its fields, and attaches it last. PauseButton is not part of Build and is placed by
 * its caller. Experience and Ammunition share Gauge, and Tile and Middle keep the badge, the bar
 * and the buttons aligned.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The upper edge of a battle: level and experience, the wave and its time, the ammunition and the way to pause.</summary>
static class TopBar
{
    /// <summary>The side of the level's badge and of the pause button; and how far below the top their middle lies.</summary>
    const float Tile = 104, Middle = 80;

    public static SceneObject Build(EnemySpawnContext spawns) =>
        Ui.Box("TopBar").Stretched().Holding(Experience(), WaveTimer(spawns), Ammunition(), AutoShoot());

    /// <summary>
    /// The manager is looked up at each click, not when the button is built; while there is none, a
    /// click does nothing.
    /// </summary>
    public static SceneObject PauseButton() => Ui.IconButton("icons/pause", Theme.Slate, Tile)
        .Pinned(Alignment.TopRight, -Middle, -Middle).With(ButtonKeys.Pause())
        .Wire(self => self.Require<Button>().Clicked.AddFixed(() => GameManager.Instance?.RequestPause()));

    /// <summary>A well with a liquid, and behind that the trail of what was just lost.</summary>
    public static SceneObject Gauge(Swatch swatch, float height, bool trails = false)
    {
        // The trail is added before the fill, so it lies behind. Without trails, this method
        // leaves bar.Trail unset.
        var bar = new ProgressBar();
        var well = Ui.Image(Plates.Well(height / 2)).Named("Gauge").High(height);
        if (trails) well.Holding(Liquid(Theme.Paper).Named("Trail").As(out bar.Trail));
        return well.Holding(Liquid(swatch).Named("Fill").As(out bar.Fill)).With(bar);

        // The radius shrinks by the border, so the liquid's round ends run parallel to the well's.
        SceneObject Liquid(Swatch colours) => Ui.Image(Plates.Liquid(colours, height / 2 - Theme.Border)).Stretched(Theme.Border);
    }

    static SceneObject Experience()
    {
        const float Height = 60;
        var xp = new LeveledXPBar();
        // The offset is 30 - 80 = -50, which puts the middle of the bar, 60 high, at -80, level
        // with the badge. The margin is 80 + 52 = 132, where the badge ends, plus Theme.Lift; on
        // the right it spares the pause button likewise.
        var gauge = Gauge(Theme.Blue, Height).Across(Alignment.Top, Height, y: Height / 2 - Middle, margin: Middle + Tile / 2 + Theme.Lift);
        var badge = Ui.Tile(Theme.Yellow, Tile, Ui.Label("1", Theme.TitleText - 4).Sized(Tile - 16, Tile).As(out xp.LevelText))
            .Pinned(Alignment.TopLeft, Middle, -Middle);
        xp.Badge = badge.Transform;
        return Ui.Box("Experience").Stretched().Holding(gauge.As(out xp.ProgressBar), badge).With(xp);
    }

    static SceneObject WaveTimer(EnemySpawnContext spawns)
    {
        var timer = new LevelTimerController { SpawnContext = spawns };
        // The time and the enemy count share the lower part of the box, so the count starts
        // inactive. TimerText and TimerTextRoot are filled from one label.
        return Ui.Box("WaveTimer").Sized(420, 130).Anchored(Alignment.Top, y: -124).Holding(
                Ui.Label().Across(Alignment.Top, 60).As(out timer.WaveText),
                Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Across(Alignment.Bottom, 70)
                    .As(out timer.TimerText).As(out timer.TimerTextRoot),
                Ui.Amount("icons/skull", size: Theme.ButtonText).Pinned(Alignment.Bottom, y: 32).With(new Arrival { FromScale = 1.8f })
                    .Having(out timer.EnemyCountText).As(out timer.EnemyCountRoot).Inactive())
            .With(timer).With(new HideWhenBossAlive { SpawnContext = spawns });
    }

    static SceneObject Ammunition()
    {
        var view = new PlayerReloadIndicatorView();
        var pill = Ui.Box("Rounds").Sized(230, 64).Holding(
            Gauge(Theme.Yellow, 36).Wide(130).Anchored(Alignment.Left, x: 36).As(out view.ProgressBar),
            Ui.Icon("icons/bullets", 64).Anchored(Alignment.Left),
            Ui.Label(size: Theme.BodyText).Sized(80, 50).Aligned(Alignment.Left).Anchored(Alignment.Left, x: 172).As(out view.Text));
        // Only valid after the pill is built: until then view.ProgressBar is null.
        view.ProgressBarImage = view.ProgressBar.Fill;
        return Ui.Box("Ammunition").Sized(230, 64).Anchored(Alignment.TopLeft, x: 36, y: -148).Holding(pill.With(view))
            .With(new FeedbackPlayer(new SoundFeedback("sounds/reloaded"))).As(out FeedbackPlayer reloaded)
            .With(new PlayerReloadIndicatorController { View = view, ReloadFinishFeedback = reloaded });
    }

    /// <summary>
    /// The middle lies at -80 - 2.4 * 104 = -329.6, so about 146 stay free between this button and
    /// the pause button above.
    /// </summary>
    static SceneObject AutoShoot() => Ui.Box("AutoShoot").Sized(Tile).Pinned(Alignment.TopRight, -Middle, -Middle - 2.4f * Tile)
        .Holding(Ui.IconButton("icons/target", Theme.Slate, Tile).As(out Button button)
            .Holding(Ui.Icon("icons/check", 56).Pinned(Alignment.BottomRight, -12, 16).As(out var mark)))
        .With(new ToggleAutoShootButton { Button = button, OnMark = mark });
}
