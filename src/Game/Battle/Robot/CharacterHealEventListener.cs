using ActionKit;

namespace Game;

/// <summary>Shows that its character's health has risen, except from nothing.</summary>
public sealed class CharacterHealEventListener : Script, IBusListener<HealthChangedEvent>
{
    /// <summary>Finds the healed amount in <see cref="Health.LastDamage"/>.</summary>
    public FeedbackPlayer? HealFeedback;

    /// <summary>The robot's slow repair of itself would be an endless row of ones.</summary>
    const float LeastShown = 0.5f;

    float known;

    public void OnBusEvent(HealthChangedEvent e)
    {
        if (e.Health.Object != Object) return;
        if (e.Value - known >= LeastShown && known > 0)
        {
            e.Health.LastDamage = e.Value - known;
            HealFeedback?.Play();
        }
        known = e.Value;
    }

    protected override void OnStarted() => known = Require<Health>().Current;
    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);
}
