using ActionKit;

namespace Game;

/// <summary>Shrinks or swells a part while its object fades.</summary>
public sealed class ScaleLifeTimeModifier : ILifeTimeModifier
{
    public required Transform ScaleTarget;
    public Vector3 DefaultScale = Vector3.One, EndScale = Vector3.One;

    /// <summary>Seconds; less than the fading takes.</summary>
    public float Delay;

    public float GetDelay() => Delay;

    public void Reset() => ScaleTarget.LocalScale = DefaultScale;

    public void Update(float progress) => ScaleTarget.LocalScale = Vector3.Lerp(DefaultScale, EndScale, Maths.Clamp01(progress));
}

/// <summary>Thins or widens a trail while its object fades.</summary>
public sealed class TrailScalerModifier : ILifeTimeModifier
{
    public required Trail Trail;
    public float StartWidthMultiplier = 1, EndWidthMultiplier = 1;

    /// <summary>Seconds; less than the fading takes.</summary>
    public float Delay;

    public float GetDelay() => Delay;

    public void Reset()
    {
        Trail.Clear();
        Trail.WidthFactor = StartWidthMultiplier;
    }

    public void Update(float progress) =>
        Trail.WidthFactor = Maths.Lerp(StartWidthMultiplier, EndWidthMultiplier, Maths.Clamp01(progress));
}

/// <summary>Plays a feedback each time it is driven, so it belongs among the modifiers of single use.</summary>
public sealed class FeedbackLifeTimeModifier : ILifeTimeModifier
{
    public required FeedbackPlayer Feedbacks;

    public float GetDelay() => 0;
    public void Reset() => Feedbacks.Reset();
    public void Update(float progress) => Feedbacks.Play();
}
