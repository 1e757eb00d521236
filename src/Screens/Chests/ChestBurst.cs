/*
 * Builds and animates a chest as a pair of pictures, closed and open, with light and sparks. Build
 * makes the tree once and hands the script its images, effects and feedback players. ShowClosed
 * then dresses it for a chest type and starts a looping stir; Burst replaces that loop with the
 * shake, the switch to the open picture and the sinking. Both keep their tween in motion and call
 * Still before starting it, so that the earlier sequence stops before the next one moves the same
 * picture. Apart from them, OnFrame fades the open picture according to IsCovered.
 */
namespace Screens;

/// <summary>
/// The chest of an opening. It stirs while it waits, shakes, flies open, and sinks to make room for its cards.
/// </summary>
public sealed class ChestBurst : Script
{
    const float ChestSize = 820;

    /// <summary>How far below the middle of the window lies the point that the chest shrinks towards.</summary>
    const float StandDepth = 900;

    /// <summary>Where the open chest appears.</summary>
    const float ClosedY = -57;

    /// <summary>Where the open chest comes to rest.</summary>
    const float OpenY = -221;

    /// <summary>
    /// SinkSeconds times the drop of the open picture; the stand shrinks for twice as long, 0.36 s.
    /// FadeSeconds is the time for a whole fade between 0 and 1.
    /// </summary>
    const float FadeSeconds = 0.4f, SinkSeconds = 0.18f, SunkScale = 0.7f, ShakeDegrees = -15, SwollenScale = 1.5f;

    Image closedImage = null!, openImage = null!;

    /// <summary>Holds chest and light. It shrinks towards its own place, far below them.</summary>
    Transform stand = null!;

    /// <summary>Take the colour of the chest.</summary>
    Image rays = null!, glow = null!;

    /// <summary>Sparks that rise from the first press on.</summary>
    ParticleEffect glowlines = null!;

    FeedbackPlayer shaking = null!, opening = null!;
    Tween? motion;

    /// <summary>By so many cards that it fades from behind them.</summary>
    public bool IsCovered { get; set; }

    /// <summary>Where the cards come from.</summary>
    public Transform Mouth { get; private set; } = null!;

