namespace Screens;

/// <summary>Lies over the button of a feature, which stays off until the player's level opens it. A press on the cover tells the level.</summary>
public sealed class TutorialFeatureBlocker : Script
{
    public FeatureTutorialType Type;
    public Button? ButtonToDisableWhileBlocked;

    /// <summary>How the button was before it was covered.</summary>
    (bool IsEnabled, bool IsInteractable) cached = (true, true);

    public void OnLockedClick() => GUIManager.ShowRefusal(Texts.Format("ui.feature.locked", Type.GetRequiredLevel()));

    protected override void OnActivated()
    {
        if (ButtonToDisableWhileBlocked is { } button) cached = (button.Enabled, button.Interactable);
        Block();
        if (Type.IsOpen()) Object.Active = false;
    }

    protected override void OnDeactivated()
    {
        ButtonToDisableWhileBlocked?.Interactable = cached.IsInteractable;
        ButtonToDisableWhileBlocked?.Enabled = cached.IsEnabled;
    }

    // Others switch the button too: the bar of tabs does so on every visit.
    protected override void OnLateFrame(float dt) => Block();

    void Block()
    {
        ButtonToDisableWhileBlocked?.Enabled = false;
        ButtonToDisableWhileBlocked?.Interactable = false;
    }
}
