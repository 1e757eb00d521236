using ActionKit;
using Game;

namespace Content;

/// <summary>What the templates of damage spots have in common.</summary>
static class SpotParts
{
    /// <summary>Keeps flat things from flickering in the ground.</summary>
    public const float AboveGround = 0.03f;

    /// <summary>The colour of marks where the player's own blows will fall: warm ones mean danger.</summary>
    public const uint Friendly = 0x5CB8FF;

    /// <summary>A spot whose <paramref name="reach"/> is drawn for a radius of 1 and scaled to its record's.</summary>
    public static SceneObject Spot(string name, DamageSpot spot, params SceneObject[] reach)
    {
        var scaled = Objects.New("Reach").At(0, AboveGround).Holding(reach);
        spot.VisualContainer = new VisualResizablesContainer { Elements = [new() { Target = scaled.Transform }] };
        return Objects.New(name).Holding(scaled).With(spot.VisualContainer).With(spot);
    }

    public static ScaleFeedback Grows(SceneObject part, float seconds = 0.3f) =>
        new() { Target = part.Transform, From = Vector3.Zero, To = Vector3.One, Seconds = seconds, Ease = Ease.OutBack };

    public static ScaleFeedback Dwindles(SceneObject part) =>
        new() { Target = part.Transform, From = Vector3.One, To = Vector3.Zero, Seconds = 0.25f, Ease = Ease.InQuad };

    public static ScorchFeedback Scorches(SceneObject spot, WeaponStyle style) =>
        new() { Reach = spot.Find("Reach")!.Transform, Style = style };

    public static ParticlesFeedback Plays(SceneObject effect) => new(effect.Require<ParticleEffect>());

    public static SceneObject Mark(uint colour, float inside, float alpha = 1, float angle = 360) => Objects.New("Mark").With(new GroundMark
    {
        Shape = angle < 360 ? MarkShape.Arc : MarkShape.Circle, Angle = angle, Inside = inside,
        SharedMaterial = new Material { Tint = Colour.Hex(colour, alpha) },
    });

    /// <summary>Turns its child "Rotor" round and round, clockwise.</summary>
    public static AnimationGraph Turning(float secondsPerTurn) =>
        new(AnimationClip.Loop("Turn", secondsPerTurn).Turn("Rotor", Beat.Roll, y: 360));

    /// <summary>A flat ring of light.</summary>
    public static MeshBuilder Band(this MeshBuilder mesh, uint colour, float inner, float outer)
    {
        const int Sides = 40;
        var (left, right) = (Vector3.Forward.XZ, Vector3.FromYaw(360f / Sides).XZ);
        return mesh.Round(Sides, () => mesh
            .Sheet(Paint.Glowing(colour, 0.2f), [left * inner, left * outer, right * outer, right * inner]));
    }

    /// <summary>A <see cref="Band"/> that fades from the one radius to the other.</summary>
    public static MeshBuilder Glow(this MeshBuilder mesh, uint colour, float clear, float full, float strength) => mesh.Washed(
        at => Colour.White.WithAlpha(strength * Maths.InverseLerp(clear, full, at.Length())),
        () => mesh.Band(colour, MathF.Min(clear, full), MathF.Max(clear, full)));
}
