using System.Collections;
using ActionKit;

namespace Game;

/// <summary>A danger zone that ends itself, a little later if it has caught somebody.</summary>
public sealed class DetectableArea : Script
{
    /// <summary>Seconds until it is armed, then of lying in wait, then of staying after a catch.</summary>
    public float ActivationTime, WaitTime, DelayIfDetected;

    public Health? Health;
    public TouchDamage? DamageOnTouch;
    public FeedbackPlayer? ActivatedFeedback, DetectedFeedback;

    bool targetDetected;

    protected override void OnCreated() => DamageOnTouch?.HitDamageable.Add(OnHit);
    protected override void OnDestroyed() => DamageOnTouch?.HitDamageable.Remove(OnHit);
    protected override void OnActivated() => Run(Watch());
    protected override void OnDeactivated() => StopAll();

    void OnHit(Health _) => targetDetected = true;

    IEnumerator Watch()
    {
        targetDetected = false;
        yield return Wait.Seconds(ActivationTime);
        ActivatedFeedback?.Play();
        yield return Wait.Seconds(WaitTime);
        if (targetDetected)
        {
            DetectedFeedback?.Play();
            yield return Wait.Seconds(DelayIfDetected);
        }
        Health?.Kill();
    }
}
