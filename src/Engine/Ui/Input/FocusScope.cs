namespace Engine;

/// <summary>Opens the controls below it to arrows and d-pad: for screens and popups, not for a battle, where arrows steer.</summary>
public sealed class FocusScope : Component
{
    /// <summary>Where the focus appears when it has not been here since the scope was shown; else at the top left.</summary>
    public Control? First;

    /// <summary><see cref="First"/> is no likelier than the others, so Enter does not press it before the focus has been seen.</summary>
    public bool IsOpenChoice;

    internal Control? Last { get; set; }

    protected override void OnDeactivated() => Last = null;
}
