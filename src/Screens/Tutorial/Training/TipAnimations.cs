namespace Screens;

/// <summary>A hand that presses where it lies.</summary>
public sealed class PressAnimation(Transform target) : ITipAnimation
{
    /// <summary>The size from which it comes down.</summary>
    internal const float Lifted = 2;

    /// <summary>How long it draws back, and how long it comes down.</summary>
    internal const float LiftSeconds = 0.1f, PressSeconds = 1;

    /// <summary>Between two presses.</summary>
    const float RestSeconds = 0.3f;

    Sequence? sequence;
    Vector3? home;

    public void Play()
    {
        Stop();
        target.LocalPosition = home ??= target.LocalPosition;
        sequence = Tweens.Sequence()
            .Append(target.TweenScale(Lifted, LiftSeconds))
            .Append(target.TweenScale(1, PressSeconds))
            .Wait(RestSeconds)
            .OnCycle(() => target.LocalScale = new(Lifted))
            .Unscaled().Looped();
    }

    public void Stop() => sequence?.Complete();
}

/// <summary>A hand that takes a stick's knob and draws it upwards.</summary>
/// <param name="knob">A picture of the knob for the hand to take along.</param>
public sealed class JoystickTipDragAnimation(Image hand, Image knob) : ITipAnimation
{
    const float FadeSeconds = 0.1f, PartingSeconds = 0.5f;

    /// <summary>In the units of the canvas.</summary>
    const float DragDistance = 110;

    const float DragSeconds = 0.6f;

    /// <summary>Between two tries.</summary>
    const float RestSeconds = 1;

    Sequence? sequence;
    Vector3? home;

    public void Play()
    {
        Stop();
        var place = hand.Transform;
        place.LocalPosition = home ??= place.LocalPosition;
        sequence = Tweens.Sequence()
            .Append(knob.TweenAlpha(0, FadeSeconds))
            .Join(place.TweenScale(PressAnimation.Lifted, PressAnimation.LiftSeconds))
            .Append(hand.TweenAlpha(1, FadeSeconds))
            .Append(place.TweenScale(1, PressAnimation.PressSeconds))
            .Append(knob.TweenAlpha(1, FadeSeconds))
            .Append(place.TweenLocalPosition(home.Value + Vector3.Up * DragDistance, DragSeconds))
            .Append(hand.TweenAlpha(0, PartingSeconds))
            .Join(knob.TweenAlpha(0, PartingSeconds))
            .Wait(RestSeconds)
            .OnCycle(() => (place.LocalPosition, place.LocalScale) = (home.Value, new(PressAnimation.Lifted)))
            .Unscaled().Looped();
    }

    public void Stop() => sequence?.Complete();
}
