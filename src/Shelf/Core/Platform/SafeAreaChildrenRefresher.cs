namespace Game;

/// <summary>Switches objects off and on after each fitting of the safe area, so that they arrange themselves for the new one.</summary>
public sealed class SafeAreaChildrenRefresher : Script
{
    public SafeAreaManager SafeArea = null!;
    public List<SceneObject> ObjectsToReload = [];

    protected override void OnActivated() => SafeArea.OnUpdated.Add(Reload);
    protected override void OnDeactivated() => SafeArea.OnUpdated.Remove(Reload);

    void Reload()
    {
        foreach (var target in ObjectsToReload)
        {
            target.Active = false;
            target.Active = true;
        }
    }
}
