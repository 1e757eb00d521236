namespace ActionKit;

/// <summary>A blow on the spot: an area hurts for a moment.</summary>
public sealed class StrikeAction : ManoeuvreAction
{
    /// <summary>Enabled only during the blow.</summary>
    public TouchDamage Zone = null!;

    /// <summary>Seconds.</summary>
    public float Duration = 0.12f;

    /// <summary>Played at the area.</summary>
    public FeedbackPlayer? Feedback;

    protected override float Seconds => Duration;

    public override void Initialise()
    {
        base.Initialise();
        Zone.Enabled = false;
    }

    protected override void Begin()
    {
        Zone.Enabled = true;
        Feedback?.PlayAt(Zone.Transform.Position);
    }

    protected override void Conclude(bool completed) => Zone.Enabled = false;
}
