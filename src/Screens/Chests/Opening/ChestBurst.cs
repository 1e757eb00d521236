namespace Screens;

/// <summary>
/// The chest of an opening. It stirs while it waits, shakes, flies open, and sinks to make room for its cards.
/// </summary>
public sealed class ChestBurst : Script
{
    /// <summary>Where the open chest appears, and where it comes to rest.</summary>
    const float ClosedY = -57, OpenY = -221;

    const float SinkSeconds = 0.18f, ShakeDegrees = -15, SwollenScale = 1.5f;

    public Image ClosedImage = null!, OpenImage = null!;

    /// <summary>Holds chest and light. It shrinks towards its own place, far below them.</summary>
    public Transform Stand = null!;

    public float SunkScale = 0.7f;

    /// <summary>Take the colour of the chest.</summary>
    public Image Rays = null!, Glow = null!;

    public IReadOnlyDictionary<ChestType, Colour> Colours = null!;

    /// <summary>Sparks that rise from the first press on.</summary>
    public ParticleEffect GlowlinesParticles = null!;

    public FeedbackPlayer ShakeFeedback = null!, OpenFeedback = null!;

    Tween? motion;

    public void ShowClosed(ChestType chest, ChestStructure pictures)
    {
        ClosedImage.Sprite = pictures.GetClosedChestSprite();
        OpenImage.Sprite = pictures.GetOpenChestSprite();
        Rays.Colour = Colours[chest].WithAlpha(Rays.Alpha);
        Glow.Colour = Colours[chest].WithAlpha(Glow.Alpha);
        GlowlinesParticles.Colour = Colours[chest];
        GlowlinesParticles.Object.Active = false;
        Stand.LocalScale = Vector3.One;
        ShowLid(isOpen: false);

        var body = Still();
        motion = Tweens.Sequence().BindTo(this).Wait(0.9f)
            .Append(body.TweenScale(new Vector3(1.06f, 0.94f, 1), 0.14f))
            .Append(body.TweenScale(1, 0.6f).Eased(Ease.OutElastic))
            .Looped();
    }

    public Tween Burst()
    {
        var body = Still();
        GlowlinesParticles.Object.Active = true;
        ShakeFeedback.Play();
        return motion = Tweens.Sequence().BindTo(this)
            .Append(body.TweenScale(SwollenScale, 0.18f).Eased(Ease.OutBack))
            .Join(body.TweenLocalEuler(new(0, 0, ShakeDegrees), 0.06f).BackAndForth(2))
            .Append(body.TweenLocalEuler(Vector3.Zero, 0.08f))
            .Append(body.TweenScale(1, 0.1f).Eased(Ease.InOutQuad))
            .Call(FlyOpen)
            .Append(OpenImage.UiRect.TweenAnchoredY(OpenY, SinkSeconds).Eased(Ease.InOutQuad))
            .Join(Stand.TweenScale(SunkScale, 2 * SinkSeconds).Eased(Ease.InOutQuad));
    }

    Transform Still()
    {
        motion?.Kill();
        ClosedImage.Transform.LocalScale = Vector3.One;
        ClosedImage.Transform.LocalEuler = Vector3.Zero;
        return ClosedImage.Transform;
    }

    void FlyOpen()
    {
        ShowLid(isOpen: true);
        OpenFeedback.Play();
    }

    void ShowLid(bool isOpen)
    {
        ClosedImage.Object.Active = !isOpen;
        OpenImage.Object.Active = isOpen;
        OpenImage.UiRect.AnchoredPosition = ClosedImage.UiRect.AnchoredPosition = new(0, ClosedY);
    }
}
