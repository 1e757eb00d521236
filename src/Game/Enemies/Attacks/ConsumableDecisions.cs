using ActionKit;

namespace Game;

/// <summary>May one more of that kind be deployed?</summary>
public sealed class AIDecisionCanSpawnConsumable : BrainDecision
{
    public RatEngineerConsumableHandler ConsumableHandler = null!;
    public int ConsumableIndex;

    public override bool Decide() => ConsumableHandler.CanSpawnConsumable(ConsumableIndex);
}

/// <summary>Do all living deployed things together cost less, or more, than this?</summary>
public sealed class AIDecisionRemainingConsumablesCost : BrainDecision
{
    public enum Comparisons { StrictlyLower = 0, StrictlyGreater = 1 }

    public RatEngineerConsumableHandler ConsumableHandler = null!;
    public int Cost;
    public Comparisons Comparison;

    public override bool Decide() => Comparison == Comparisons.StrictlyLower
        ? ConsumableHandler.GetCurrentConsumablesCost() < Cost
        : ConsumableHandler.GetCurrentConsumablesCost() > Cost;
}
