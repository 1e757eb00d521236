namespace ActionKit;

/// <summary>Announces an attack: the character faces its target once, keeps that way, and a mark fills on the ground.</summary>
public sealed class TelegraphAction : CharacterAction
{
    /// <summary>The mark on the ground, which lies below the model so that it points where that looks. Shown only in this state.</summary>
    public GroundMark? Mark;

    /// <summary>Until the mark is full.</summary>
    public float Seconds = 0.6f;

    public FeedbackPlayer? Feedback;

    public override void OnEnterState()
    {
        if (Character.CanMove) Orientation?.Face(Brain.ToTarget);
        Orientation?.AimDirection = Orientation.Forward;
        Mark?.Material.Fill = 0;
        Mark?.Visible = true;
        Feedback?.Play();
    }

    public override void OnExitState()
    {
        Orientation?.AimDirection = Vector3.Zero;
        Mark.Live()?.Visible = false;
    }

    protected override void OnFrame(float dt)
    {
        if (Mark is { Visible: true }) Mark.Material.Fill = Maths.InverseLerp(0, Seconds, Brain.TimeInState);
    }
}
