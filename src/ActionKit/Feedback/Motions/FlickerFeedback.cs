namespace ActionKit;

/// <summary>The flash of a hit, for what is no hit.</summary>
public sealed class FlickerFeedback(SceneObject? model) : Feedback
{
    public SceneObject? Model = model;
    public float Seconds = 0.12f;

    /// <summary>1 is all white.</summary>
    public float Strength = 1;

    /// <summary>How often it lights up in that time.</summary>
    public int Flashes = 1;

    readonly Flicker flicker = new();

    public FlickerFeedback() : this(null) { }

    protected internal override float Length => Seconds;

    protected internal override void Begin(FeedbackPlayer player)
    {
        if (Model.IsLive()) flicker.Start(Model);
    }

    protected internal override void Show(float share)
    {
        if (HasEnded) flicker.Stop();
        else flicker.Show(share * Flashes % 1, Strength);
    }

    protected internal override void Stop(bool unfinished) => flicker.Stop();
}
