using ActionKit;

namespace Game;

/// <summary>Shows that its character has been healed.</summary>
public sealed class CharacterHealEventListener : Script
{
    /// <summary>Finds the healed amount in <see cref="Health.LastDamage"/>.</summary>
    public FeedbackPlayer? HealFeedback;

    /// <summary>The robot's slow repair of itself would be an endless row of ones.</summary>
    const float LeastShown = 0.5f;

    protected override void OnActivated() => Listen(Require<Health>().Healed, Show);

    void Show(float amount)
    {
        if (amount < LeastShown) return;
        Require<Health>().LastDamage = amount;
        HealFeedback?.Play();
    }
}
