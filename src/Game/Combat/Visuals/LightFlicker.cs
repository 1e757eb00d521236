namespace Game;

/// <summary>Lets the light beside it waver like a flame's.</summary>
public sealed class LightFlicker : Script
{
    /// <summary>How far apart in the noise two frames may be.</summary>
    const float NoiseSpan = 1000;

    /// <summary>How far the light sinks below its own intensity.</summary>
    const float FlickerIntensity = 0.5f;

    // Not the shared generator: a flame must not change how a seeded battle goes.
    static readonly Random chance = new(0);

    [Dormant] public bool Flicker = true;
    Light light = null!;
    float baseIntensity;

    protected override void OnCreated() => baseIntensity = (light = Require<Light>()).Intensity;

    protected override void OnFrame(float dt)
    {
        if (!Flicker || dt <= 0) return;
        float noise = Math.Clamp(Noise.Perlin(chance.NextSingle() * NoiseSpan, Clock.Now), 0, 1);
        light.Intensity = baseIntensity - (1 - noise) * FlickerIntensity;
    }
}
