using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>How a champion goes out, after minutes as the largest body in view: it shakes, bursts in gold, and its crown stays lying.</summary>
static class ChampionEnd
{
    /// <summary>From the last blow to the burst, and until the body is gone at the latest.</summary>
    const float BurstsAfter = 0.55f, LastSeconds = 0.65f;

    /// <summary>Seconds for which its crown lies there.</summary>
    const float CrownSeconds = 7;

    static readonly Colour Gold = Colour.Hex(Crowns.Gold);

    /// <param name="crown">Its own.</param>
    public static SceneObject DyingAsChampion(this SceneObject champion, Mesh crown)
    {
        var (figure, radius) = (champion.Find("Figure")!, champion.Require<CapsuleCollider>().Radius);
        var death = champion.Require<HealthFeedbacks>().Death!;
        foreach (var effect in death.Effects) effect.Delay += BurstsAfter;
        death.Effects.AddRange([
            new PunchFeedback(figure.Transform) { Amount = new(0.35f, -0.3f, 0.35f), Seconds = 2 * BurstsAfter, Swings = 14 },
            new FlickerFeedback(figure) { Seconds = BurstsAfter, Flashes = 5, Strength = 0.8f },
            Sound("critical-hit", pitch: 0.7f), new CameraShakeFeedback(0.2f),
            .. Enumerable.Range(0, 3).Select(crack => new BurstFeedback(BattleEffects.Impact)
            {
                Tint = Gold, Scale = 1.4f, Offset = Vector3.FromYaw(130 * crack) * radius + Vector3.Up * (1 + 0.4f * crack), Delay = 0.16f * crack,
            }),
            new BurstFeedback(BattleEffects.Bang) { Tint = Gold, Scale = 1.5f, Offset = Vector3.Up, Delay = BurstsAfter },
            new BurstFeedback(BattleEffects.Shockwave) { Tint = Gold, Scale = 0.75f, Offset = Vector3.Up * 0.3f, Delay = BurstsAfter },
            new SoundFeedback("sounds/explosion") { Positioned = true, Pitch = 0.9f, Delay = BurstsAfter },
            new CameraShakeFeedback(0.5f) { Delay = BurstsAfter },
            new InvokeFeedback(player => Burst(player, crown)) { Delay = BurstsAfter },
        ]);
        champion.Require<Health>().RemovalDelay = LastSeconds;
        return champion;
    }

    static void Burst(FeedbackPlayer champion, Mesh crown)
    {
        // One that was only cleared away leaves nothing behind.
        if (champion.Require<Health>().Killer != Killer.NonPlayer)
            Keepsakes.Leave(champion.Position, () => Rig.Part("Crown", crown).Scaled(1.3f), CrownSeconds);
        champion.Object.Active = false;
    }
}
