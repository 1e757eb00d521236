namespace Game;

/// <summary>One tab of the <see cref="BottomBar"/>. The active one stands raised, and alone.</summary>
public sealed class BottomBarButton : Component
{
    /// <summary>Goes when the tab is chosen.</summary>
    public SceneObject? RedIndicatorObject;

    public void ActivateButton()
    {
        Require<TabLook>().Choose();
        RedIndicatorObject?.Active = false;
    }
}
