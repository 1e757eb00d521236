using ActionKit;

namespace Game;

/// <summary>Shoots up out of the ground after it is activated; a row of them ripples away from the robot.</summary>
public sealed class RiseFromGround : Script
{
    public const float SinkSeconds = 0.4f;

    const float FlatScale = 0.01f;

    /// <summary>The seconds it takes to rise.</summary>
    const float Seconds = 0.35f;

    /// <summary>Units a second.</summary>
    const float RippleSpeed = 24;

    /// <summary>Seconds for which it lies flat before it rises.</summary>
    public float Delay;

    /// <summary>Played as it breaks through.</summary>
    public FeedbackPlayer? Feedback;

    Tween? rising;

    /// <summary>Back into the ground, within <see cref="SinkSeconds"/>.</summary>
    public void Sink()
    {
        rising?.Kill();
        rising = Transform.TweenScaleY(FlatScale, SinkSeconds).Eased(Ease.InBack);
    }

    protected override void OnActivated()
    {
        float distance = LevelManager.Player is { } robot ? Vector3.Distance(robot.Transform.Position, Transform.Position) : 0;
        Transform.LocalScale = new(1, FlatScale, 1);
        rising = Tweens.Sequence().Wait(Delay + distance / RippleSpeed)
            .Call(() => Feedback?.Play())
            .Append(Transform.TweenScaleY(1, Seconds).Eased(Ease.OutBack));
    }

    protected override void OnDeactivated() => rising?.Kill();
}
