namespace Content;

/// <summary>Arranges its widget anew whenever the window turns from tall to wide or back. <see cref="Shaping"/> sets it up.</summary>
public sealed class WindowShape : Script
{
    /// <summary>A window counts as wide from this ratio of width to height.</summary>
    public const float WideFrom = 1.15f;

    readonly List<Action<SceneObject, bool>> steps = [];
    bool wasWide = IsWide;

    public static bool IsWide => Screen.Width >= WideFrom * Screen.Height;

    public void Follow(Action<SceneObject, bool> arrange)
    {
        steps.Add(arrange);
        arrange(Object, wasWide = IsWide);
    }

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        if (IsWide == wasWide) return;

        // What an arrangement has switched off hears of the turn only from above, at the latest from its canvas.
        foreach (var shape in Object.AllInChildren<WindowShape>(inactiveToo: true)) shape.Arrange();
    }

    void Arrange()
    {
        wasWide = IsWide;
        foreach (var arrange in steps) arrange(Object, wasWide);
    }
}
