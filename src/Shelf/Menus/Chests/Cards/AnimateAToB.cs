using System.Collections;

namespace Game;

/// <summary>Carries a card from one point to the other, with a curve each for its place, its turn and its size.</summary>
public sealed class AnimateAToB : Script
{
    public Curve MoveCurve = Curve.Linear((0, 0), (1, 1));
    public Curve RotationCurve = Curve.Linear((0, 0), (1, 1));
    public Curve ScaleCurve = Curve.Linear((0, 0), (1, 1));

    /// <summary>How fast the curves are read.</summary>
    public float Speed = 0.9f;

    /// <summary>How much larger than its target the card ends, and how much sooner.</summary>
    public float Boost = 1.2f;

    /// <summary>Where on the curves the way ends.</summary>
    float LastKeyTime => MathF.Max(MoveCurve.LastTime, MathF.Max(RotationCurve.LastTime, ScaleCurve.LastTime)) / 2 / Speed;

    public void StartAnimation(float delay, CardThrow card)
    {
        StopAll();
        card.ResetAnimation();
        if (card is { Subject: { } subject, PointA: { } from, PointB: { } to }) Run(Animate(delay, subject, from, to));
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

public static class CardFlights
{
    extension(CardThrow card)
    {
        public float AnimationSpeedMultiplier
        {
            get => card.GetOrAdd<AnimateAToB>().Speed;
            set => card.GetOrAdd<AnimateAToB>().Speed = value;
        }

        public float ScaleBoost => card.GetOrAdd<AnimateAToB>().Boost;

        /// <summary>Equipment flies as any other card does.</summary>
        public Sequence? StartAnimationEquipment(float delay, Transform? targetPointB = null) =>
            card.StartAnimationNew(delay, targetPointB);

        /// <summary>Along the curves, not thrown.</summary>
        public void StartAnimation(float delay) => card.GetOrAdd<AnimateAToB>().StartAnimation(delay, card);
    }
}