    /// <param name="flash">Covers the window as the lid flies open.</param>
    public static SceneObject Build(UiGroup flash)
    {
        var burst = new ChestBurst();
        var mouth = Ui.Box("Mouth");
        var confetti = Confetti();
        var chest = Ui.Box("Chest").Pinned(Alignment.Centre, y: StandDepth).Holding(
            TurningRays.Build(Theme.Gold).Sized(1700).Pinned(Alignment.Centre, y: -100).As(out burst.rays),
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.7f)).Sized(1300).Pinned(Alignment.Centre, y: -100).As(out burst.glow),
            Ui.Box("Glowlines").Pinned(Alignment.Centre, y: -200).With(Glowlines()).As(out burst.glowlines),
            Ui.Icon(size: ChestSize).As(out burst.closedImage),
            Ui.Icon(size: ChestSize).As(out burst.openImage).Holding(mouth),
            confetti);
        // The two offsets cancel out: the chest sits 900 above the stand, and the stand 900 below
        // the middle, so the chest is centred, or 130 higher in a window that is not wide. At
        // SunkScale the chest is only 0.7 × 900 = 630 above the stand, so shrinking also lowers it
        // by 270.
        var stand = Ui.Box("Stand").Holding(chest).ByShape((it, wide) => it.Pinned(Alignment.Centre, y: -StandDepth + (wide ? 0 : 130)));
        (burst.stand, burst.Mouth) = (stand.Transform, mouth.Transform);
        burst.shaking = stand.Add(new FeedbackPlayer(new SoundFeedback("sounds/chest-rattle")));
        burst.opening = stand.Add(new FeedbackPlayer(
            new SoundFeedback("sounds/chest-lid"),
            new SoundFeedback("sounds/chest"),
            new ParticlesFeedback(confetti.Require<ParticleEffect>()),
            new AlphaFeedback { Target = flash, From = 0.7f, To = 0, Seconds = 0.25f }));
        return stand.With(burst);
    }

    public void ShowClosed(ChestType chest, ChestStructure pictures)
    {
        IsCovered = false;
        pictures.ClosedChestSprite.SetLoadedSprite(closedImage, LifeToken);
        pictures.OpenChestSprite.SetLoadedSprite(openImage, LifeToken);
        // Only the hue changes. The present alpha is put back, so the glow keeps the 0.7 it got in
        // Build.
        rays.Colour = chest.GetLight().WithAlpha(rays.Alpha);
        glow.Colour = chest.GetLight().WithAlpha(glow.Alpha);
        glowlines.Colour = chest.GetLight();
        // The effect plays when activated, so it has to be off here for Burst to start it.
        glowlines.Object.Active = false;
        // Undoes the shrinking at the end of Burst, which Still leaves alone.
        stand.LocalScale = Vector3.One;
        ShowLid(isOpen: false);

        var body = Still();
        motion = Tweens.Sequence().BindTo(this).Wait(0.9f)
            .Append(body.TweenScale(new Vector3(1.06f, 0.94f, 1), 0.14f))
            .Append(body.TweenScale(1, 0.6f).Eased(Ease.OutElastic))
            .Looped();
    }

    /// <summary>
    /// Expects ShowClosed to have run, since the shake moves the closed picture. The tween is
    /// returned for the caller to follow, and kept so that the next Still can kill it.
    /// </summary>
    public Tween Burst()
    {
        var body = Still();
        glowlines.Object.Active = true;
        shaking.Play();
        // Up to FlyOpen the closed picture moves, and it ends upright at scale 1. After the switch
        // the open picture goes from -57 to -221, which is 164 down, while the stand shrinks
        // around it.
        return motion = Tweens.Sequence().BindTo(this)
            .Append(body.TweenScale(SwollenScale, 0.18f).Eased(Ease.OutBack))
            .Join(body.TweenLocalEuler(new(0, 0, ShakeDegrees), 0.06f).BackAndForth(2))
            .Append(body.TweenLocalEuler(Vector3.Zero, 0.08f))
            .Append(body.TweenScale(1, 0.1f).Eased(Ease.InOutQuad))
            .Call(FlyOpen)
            .Append(openImage.UiRect.TweenAnchoredY(OpenY, SinkSeconds).Eased(Ease.InOutQuad))
            .Join(stand.TweenScale(SunkScale, 2 * SinkSeconds).Eased(Ease.InOutQuad));
    }

    /// <summary>
    /// A frame of 0.02 s moves alpha by 0.02 / 0.4 = 0.05, so a whole fade takes 20 such frames. It
    /// can turn back midway when IsCovered changes.
    /// </summary>
    protected override void OnFrame(float dt) =>
        openImage.Alpha = Maths.MoveTowards(openImage.Alpha, IsCovered ? 0 : 1, dt / FadeSeconds);

    /// <summary>
    /// A killed tween may leave the picture swollen or tilted, so scale and angle are reset before
    /// the next motion starts from them.
    /// </summary>
    Transform Still()
    {
        motion?.Kill();
        closedImage.Transform.LocalScale = Vector3.One;
        closedImage.Transform.LocalEuler = Vector3.Zero;
        return closedImage.Transform;
    }

    void FlyOpen()
    {
        ShowLid(isOpen: true);
        opening.Play();
    }

    /// <summary>
    /// Shows one picture and hides the other. Both return to ClosedY, because the last Burst left
    /// the open one lower.
    /// </summary>
    void ShowLid(bool isOpen)
    {
        closedImage.Object.Active = !isOpen;
        openImage.Object.Active = isOpen;
        openImage.UiRect.AnchoredPosition = closedImage.UiRect.AnchoredPosition = new(0, ClosedY);
    }

    static ParticleEffect Glowlines() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Cone, ConeAngle = 30, Radius = 240, PlaysWhenActivated = true, Loops = true,
        Rate = 16, Life = new(0.6f, 1.1f), StartSize = new(8, 16), StartSpeed = new(400, 800), Stretch = 0.08f,
    };

    /// <summary>
    /// One gold ring, with three bursts of 22 chunks beneath it, one for each colour: 66 chunks in
    /// all.
    /// </summary>
    static SceneObject Confetti() => Ui.Box("Confetti")
        .With(new ParticleEffect
        {
            Look = ParticleLook.Ring, BurstCount = 1, Duration = 0.05f, Life = 0.45f, StartSize = 1700, Colour = Theme.Gold,
            SizeOverLife = Curve.Smooth([(0, 0.25f), (0.4f, 0.8f), (1, 1)]),
        })
        .Holding(new[] { Theme.Gold, Theme.Sky, Theme.Purple.Top }.Select(colour => Ui.Box().With(new ParticleEffect
        {
            Look = ParticleLook.Chunk, Shape = EmitterShape.Cone, ConeAngle = 60, Radius = 200, BurstCount = 22, Duration = 0.05f,
            Life = new(0.9f, 1.5f), StartSize = new(22, 42), StartSpeed = new(900, 2400), Spin = new(200, 600),
            Gravity = 2200, Drag = 1.6f, Colour = colour, SizeOverLife = Curve.Linear((0.7f, 1), (1, 0)),
        })));
}
