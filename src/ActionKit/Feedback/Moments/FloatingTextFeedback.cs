namespace ActionKit;

/// <summary>Shows <see cref="Health.LastDamage"/> as a number. Meant for heals: hits show theirs by themselves.</summary>
public sealed class FloatingTextFeedback : Feedback
{
    /// <summary>Unset, the nearest on or above the player.</summary>
    public Health? Health;

    /// <summary>Unset, that of a plain hit.</summary>
    public Gradient? Colour;

    protected internal override void Begin(FeedbackPlayer player)
    {
        if ((Health.Live() ?? player.InParents<Health>()) is { } health)
            FloatingTextSpawner.Instance?.Spawn(health.LastDamage, player.Position, colour: Colour);
    }
}
