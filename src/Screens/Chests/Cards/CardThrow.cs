namespace Screens;

/// <summary>Throws a card onto its place, where it bounces. Until then the card is hidden.</summary>
public sealed class CardThrow : Script
{
    const float ArrivalScale = 0.8f, BounceSeconds = 0.045f;

    static readonly Flight Appearance = new(Seconds: 0.1f, Hop: 10, Swell: 1.2f, IsFaceDown: true);
    static readonly Flight Skip = new(Seconds: 0.09f, Hop: 8, Swell: 1.1f, IsFaceDown: false);

    /// <summary>The card, where it starts and where it lands.</summary>
    public Transform? Subject, PointA, PointB;

    /// <summary>The back of the card.</summary>
    public SceneObject? FlipSide;

    public FeedbackPlayer? SpawnCardFeedback;

    /// <summary>The card flies at once; the delay holds back only its bounce.</summary>
    /// <returns>None without a subject or a target.</returns>
    public Sequence? StartAnimationNew(float delay, Transform? targetPointB = null) => Fly(Appearance, delay, targetPointB);

    /// <summary>Quicker, and face up.</summary>
    public Sequence? SkipAnimationSequence(float delay, Transform? targetPointB = null) => Fly(Skip, delay, targetPointB);

    internal void ResetAnimation()
    {
        if (Subject is null) return;
        if (PointA is not null) (Subject.Position, Subject.Rotation) = (PointA.Position, PointA.Rotation);
        Subject.LocalScale = Vector3.Zero;
    }

    protected override void OnActivated() => ResetAnimation();

    protected override void OnDeactivated() => Tweens.KillOf(Subject);

    Sequence? Fly(Flight flight, float delay, Transform? target)
    {
        PointB = target ?? PointB;
        if (Subject is not { } card || PointB is null) return null;
        ResetAnimation();
        FlipSide?.Active = flight.IsFaceDown;

        var place = card.Parent?.PointToLocal(PointB.Position) ?? PointB.Position;
        return Tweens.Sequence().BindTo(card).Call(() => SpawnCardFeedback?.Play()).Wait(delay)
            .Join(card.TweenLocalPosition(place, flight.Seconds).Eased(Ease.InSine))
            .Join(card.TweenScale(ArrivalScale, flight.Seconds).Eased(Ease.InSine))
            .Append(card.TweenLocalY(place.Y + flight.Hop, BounceSeconds)).Join(card.TweenScale(flight.Swell, BounceSeconds))
            .Append(card.TweenLocalY(place.Y, BounceSeconds).Eased(Ease.InQuad))
            .Join(card.TweenScale(1, BounceSeconds).Eased(Ease.InQuad));
    }

    readonly record struct Flight(float Seconds, float Hop, float Swell, bool IsFaceDown);
}
