/*
 * Gives the base class the read, write and blend steps for a light's intensity.
 */
namespace ActionKit;

/// <summary>Changes the intensity of a light.</summary>
public sealed class LightFeedback : ChangeFeedback<Light, float>
{
    protected override float Read(Light target) => target.Intensity;
    protected override void Write(Light target, float value) => target.Intensity = value;
    /// <summary>
    /// From 2 to 6, a share of 0.25 gives 3.
    /// </summary>
    protected override float Between(float start, float finish, float share) => float.Lerp(start, finish, share);
}
