namespace Screens;

/// <summary>
/// Says that the robot fell, and what felled it. Until the page of its death opens, the field lies in the shade, but for a ring round
/// whoever struck; his name and picture stand above the field, and later on that page.
/// </summary>
sealed class LastBlow : Script, IBusListener<LevelEvent>
{
    const float RingRadius = 96, PictureSize = 132;

    static readonly string[] titleTerms =
        ["pauseSplash.title.01", "pauseSpalsh.title.02", "pauseSlash.title.03", "YOU ARE DEAD", "Move to survive"];

    /// <summary>The page of the robot's death says the same.</summary>
    public TranslatedText Title = null!;

    /// <summary>Whose hit the robot took last; none for one that nobody dealt.</summary>
    EnemyTierType? striker;

    SceneObject? strikerBody;
    SceneObject shade = null!, ring = null!, banner = null!, line = null!;
    float bannerHeight;
    Label name = null!;
    Image picture = null!;

    static EnemyCollectionManager Enemies => ServiceLocator.GetManager<EnemyCollectionManager>();

    public static void Add()
    {
        var blow = new LastBlow();
        Ui.Canvas("LastBlow", BattleHud.BannerOrder + 1, navigable: false).Widescreen().Holding(
            Ui.Box("Shade").Stretched().Backed(Sprite.White).Tinted(Colour.Black.WithAlpha(0.4f)).Inactive().As(out blow.shade),
            Ui.Image(Plates.Outline(RingRadius / 2)).Tinted(Theme.Bad).Named("Striker").Sized(RingRadius).Scaled(2).Inactive()
                .With(new Beckon { FirstBeat = 0.2f, SecondBeat = 0.1f }).As(out blow.ring),
            Ui.Column(Theme.Margin,
                    ResultScreen.Ribbon(Theme.Red, Ui.Text(titleTerms[0], ResultScreen.RibbonText).As(out blow.Title)).Wide(960),
                    // The longest names would else reach beyond the sides of a tall window.
                    Line(PictureSize, out blow.picture, out blow.name).As(out blow.line)
                        .ByShape((it, wide) => it.Scaled(wide ? 1 : 0.72f)))
                .Inactive().As(out blow.banner).With(new Arrival { FromScale = 1.6f, Seconds = 0.3f })
                .ByShape((it, wide) => it.Pinned(Alignment.Top, y: blow.bannerHeight = wide ? -230 : -420))).With(blow);
    }

    /// <summary>A picture and what is said of it.</summary>
    public static SceneObject Line(float size, out Image picture, out Label text) => Ui.Row(gap: Theme.Gap,
            Ui.Icon(size: size).As(out picture), Ui.Label(size: size * 0.44f).As(out text))
        .High(size).Padded(new Padding(Theme.Gap, Theme.Margin, 0, 0)).Backed(Plates.Well(size / 2));

    /// <summary>False if nobody dealt the last blow.</summary>
    public bool TryShow(Image picture, Label text)
    {
        if (striker is not { } enemy || !Enemies.TryGetConfigProvider(enemy.EnemyType, out var kind)) return false;
        ResultScreen.PortraitIn(CurrentRun.Record.LocationId, kind.GetEnemySprite(enemy.TierType)).SetLoadedSprite(picture, LifeToken);
        text.Text = Texts.Format("hud.lastBlow", kind.GetEnemyName(enemy.TierType));
        return true;
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.PlayerInitialized && LevelManager.Player?.Health is { } health) Listen(health.Hit, Remember);
        else if (e.Kind == LevelEventKind.PlayerDeath) Show();
        else if (e.Kind is LevelEventKind.RespawnStarted or LevelEventKind.LevelEnd) Hide();
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnLateFrame(float dt)
    {
        // The page of the robot's death has opened, or another.
        if (shade.Active && Clock.Scale == 0) Hide();
        if (!ring.Active) return;
        if (strikerBody.Live() is { ActiveInScene: true } body && Camera.Main is { } camera && UiRect.Canvas is { } canvas)
            ring.Transform.Position = new(camera.WorldToCanvas(body.Transform.Position + Vector3.Up, canvas), 0);
        else ring.Active = false;
    }

    void Remember(DamageTakenEvent hit)
    {
        // In an arena the boss answers for what bears no name: his parts, what he has set down, and what lies on the ground.
        var dealer = hit.Instigator.Live();
        var marker = dealer?.InParents<EnemyTypeMarker>() ?? Objects.First<BossType>()?.Get<EnemyTypeMarker>();
        striker = marker is null ? null : new(marker.Tier, marker.Type);
        strikerBody = (dealer?.InParents<Character>() ?? marker as Component)?.Object;
    }

    void Show()
    {
        // An alert would still send a fallen robot into the next wave. The page of its death brings them back.
        HudManager.Instance?.SetElementsVisible(false);
        shade.Active = banner.Active = true;
        Title.Term = Rand.Pick(titleTerms);
        ring.Active = strikerBody is not null;
        line.Active = TryShow(picture, name);
        float low = -(UiRect.Canvas?.Size.Y ?? 0) - bannerHeight;
        banner.UiRect.AnchoredPosition = new(0, IsUpperPartFree() ? bannerHeight : low);
    }

    /// <summary>The banner must hide neither of the two, and lies below them if both are high up.</summary>
    bool IsUpperPartFree()
    {
        const float Third = 1f / 3;
        if (Camera.Main is not { } camera || LevelManager.Player is not { } robot) return true;
        float fallen = HeightOf(robot.Object), striking = strikerBody.Live() is { ActiveInScene: true } body ? HeightOf(body) : fallen;
        return MathF.Max(fallen, striking) < 1 - Third || MathF.Min(fallen, striking) < Third;

        float HeightOf(SceneObject body) => camera.WorldToViewport(body.Transform.Position).Y;
    }

    void Hide() => shade.Active = ring.Active = banner.Active = false;
}
