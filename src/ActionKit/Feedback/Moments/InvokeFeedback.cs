namespace ActionKit;

/// <summary>Runs code, which must reach everything through the player it is given.</summary>
public sealed class InvokeFeedback(Action<FeedbackPlayer> run) : Feedback
{
    readonly Callback<FeedbackPlayer> callback = new(run);

    protected internal override void Begin(FeedbackPlayer player) => callback.Run(player);
}
