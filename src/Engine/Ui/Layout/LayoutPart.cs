namespace Engine;

/// <summary>A component that has a say in layout: changing or switching it lays its rectangle out anew.</summary>
public abstract class LayoutPart : Component
{
    /// <summary>The layout at waking has seen it, so its activation asks for no second one that would undo what scripts placed.</summary>
    internal bool IsCounted { get; set; }

    protected override void OnActivated()
    {
        if (!IsCounted) Layout.Invalidate(UiRect);
    }

    protected override void OnDeactivated()
    {
        IsCounted = false;
        Layout.Invalidate(UiRect);
    }

    private protected void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        if (Object?.Transform is UiRect rect) Layout.Invalidate(rect);
    }
}
