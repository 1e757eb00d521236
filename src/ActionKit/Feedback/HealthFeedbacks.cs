namespace ActionKit;

/// <summary>Plays the answers to the hits and the death of the health beside it, in the direction of the blow.</summary>
public sealed class HealthFeedbacks : Script
{
    public FeedbackPlayer? Hit;

    /// <summary>Its object may leave in the same frame: make it of sounds and bursts, or give the health a removal delay.</summary>
    public FeedbackPlayer? Death;

    protected override void OnCreated()
    {
        var health = Require<Health>();
        health.Hit.Add(_ => Play(Hit, health));
        health.Died.Add(_ => Play(Death, health));
    }

    static void Play(FeedbackPlayer? player, Health health)
    {
        if (!player.IsLive()) return;
        player.PlayAt(player.Transform.Position, health.LastDirection == Vector3.Zero ? null : health.LastDirection);
    }
}
