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
