using ActionKit;
using Game;

namespace Content;

/// <summary>
/// Shows a mine's blast only where it hits somebody: the loudest thing in the picture must not be one that nobody came near.
/// </summary>
sealed class MineEnd : Script
{
    public required FeedbackPlayer Blast, Fizzle;

    protected override void OnCreated() => Require<DamageSpot>().Struck.Add(targets => (targets.Count > 0 ? Blast : Fizzle).Play());
}
