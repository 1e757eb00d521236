namespace Screens;

/// <summary>
/// Lies over the button of a feature, which stays off until the player's level opens it. A press on the cover tells the level.
/// </summary>
public sealed class TutorialFeatureBlocker(FeatureTutorialType type, Button button) : Script
{
    /// <summary>How the button was before it was covered.</summary>
    (bool IsEnabled, bool IsInteractable) cached = (true, true);

    public void OnLockedClick() => GUIManager.ShowRefusal(Texts.Format("ui.feature.locked", type.GetRequiredLevel()));

    protected override void OnActivated()
    {
        cached = (button.Enabled, button.Interactable);
        Block();
        if (type.IsOpen()) Object.Active = false;
    }

    protected override void OnDeactivated()
    {
        button.Interactable = cached.IsInteractable;
        button.Enabled = cached.IsEnabled;
    }

    // Others switch the button too: the bar of tabs does so on every visit.
    protected override void OnLateFrame(float dt) => Block();

    void Block()
    {
        button.Enabled = false;
        button.Interactable = false;
    }
}
