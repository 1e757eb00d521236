/*
 * ResetAnimation puts the object at StartScale and the clock at 0; Animate then advances the clock
 * to the curve's last key. Callers may use StartAnimation or run the returned enumerator on a
 * script of their own, as a counter would.
 */
using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Grows its object along a curve, once after each reset.</summary>
public sealed class AnimateScale : Script
{
    public Vector3 StartScale = Vector3.Zero, EndScale = Vector3.One;
    public Curve ScaleCurve = Curve.Linear((0, 0), (1, 1));

    float animationTime;

    public void ResetAnimation()
    {
        Transform.LocalScale = StartScale;
        animationTime = 0;
    }

    public void StartAnimation(float delay, FeedbackPlayer? feedback) => Run(Animate(delay, feedback));

    public IEnumerator Animate(float delay, FeedbackPlayer? feedback)
    {
        yield return Wait.Seconds(delay);
        feedback?.Play();
        // The clock is not rewound here, so a second run without a reset waits, plays the feedback
        // and leaves the scale alone.
        while (animationTime < ScaleCurve.LastTime)
        {
            yield return Wait.EndOfFrame;
            animationTime += Clock.Delta;
            Transform.LocalScale = Vector3.Lerp(StartScale, EndScale, Maths.Clamp01(ScaleCurve.Evaluate(animationTime)));
        }
    }

    protected override void OnStarted() => ResetAnimation();
}
