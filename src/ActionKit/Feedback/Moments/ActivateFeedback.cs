namespace ActionKit;

/// <summary>Switches an object on or off; a play in reverse does the opposite.</summary>
public sealed class ActivateFeedback(SceneObject? target, bool active = true) : Feedback
{
    public SceneObject? Target = target;
    public bool Active = active;

    bool? original;

    public ActivateFeedback() : this(null) { }

    protected internal override void Begin(FeedbackPlayer player)
    {
        if (!Target.IsLive()) return;
        original ??= Target.Active;
        Target.Active = Active != player.IsReversed;
    }

    protected internal override void Reset()
    {
        if (original is { } active) Target.Live()?.Active = active;
        original = null;
    }
}
