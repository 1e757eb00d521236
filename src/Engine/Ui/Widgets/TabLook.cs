namespace Engine;

/// <summary>Shows one of two looks: that of the chosen tab, or that of all the others.</summary>
public sealed class TabLook : Component
{
    public SceneObject? Chosen, Resting;

    public bool IsChosen
    {
        get => Chosen?.Active ?? false;
        set
        {
            Chosen?.Active = value;
            Resting?.Active = !value;
        }
    }

    /// <summary>Makes it the only chosen one among its siblings.</summary>
    public void Choose()
    {
        foreach (var sibling in Object.Parent?.Children ?? [Object]) sibling.Get<TabLook>()?.IsChosen = sibling == Object;
    }
}
