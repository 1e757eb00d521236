namespace Engine;

/// <summary>Something in the world that the renderer draws while it is running.</summary>
public abstract class Visual : Component
{
    static readonly List<Visual> running = [];

    /// <summary>Among translucent things a higher number is drawn later.</summary>
    public int SortingOrder;

    [Authored] string sortingLayer = SortingLayers.Default;
    int place;

    /// <summary>In no particular order.</summary>
    public static IReadOnlyList<Visual> All => running;

    public bool Visible { get => Enabled; set => Enabled = value; }

    /// <summary>"Default", or "UI", which comes after it whatever the order.</summary>
    public string SortingLayer { get => sortingLayer; set => sortingLayer = SortingLayers.Checked(value); }

    /// <summary>In the world.</summary>
    public abstract Bounds Bounds { get; }

    protected override void OnActivated()
    {
        place = running.Count;
        running.Add(this);
    }

    protected override void OnDeactivated()
    {
        (running[place] = running[^1]).place = place;
        running.RemoveAt(running.Count - 1);
    }
}
