namespace Engine;

/// <summary>Opens the controls below it to arrows and d-pad: for screens and popups, not for a battle, where arrows steer.</summary>
public sealed class FocusScope : Component
{
    /// <summary>Where the focus appears when it has not been here since the scope was shown; else at the top left.</summary>
    public Control? First;

    /// <summary>Leaves the page. It is the main button only where there is no other.</summary>
    public Control? Exit;

    /// <summary>No button is likelier than the others, so Enter presses none before the focus has been seen.</summary>
    public bool IsOpenChoice;

    internal Control? Last { get; set; }

    protected override void OnDeactivated() => Last = null;
}
