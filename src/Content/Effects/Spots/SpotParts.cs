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

    public static ScaleFeedback Dwindles(SceneObject part, float seconds = 0.25f) =>
        new() { Target = part.Transform, From = Vector3.One, To = Vector3.Zero, Seconds = seconds, Ease = Ease.InQuad };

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
}
