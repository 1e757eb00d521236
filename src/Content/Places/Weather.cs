namespace Content;

/// <summary>What drifts through the air of a land: few and small, so that nothing is taken for a shot.</summary>
public static class Weather
{
    /// <summary>Covers the whole field.</summary>
    const float Radius = 20;

    /// <param name="lift">Units a second upwards; snow has less than none.</param>
    public static ParticleEffect Motes(uint colour, float lift, float rate = 40, float size = 0.14f) => new()
    {
        Look = ParticleLook.Glow, Shape = EmitterShape.Sphere, Radius = Radius, Loops = true, PlaysWhenActivated = true,
        Rate = rate, Life = new(3, 4), StartSize = new(size, 1.6f * size), StartSpeed = new(0.1f, 0.5f), Lift = lift,
        Colour = Colour.Hex(colour), SizeOverLife = Curve.Smooth([(0, 0), (0.2f, 1), (0.8f, 1), (1, 0)]),
    };
}
