namespace ActionKit;

/// <summary>Gets the battle's displays and controls out of the way of a popup.</summary>
public sealed class HudManager : KitSingleton<HudManager>
{
    public List<SceneObject> Elements = [];

    /// <summary>Hidden elements take no touches but stay active, so they miss nothing that happens meanwhile.</summary>
    public void SetElementsVisible(bool visible)
    {
        foreach (var element in Elements.Where(element => element.IsLive()))
        {
            var group = element.GetOrAdd<UiGroup>();
            group.Alpha = visible ? 1 : 0;
            group.Interactable = group.TakesTouches = visible;
        }
    }
}
