namespace Screens;

/// <summary>Says why a reward is locked: it rises from the middle of its parent, and shrinks away.</summary>
sealed class RisingHint : Component
{
    const float Height = 200, RiseSeconds = 1, ShrinkSeconds = 0.2f;

    Tween? flight;

    public void Rise()
    {
        flight?.Kill();
        UiRect.LocalScale = Vector3.One;
        UiRect.AnchoredPosition = Vector2.Zero;
        Object.Active = true;
        flight = Tweens.Sequence().BindTo(this)
            .Append(UiRect.TweenAnchoredY(Height, RiseSeconds).Eased(Ease.OutCubic))
            .Append(UiRect.TweenScale(0, ShrinkSeconds).Eased(Ease.OutCubic))
            .Call(() => Object.Active = false);
    }
}
