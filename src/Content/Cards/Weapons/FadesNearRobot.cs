using ActionKit;

namespace Content;

/// <summary>Lets the light of a large weapon pale where the robot stands in it, which would else be lost in its own fire.</summary>
sealed class FadesNearRobot : Script
{
    /// <summary>Nearer than the first it is faintest, and from the second on, two robots' widths away, it has its full strength.</summary>
    const float Near = 1.4f, Clear = 3.6f;

    const float Faintest = 0.3f;

    /// <summary>Less than this is not seen.</summary>
    const float Step = 0.02f;

    /// <summary>How far away from the camera its height still covers the ground.</summary>
    public float Behind;

    MaterialVisual[] visuals = [];
    ParticleEffect[] sprays = [];
    float strength = 1;

    protected override void OnCreated()
    {
        visuals = [.. AllInChildren<MaterialVisual>(inactiveToo: true).Where(part => !part.ShownMaterial.IsOpaque)];
        sprays = [.. AllInChildren<ParticleEffect>(inactiveToo: true)];
    }

    protected override void OnLateFrame(float dt)
    {
        if (LevelManager.Player is not { } robot) return;
        var way = (robot.Transform.Position - Transform.Position).Flat;
        way.Z -= Math.Clamp(way.Z, 0, Behind);
        float due = Maths.Lerp(Faintest, 1, Maths.InverseLerp(Near, Clear, way.Length()));
        if (MathF.Abs(due - strength) < Step) return;

        float change = due / strength;
        strength = due;
        foreach (var part in visuals) part.Material.Tint = Paled(part.Material.Tint, change);
        foreach (var spray in sprays) spray.Colour = Paled(spray.Colour, change);
    }

    static Colour Paled(Colour colour, float change) => colour.WithAlpha(colour.A * change);
}
