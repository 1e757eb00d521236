namespace Game;

/// <summary>Lets a popup that stands in the scene take its turn in a chain.</summary>
public sealed class ExistingPopup : Component
{
    /// <summary>It counts as closed at <see cref="Hide"/>, and not when its object goes off.</summary>
    public bool ManualHide;

    public Signal OnHide { get; } = new();

    public void Hide()
    {
        if (ManualHide) OnHide.Raise();
    }

    protected override void OnDeactivated()
    {
        if (!ManualHide) OnHide.Raise();
    }
}
