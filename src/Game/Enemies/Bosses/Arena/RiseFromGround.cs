using ActionKit;

namespace Game;

/// <summary>Shoots up out of the ground after it is activated; a row of them ripples away from the robot.</summary>
public sealed class RiseFromGround : Script
{
    const float FlatScale = 0.01f;

    /// <summary>Seconds for which it lies flat, and then takes to rise.</summary>
    public float Delay, Seconds = 0.35f;
    /// <summary>Units a second.</summary>
    public float RippleSpeed = 24;
    /// <summary>Played as it breaks through.</summary>
    public FeedbackPlayer? Feedback;

    Tween? rising;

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
