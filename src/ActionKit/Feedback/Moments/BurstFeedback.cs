namespace ActionKit;

/// <summary>Throws particles out of an effect that the whole scene shares, so they fly on when the object is gone.</summary>
public sealed class BurstFeedback(AssetRef<Template> effect) : Feedback
{
    /// <summary>A template with a <see cref="ParticleEffect"/> on its root.</summary>
    public AssetRef<Template> Effect = effect;

    /// <summary>Multiplies the particles' colours: the enemy's own, for its pieces.</summary>
    public Colour Tint = Colour.White;

    /// <summary>From the place of the play, along the world's axes.</summary>
    public Vector3 Offset;

    /// <summary>Multiplies sizes and speeds.</summary>
    public float Scale = 1;

    public BurstFeedback() : this(default) { }

    protected internal override void Begin(FeedbackPlayer player)
    {
        if (Effect.IsValid) SharedEffects.Of(Effect).Emit(player.Position + Offset, Tint, player.Direction, Scale);
    }
}
