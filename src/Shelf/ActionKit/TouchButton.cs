namespace ActionKit;

/// <summary>A button of the battle, which game code can put out of use for a while.</summary>
public sealed class TouchButton : Button
{
    /// <summary>It does nothing, but still swallows the touch.</summary>
    [field: Authored]
    public bool IsDisabled { get; private set; }

    public void Enable() => IsDisabled = false;

    public void Disable()
    {
        IsDisabled = true;
        OnUp(new(Input.Pointer));
    }

    public override void OnDown(PointerEvent pointer)
    {
        if (!IsDisabled) base.OnDown(pointer);
    }

    public override void OnClick(PointerEvent pointer)
    {
        if (!IsDisabled) base.OnClick(pointer);
    }
}
