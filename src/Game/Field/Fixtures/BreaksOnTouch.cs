using ActionKit;

namespace Game;

/// <summary>Breaks the <see cref="BreakableObject"/> beside it when anything enters its trigger.</summary>
public sealed class BreaksOnTouch : Script
{
    public FeedbackPlayer? Feedback;

    protected override void OnTouchBegin(Collider other)
    {
        var thing = Require<BreakableObject>();
        if (!thing.Origin.Active) return;
        thing.ActiveOrigin(false);
        Require<Collider>().Enabled = false;
        Feedback?.Play();
    }
}
