/*
 * Hands a group's alpha to the base class, which eases and restores it.
 */
namespace ActionKit;

/// <summary>Fades a whole part of the UI.</summary>
public sealed class AlphaFeedback : ChangeFeedback<UiGroup, float>
{
    protected override float Read(UiGroup target) => target.Alpha;
    protected override void Write(UiGroup target, float value) => target.Alpha = value;
    /// <summary>
    /// Unclamped: from 0 to 1, a share of 1.1 gives 1.1.
    /// </summary>
    protected override float Between(float start, float finish, float share) => float.Lerp(start, finish, share);
}
