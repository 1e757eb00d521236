using ActionKit;

namespace Game;

/// <summary>Plays a feedback once in the life of its object.</summary>
public sealed class OnStartFeedbackInvoker : Script
{
    public FeedbackPlayer? Feedback;

    protected override void OnStarted() => Feedback.Live()?.Play();
}
