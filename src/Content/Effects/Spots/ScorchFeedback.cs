using ActionKit;

namespace Content;

/// <summary>Leaves a burn on the ground, as wide as the spot's reach is just then, that outlasts the spot.</summary>
sealed class ScorchFeedback : Feedback
{
    const float Alpha = 0.16f;

    public required Transform Reach;
    public required WeaponStyle Style;

    protected override void Begin(FeedbackPlayer player)
    {
        var soot = Colour.Lerp(Colour.Hex(Sprays.Soot), Colour.Hex(Style.Deep), 0.25f).WithAlpha(Alpha);
        SharedEffects.Of(BattleEffects.Scorch).Emit(player.Position, soot, scale: Reach.LocalScale.X);
    }
}
