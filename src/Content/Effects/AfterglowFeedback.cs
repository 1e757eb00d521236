using ActionKit;

namespace Content;

/// <summary>Lets the end of a shot's trail linger: at close range the shot itself is gone before the eye has found it.</summary>
sealed class AfterglowFeedback : Feedback
{
    public Colour Tint = Colour.White;

    protected override void Begin(FeedbackPlayer player)
    {
        if (player.Get<Trail>() is not { Points: [var head, .., var tail] }) return;

        var way = head.Position - tail.Position;
        SharedEffects.Of(BattleEffects.Afterglow).Emit(tail.Position + way / 2, Tint, way, scale: way.Length());
    }
}
