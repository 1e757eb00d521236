namespace ActionKit;

/// <summary>Heals the <see cref="Health"/> on its object in bursts, as long as nothing hits it.</summary>
public sealed class HealthRefill : Script
{
    public float AmountPerBurst = 1;

    /// <summary>Seconds.</summary>
    public float TimeBetweenBursts = 0.5f;

    /// <summary>Seconds after a hit without a burst.</summary>
    public float PauseAfterHit = 0.5f;

    float untilBurst;

    Health Health => field ??= Require<Health>();

    protected override void OnActivated()
    {
        untilBurst = TimeBetweenBursts;
        Health.Hit.Add(Pause);
    }

    protected override void OnDeactivated() => Health.Hit.Remove(Pause);

    protected override void OnFrame(float dt)
    {
        if (dt <= 0 || (untilBurst -= dt) > 0) return;
        untilBurst = MathF.Max(0, untilBurst + TimeBetweenBursts);
        Health.Heal(AmountPerBurst);
    }

    void Pause(DamageTakenEvent hit) => untilBurst = MathF.Max(untilBurst, PauseAfterHit);
}
