using System.Collections;

namespace Screens;

/// <summary>Carries its subject from one point to another, with a curve each for its place, its turn and its size.</summary>
public class AnimateAToB : Script
{
    public Transform? Subject, PointA, PointB;
    public Curve MoveCurve = Curve.Linear((0, 0), (1, 1));
    public Curve RotationCurve = Curve.Linear((0, 0), (1, 1));
    public Curve ScaleCurve = Curve.Linear((0, 0), (1, 1));

    bool wasReset;

    /// <summary>How fast the curves are read.</summary>
    protected virtual float Speed => 1;

    /// <summary>How much larger than point B the subject ends, and how much sooner.</summary>
    protected virtual float Boost => 1;

    /// <summary>Where on the curves the way ends.</summary>
    protected virtual float LastKeyTime => MathF.Max(MoveCurve.LastTime, MathF.Max(RotationCurve.LastTime, ScaleCurve.LastTime));

    public virtual void ResetAnimation()
    {
        wasReset = true;
        StopAll();
        if (Subject is null || PointA is null) return;
        Subject.Position = PointA.Position;
        Subject.Rotation = PointA.Rotation;
        Subject.LocalScale = PointA.LocalScale;
    }

    public void StartAnimation(float delay)
    {
        ResetAnimation();
        if (Subject is not null && PointA is not null && PointB is not null) Run(Animate(delay, Subject, PointA, PointB));
    }

    // An animation that began in the frame of its creation must not be undone.
    protected override void OnStarted()
    {
        if (!wasReset) ResetAnimation();
    }

    IEnumerator Animate(float delay, Transform subject, Transform from, Transform to)
    {
        yield return Wait.Seconds(delay);
        for (float time = 0; time < LastKeyTime;)
        {
            yield return Wait.EndOfFrame;
            time += Clock.Delta * Speed;
            subject.Position = Vector3.Lerp(from.Position, to.Position, Maths.Clamp01(MoveCurve.Evaluate(time)));
            subject.Rotation = Quaternion.Lerp(from.Rotation, to.Rotation, Maths.Clamp01(RotationCurve.Evaluate(time)));
            subject.LocalScale = Vector3.Lerp(from.LocalScale, to.LocalScale * Boost, Maths.Clamp01(ScaleCurve.Evaluate(time) * Boost));
        }
    }
}
