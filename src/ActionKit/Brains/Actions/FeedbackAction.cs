namespace ActionKit;

/// <summary>Plays a feedback on entry.</summary>
public sealed class FeedbackAction : BrainAction
{
    public FeedbackPlayer? Feedback;

    public override void OnEnterState() => Feedback?.Play();
}
