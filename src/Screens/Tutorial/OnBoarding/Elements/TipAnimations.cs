namespace Screens;

/// <summary>A hand that presses where it lies.</summary>
public sealed class PressAnimation : ITipAnimation
{
    /// <summary>The size from which it comes down, and the seconds of drawing back and of coming down.</summary>
    internal const float Lifted = 2, LiftSeconds = 0.1f, PressSeconds = 1;

    public Transform Target = null!;

    /// <summary>Seconds between two presses.</summary>
    public float CooldownDuration = 1;

    Sequence? sequence;
    Vector3? home;

    public void Play()
    {
        Stop();
        Target.LocalPosition = home ??= Target.LocalPosition;
        sequence = Tweens.Sequence()
            .Append(Target.TweenScale(Lifted, LiftSeconds))
            .Append(Target.TweenScale(1, PressSeconds))
            .Wait(CooldownDuration)
            .OnCycle(() => Target.LocalScale = new(Lifted))
            .Unscaled().Looped();
    }

    public void Stop() => sequence?.Complete();
}

/// <summary>A hand that takes a stick's knob and draws it upwards.</summary>
public sealed class JoystickTipDragAnimation : ITipAnimation
{
    const float FadeSeconds = 0.1f, PartingSeconds = 0.5f;

    /// <summary>The hand, and a picture of the knob for it to take along.</summary>
    public Image Target = null!, VisualKnob = null!;

    /// <summary>In the units of the canvas, and the seconds for it.</summary>
    public float DragDistance = 100, DragDuration = 0.6f;

    /// <summary>Seconds between two tries.</summary>
    public float CooldownDuration = 1;

    Sequence? sequence;
    Vector3? home;

    public void Play()
    {
        Stop();
        var hand = Target.Transform;
        hand.LocalPosition = home ??= hand.LocalPosition;
        sequence = Tweens.Sequence()
            .Append(VisualKnob.TweenAlpha(0, FadeSeconds))
            .Join(hand.TweenScale(PressAnimation.Lifted, PressAnimation.LiftSeconds))
            .Append(Target.TweenAlpha(1, FadeSeconds))
            .Append(hand.TweenScale(1, PressAnimation.PressSeconds))
            .Append(VisualKnob.TweenAlpha(1, FadeSeconds))
            .Append(hand.TweenLocalPosition(home.Value + Vector3.Up * DragDistance, DragDuration))
            .Append(Target.TweenAlpha(0, PartingSeconds))
            .Join(VisualKnob.TweenAlpha(0, PartingSeconds))
            .Wait(CooldownDuration)
            .OnCycle(() => (hand.LocalPosition, hand.LocalScale) = (home.Value, new(PressAnimation.Lifted)))
            .Unscaled().Looped();
    }

    public void Stop() => sequence?.Complete();
}
