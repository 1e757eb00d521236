namespace ActionKit;

/// <summary>Makes the picture tremble.</summary>
public sealed class CameraShakeFeedback(float size) : Feedback
{
    /// <summary>From 0.1 for a heavy step to 1 for a boss's death.</summary>
    public float Size = size;

    public CameraShakeFeedback() : this(0.2f) { }

    protected internal override void Begin(FeedbackPlayer player) => CameraShake.Add(Size);
}
