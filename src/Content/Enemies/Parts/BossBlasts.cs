using ActionKit;

namespace Content;

/// <summary>The shapes in which bosses burst. Seen from above with half-closed eyes, none is taken for another.</summary>
static class BossBlasts
{
    const float GoldenAngle = 137.5f;
    static readonly Colour Snow = Colour.Hex(0xF4FAFF, 0.95f), Sand = Colour.Hex(0xF0CF92, 0.95f), Soot = Colour.Hex(0x4A3A48, 0.9f);
    static readonly Colour Gore = Colour.Hex(0x2A1A38);

    /// <summary>Eight arms shoot out, as the legs did.</summary>
    public static IEnumerable<Feedback> Star(BossEnd end, float size)
    {
        const int Joints = 4;
        yield return At(BattleEffects.Bang, end.Heart, 2.2f * size, Vector3.Up);
        for (int arm = 0; arm < 8; arm++)
            for (int joint = 1; joint <= Joints; joint++)
                yield return At(BattleEffects.Bang, joint == Joints ? end.Heart : end.Body, (0.95f - 0.13f * joint) * size,
                    Vector3.FromYaw(22.5f + 45 * arm) * ((0.6f + 1.7f * joint) * size) + Vector3.Up * 0.5f, 0.03f * (joint - 1));
    }

    /// <summary>The ground spouts all along a line, from the middle outwards.</summary>
    public static IEnumerable<Feedback> Geysers(BossEnd end, float size)
    {
        for (int spout = -5; spout <= 5; spout++)
        {
            var (place, delay) = (new Vector3(2.1f * spout * size, 0.3f, 0.8f * MathF.Sin(1.3f * spout)), 0.018f * Math.Abs(spout));
            yield return At(BattleEffects.Puff, Sand, 2.3f * size, place, delay);
            yield return At(BattleEffects.Splinters, end.Body, 1.3f * size, place, delay);
            yield return At(BattleEffects.Uplift, end.Heart, 0.7f * size, place, delay);
        }
    }

    /// <summary>No fire: a spiral of lights climbs out of a dark cloud.</summary>
    public static IEnumerable<Feedback> Souls(BossEnd end, float size)
    {
        for (int cloud = 0; cloud < 5; cloud++)
            yield return At(BattleEffects.Puff, Soot, 2.6f * size, Vector3.FromYaw(72 * cloud) * (1.6f * size));
        for (int soul = 0; soul < 18; soul++)
            yield return At(BattleEffects.Impact, soul % 3 == 0 ? end.Body : end.Heart, 1.5f * size,
                Vector3.FromYaw(40 * soul) * ((0.8f + 0.22f * soul) * size) + Vector3.Up * (0.45f * soul * size), 0.012f * soul);
        yield return At(BattleEffects.Uplift, end.Heart, 1.6f * size, Vector3.Zero, 0.1f);
    }

    /// <summary>A white wall of snow rolls away in rings.</summary>
    public static IEnumerable<Feedback> Avalanche(BossEnd end, float size)
    {
        yield return At(BattleEffects.Pop, Snow, 2.6f * size, Vector3.Up);
        for (int ring = 0; ring < 3; ring++)
            for (int heap = 0; heap < 5 + 3 * ring; heap++)
                yield return At(BattleEffects.Puff, Snow, (2.4f - 0.3f * ring) * size,
                    Vector3.FromYaw(360f * heap / (5 + 3 * ring)) * ((1.4f + 2.3f * ring) * size), 0.09f * ring);
        yield return At(BattleEffects.Shockwave, end.Heart, 0.9f * size, Vector3.Up * 0.3f, 0.1f);
    }

    /// <summary>The boiler goes up: a pillar of fire as high as the picture.</summary>
    public static IEnumerable<Feedback> Eruption(BossEnd end, float size) => Pillar(end.Heart, Vector3.Zero, size)
        // As large as the body, which is gone with it.
        .Prepend(At(BattleEffects.Bang, end.Heart, 3.6f * size, 2.4f * size * Vector3.Up))
        .Append(Hellfire.Blast(5 * size, height: 0.5f)).Append(At(BattleEffects.Puff, Soot, 3 * size, Vector3.Zero));

