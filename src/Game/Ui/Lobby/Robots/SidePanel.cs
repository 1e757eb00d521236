namespace Game;

/// <summary>A panel that slides aside and fades, leaving its handle to fetch it back.</summary>
public sealed class SidePanel : Script
{
    const float SlideSeconds = 0.3f;

    /// <summary>All but the handle.</summary>
    public UiGroup Body = null!;

    /// <summary>Is mirrored while the panel is away.</summary>
    public Transform Arrow = null!;

    /// <summary>Where it goes from its place at 0.</summary>
    public float HiddenX;

    Sequence? slide;

    public bool IsOpen { get; private set; } = true;

    public void Open()
    {
        if (!IsOpen) Toggle();
    }

    public void Toggle()
    {
        Body.TakesTouches = Body.Interactable = IsOpen = !IsOpen;
        Arrow.LocalScale = new(IsOpen ? 1 : -1, 1, 1);
        slide?.Kill();
        slide = Tweens.Sequence().BindTo(this)
            .Append(UiRect.TweenAnchoredX(IsOpen ? 0 : HiddenX, SlideSeconds).Eased(Ease.OutCubic))
            .Join(Body.TweenAlpha(IsOpen ? 1 : 0, SlideSeconds));
    }
}
