namespace Screens;

/// <summary>A star of a rank: empty or filled, blinking while it can be won, sparkling when it has been.</summary>
public sealed class StarUIElement : Script
{
    const float BlinkAlpha = 0.1f, BlinkSeconds = 0.5f;

    /// <summary>How far star and sparkle swell, and the seconds there and again back.</summary>
    const float StarSwell = 1.3f, SparkleSwell = 1.5f, SwellSeconds = 0.3f;

    public Image StarImage = null!;
    public SceneObject SparkleRoot = null!, SparkleStar = null!;
    public Sprite? EmptySprite, FilledSprite;

    Tween? blink;

    public bool IsActive { get; private set; }

    public void SetStarState(bool active)
    {
        IsActive = active;
        StarImage.Sprite = active ? FilledSprite : EmptySprite;
        StarImage.Object.Active = true;
    }

    public void PingEffect()
    {
        blink?.Kill();
        var colour = StarImage.Colour;
        blink = StarImage.TweenAlpha(BlinkAlpha, BlinkSeconds).BackAndForth().OnKill(() => StarImage.Colour = colour);
    }

    public void StopBlinking()
    {
        blink?.Kill();
        StarImage.Colour = Colour.White;
    }

    /// <summary>An empty star calls back at once.</summary>
    public void PlayStarEffect([Dormant] Action? onComplete = null)
    {
        if (!IsActive)
        {
            onComplete?.Invoke();
            return;
        }
        StopBlinking();
        var (star, sparkle) = (StarImage.Transform, SparkleRoot.Transform);
        Tweens.KillOf(star);
        SparkleRoot.Active = SparkleStar.Active = true;
        Tweens.Sequence().BindTo(this)
            .Append(star.TweenScale(StarSwell, SwellSeconds).Eased(Ease.OutBack)).Join(sparkle.TweenScale(SparkleSwell, SwellSeconds))
            .Append(star.TweenScale(1, SwellSeconds).Eased(Ease.InOutQuad)).Join(sparkle.TweenScale(0, SwellSeconds))
            .OnComplete(() =>
            {
                SparkleRoot.Active = SparkleStar.Active = false;
                onComplete?.Invoke();
            });
    }
}