    /// <summary>The last of three boilers, high in the sky: a wheel in the colours of all their flames.</summary>
    public static IEnumerable<Feedback> Wheel(BossEnd end, float size)
    {
        const int Arms = 9;
        uint[] colours = [Hellfire.Red, end.Heart, 0x4AB8FF];
        var hub = Vector3.Up * FireGolemModel.RocketHeight;
        yield return At(BattleEffects.Bang, end.Heart, 2.6f * size, hub);
        for (int arm = 0; arm < Arms; arm++)
            for (int joint = 1; joint <= 3; joint++)
                yield return At(BattleEffects.Bang, colours[arm % 3], (1.2f - 0.15f * joint) * size,
                    hub + Vector3.FromYaw(360f * arm / Arms + 18 * joint) * (2.5f * joint * size), 0.06f * joint);
        yield return At(BattleEffects.Shockwave, end.Heart, 1.5f * size, hub);
    }

    /// <summary>No flash at all: it splashes, and the splashes stay, dark and wet.</summary>
    public static IEnumerable<Feedback> Splat(BossEnd end, float size)
    {
        for (int drop = 0; drop < 14; drop++)
        {
            var place = Vector3.FromYaw(GoldenAngle * drop) * (1.7f * MathF.Sqrt(drop) * size);
            var colour = Colour.Hex(drop % 2 == 0 ? end.Heart : end.Body);
            yield return At(BattleEffects.Puddle, Colour.Lerp(colour, Gore, 0.42f), (1.6f - 0.065f * drop) * size, place, 0.006f * drop);
            yield return At(BattleEffects.Splash, colour, 1.5f * size, place + Vector3.Up * 0.5f, 0.006f * drop);
        }
    }

    /// <summary>It falls in: dust in four corners, and stones that roll.</summary>
    public static IEnumerable<Feedback> Collapse(BossEnd end, float size)
    {
        for (int corner = 0; corner < 4; corner++)
        {
            var way = Vector3.FromYaw(45 + 90 * corner);
            for (int step = 1; step <= 3; step++)
            {
                yield return At(BattleEffects.Puff, Warnings.Dust, (3 - 0.5f * step) * size, way * (2.2f * step * size), 0.04f * step);
                yield return At(BattleEffects.Splinters, step == 2 ? end.Heart : end.Body, 1.7f * size,
                    way * (2.2f * step * size), 0.04f * step);
            }
        }
    }

    /// <summary>The workshop's store of rockets: bangs of all colours, here and there and ever higher.</summary>
    public static IEnumerable<Feedback> Fireworks(BossEnd end, float size)
    {
        uint[] colours = [end.Heart, end.Body, 0x5CF0C0, 0xFF6AD5, 0x6AA8FF];
        for (int rocket = 0; rocket < 15; rocket++)
            yield return At(BattleEffects.Bang, colours[rocket % colours.Length], (1.5f - 0.04f * rocket) * size,
                Vector3.FromYaw(GoldenAngle * rocket) * (1.5f * MathF.Sqrt(rocket) * size) + Vector3.Up * (0.4f * rocket * size),
                0.025f * rocket);
    }

    /// <summary>A crescent moon.</summary>
    public static IEnumerable<Feedback> Moon(BossEnd end, float size)
    {
        const int Lights = 17;
        for (int light = 0; light < Lights; light++)
        {
            float way = light / (Lights - 1f);
            yield return At(BattleEffects.Bang, end.Heart, (0.35f + 1.25f * MathF.Sin(MathF.PI * way)) * size,
                Vector3.FromYaw(150 + 240 * way) * (5 * size) + Vector3.Up * 0.5f, 0.004f * light);
        }
        yield return At(BattleEffects.Pop, Colour.Hex(end.Body), 2 * size, Vector3.Up);
    }

    static IEnumerable<Feedback> Pillar(uint colour, Vector3 foot, float size)
    {
        for (int storey = 0; storey < 7; storey++)
            yield return At(BattleEffects.Bang, colour, (2 + 0.1f * storey) * size,
                foot + Vector3.Up * (1.4f * storey * size), 0.012f * storey);
    }

    public static BurstFeedback At(string effect, uint tint, float scale, Vector3 place, float delay = 0) =>
        At(effect, Colour.Hex(tint), scale, place, delay);

    static BurstFeedback At(string effect, Colour tint, float scale, Vector3 place, float delay = 0) =>
        new(effect) { Tint = tint, Scale = scale, Offset = place, Delay = delay };
}
