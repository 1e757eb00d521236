namespace Screens;

/// <summary>The upper edge of a battle: level and experience, the wave and its time, and the way to pause.</summary>
static class TopBar
{
    /// <summary>The side of the level's badge and of the pause button; and how far below the top their middle lies.</summary>
    const float Tile = 96, Middle = 66;

    /// <summary>How far below the top the middle of the second line lies in a tall window: the wave, or a boss's health.</summary>
    public const float SecondLine = 132;

    /// <summary>A wide window has no height to spare: experience is a strip on its edge, and all else shares this one line.</summary>
    public const float OnlyLine = 92;

    /// <summary>Where that line goes on after the level's badge; its middle belongs to the banners.</summary>
    public const float BesideLevel = Middle + Tile / 2 + Theme.Gap;

    const float PillHeight = 68;

    /// <summary>Seconds that must be left of a battle for the wave's timer to come back after a boss.</summary>
    const float WorthTiming = 3;

    /// <param name="progress">Shows how the battle stands.</param>
    public static SceneObject Build(SceneObject progress) =>
        Ui.Box("TopBar").Stretched().Holding(Experience(), progress, AutoShoot());

    public static SceneObject PauseButton() => Ui.IconButton("icons/pause", Theme.Slate, Tile)
        .ByShape((it, wide) => it.Pinned(Alignment.TopRight, -Middle, -(wide ? OnlyLine : Middle))).With(ButtonKeys.Pause())
        .Wire(self => self.Require<Button>().Clicked.AddFixed(() => GameManager.Instance?.RequestPause()));

    /// <summary>Beside the way to pause, or under it in a tall window.</summary>
    public static SceneObject PaceButton(GameplayStatesManager states)
    {
        var pace = new GameSpeedupButton { GameplayStatesManager = states };
        var button = Ui.Button(Theme.Slate, Tile * 0.28f, Ui.Label("x1", Theme.BodyText).Stretched(4, 4, 0, 4).As(out pace.MultiplierText))
            .Named("Pace").Sized(Tile, Tile + Theme.Lift).ByShape((it, wide) => it.Pinned(
                Alignment.TopRight, -Middle - (wide ? Tile + Theme.Gap / 2 : 0), wide ? -OnlyLine : -Middle - Tile - Theme.Gap));
        pace.Look = button.Add(new TwoStateSpriteImage
        {
            Image = button.Find("Face")!.Require<Image>(),
            ActiveSprite = Plates.Face(Theme.Yellow, Tile * 0.28f),
            InactiveSprite = Plates.Face(Theme.Slate, Tile * 0.28f),
        });
        return button.With(new ButtonKeys { Keys = [Key.F, Key.PadBack] }).With(pace).Calls<GameSpeedupButton>(it => it.OnClick());
    }

    static SceneObject Experience()
    {
        const float Height = 36;
        var xp = new LeveledXPBar();
        var gauge = Ui.Gauge(Theme.Blue, Height).ByShape(
            tall => tall.Across(Alignment.Top, Height, y: Height / 2 - Middle, margin: Middle + Tile / 2 + Theme.Lift),
            wide => wide.Across(Alignment.Top, Height, y: 0, margin: -Height / 2));
        var badge = Ui.Tile(Theme.Yellow, Tile, Ui.Label("1", Theme.TitleText - 8).Sized(Tile - 16, Tile).As(out xp.LevelText))
            .ByShape((it, wide) => it.Pinned(Alignment.TopLeft, Middle, -(wide ? OnlyLine : Middle)));
        xp.Badge = badge.Transform;
        return Ui.Box("Experience").Stretched().Holding(gauge.As(out xp.ProgressBar), badge).With(xp);
    }

    public static SceneObject WaveTimer(EnemySpawnContext spawns)
    {
        var timer = new LevelTimerController { SpawnContext = spawns };
        return Pill(Theme.Margin, Theme.Gap, [Ui.Label().As(out timer.WaveText), .. Countdown(timer)]).Named("WaveTimer")
            .ByShape(
                tall => tall.Pinned(Alignment.Top, y: -SecondLine),
                wide => wide.Anchored(Alignment.TopLeft, x: BesideLevel, y: PillHeight / 2 - OnlyLine))
            .With(timer).With(new HideWhenBossAlive { SpawnContext = spawns, LeastTimeLeft = WorthTiming });
    }

    /// <summary>A row on a dark plate, through which the player can aim.</summary>
    /// <param name="left">From its end to the first thing in it.</param>
    public static SceneObject Pill(float left, float right, params SceneObject[] content) => Ui.Row(content)
        .High(PillHeight).Padded(new Padding(left, right, 0, 2))
        .With(new Image { Sprite = Plates.Rounded(PillHeight / 2), Colour = Theme.Ink.WithAlpha(0.55f), TakesTouches = false });

    /// <summary>The time that is left, and the enemies who hold up what comes then.</summary>
    public static SceneObject[] Countdown(LevelTimerController timer)
    {
        const float Width = 176;
        return
        [
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Wide(Width).As(out timer.TimerText).As(out timer.TimerTextRoot),
            Ui.Amount("icons/skull", size: Theme.LabelText).Wide(Width).With(new Arrival { FromScale = 1.8f })
                .Having(out timer.EnemyCountText).As(out timer.EnemyCountRoot).Inactive(),
        ];
    }

    static SceneObject AutoShoot() => Ui.Box("AutoShoot").Sized(Tile).Pinned(Alignment.TopRight, -Middle, -Middle - 2.6f * Tile)
        .Holding(Ui.IconButton("icons/target", Theme.Slate, Tile).As(out Button button)
            .Holding(Ui.Icon("icons/check", 56).Pinned(Alignment.BottomRight, -12, 16).As(out var mark)))
        .With(new ToggleAutoShootButton { Button = button, OnMark = mark });
}
