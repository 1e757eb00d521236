using ActionKit;
using static Content.Feedbacks;

namespace Content;

/// <summary>How a boss goes out: in its own two colours, with a blast of its own shape, and with something of it left lying.</summary>
/// <param name="Body">Of its outside.</param>
/// <param name="Heart">Of what shines out of it.</param>
/// <param name="Blast">One of <see cref="BossBlasts"/>, of that size. A small one also answers its change at half health.</param>
/// <param name="Keepsake">Stands on the origin.</param>
/// <param name="Size">How large it is as it dies, arms and crown included: about five units for each.</param>
/// <param name="Pieces">The effect in which its body flies apart; none for one that goes up in fire.</param>
public sealed record BossEnd(
    uint Body, uint Heart, Func<BossEnd, float, IEnumerable<Feedback>> Blast, Func<SceneObject> Keepsake,
    float Size = 1, string? Pieces = BattleEffects.Splinters)
{
    const float ChangeSize = 0.8f, GoldenAngle = 137.5f;

    /// <summary>So far round a boss that goes on fighting nothing hides it.</summary>
    const float Sight = 2.4f;

    public Colour Colour => Colour.Hex(Body);

    /// <summary>Its outside flies off at half health, in plain sight.</summary>
    /// <param name="delay">Seconds.</param>
    public Feedback[] Change(float height, string roar = "boss-roar", float delay = 0) => After(delay,
    [
        .. Crumble(BattleEffects.Splinters, height, roar),
        .. Blast(this, ChangeSize).Where(effect => effect is not BurstFeedback burst || burst.Offset.Flat.Length() > Sight),
    ]);

    /// <summary>The same for a body that is gone with it.</summary>
    public Feedback[] Breakup(float height, string roar) => [.. Crumble(BattleEffects.Pop, height, roar), .. Blast(this, ChangeSize)];

    /// <summary>Blasts run over the body, quicker and quicker, until it bursts.</summary>
    public Feedback[] Death(float height, float radius, string roar = "boss-roar")
    {
        const float Bursts = BossBody.BurstsAt * BossBody.DeathSeconds;
        float[] blasts = [0, 0.45f, 0.85f, 1.2f, 1.5f, 1.75f, 1.95f, 2.1f];
        var heart = Colour.Hex(Heart);
        return
        [
            Sound(roar, pitch: 0.75f), Burst(BattleEffects.Shockwave, heart, scale: 1.3f, height: 0.5f), .. blasts.SelectMany(Hit),
            .. After(Bursts,
            [
                Sound("explosion", volume: 2, pitch: 0.7f), Sound("stone-crumble"), new CameraShakeFeedback(1),
                Burst(BattleEffects.Pop, Colour, 2.4f * Size, height: 1.5f * Size),
                Burst(BattleEffects.Pop, heart, 1.6f * Size, height: 2 * Size),
                .. Wreck(), .. Blast(this, Size), new InvokeFeedback(boss => Keepsakes.Leave(boss.Position, Keepsake)),
            ]),
        ];

        IEnumerable<Feedback> Hit(float delay, int index)
        {
            var place = Vector3.FromYaw(index * GoldenAngle) * radius + Vector3.Up * (0.8f * height);
            return After(delay,
            [
                Sound("explosion", pitch: 1.2f + index * 0.08f), new CameraShakeFeedback(0.3f),
                new BurstFeedback(BattleEffects.Bang) { Tint = heart, Scale = 1.2f, Offset = place },
                new BurstFeedback(BattleEffects.Puff) { Tint = Warnings.Dust, Scale = 1.2f, Offset = place },
                new BurstFeedback(BattleEffects.Pop) { Tint = Colour, Offset = place },
            ]);
        }
    }

    /// <summary>At first they fill the whole of the body, so that it is never simply gone.</summary>
    IEnumerable<Feedback> Wreck()
    {
        const int Count = 9;
        for (int piece = 0; piece < Count && Pieces is not null; piece++)
            yield return new BurstFeedback(Pieces)
            {
                Tint = piece % 3 == 2 ? Colour.Hex(Heart) : Colour, Scale = 2.2f * Size,
                Offset = (Vector3.FromYaw(piece * GoldenAngle) + Vector3.Up * (0.4f * piece)) * Size,
            };
    }

    Feedback[] Crumble(string pieces, float height, string roar) =>
    [
        Sound(roar, pitch: 1.2f), Sound("stone-crumble"), new CameraShakeFeedback(0.7f),
        Burst(pieces, Colour, scale: 2.2f, height: 0.8f * height),
    ];

    static Feedback[] After(float delay, Feedback[] effects)
    {
        foreach (var effect in effects) effect.Delay += delay;
        return effects;
    }
}
