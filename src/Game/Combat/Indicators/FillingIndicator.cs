namespace Game;

/// <summary>A warning that starts empty whenever it is enabled, fills at an even pace, and then stays full.</summary>
public abstract class FillingIndicator : UpdatedScript
{
    float timer;

    protected abstract float SecondsToFill { get; }

    /// <summary>From 0 to 1.</summary>
    protected float Progress { get; private set; }

    public abstract void UpdateVisual();

    public override void CustomUpdate(float deltaTime)
    {
        timer += deltaTime;
        Progress = timer < SecondsToFill ? timer / SecondsToFill : 1;
        UpdateVisual();
    }

    protected override void OnActivated()
    {
        Progress = timer = 0;
        UpdateVisual();
        base.OnActivated();
    }
}
