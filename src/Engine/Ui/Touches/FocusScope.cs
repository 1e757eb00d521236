namespace Engine;

/// <summary>Opens the controls below it to arrows and d-pad. Screens and popups carry one; a battle, where arrows steer, does not.</summary>
public sealed class FocusScope : Component
{
    /// <summary>Where the focus appears when it has not been here since the scope was shown; else at the top left.</summary>
    public Control? First;

    internal Control? Last { get; set; }

    protected override void OnDeactivated() => Last = null;
}
