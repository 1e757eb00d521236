using ActionKit;

namespace Content;

/// <summary>Is it this one's turn? Those of a crowd that drew the same turn strike together, and the others after them.</summary>
sealed class TurnDecision(int turns, float seconds) : BrainDecision
{
    int own;

    public override void Initialise() => own = Rand.Range(0, turns);
    public override bool Decide() => (int)(Clock.Now / seconds) % turns == own;
}
