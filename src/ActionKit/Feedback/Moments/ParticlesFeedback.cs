namespace ActionKit;

/// <summary>Plays a particle effect of the object's own, which ends with it. For hits and deaths see <see cref="BurstFeedback"/>.</summary>
public sealed class ParticlesFeedback(ParticleEffect? effect) : Feedback
{
    public ParticleEffect? Effect = effect;

    public ParticlesFeedback() : this(null) { }

    protected internal override void Begin(FeedbackPlayer player) => Effect.Live()?.Play();
    protected internal override void Stop(bool unfinished) => Effect.Live()?.Stop();
}
