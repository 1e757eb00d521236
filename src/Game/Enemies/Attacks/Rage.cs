using ActionKit;

namespace Game;

/// <summary>A meter that fills with the damage taken. Once full it can be set off, and changes the enemy until it has drained.</summary>
public sealed class Rage : Script, ILifeListener
{
    public ProgressBar? RageProgressBar;

    /// <summary>The meter holds this share of the health, but no more than the maximum.</summary>
    public float RageHealthPercentage = 0.15f, RageValueMax = 100;

    /// <summary>The share of the meter that drains in a second.</summary>
    public float RagePercentageDecrease = 0.1f;

    /// <summary>The second list must undo the first.</summary>
    public List<IRageAction> RageActiveActions = [], RageDeactiveActions = [];

    float value;

    public bool IsRageCanActivate { get; private set; }
    public bool IsRageActive { get; private set; }
    public float RageMaxValue => Maths.Clamp(Health.Maximum * RageHealthPercentage, 0, RageValueMax);
    public float NormalizedRageValue => RageMaxValue > 0 ? value / RageMaxValue : 0;

    Health Health => field ??= Require<Health>();

    public void ActivateRage()
    {
        IsRageCanActivate = false;
        IsRageActive = true;
        value = RageMaxValue;
        Do(RageActiveActions);
    }

    // Not left to the next life: a revival restores the speed by itself, and the undoing would then slow it down.
    public void OnDeath() => Calm();
    public void OnRevive() => Calm();

    protected override void OnCreated()
    {
        Health.Hit.Add(Provoke);
        Calm();
    }

    protected override void OnDeactivated() => Calm();

    protected override void OnFrame(float dt)
    {
        if (IsRageCanActivate || (value <= 0 && !IsRageActive)) return;
        value -= dt * RagePercentageDecrease * RageMaxValue;
        RageProgressBar?.Set(NormalizedRageValue);
        if (value <= 0) Calm();
    }

    void Provoke(DamageTakenEvent hit)
    {
        if (IsRageActive) return;
        value += hit.Amount;
        RageProgressBar?.Show();
        RageProgressBar?.Set(NormalizedRageValue);
        IsRageCanActivate |= NormalizedRageValue >= 1;
    }

    void Calm()
    {
        bool raged = IsRageActive;
        IsRageCanActivate = false;
        IsRageActive = false;
        value = 0;
        RageProgressBar.Live()?.Set(0);
        RageProgressBar.Live()?.Hide();
        if (raged) Do(RageDeactiveActions);
    }

    void Do(List<IRageAction> actions)
    {
        foreach (var action in actions) action.Do(Require<Character>());
    }
}

/// <summary>Sets off a full rage.</summary>
public sealed class AIActionActivateRage : BrainAction
{
    public Rage Rage = null!;

    public override void Perform()
    {
        if (Rage.IsRageCanActivate) Rage.ActivateRage();
    }
}

/// <summary>Is the rage full?</summary>
public sealed class AIDecisionCanRage : BrainDecision
{
    public Rage Rage = null!;

    public override bool Decide() => Rage.IsRageCanActivate;
}
