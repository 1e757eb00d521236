using ActionKit;

namespace Game;

/// <summary>A rock, a wall or a pool that is walked round. It sinks into the ground for good where a boss's arena needs the room.</summary>
public sealed class Obstacle : Script
{
    const float SinkSeconds = 0.6f;

    public Collider Body = null!;
    public Transform Model = null!;
    public FeedbackPlayer? SinkFeedback;

    public void Sink()
    {
        if (!Body.Enabled) return;
        Body.Enabled = false;
        SinkFeedback?.Play();
        Tweens.Sequence().Append(Model.TweenScale(Vector3.Zero, SinkSeconds).Eased(Ease.InBack)).Call(() => Model.Object.Active = false);
    }
}
