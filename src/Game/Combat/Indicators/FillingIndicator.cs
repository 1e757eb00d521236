namespace Game;

/// <summary>A warning that starts empty whenever it is enabled, fills at an even pace, and then stays full.</summary>
public abstract class FillingIndicator : UpdatedScript
{
    GroundMark[]? marks;
    float timer;

    protected abstract float SecondsToFill { get; }

    /// <summary>From 0 to 1.</summary>
    protected float Progress { get; private set; }

    public abstract void UpdateVisual();

    public override void CustomUpdate(float deltaTime)
    {
        timer += deltaTime;
        Show(timer < SecondsToFill ? timer / SecondsToFill : 1);
    }

    protected override void OnActivated()
    {
        timer = 0;
        Show(0);
        base.OnActivated();
    }

    void Show(float progress)
    {
        Progress = progress;
        foreach (var mark in marks ??= [.. Object.AllInChildren<GroundMark>(inactiveToo: true)]) mark.Ripeness = progress;
        UpdateVisual();
    }
}
