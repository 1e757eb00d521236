using ActionKit;
using static Content.Feedbacks;

namespace Content;

/// <summary>
/// How a champion goes out, after minutes as the largest body in view: it shakes, bursts in a shape of its own, and its crown falls.
/// </summary>
static class ChampionEnd
{
    /// <summary>Seconds from the last blow to the burst.</summary>
    const float BurstsAfter = 0.55f;

    /// <summary>From the last blow until the body is gone at the latest.</summary>
    const float LastSeconds = 0.65f;

    /// <summary>Until its crown goes, soon after its fall, or it would look like loot.</summary>
    const float CrownSeconds = 1.7f;

    /// <summary>How far behind what it dropped its crown lies.</summary>
    const float CrownDistance = 2.4f;

    static readonly Colour Gold = Colour.Hex(Crowns.Gold);

    /// <param name="crown">Its own.</param>
    /// <param name="blast">Seen from above with half-closed eyes, none is taken for another's. It all begins at once.</param>
    public static SceneObject DyingAsChampion(this SceneObject champion, Mesh crown, params Feedback[] blast)
    {
        var (figure, radius) = (champion.Find("Figure")!, champion.Require<CapsuleCollider>().Radius);
        var death = champion.Require<HealthFeedbacks>().Death!;
        foreach (var effect in death.Effects.Concat(blast)) effect.Delay += BurstsAfter;
        death.Effects.AddRange([
            new PunchFeedback(figure.Transform) { Amount = new(0.35f, -0.3f, 0.35f), Seconds = 2 * BurstsAfter, Swings = 14 },
            new FlickerFeedback(figure) { Seconds = BurstsAfter, Flashes = 5, Strength = 0.5f },
            Sound("critical-hit", pitch: 0.7f), new CameraShakeFeedback(0.2f),
            .. Enumerable.Range(0, 3).Select(crack => new BurstFeedback(BattleEffects.Impact)
            {
                Tint = Gold, Scale = 1.4f, Offset = Vector3.FromYaw(130 * crack) * radius + Vector3.Up * (1 + 0.4f * crack),
                Delay = 0.16f * crack,
            }),
            .. blast,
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
        {
            var away = LevelManager.Player is { } robot ? (champion.Position - robot.Transform.Position).Flat.Normalized : Vector3.Forward;
            Keepsakes.Leave(champion.Position + away * CrownDistance, () => Rig.Part("Crown", crown).Scaled(1.3f), CrownSeconds);
        }
        champion.Object.Active = false;
    }
}
