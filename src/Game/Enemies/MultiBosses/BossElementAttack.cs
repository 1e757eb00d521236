using System.Collections;
using ActionKit;

namespace Game;

/// <summary>An attack of a multi-boss that runs by itself once its brain has started it.</summary>
public abstract class BossElementAttack : Script
{
    public abstract bool IsEnded { get; }

    public abstract void StartAttack();
}

/// <summary>Strikes at even intervals for a while.</summary>
public sealed class EveryNSecondsBossElementAttack : BossElementAttack
{
    /// <summary>Seconds within which all blows fall. There is always a first one.</summary>
    public float Duration;

    /// <summary>Seconds.</summary>
    public float TimeBetweenAttack, TimeBeforeFirstAttack, TimeAfterLastAttack;

    bool isEnded;

    public Signal StartAttackEvent { get; } = new();
    public Signal AttackEvent { get; } = new();
    public Signal EndAttackEvent { get; } = new();

    public override bool IsEnded => isEnded;

    public override void StartAttack()
    {
        isEnded = false;
        Run(Strike());
    }

    IEnumerator Strike()
    {
        StartAttackEvent.Raise();
        if (TimeBeforeFirstAttack > 0) yield return Wait.Seconds(TimeBeforeFirstAttack);
        AttackEvent.Raise();
        for (float elapsed = 0; TimeBetweenAttack > 0 && Duration > elapsed + TimeBetweenAttack; elapsed += TimeBetweenAttack)
        {
            yield return Wait.Seconds(TimeBetweenAttack);
            AttackEvent.Raise();
        }

        if (TimeAfterLastAttack > 0) yield return Wait.Seconds(TimeAfterLastAttack);
        EndAttackEvent.Raise();
        isEnded = true;
    }
}

/// <summary>Is that attack over?</summary>
public sealed class AIDecisionBossElementAttackEnded : BrainDecision
{
    public BossElementAttack ElementAttack = null!;

    public override bool Decide() => ElementAttack.IsEnded;
}
