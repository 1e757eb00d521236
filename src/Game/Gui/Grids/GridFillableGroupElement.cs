namespace Game;

/// <summary>The base of a grid's cells.</summary>
public class GridFillableGroupElement : Script
{
    /// <summary>Over the picture of what the player does not have yet: dark, but it can be guessed what there is to win.</summary>
    protected static readonly Colour Shadow = Colour.Hex(0x363C66);

    public bool CanClick = true;

    /// <summary>Covers the cell.</summary>
    public Button BackgroundButton = null!;

    public Signal<GridFillableGroupElement> OnClicked { get; } = new();

    /// <summary>Selects it from code, whatever <see cref="CanClick"/> says.</summary>
    public void RaiseOnClickedEvent() => OnClicked.Raise(this);

    protected override void OnCreated() => BackgroundButton.Clicked.Add(OnTap);

    protected override void OnDestroyed() => BackgroundButton.Clicked.Remove(OnTap);

    void OnTap()
    {
        if (CanClick) RaiseOnClickedEvent();
    }
}
