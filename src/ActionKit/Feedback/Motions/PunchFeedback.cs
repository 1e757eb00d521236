namespace ActionKit;

/// <summary>Makes an object jump in size and swing back like rubber.</summary>
public sealed class PunchFeedback(Transform? target) : Feedback
{
    public Transform? Target = target;

    /// <summary>The share by which each axis grows at first; as it stands, a squash.</summary>
    public Vector3 Amount = new(0.25f, -0.2f, 0.25f);

    public float Seconds = 0.25f;

    /// <summary>How often it passes its resting size.</summary>
    public float Swings = 2;

    RestingScale? rest;

    public PunchFeedback() : this(null) { }

    protected internal override float Length => Seconds;

    protected internal override void Begin(FeedbackPlayer player) => rest = Target.Live()?.GetOrAdd<RestingScale>();

    protected internal override void Show(float share) =>
        rest.Live()?.Stretch(Vector3.One + Amount * ((1 - share) * (1 - share) * MathF.Cos(share * Swings * MathF.PI)));

    protected internal override void Stop(bool unfinished)
    {
        if (unfinished) rest.Live()?.Stretch(Vector3.One);
    }

    /// <summary>Shared by all punches of one object, so that none takes another's swing for its true size.</summary>
    sealed class RestingScale : Component
    {
        Vector3 resting;
        Vector3? shown;

        public void Stretch(Vector3 factor)
        {
            if (Transform.LocalScale != shown) resting = Transform.LocalScale;
            shown = Transform.LocalScale = resting * factor;
        }
    }
}
