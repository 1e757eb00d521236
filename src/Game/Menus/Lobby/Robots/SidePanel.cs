namespace Game;

/// <summary>A panel that slides aside and fades, leaving its tab to fetch it back.</summary>
public sealed class SidePanel : Script
{
    const float SlideSeconds = 0.3f;

    public UiGroup Body = null!;

    /// <summary>On while the panel is open.</summary>
    public TwoStateActiveElement Tab = null!;

    /// <summary>Where it goes from its place at 0.</summary>
    public float HiddenX;

    Sequence? slide;

    public bool IsOpen { get; private set; } = true;

    public void SetOpen(bool open, bool atOnce = false)
    {
        Body.TakesTouches = Body.Interactable = IsOpen = open;
        Tab.SetActive(open);
        slide?.Kill();
        slide = Tweens.Sequence().BindTo(this)
            .Append(UiRect.TweenAnchoredX(open ? 0 : HiddenX, SlideSeconds).Eased(Ease.OutCubic))
            .Join(Body.TweenAlpha(open ? 1 : 0, SlideSeconds));
        if (atOnce) slide.Complete();
    }
}
